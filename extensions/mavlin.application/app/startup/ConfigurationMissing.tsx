import { useEffect, useState } from 'react';
import { I18n } from '@mavlin/core';
import { hideSplashScreen } from '@mavlin/device';
import { StyleProvider, variableResolver } from '@mavlin/theme';
import { defaultThemeVariables, EmptyStateView, getTheme, Panels, Screen } from '@mavlin/ui';
import { ext } from '../ext';
import { en } from '../texts';

const own = en.mavlin.application;

// Texts and themes come with the configuration: without it the app has its English and the kit's own look.
export const missingMessage = (): string => I18n.t(ext('configurationLoadErrorMessage'), { defaultValue: own.configurationLoadErrorMessage });

function plainStyle() {
  variableResolver.setVariables(defaultThemeVariables);
  return getTheme();
}

/** All that the app can show when its configuration could not be loaded. */
export function ConfigurationMissing({ onRetry }: { onRetry: () => void }) {
  const [style] = useState(plainStyle);
  useEffect(hideSplashScreen, []);
  return (
    <StyleProvider style={style}>
      <Screen>
        <EmptyStateView
          icon="refresh"
          message={missingMessage()}
          onRetry={onRetry}
          retryButtonTitle={I18n.t(ext('tryAgainButton'), { defaultValue: own.tryAgainButton })}
        />
      </Screen>
      <Panels />
    </StyleProvider>
  );
}
