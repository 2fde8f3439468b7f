/** The help pages in one language. Answers are HTML. */
export interface Help {
  title: string;
  lead: string;
  urgent: string;
  /** Questions by their anchors, to which links lead. */
  answers: Readonly<Record<string, readonly [question: string, answer: string]>>;
  calling: { title: string; lead: string; points: readonly string[]; end: string; back: string };
}
