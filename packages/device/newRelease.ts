/** Does nothing: an installed app has all of its files, and gets newer code at its next start. */
export const startNewRelease = (_error: unknown): Promise<boolean> => Promise.resolve(false);

export const onNewRelease = (_question: () => Promise<void>): void => {};
