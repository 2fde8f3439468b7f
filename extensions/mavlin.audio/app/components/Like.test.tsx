import { createContext, type ComponentType } from 'react';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { RunningApp } from '@mavlin/core';
import { Like } from './Like';

const onLike = jest.fn();

const LikeResource = ({ Component }: { Component: ComponentType<{ onLike: () => void }> }) => (
  <Component onLike={onLike} />
);

const wall = { context: createContext({ 'mavlin.social': { LikeResource } }) };
const app = { getExtensions: () => ({ 'x.wall': wall }) } as never;

const playerWith = (onPress: () => void) => (
  <RunningApp value={app}>
    <Like style={{}} onPress={onPress} />
  </RunningApp>
);

test('the heart stays under the finger while the player is re-rendered', async () => {
  const onPress = jest.fn();
  render(playerWith(() => {}));
  const heart = screen.getByRole('button');
  screen.rerender(playerWith(onPress));
  expect(screen.getByRole('button')).toBe(heart);

  fireEvent.press(heart);
  await waitFor(() => expect(onLike).toHaveBeenCalledTimes(1));
  expect(onPress).toHaveBeenCalledTimes(1);
});
