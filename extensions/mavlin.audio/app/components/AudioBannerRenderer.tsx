import { Suspense } from 'react';
import { lazyPart } from '@mavlin/ui';
import { useAudioBanner } from '../hooks';

const AudioBanner = lazyPart(async () => (await import('./AudioBanner')).AudioBanner);

/** The player's bar, from the first sound on until it is closed. */
export const AudioBannerRenderer = () =>
  useAudioBanner().isShown && (
    <Suspense>
      <AudioBanner />
    </Suspense>
  );
