import { getLanguage } from '../../content/language';
import { page } from '../page';
import type { Help } from './types';

export const helpIn: Readonly<Record<string, () => Promise<{ help: Help }>>> = {
  en: () => import('./en'),
  sv: () => import('./sv'),
  es: () => import('./es'),
  hi: () => import('./hi'),
  bn: () => import('./bn'),
};

async function read(): Promise<Help> {
  const { help } = await (helpIn[getLanguage()] ?? helpIn['en']!)();
  return help;
}

export async function help(): Promise<string> {
  const { title, lead, urgent, answers } = await read();
  const all = Object.entries(answers);
  return page(
    title,
    `
    <p class="lead">${lead}</p>
    <p class="urgent">${urgent}</p>
    <nav>${all.map(([id, [question]]) => `<a href="#${id}">${question}</a>`).join('')}</nav>
    ${all.map(([id, [question, answer]]) => `<h2 id="${id}">${question}</h2>${answer}`).join('')}
  `,
    getLanguage(),
  );
}

export async function calling(): Promise<string> {
  const { title, lead, points, end, back } = (await read()).calling;
  return page(
    title,
    `
    <p class="lead">${lead}</p>
    <ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>
    <p>${end}</p>
    <p><a href="/help#write">${back}</a></p>
  `,
    getLanguage(),
  );
}
