import type { ProxiedEvent } from 'mavlin.ical-events';

const zone = 'Europe/London';

/** The date so many days from today. */
function dateIn(days: number): string {
  const now = new Date();
  return new Date(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate() + days))
    .toISOString()
    .slice(0, 10);
}

const on = (days: number, startTime: string, endTime: string) => ({
  startDate: dateIn(days),
  startTime: `${startTime}:00`,
  startTimeZone: zone,
  endDate: dateIn(days),
  endTime: `${endTime}:00`,
  endTimeZone: zone,
});

const allDay = (first: number, last = first) => ({
  allDay: true,
  startDate: dateIn(first),
  endDate: dateIn(last + 1),
});

const library = { location: 'Moss Street Library', geo: { lat: 51.5449, lon: -0.0612 } };
const hall = { location: 'Town hall, room 2', geo: { lat: 51.5391, lon: -0.0574 } };
const pool = { location: 'Heron Baths', geo: { lat: 51.5342, lon: -0.0529 } };

/** The events in the town's calendar. */
export const town: readonly (ProxiedEvent & { id: string })[] = [
  {
    id: 'feeding-cafe',
    summary: 'Feeding café',
    ...on(1, '10:00', '12:00'),
    ...library,
    description:
      '<p>Breast, bottle or both: come as you are, and late is fine. A feeding adviser is there the whole time, and so is cake.</p><p>The lift is behind the children’s books.</p>',
  },
  {
    id: 'first-aid',
    summary: 'First aid for babies',
    ...on(3, '18:30', '20:30'),
    ...hall,
    RSVP: 'https://www.nuvelle.example/visit/8201',
    description:
      '<p>Choking, fever, falls: two hours with a paramedic, and a doll to practise on. Free for parents, grandparents and babysitters.</p>',
  },
  {
    id: 'swap',
    summary: 'Swap weekend: clothes, prams, toys',
    ...allDay(5, 6),
    ...hall,
    description:
      '<p>Bring what has grown too small, take what fits. Nobody counts.</p><p>Car seats are not swapped: after an accident they may not protect any more, and nobody can see it.</p>',
  },
  {
    id: 'swimming',
    summary: 'Warm water hour',
    ...on(8, '09:00', '10:00'),
    ...pool,
    description:
      '<p>The small pool has 33 °C, and babies from about three months have it to themselves. Swim nappies are sold at the entrance.</p>',
  },
  {
    id: 'songs',
    summary: 'Songs on the carpet',
    ...on(9, '15:00', '15:45'),
    ...library,
    description: '<p>Nobody has to sing well. Siblings are welcome.</p>',
  },
  {
    id: 'quiet-day',
    summary: 'Registry office: no appointment needed for newborns',
    ...allDay(12),
    ...hall,
    description: '<p>Bring the papers from the hospital and something that shows who you are.</p>',
  },
];
