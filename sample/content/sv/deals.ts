import type { Deal, Translated } from '../types';

export const deals: readonly Translated<Deal>[] = [
  {
    id: '8901',
    title: 'Din första kaffe på bebiscaféet',
    description:
      '<p>Vi bjuder, med eller utan mjölk, och värmer den så många gånger du behöver. Kom i pyjamas om det är det du har på dig.</p>',
    condition:
      '<p>En till varje mamma. Hämta erbjudandet vid disken: sedan har du en kvart på dig.</p>',
  },
  {
    id: '8902',
    title: 'En föräldrakurs som inte kostar något',
    description:
      '<p>Fyra kvällar med Amina: andning, ställningar, vad sjukhus gör och vad du får säga nej till. Ta med någon, eller ingen.</p>',
    condition: '<p>Från vecka 24. Säg till om du inte kan komma, så att någon annan kan.</p>',
  },
  {
    id: '8903',
    title: 'Begagnade barnvagnar, 25 procent rabatt',
    buyLinkTitle: 'Se barnvagnarna',
    description:
      '<p>Tvättade, smorda och med bromsar som någon har provat i en backe. De har burit bebisar förut, och det syns inte.</p>',
    condition: '<p>Så länge de räcker. Du får lämna tillbaka din inom en månad.</p>',
  },
  {
    id: '8904',
    title: 'En timme i Varmbadet, halva priset',
    description: '<p>34 grader, inga banor, ingen musik. I en timme väger magen ingenting.</p>',
    condition:
      '<p>Tisdagar och torsdagar 17–19. Kom inte om vattnet kan ha gått eller om du blöder: ring förlossningen direkt.</p>',
  },
  {
    id: '8905',
    title: 'Soppa som går att äta med en hand',
    description:
      '<p>I en mugg, lagom varm, med bröd som inte smular på den som ligger på din arm.</p>',
  },
  {
    id: '8906',
    title: 'BB-väskan, 20 dollar billigare',
    buyLinkTitle: 'Till butiken',
    description:
      '<p>Det du behöver i några dagar, och inget annat. Det finns plats för din egen kudde.</p>',
  },
  {
    id: '8907',
    title: 'En bröstpump i en månad',
    description:
      '<p>En stark och tyst, som på sjukhus. Apotekaren visar hur den fungerar, också klockan tre på natten.</p>',
  },
  {
    id: '8908',
    title: 'En halvtimme om bäckenbotten',
    description:
      '<p>Fysioterapeuten tittar, förklarar och visar tre övningar som får plats i en dag med bebis. Ingen fråga är för privat.</p>',
    condition: '<p>Från sex veckor efter förlossningen.</p>',
  },
];
