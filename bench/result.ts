/** The result of one benchmark. It passes while `ratio` is at most `limit`. */
export interface Result {
  name: string;
  ours: number;
  rival: number;
  /**
   * Mostly the median of ours / rival over pairs taken in turn, so not exactly the quotient of the
   * two medians.
   */
  ratio: number;
  limit: number;
  unit: string;
}
