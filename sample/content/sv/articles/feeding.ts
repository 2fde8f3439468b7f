import type { Article, Translated } from '../../types';

export const feeding: readonly Translated<Article>[] = [
  {
    id: '2808',
    title: 'Får min bebis tillräckligt med mjölk?',
    body: `<p>Titta på bebisen, inte på klockan. Om den äter åtta till tolv gånger per dygn, du hör att den sväljer, den släpper taget själv och det
      blir sex tunga kissblöjor per dygn från den femte dagen, då får den tillräckligt.</p>
      <h2>Ring BB, BVC eller <a href="tel:1177">1177</a> i dag om bebisen</h2>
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
        <li>Tillbringa en eftermiddag i sängen tillsammans, hud mot hud, medan du är klarvaken.</li>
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
      <p><strong>Ring BB, förlossningen eller <a href="tel:1177">1177</a> nu, dag som natt,</strong> om du har 38 °C eller mer. Ring i dag om en del
      av bröstet är varm och hård.</p>
      <h2>Prova så här</h2>
      <ol>
        <li>Håll bebisen tätt intill dig, mage mot mage, med öra, axel och höft i en rak linje.</li>
        <li>Börja med näsan, inte munnen, mitt för bröstvårtan.</li>
        <li>Vänta tills munnen är vidöppen, som i en gäspning, och huvudet lutar lite bakåt.</li>
        <li>För bebisen till bröstet, med hakan först. För inte bröstet till bebisen.</li>
      </ol>
      <p>Det är rätt när hakan trycks in i bröstet, näsan är fri, kinderna är runda och du ser mer av vårtgården ovanför överläppen än under
      underläppen.</p>
      <p>Om det fortfarande gör ont efter några andetag, stick in ett finger i mungipan, ta bort bebisen och börja om.</p>
      <h2>För såriga bröstvårtor</h2>
      <ul>
        <li>Några droppar mjölk efter amningen, och luft</li>
        <li>Börja på den sida som gör minst ont.</li>
        <li>Ta paracetamol eller ibuprofen en halvtimme innan, om du brukar tåla det, men inte kodein: det kan göra att bebisen andas sämre.</li>
      </ul>
      <h2>Låt någon titta på</h2>
      <p>Be din barnmorska eller en amningsrådgivare att sitta med under en hel amning. Om det fortfarande gör ont kan hon leta efter andra orsaker,
      som svamp eller ett kort tungband.</p>
      <h2>Du får sluta</h2>
      <p>Varje mål räknas, och det gör du också. Om du bävar för varje amning kan du pumpa, kombinera eller gå över till flaska. Din bebis behöver
      mjölk och behöver dig, och får både och.</p>`,
  },
  {
    id: '2811',
    title: 'Att mata med flaska',
    body: `<p>Din bebis växer bra på ersättning, och du är inte skyldig någon en förklaring.</p>
      <h2>Så blandar du en flaska</h2>
      <ol>
        <li>Tvätta händerna. Flaskan och nappen ska vara rena och steriliserade.</li>
        <li>Koka upp nytt vatten och låt det svalna i högst en halvtimme. Det ska fortfarande vara 70 °C, för själva pulvret kan innehålla
        bakterier.</li>
        <li>Häll i vattnet först, sedan pulvret: strukna mått, så många som det står på förpackningen.</li>
        <li>Skruva på locket, skaka, och kyl flaskan under rinnande vatten tills en droppe på handleden varken känns varm eller kall.</li>
      </ol>
      <p>Blanda en ny flaska varje gång, och häll ut det som är kvar när bebisen har ätit.</p>
      <p><strong>Ta aldrig mer pulver för att bebisen ska bli mätt, eller mer vatten för att det ska räcka längre.</strong> Båda delarna kan göra den
      sjuk. Är det ont om pengar, berätta det för din barnmorska eller BVC. Det finns hjälp.</p>
      <h2>Hur mycket?</h2>
      <p>De första dagarna är det några skedar. Efter en vecka är det ungefär 150 till 200 milliliter per dygn för varje kilo som bebisen väger, på
      sex till åtta måltider eller fler. Kissblöjor och en jämn viktuppgång säger mer än en tom flaska.</p>
      <h2>Ta det lugnt</h2>
      <ul>
        <li>Håll bebisen ganska upprätt, och flaskan nästan vågrätt.</li>
        <li>Låt den själv ta nappen, och gör en paus då och då.</li>
        <li>Sluta när den vänder sig bort.</li>
        <li>Stöd aldrig upp flaskan för att gå därifrån. Bebisen kan kvävas.</li>
      </ul>
      <h2>Vilken sort?</h2>
      <p>Alla sorters modersmjölksersättning som passar från födseln duger hela det första året, och de dyra är inte bättre. Komjölk, växtdrycker och
      egna blandningar kan inte ersätta den. Ge inget extra vatten det första halvåret, och ingen honung det första året: den kan göra en bebis
      livsfarligt sjuk.</p>
      <h2>Lite av varje</h2>
      <p>Bröst och flaska går bra ihop. Vill du behålla din mjölk, byt ut en amning i taget.</p>`,
  },
  {
    id: '2812',
    title: 'När bebisen äter klockan tre på natten',
    body: `<p>Du är inte den enda som är vaken. På din gata, i din stad, i just den här minuten, sitter andra i halvmörkret med en liten varm tyngd på
      armen. Nyfödda har små magar och behöver mjölk på natten, i flera månader. Du har inte gjort något fel.</p>
      <h2>Så att ni båda kan somna om</h2>
      <ul>
        <li>Ha så lite ljus som möjligt: en liten, varm lampa, inte taklampan.</li>
        <li>Spara pratet till dagen.</li>
        <li>Byt blöja mitt i måltiden, inte efteråt.</li>
        <li>Är det bara kiss, låt blöjan sitta.</li>
      </ul>
      <h2>Så att det är säkert</h2>
      <p>Om ögonen faller ihop, sitt inte i soffan eller en fåtölj. Mata i en säng, utan kuddar eller täcken nära bebisen, eller väck någon. Efteråt
      ska bebisen ligga på rygg i sin egen säng. I ”Så sover bebisen säkert”, här nedanför, står det när det är farligt att sova i samma säng.</p>
      <h2>Dela på natten</h2>
      <p>Om någon annan kan ge en av måltiderna, sov igenom just den, bakom en stängd dörr. Fyra timmar i sträck gör mer nytta än sex i småbitar. Om
      du ammar kan den andra komma med bebisen till dig, byta på den och få den att somna om.</p>
      <h2>När tar det slut?</h2>
      <p>En del bebisar sover fem timmar i sträck när de är tre månader, många gör det inte före sin första födelsedag. Det har inget att göra med hur
      snäll bebisen är, eller hur duktig du är. Blanda inte gröt i flaskan. Det hjälper inte, och bebisen kan kvävas.</p>
      <h2>Tankarna som kommer vid den här tiden</h2>
      <p>De är större än på dagen. Bestäm ingenting mellan midnatt och klockan sex. Men <strong>om tankarna skrämmer dig, eller om du känner att alla
      skulle ha det bättre utan dig, ring någon nu,</strong> inte i morgon bitti. <strong>Ring <a href="tel:112">112</a> nu om du tänker på att ta
      ditt liv.</strong> Självmordslinjen svarar dygnet runt: <a href="tel:90101">90101</a>. På <a href="https://findahelpline.com">den här listan</a>
      finns fler som också är vakna.</p>
      <blockquote>Jag brukade räkna fönstren där det lyste. De var fyra. Jag kallade dem nattskiftet.</blockquote>`,
  },
  {
    id: '2814',
    title: 'Får jag dricka alkohol när jag ammar?',
    body: `<p>Ett glas någon gång skadar troligen inte bebisen. <strong>Vänta två till tre timmar för varje liten öl eller halvt glas vin innan du
      ammar igen.</strong> Dubbelt så mycket tar dubbelt så lång tid, och det går inte fortare om du pumpar.</p>
      <p><strong>Sov aldrig bredvid bebisen när du har druckit,</strong> varken i sängen eller i soffan.</p>`,
  },
];
