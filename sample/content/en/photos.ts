import type { Category, Photo } from '../types';

const holds = 'mavlin.photos.Photos';

export const photoCategories: readonly Category[] = [
  { id: '3610800', name: 'photos', holds },
  { id: '3610801', parent: '3610800', name: 'As big as', holds },
];

const categories = ['3610801'];

export const photos: readonly Photo[] = [
  {
    id: '8501',
    categories,
    image: 'size-08.webp',
    name: 'Week 8: a bean',
    description: 'Hardly two centimetres, and the heart has been beating for two weeks.',
  },
  {
    id: '8502',
    categories,
    image: 'size-09.webp',
    name: 'Week 9: an olive',
    description: 'Two and a half centimetres. The first fingers show.',
  },
  {
    id: '8503',
    categories,
    image: 'size-10.webp',
    name: 'Week 10: a strawberry',
    description: 'Three centimetres. Everything that a body needs has begun.',
  },
  {
    id: '8504',
    categories,
    image: 'size-12.webp',
    name: 'Week 12: a kiwi',
    description: 'Between five and six centimetres. It opens and closes its hands.',
  },
  {
    id: '8505',
    categories,
    image: 'size-14.webp',
    name: 'Week 14: a lemon',
    description: 'Nine centimetres. It tries out faces that nobody sees.',
  },
  {
    id: '8506',
    categories,
    image: 'size-16.webp',
    name: 'Week 16: an avocado',
    description: 'Twelve centimetres. Some feel a first flutter now, most a little later.',
  },
  {
    id: '8507',
    categories,
    image: 'size-18.webp',
    name: 'Week 18: a pepper',
    description: 'Fourteen centimetres. It begins to hear: your heart, your stomach, you.',
  },
  {
    id: '8508',
    categories,
    image: 'size-20.webp',
    name: 'Week 20: a banana',
    description:
      'Twenty-five centimetres, measured down to the heels from now on. You are halfway there.',
  },
  {
    id: '8509',
    categories,
    image: 'size-24.webp',
    name: 'Week 24: an ear of corn',
    description: 'Thirty centimetres, and fingerprints that nobody else has.',
  },
  {
    id: '8510',
    categories,
    image: 'size-28.webp',
    name: 'Week 28: an aubergine',
    description: 'Thirty-seven centimetres. It opens its eyes.',
  },
  {
    id: '8511',
    categories,
    image: 'size-33.webp',
    name: 'Week 33: a pineapple',
    description: 'Forty-four centimetres. It practises breathing, without any air.',
  },
  {
    id: '8512',
    categories,
    image: 'size-36.webp',
    name: 'Week 36: a lettuce',
    description: 'Forty-seven centimetres. Most babies lie head down by now.',
  },
  {
    id: '8513',
    categories,
    image: 'size-40.webp',
    name: 'Week 40: a watermelon',
    description: 'About fifty centimetres. Smaller or bigger is just as fine: no two are alike.',
  },
];
