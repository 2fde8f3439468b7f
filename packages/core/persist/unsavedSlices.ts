export const unsavedSlices = new Set<string>();

/** For slices that must not lie on the device, since they hold secrets. */
export const keepSliceUnsaved = (name: string): void => {
  unsavedSlices.add(name);
};
