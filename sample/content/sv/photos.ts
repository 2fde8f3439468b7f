import type { Photo, Translated } from '../types';

export const photos: readonly Translated<Photo>[] = [
  {
    id: '8501',
    name: 'Vecka 8: en böna',
    description: 'Knappt två centimeter, och hjärtat har redan slagit i två veckor.',
  },
  {
    id: '8502',
    name: 'Vecka 9: en oliv',
    description: 'Två och en halv centimeter. De första fingrarna syns.',
  },
  {
    id: '8503',
    name: 'Vecka 10: en jordgubbe',
    description: 'Tre centimeter. Allt som en kropp behöver har börjat växa.',
  },
  {
    id: '8504',
    name: 'Vecka 12: en kiwi',
    description: 'Mellan fem och sex centimeter. Händerna öppnas och stängs.',
  },
  {
    id: '8505',
    name: 'Vecka 14: en citron',
    description: 'Nio centimeter. Barnet provar miner som ingen ser.',
  },
  {
    id: '8506',
    name: 'Vecka 16: en avokado',
    description: 'Tolv centimeter. Några känner ett första fladder nu, de flesta lite senare.',
  },
  {
    id: '8507',
    name: 'Vecka 18: en paprika',
    description: 'Fjorton centimeter. Barnet börjar höra: ditt hjärta, din mage, dig.',
  },
  {
    id: '8508',
    name: 'Vecka 20: en banan',
    description:
      'Tjugofem centimeter, från och med nu mätt ända ner till hälarna. Halva vägen är gjord.',
  },
  {
    id: '8509',
    name: 'Vecka 24: en majskolv',
    description: 'Trettio centimeter, och fingeravtryck som ingen annan har.',
  },
  {
    id: '8510',
    name: 'Vecka 28: en aubergine',
    description: 'Trettiosju centimeter. Ögonen öppnas.',
  },
  {
    id: '8511',
    name: 'Vecka 33: en ananas',
    description: 'Fyrtiofyra centimeter. Barnet övar på att andas, helt utan luft.',
  },
  {
    id: '8512',
    name: 'Vecka 36: ett salladshuvud',
    description: 'Fyrtiosju centimeter. De flesta barn ligger med huvudet neråt nu.',
  },
  {
    id: '8513',
    name: 'Vecka 40: en vattenmelon',
    description: 'Ungefär femtio centimeter. Mindre eller större går lika bra: alla är olika.',
  },
];
