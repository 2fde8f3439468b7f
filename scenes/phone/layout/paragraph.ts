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

/** Breaks a text into lines of that width. */
export class Paragraph {
  private readonly text: string;
  /** The indices at which the lines start. */
  private readonly starts: readonly number[];

  constructor(
    private readonly parts: readonly Part[],
    private readonly width: number,
    private readonly measure: (text: string, style: TextStyle) => number,
  ) {
    this.text = parts.map(({ text }) => text).join('');
    this.starts = this.findStarts();
  }

  /** Whether a line ends only because the next word doesn't fit. */
  get isWrapped(): boolean {
    return this.starts.length > this.text.split('\n').length;
  }

  /** The lines. If there are more than `most`, the last one ends with "…". */
  getLines(most: number): readonly (readonly Run[])[] {
    const lines = this.starts.slice(0, most).map((start, index) => {
      const next = this.starts[index + 1];
      if (next === undefined) return this.getRuns(start, this.text.length);
      return this.getRuns(start, this.findWordEnd(start, next));
    });

    if (this.starts.length <= most) return lines;
    return [...lines.slice(0, -1), this.cutOff(this.starts[most - 1]!)];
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

  private findStarts(): readonly number[] {
    const starts = [0];
    let used = 0;

    const startAt = (index: number) => {
      starts.push(index);
      used = 0;
    };

    let start = 0;
    for (const { position, required } of new LineBreaker(this.text)) {
      // The spaces behind a word may hang over the end of the line.
      const end = this.findWordEnd(start, position);
      const word = widthOf(this.getRuns(start, end));
      if (used > 0 && used + word > this.width) startAt(start);

      if (word > this.width) {
        for (const letter of this.getLetters(start, end)) {
          if (used > 0 && used + letter.width > this.width) startAt(letter.from);
          used += letter.width;
        }
      } else {
        used += widthOf(this.getRuns(start, position));
      }

      if (required) startAt(position);
      start = position;
    }

    return starts;
  }

  /** The line that starts there, as far as "…" fits behind it. */
  private cutOff(start: number): readonly Run[] {
    const { part } = this.getRuns(start, this.text.length)[0]!;
    const dots = { text: '…', part, width: this.measure('…', part.style) };
    let used = dots.width;
    let end = start;

    for (const letter of this.getLetters(start, this.text.length)) {
      used += letter.width;
      if (used > this.width || this.text[letter.from] === '\n') break;
      end = letter.to;
    }

    return [...this.getRuns(start, end), dots];
  }
}
