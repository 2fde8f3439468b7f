import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Alert, AppState } from 'react-native';
import { SAVED_SLICE_PREFIX } from '@mavlin/core';
import { storage } from '@mavlin/device';
import { behave, openScreen } from '../../../../sample/testing';
import { submitChecklist } from '../state';

const LIST = 'mavlin.checklist.ChecklistScreen';

const route = (id: string, contactEmail = 'midwife@example.com') => ({
  shortcut: { id, screens: [], settings: { parentCategory: { id: '2536364' }, contactEmail } },
  screenSettings: {},
  screenId: id,
});

type App = Awaited<ReturnType<typeof openScreen>>;
type HeaderButton = ReactElement<{ isSubmitted: boolean; onSubmitPress: () => void }> | null;

const headerButton = (app: App) =>
  (app.getHeader()['headerRight'] as (() => HeaderButton) | undefined)?.() ?? null;

const boxes = () => screen.getAllByRole('checkbox');

const tick = (...indices: number[]) => {
  indices.forEach((index) => {
    fireEvent.press(boxes()[index]!);
  });
};

const ticked = () =>
  boxes().flatMap((box, index) => (box.props.accessibilityState?.checked ? [index] : []));

const save = () => screen.getByRole('button', { name: 'Save' });

/** Presses Submit, and then a button of the alert. */
function submit(app: App, answer: 'Submit' | 'Go back'): void {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

  act(() => {
    headerButton(app)?.props.onSubmitPress();
  });

  const [, , buttons, options] = alert.mock.lastCall!;
  expect(options).toEqual({ cancelable: false });

  act(() => {
    buttons?.find(({ text }) => text === answer)?.onPress?.();
  });
}

// Has to be the first test: the others share its store, and load the checklists.
test('a list that is not loaded can neither be saved nor submitted', async () => {
  behave('failing', 'cms');
  const app = await openScreen(LIST, route('mine'));
  expect(headerButton(app)).toBeNull();
  const tryAgain = await screen.findByText('TRY AGAIN');
  behave('normal');
  fireEvent.press(tryAgain);
  expect(screen.queryByText('Save')).toBeNull();
  expect(headerButton(app)).toBeNull();
  await screen.findAllByRole('checkbox');
  expect(save()).toBeTruthy();
  expect(headerButton(app)).not.toBeNull();
});

test('saved ticks are stored, and two open screens do not overwrite each other', async () => {
  const app = await openScreen(LIST, route('mine'));
  await screen.findAllByRole('checkbox');
  expect(save()).toBeDisabled();
  tick(0, 1);
  app.push(LIST, route('ours'));
  await screen.findAllByRole('checkbox');
  tick(2);
  fireEvent.press(save());
  expect(ticked()).toEqual([2]);

  app.goBack();
  expect(ticked()).toEqual([0, 1, 2]);
  tick(1);
  fireEvent.press(save());
  expect(save()).toBeDisabled();
  app.push(LIST, route('ours'));
  expect(ticked()).toEqual([0, 2]);
});

test('ticks are also saved when the user leaves the screen or the app', async () => {
  const app = await openScreen('mavlin.i18n.SelectLanguageScreen');
  app.push(LIST, route('mine'));
  await screen.findAllByRole('checkbox');
  tick(1);
  app.goBack();
  app.push(LIST, route('mine'));
  expect(ticked()).toContain(1);

  tick(1);
  app.push(LIST, route('ours'));
  tick(3);

  act(() => {
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      listener('background');
    }
  });

  const saved = await storage.getItem(`${SAVED_SLICE_PREFIX}mavlin.checklist`);
  expect(saved).toMatch(/"1":false,[^}]*"3":true/);
});

test('a list is submitted once for each shortcut; canceling still saves the ticks', async () => {
  const app = await openScreen(LIST, route('sent'));
  await screen.findAllByRole('checkbox');
  tick(4);
  submit(app, 'Go back');
  expect(save()).toBeDisabled();
  expect(boxes()[4]).toBeEnabled();

  submit(app, 'Submit');
  expect(boxes()[4]).toBeDisabled();
  expect(ticked()).toContain(4);
  expect(screen.queryByText('Save')).toBeNull();
  expect(headerButton(app)?.props.isSubmitted).toBe(true);
  app.push(LIST, route('mine'));
  await screen.findAllByRole('checkbox');
  expect(boxes()[4]).toBeEnabled();
  expect(ticked()).toContain(4);
});

test('a list without a contact can be submitted, and stays submitted', async () => {
  const app = await openScreen(LIST, route('own', ''));
  await screen.findAllByRole('heading');
  submit(app, 'Submit');
  expect(boxes()[0]).toBeDisabled();

  act(() => {
    app.dispatch(submitChecklist('earlier'));
  });

  app.push(LIST, route('earlier', ''));
  await screen.findAllByRole('checkbox');
  expect(boxes()[0]).toBeDisabled();
  expect(screen.queryByText('Save')).toBeNull();
});
