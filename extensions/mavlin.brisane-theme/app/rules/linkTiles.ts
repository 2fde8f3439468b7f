import { defineRules, resolveVariable, type Style } from '@mavlin/theme';

/** The ways to somebody as icons with their names, three in a row. */
export const linkTiles = (): Style =>
  defineRules({
    'mavlin.ui.Button': {
      '.stacked': {
        width: '33%',
        justifyContent: 'flex-start',
        marginVertical: resolveVariable('smallGutter'),
        // Three names side by side keep a gap between them.
        'mavlin.ui.Text': { textAlign: 'center', fontSize: 13, lineHeight: 18 },
      },
    },
  });
