import type { PhotoLibrary } from './types';

export const photoLibrary: PhotoLibrary = {
  ask: () => Promise.resolve(false),
  newest: () => Promise.resolve([]),
};
