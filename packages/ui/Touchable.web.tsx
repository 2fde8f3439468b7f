import type { KeyboardEvent } from 'react';
import { TouchableOpacity } from 'react-native';
import type { TouchableProps } from './platformPairs';

const pressWith = (key: string) => ({
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    if (event.key !== key || event.target !== event.currentTarget) return;
    // Else the space bar also scrolls the page.
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
});

const space = pressWith(' ');
const enter = pressWith('Enter');

/**
 * The toolkit hears the space bar for buttons alone, so not for tabs and choices, and Enter for all
 * but links.
 */
const pressKeys = (role: string): object | undefined =>
  role === 'button' ? undefined : role === 'link' ? enter : space;

/** The toolkit's touchable, for the kit's own insides: no rule of a screen reaches it. */
export const Touchable = ({ role = 'button', ...props }: TouchableProps) => (
  <TouchableOpacity activeOpacity={0.6} {...pressKeys(role)} {...props} role={role} />
);
