import { fireEvent, render, screen } from '@testing-library/react-native';
import { I18n } from '@mavlin/core';
import { Slider } from '@mavlin/ui';
import { ProgressControl } from './ProgressControl';

test('the next sound begins at its start, though the last one was moved from there', () => {
  const at = (seconds: number) => (
    <ProgressControl currentValue={seconds} maxValue={100} onValueChange={() => {}} />
  );
  render(at(0));
  fireEvent(screen.UNSAFE_getByType(Slider), 'slidingComplete', 0.5);
  expect(screen.getByText('0:50')).toBeTruthy();
  screen.rerender(at(51));
  screen.rerender(at(0));
  expect(screen.getByText('0:00')).toBeTruthy();
});

test('the times of a sound have the digits of the language', () => {
  jest.replaceProperty(I18n, 'locale', 'bn');
  render(<ProgressControl currentValue={65} maxValue={3725} onValueChange={() => {}} />);
  expect(screen.getByText('১:০৫')).toBeTruthy();
  expect(screen.getByText('১:০২:০৫')).toBeTruthy();
});
