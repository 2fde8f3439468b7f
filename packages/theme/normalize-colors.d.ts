declare module '@react-native/normalize-colors' {
  /** The colour as 0xRRGGBBAA; null for what is none. */
  export default function normalizeColor(color: string): number | null;
}
