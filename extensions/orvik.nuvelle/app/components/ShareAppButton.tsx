import { I18n } from '@mavlin/core';
import { appInfo, share } from '@mavlin/device';
import { settings } from '@mavlin/settings';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon, Text } from '@mavlin/ui';
import { ext } from '../ext';

/** The URLs of the app that are shared. */
const { androidStorePage: android, iosStorePage: ios, webSite: web } = settings;

function PlainShareAppButton({
  onPress,
  style,
}: {
  onPress: () => void;
  style: { button?: Style; icon?: Style; text?: Style };
}) {
  const hasUrl = android || ios || web;
  if (!hasUrl) return null;

  return (
    <Button onPress={onPress} style={style.button}>
      <Icon name="share-android" style={style.icon} />
      <Text style={style.text}>{I18n.t(ext('shareButtonTitle'))}</Text>
    </Button>
  );
}

/** The button that shares the app. Renders nothing if the settings contain no URL. */
export const ShareAppButton = connectStyle(ext('ShareAppButton'))(PlainShareAppButton);

/** Removes the paragraph of a store that has no URL. */
const removeEmptyStores = (message: string): string =>
  message
    .split('\n\n')
    .filter((paragraph) => !/\{\{(android|ios)\}\}/.test(paragraph))
    .join('\n\n');

/** Opens the share dialog of the device with a message and the URLs of the app. */
export function shareApp(
  message: 'shareAppMessage' | 'shareArticleAndAppMessage',
  values: { title?: string } = {},
): void {
  const text = I18n.t(ext(message), { ...values, app: appInfo.name, android, ios });
  share({ message: removeEmptyStores(text), url: web });
}
