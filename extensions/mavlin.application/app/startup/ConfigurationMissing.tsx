import { useEffect, useState } from 'react';
import { I18n } from '@mavlin/core';
import { hideSplashScreen } from '@mavlin/device';
import { StyleProvider, variableResolver } from '@mavlin/theme';
import { defaultThemeVariables, EmptyStateView, getTheme, Panels, Screen } from '@mavlin/ui';
import { ext } from '../ext';

// The theme comes with the configuration: without it the app has the kit's own look.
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
          message={I18n.t(ext('configurationLoadErrorMessage'))}
          onRetry={onRetry}
          retryButtonTitle={I18n.t(ext('tryAgainButton'))}
        />
      </Screen>
      <Panels />
    </StyleProvider>
  );
}
