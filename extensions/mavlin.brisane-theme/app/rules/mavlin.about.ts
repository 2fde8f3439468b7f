import { resolveVariable, type Style } from '@mavlin/theme';

export const rules = (): Style => ({
  // The ways to the people behind the app, three in a row.
  'mavlin.about.AboutScreen': {
    'mavlin.ui.Button': { '.stacked': { width: '33%', justifyContent: 'flex-start', marginVertical: resolveVariable('smallGutter'), 'mavlin.ui.Text': { textAlign: 'center' } } },
  },
});
