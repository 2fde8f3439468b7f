import { Alert } from 'react-native';
import { alert } from './alert';
import type { AlertButton } from './panels';

const cancel: AlertButton = { text: 'Cancel', style: 'cancel' };
const save: AlertButton = { text: 'Save' };
const discard: AlertButton = { text: 'Discard', style: 'destructive' };

test.each([
  [[save, cancel], 'Cancel Save'],
  [[cancel, save], 'Cancel Save'],
  [[discard, save, cancel], 'Discard Cancel Save'],
  [[cancel], 'Cancel'],
])(
  'the last button, which is Android’s "yes", is never "Cancel" beside others: %#',
  (given, expected) => {
    const show = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
    alert('Leave?', '', given);
    expect(show.mock.lastCall![2]!.map(({ text }) => text).join(' ')).toBe(expected);
  },
);
