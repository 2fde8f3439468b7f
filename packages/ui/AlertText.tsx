import { Children, useEffect, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { announce } from '@mavlin/device';

const wordsIn = (children: ReactNode): string =>
  Children.toArray(children)
    .filter((child) => typeof child !== 'object')
    .join('');

/** React Native's text, for what nobody may miss. Phones don't say that by themselves. */
export function AlertText(props: TextProps) {
  const words = wordsIn(props.children);

  useEffect(() => {
    if (words) announce(words);
  }, [words]);

  return <Text role="alert" {...props} />;
}
