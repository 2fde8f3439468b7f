import { screen } from '@testing-library/react-native';
import { openScreen } from '../../../sample/testing';
import { ext } from './ext';
import { formatDate, toMoment } from './services/times';

const shortcut = { id: 's', screens: [], settings: { parentCategory: { id: '3610600' } } };

test.each([
  ['2026-01-05T10:00:00Z', '2026-01-05T10:00:00.000Z'],
  ['2026-01-05T10:00:00.123456+02:00', '2026-01-05T08:00:00.000Z'],
  ['2026-01-05T00:15:00-0330', '2026-01-05T03:45:00.000Z'],
  ['2026-01-05T9:00:00+01', '2026-01-05T08:00:00.000Z'],
  ['2026-01-05T10:00:00', new Date(2026, 0, 5, 10).toISOString()],
  ['next week', undefined],
  [null, undefined],
])('%s means %s', (text, instant) => {
  expect(toMoment(text)?.toISOString()).toBe(instant);
  expect(!!formatDate(text)).toBe(!!instant);
});

test('a list of events opens one of them', async () => {
  const app = await openScreen(ext('MediumListEventsScreen'), { shortcut, screenSettings: { listType: 'medium-list' } });
  await screen.findByText('Yoga for big bellies');
  app.push(ext('EventDetailsScreen'), { id: '8202' });
  expect(screen.getByText('YOGA FOR BIG BELLIES')).toBeTruthy();
});
