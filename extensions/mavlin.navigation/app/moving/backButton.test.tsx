import { act, screen } from '@testing-library/react-native';
import { getFirstShortcut } from 'mavlin.application';
import { Text } from 'react-native';
import { startApp } from '../../../../sample/testing/startApp';
import { ModalScreens } from '../stacks/ModalScreens';
import { openInModal } from '../stacks/openStack';
import { getCurrentRoute } from './navigationRef';
import { openShortcut } from './openShortcut';
import { navigateTo } from './operations';

let mockListener = (): boolean => false;
jest.mock('@mavlin/device/platform', () => ({ platform: 'android' }));
jest.mock('@mavlin/device/backButton', () => ({ onBackPress: (listener: () => boolean) => { mockListener = listener; return () => {}; } }));

/** Presses the phone's back button. False when nobody answers: then the phone closes the app. */
function press(): boolean {
  let isAnswered = false;
  act(() => { isAnswered = mockListener(); });
  return isAnswered;
}

const where = (): string => {
  const { name, params } = getCurrentRoute()!;
  return params?.shortcut?.title ?? name;
};
const Plain = () => <Text>plain</Text>;

ModalScreens.registerModalScreens(['x.back.Over']);
afterEach(() => { jest.restoreAllMocks(); });

test.each([['TabBar', 'first'], ['Drawer', 'first'], ['None', 'first'], ['List', 'root']])('%s: the back button goes back screen by screen, and asks before the app is left', async (layout, start) => {
  const children = ['first', 'second'].map((title) => ({ title, canonicalName: 'x.back.Plain' }));
  const app = await startApp({ title: 'root', canonicalName: `mavlin.navigation.${layout}`, children }, { 'x.back': { screens: { Plain, Next: Plain, Over: Plain } } });
  act(() => { openShortcut(getFirstShortcut(app.getState())!.children[1]!); });
  act(() => { navigateTo('x.back.Next'); });
  act(() => { openInModal('x.back.Over'); });

  const steps = [where()];
  for (let step = 0; step < 3; step++) { press(); steps.push(where()); }
  expect(steps).toEqual(['x.back.Over', 'x.back.Next', 'second', start]);

  const timers = jest.spyOn(globalThis, 'setTimeout');
  const passThreeSeconds = () => { act(timers.mock.calls.findLast(([, time]) => time === 3000)![0]); };
  expect(press()).toBe(true);
  expect(screen.getByText('Press the back button again to exit.')).toBeTruthy();
  expect(press()).toBe(false);
  passThreeSeconds();
  expect(press()).toBe(true);
  expect(where()).toBe(start);
  passThreeSeconds();
});
