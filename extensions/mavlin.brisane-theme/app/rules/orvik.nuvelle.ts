import { defineRules, resolveVariable, type Style } from '@mavlin/theme';

export function rules(): Style {
  const small = resolveVariable<number>('smallGutter') ?? 8;
  const medium = resolveVariable<number>('mediumGutter') ?? 16;
  return defineRules({
    // Looks like the like button beside it, before that is pressed.
    'orvik.nuvelle.ShareAppButton': {
      button: {
        flexDirection: 'row',
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderRadius: 6,
        backgroundColor: resolveVariable('primaryButtonBackgroundColor'),
        borderColor: resolveVariable('secondaryButtonBorderColor'),
      },
      text: resolveVariable<Style>('primaryButtonText'),
      icon: { color: resolveVariable('primaryButtonText.color') },
    },
    'orvik.nuvelle.ArticleDetailsWithNoDateAndShareAppButton': {
      INCLUDE: ['mavlin.news.ArticleDetailsScreen'],
      actions: { gap: medium, marginVertical: medium },
      // Aligned with the like button, which has a count below it.
      shareButtonContainer: {
        flex: 1,
        marginBottom: small + (resolveVariable<number>('caption.fontSize') ?? 12) + 10,
      },
    },
  });
}
