import {
  calculateLineHeight,
  changeColorAlpha,
  defineRules,
  resolveVariable,
  type Style,
} from '@mavlin/theme';
import { textStyle } from './texts';

export function htmlRules(): Style {
  const text = textStyle('text');
  const heading = textStyle('heading');
  const color = resolveVariable<string>('text.color');
  const line = resolveVariable('lineColor');
  const small = resolveVariable<number>('smallGutter') ?? 8;
  const medium = resolveVariable<number>('mediumGutter') ?? 16;
  const title = (fontSize: number, marginTop: number) => ({
    ...heading,
    fontSize,
    lineHeight: Math.round(fontSize * 1.3),
    marginTop,
    marginBottom: small,
  });
  const cell = {
    paddingHorizontal: small,
    paddingVertical: small,
    borderColor: line,
    borderBottomWidth: 1,
  };
  const picture = { borderRadius: 4, overflow: 'hidden', backgroundColor: line };
  const mono = {
    fontFamily: 'monospace',
    fontSize: 13,
    backgroundColor: changeColorAlpha(color, 0.06),
  };

  return defineRules({
    'mavlin.ui.Html': { INCLUDE: ['mavlin.ui.SimpleHtml'] },
    'mavlin.ui.SimpleHtml': {
      container: { padding: medium },
      baseFont: text,
      prefix: { ...text, color: resolveVariable('featuredColor'), minWidth: 24 },
      bullet: {
        width: 5,
        height: 5,
        borderRadius: 3,
        marginLeft: 4,
        marginRight: 15,
        marginTop: 9,
        backgroundColor: resolveVariable('featuredColor'),
      },
      listItem: { flexDirection: 'row' },
      listItemContent: { flex: 1 },
      tableRow: { flexDirection: 'row' },
      cell,
      headerCell: {
        ...cell,
        borderBottomWidth: 2,
        borderColor: color,
        backgroundColor: changeColorAlpha(color, 0.06),
      },
      'mv-attachment': {
        gallery: {
          container: { height: 130 },
          content: { gap: small },
          picture: { ...picture, height: 130, width: 173 },
        },
        video: {
          container: {
            ...picture,
            width: 300,
            maxWidth: '100%',
            aspectRatio: 16 / 9,
            alignItems: 'center',
            justifyContent: 'center',
          },
          sign: {
            width: 48,
            height: 48,
            borderRadius: 24,
            alignItems: 'center',
            justifyContent: 'center',
            backgroundColor: 'rgba(0, 0, 0, 0.4)',
          },
        },
      },
      tags: {
        p: { marginTop: medium, marginBottom: medium },
        h1: title(24, 24),
        h2: title(20, 24),
        h3: title(17, 20),
        h4: title(15, 16),
        h5: title(15, 16),
        h6: title(13, 16),
        a: { color: resolveVariable('links.color'), textDecorationLine: 'underline' },
        strong: { fontWeight: '700' },
        b: { fontWeight: '700' },
        th: { fontWeight: '700' },
        em: { fontStyle: 'italic' },
        i: { fontStyle: 'italic' },
        cite: { fontStyle: 'italic' },
        u: { textDecorationLine: 'underline' },
        ins: { textDecorationLine: 'underline' },
        s: { textDecorationLine: 'line-through' },
        strike: { textDecorationLine: 'line-through' },
        del: { textDecorationLine: 'line-through' },
        small: { fontSize: 12 },
        sub: { fontSize: 11, verticalAlign: 'sub' },
        sup: { fontSize: 11, verticalAlign: 'super' },
        mark: { backgroundColor: changeColorAlpha(resolveVariable('featuredColor'), 0.2) },
        code: mono,
        kbd: mono,
        samp: mono,
        pre: {
          ...mono,
          padding: 12,
          marginTop: medium,
          marginBottom: medium,
          lineHeight: calculateLineHeight(13),
        },
        ul: { marginTop: small, marginBottom: medium, gap: small },
        img: { ...picture, marginTop: medium, marginBottom: medium },
        figure: { marginTop: medium, marginBottom: medium },
        figcaption: { ...textStyle('caption'), marginTop: small, marginBottom: medium },
        blockquote: {
          marginTop: medium,
          marginBottom: medium,
          paddingLeft: medium,
          borderLeftWidth: 3,
          borderColor: resolveVariable('featuredColor'),
        },
        table: { marginTop: medium, marginBottom: medium, borderColor: line, borderTopWidth: 1 },
        hr: { marginTop: 24, marginBottom: 24, height: 1, backgroundColor: line },
      },
    },
  });
}
