import { useEffect } from 'react';
import { I18n } from '@mavlin/core';
import { hideSplashScreen } from '@mavlin/device';
import { EmptyStateView } from '@mavlin/ui';
import { ext } from '../ext';
import { en } from '../texts';

const own = en.mavlin.application;

// Texts and themes come with the configuration: without it the app has its English and the kit's plain look.
export const missingMessage = (): string => I18n.t(ext('configurationLoadErrorMessage'), { defaultValue: own.configurationLoadErrorMessage });

/** All that the app can show when its configuration could not be loaded. */
export function ConfigurationMissing({ onRetry }: { onRetry: () => void }) {
  useEffect(hideSplashScreen, []);
  return (
    <EmptyStateView
      icon="refresh"
      message={missingMessage()}
      onRetry={onRetry}
      retryButtonTitle={I18n.t(ext('tryAgainButton'), { defaultValue: own.tryAgainButton })}
    />
  );
}
