import { defineRules, resolveVariable, type Style } from '@mavlin/theme';

export const rules = (): Style =>
  defineRules({
    'mavlin.i18n.LanguageListItem': {
      container: {
        paddingLeft: 20,
        paddingRight: 20,
        borderBottomWidth: 1,
        borderColor: resolveVariable('lineColor'),
      },
      text: { fontSize: 15, lineHeight: 18, color: resolveVariable('text.color') },
      localisedText: {
        // Else a name that is written from the right would stand at the other end of the row.
        alignSelf: 'flex-start',
        fontSize: 12,
        lineHeight: 16,
        letterSpacing: 0.5,
        color: resolveVariable('caption.color'),
      },
      icon: { color: resolveVariable('featuredColor') },
    },
  });
