import { useEffect, useState } from 'react';
import { I18n } from '@mavlin/core';
import { getColorScheme, hideSplashScreen } from '@mavlin/device';
import { luminance, StyleProvider, variableResolver, type ThemeVariables } from '@mavlin/theme';
import { defaultThemeVariables, EmptyStateView, getTheme, Panels, Screen } from '@mavlin/ui';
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

/** All that the app can show when its configuration could not be loaded. */
export function ConfigurationMissing({ onRetry }: { onRetry: () => void }) {
  const [style] = useState(earlyStyle);
  const [message] = useState(explain);
  useEffect(hideSplashScreen, []);
  return (
    <StyleProvider style={style}>
      <Screen>
        <EmptyStateView
          icon="refresh"
          message={message}
          onRetry={onRetry}
          retryButtonTitle={I18n.t(ext('tryAgainButton'))}
        />
      </Screen>
      <Panels />
    </StyleProvider>
  );
}
