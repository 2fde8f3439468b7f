/*
 * Builds a list of events that take place one to nine days after the module is loaded. The
 * function on turns a number of days and clock times into the time fields, and placeOf fetches the
 * location from places, which therefore has to be filled before the array is built. The import
 * sees to that, as long as places doesn't import this module in turn. Times and locations are
 * settled at load and not worked out again.
 */
import { urlOf } from '../../hosts';
import type { Category, Event } from '../types';
import { places } from './places';

const holds = 'mavlin.events.events';

export const eventCategories: readonly Category[] = [
  { id: '3610600', name: 'events', holds },
  { id: '3610601', parent: '3610600', name: 'Before the birth', holds },
  { id: '3610602', parent: '3610600', name: 'With a baby', holds },
];

const BEFORE = ['3610601'];
const AFTER = ['3610602'];
const pageOf = (id: string): string => `${urlOf('www')}/visit/${id}`;
/**
 * An unknown id gives undefined instead of an error, and the event is then left without a
 * location. A hit returns the place's own object, not a copy: 8206, 8207 and 8208 all share the
 * one of 8106.
 */
const placeOf = (id: string) => places.find((place) => place.id === id)?.location;

/** So many days from today, whenever that is: what is over is not shown. */
function on(days: number, start: string, end?: string): Pick<Event, 'startTime' | 'endTime'> {
  const at = (time: string) => {
    // '09:30' becomes [9, 30]. The defaults step in only for a missing part, so '10' means 10:00.
    // Text that isn't a number becomes NaN, which gets past the defaults and makes toISOString
    // throw while the module loads.
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    const day = new Date();
    day.setDate(day.getDate() + days);
    // Start and end are both set on the same day, in local time. An event from '22:00' to '01:00'
    // would thus end before it starts.
    day.setHours(hours, minutes, 0, 0);
    return day.toISOString();
  };

  // Without an end, the spread gets undefined and adds nothing, so the key endTime is absent, as
  // in 8207.
  return { startTime: at(start), ...(end && { endTime: at(end) }) };
}

/**
 * Grouped by category and not sorted by date: 8205, which is tomorrow, comes after 8204, which is
 * in nine days.
 */
export const events: readonly Event[] = [
  {
    id: '8201',
    categories: BEFORE,
    name: 'Giving birth: an evening for two',
    image: 'hand-in-hand.webp',
    ...on(2, '18:30', '20:30'),
    location: placeOf('8101'),
    rsvpLink: pageOf('8201'),
    wheelchairAccessibility: true,
    phone: '+44 20 7946 0201',
    description: `<p>What happens when, what helps, and what whoever comes with you can do besides holding your hand. With Amina, who has seen it nine hundred
      times.</p><p>Come alone, with a partner, your mother or a friend.</p>`,
  },
  {
    id: '8202',
    categories: BEFORE,
    name: 'Yoga for big bellies',
    image: 'stretching.webp',
    ...on(3, '10:00', '11:00'),
    location: placeOf('8107'),
    rsvpLink: pageOf('8202'),
    wheelchairAccessibility: true,
    description:
      '<p>An hour of stretching, breathing and lying on your side. Falling asleep is allowed. Please ask your midwife first if you have been told to rest.</p>',
  },
  {
    id: '8203',
    categories: BEFORE,
    name: 'A look around the birth centre',
    image: 'hospital.webp',
    ...on(6, '17:00', '18:00'),
    location: placeOf('8101'),
    wheelchairAccessibility: true,
    description:
      '<p>See the rooms, try the pool with your clothes on, and find out where to park at three in the morning.</p>',
  },
  {
    id: '8204',
    categories: BEFORE,
    name: 'First aid for babies',
    image: 'lifebuoy.webp',
    ...on(9, '09:30', '12:30'),
    location: placeOf('8102'),
    rsvpLink: pageOf('8204'),
    mail: 'firstaid@nuvelle.example',
    description:
      '<p>Choking, fever, falls: you practise on dolls until your hands know it. Grandparents learn it just as fast.</p>',
  },
  {
    id: '8205',
    categories: AFTER,
    name: 'Baby café: no baby is too loud',
    image: 'coffee.webp',
    ...on(1, '10:00', '12:00'),
    location: placeOf('8105'),
    wheelchairAccessibility: true,
    description:
      '<p>Come late, come in pyjamas, come crying. A health visitor sits at the table by the window, and someone will hold your baby while you eat.</p>',
  },
  {
    id: '8206',
    categories: AFTER,
    name: 'Feeding questions, answered',
    image: 'nursing-help.webp',
    ...on(2, '13:00', '15:00'),
    location: placeOf('8106'),
    phone: '+44 20 7946 0105',
    description:
      '<p>Abeni is there for breast, bottle and pump. No appointment, no judgement, and a chair that you won’t want to leave.</p>',
  },
  {
    id: '8207',
    categories: AFTER,
    name: 'Slow walk along the canal',
    image: 'walk.webp',
    ...on(4, '11:00'),
    location: placeOf('8106'),
    description:
      '<p>Two miles with prams and carriers, at the speed of whoever slept least. We meet at the library and turn round whenever it rains.</p>',
  },
  {
    id: '8208',
    categories: AFTER,
    name: 'Sing along, even off key',
    image: 'music.webp',
    ...on(8, '15:30', '16:15'),
    location: placeOf('8106'),
    rsvpLink: pageOf('8208'),
    description:
      '<p>Songs from six languages for babies of any age. You’ll hum them in the night, and they will work.</p>',
  },
];
