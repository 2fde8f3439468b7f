import type { Article, Translated } from '../../types';

export const afterwards: readonly Translated<Article>[] = [
  {
    id: '2807',
    title: 'Gul hud: gulsot hos nyfödda',
    body: `<p>Mer än hälften av alla barn blir lite gula den andra eller tredje dagen. Det brukar gå över inom två veckor, och det enda som behövs är
      mjölk, och mycket av den.</p>
      <p><strong>Ring 112</strong> om barnet är gult och knappt äter, är svårt att väcka, är slappt i kroppen eller skriker gällt.</p>
      <h2>Sök vård nu, dag som natt, om</h2>
      <ul>
        <li>barnet blir gult <strong>redan första dagen</strong></li>
        <li>den gula färgen blir starkare eller sprider sig till benen</li>
        <li>bajset är blekt eller kisset mörkt</li>
      </ul>
      <h2>Så kontrollerar du</h2>
      <p>Ställ dig vid ett fönster. Tryck försiktigt med ett finger på barnets näsa eller panna, och se på färgen när du släpper. På brun eller svart
      hud ser du det på ögonvitorna, tandköttet, handflatorna och fotsulorna.</p>
      <h2>Var det kommer ifrån</h2>
      <p>Före födseln behövde barnet fler blodkroppar än nu. De bryts ner, och levern håller på att lära sig att ta hand om resterna. Samlas för
      mycket av det gula ämnet kan det skada hjärnan. Därför mäts det, med en lampa mot huden eller en droppe blod från hälen.</p>
      <h2>Om barnet behöver behandling</h2>
      <p>Då ligger barnet under blått ljus en dag eller två, i blöja och med skyddade ögon. Du kan sitta alldeles intill, och ta upp barnet när det
      ska äta.</p>
      <p>Att sola är ingen behandling. Ett nyfött barn bränner sig och blir för varmt på kort tid.</p>
      <h2>Efter två veckor</h2>
      <p>Är barnet fortfarande gult då, eller efter tre veckor om det föddes för tidigt, be om ett blodprov. Hos barn som ammas är det oftast
      ofarligt, men en ovanlig leversjukdom måste uteslutas.</p>`,
  },
  {
    id: '2810',
    title: 'Bröstinflammation: ett varmt och ömt bröst',
    body: `<p>En del av bröstet gör ont, är varm och hård, och du har värk i kroppen som om du höll på att få influensa. Det är förmodligen en
      bröstinflammation, det som många kallar mjölkstockning. <strong>Fortsätt amma som vanligt: din mjölk är fortfarande bra för barnet.</strong> Kyl
      bröstet, vila, och låt någon undersöka det om det inte är bättre inom ett dygn.</p>
      <p>På ljus hud syns ofta en röd fläck. På mörk hud känner du det kanske mer än du ser det.</p>
      <p><strong>Har du 38 °C eller mer, frossa eller känner dig mycket sjuk? Ring BB, förlossningen eller 1177 nu, dag som natt.</strong></p>
      <h2>Sök vård i dag om</h2>
      <ul>
        <li>det kommer var, eller finns en knöl som inte försvinner</li>
        <li>bröstvårtan är sprucken och ser infekterad ut</li>
      </ul>
      <p>Du kan behöva antibiotika. Det finns sorter som går att ta när man ammar.</p>
      <h2>Det här hjälper nu</h2>
      <ul>
        <li>Något kallt, inlindat i tyg, i tio minuter efter varje amning</li>
        <li>Ibuprofen eller paracetamol, om du brukar tåla det</li>
        <li>Amma så ofta barnet vill, och inte mer. Att pumpa bröstet tomt gör svullnaden värre.</li>
        <li>En mjuk bh, eller ingen alls</li>
        <li>Säng, vatten och någon annan till allt det andra</li>
      </ul>
      <h2>Undvik det här</h2>
      <p>Massera inte det hårda stället och kläm inte på det. Vill du göra något, stryk lika lätt som du stryker en katt, mot armhålan. Och sluta inte
      amma från en dag till nästa, för det kan göra det värre.</p>
      <h2>Så att det inte kommer tillbaka</h2>
      <p>Undvik långa uppehåll mellan amningarna. Se efter om en bh, en sjal eller en väskrem trycker. Låt någon titta på såriga bröstvårtor tidigt.
      Kommer det tillbaka på samma ställe, be om ett ultraljud av bröstet.</p>`,
  },
  {
    id: '2306',
    title: 'Preventivmedel efter förlossningen',
    body: `<p>Du kan bli gravid tre veckor efter förlossningen, före den första mensen och även om du ammar. Vill du inte det, välj något innan du har
      sex igen. De flesta metoder kan du börja med direkt.</p>
      <table>
        <tr><th>Vad</th><th>Från när</th></tr>
        <tr><td>Kondom</td><td>Direkt</td></tr>
        <tr><td>P-stav, minipiller eller mellanpiller</td><td>Direkt, även om du ammar</td></tr>
        <tr><td>Spiral, med eller utan hormon</td><td>Inom två dygn efter förlossningen, eller efter fyra veckor</td></tr>
        <tr><td>P-piller, plåster eller ring med två hormoner</td><td>Om du ammar: fråga din barnmorska, för råden går från sex veckor till sex
        månader. Annars efter tre veckor, eller sex om du har högre risk för blodpropp</td></tr>
      </table>
      <h2>Skyddar amningen?</h2>
      <p>Ja, ganska bra, men bara så länge tre saker stämmer: barnet är yngre än sex månader, får inget annat än din mjölk dag och natt, och du har
      inte haft mens. Så fort en av dem ändras behöver du något mer.</p>
      <h2>Om du hellre är utan hormoner</h2>
      <p>Kondom och kopparspiral fungerar utan. Att räkna dagar är inte säkert än, eftersom cykeln inte har hittat sin rytm. Är familjen färdig kan en
      av er sterilisera sig. För en man är det den mindre operationen.</p>
      <h2>Om något gick fel</h2>
      <p>Be om akutpreventivmedel. Ju tidigare du tar det, desto bättre fungerar det, och apoteket vet vilken sort som passar när du ammar. De tre
      första veckorna behöver du inget.</p>
      <h2>Hur länge det är bra att vänta</h2>
      <p>Det bästa för kroppen är ett och ett halvt till två år mellan en förlossning och nästa graviditet, särskilt efter kejsarsnitt. Går det
      fortare blir du väl omhändertagen ändå.</p>
      <h2>Det är du som bestämmer</h2>
      <p>Om någon gömmer dina piller, tar av kondomen eller pressar dig att skaffa fler barn är det övergrepp. Din barnmorska eller läkare kan ge dig
      något som ingen annan ser.</p>`,
  },
  {
    id: '2404',
    title: 'En lapp för klockan tre på natten',
    body: `<p>Du är vaken, och det är någon mycket liten också. Alla andra verkar sova. Det här skulle andra mammor säga till dig, om de kunde nå
      genom väggen.</p>
      <blockquote>Det behöver inte bli en fin natt. Den behöver bara ta slut, och det gör den.</blockquote>
      <blockquote>Jag var säker på att jag var den enda som gjorde fel. Sedan träffade jag de andra.</blockquote>
      <blockquote>Du kan älska ditt barn och hata den här timmen.</blockquote>
      <blockquote>En gång lade jag telefonen i kylen och smöret på laddaren. Alla överlevde.</blockquote>
      <blockquote>Min är fjorton nu, och jag får inte upp honom före tolv.</blockquote>
      <hr>
      <p>Drick lite vatten. Låt axlarna sjunka. Lägg en hand där det är varmt.</p>
      <p>Och om det är mörkare än så behöver du inte vänta på morgonen. <a href="https://findahelpline.com">På den här listan</a> finns människor i
      ditt land som också är vakna. <strong>Ring 112 nu om du kan komma att skada dig själv eller ditt barn.</strong></p>`,
  },
  {
    id: '2503',
    title: 'När det läcker',
    body: `<p>Ungefär var tredje kvinna läcker lite efter att ha fött barn: när hon skrattar, hostar, hoppar eller inte hinner fram. Det är vanligt,
      men inget du måste leva med. Med rätt träning blir de flesta mycket bättre.</p>
      <h2>Ring din barnmorska eller läkare den här veckan om</h2>
      <ul>
        <li>du inte känner när blåsan är full, eller inte kan tömma den</li>
        <li>du läcker bajs eller inte kan hålla gaser</li>
      </ul>
      <p><strong>Svider det när du kissar, eller har du feber? Ring 1177 nu, dag som natt:</strong> det kan vara en infektion. Behöver du kissa och
      det inte kommer något alls ska du åka till sjukhuset direkt.</p>
      <h2>Det här hjälper</h2>
      <ul>
        <li>Träna bäckenbotten tre gånger om dagen, i minst tre månader.</li>
        <li>Knip precis innan du nyser eller lyfter.</li>
        <li>Drick som vanligt. Mörkt, starkt kiss irriterar blåsan.</li>
        <li>Gå inte ”för säkerhets skull” varje halvtimme. Blåsan vänjer sig.</li>
        <li>Prova en vecka med mindre kaffe och kolsyra.</li>
      </ul>
      <h2>När du måste gå nu genast</h2>
      <p>Stå still eller sätt dig. Knip snabbt några gånger och ge tankarna något att göra, till exempel månaderna baklänges. Trängningen går över
      efter en minut. Gå sedan, spring inte.</p>
      <h2>Under tiden</h2>
      <p>Skydd som är gjorda för läckage håller sig torrare än bindor. Mörka byxor, och ett par extra i väskan, har räddat många promenader.</p>
      <h2>Om det inte går över</h2>
      <p>Be att få träffa en fysioterapeut som kan bäckenbotten, efter tre månader eller efter tre år. Det är aldrig för sent. Räcker inte träningen
      finns det stöd som sätts in som en tampong, mediciner och små operationer.</p>
      <blockquote>Jag berättade för en vän, och hon sa: jag också, sedan 2019. Vi skrattade, och sedan fick vi båda springa.</blockquote>`,
  },
];
