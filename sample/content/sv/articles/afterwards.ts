/*
 * Holds Swedish articles about the time after a birth as constant data: the module computes
 * nothing and exports one array. Each record pairs a string id with a plain title and an HTML
 * body, and the import is types only, so it is erased at compile time and leaves no runtime
 * dependency. Bodies are template literals without interpolation, so their text is fixed when the
 * module loads. Warning signs, and the number to ring for them, are written straight into the
 * prose, which means medical limits repeated between articles have to be kept in step by hand.
 */
import type { Article, Translated } from '../../types';

/**
 * Ids are strings and do not ascend (2807 and 2810 precede 2306), so don't derive a position from
 * an id. Facts recur across records: 2306 and 2307 both say pregnancy is possible three weeks
 * after birth, and 2810 and 2504 both use 38 °C as a limit for ringing, so change such pairs
 * together. The running table in 2505 builds gradually: five rounds of 1, 2 and 3 minutes give 5,
 * 10 and 15 minutes of running, and week four keeps 15 as 10 + 5 with one break. Editing one row
 * can break that progression.
 */
export const afterwards: readonly Translated<Article>[] = [
  {
    id: '2807',
    title: 'Gul hud: gulsot hos nyfödda',
    body: `<p>Mer än hälften av alla barn blir lite gula den andra eller tredje dagen. Det brukar gå över inom två veckor, och det enda som behövs är
      mjölk, och mycket av den.</p>
      <p><strong>Ring <a href="tel:112">112</a></strong> om barnet är gult och knappt äter, är svårt att väcka, är slappt i kroppen eller skriker
      gällt.</p>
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
      bröstet, vila, och ring BB eller <a href="tel:1177">1177</a> i dag.</p>
      <p>På ljus hud syns ofta en röd fläck. På mörk hud känner du det kanske mer än du ser det.</p>
      <p><strong>Har du 38 °C eller mer, frossa eller känner dig mycket sjuk? Ring BB, förlossningen eller <a href="tel:1177">1177</a> nu, dag som
      natt.</strong></p>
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
      ditt land som också är vakna. <strong>Ring <a href="tel:112">112</a> nu om du är rädd att du kan skada dig själv eller ditt barn.</strong></p>`,
  },
  {
    id: '2503',
    title: 'När det läcker',
    body: `<p><strong>Om du är gravid och det rinner vattnig vätska som du inte kan hålla, ring förlossningen nu.</strong> Det kan vara fostervattnet,
      även om det bara sipprar.</p>
      <p>Ungefär var tredje kvinna läcker lite efter att ha fött barn: när hon skrattar, hostar, hoppar eller inte hinner fram. Det är vanligt, men
      inget du måste leva med. Med rätt träning blir de flesta mycket bättre.</p>
      <p><strong>Åk till sjukhuset direkt</strong> om du inte känner när blåsan är full, om du inte kan kissa eller inte kan tömma blåsan, om huden
      mellan benen är bortdomnad eller om du plötsligt inte kan känna eller hålla bajset. En nerv i ryggen kan ha kommit i kläm, och ju tidigare den
      blir fri, desto bättre läker den.</p>
      <h2>Ring din barnmorska eller läkare den här veckan om</h2>
      <ul>
        <li>du läcker lite bajs då och då</li>
        <li>du inte kan hålla gaser</li>
      </ul>
      <p><strong>Svider det när du kissar, eller har du feber? Ring <a href="tel:1177">1177</a> nu, dag som natt:</strong> det kan vara en
      infektion.</p>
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
  {
    id: '2504',
    title: 'En tyngdkänsla nertill',
    body: `<p>Om det känns som om något var på väg att ramla ut, eller om du kan se eller känna en buktning i slidan, kan livmodern, blåsan eller
      tarmen ha sjunkit ner lite. Det kallas framfall. Det är inte farligt, det är vanligt efter en förlossning, och det blir ofta bättre under det
      första året.</p>
      <p><strong>Åk till sjukhuset direkt om du inte kan kissa.</strong> <strong>Ring <a href="tel:1177">1177</a> nu, dag som natt,</strong> om du har
      38 °C eller mer. Sök vård i dag om buktningen gör ont eller blöder.</p>
      <h2>Det här gör det lättare</h2>
      <ul>
        <li>Lägg dig ner i tio minuter mitt på dagen, med en kudde under rumpan.</li>
        <li>Träna bäckenbotten varje dag.</li>
        <li>Andas ut när du lyfter. Låt det äldre barnet klättra upp i bilstolen själv.</li>
        <li>Ställ fötterna på en pall när du sitter på toaletten, och krysta inte.</li>
        <li>Låt någon undersöka en hosta som inte går över.</li>
      </ul>
      <h2>Varför det är värre på kvällen</h2>
      <p>Allt som du bär under dagen drar neråt, och när du ligger ner på natten slipper du tyngden. Hur det känns klockan sex på kvällen säger alltså
      inte mycket om i morgon. Många känner det också mer före mensen, eller medan de ammar.</p>
      <h2>Vad som går att göra</h2>
      <p>Din barnmorska eller läkare ser på några minuter vad det är. En fysioterapeut kan visa dig rätt övningar. En mjuk ring i slidan, en
      prolapsring, kan hålla allt på plats medan du springer efter ett barn. Operation är något för senare, och bara om inget annat räcker.</p>
      <h2>Fortsätt röra på dig</h2>
      <p>Rör på dig, och låt tyngdkänslan bestämma hur mycket. Att gå, simma och cykla är bra. Hopp och tunga vikter kan vänta.</p>
      <h2>Det är fortfarande din kropp</h2>
      <p>Många känner sig trasiga, eller vill inte bli rörda vid. Du kan ha sex när du har framfall. Det blir inte värre av det, så länge det känns
      bra för dig.</p>`,
  },
  {
    id: '2505',
    title: 'Springa igen',
    body: `<p>Vänta minst tre månader innan du springer eller hoppar, även om du känner dig stark tidigare. Promenera till dess, lite fortare för
      varje vecka. I varje löpsteg tar bäckenbotten emot mer än hela din vikt, och den håller fortfarande på att läka.</p>
      <h2>Är du redo?</h2>
      <p>Prova det här hemma. Klarar du allt utan att det läcker, gör ont eller känns tungt kan du börja.</p>
      <ol>
        <li>Gå i en halvtimme.</li>
        <li>Stå på ett ben i tio sekunder, sedan på det andra.</li>
        <li>Jogga på stället i en minut.</li>
        <li>Hoppa tio gånger på vardera benet.</li>
      </ol>
      <h2>De första fyra veckorna</h2>
      <table>
        <tr><th>Vecka</th><th>Tre gånger i veckan</th></tr>
        <tr><td>1</td><td>Spring 1 minut, gå 2, fem gånger</td></tr>
        <tr><td>2</td><td>Spring 2 minuter, gå 2, fem gånger</td></tr>
        <tr><td>3</td><td>Spring 3 minuter, gå 1, fem gånger</td></tr>
        <tr><td>4</td><td>Spring 10 minuter, ta en paus, spring 5</td></tr>
      </table>
      <p>Amma eller pumpa innan du ger dig ut, och ha en stadig bh. Spring inte med barnvagn förrän bebisen är minst sex månader, och bara med en vagn
      som är gjord för det.</p>
      <h2>När du ska ta det lugnare</h2>
      <p>Gå tillbaka en vecka om du läcker eller om det drar neråt. Blöder du, och det inte är mensen, sluta springa och fråga din barnmorska eller
      läkare innan du börjar igen. Är blödningen riklig, ring <a href="tel:1177">1177</a> nu, dag som natt. <strong>Sluta och ring
      <a href="tel:112">112</a></strong> om du har ont i bröstet eller inte får tillbaka andan.</p>
      <h2>Varför vänta, när jag mår bra?</h2>
      <p>För att du känner dig stark långt innan musklerna och ledbanden inuti har läkt. Den som börjar för tidigt läcker ofta senare, och får då göra
      ett längre uppehåll. Efter ett kejsarsnitt eller en svår bristning, eller om du knappt sover, ge dig själv mer än tre månader.</p>`,
  },
  {
    id: '2307',
    title: 'Sex efter att ha fött barn',
    body: `<p>Det finns inget datum då du måste vara redo. En del har lust efter tre veckor, många efter tre månader, några efter ett år. Det är bäst
      att vänta tills du har slutat blöda och allt har läkt.</p>
      <h2>Varför det kan kännas annorlunda</h2>
      <ul>
        <li>När du ammar blir slidan torrare och ömtåligare. Ett vattenbaserat glidmedel hjälper mycket, och en läkare kan skriva ut en kräm.</li>
        <li>Någon har rört vid dig hela dagen, och du vill ha din hud för dig själv.</li>
        <li>Du är trött, eller rädd för att det ska göra ont.</li>
        <li>Det kan läcka mjölk. Det är därför det finns handdukar.</li>
      </ul>
      <h2>Ta det långsamt</h2>
      <p>Börja med din egen hand, så att du vet hur det känns nu. Närhet behöver inte leda någonstans. Välj en ställning där du bestämmer hur djupt
      och hur fort, och sluta så fort det gör ont.</p>
      <h2>Prata om det</h2>
      <p>”Jag saknar dig, och jag vill inte ha sex”: båda kan vara sanna. Säg vad du hellre vill ha: en lång kram, fotmassage, en kväll utan
      telefoner.</p>
      <h2>När du ska söka hjälp</h2>
      <p>Gör det fortfarande ont efter några försök, eller efter tre månader, prata med din barnmorska, en läkare eller en fysioterapeut som kan
      bäckenbotten. Ärr, spända muskler och torrhet går att behandla. Smärta är inte priset för att få barn. <strong>Blöder du kraftigt eller får
      feber efteråt, sök vård nu, dag som natt.</strong> Ring <a href="tel:112">112</a> om du blöder igenom en stor binda på en timme.</p>
      <h2>Glöm inte preventivmedel</h2>
      <p>Du kan bli gravid tre veckor efter förlossningen, före den första mensen.</p>
      <h2>Ett nej räcker</h2>
      <p>Ingen har rätt till din kropp: inte en make, och inte för att det var länge sedan. Om någon pressar eller tvingar dig är det inte ditt fel,
      och det finns de som kan hjälpa. Kvinnofridslinjen svarar dygnet runt på <a href="tel:020505050">020-50 50 50</a>.</p>`,
  },
  {
    id: '2402',
    title: 'Låt andra hjälpa till',
    body: `<p>”Säg till om du behöver något” är vänligt menat, och ger dig en sak till att tänka på. Svara med något litet och tydligt: ”Kan du ta med
      soppa på torsdag?” De flesta blir lättade.</p>
      <h2>En lista till kylskåpet</h2>
      <p>Den som tittar förbi kan välja en sak:</p>
      <ul>
        <li>Sätta på en tvätt, eller hänga en</li>
        <li>Gå ut med soporna</li>
        <li>Gå runt kvarteret med barnvagnen i en halvtimme medan du sover</li>
        <li>Läsa för storasyskonet</li>
        <li>Ta med bröd, mjölk och frukt</li>
        <li>Sitta där och inte säga något klokt</li>
      </ul>
      <h2>Besök</h2>
      <p>Du kan säga nej, eller ”inte än”, eller ”en timme”. Alla tvättar händerna, ingen pussar bebisen, och den som är förkyld eller har munsår
      stannar hemma. Det som är ett litet besvär för en vuxen kan vara farligt för en nyfödd.</p>
      <h2>När hjälpen inte hjälper</h2>
      <p>En del kommer med råd i stället för soppa. ”Tack, jag ska tänka på det” avslutar de flesta sådana samtal. Om någon får dig att känna dig
      liten i ditt eget hem är besöket slut. Be en vän stå i dörren och säga att du sover.</p>
      <h2>Om det inte finns någon</h2>
      <p>Din familj kanske är långt borta, eller inte bra för dig. Fråga din barnmorska om familjecentraler, öppna förskolan och volontärer som kommer
      hem till dig. Det är svårt att gå in i ett rum fullt av främlingar första gången. Var och en av dem har också gjort det.</p>
      <h2>Du behöver inte betala tillbaka</h2>
      <p>Inte nu, och inte med samma sak. En dag är det du som står vid någons dörr med soppa.</p>`,
  },
  {
    id: '2403',
    title: 'Ni två',
    body: `<p>De flesta par bråkar mer under det första året med en bebis än någonsin förut. Båda har sovit för lite, och var och en ser mest det den
      själv gör. Det hjälper att prata om sysslor i stället för om hur den andra är, och att inte göra det på natten.</p>
      <h2>En kvart på söndagen</h2>
      <ol>
        <li>Var och en säger en sak som den andra gjorde bra, utan ”men”.</li>
        <li>Gå igenom veckan: vem går upp när, och vem är ledig vilken kväll?</li>
        <li>Var och en säger en sak som måste förändras.</li>
      </ol>
      <p>Skriv sedan upp allt som någon måste tänka på: vaccinationer, blöjor, presenter, blanketter. Dela på tänkandet, inte bara på görandet. Den
      som tar en uppgift tar hela.</p>
      <h2>När båda är säkra på att de gör mest</h2>
      <p>Ni har troligen rätt båda två. Räkna inte. Fråga vad som skulle göra morgondagen lättare för den andra, och gör det.</p>
      <h2>Vad du kan säga klockan fyra på morgonen</h2>
      <ul>
        <li>”Jag är för trött för det här. I morgon klockan tio?”</li>
        <li>”Jag behöver ingen lösning. Jag behöver en kram.”</li>
        <li>”Snälla, ta henne. Jag behöver tio minuter.”</li>
      </ul>
      <h2>Den andra föräldern kan också bli sjuk</h2>
      <p>Ungefär var tionde pappa blir deprimerad runt förlossningen, och det blir andra partner också. De kan verka arga eller frånvarande snarare än
      ledsna. En läkare kan hjälpa dem också.</p>
      <h2>När det är mer än bråk</h2>
      <p>Om du är rädd för din partner, om du blir slagen, knuffad, övervakad eller hindrad från att träffa dina vänner eller använda dina pengar, då
      handlar det inte om ett ansträngande första år. Du kan få hjälp utan att behöva bestämma något i dag. <strong>Om du är i fara nu, ring
      <a href="tel:112">112</a>.</strong></p>`,
  },
];
