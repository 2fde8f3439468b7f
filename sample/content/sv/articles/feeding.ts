import type { Article, Translated } from '../../types';

export const feeding: readonly Translated<Article>[] = [
  {
    id: '2808',
    title: 'Får min bebis tillräckligt med mjölk?',
    body: `<p>Titta på bebisen, inte på klockan. Om den äter åtta till tolv gånger per dygn, du hör att den sväljer, den släpper taget själv och det
      blir sex tunga kissblöjor per dygn från den femte dagen, då får den tillräckligt.</p>
      <h2>Ring BB, BVC eller 1177 i dag om bebisen</h2>
      <ul>
        <li>har färre kissblöjor än så</li>
        <li>alltid somnar efter en minut. Är den så trött att den hoppar över mål, sök vård nu, dag som natt.</li>
        <li>äter i en timme och ändå inte är nöjd, gång på gång</li>
        <li>har gått ner mer än en tiondel i vikt, eller inte är tillbaka på sin födelsevikt efter två till tre veckor</li>
      </ul>
      <h2>Tecken som lurar många</h2>
      <p>Mjuka bröst, en pump som bara ger lite, en bebis som vill äta varje halvtimme på kvällen: inget av det betyder att du har för lite mjölk.
      Många bebisar äter upp sig inför natten. Och då och då vill de ha mycket mer i två eller tre dagar. Så beställer de morgondagens mjölk.</p>
      <h2>Om du vill få mer mjölk</h2>
      <ul>
        <li>Erbjud bröstet oftare, och båda sidorna.</li>
        <li>Krama bröstet försiktigt när bebisen suger långsammare.</li>
        <li>Tillbringa en eftermiddag i sängen tillsammans, hud mot hud.</li>
        <li>Be någon som kan amning att titta på när du ammar. De flesta problem beror på hur bebisen tar tag om bröstet.</li>
      </ul>
      <h2>Om det verkligen inte räcker</h2>
      <p>Då behöver bebisen något extra, och behöver det nu: din egen mjölk från en pump, donerad bröstmjölk eller ersättning. Det är inte slutet på
      amningen, och du har inte misslyckats. En bebis som är mätt orkar suga bättre.</p>
      <p>Hos <a href="https://amningshjalpen.se">Amningshjälpen</a> hjälper mammor andra mammor, på telefon och mejl. Grupper på andra språk finns på
      <a href="https://llli.org">llli.org</a>.</p>`,
  },
  {
    id: '2809',
    title: 'När det gör ont att amma',
    body: `<p>Att det drar till de första sekunderna är normalt den första veckan. Smärta som håller i sig hela amningen, sprickor och blod är det
      inte. Troligen har bebisen för lite av bröstet i munnen. Det går nästan alltid att rätta till, ofta på ett dygn.</p>
      <p><strong>Ring BB, förlossningen eller 1177 nu, dag som natt,</strong> om du har 38 °C eller mer, och i dag om en del av bröstet är varm och
      hård.</p>
      <h2>Prova så här</h2>
      <ol>
        <li>Håll bebisen tätt intill dig, mage mot mage, med öra, axel och höft i en rak linje.</li>
        <li>Börja med näsan, inte munnen, mitt för bröstvårtan.</li>
        <li>Vänta tills munnen är vidöppen, som i en gäspning, och huvudet lutar lite bakåt.</li>
        <li>För bebisen till bröstet, med hakan först. För inte bröstet till bebisen.</li>
      </ol>
      <p>Det är rätt när hakan trycks in i bröstet, näsan är fri, kinderna är runda och du ser mer av vårtgården ovanför överläppen än under
      underläppen.</p>
      <p>Om det fortfarande gör ont efter några andetag, stick in ett finger i mungipan, ta bort bebisen och börja om. Så många gånger som det
      behövs.</p>
      <h2>För såriga bröstvårtor</h2>
      <ul>
        <li>Några droppar mjölk efter amningen, och luft</li>
        <li>Börja på den sida som gör minst ont.</li>
        <li>Ta paracetamol eller ibuprofen en halvtimme innan, om du brukar tåla det.</li>
      </ul>
      <h2>Låt någon titta på</h2>
      <p>Be din barnmorska eller en amningsrådgivare att sitta med under en hel amning. Om det fortfarande gör ont kan hon leta efter andra orsaker,
      som svamp eller ett kort tungband.</p>
      <h2>Du får sluta</h2>
      <p>Varje mål räknas, och det gör du också. Om du bävar för varje amning kan du pumpa, kombinera eller gå över till flaska. Din bebis behöver
      mjölk och behöver dig, och får både och.</p>`,
  },
];
