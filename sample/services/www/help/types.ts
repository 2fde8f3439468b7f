/** The help pages in one language. Answers are HTML. */
export interface Help {
  title: string;
  lead: string;
  urgent: string;
  /** Each question under the name by which links find it. */
  answers: Readonly<Record<string, readonly [question: string, answer: string]>>;
  calling: { title: string; lead: string; points: readonly string[]; end: string; back: string };
}
