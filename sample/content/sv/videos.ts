import type { Translated, Video } from '../types';

export const videos: readonly Translated<Video>[] = [
  {
    id: '8601',
    name: 'Andas med månen',
    description: `<p>Andas in medan månen växer, och ut medan den krymper. Det tar längre tid ut än in: det är det som lugnar.</p>
      <p>Det fungerar i sängen, i en kö och mellan två värkar. Det är helt tyst, så ingen vaknar.</p>`,
  },
  {
    id: '8602',
    name: 'Hissen i din bäckenbotten',
    description: `<p>Hissen går upp: knip som om du höll inne en fis, och sedan kiss. Stanna en stund högst upp och fortsätt andas. Hissen kommer ner: släpp,
      hela vägen, tills blomman öppnar sig.</p>
      <p>Att släppa räknas lika mycket som att knipa. Tre turer räcker.</p>
      <p>Gör det ont ska du låta bli och fråga en fysioterapeut.</p>`,
  },
  {
    id: '8603',
    name: 'Runt, runt för tunga ben',
    description: `<p>Har du suttit eller stått länge? Lägg upp fötterna och rita cirklar med dem, först åt ena hållet, sedan åt det andra.</p>
      <p><strong>Är ett ben svullet, varmt, rött eller ont, men inte det andra? Ring förlossningen eller <a href="tel:1177">1177</a> nu, även på
      natten.</strong> Ring <a href="tel:112">112</a> om du också har svårt att andas eller ont i bröstet.</p>`,
  },
  {
    id: '8604',
    name: 'Regn mot rutan',
    description:
      '<p>En halv minut när du inte behöver göra någonting. Det regnar, och du är inne.</p>',
  },
];
