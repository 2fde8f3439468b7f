export * from './Persistence';
export * from './preventStateRehydration';
export { SAVED_SLICE_PREFIX } from './readSlices';
export { restoreState, stateRestored, type RestoreAction } from './restoreAction';
export { onRemoteUpdate, keepSliceUnsaved, migrateSaved, saveOnly } from './sliceOptions';
