import type { ScreenProps } from '@mavlin/core';
import { shallowEqual } from 'react-redux';

type Options = Readonly<Record<string, unknown>>;

/**
 * Sets the header of one screen, which may say at each update what it wants. The whole stack is drawn
 * again for new options, so they are handed over only when there are any.
 */
export function headerSetter() {
  let last: Options = {};

  return (navigation: ScreenProps['navigation'], options: Options): void => {
    if (!shallowEqual(options, last)) navigation?.setOptions(options);
    last = options;
  };
}
