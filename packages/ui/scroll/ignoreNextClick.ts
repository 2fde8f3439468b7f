/**
 * Call it when a drag ends: a browser would take its last moment for a click on what lies under the
 * mouse.
 */
export function ignoreNextClick(): void {}
