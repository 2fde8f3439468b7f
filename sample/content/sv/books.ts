import type { Book, Translated } from '../types';

export const books: readonly Translated<Book>[] = [
  {
    id: '5101',
    title: 'Fyrtio veckor, ungefär',
    description: `<p>En sida för varje dag, aldrig mer. Marit Solvang har varit barnmorska i trettio år. Hon vet att ingen minns ett långt kapitel efter
      en lång arbetsdag.</p>
      <p>Varje sida berättar vad som växer, hur det kan kännas och en sak som kan vänta till nästa vecka.</p>
      <p><strong>Bra för</strong> bussen, väntrummet och badrumsgolvet.</p>`,
  },
  {
    id: '5102',
    title: 'Ett andra hjärta',
    buyLinkTitle: 'Läs första kapitlet',
    description: `<p>Hur låter din röst inifrån? Adaeze Lindmark forskar om hörsel och var gravid när hon skrev. Det blev till hälften en bok om ljud,
      till hälften ett brev till dottern.</p>
      <p>Du kommer att nynna oftare efteråt.</p>
      <p><strong>Bra för</strong> kvällar när du vill känna dig nära och inte vet hur.</p>`,
  },
  {
    id: '5103',
    title: 'Enhandsköket',
    description: `<p>Sextio rätter för en panna, en hand och nästan ingen aptit. Första kapitlet är för veckorna när du mår illa, det sista fyller
      frysen inför tiden när ingen lagar mat.</p>
      <p>Det du helst ska låta bli som gravid är redan borttaget, så du behöver inte slå upp något.</p>
      <p><strong>Bra för</strong> den som frågar hur hen kan hjälpa till: visa sidan 88.</p>`,
  },
  {
    id: '5104',
    title: 'Ingen frågade mig',
    description: `<p>”Är du säker på att det bara är ett?” Elva kvinnor skriver ner vad främlingar, chefer och fastrar har sagt om deras magar, och
      svaret som de kom på två dagar senare.</p>
      <p>Kort, argt och så roligt att du kanske måste gå på toa igen.</p>
      <p><strong>Bra för</strong> dagen före släktkalaset.</p>`,
  },

  {
    id: '5105',
    title: 'Starkare än du tror',
    buyLinkTitle: 'Lyssna på ett kapitel',
    description: `<p>En barnmorska om rösten: för ljuden som hjälper, och för meningen som är så svår att säga i en sjukhussäng, ”Vänta. Förklara det
      för mig först.”</p>
      <p>Med frågor att skriva av och en sida till den som följer med dig.</p>
      <p><strong>Bra för</strong> alla som har fått lära sig att inte vara till besvär.</p>`,
  },
  {
    id: '5106',
    title: 'Mellan två vågor',
    description: `<p>En förlossning består mest av pauser. Det är dem Hana Mirzaie skriver om: hur du släpper taget på en minut, hur du sover i tre, och
      vad du gör när det inte går.</p>
      <p>Varje övning får plats på en sida och fungerar lika bra en dålig tisdag.</p>
      <p><strong>Bra för</strong> de sista tio veckorna, några minuter i taget.</p>`,
  },
  {
    id: '5107',
    title: 'Den andra dörren',
    description: `<p>Ungefär vart femte barn i världen föds med kejsarsnitt. Boken tar dig med: rummet, människorna i det, vad som känns och vad som
      inte känns, och de första veckorna med ett ärr.</p>
      <p>Noor van Dalen har gjort ett planerat snitt och ett i all hast. Hon gör inget av dem finare än det var.</p>
      <p><strong>Bra för</strong> alla som ska föda. Planer ändras.</p>`,
  },
  {
    id: '5108',
    title: 'Årets längsta natt',
    description: `<p>Trettioen förlossningar, berättade av dem som var med: hemma, i en taxi, i en operationssal, i vatten, i en snöstorm. Några går
      bra, några går annorlunda och sedan bra.</p>
      <p>De svåra berättelserna har en liten måne vid rubriken. Dem kan du hoppa över.</p>
      <p><strong>Bra för</strong> nätter när du ändå är vaken.</p>`,
  },

  {
    id: '5109',
    title: 'Mjölk, kanske',
    description: `<p>Bröst, flaska, båda, eller först det ena och sedan det andra. Johanna Ekeby har suttit på tvåtusen sängkanter och har ännu inte
      träffat kvinnan som inte försöker tillräckligt.</p>
      <p>Med teckningar som går att läsa klockan fyra på morgonen, utan glasögon.</p>
      <p><strong>Bra för</strong> att ha hemma innan du behöver den.</p>`,
  },
  {
    id: '5110',
    title: 'Kallt te',
    description: `<p>Hundra dagar med en nyfödd i hundra små teckningar. Dag 12 händer ingenting alls, dag 31 är det någon som ler, dag 32 var det
      gaser.</p>
      <p>Den går att läsa med ett barn på armen, och du kan somna var som helst i den.</p>
      <p><strong>Bra för</strong> vänner som just har fått barn och har nog med sparkdräkter.</p>`,
  },
  {
    id: '5111',
    title: 'Kroppen kommer hem',
    description: `<p>Nio månader upp, nio månader ner, och ingen måste komma i några byxor. En fysioterapeut förklarar vad som läker av sig självt, vad
      som behöver övas, och när någon borde titta på det.</p>
      <p>Ingen övning tar längre tid än vattenkokaren.</p>
      <p><strong>Bra för</strong> tiden efter efterkontrollen, och även flera år senare.</p>`,
  },
  {
    id: '5112',
    title: 'Tre par strumpor',
    author: 'Ola och Tomasz Wronka',
    description: `<p>För den som inte är gravid. Två personer berättar om samma år, hon på vänstersidorna, han på högersidorna, och de minns inte alltid
      samma gräl.</p>
      <p>Den går inte att köpa just nu. Många bibliotek har den, och vårt vill gärna ha tillbaka sin.</p>
      <p><strong>Bra för</strong> att läsa högt för varandra.</p>`,
  },
];
