import type { Person } from '../en/people';
import type { Translated } from '../types';

export const people: readonly Translated<Person>[] = [
  {
    id: '6101',
    profession: 'Barnmorska',
    biography: `<p>Amina har tagit emot fler än niohundra barn, två av dem på en parkering. Hon vet vad man undrar om natten.</p>
      <p><strong>Fråga henne om</strong> värkar, förlossningsbrev och om det där är normalt.</p>`,
  },
  {
    id: '6102',
    profession: 'Förlossningsläkare',
    biography: `<p>Nisha följer graviditeter som behöver ett par ögon till: högt blodtryck, diabetes, tvillingar, en svår förlossning tidigare.</p>
      <p>Hon ritar medan hon förklarar. Spara teckningarna.</p>
      <p><strong>Fråga henne om</strong> prover, mediciner och kejsarsnitt.</p>`,
  },
  {
    id: '6103',
    profession: 'Fysioterapeut för bäckenbotten',
    biography: `<p>Att läcka när man skrattar är vanligt. Men du behöver inte leva med det. Leila visar hur du hittar rätt muskler, och hur du släpper
      dem igen.</p>
      <p><strong>Fråga henne om</strong> läckage, tyngdkänsla, ärr och sex som gör ont.</p>`,
  },
  {
    id: '6104',
    profession: 'Psykolog',
    biography: `<p>Mei lyssnar på kvinnor som hade tänkt sig allt det här annorlunda. Du behöver inte vara sjuk för att prata med henne, och inte veta
      var du ska börja.</p>
      <p><strong>Fråga henne om</strong> förlossningsrädsla, mörka tankar och en förlossning som inte släpper taget.</p>
      <p>Om du tänker på att skada dig själv eller ditt barn ska du inte vänta på henne: ring <a href="tel:112">112</a> nu.</p>`,
  },
  {
    id: '6105',
    profession: 'Amningsrådgivare',
    biography: `<p>Abeni kommer hem till dig, tar av sig skorna och sätter på tevattnet först av allt. Hon hjälper till med bröst, flaska och pump, och
      har ingen favorit.</p>
      <p><strong>Fråga henne om</strong> såriga bröstvårtor, för lite, för mycket och att sluta.</p>`,
  },
  {
    id: '6106',
    profession: 'Dietist',
    biography: `<p>Freja mådde själv illa i fem månader och levde på kex och frysta vindruvor. Barnet blev alldeles utmärkt.</p>
      <p><strong>Fråga henne om</strong> järn, graviditetsdiabetes, vegansk mat och vad du kan äta när inget stannar kvar.</p>`,
  },
  {
    id: '6107',
    profession: 'Barnsjuksköterska',
    biography: `<p>Jonas väger, mäter och vaccinerar, och kan lugna ett helt rum med bebisar med en enda sång. Vilken säger han inte.</p>
      <p><strong>Fråga honom om</strong> sömn, feber, vaccinationer och den första skeden.</p>`,
  },
  {
    id: '6108',
    profession: 'Rådgivare i pengar och juridik',
    biography: `<p>Clara kan blanketterna. Hon vet också vem på myndigheten som svarar i telefon.</p>
      <p><strong>Fråga henne om</strong> föräldraledighet, hyra, en separation och vad din chef får fråga dig.</p>`,
  },
];
