export const randomId = (): string => crypto.randomUUID();
