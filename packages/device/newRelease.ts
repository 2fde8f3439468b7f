/** An installed app has all of its parts: newer code comes with its next start. */
export const startNewRelease = (_error: unknown): Promise<boolean> => Promise.resolve(false);

export const onNewRelease = (_question: () => Promise<void>): void => {};
