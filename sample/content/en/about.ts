import { addressOf } from '../../hosts';
import type { Profile } from '../types';

const www = addressOf('www');

export const about: readonly Profile[] = [
  {
    id: '8301',
    categories: ['3610700'],
    name: 'Nuvelle',
    image: 'two-women.webp',
    info: `<p>We are midwives, doctors, mothers, and two people who write code at night because that is when the baby sleeps.</p>
    <p>Nuvelle says what is known, what isn’t, and when to call someone. It sells nothing that you tell it.</p>
    <p><strong>It is no doctor.</strong> If you are worried about yourself or your baby, ring your midwife, or the emergency number of your country.</p>`,
    location: { latitude: 51.5468, longitude: -0.0562, formattedAddress: '9 Linden Walk, London' },
    hours: '<p>Monday to Friday 9–16<br>Babies are welcome</p>',
    web: www,
    phone: '+44 20 7946 0100',
    mail: 'hello@nuvelle.example',
    instagram: `${www}/visit/8301/instagram`,
    facebook: `${www}/visit/8301/facebook`,
  },
];
