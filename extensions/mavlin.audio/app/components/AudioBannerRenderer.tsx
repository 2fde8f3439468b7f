import { Suspense } from 'react';
import { lazyPart } from '@mavlin/ui';
import { useAudioBanner } from '../hooks';

const AudioBanner = lazyPart(async () => (await import('./AudioBanner')).AudioBanner);

/** The bar of the player, shown from the first sound until the user closes it. */
export const AudioBannerRenderer = () =>
  useAudioBanner().isShown && (
    <Suspense>
      <AudioBanner />
    </Suspense>
  );
