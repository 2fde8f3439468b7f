import { LineBreaker } from 'linebreak';

export interface TextStyle {
  fontWeight?: string | number;
  fontStyle?: string;
  fontSize?: number;
  lineHeight?: number;
  letterSpacing?: number;
  textTransform?: string;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number;
  [name: string]: unknown;
}

/** A part of a text that has one style. */
export interface Part {
  text: string;
  style: TextStyle;
}

/** What a line contains of a part. */
export interface Run {
  text: string;
  part: Part;
  width: number;
}

const graphemes = new Intl.Segmenter();

export const widthOf = (runs: readonly Run[]): number =>
  runs.reduce((sum, { width }) => sum + width, 0);

/** Breaks a text into lines. */
export class Paragraph {
  private readonly text: string;

  constructor(
    private readonly parts: readonly Part[],
    private readonly measure: (text: string, style: TextStyle) => number,
  ) {
    this.text = parts.map(({ text }) => text).join('');
  }

  /** The lines within that width. If there are more than `most`, the last one ends with "…". */
  getLines(width: number, most = Infinity): readonly (readonly Run[])[] {
    const starts = width === Infinity ? this.findParagraphs() : this.findStarts(width);
    const lines = starts.slice(0, most).map((start, index) => {
      const next = starts[index + 1];
      if (next === undefined) return this.getRuns(start, this.text.length);
      return this.getRuns(start, this.findWordEnd(start, next));
    });

    if (starts.length <= most) return lines;
    return [...lines.slice(0, -1), this.cutOff(starts[most - 1]!, width)];
  }

  /** The indices at which the lines start if they may be as long as they like. */
  private findParagraphs(): readonly number[] {
    return [0, ...Array.from(this.text.matchAll(/\n/g), ({ index }) => index + 1)];
  }

  /** The end of the last word between two indices. */
  private findWordEnd(start: number, end: number): number {
    return start + this.text.slice(start, end).trimEnd().length;
  }

  private getRuns(start: number, end: number): readonly Run[] {
    let offset = 0;

    return this.parts.flatMap((part) => {
      const text = part.text.slice(Math.max(0, start - offset), Math.max(0, end - offset));
      offset += part.text.length;
      return text ? [{ text, part, width: this.measure(text, part.style) }] : [];
    });
  }

  private *getLetters(start: number, end: number) {
    for (const { index, segment } of graphemes.segment(this.text.slice(start, end))) {
      const from = start + index;
      const to = from + segment.length;
      yield { from, to, width: widthOf(this.getRuns(from, to)) };
    }
  }

  /** Finds the indices at which the lines start. */
  private findStarts(width: number): readonly number[] {
    const starts = [0];

    const startIfTooLong = (index: number, end: number) => {
      const start = starts.at(-1)!;
      // Measured as a whole, since letters also move closer to a space.
      if (index > start && widthOf(this.getRuns(start, end)) > width) starts.push(index);
    };

    let start = 0;
    for (const { position, required } of new LineBreaker(this.text)) {
      // The spaces behind a word may hang over the end of the line.
      const end = this.findWordEnd(start, position);
      startIfTooLong(start, end);

      // A word that is wider than the line breaks anywhere.
      if (widthOf(this.getRuns(start, end)) > width) {
        for (const { from, to } of this.getLetters(start, end)) startIfTooLong(from, to);
      }

      if (required) starts.push(position);
      start = position;
    }

    return starts;
  }

  /** The line that starts there, as far as "…" fits behind it. */
  private cutOff(start: number, width: number): readonly Run[] {
    const { part } = this.getRuns(start, this.text.length)[0]!;
    const dots = { text: '…', part, width: this.measure('…', part.style) };
    let used = dots.width;
    let end = start;

    for (const letter of this.getLetters(start, this.text.length)) {
      used += letter.width;
      if (used > width || this.text[letter.from] === '\n') break;
      end = letter.to;
    }

    return [...this.getRuns(start, end), dots];
  }
}
