/** A phone shows no page with a title. */
export const namePage =
  (_screen: string): (() => void) =>
  () => {};
