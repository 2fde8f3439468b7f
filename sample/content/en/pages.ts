import type { Page } from '../types';

export const pages: readonly Page[] = [
  {
    id: '1001',
    categories: ['3522188'],
    name: 'Nuvelle',
    subtitle: 'Here for you, from the first weeks on',
    image: 'home.webp',
    info: '<p>Whatever brings you here, at noon or at three in the morning: you are in the right place.</p>',
    web: 'https://www.nuvelle.example',
  },
  {
    id: '1002',
    categories: ['2536447'],
    name: "I'm pregnant",
    subtitle: 'Week by week',
    image: 'pregnant.webp',
    info: '<p>Your body is doing something remarkable. Take what helps you today, and leave the rest for another day.</p>',
  },
  {
    id: '1003',
    categories: ['3600100'],
    name: "I'm a mother",
    subtitle: 'The first months',
    image: 'mother.webp',
    info: '<p>Nobody sleeps enough, nobody knows everything, and you are doing better than you think.</p>',
  },
  {
    id: '1004',
    categories: ['3317592'],
    name: 'My safety',
    subtitle: 'Because you come first',
    image: 'safety.webp',
    info: '<p>If you are in danger now, call the emergency number of your country. Everything here can be read without anybody being told.</p>',
  },
];
