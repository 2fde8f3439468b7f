import { defineRules, dimensionRelativeToIphone, resolveVariable, type Style } from '@mavlin/theme';

/** Picture, name and text take as little room as they can: below them lies her way on. */
export function rules(): Style {
  const small = resolveVariable<number>('smallGutter') ?? 8;
  const medium = resolveVariable<number>('mediumGutter') ?? 16;
  const height = (points: number) => ({ height: dimensionRelativeToIphone(points) });

  return defineRules({
    'mavlin.page.PageScreen': {
      // About as high as the texts will be, so that nobody's press hits what has moved.
      awaitedText: { minHeight: 330 },
      'mavlin.ui.Image': { '.large': height(172), '.large-portrait': height(290) },
      'mavlin.ui.View': {
        '.vertical': { '.xl-gutter-top': { paddingTop: medium, paddingBottom: 0 } },
      },
      'mavlin.ui.Title': { '.md-gutter-bottom': { marginBottom: 4 } },
      'mavlin.ui.SimpleHtml': {
        container: { paddingTop: 12, paddingBottom: small },
        tags: {
          p: { marginTop: small, marginBottom: small },
          li: { marginTop: 0 },
        },
      },
      'mavlin.ui.Divider': { height: small },
    },
  });
}
