/*
 * Supplies the Swedish profile text as a single record of HTML strings, with no logic of its own.
 */
import type { Profile, Translated } from '../types';

/**
 * The tel: links in info carry the urgent numbers, so a changed number must be edited in both href
 * and visible text.
 */
export const about: readonly Translated<Profile>[] = [
  {
    id: '8301',
    info: `<p>Nuvelle säger vad man vet, vad man inte vet och när du ska ringa någon. Ingenting som du berättar säljs vidare.</p>
      <p><strong>Det här är ett exempel.</strong> Artiklarna är skrivna för den här appen, med hjälp av offentliga källor. Barnmorskor och personer
      med svenska som modersmål ska läsa dem innan någon litar på dem. Människorna, platserna och erbjudandena är påhittade, och adressen också.</p>
      <p><strong>Appen är ingen läkare.</strong> Är du orolig för dig själv eller din bebis, ring din barnmorska eller <a href="tel:1177">1177</a>,
      och <a href="tel:112">112</a> om det är akut.</p>`,
    hours: '<p>Måndag–fredag 9–16<br>Bebisar är välkomna</p>',
  },
];
