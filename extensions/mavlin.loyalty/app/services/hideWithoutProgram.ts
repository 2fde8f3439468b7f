import { hideUselessShortcuts } from 'mavlin.application';
import { ext } from '../ext';
import { getLoyaltySettings } from '../state';

const OWN = `${ext()}.`;

export const hideWithoutProgram = hideUselessShortcuts(
  ({ canonicalName }, state) =>
    canonicalName.startsWith(OWN) && !getLoyaltySettings(state).program?.id,
);
