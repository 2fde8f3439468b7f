import { I18n } from '@mavlin/core';
import { appInfo, share } from '@mavlin/device';
import { settings } from '@mavlin/settings';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon, Text } from '@mavlin/ui';
import { ext } from '../ext';

/** Where the app is found: what people share when they share it. */
const { androidStorePage: android, iosStorePage: ios, webSite: web } = settings;

function PlainShareAppButton({
  onPress,
  style,
}: {
  onPress: () => void;
  style: { button?: Style; icon?: Style; text?: Style };
}) {
  const isFoundSomewhere = android || ios || web;
  if (!isFoundSomewhere) return null;

  return (
    <Button onPress={onPress} style={style.button}>
      <Icon name="share-android" style={style.icon} />
      <Text style={style.text}>{I18n.t(ext('shareButtonTitle'))}</Text>
    </Button>
  );
}

export const ShareAppButton = connectStyle(ext('ShareAppButton'))(PlainShareAppButton);

/** The message without the paragraph of a store that doesn't have the app. */
const withoutEmptyStores = (message: string): string =>
  message
    .split('\n\n')
    .filter((paragraph) => !/\{\{(android|ios)\}\}/.test(paragraph))
    .join('\n\n');

/** Hands the message to another app, with the places where this one can be had. */
export function shareApp(
  message: 'shareAppMessage' | 'shareArticleAndAppMessage',
  values: { title?: string } = {},
): void {
  const text = I18n.t(ext(message), { ...values, app: appInfo.name, android, ios });
  share({ message: withoutEmptyStores(text), url: web });
}
