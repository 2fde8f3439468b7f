/** Call it when a drag ends: browsers then send a click to the element under the mouse. */
export function ignoreNextClick(): void {}
