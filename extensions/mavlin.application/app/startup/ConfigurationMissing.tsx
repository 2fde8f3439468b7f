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

// The theme comes with the configuration, so this screen uses a built-in one: a dark one at night.
function createFallbackStyle() {
  const wantsDark = getColorScheme() === 'dark';
  const variables = getBuiltInVariables().find((theme) => isDark(theme) === wantsDark);
  variableResolver.setVariables(variables ?? defaultThemeVariables);
  return getTheme();
}

function getErrorText(): string {
  const message = I18n.t(ext('configurationLoadErrorMessage'));
  return isNetworkMissing() ? `${message}\n${I18n.t(ext('networkErrorMessage'))}` : message;
}

/** Without a network a try fails at once, and the user would not see that anything has happened. */
const MIN_SPINNER_MS = 500;

/** Replaces the whole app when its configuration could not be loaded. */
export function ConfigurationMissing({ onRetry }: { onRetry: () => void }) {
  const [style] = useState(createFallbackStyle);
  // Each failure brings a new `onRetry`, which ends the spinner.
  const [tried, setTried] = useState<{ onRetry: () => void }>();
  const isTrying = tried?.onRetry === onRetry;
  useEffect(hideSplashScreen, []);

  const tryAgain = () => {
    setTried({ onRetry });
    setTimeout(onRetry, MIN_SPINNER_MS);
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
            message={getErrorText()}
            onRetry={tryAgain}
            retryButtonTitle={I18n.t(ext('tryAgainButton'))}
          />
        )}
      </Screen>
      <Panels />
    </StyleProvider>
  );
}
