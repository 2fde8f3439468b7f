import { useEffect, useState } from 'react';
import { I18n } from '@mavlin/core';
import { getColorScheme, hideSplashScreen } from '@mavlin/device';
import { luminance, StyleProvider, variableResolver, type ThemeVariables } from '@mavlin/theme';
import {
  defaultThemeVariables,
  EmptyStateView,
  getTheme,
  Panels,
  Screen,
  Spinner,
  View,
} from '@mavlin/ui';
import { configuration } from '../configuration';
import { ext } from '../ext';
import { isNetworkMissing } from '../services/missingNetwork';

interface ThemeSettings {
  variables: ThemeVariables;
}

/** The colours of the app's own themes, as it was built. */
const getBuiltInVariables = (): readonly ThemeVariables[] =>
  configuration.included
    .filter(({ type }) => type === 'mavlin.core.themes')
    .map(({ attributes }) => (attributes?.['settings'] as ThemeSettings).variables);

const isDark = ({ paperColor }: ThemeVariables): boolean => luminance(String(paperColor)) < 0.5;

// The theme comes with the configuration: without it the app has its first one, and at night nobody
// is dazzled.
function earlyStyle() {
  const wantsDark = getColorScheme() === 'dark';
  const variables = getBuiltInVariables().find((theme) => isDark(theme) === wantsDark);
  variableResolver.setVariables(variables ?? defaultThemeVariables);
  return getTheme();
}

function explain(): string {
  const message = I18n.t(ext('configurationLoadErrorMessage'));
  return isNetworkMissing() ? `${message}\n${I18n.t(ext('networkErrorMessage'))}` : message;
}

/** Without a network a try fails at once: she would not see that there was one. */
const LEAST_MS = 500;

/** All that the app can show when its configuration could not be loaded. */
export function ConfigurationMissing({ onRetry }: { onRetry: () => void }) {
  const [style] = useState(earlyStyle);
  // Each failure comes with a way of its own to try again.
  const [tried, setTried] = useState<{ onRetry: () => void }>();
  const isTrying = tried?.onRetry === onRetry;
  useEffect(hideSplashScreen, []);

  const tryAgain = () => {
    setTried({ onRetry });
    setTimeout(onRetry, LEAST_MS);
  };

  return (
    <StyleProvider style={style}>
      <Screen>
        {isTrying ? (
          <View styleName="flexible v-center">
            <Spinner />
          </View>
        ) : (
          <EmptyStateView
            icon="refresh"
            message={explain()}
            onRetry={tryAgain}
            retryButtonTitle={I18n.t(ext('tryAgainButton'))}
          />
        )}
      </Screen>
      <Panels />
    </StyleProvider>
  );
}
