import { render, screen } from '@testing-library/react-native';
import { updateSafeAreaInsets } from '@mavlin/theme';
import { HeaderBackground } from './HeaderBackground';

test.each([
  ['an iPhone without a notch', 20, 'plain.png'],
  ['an Android phone without a notch', 24, 'plain.png'],
  ['a phone with a notch', 47, 'notch.png'],
])('the picture in the header of %s', (_phone, top, uri) => {
  updateSafeAreaInsets({ top, bottom: 0 });
  const settings = { backgroundImage: 'plain.png', withNotchBackgroundImage: 'notch.png' };
  render(<HeaderBackground settings={settings} />);
  expect(screen.root.props.source).toEqual({ uri });
});
