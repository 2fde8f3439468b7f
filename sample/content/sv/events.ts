import type { Event, Translated } from '../types';

export const events: readonly Translated<Event>[] = [
  {
    id: '8201',
    name: 'Att föda: en kväll för två',
    description: `<p>Vad som händer när, vad som hjälper, och vad den som följer med kan göra mer än att hålla din hand. Med Amina, som har sett det niohundra gånger.</p>
      <p>Kom ensam, med din partner, din mamma eller en vän.</p>`,
  },
  {
    id: '8202',
    name: 'Yoga för stora magar',
    description:
      '<p>En timme med att sträcka på sig, andas och ligga på sidan. Det är tillåtet att somna. Fråga din barnmorska först om du har blivit ombedd att vila.</p>',
  },
  {
    id: '8203',
    name: 'Se dig om på förlossningen',
    description:
      '<p>Titta på rummen, prova badkaret med kläderna på och ta reda på var man parkerar klockan tre på natten.</p>',
  },
  {
    id: '8204',
    name: 'Första hjälpen för bebisar',
    description:
      '<p>Sätta i halsen, feber, fall: du övar på dockor tills händerna kan det. Mor- och farföräldrar lär sig lika fort.</p>',
  },
  {
    id: '8205',
    name: 'Bebiskafé: ingen bebis låter för mycket',
    description:
      '<p>Kom sent, kom i pyjamas, kom gråtande. En BVC-sköterska sitter vid fönsterbordet, och någon håller din bebis medan du äter.</p>',
  },
  {
    id: '8206',
    name: 'Frågor om mat för små magar',
    description:
      '<p>Abeni hjälper till med bröst, flaska och pump. Ingen tidsbokning, inga pekpinnar, och en fåtölj som du inte vill lämna.</p>',
  },
  {
    id: '8207',
    name: 'Långsam promenad längs kanalen',
    description:
      '<p>Tre kilometer med vagnar och selar, i samma takt som den som sovit minst. Vi ses vid biblioteket och vänder så fort det regnar.</p>',
  },
  {
    id: '8208',
    name: 'Sjung med, gärna falskt',
    description:
      '<p>Sånger på sex språk för bebisar i alla åldrar. Du kommer att nynna dem på natten, och de kommer att fungera.</p>',
  },
];
