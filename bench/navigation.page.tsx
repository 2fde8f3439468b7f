import { StyleProvider } from '@mavlin/theme';
import { getTheme } from 'mavlin.brisane-theme';
import { goBack } from 'mavlin.navigation';
import { buildWalk, createWalkConfiguration } from '../sample/walk';
import type { Result } from './result';
import { bareRef, BareNavigator } from './support/bareNavigator';
import { heapWithoutCode, pause, slowDown } from './support/browser';
import { compared, inTurns, Phone } from './support/Phone';

const SLOWER = 6;
const LIMIT = 1.3;

/** The buttons on the first screen, and the titles of the screens that they open. */
const NEXT = ['Next screen', 'Screen 2'] as const;
const OVER = ['Over the app', 'Screen 2 of mornings'] as const;
/** The app ignores a second press on the same button within this time. */
const NEXT_TAP = 410;

async function openAndReturn(
  phone: Phone,
  [button, expected]: typeof NEXT | typeof OVER = NEXT,
): Promise<number> {
  const time = await phone.press(button, expected);
  phone.back();
  await phone.sees('Screen 1 of mornings');
  return time;
}

async function open(phone: Phone): Promise<number> {
  const time = await openAndReturn(phone);
  await pause(NEXT_TAP);
  return time;
}

/**
 * The app's memory after so many more screens were opened and closed. Compiled code doesn't count:
 * it grows as much with the bare navigator.
 */
async function memoryAfter(count: number, phone: Phone): Promise<number> {
  for (let place = 0; place < count; place++) {
    await openAndReturn(phone, place % 2 ? OVER : NEXT);
    await pause(NEXT_TAP / 2);
  }

  return heapWithoutCode();
}

async function switchTabs(phone: Phone): Promise<number> {
  const time = await phone.press('evenings', 'Screen 1 of evenings');
  await pause(100);
  await phone.press('mornings', 'Screen 1 of mornings');
  await pause(100);
  return time;
}

/** Navigation in the app, beside the same routes and screens with React Navigation alone. */
export default async function navigation(): Promise<Result[]> {
  globalThis.fetch = () =>
    Promise.resolve(new Response(JSON.stringify(createWalkConfiguration('tabs', false))));
  const Walk = buildWalk();
  const ours = new Phone(<Walk />, goBack);
  await ours.sees('Screen 1 of mornings');

  const rival = new Phone(
    <StyleProvider style={getTheme()}>
      <BareNavigator />
    </StyleProvider>,
    () => {
      bareRef.goBack();
    },
  );

  await rival.sees('Screen 1 of mornings');

  await slowDown(SLOWER);
  const results = [
    compared(
      'another tab, from the press to its screen',
      LIMIT,
      await inTurns(
        () => switchTabs(ours),
        () => switchTabs(rival),
      ),
    ),
    compared(
      'a new screen, from the press on',
      LIMIT,
      await inTurns(
        () => open(ours),
        () => open(rival),
      ),
    ),
  ];
  await slowDown(1);

  const early = await memoryAfter(10, ours);
  const late = await memoryAfter(90, ours);

  return [
    ...results,
    {
      name: 'memory after 100 screens opened and left, against 10',
      ours: late,
      rival: early,
      ratio: late / early,
      limit: 1.05,
      unit: 'MB',
    },
  ];
}
