/** Lets the keyboard press what has that role. Phones can do it by themselves. */
export const pressKeys = (_role: string): object | undefined => undefined;
