export interface Debounced<Args extends readonly unknown[]> {
  (...args: Args): void;
  /** Drops the pending call. */
  cancel(): void;
}

/** Calls `run` with the latest arguments once there was no further call for `ms` milliseconds. */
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
