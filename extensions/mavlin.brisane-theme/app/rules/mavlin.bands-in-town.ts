import { defineRules, type Style } from '@mavlin/theme';

export const rules = (): Style =>
  defineRules({
    'mavlin.bands-in-town.BandsInTownScreen': { container: { flex: 1 } },
  });
