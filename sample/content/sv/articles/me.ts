import type { Article, Translated } from '../../types';

export const me: readonly Translated<Article>[] = [
  {
    id: '2101',
    title: 'Huvudvärk, flimmer, svullnad: när du ska ringa',
    body: `<p><strong>Ring förlossningen nu, vad klockan än är,</strong> om du har passerat vecka 20 och har något av det här:</p>
      <ul>
        <li>svår huvudvärk som inte går över</li>
        <li>dimsyn, ljusblixtar eller prickar framför ögonen</li>
        <li>kraftig smärta precis under revbenen</li>
        <li>plötslig svullnad i ansiktet, händerna eller fötterna</li>
        <li>kräkningar sent i graviditeten, eller bara en känsla av att må riktigt dåligt</li>
      </ul>
      <p>Om du får kramper, knappt kan andas eller är förvirrad ska någon ringa 112.</p>
      <h2>Vad det kan vara</h2>
      <p>Det kan vara tecken på havandeskapsförgiftning, som också kallas preeklampsi. Blodtrycket stiger och njurarna får det tungt. Det kan bli
      värre på några timmar, och det går bra att behandla när det upptäcks i tid. Det kan också börja under de första veckorna efter
      förlossningen.</p>
      <p>Ofta är det något ofarligt. Fötter som är svullna på kvällen är normalt, och det är huvudvärk efter en dålig natt också. Det är inte du som
      ska avgöra vad det är. Att kontrollera blodtrycket och urinen tar några minuter.</p>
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
      <p>För de flesta kommer orken tillbaka runt vecka 14, och försvinner igen mot slutet. Prata med din barnmorska om du är yr, blir andfådd i
      trappor, är väldigt blek eller får hjärtklappning. Ett blodprov visar om du har järnbrist.</p>
      <p>Prata med henne också om du är nedstämd, inte kan sova fast du är helt slut eller inte har tyckt att något är roligt på två veckor. Det kan
      vara en depression. Det är vanligt under graviditeten, och det går att behandla.</p>`,
  },
  {
    id: '2104',
    title: 'Vad du kan äta, och vad du bör låta bli',
    body: `<p>Du kan äta nästan allt. Några livsmedel kan innehålla bakterier eller skadliga ämnen, så de får helst vänta till efter förlossningen. Om
      du redan har ätit något av dem går det med all sannolikhet bra. Ring om du får feber eller känner dig sjuk.</p>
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
      värktabletter, sömntabletter och heroin. <strong>Ring en läkare eller 1177 först, i dag.</strong> Du får hjälp att sluta på ett säkert sätt.</p>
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
];
