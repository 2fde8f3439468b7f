export const restart = (): void => { globalThis.location.reload(); };
