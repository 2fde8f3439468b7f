import type { LoyaltyReward, Place, Translated } from '../types';

export const partnerShops: readonly Translated<Place>[] = [
  {
    id: '9501',
    name: 'Småtimmarna',
    openingHours: 'Alla dagar 6–18',
    description:
      '<p>Ett kafé för den som varit vaken sedan tre. Barnvagnen får stå inne, och soppan går att äta med en hand.</p>',
  },
  {
    id: '9502',
    name: 'Älskad igen',
    openingHours: 'Tisdag–lördag 10–17',
    description:
      '<p>Babykläder som någon annans bebis hade i tre veckor. De köper dina också, tvättade eller inte.</p>',
  },
  {
    id: '9503',
    name: 'Varmbadet',
    openingHours: 'Gravida: tisdag och torsdag 17–19\nBebisar: lördag 9–12',
    description: '<p>34 grader, inga banor, ingen musik. En poäng för varje plask.</p>',
  },
  {
    id: '9504',
    name: 'Nattapoteket',
    openingHours: 'Varje natt 18–8',
    description:
      '<p>Blöjor, bröstvårtssalva och ett vänligt ord klockan fyra på morgonen. Allt ger poäng utom medicin.</p>',
  },
];

export const placeRewards: readonly Translated<LoyaltyReward>[] = [
  {
    id: '9601',
    title: 'En varm kopp',
    description: '<p>Vad du än dricker. De värmer den igen när du hinner.</p>',
  },
  {
    id: '9602',
    title: 'En skål soppa',
    description: '<p>Med bröd, och någon som håller bebisen medan du äter.</p>',
  },
  {
    id: '9603',
    title: 'Frukost för två',
    description: '<p>Ta med en vän som har sovit. Hon kan bära brickan.</p>',
  },
  {
    id: '9604',
    title: 'Tre bodyer',
    description: '<p>I valfri storlek. Du behöver nästa förr än du tror.</p>',
  },
  {
    id: '9605',
    title: 'En vinteroverall',
    description: '<p>För en vinter. Lämna tillbaka den i vår, så blir någon annan varm.</p>',
  },
  {
    id: '9606',
    title: 'Ett bad för dig själv',
    description: '<p>En halvtimme med öronen under vattnet.</p>',
  },
  { id: '9607', title: 'Ett paket blöjor', description: '<p>Alla storlekar, dygnet runt.</p>' },
];

export const rewards: readonly Translated<LoyaltyReward>[] = [
  {
    id: '9701',
    title: 'En kanna te',
    description: '<p>I varje butik med vattenkokare, och det har alla.</p>',
  },
  {
    id: '9702',
    title: 'En nalle med ett öra',
    description: '<p>Sydd av mormödrarna på Linden Walk. Det andra örat kramas ändå bort.</p>',
  },
  {
    id: '9703',
    title: 'Fotmassage',
    description: '<p>Tjugo minuter. Du får somna. Det kommer nya varje månad.</p>',
  },
  {
    id: '9704',
    title: 'Varm mat vid din dörr',
    description: '<p>Så att det räcker i dag och i morgon. Ingen tittar på ditt kök.</p>',
  },
];

export const punchCards: readonly Translated<LoyaltyReward>[] = [
  {
    id: '9801',
    title: 'Den tionde koppen',
    description:
      '<p>En stämpel för varje kopp på Småtimmarna. När kortet är fullt bjuder de på nästa.</p>',
  },
  {
    id: '9802',
    title: 'Fem bad',
    description:
      '<p>En stämpel varje gång du kommer till Varmbadet. Sjätte gången går du bara in.</p>',
  },
];
