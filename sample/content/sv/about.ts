import type { Profile, Translated } from '../types';

export const about: readonly Translated<Profile>[] = [
  {
    id: '8301',
    info: `<p>Vi är barnmorskor, läkare, mammor, och två personer som skriver kod på natten, för det är då bebisen sover.</p>
    <p>Nuvelle säger vad man vet, vad man inte vet och när du ska ringa någon. Ingenting som du berättar säljs vidare.</p>
    <p><strong>Appen är ingen läkare.</strong> Är du orolig för dig själv eller din bebis, ring din barnmorska eller landets nödnummer.</p>`,
    hours: '<p>Måndag–fredag 9–16<br>Bebisar är välkomna</p>',
  },
];
