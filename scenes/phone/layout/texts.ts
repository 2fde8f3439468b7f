import type { Device } from '../device';
import type { View } from '../host';
import { heightIn, widthIn, type FontName } from './fonts';
import { Paragraph, widthOf, type Part, type Run, type TextStyle } from './paragraph';

export interface Line {
  runs: readonly Run[];
  width: number;
  top: number;
  height: number;
}

export interface LaidOutText {
  lines: readonly Line[];
  width: number;
  height: number;
}

function fontOf({ fontWeight, fontStyle }: TextStyle): FontName {
  const isBold = fontWeight === 'bold' || Number(fontWeight) >= 600;
  const isItalic = fontStyle === 'italic';
  if (isBold) return isItalic ? 'boldItalic' : 'bold';
  return isItalic ? 'regularItalic' : 'regular';
}

function transform(text: string, { textTransform }: TextStyle): string {
  if (textTransform === 'uppercase') return text.toUpperCase();
  if (textTransform === 'lowercase') return text.toLowerCase();
  if (textTransform !== 'capitalize') return text;
  return text.replace(/(^|\s)\S/g, (found) => found.toUpperCase());
}

/** What a field shows: her text, or else the placeholder. */
function partInField({ props }: View): Part {
  const text = String(props['text'] || '');
  if (!text) {
    const style = { ...props, color: props['placeholderTextColor'] };
    return { text: String(props['placeholder'] ?? ''), style };
  }

  return { text: props['secureTextEntry'] ? '•'.repeat(text.length) : text, style: props };
}

/** Breaks texts into lines and measures them, in the app's own font. */
export class Texts {
  constructor(private readonly device: Device) {}

  /** Rounds a length up to whole pixels. */
  roundUp(length: number): number {
    const { scale } = this.device;
    return Math.ceil(length * scale - 0.001) / scale;
  }

  /** The size of the letters, and by how much her settings enlarge them. */
  sizeOf(style: TextStyle): { size: number; factor: number } {
    const { letterSize, platform } = this.device;
    const { fontSize = 14, allowFontScaling, maxFontSizeMultiplier } = style;
    const largest = maxFontSizeMultiplier || Infinity;
    const factor = allowFontScaling === false ? 1 : Math.min(letterSize, largest);
    const size = fontSize * factor;
    return { factor, size: platform === 'android' ? this.roundUp(size) : size };
  }

  /** The height of a line in that style. */
  lineOf(style: TextStyle): number {
    const { letterSize, platform } = this.device;
    const { size, factor } = this.sizeOf(style);
    // Android limits how much the letters grow, but not their line.
    const growth = platform === 'android' && style.allowFontScaling !== false ? letterSize : factor;
    return this.roundUp(
      style.lineHeight ? style.lineHeight * growth : heightIn(fontOf(style)) * size,
    );
  }

  /** The parts of a text or a field, each with the styles of the texts around it. */
  partsOf(view: View, around: TextStyle = {}): readonly Part[] {
    if (view.name === 'RCTRawText') {
      return [{ text: transform(String(view.props['text']), around), style: around }];
    }

    // A text with a style of its own, such as a mention, makes parts in a field, too.
    if (view.name.includes('TextInput') && !view.children.length) return [partInField(view)];

    const own = Object.entries(view.props).filter(([, value]) => value !== null);
    const style: TextStyle = { ...around, ...Object.fromEntries(own) };
    // Its box has this colour already.
    if (view.name === 'RCTText') delete style['backgroundColor'];
    return view.children.flatMap((child) => this.partsOf(child, style));
  }

  private measure = (text: string, style: TextStyle): number =>
    widthIn(fontOf(style), text) * this.sizeOf(style).size +
    (style.letterSpacing ?? 0) * text.length;

  /** Lays a text out within that width. */
  layOut(
    parts: readonly Part[],
    width: number,
    { numberOfLines }: { numberOfLines?: number } = {},
  ): LaidOutText {
    const paragraph = new Paragraph(parts, this.measure);
    // Yoga rounds widths to 32 bits. That must not make a text too wide for its own box.
    const shown = paragraph.getLines(width + 0.01, numberOfLines || Infinity);
    let height = 0;

    const lines = shown.map((runs) => {
      const styled = runs.length ? runs.map(({ part }) => part) : parts;
      const line = {
        runs,
        width: widthOf(runs),
        top: height,
        height: Math.max(0, ...styled.map(({ style }) => this.lineOf(style))),
      };
      height += line.height;
      return line;
    });

    // A text that wraps stays as wide as it can be on Android.
    const measured = this.device.platform === 'android' ? paragraph.getLines(Infinity) : shown;
    return { lines, width: Math.min(width, Math.max(0, ...measured.map(widthOf))), height };
  }
}
