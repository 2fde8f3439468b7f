export const unsavedSlices = new Set<string>();

/** For slices that hold secrets, or whose extension keeps them on the device by itself. */
export const keepSliceUnsaved = (name: string): void => {
  unsavedSlices.add(name);
};
