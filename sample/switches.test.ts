import { behaveAs, behaviourOf } from './switches';

test.each([
  ['refusing', 'normal', 'refusing'],
  ['apps:refusing', 'refusing', 'normal'],
  ['late,apps:failing', 'failing', 'late'],
  ['apps:failing,cms:late,normal', 'normal', 'normal'],
])('with "%s" the configuration is %s and content %s', (text, configuration, content) => {
  behaveAs('normal');
  behaveAs(text);
  expect([behaviourOf('apps'), behaviourOf('cms')]).toEqual([configuration, content]);
});
