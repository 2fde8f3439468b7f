import { useEffect, useState } from 'react';
import { I18n } from '@mavlin/core';
import { getColorScheme, hideSplashScreen } from '@mavlin/device';
import { StyleProvider, variableResolver } from '@mavlin/theme';
import { EmptyStateView, getTheme, makeVariables, Panels, Screen } from '@mavlin/ui';
import { palettes } from 'mavlin.brisane-theme';
import { ext } from '../ext';

// The theme comes with the configuration: without it the app has its first one, and at night nobody
// is dazzled.
function earlyStyle() {
  variableResolver.setVariables(
    makeVariables(palettes[getColorScheme() === 'dark' ? 'BrisaneNoir' : 'Brisane']),
  );
  return getTheme();
}

/** All that the app can show when its configuration could not be loaded. */
export function ConfigurationMissing({ onRetry }: { onRetry: () => void }) {
  const [style] = useState(earlyStyle);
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
