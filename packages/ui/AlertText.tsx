import { Children, useEffect, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { announce } from '@mavlin/device';

const getPlainText = (children: ReactNode): string =>
  Children.toArray(children)
    .filter((child) => typeof child !== 'object')
    .join('');

/**
 * React Native's `Text` for messages that nobody may miss. On phones a screen reader doesn't
 * announce an alert by its role alone.
 */
export function AlertText(props: TextProps) {
  const message = getPlainText(props.children);

  useEffect(() => {
    if (message) announce(message);
  }, [message]);

  return <Text role="alert" {...props} />;
}
