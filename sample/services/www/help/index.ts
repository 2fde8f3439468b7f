import { page } from '../page';
import type { Help } from './types';

export const helpIn: Readonly<Record<string, () => Promise<{ help: Help }>>> = {
  en: () => import('./en'),
  sv: () => import('./sv'),
  es: () => import('./es'),
  hi: () => import('./hi'),
  bn: () => import('./bn'),
};

async function read(language: string): Promise<Help> {
  const { help } = await (helpIn[language] ?? helpIn['en']!)();
  return help;
}

export async function help(language: string): Promise<string> {
  const { title, lead, urgent, answers } = await read(language);
  const all = Object.entries(answers);
  return page(
    title,
    `
    <p class="lead">${lead}</p>
    <p class="urgent">${urgent}</p>
    <nav>${all.map(([id, [question]]) => `<a href="#${id}">${question}</a>`).join('')}</nav>
    ${all.map(([id, [question, answer]]) => `<h2 id="${id}">${question}</h2>${answer}`).join('')}
  `,
    language,
  );
}

export async function calling(language: string): Promise<string> {
  const { title, lead, points, end, back } = (await read(language)).calling;
  return page(
    title,
    `
    <p class="lead">${lead}</p>
    <ul>${points.map((point) => `<li>${point}</li>`).join('')}</ul>
    <p>${end}</p>
    <p><a href="/help#write">${back}</a></p>
  `,
    language,
  );
}
