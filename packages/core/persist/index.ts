export { followOtherPages } from './followOtherPages';
export * from './Persistence';
export * from './preventStateRehydration';
export { SAVED_SLICE_PREFIX } from './readSlices';
export { isRestoreAction, REHYDRATE, REHYDRATED, type RestoreAction } from './restoreAction';
export { saveOnly } from './savedPart';
export { keepSliceUnsaved } from './unsavedSlices';
export { restoreAs } from './restoreAs';
