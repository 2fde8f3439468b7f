import { urlOf } from '../../hosts';
import type { Account } from './Account';

const TOWNS: Readonly<Record<string, readonly [lat: number, lng: number]>> = {
  Malmö: [55.61, 13],
  Gothenburg: [57.71, 11.97],
  Uppsala: [59.86, 17.64],
  Stockholm: [59.33, 18.07],
  Lund: [55.7, 13.19],
  Umeå: [63.83, 20.26],
  Karlstad: [59.38, 13.5],
  Västerås: [59.61, 16.54],
};

const placeOf = (title: string) => {
  const [lat, lng] = TOWNS[title]!;
  return { place: { id: title, title }, location: { lat, lng } };
};

/** Another member on the wall. Nobody can sign in as her: no password has an empty hash. */
const neighbour = (
  legacyId: number,
  nick: string,
  name: string,
  picture: string,
  location: string,
  description: string,
): Account => ({
  id: nick,
  legacyId,
  secret: '',
  profile: {
    appRole: 'user',
    nick,
    name,
    image: `${urlOf('media')}/${picture}.webp`,
    location,
    home: placeOf(location),
    description,
  },
});

export const neighbours: readonly Account[] = [
  neighbour(
    11,
    'sofia',
    'Sofia Marin',
    'sunflower',
    'Malmö',
    'Mother of Nils, who sleeps best when carried.',
  ),
  neighbour(
    12,
    'leila',
    'Leila Haddad',
    'two-hearts',
    'Gothenburg',
    'Twins. Yes, really. Both awake.',
  ),
  neighbour(
    13,
    'maja',
    'Maja Holm',
    'pregnant',
    'Uppsala',
    'Week 31 and still tying my own shoes.',
  ),
  neighbour(
    14,
    'priya',
    'Priya Nair',
    'lotus',
    'Stockholm',
    'First baby. Reads too much at night.',
  ),
  neighbour(
    15,
    'carmen',
    'Carmen Ruiz',
    'tulip',
    'Lund',
    'Three children, two hands, one cup of cold coffee.',
  ),
  neighbour(
    16,
    'emma',
    'Emma Ekström',
    'butterfly',
    'Umeå',
    'Had a caesarean in the snow. Mending.',
  ),
  neighbour(
    17,
    'noor',
    'Noor Rahman',
    'moon',
    'Stockholm',
    'On the night shift, at work and at home.',
  ),
  neighbour(18, 'tuva', 'Tuva Lie', 'seedling', 'Karlstad', 'Week 12. Hardly anybody knows yet.'),
  neighbour(19, 'grace', 'Grace Mensah', 'hand-in-hand', 'Västerås', 'On my own, but not alone.'),
];
