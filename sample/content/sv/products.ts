import type { Product, Translated } from '../types';

const buyTitle = 'Till butiken';

export const products: readonly Translated<Product>[] = [
  {
    id: '7101',
    name: 'BB-väska, färdigpackad',
    buyTitle,
    description: `<p>Det du behöver i några dagar, och inget annat: långa sugrör, tjocka bindor, ett nattlinne som öppnas framtill, en laddsladd på
      tre meter.</p>
      <p>Det finns plats för din egen kudde. Ta med den.</p>`,
  },
  {
    id: '7102',
    name: 'En mugg som håller sig varm',
    buyTitle,
    description:
      '<p>Te klockan sju, drucket klockan elva. Med lock, så att inget spills på den som ligger på armen.</p>',
  },
  {
    id: '7103',
    name: 'Varma strumpor till förlossningen',
    buyTitle,
    description:
      '<p>Kalla fötter är vanligt medan resten av dig arbetar. Mjuk ull, med sulor som inte halkar på sjukhusgolv.</p>',
  },
  {
    id: '7104',
    name: 'Olja för en spänd mage',
    buyTitle,
    description: `<p>Den lindrar klådan och luktar ingenting. Den förebygger inte bristningar: det gör ingen olja, vad den än kostar.</p>
      <p>Solrosolja från köket fungerar lika bra.</p>`,
  },
  {
    id: '7105',
    name: 'Nattlampa, svag och varm',
    buyTitle,
    description:
      '<p>Ljus nog för att hitta en blöja, mörk nog för att ingen ska tro att det är morgon. Räcker i tio nätter.</p>',
  },
  {
    id: '7106',
    name: 'Tio muslinfiltar',
    buyTitle,
    description:
      '<p>Haklapp, handduk, näsduk, flagga. Tio låter mycket. Vänta bara. Häng aldrig en filt över barnvagnen: där blir det snabbt farligt varmt.</p>',
  },
  {
    id: '7107',
    name: 'Ullfilt till barnvagnen',
    buyTitle,
    description:
      '<p>För promenader i kylan. Inte för spjälsängen: där sover ditt barn säkrast på rygg, i en sovpåse, utan något löst omkring sig.</p>',
  },
  {
    id: '7108',
    name: 'En rad om dagen',
    buyTitle,
    description:
      '<p>En dagbok för det första året med plats för en rad om dagen, eftersom ingen hinner skriva två. Tomma dagar hör till.</p>',
  },
];
