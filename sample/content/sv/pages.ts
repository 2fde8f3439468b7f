import { entries } from '../entries';
import type { Page, Translated } from '../types';

export const pages: readonly Translated<Page>[] = [
  {
    id: '1001',
    subtitle: 'Här för dig, från de allra första veckorna',
    info: `<p><strong>Om något känns fel ska du inte läsa vidare: ring din barnmorska eller sök vård.</strong> Ring <a href="tel:112">112</a> om det är
      akut.</p>
      <p>Vad som än har fört dig hit, mitt på dagen eller klockan tre på natten: du har kommit rätt.</p>
      <ul>
        <li><strong>Fram till förlossningen:</strong> <a href="${entries.unbornChild}">ditt barn</a>, <a href="${entries.myBody}">din kropp</a> och
          <a href="${entries.checklists}">checklistor</a></li>
        <li><strong>Efter förlossningen:</strong> <a href="${entries.firstWeeks}">de första veckorna</a>,
          <a href="${entries.myHealth}">din hälsa</a> och <a href="${entries.mentalHealth}">hur du mår</a></li>
      </ul>
      <p><strong>Det här är ett exempel.</strong> Artiklarna är skrivna för den här appen, och de flesta slutar med de offentliga källor som de har
      jämförts med. Barnmorskor och personer med svenska som modersmål ska läsa dem först: lita inte på dem innan dess. Människorna, platserna och
      erbjudandena är påhittade.</p>`,
  },
  {
    id: '1002',
    name: 'Vecka för vecka',
    subtitle: 'Din kropp gör något fantastiskt',
    info: `<p><strong>Ring <a href="tel:112">112</a></strong> om du blöder igenom en stor binda på en timme, om du svimmar, om du har svårt att andas eller
      om du får kraftig smärta i magen under de tre första månaderna.</p>
      <p><strong>Ring förlossningen direkt, eller <a href="tel:1177">1177</a> tidigt i graviditeten,</strong> om du blöder, om barnet rör sig mindre
      eller om du har feber, svår huvudvärk eller kraftig smärta i magen. Blöder du lite under de tre första månaderna, ring i dag.</p>
      <p><strong>Är du rädd för någon hemma?</strong> <a href="https://www.nuvelle.example/articles/2607">När det inte är tryggt hemma</a></p>`,
  },
  {
    id: '1003',
    name: 'Det första året',
    subtitle: 'Du klarar det bättre än du tror',
    info: `<p><strong>Ring <a href="tel:112">112</a></strong> om du blöder igenom en stor binda på en timme, om barnet inte går att väcka eller om någon av
      er har svårt att andas.</p>
      <p><strong>Ring BB, förlossningen eller <a href="tel:1177">1177</a> direkt</strong> om du har feber eller svår huvudvärk, eller om barnet är
      varmt eller inte vill äta.</p>`,
  },
  {
    id: '1004',
    name: 'Du är viktig',
    subtitle: 'För tunga dagar, och för egna pengar',
    info: `<p><strong>Om du är i fara nu, ring <a href="tel:112">112</a>.</strong> Är du utomlands kopplar de flesta mobiler dig vidare till rätt
      nödnummer.</p>
      <p>Om någon tittar i din telefon: stäng appen när du har läst färdigt, och använd en annan telefon när du söker hjälp.</p>
      <p><strong>Är du rädd för någon hemma?</strong>
      <a href="https://www.nuvelle.example/articles/2607">När det inte är tryggt hemma</a></p>`,
  },
];
