/** Does nothing: on a phone there is no page title. */
export const namePage =
  (_screen: string): (() => void) =>
  () => {};
