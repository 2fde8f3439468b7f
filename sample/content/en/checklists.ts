import type { Checklist } from '../types';

export const checklists: readonly Checklist[] = [
  {
    id: '3001',
    categories: ['2536365'],
    title: 'The hospital bag',
    description: '<p>Pack it around week 35, and put it where everybody can find it.</p>',
    checklistItems: [
      '<p>Your maternity notes and an identity card</p>',
      '<p>A nightshirt that opens at the front</p>',
      '<p>Warm socks and slippers</p>',
      '<p>Maternity pads and comfortable underwear</p>',
      '<p>Lip balm, a water bottle and something to eat</p>',
      '<p>A charger with a <b>long</b> cable</p>',
      '<p>Two small sets of clothes, a hat and a blanket for the baby</p>',
      '<p>The car seat, fitted and tried once</p>',
    ],
  },
];
