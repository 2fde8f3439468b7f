import { lazy, Suspense } from 'react';
import { useAudioBanner } from '../hooks';

const AudioBanner = lazy(async () => ({ default: (await import('./AudioBanner')).AudioBanner }));

/** The player's bar, from the first sound on until it is closed. */
export const AudioBannerRenderer = () => useAudioBanner().isShown && <Suspense><AudioBanner /></Suspense>;
