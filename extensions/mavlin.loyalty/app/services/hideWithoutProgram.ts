import { hideUnavailableShortcuts } from 'mavlin.application';
import { ext } from '../ext';
import { getLoyaltySettings } from '../state';

const OWN = `${ext()}.`;

export const hideWithoutProgram = hideUnavailableShortcuts(
  ({ canonicalName }, state) =>
    canonicalName.startsWith(OWN) && !getLoyaltySettings(state).program?.id,
);
