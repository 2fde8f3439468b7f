import type { Help } from './types';

export const help: Help = {
  title: 'Hur kan vi hjälpa dig?',
  lead: 'Korta svar om appen, för en ledig hand och trötta ögon.',
  urgent: `<strong>Gäller det dig eller ditt barn, och kan det inte vänta?</strong> Ring din barnmorska, förlossningen eller
    <a href="tel:1177">1177</a>. Ring <a href="tel:112">112</a> om det är akut.`,
  answers: {
    find: [
      'Jag hittar inte tillbaka till en artikel',
      `<p>Artiklarna finns under <em>gravid</em> eller <em>mamma</em>. Raden under sökfältet visar vilket ämne
      du är i. Sökningen där går bara igenom det ämnet. Under <em>mer</em> går <em>sök</em> igenom alla artiklar.</p>`,
    ],
    checklist: [
      'Mina bockar är borta',
      `<p>En checklista minns dina bockar, även om du lämnar den utan att trycka på <strong>Spara</strong>, och när appen är
      stängd. De finns bara i den här telefonen: i en annan börjar listan utan dem.</p>
      <p>För själva förlossningen finns en <a href="/birth-plan.pdf">förlossningsplan att skriva ut</a> (på engelska).</p>`,
    ],
    night: [
      'Skärmen är för ljus på natten',
      `<p>Gå till <em>mer</em>, <em>jag</em>, <em>utseende</em> och välj <em>Natt</em>. Appen startar om i mörka, varma
      färger.</p>`,
    ],
    language: [
      'Jag läser hellre på ett annat språk',
      `<p>Gå till <em>mer</em>, <em>jag</em>, <em>språk</em>.
      Varje språk har sina egna artiklar.</p>`,
    ],
    offline: [
      'Något laddas inte',
      `<ol>
      <li>Se efter om en annan app kommer ut på nätet.</li>
      <li>Tryck på <strong>Försök igen</strong>, eller öppna sidan på nytt.</li>
      <li>Händer det fortfarande inget? Då är det nog vårt fel, och vi är redan vakna.</li>
    </ol>`,
    ],
    write: [
      'Jag vill skriva till er',
      `<p>Det här är ett exempel, så här läser ingen brev än.</p>
      <p>Ska du ringa någon? Läs först <a href="/help/calling">vad en barnmorska brukar fråga</a>.</p>`,
    ],
  },
  calling: {
    title: 'Vad en barnmorska brukar fråga',
    lead: 'Det gör inget om du inte kan svara på allt. Ring ändå.',
    points: [
      'Vad du heter, ditt personnummer och var du är',
      'Vilken vecka du är i, eller hur gammalt ditt barn är',
      'Vad som har förändrats, och sedan när',
      'Om du blöder, har ont eller har feber',
      'Om barnet rör sig som vanligt',
      'Vad du tar: mediciner, vitaminer',
    ],
    end: 'Ring hellre för tidigt än för sent. Ingen blir arg på dig.',
    back: 'Skriv till oss',
  },
};
