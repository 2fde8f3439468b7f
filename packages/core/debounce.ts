export interface Debounced<Args extends readonly unknown[]> {
  (...args: Args): void;
  /** Drops the call that waits. */
  cancel(): void;
}

/** Calls `run` once, with the latest arguments, when no further call has come for `ms`. */
export function debounce<Args extends readonly unknown[]>(
  run: (...args: Args) => unknown,
  ms: number,
): Debounced<Args> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const debounced = (...args: Args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), ms);
  };

  return Object.assign(debounced, {
    cancel: () => {
      clearTimeout(timer);
    },
  });
}
