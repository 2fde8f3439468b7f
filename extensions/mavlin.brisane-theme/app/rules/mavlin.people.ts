import { resolveVariable, type Style } from '@mavlin/theme';

export const rules = (): Style => ({
  // The ways to a person, three in a row.
  'mavlin.people.PeopleDetailsScreen': {
    'mavlin.ui.Button': { '.stacked': { width: '33%', justifyContent: 'flex-start', marginVertical: resolveVariable('smallGutter'), 'mavlin.ui.Text': { textAlign: 'center' } } },
  },
});
