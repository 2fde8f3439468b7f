import { urlOf } from '../../hosts';
import type { Category, Profile } from '../types';

const holds = 'mavlin.about.About';

export const aboutCategories: readonly Category[] = [{ id: '3610700', name: 'about us', holds }];

const www = urlOf('www');

export const about: readonly Profile[] = [
  {
    id: '8301',
    categories: ['3610700'],
    name: 'Nuvelle',
    image: 'two-women.webp',
    info: `<p>Nuvelle says what is known, what isn’t, and when to call someone. It sells nothing that you tell it.</p>
      <p><strong>This is a sample.</strong> Its articles were written for this app, with public sources. Midwives and native speakers are to read them
      before anyone relies on them. The people, places and offers are invented, and so is this address.</p>
      <p><strong>It is no doctor.</strong> If you are worried about yourself or your baby, ring your midwife or doctor, or the emergency number of your
    country.</p>`,
    location: { latitude: 51.5468, longitude: -0.0562, formattedAddress: '9 Linden Walk, London' },
    hours: '<p>Monday to Friday 9–16<br>Babies are welcome</p>',
    web: www,
    phone: '+44 20 7946 0100',
    mail: 'hello@nuvelle.example',
    instagram: `${www}/visit/8301/instagram`,
    facebook: `${www}/visit/8301/facebook`,
  },
];
