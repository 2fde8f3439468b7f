/*
 * Supplies four ready-made checklists, from early pregnancy to the first week at home, and the two
 * categories that lead to them. An item is a bare string of HTML without an id, so its index in
 * checklistItems is all that identifies it. The lists do have ids, but their order in the array
 * follows the calendar and not the numbers: 3002, 3003, 3001, 3004.
 */
import type { Category, Checklist } from '../types';

/**
 * Has to match the key of checklists in index.ts letter by letter, as both categories refer to the
 * collection by this text alone.
 */
const holds = 'mavlin.checklist.checklists';

// The screen shows all lists of the first category below each other.
export const checklistCategories: readonly Category[] = [
  { id: '2536364', name: 'my checklist', holds },
  { id: '2536365', parent: '2536364', name: 'From the first weeks on', holds },
];

/**
 * All four lists take this one array through the shorthand property, so a change to it moves them
 * all. It names the child category; the root is reached through the child's parent. An example of
 * why the place of an item matters: in 3001 the socks have index 2. A new item put before them
 * would take index 2, and a tick kept for the socks would then appear on it. Removing an item or
 * swapping two shifts ticks in the same way.
 */
const categories = ['2536365'];

// What a user has ticked is kept by the place of the item in its list: new ones go to the end.
export const checklists: readonly Checklist[] = [
  {
    id: '3002',
    categories,
    title: 'The first three months',
    description:
      '<p>Nothing here has to be done today, except for the folic acid and the question about your medicines.</p>',
    checklistItems: [
      '<p>Take folic acid, <b>400 micrograms</b> a day</p>',
      '<p>Find a midwife or a clinic, and book the first visit</p>',
      '<p>Ask a doctor or pharmacist about the medicines you take</p>',
      '<p>Decide whether you want tests for the baby, and which</p>',
      '<p>Book the first scan, between weeks 11 and 14</p>',
      '<p>Tell one person who can keep a secret</p>',
      '<p>Save the number of the maternity ward in your phone</p>',
      '<p>Find out by when you have to tell your employer</p>',
    ],
  },
  {
    id: '3003',
    categories,
    title: 'Before the birth',
    description: '<p>There is usually time and energy for these between weeks 28 and 36.</p>',
    checklistItems: [
      '<p>Write down your wishes for the birth, on one page</p>',
      '<p>Ask someone to come with you, and someone else in case they are ill</p>',
      '<p>Work out how you will get there, even at night or in the snow</p>',
      '<p>Get the papers together for parental leave and child benefit</p>',
      '<p>Find out who has to register the birth, and by when</p>',
      '<p>Prepare a cot: a firm, flat mattress and nothing else</p>',
      '<p>Cook double portions for a while, and freeze half</p>',
      '<p>Find someone to look after your other children, or the cat</p>',
      '<p>Learn when to call: <b>bleeding, waters, fewer movements, a bad headache</b></p>',
    ],
  },
  {
    id: '3001',
    categories,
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
      '<p>The car seat, tried once: it faces backwards, <b>never in front of an active airbag</b></p>',
      '<p>The medicines you take every day</p>',
      '<p>The page with your wishes</p>',
    ],
  },
  {
    id: '3004',
    categories,
    title: 'The first week at home',
    description: '<p>Short on purpose. Feeding, sleeping and cuddling go without saying.</p>',
    checklistItems: [
      '<p>Put the number to call at night on the fridge</p>',
      "<p>Arrange the midwife's first visit</p>",
      '<p>Count wet nappies: at least six a day from the fifth day on</p>',
      '<p>Sleep for <b>four hours in one piece</b>, once a day</p>',
      '<p>Let somebody bring food</p>',
      '<p>Say no to one visitor</p>',
      '<p>Register the birth, or ask someone to do it</p>',
      '<p>Take a photo with <b>you</b> in it</p>',
    ],
  },
];
