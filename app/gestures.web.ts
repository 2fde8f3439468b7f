// Not in the browser: it has gestures of its own, and the library would be a third of the first
// load.
export {};
