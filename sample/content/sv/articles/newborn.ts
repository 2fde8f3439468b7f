/*
 * Supplies six Swedish articles on caring for a newborn as one exported array of literal data,
 * from emergencies and the first night through sleep, crying and nappies to washing and skin. An
 * entry holds a string id, a plain-text title and an HTML body that has its own lists, tables and
 * phone links. The bodies are finished strings by the time the module has loaded, since the one
 * `picture` call, in the article on crying, is evaluated while the array is being built. The
 * articles overlap on purpose-critical advice such as when to call 112, so a reader of one gets
 * the urgent steps without opening another.
 */
import { picture } from '../../picture';
import type { Article, Translated } from '../../types';

/**
 * Order inside a body can carry meaning: the first 112 item in 2801 says the choking steps come
 * directly below the list, so that section must stay there. Limits repeat across entries and have
 * to agree: a breathing pause over ten seconds means 112 in 2801 and 2802, and a navel still
 * bleeding after ten minutes of pressure means care now in 2801 and 2806. In 2805 the text and
 * table state the same rule twice: on day 5, five wet nappies fall short of six, which leads to
 * the call-today list. Keep `tel:` targets equal to the numbers displayed.
 */
export const newborn: readonly Translated<Article>[] = [
  {
    id: '2801',
    title: 'När du ska ringa om din bebis',
    body: `<p><strong>Om något känns fel för dig, ring.</strong> Du känner din bebis bättre än någon annan.</p>
      <h2>Ring <a href="tel:112">112</a> om</h2>
      <ul>
        <li>bebisen har satt i halsen, och inte kan hosta, skrika eller andas. Börja med slag i ryggen: hur du gör står precis under listan.</li>
        <li>bebisen inte andas, kämpar för att få luft eller slutar andas i mer än tio sekunder, även om den börjar igen</li>
        <li>du inte kan väcka bebisen, eller den är slapp i kroppen</li>
        <li>läpparna eller tungan är blå, eller huden är grå eller väldigt blek. Titta på tungan, tandköttet och handflatorna om huden är mörk.</li>
        <li>bebisen får kramper</li>
        <li>den har svalt tabletter, för mycket medicin eller något giftigt, även om den verkar må bra. Försök inte få den att kräkas.</li>
        <li>den har slagit i huvudet och är väldigt sömnig, eller det rinner klar vätska ur näsan, eller blod eller något annat ur ett öra</li>
        <li>den är gul och så sömnig att den knappt äter</li>
        <li>det finns röda, lila eller mörka prickar på huden som inte bleknar när du trycker ett glas mot dem</li>
      </ul>
      <h2>Bebisen har satt i halsen, och kan inte hosta, skrika eller andas</h2>
      <ol>
        <li>Ropa så att någon kommer. Lägg bebisen på mage längs ditt lår, med huvudet lågt, och stöd huvudet med ena handen. Slå bestämt med den
        andra handloven mellan skulderbladen, upp till fem gånger.</li>
        <li>Hjälper det inte, vänd bebisen på rygg, med huvudet lågt. Tryck till hårt med två fingrar mitt på bröstet, upp till fem gånger. Stoppa
        bara in fingrarna i munnen om du ser det som sitter där.</li>
        <li><strong>Sitter det fortfarande i halsen, ring <a href="tel:112">112</a></strong> med högtalaren på, och fortsätt: fem slag, fem tryck.
        Blir bebisen slapp, gör det som de säger i telefonen.</li>
      </ol>
      <h2>Åk till sjukhuset direkt om bebisen</h2>
      <ul>
        <li>kräks grönt</li>
        <li>har bränt eller skållat sig. Ta först av kläder och blöja, om de inte har fastnat, och håll brännskadan under svalt rinnande vatten i 20
        minuter. Håll resten av bebisen varm. Lägg inte is eller salva på.</li>
        <li>har slagit i huvudet och varit medvetslös, kräks, har en stor bula eller inte går att trösta, eller har ramlat från mer än en meters
        höjd</li>
        <li>har svalt ett batteri eller en magnet, även om den verkar må bra</li>
        <li>har blivit skakad</li>
      </ul>
      <p>Berätta precis vad som har hänt, och när. Vad det än var är det så du hjälper bebisen mest.</p>
      <h2>Sök vård nu, dag som natt, om bebisen</h2>
      <ul>
        <li>har 38 °C eller mer, och är yngre än tre månader eller inte slutar gråta</li>
        <li>har 39 °C eller mer, och är yngre än sex månader</li>
        <li>är kallare än 36 °C och inte blir varm mot din hud</li>
        <li>hoppar över flera mål, eller äter mindre än hälften av det vanliga</li>
        <li>inte har haft en kissblöja på åtta timmar (efter de två första dygnen)</li>
        <li>har blod i bajset</li>
        <li>blir gul det första dygnet</li>
        <li>har blåsor eller öppna sår under de första veckorna, eller röd hud som breder ut sig</li>
        <li>blöder från naveln, och det inte slutar när du trycker på den i tio minuter</li>
        <li>skriker på ett nytt sätt: väldigt gällt, svagt eller utan slut</li>
      </ul>
      <p>Fråga innan du lägger på: ”När ska jag ringa igen?”</p>
      <p>Slå <a href="tel:112">112</a> utomlands också. De flesta mobiler kopplar dig rätt.</p>`,
  },
  {
    id: '2802',
    title: 'Den första natten hemma',
    body: `<p>Den blir högljudd, kort och konstig, och så ska den vara. Din bebis vill äta varannan eller var tredje timme, ibland oftare än så, och
      inte sova någon annanstans än på dig. En nyfödd blir inte bortskämd av att bli buren.</p>
      <h2>Planen för i natt</h2>
      <ul>
        <li>Mata, byt, gosa, lägg ner, sov. Allt annat kan vänta tills det är ljust.</li>
        <li>Ställ vatten, något att äta, blöjor och en liten lampa vid sängen.</li>
        <li>Om ni är två, dela upp natten: en sover med öronproppar till klockan två, sedan byter ni.</li>
        <li>Titta inte på klockan varje gång du vaknar. Att räkna ihop timmarna gör dig bara tröttare.</li>
      </ul>
      <h2>Ljuden</h2>
      <p>Nyfödda grymtar, piper, nyser, hickar och andas ojämnt, med små pauser på några sekunder. Det är normalt. Vänta lite innan du tar upp din
      bebis. Den kanske sover.</p>
      <p><strong>Ring <a href="tel:112">112</a></strong> om bebisen slutar andas i mer än tio sekunder, även om den börjar igen av sig själv, eller om
      läpparna blir blå.</p>
      <h2>Om bebisen bara sover på ditt bröst</h2>
      <p>Det gör de flesta. Låt den somna där, vänta tio minuter tills armarna är tunga, och lägg sedan ner den, med rumpan först och huvudet sist. Om
      du känner att dina egna ögon faller ihop, lägg bebisen i spjälsängen först, även om den protesterar. Somna aldrig tillsammans i en soffa eller
      fåtölj.</p>
      <h2>Om du också gråter</h2>
      <p>Runt den tredje dagen rinner mjölken till, hormonerna sjunker, och många gråter över en strumpa. Det går över inom två veckor. Om det inte
      gör det, berätta det för din barnmorska.</p>
      <h2>I morgon</h2>
      <p>Ställ in besöken, om de inte har med sig mat och går igen. Någon annan kan hålla bebisen medan du sover i två timmar. Det är hela programmet
      för den andra dagen.</p>`,
  },
  {
    id: '2803',
    title: 'Så sover bebisen säkert',
    body: `<p>På rygg, i sin egen säng, i ditt rum: så sover en bebis säkrast, dag och natt, i minst ett halvår. Plötslig spädbarnsdöd är ovanlig, och
      några få saker gör den ännu ovanligare.</p>
      <h2>Sängen</h2>
      <ul>
        <li>En fast, plan madrass med ett lakan som sitter åt</li>
        <li>Inget annat: ingen kudde, inget täcke, inget spjälskydd, inga gosedjur</li>
        <li>En sovpåse, eller en tunn filt som är instoppad och inte når högre än till axlarna, med bebisens fötter mot sängens fotända</li>
        <li>Ett rum på 16 till 20 °C, och ingen mössa inomhus. Känn i nacken: den ska vara varm, inte fuktig.</li>
      </ul>
      <h2>Ingen rök</h2>
      <p>Att hålla luften runt bebisen fri från rök är något av det viktigaste du kan göra. Det gäller dem som hälsar på också.</p>
      <h2>Om bebisen sover i din säng</h2>
      <p>Många familjer gör så. Gör det så säkert du kan: bebisen på rygg, en bit bort från kuddar och täcken, och där den inte kan ramla ner eller
      fastna.</p>
      <p><strong>Sov aldrig i samma säng</strong> om bebisen är yngre än tre månader, föddes före vecka 37 eller vägde mindre än 2,5 kilo, eller om du
      eller någon annan i sängen är helt utmattad, röker, har druckit alkohol eller har tagit något som gör en dåsig.</p>
      <p><strong>Sov aldrig med bebisen i en soffa eller fåtölj.</strong> Om du är rädd att somna när du matar på natten är en säng utan kuddar och
      täcken säkrare än en stol. Lägg tillbaka bebisen i spjälsängen så fort du vaknar.</p>
      <h2>Babyskyddet</h2>
      <p>Det ska vara bakåtvänt, och aldrig stå framför en aktiv krockkudde. När ni är framme tar du ur bebisen och lägger den plant, även om den
      vaknar.</p>
      <h2>Och du?</h2>
      <p>Om du ligger vaken i timmar varje natt för att se att bebisen andas är det mer än att vara försiktig. Berätta det för din barnmorska eller
      läkare. Du kan få hjälp med det.</p>`,
  },
  {
    id: '2804',
    title: 'När gråten inte tar slut',
    body: `<p><strong>Om du inte orkar mer, lägg bebisen på rygg i spjälsängen, stäng dörren och gå till ett annat rum i tio minuter.</strong> Bebisen
      är trygg där. Att gråta är inte farligt. Att bli skakad är det, och det kan döda. Ring någon, eller bara andas.</p>
      <h2>Kan bebisen vara sjuk?</h2>
      <p><strong>Ring <a href="tel:112">112</a></strong> om bebisen är slapp eller inte går att väcka. <strong>Åk till sjukhuset direkt</strong> om
      den kräks grönt. <strong>Sök vård nu, dag som natt,</strong> om den har 38 °C eller mer, inte vill äta eller gråter på ett sätt som du aldrig
      har hört förut. Titta också efter om ett hårstrå har snott sig runt en tå eller ett finger.</p>
      <h2>En sak i taget</h2>
      <ol>
        <li>Hungrig? Erbjud mat, även om det bara är en timme sedan sist.</li>
        <li>En våt blöja? För varmt? Något som klämmer?</li>
        <li>Hud mot hud, i mörkret</li>
        <li>Rörelse: en bärsjal, barnvagnen, en långsam dans</li>
        <li>Ett jämnt ljud: duschen, köksfläkten, ett lågt ”schhh”</li>
        <li>Ingenting alls. En del bebisar har helt enkelt fått för mycket av allt.</li>
      </ol>
      <p>Ge varje sak fem minuter.</p>
      ${picture('lullaby.webp', 'En nalle under månen')}
      <h2>Det blir bättre</h2>
      <p>Över hela världen gråter bebisar mer och mer från den andra veckan, mest av allt vid sex veckor och ofta på kvällen, och mycket mindre efter
      tre eller fyra månader. En del gråter fem timmar om dagen fast de är helt friska, och fast deras föräldrar gör allt rätt.</p>
      <h2>Dela på det</h2>
      <p>Välj två personer som du kan ringa när som helst. Och se till att alla som tar hand om bebisen kan regeln: lägg ner, gå därifrån, skaka
      aldrig.</p>
      <blockquote>Jag satt på badkarskanten med stängd dörr och grät jag också. Efter åtta minuter kunde jag gå in igen.</blockquote>`,
  },
  {
    id: '2805',
    title: 'Det här finns i blöjan',
    body: `<p>Blöjorna visar om din bebis får tillräckligt med mjölk. Från den femte dagen ska det bli minst sex tunga kissblöjor per dygn, och de
      första veckorna oftast två eller fler med gult bajs.</p>
      <table>
        <tr><th>Dag</th><th>Kissblöjor</th><th>Bajs</th></tr>
        <tr><td>1 och 2</td><td>1 till 2</td><td>Svart och segt som tjära</td></tr>
        <tr><td>3 och 4</td><td>3 eller fler</td><td>Grönbrunt, lösare</td></tr>
        <tr><td>Från 5</td><td>6 eller fler</td><td>Gult med små korn; med ersättning fastare och brunare</td></tr>
      </table>
      <p>Är du osäker på om en blöja är våt? Häll tre matskedar vatten i en torr och känn hur tung den blir.</p>
      <p><strong>Sök vård nu, dag som natt,</strong> om det är blod i bajset, eller om det är vitt eller blekt som kitt.</p>
      <h2>Ring BB, BVC eller <a href="tel:1177">1177</a> i dag om</h2>
      <ul>
        <li>det är färre kissblöjor än i tabellen</li>
        <li>bajset fortfarande är svart den femte dagen</li>
        <li>du ser orange eller rosa pulver i blöjan efter de första dagarna. Bebisen kan behöva mer mjölk.</li>
        <li>bebisen bajsar vattnigt gång på gång</li>
      </ul>
      <h2>Normalt, fast det ser konstigt ut</h2>
      <p>De första dagarna kan det komma lite blod eller vitt slem ur slidan på en nyfödd flicka. Det är dina hormoner som klingar av. Och efter sex
      veckor bajsar en del ammade bebisar bara en gång i veckan. Så länge det är mjukt är allt som det ska.</p>
      <h2>Byta blöja utan krångel</h2>
      <p>Varmt vatten och en tvättlapp räcker. Torka flickor framifrån och bakåt, och låt pojkars förhud vara i fred. Ha alltid en hand på bebisen.
      Dagen då den lär sig att rulla runt kommer utan förvarning.</p>
      <h2>En röd och öm rumpa</h2>
      <p>Vatten, luft och ett tjockt lager vanlig, oparfymerad kräm. Är rumpan knallröd med små prickar och inte bättre efter tre dagar, fråga BVC.
      Det kan vara svamp.</p>`,
  },
  {
    id: '2806',
    title: 'Navelsträng, bad och hud',
    body: `<p>Nyfödda blir knappt smutsiga. En mjuk tvättlapp och varmt vatten till ansiktet, halsen, händerna och rumpan räcker de flesta dagar. Ett
      bad en eller två gånger i veckan är mer än nog, och det första kan vänta tills du har lust.</p>
      <h2>Navelsträngen</h2>
      <p>Låt den vara i fred. Vik ner blöjan under den, håll den torr, och skölj med vanligt vatten om det kommer något på den. Den lossnar inom
      ungefär två veckor, kanske med en droppe blod.</p>
      <p><strong>Ring BB, BVC eller <a href="tel:1177">1177</a> i dag</strong> om huden runt omkring är röd, varm eller svullen eller om det luktar
      illa. <strong>Sök vård nu, dag som natt,</strong> om rodnaden breder ut sig, eller om det blöder och inte slutar när du trycker på naveln med
      ett rent tyg i tio minuter.</p>
      <h2>Ett bad utan tårar</h2>
      <ol>
        <li>Värm upp rummet, och lägg fram en handduk, en blöja och kläder.</li>
        <li>Tappa upp några centimeter vatten på 37 °C. Känn med armbågen: det ska varken kännas varmt eller kallt.</li>
        <li>Lägg din arm bakom bebisens nacke, och håll om bebisens arm på andra sidan.</li>
        <li>Fem minuter räcker. Använd ingen tvål de första veckorna.</li>
        <li>Torka i vecken: bakom öronen, under hakan, i ljumskarna.</li>
      </ol>
      <p>Släpp aldrig taget, inte för telefonen och inte för dörrklockan. Måste du ut ur rummet följer bebisen med.</p>
      <h2>Hud som oroar många</h2>
      <p>Hud som fjällar, små vita prickar, röda fläckar som flyttar sig, gula skorpor på huvudet: allt det går över av sig självt. Blågrå fläckar
      längst ner på ryggen är vanliga hos barn med mörkare hud. Det är inga blåmärken, men be BVC att skriva upp dem.</p>
      <p><strong>Sök vård nu, dag som natt,</strong> om bebisen har blåsor, öppna sår eller en varm röd fläck som breder ut sig. Under de första
      veckorna kan blåsor komma av munsårsvirus, som är farligt för en nyfödd och måste behandlas snabbt.</p>
      <h2>Om bebisen avskyr att bada</h2>
      <p>Det gör många i början. Svep in bebisen i ett tunt tyg och sänk ner den med tyget på, eller bada tillsammans medan någon annan står bredvid
      med en handduk.</p>`,
  },
];
