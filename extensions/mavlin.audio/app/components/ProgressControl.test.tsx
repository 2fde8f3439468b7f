import { render, screen } from '@testing-library/react-native';
import { I18n } from '@mavlin/core';
import { ProgressControl } from './ProgressControl';

test('the times of a sound have the digits of the language', () => {
  jest.replaceProperty(I18n, 'locale', 'bn');
  render(<ProgressControl currentValue={65} maxValue={3725} onValueChange={() => {}} />);
  expect(screen.getByText('১:০৫')).toBeTruthy();
  expect(screen.getByText('১:০২:০৫')).toBeTruthy();
});
