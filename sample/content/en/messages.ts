import type { Message, Topic } from '../types';

const categories: readonly string[] = [];

export const topics: readonly Topic[] = [
  {
    id: '1',
    categories,
    tag: 'pregnancy',
    name: 'Pregnancy, week by week',
    image: 'pregnant.webp',
    isForAll: true,
  },
  {
    id: '2',
    categories,
    tag: 'newborn',
    name: 'Life with a newborn',
    image: 'baby.webp',
    isForAll: true,
  },
  { id: '3', categories, tag: 'meetings', name: 'Meetings near you', image: 'two-women.webp' },
  { id: '4', categories, tag: 'offers', name: 'Offers from the shop', image: 'shopping.webp' },
];

export const messages: readonly Message[] = [
  {
    id: '9101',
    categories,
    image: 'moon.webp',
    daysAgo: 0,
    time: '03:10',
    shortcut: '6894b5f0a2c7e91d3f60b812',
    title: 'Awake? So are many of us',
    text: `<p>You don't have to do anything now. Not the laundry, not the list, not even sleep: lying down in the dark is rest, too.</p>
      <p>If the thoughts are loud, let the rain be louder. It plays on while the screen is dark.</p>`,
  },
  {
    id: '9102',
    categories,
    image: 'baby-moves.webp',
    daysAgo: 1,
    time: '09:00',
    topic: '1',
    title: 'Your baby moves less than usual? Call at once',
    text: `<p>From about week 24 on you know how your baby moves, and when. <strong>If that becomes less or different, call your maternity unit at once, also at night.</strong>
      Don't wait for the morning, and don't wait for a cold drink to help.</p><p>Nobody there will think that you called too soon.</p>`,
  },
  {
    id: '9103',
    categories,
    image: 'nappy.webp',
    daysAgo: 2,
    time: '10:30',
    topic: '2',
    shortcut: '68d811fc49b1af238230fe94',
    title: 'Six wet nappies',
    text: `<p>You can't see how much milk your baby takes, but you can count what comes out. From the fifth day on, six heavy nappies in a day and a
      night tell you that it is enough.</p>
      <p>Fewer? Call your midwife today. Too sleepy to feed? See a doctor now, day or night.</p>`,
  },
  {
    id: '9104',
    categories,
    daysAgo: 3,
    time: '17:00',
    topic: '3',
    shortcut: '6861f3a0c27be915d04a8c13',
    title: 'Tea, prams and no advice',
    text: '<p>Some of us meet every week, in whatever we have on. You can come late, feed, change, cry and leave early.</p><p>You will find the day and the place among the events.</p>',
  },
  {
    id: '9105',
    categories,
    image: 'hospital-bag.webp',
    daysAgo: 5,
    time: '12:00',
    topic: '1',
    shortcut: '61405449bd96731249a860c7',
    title: 'One thing less to keep in your head',
    text: "<p>Your checklist remembers what you have ticked, so that you don't have to. One line a day is plenty.</p>",
  },
  {
    id: '9106',
    categories,
    image: 'crying.webp',
    daysAgo: 8,
    time: '20:15',
    topic: '2',
    title: 'When the crying is too much',
    text: `<p>Lay your baby on their back in the cot, close the door, and breathe in another room for ten minutes. They are safe there, and you are a
      good mother who takes a break.</p>
      <p><strong>Never shake a baby.</strong> If you are afraid of what you might do, call the emergency number of your country now. Then ask a friend
      or a neighbour to come.</p>`,
  },
  {
    id: '9107',
    categories,
    daysAgo: 11,
    time: '11:00',
    topic: '4',
    shortcut: '68235c702fa7b5c74e561c3d',
    title: 'Wool for small feet',
    text: '<p>The shop has new socks that stay on. Really.</p>',
  },
  {
    id: '9108',
    categories,
    image: 'ginger.webp',
    daysAgo: 15,
    time: '08:00',
    topic: '1',
    title: 'Sick all day long?',
    text: `<p>Small bites, often, and cold food, since it smells less. Eat something dry before you get up.</p>
      <p>If you can't keep any drink down for a day, or hardly need the toilet, call your midwife or doctor today: there is help that is safe for the
      baby.</p>`,
  },
  {
    id: '9109',
    categories,
    image: 'heart-hands.webp',
    daysAgo: 30,
    time: '18:00',
    title: 'Good that you are here',
    text: '<p>Now and then we write to you. You choose what about under “topics”. Whatever you miss waits here, and there is no hurry.</p>',
  },
];
