import { urlOf } from '../../hosts';
import type { Category, Item } from '../types';

export interface Person extends Item {
  firstName: string;
  lastName: string;
  profession: string;
  /** HTML. */
  biography: string;
  phone?: string;
  email?: string;
  websiteUrl?: string;
  twitterPageUrl?: string;
  linkedinProfileUrl?: string;
  facebookProfileUrl?: string;
}

declare module '../types' {
  interface ContentTypes {
    'mavlin.people.People': Person;
  }
}

const holds = 'mavlin.people.People';

export const peopleCategories: readonly Category[] = [
  { id: '3610300', name: 'experts', holds },
  { id: '3610301', parent: '3610300', name: 'Our experts', holds },
];

const categories = ['3610301'];
const pageOf = (id: string): string => `${urlOf('www')}/people/${id}`;

export const people: readonly Person[] = [
  {
    id: '6101',
    categories,
    firstName: 'Amina',
    lastName: 'Yusufsen',
    profession: 'Midwife',
    image: 'midwife.webp',
    phone: '+44 20 7946 0101',
    email: 'amina@nuvelle.example',
    websiteUrl: pageOf('6101'),
    biography: `<p>Amina has caught more than nine hundred babies, two of them in a car park. She knows what one wonders at night.</p>
      <p><strong>Ask her about</strong> contractions, birth plans, and whether that is normal.</p>`,
  },
  {
    id: '6102',
    categories,
    firstName: 'Nisha',
    lastName: 'Fernandes Lund',
    profession: 'Obstetrician',
    image: 'doctor.webp',
    phone: '+44 20 7946 0102',
    websiteUrl: pageOf('6102'),
    linkedinProfileUrl: `${pageOf('6102')}/linkedin`,
    biography: `<p>Nisha looks after pregnancies that need a second pair of eyes: high blood pressure, diabetes, twins, a difficult birth before this
      one.</p>
      <p>She draws while she explains. Keep the drawings.</p>
      <p><strong>Ask her about</strong> tests, medicines and caesareans.</p>`,
  },
  {
    id: '6103',
    categories,
    firstName: 'Leila',
    lastName: 'Haddadin',
    profession: 'Physiotherapist for the pelvic floor',
    image: 'physio.webp',
    phone: '+44 20 7946 0103',
    email: 'leila@nuvelle.example',
    facebookProfileUrl: `${pageOf('6103')}/facebook`,
    biography: `<p>Leaking when you laugh is common. It isn't something that you have to live with. Leila shows you how to find the right muscles, and
      how to let go of them again.</p>
      <p><strong>Ask her about</strong> leaking, heaviness, scars, and sex that hurts.</p>`,
  },
  {
    id: '6104',
    categories,
    firstName: 'Mei',
    lastName: 'Tanabe Berg',
    profession: 'Psychologist',
    image: 'listener.webp',
    phone: '+44 20 7946 0104',
    email: 'mei@nuvelle.example',
    websiteUrl: pageOf('6104'),
    biography: `<p>Mei listens to women who had imagined all this differently. You needn't be ill to talk to her, and you needn't know where to
      begin.</p>
      <p><strong>Ask her about</strong> fear of birth, dark thoughts, and a birth that won't let you go.</p>
      <p>If you think of harming yourself or your baby, don't wait for her: call the emergency number of your country now.</p>`,
  },
  {
    id: '6105',
    categories,
    firstName: 'Abeni',
    lastName: 'Colebrook',
    profession: 'Feeding adviser',
    image: 'nursing-help.webp',
    phone: '+44 20 7946 0105',
    biography: `<p>Abeni comes home to you, takes off her shoes and first of all puts the kettle on. She helps with breast, bottle and pump, and has no
      favourite.</p>
      <p><strong>Ask her about</strong> sore nipples, too little, too much, and stopping.</p>`,
  },
  {
    id: '6106',
    categories,
    firstName: 'Freja',
    lastName: 'Holmgaard',
    profession: 'Dietitian',
    image: 'cook.webp',
    email: 'freja@nuvelle.example',
    twitterPageUrl: `${pageOf('6106')}/x`,
    websiteUrl: pageOf('6106'),
    biography: `<p>Freja was sick for five months herself and lived on crackers and frozen grapes. The child has turned out fine.</p>
      <p><strong>Ask her about</strong> iron, diabetes in pregnancy, vegan food, and what to eat when nothing stays down.</p>`,
  },
  {
    id: '6107',
    categories,
    firstName: 'Jonas',
    lastName: 'Wikander',
    profession: "Children's nurse",
    image: 'children-nurse.webp',
    phone: '+44 20 7946 0107',
    biography: `<p>Jonas weighs, measures and vaccinates, and can calm a room full of babies with one song. He won't tell you which.</p>
      <p><strong>Ask him about</strong> sleep, fever, vaccinations, and the first spoon.</p>`,
  },
  {
    id: '6108',
    categories,
    firstName: 'Clara',
    lastName: 'Moreauville',
    profession: 'Adviser on money and the law',
    image: 'adviser.webp',
    email: 'clara@nuvelle.example',
    biography: `<p>Clara knows the forms. She also knows who at the office picks up the phone.</p>
      <p><strong>Ask her about</strong> parental leave, rent, a separation, and what your boss may ask you.</p>`,
  },
];
