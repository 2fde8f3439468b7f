/*
 * Holds Swedish articles about labour and birth as constant data, from telling whether labour has
 * begun to induction, pain relief, wishes, company and food. Each record joins an id and a title
 * to an HTML body, and the exported array is the module's sole runtime value. The markup sits
 * inside backtick strings, so line breaks and indentation become part of the body; HTML normally
 * collapses them to one space, which makes wrapping between words harmless but would split a word
 * broken across lines. A backtick or a dollar sign followed by an opening brace in new text must
 * be escaped, or the literal ends or starts an interpolation.
 */
import type { Article, Translated } from '../../types';

/**
 * The readonly type stops callers from adding, removing or reordering records at compile time, but
 * does not freeze the array at run time. Article 2201 points to the hospital bag list by its
 * visible labels, not by a link, so renaming those labels means editing this prose too. Its timing
 * rule for a first baby, a contraction every five minutes for an hour, comes to about twelve, each
 * lasting around a minute; 2206 puts active labour at three to five minutes apart, so keep the two
 * consistent. A body may be a single paragraph, as in 2211, so headings can't be assumed.
 */
export const birth: readonly Translated<Article>[] = [
  {
    id: '2201',
    title: 'Har förlossningen börjat?',
    body: `<p><strong>Om du inte har kommit till vecka 37 än och magen drar ihop sig gång på gång, eller om det rinner vattnig vätska, ring
      förlossningen nu,</strong> även om det inte gör ont.</p>
      <p>Om magen drar ihop sig med jämna mellanrum, lite längre och starkare för varje gång, är förlossningen på väg att börja. Med första barnet är
      det oftast gott om tid, och du kan stanna hemma så länge du känner dig trygg där. Ring om du är osäker. Ingen tar illa upp för ett falskt
      larm.</p>
      <h2>Ring förlossningen nu om</h2>
      <ul>
        <li>vattnet har gått, framför allt om det är grönt, brunt eller luktar illa</li>
        <li>du blöder mer än en strimma i lite slem</li>
        <li>barnet rör sig mindre</li>
        <li>det gör ont även mellan värkarna, eller du har svår huvudvärk eller feber</li>
      </ul>
      <p><strong>Ring <a href="tel:112">112</a></strong> om du kan se eller känna navelsträngen, om du blöder igenom en stor binda på en timme eller
      om du måste krysta och inte hinner till sjukhuset. Är det navelsträngen, ställ dig på knä med huvudet lågt och rumpan högt, och stanna så tills
      hjälpen kommer.</p>
      <h2>Förvärkar eller riktiga värkar?</h2>
      <table>
        <tr><th>Förvärkar</th><th>Riktiga värkar</th></tr>
        <tr><td>Kommer då och då</td><td>Kommer tätare och tätare</td></tr>
        <tr><td>Känns likadana hela tiden</td><td>Blir längre och starkare</td></tr>
        <tr><td>Lugnar sig när du går, badar eller lägger dig</td><td>Fortsätter, vad du än gör</td></tr>
      </table>
      <h2>När det är dags att åka</h2>
      <p>Med första barnet: när värkarna har kommit var femte minut i en timme, håller i sig i ungefär en minut och du inte kan prata medan de pågår.
      Åk tidigare om du har fött barn förut, bor långt bort eller har fått höra att du ska komma tidigt.</p>
      <h2>Om vattnet går och inget mer händer</h2>
      <p>Sätt på en binda, titta på färgen och ring. Det kan komma mycket på en gång, eller sippra utan att sluta. Värkarna brukar komma igång inom
      ett dygn. Du får veta när du ska komma in, och vad du ska hålla ögonen på till dess.</p>
      <h2>Är BB-väskan packad?</h2>
      <p>Vad du ska packa står i listan "BB-väskan": gå till <em>gravid</em>, <em>min checklista</em>.</p>
      <h2>Under tiden</h2>
      <p>Sov, om det är natt. Ät något. Ta en varm dusch. Säg till den som ska följa med dig, och ingen annan, om du inte vill ha ett sms var tionde
      minut.</p>`,
  },
  {
    id: '2206',
    title: 'En förlossning, timme för timme',
    body: `<p>Att föda sitt första barn tar ofta 6 till 18 timmar från det att värkarna är starka och regelbundna, och andra gången ungefär hälften så
      lång tid. Det är en lång början, en tung mitt och ett kort slut, med mycket mer vila emellan än det någonsin är på film.</p>
      <h2>1. Det kommer igång</h2>
      <p>Livmodertappen blir mjukare och kortare, och livmodermunnen öppnar sig de första centimetrarna. Det kan ta en natt eller två, med pauser. Den
      tiden har du det bäst hemma: i din egen säng, i badkaret, med en serie och lite soppa.</p>
      <h2>2. Öppningsskedet</h2>
      <p>Nu kommer värkarna var tredje till var femte minut och tar all din uppmärksamhet. Mellan dem är det ingenting: ingen smärta, en klunk vatten,
      ibland sömn. Om du står, står på knä eller lutar dig framåt hittar barnet lättare vägen. En barnmorska lyssnar på hjärtljuden om och om
      igen.</p>
      <p>Strax före slutet säger många ”jag orkar inte mer”. Barnmorskor tycker om att höra det. Det brukar betyda att du nästan är framme.</p>
      <h2>3. Krystvärkarna</h2>
      <p>Med första barnet kan det ta upp till tre timmar, med nästa ofta några minuter. Det känns som om du är väldigt bajsnödig. En del gör det
      också, och ingen bryr sig. Det svider när huvudet kommer ut. Barnmorskan ber dig att flåsa i stället för att trycka på, så att huden hinner
      tänja sig.</p>
      <h2>4. Moderkakan</h2>
      <p>Den kommer inom en halvtimme till en timme, mjuk och utan ben i. Med en spruta går det fortare, och du förlorar mindre blod.</p>
      <h2>Om det går långsamt</h2>
      <p>Det händer, och det är inte ditt fel. Ofta hjälper det att byta ställning, kissa, vila eller äta något. Om inte, så finns det
      värkstimulerande dropp och sugklocka, och ibland blir det ett kejsarsnitt. Du ska få veta varför, och du ska bli tillfrågad.</p>`,
  },
  {
    id: '2208',
    title: 'Om förlossningen sätts igång',
    body: `<p>Många förlossningar, i en del länder var tredje, sätts igång med läkemedel eller en liten ballong. Du får erbjudandet när det verkar
      vara en större risk att vänta än att börja: om du har gått över tiden en bra bit, om vattnet har gått och inget händer eller om du eller barnet
      inte mår riktigt bra. Det kan ta två eller tre dygn, så ta med en bok.</p>
      <p><strong>Om du är hemma under tiden, ring förlossningen direkt</strong> om barnet rör sig mindre, om du blöder, om vattnet går, om du får
      feber eller om värkarna kommer utan paus.</p>
      <h2>Så går det till</h2>
      <ol>
        <li>Barnmorskan kan först erbjuda en ”hinnsvepning”: med ett finger lossar hon fosterhinnorna från livmoderhalsen. Det är obehagligt, och
        ibland är det allt som behövs.</li>
        <li>Sedan får livmodertappen mjukna, med hjälp av tabletter, gel eller en liten ballong. Det är den delen som tar tid. Ibland kan du vänta
        hemma.</li>
        <li>När livmodermunnen har öppnat sig lite tar man hål på fosterhinnorna. Barnet känner inte av det.</li>
        <li>Om värkarna inte börjar av sig själva får du dropp.</li>
      </ol>
      <h2>Vad som är annorlunda</h2>
      <p>Värkarna kan komma tätare och göra mer ont, så fråga tidigt om smärtlindring. Barnets hjärtljud följs noggrannare. Du kan ändå stå, stå på
      knä eller sitta på en boll. Be om en övervakning som du kan röra dig med.</p>
      <h2>Innan du säger ja</h2>
      <ul>
        <li>Varför just nu? Vad skulle hända om vi väntade två dagar?</li>
        <li>Om vi väntar, hur ofta blir jag och barnet kontrollerade?</li>
        <li>Vad gör vi om det inte fungerar?</li>
      </ul>
      <p>Det är ett erbjudande. Du kan tacka ja, tacka nej eller sova på saken.</p>
      <h2>Om du är besviken</h2>
      <p>Du kanske hade tänkt dig det på ett annat sätt: att vakna mitt i natten, bilfärden, överraskningen. Du kan vara ledsen över det och ändå få
      en fin förlossning.</p>`,
  },
  {
    id: '2205',
    title: 'Det här hjälper mot smärtan',
    body: `<p>Det finns mer än ett sätt, och du kan kombinera dem, byta eller sluta när du vill. Att ta ryggbedövning är inte att ge upp, och att
      klara sig utan är ingen tävling.</p>
      <table>
        <tr><th>Vad</th><th>För</th><th>Emot</th></tr>
        <tr><td>Varmt vatten, rörelse, massage</td><td>Finns alltid till hands, inga biverkningar</td><td>Tar udden av smärtan, men tar inte bort
        den</td></tr>
        <tr><td>TENS: små elektriska impulser på ryggen</td><td>Du styr den själv</td><td>Hjälper mest i början; inte i badet</td></tr>
        <tr><td>Lustgas</td><td>Verkar inom en halv minut, och går ur lika fort</td><td>Du kan må illa eller bli yr</td></tr>
        <tr><td>En spruta med stark medicin mot smärta</td><td>Låter dig vila några timmar</td><td>Kan göra dig och barnet sömniga</td></tr>
        <tr><td>Epidural (EDA), bedövning i ryggen</td><td>Tar bort det mesta av smärtan, eller all</td><td>Du kanske inte kan gå; det kan ta längre
        tid att krysta</td></tr>
      </table>
      <p>Fråga i förväg vad som finns där du ska föda, och om du kan få ryggbedövning där även på natten.</p>
      <h2>En andning som du kan lära dig i kväll</h2>
      <ol>
        <li>När värken börjar, andas ut och låt axlarna sjunka.</li>
        <li>Andas in genom näsan, så mycket som kommer av sig självt.</li>
        <li>Andas ut genom lösa läppar, långt och dovt, som om du blåste på varm soppa. Låt så mycket du vill.</li>
        <li>Efter fyra eller fem andetag är du över toppen.</li>
      </ol>
      <p>Håll käken avslappnad. Det låter konstigt, men det hjälper resten av kroppen att släppa taget.</p>
      <h2>Säg till när det blir för mycket</h2>
      <p>Smärta som du klarar av är en sak, att lida är en annan. Om du får panik, eller känner att ingen hjälper dig, säg: ”Jag behöver något nu.” Om
      du fortfarande har ont fast du har ryggbedövning, säg det också. Den går att justera.</p>`,
  },
  {
    id: '2202',
    title: 'Dina önskemål inför förlossningen',
    body: `<p>Skriv ner det som är viktigt för dig, på högst en sida, och ta med den. Det är ingen beställning, och ingen kan lova dig en viss sorts
      förlossning. Men den berättar vem du är för människor som aldrig har träffat dig, så att du slipper förklara det mellan två värkar.</p>
      <h2>Vad andra har skrivit</h2>
      <ul>
        <li>”Säg till innan du rör vid mig.”</li>
        <li>”Jag vill kunna röra mig, och prova badet.”</li>
        <li>”Erbjud mig inte ryggbedövning. Jag frågar.”</li>
        <li>”Erbjud mig ryggbedövning tidigt.”</li>
        <li>”Mitt modersmål är arabiska. Prata långsamt, och ordna en tolk när något ska bestämmas.”</li>
        <li>”Jag vill helst bli undersökt av en kvinna.”</li>
        <li>”Om det blir kejsarsnitt vill jag se mitt barn direkt.”</li>
        <li>”Jag har varit utsatt för våld. Fråga före varje undersökning.”</li>
      </ul>
      <h2>Tre frågor att börja med</h2>
      <ol>
        <li>Vad gör att jag känner mig trygg?</li>
        <li>Vad får aldrig hända utan att jag blir tillfrågad?</li>
        <li>Om allt förändras, vad är fortfarande viktigt?</li>
      </ol>
      <h2>Tänk på timmarna efteråt också</h2>
      <p>Vem får veta det först? Hur vill du mata ditt barn? Vill du ha besök? Har din tro eller din familj en sed för de timmarna, skriv upp den. Det
      är lättare att ge plats åt den när andra vet om det.</p>
      <h2>Du kan alltid fråga, och du kan alltid säga nej</h2>
      <p>Vad är det här till för? Vilka är riskerna? Vad kan vi göra i stället? Vad händer om vi väntar? Det kan du fråga om allt som föreslås, och du
      kan ändra dig mitt i.</p>
      <p>Visa sidan för din barnmorska några veckor före förlossningen. Hon vet vad som är möjligt där du ska föda. Ge en kopia till den som ska följa
      med dig, och berätta vilken rad som är viktigast.</p>`,
  },
  {
    id: '2203',
    title: 'Vem som ska vara med dig',
    body: `<p>Välj någon som förblir lugn och gör som du vill, inte som någon annan tycker att du borde vilja. Det kan vara den andra föräldern, din
      mamma, en vän eller en doula. Den som har någon hos sig hela tiden behöver mindre smärtlindring, och tänker tillbaka på förlossningen med en
      bättre känsla.</p>
      <h2>Det måste inte vara din partner</h2>
      <p>En del partner svimmar, en del pratar för mycket, en del är underbara. Du kanske vill ha någon annan med också, eller bara en del av tiden.
      Och du kan skicka ut vem som helst ur rummet. Om du inte skulle våga säga det själv, berätta det för din barnmorska innan, så gör hon det åt
      dig.</p>
      <h2>Prata igenom det en gång, i lugn och ro</h2>
      <p>Fråga: ”Vad gör du om jag skriker åt dig? Om jag säger att jag vill hem? Om det tar två dygn?” Berätta vad som lugnar dig och vad som gör dig
      galen.</p>
      <h2>Om ingen kan komma</h2>
      <p>Berätta det för din barnmorska. På många håll finns det volontärer som följer med, ofta på kvinnans eget språk. Till och med en röst i
      telefon kan hjälpa.</p>
      <h2>Till dig som följer med</h2>
      <ul>
        <li>Ät innan ni åker, och ta med något att äta.</li>
        <li>Erbjud vatten efter varje värk. Ställ inga långa frågor.</li>
        <li>Tryck hårt längst ner på hennes rygg, om hon gillar det. Sluta i samma sekund som det inte känns bra längre.</li>
        <li>Lär dig sidan med hennes önskemål, och tala för henne när hon inte kan.</li>
        <li>Ta ingenting personligt.</li>
        <li>Lägg undan telefonen, om hon inte vill ha bilder.</li>
      </ul>
      <p>Och när det är över, säg orden som kvinnor minns trettio år senare: ”Du klarade det.”</p>`,
  },
  {
    id: '2211',
    title: 'Får jag äta under förlossningen?',
    body: `<p>Ja, om du har lust och din barnmorska inte har något skäl emot det. Lite och lätt mat, och mycket att dricka.</p>`,
  },
];
