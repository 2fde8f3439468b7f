/*
 * Supplies eight Swedish pregnancy articles as one exported array of literal data, covering
 * warning signs, tiredness, food, giving up alcohol and smoking, pain, sleep, exercise and going
 * through it alone. An entry pairs a string id and a plain-text title with a body of HTML markup.
 * The array is built once, when the module is first loaded, and `picture` runs at that moment to
 * put its result into the exercise article's markup. After that the module does no further work:
 * importers share the same array and the strings in it.
 */
import { picture } from '../../picture';
import type { Article, Translated } from '../../types';

/**
 * The ids are unique here but not in numeric order (2101, 2001, 2104), so look entries up by id,
 * not by position. `readonly` is checked at compile time and doesn't freeze the array. In a body,
 * a backtick or `${` needs escaping, because the template literal would otherwise end or
 * interpolate. Advice recurs between articles and must change together: chest pain leads to 112 in
 * 2001, 2004 and 2106. In 2101 either blood pressure value is enough: 150/85 means calling the
 * same day through the upper limit of 140, while 150/112 means calling now through the lower limit
 * of 110.
 */
export const me: readonly Translated<Article>[] = [
  {
    id: '2101',
    title: 'Huvudvärk, flimmer, svullnad: när du ska ringa',
    body: `<p><strong>Ring <a href="tel:112">112</a></strong> om ena sidan av ansiktet hänger, en arm blir svag eller du sluddrar, även om det går
      över, eller om du får kramper, knappt kan andas eller är förvirrad.</p>
      <p><strong>Ring förlossningen nu, vad klockan än är,</strong> om du har passerat vecka 20, eller har fött barn de senaste sex veckorna, och har
      något av det här:</p>
      <ul>
        <li>svår huvudvärk som inte går över</li>
        <li>dimsyn, ljusblixtar eller prickar framför ögonen</li>
        <li>kraftig smärta precis under revbenen</li>
        <li>plötslig svullnad i ansiktet, händerna eller fötterna</li>
        <li>kräkningar sent i graviditeten, eller bara en känsla av att må riktigt dåligt</li>
      </ul>
      <h2>Vad det kan vara</h2>
      <p>Det kan vara tecken på havandeskapsförgiftning, som också kallas preeklampsi. Blodtrycket stiger och njurarna får det tungt. Det kan bli
      värre på några timmar, och det går bra att behandla när det upptäcks i tid.</p>
      <p>Ofta är det något ofarligt, men det är inte du som ska avgöra det. Att kontrollera blodtrycket och urinen tar några minuter.</p>
      <h2>Vilka som oftare får det</h2>
      <p>Risken är större om du har högt blodtryck, diabetes eller en njursjukdom, om du har haft det förut, om du väntar tvillingar, om du är över 40
      eller om det här är ditt första barn. En del får en låg dos acetylsalicylsyra från vecka 12. Fråga om det vid ditt första besök.</p>
      <h2>Så upptäcks det tidigt</h2>
      <ul>
        <li>Gå på alla kontroller, även när du mår bra.</li>
        <li>Om du har en blodtrycksmätare hemma, fråga barnmorskan vilka värden hon vill få veta. Är det övre värdet 140 eller mer, eller det undre 90
        eller mer, ring samma dag. Är det övre 160 eller mer, eller det undre 110 eller mer, ring nu.</li>
      </ul>`,
  },
  {
    id: '2001',
    title: 'Så trött de första veckorna',
    body: `<p>Långt innan någon kan se din mage jobbar din kropp natt. Hormonet progesteron skjuter i höjden och gör dig sömnig, hjärtat pumpar mer
      blod, och du bygger ett helt nytt organ: moderkakan. Du är inte lat. Du är upptagen.</p>
      <h2>Det här hjälper</h2>
      <ul>
        <li>Gå och lägg dig en timme tidigare. Du behöver ingen anledning.</li>
        <li>Ät lite med några timmars mellanrum. En banan eller en näve nötter i väskan kan rädda eftermiddagen.</li>
        <li>Gå ut i dagsljuset, om så bara runt kvarteret.</li>
        <li>Stryk en sak den här veckan. Fönster kan vara smutsiga i åratal.</li>
      </ul>
      <h2>Om du redan har barn</h2>
      <p>Ingen kommer att föreslå att du ska lägga dig, så lek sjukhus och var patienten. Eller ligg på golvet och var vägen som bilarna kör på. En
      film på eftermiddagen skadar ingen, och smörgåsar är middag.</p>
      <h2>På jobbet, när ingen vet</h2>
      <p>Det här är ofta de tyngsta veckorna, och då är det ingen som erbjuder dig en sittplats. Du kan berätta för en enda person. I många länder är
      du också bättre skyddad när din arbetsgivare vet: mot nattskift, tunga lyft och uppsägning.</p>
      <h2>När du bör få det undersökt</h2>
      <p>För de flesta kommer orken tillbaka runt vecka 14, och försvinner igen mot slutet. Prata med din barnmorska om du är väldigt blek, eller om
      det inte hjälper att sova. Ett blodprov visar om du har järnbrist.</p>
      <p><strong>Ring förlossningen eller <a href="tel:1177">1177</a> nu, dag som natt,</strong> om du får hjärtklappning, blir andfådd i trappor
      eller blir yr gång på gång. <strong>Ring <a href="tel:112">112</a></strong> om du svimmar, har ont i bröstet eller har svårt att andas även när
      du sitter stilla.</p>
      <p>Prata med din barnmorska också om du är nedstämd, inte kan sova fast du är helt slut eller inte har tyckt att något är roligt på två veckor.
      Det kan vara en depression. Det är vanligt under graviditeten, och det går att behandla.</p>`,
  },
  {
    id: '2104',
    title: 'Vad du kan äta, och vad du bör låta bli',
    body: `<p>Du kan äta nästan allt. Några livsmedel kan innehålla bakterier eller skadliga ämnen, så de får helst vänta till efter förlossningen. Om
      du redan har ätit något av dem går det med all sannolikhet bra. Har du 38 °C eller mer, ring förlossningen eller <a href="tel:1177">1177</a> nu,
      dag som natt. Känner du dig sjuk, ring i dag.</p>
      <table>
        <tr><th>Låt bli</th><th>Ta i stället</th></tr>
        <tr><td>Opastöriserad mjölk och ost; dessertostar som brie, gorgonzola och taleggio, även pastöriserade</td><td>Hårdost, cottage cheese, allt
        som har värmts tills det bubblar</td></tr>
        <tr><td>Rått eller rosa kött, salami och lufttorkad skinka, lever och leverrätter (leverpastej på smörgås går bra)</td><td>Kött som är helt
        genomstekt</td></tr>
        <tr><td>Gravad och kallrökt fisk, råa musslor och ostron. Högst två till tre gånger om året: strömming, sill och vild lax från Östersjön,
        Vänern och Vättern, och gädda, abborre, gös, lake, färsk tonfisk, svärdfisk och haj</td><td>Tillagad odlad lax, torsk, sej eller sill från
        Västkusten, två till tre gånger i veckan</td></tr>
        <tr><td>Råa ägg, om de inte är från Sverige, Norge, Danmark eller Finland</td><td>Ägg med fast gula</td></tr>
        <tr><td>Alkohol</td><td>Något kallt med en citronskiva i</td></tr>
      </table>
      <p>Skölj sallad, frukt och grönsaker ordentligt. Tvätta händerna när du har tagit i rått kött, jord eller kattlådan.</p>
      <h2>Kaffe och te</h2>
      <p>Upp till 200 milligram koffein om dagen går bra. Det är ungefär två små koppar bryggkaffe, eller två till tre muggar svart te. Cola,
      energidryck och choklad räknas också.</p>
      <h2>Hur mycket mer behöver jag?</h2>
      <p>Inget extra de första månaderna, och senare ungefär så mycket som två smörgåsar om dagen. Ingen behöver äta för två.</p>
      <h2>När det är ont om pengar</h2>
      <p>Linser, bönor, ägg, havregryn, frysta grönsaker och fisk på burk är lika bra som det som finns i hälsokostbutiken. Fråga din barnmorska
      också. I många länder finns det matkuponger eller gratis vitaminer för gravida.</p>
      <h2>Om mat är ett svårt ämne</h2>
      <p>Om du inte äter något från djur behöver du vitamin B12, och kanske järn och jod. Om du någon gång har haft en ätstörning, berätta det för din
      barnmorska. Du kan vägas utan att se siffran, eller inte alls.</p>`,
  },
  {
    id: '2109',
    title: 'Alkohol, rökning och annat som är svårt att sluta med',
    body: `<p>Ingenting alls är säkrast, och det är aldrig för sent att sluta. Att dra ner kan vara ett steg på vägen, men det är att sluta helt som
      skyddar barnet. Om du drack lite innan du visste är du en av väldigt många, och risken är troligen liten. Det som räknas är vad som händer från
      och med nu.</p>
      <h2>Om du dricker varje dag, sluta inte tvärt</h2>
      <p>Om händerna skakar eller du svettas när du inte dricker kan det vara farligt för er båda att sluta på en gång. Detsamma gäller starka
      värktabletter, sömntabletter och heroin. <strong>Ring en läkare eller <a href="tel:1177">1177</a> först, i dag.</strong> Du får hjälp att sluta
      på ett säkert sätt.</p>
      <h2>Rökning</h2>
      <ul>
        <li>Det är lättare med hjälp. Be att få träffa någon som arbetar med gravida.</li>
        <li>Nikotinplåster och nikotintuggummi är mycket säkrare än cigaretter.</li>
        <li>Snus och vejp är inget att byta till. Be om samma hjälp för att sluta med dem.</li>
        <li>Andras rök räknas också. Be dem gå ut, och skyll på din barnmorska.</li>
      </ul>
      <h2>De närmaste tio minuterna</h2>
      <p>Ett sug varar några minuter och går sedan över, vare sig du ger efter eller inte. Drick ett glas vatten, gå ut en stund, ring någon, tugga på
      något. Gick det inte i dag är inget förlorat. Nästa som du låter bli räknas lika mycket.</p>
      <h2>Cannabis</h2>
      <p>Det når barnet, även när du äter det. Om du använder det mot illamående, smärta eller oro, berätta det för din barnmorska. Det finns andra
      sätt att behandla sådant.</p>
      <h2>Om du är rädd för att säga det</h2>
      <p>Många är rädda för en viss sorts blick, eller för att någon ska ta barnet ifrån dem. Barnmorskor hör det här varje vecka, och den som ber om
      hjälp gör det bästa hon kan för sitt barn. Du kan börja med en enda mening: ”Det är något som jag inte klarar att sluta med själv.”</p>`,
  },
  {
    id: '2102',
    title: 'Ont i ryggen och bäckenet',
    body: `<p>Ledbanden mjuknar, tyngden har flyttat framåt, och ryggen får bära alltihop. Ungefär var femte kvinna får också ont i bäckenet. Det
      skadar inte barnet, men du behöver inte stå ut med det. En fysioterapeut kan hjälpa dig, och ju tidigare du går dit, desto bättre.</p>
      <h2>När du ska ringa</h2>
      <p><strong>Ring förlossningen nu</strong> om smärtan kommer och går med jämna mellanrum, eller om du dessutom blöder, har feber eller det svider
      när du kissar. Åk till sjukhuset direkt om huden mellan benen domnar bort, om du inte kan kissa eller inte känner när blåsan är full, eller om
      du plötsligt inte kan hålla bajset.</p>
      <h2>Det här kan du göra i dag</h2>
      <ul>
        <li>Håll ihop knäna när du vänder dig i sängen eller kliver ur en bil, som om du hade en trång kjol.</li>
        <li>Sitt ner när du tar på dig byxor och skor.</li>
        <li>Ta ett trappsteg i taget: det friskare benet först på väg upp, det onda först på väg ner.</li>
        <li>Bär saker i en ryggsäck, inte på ena armen eller ena höften.</li>
        <li>Prova en värmekudde mot ryggen, inte mot magen, i tjugo minuter.</li>
      </ul>
      <h2>Två minuters rörelse</h2>
      <ol>
        <li>Ställ dig på alla fyra, med rak rygg.</li>
        <li>Andas ut och skjut rygg som en katt.</li>
        <li>Andas in och gör ryggen rak igen. Låt den inte svanka.</li>
        <li>Gör om det tio gånger, så långsamt du kan.</li>
      </ol>
      <p>När du simmar slipper du bära tyngden. Gör bröstsim ont, håll ihop benen och paddla med armarna.</p>
      <h2>Hjälp som du kan be om</h2>
      <p>En fysioterapeut kan hitta rätt övningar för dig och prova ut ett stödbälte. Om du knappt kan gå, fråga om kryckor, och om lättare arbete
      eller sjukskrivning. Du kan ta paracetamol, men inte ibuprofen. För de flesta går det över inom några veckor efter förlossningen.</p>`,
  },
  {
    id: '2004',
    title: 'Sova med stor mage',
    body: `<p>Från vecka 28 är det säkrast för barnet att du somnar på sidan. Vänster eller höger spelar ingen roll. Vaknar du på rygg, oroa dig inte.
      Vänd dig bara.</p>
      <h2>Bygg ett bo</h2>
      <ul>
        <li>En kudde mellan knäna avlastar höfterna.</li>
        <li>En hopvikt handduk under magen gör att den inte drar.</li>
        <li>En kudde bakom ryggen gör att du inte rullar över.</li>
      </ul>
      <h2>Det som väcker dig, och vad du kan göra</h2>
      <p><strong>Halsbränna:</strong> ät tidigare, höj sängens huvudända, och fråga på apoteket efter något som går bra när man är gravid.</p>
      <p><strong>Kramp i vaden:</strong> dra tårna mot dig tills den släpper. Om ett ben fortsätter att göra ont, är varmt eller svullet, ring
      förlossningen nu, dag som natt.</p>
      <p><strong>Myrkrypningar i benen:</strong> gå upp och rör på dig. Be att få järnvärdet kontrollerat.</p>
      <p><strong>Blåsan:</strong> drick mer på dagen och mindre på kvällen. Svider det när du kissar, ring din barnmorska i dag, för en infektion ska
      behandlas.</p>
      <p><strong>Tankarna:</strong> skriv upp det som du måste komma ihåg, och slå ihop boken. Inget behöver lösas klockan tre på natten.</p>
      <h2>Konstiga drömmar</h2>
      <p>Du kanske drömmer att du glömmer barnet på bussen, eller föder i mataffären. Det betyder ingenting. Du vaknar oftare, så du minns mer.</p>
      <h2>När det är mer än en dålig natt</h2>
      <p><strong>Ring förlossningen direkt</strong> om du vaknar med svår huvudvärk eller smärta under revbenen, eller om barnet rör sig mindre än
      vanligt. <strong>Ring <a href="tel:112">112</a></strong> om du inte får luft, eller om du har ont i bröstet. Ring din barnmorska på morgonen om
      det kliar så mycket i händer och fötter att du inte kan sova.</p>`,
  },
  {
    id: '2106',
    title: 'Håll dig i rörelse',
    body: `<p>Att röra på sig är bra för dig och säkert för barnet. En halvtimme de flesta dagar är ett bra mål, och tio minuter är mycket bättre än
      ingenting. Har du aldrig tränat, börja med en promenad.</p>
      <p>Det finns en enkel regel: du ska kunna prata samtidigt.</p>
      <h2>Vad det gör för dig</h2>
      <p>Kvinnor som rör på sig sover bättre, har mindre ont i ryggen och får mer sällan högt blodtryck eller diabetes under graviditeten. Man blir
      gladare av det också. Att städa, bära kassar och jaga ett litet barn räknas.</p>
      <h2>Det här passar de flesta</h2>
      <ul>
        <li>Gå, simma, dansa i köket, och cykla så länge du känner dig stadig</li>
        <li>Lätta vikter, och yoga eller träning för gravida</li>
        <li>Springa, om du gjorde det förut och det fortfarande känns bra</li>
      </ul>
      ${picture('walk.webp', 'En kvinna på promenad i solen')}
      <h2>Det här får vänta</h2>
      <ul>
        <li>Allt där du kan falla hårt eller få ett slag mot magen, som ridning, skidåkning och kampsport</li>
        <li>Dykning med tuber</li>
        <li>Att ligga plant på rygg länge, efter den fjärde månaden</li>
      </ul>
      <p>Drick före och efter, och ta det lugnt när det är varmt. Har du en hjärt- eller lungsjukdom, väntar tvillingar eller har en moderkaka som
      sitter lågt, fråga din barnmorska först.</p>
      <h2>När du ska sluta</h2>
      <p>Sluta, och ring förlossningen direkt, om du blöder, om det kommer vätska från slidan, om du blir yr, eller om du får ont i magen eller i ena
      benet, och också om du har ramlat eller fått ett slag mot magen, även om du mår bra. <strong>Ring <a href="tel:112">112</a></strong> om du har
      ont i bröstet eller inte får tillbaka andan.</p>
      <h2>Dagar när inget fungerar</h2>
      <p>Rulla axlarna, cirkla med fötterna, sträck på dig som en katt. Det räknas.</p>`,
  },
  {
    id: '2108',
    title: 'Gravid på egen hand',
    body: `<p>Du kanske valde det, någon kanske gick, eller så var det du som gick. Många går igenom en graviditet utan partner, och det går bra för
      deras barn. Ett barn behöver en människa som stannar kvar, och den människan kan få hjälp av många andra.</p>
      <h2>Hitta dina tre</h2>
      <p>Du behöver inte en person som gör allt. Tre som gör var sin sak är bättre:</p>
      <ol>
        <li>en som följer med på förlossningen, eller svarar i telefon på natten</li>
        <li>en för det praktiska: en spjälsäng, en blankett, skjuts</li>
        <li>en som får dig att skratta</li>
      </ol>
      <p>En syster, en granne, en kollega, en annan gravid. Fråga tidigt, och be om något litet och tydligt. De flesta blir glada över att bli
      tillfrågade.</p>
      <h2>Prata med din barnmorska</h2>
      <p>Berätta redan vid första besöket att du är ensam. Hon känner till grupper för ensamstående, doulor, och vad du har rätt till. Du behöver inte
      berätta för henne vem pappan är.</p>
      <h2>Tre saker att ordna före förlossningen</h2>
      <ul>
        <li>Vilket stöd finns det, och när måste du söka det?</li>
        <li>Vem ska stå som barnets andra förälder, och vad innebär det där du bor?</li>
        <li>Vem tar hand om barnet om du blir sjuk? Skriv ner det, med telefonnummer.</li>
      </ul>
      <h2>Kvällarna</h2>
      <p>De kan bli långa. En del skriver till sitt barn, en del ringer samma vän klockan nio varje kväll. Är du mer ensam än du orkar med, eller rädd
      för någon, berätta det för din barnmorska. Det hör till hennes jobb att hjälpa till med sådant.</p>
      <blockquote>På blanketten stod det ”partner”. Jag skrev: min moster Mercy.</blockquote>`,
  },
];
