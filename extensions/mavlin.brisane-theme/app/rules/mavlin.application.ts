import {
  defineRules,
  dimensionRelativeToIphone,
  luminance,
  resolveVariable,
  type Style,
} from '@mavlin/theme';

export const rules = (): Style =>
  defineRules({
    'mavlin.ui.MapView': {
      flex: 1,
      colorScheme:
        luminance(resolveVariable<string>('paperColor') ?? '#ffffff') < 0.5 ? 'dark' : 'light',
    },
    'mavlin.ui.InlineMap': {
      overflow: 'hidden',
      '.medium-tall': { height: dimensionRelativeToIphone(160) },
    },
  });
