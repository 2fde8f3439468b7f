// A browser has its own gestures, and the library would be a third of the first load.
export {};
