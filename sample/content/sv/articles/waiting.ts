/*
 * Supplies the Swedish text of seven pregnancy and birth articles as one constant array, with no
 * functions and no state that changes. Each entry pairs a string id with a plain-text title and a
 * body of HTML held in a template literal, so whatever displays a body has to treat it as markup,
 * not as text. The import is type-only and leaves nothing behind at run time; its types only let
 * the compiler check the shape of the entries. Nothing is computed on load, so an importer gets
 * the finished strings straight away.
 */
import type { Article, Translated } from '../../types';

/**
 * Ids are strings and don't follow numeric order: 2210 stands before 2207 and 2209, so look an
 * entry up by id, not by position or binary search. `readonly` stops `push` or index assignment at
 * compile time only; the array isn't frozen. Line breaks and indentation inside a body are part of
 * the string, and HTML normally collapses them to one space. A backtick or `${` in the prose would
 * need escaping. Some advice is repeated: the 38 °C limit appears in 2103, 2105 and 2209, and week
 * 24 twice in 2003, so change such values together.
 */
export const waiting: readonly Translated<Article>[] = [
  {
    id: '2003',
    title: 'De första sparkarna',
    body: `<p>Som bubblor, som en fjäril, som en tumme som knackar inifrån: de flesta känner barnet röra sig för första gången mellan vecka 16 och 24.
      Med första barnet är det ofta runt vecka 20, med senare barn lite tidigare.</p>
      <p><strong>Har du inte känt något när vecka 24 är här, ring din barnmorska i dag.</strong> Någon lyssnar på hjärtat. Nästan alltid är allt bra,
      och det var ändå rätt att fråga.</p>
      <h2>Varför det kan dröja</h2>
      <ul>
        <li>Moderkakan sitter på framväggen och dämpar sparkarna som en kudde.</li>
        <li>Du är på benen hela dagen, och det vaggar barnet till sömns.</li>
        <li>Det är första gången, och du tror att det är gaser.</li>
      </ul>
      <h2>Så märker du det</h2>
      <p>Lägg dig på sidan på kvällen, håll en hand långt ner på magen och vänta en kvart. Många barn vaknar så fort du lägger dig.</p>
      <p>Du behöver ingen hjärtljudsapparat hemma. Den kan fånga upp din egen puls och lugna dig just när du borde ringa.</p>
      <h2>När kan andra känna det?</h2>
      <p>Oftast några veckor efter dig. Och vem som får röra din mage bestämmer du, varje gång, även när det är släkten.</p>
      <blockquote>Jag satt på bussen. Jag sa ”oj” högt, och ingen förstod varför.</blockquote>
      <h2>Vad som kommer sedan</h2>
      <p>De första veckorna känner du kanske barnet vissa dagar och andra inte, och det är normalt. <strong>Från vecka 24 ska du känna barnet varje
      dag. Rör det sig mindre än vanligt, eller inte alls, ring förlossningen direkt, även på natten.</strong> Snart har det ett mönster: vissa tider
      för att sparka, andra för att sova. Lär känna det.</p>`,
  },
  {
    id: '2016',
    title: 'Född för tidigt',
    body: `<p>Ungefär ett av tjugo barn i Sverige föds före vecka 37, och de flesta av dem växer upp friska. Tror du att förlossningen är på väg att
      börja för tidigt ska du inte vänta och se. Det finns medicin som hjälper barnets lungor, och den behöver några timmar på sig.</p>
      <h2>Tecken på att det kan ha börjat</h2>
      <p><strong>Ring förlossningen direkt</strong> om du före vecka 37</p>
      <ul>
        <li>har en mage som drar ihop sig gång på gång, med eller utan smärta</li>
        <li>förlorar vätska, mycket på en gång eller lite i taget</li>
        <li>blöder</li>
        <li>har kramper, en ny molande värk i ryggen eller ett tryck nedåt</li>
      </ul>
      <h2>De första dagarna på avdelningen</h2>
      <p>Det är slangar, lampor och larm. De flesta larm betyder bara ”titta till”. Fråga vad varje apparat gör, så ofta du vill. Du är ingen
      besökare. Du är barnets mamma, och du hör hemma där dygnet runt.</p>
      <h2>Det som bara du kan ge</h2>
      <ul>
        <li><strong>Din hud.</strong> På ditt bara bröst håller barnet värmen, hjärtat slår lugnare och det växer bättre. Den andra föräldern kan
        också.</li>
        <li><strong>Din röst och din lukt.</strong> Lämna kvar en tygbit som du har haft mot huden.</li>
        <li><strong>Din mjölk,</strong> om du vill och kan. Be om en pump de första timmarna. Varje droppe räknas. Kommer det ingen kan det finnas
        donerad mjölk.</li>
      </ul>
      <h2>Två födelsedagar</h2>
      <p>De första två åren har barnet också en annan ålder, räknad från den dag det skulle ha fötts. Utgå från den när du väntar på det första
      leendet och de första stegen.</p>
      <h2>Och du?</h2>
      <p>Du kanske känner skuld, är rädd eller känner dig konstigt långt borta. Så är det för många föräldrar. Fråga avdelningen vem du kan prata med:
      det hör till vården. Och gå hem och sov ibland. De ringer dig.</p>`,
  },
  {
    id: '2103',
    title: 'Klåda: när den ska undersökas',
    body: `<p>Att magen kliar när den tänjs ut är normalt. <strong>Klåda i handflatorna och under fötterna, utan utslag och värre på natten, är något
      annat. Ring din barnmorska samma dag.</strong></p>
      <h2>Varför det är viktigt</h2>
      <p>Det kan betyda att levern inte tar hand om gallan som den ska. Det händer en till två av hundra, mest efter vecka 28. I svår form kan det
      vara farligt för barnet. Därför tas blodprov, och du får komma oftare fram till förlossningen. Efteråt går klådan över.</p>
      <p>Andra tecken är mörkt kiss och ljust bajs. <strong>Blir ögonen gula, sök vård nu, dag som natt.</strong> Har du mörk hud syns det först i
      ögonvitorna.</p>
      <h2>Om det är levern</h2>
      <p>Du kan få medicin eller en kräm mot klådan, och blodprov regelbundet. Beroende på svaren kan du få rådet att sätta i gång förlossningen några
      veckor tidigare. Håll koll på barnets rörelser, och ring förlossningen direkt om de blir färre. Det kommer ofta tillbaka i nästa graviditet, så
      berätta om det på det första besöket.</p>
      <h2>Om det bara är huden</h2>
      <ul>
        <li>Tvätta dig i ljummet vatten med lite tvål.</li>
        <li>Ta en enkel kräm utan parfym, direkt från kylen.</li>
        <li>Ha löst sittande bomull och sov svalt.</li>
        <li>Håll naglarna korta. Du kliar dig på natten utan att veta om det.</li>
      </ul>
      <h2>Utslag i bristningarna</h2>
      <p>Mot slutet får en del små, mycket kliande knottror på magen. De är ofarliga, och en läkare kan skriva ut en kräm. Får du blåsor ska någon
      titta på dem samma dag. Har du 38 °C eller mer, ring förlossningen eller <a href="tel:1177">1177</a> nu, dag som natt.</p>`,
  },
  {
    id: '2105',
    title: 'Mediciner och vitaminer',
    body: `<p><strong>Har du tagit för många tabletter, eller har ditt barn svalt en tablett, ring <a href="tel:112">112</a> nu,</strong> även om ni
      verkar må bra.</p>
      <p>Tar du en medicin som du har fått utskriven, ring din läkare eller <a href="tel:1177">1177</a> i dag, och fortsätt som förut tills du
      har fått svar. Vid många sjukdomar, som epilepsi, astma, diabetes eller depression, är det farligare att vara utan behandling än att ta
      medicinen. Börja inte med någon ny på egen hand.</p>
      <p><strong>Undantag: isotretinoin, acitretin och alitretinoin, som tas mot akne, psoriasis och handeksem. Sluta med dem nu, och ring i
      dag.</strong> De kan ge barnet svåra skador. Tar du valproat, mot epilepsi eller bipolär sjukdom, ska du inte sluta, men träffa en läkare i
      dag.</p>
      <h2>Mot värk och feber</h2>
      <p>Ta i första hand paracetamol: så lite som hjälper, så kort tid som möjligt. Ta inte ibuprofen (som Ipren), naproxen, diklofenak eller Treo om
      inte en läkare som vet att du är gravid säger det, och allra minst efter vecka 20.</p>
      <p><strong>Har du 38 °C eller mer? Ring förlossningen eller <a href="tel:1177">1177</a> nu, dag som natt.</strong></p>
      <h2>Om du tog något utan att fråga</h2>
      <p>På många mediciner står det en varning bara för att ingen har prövat dem på gravida. Ring din läkare, ett apotek eller
      <a href="tel:1177">1177</a> och berätta vad du tog, hur mycket och när.</p>
      <h2>Vitaminer som är värda att ta</h2>
      <ul>
        <li><strong>Folsyra,</strong> 400 mikrogram om dagen, från före graviditeten till och med vecka 12</li>
        <li><strong>D-vitamin,</strong> 10 mikrogram om dagen, särskilt på vintern eller om du har mörk hud eller täcker den</li>
        <li><strong>Järn,</strong> om ett blodprov visar att du behöver det</li>
      </ul>
      <p>Undvik tabletter med A-vitamin och fiskleverolja: för mycket kan skada barnet.</p>
      <h2>Örter och oljor</h2>
      <p>Fråga om teer, droppar och oljor på samma sätt som om en tablett.</p>
      <h2>Vaccinationer</h2>
      <p>Vaccin mot influensa och kikhosta rekommenderas under graviditeten, och ofta även mot RSV och covid. Levande vaccin, som det mot mässling,
      får vänta till efter förlossningen.</p>`,
  },
  {
    id: '2210',
    title: 'Rädd för att föda',
    body: `<p>Nästan alla är lite rädda, och för ungefär en av sju kastar rädslan en skugga över graviditeten. Berätta för din barnmorska så tidigt du
      kan. Det finns hjälp som fungerar, och rädslan krymper ofta när den har sagts högt.</p>
      <h2>Vad är du rädd för, egentligen?</h2>
      <p>”Förlossningen” är för stort för att prata om. Försök avsluta den här meningen i stället: ”Det som skrämmer mig mest är …” Kvinnor säger: att
      tappa kontrollen. Att ingen lyssnar. Att gå sönder. Att det blir som förra gången. Att en av oss dör. Var och en av dem har sitt eget svar.</p>
      <h2>Det här kan hjälpa</h2>
      <ul>
        <li>Ett långt samtal med en barnmorska eller läkare som har tid, och inte bara en gång</li>
        <li>Att se platsen i förväg: dörren, sängen, badkaret</li>
        <li>En plan för smärtlindring, inskriven i journalen</li>
        <li>Någon som är hos dig hela tiden</li>
        <li>Några samtal med en psykolog</li>
      </ul>
      <p>Känner du att du inte skulle klara en vaginal förlossning kan du be om kejsarsnitt. Då ska någon lyssna och berätta om båda sätten, inte
      övertala dig.</p>
      <h2>Om någon har gjort dig illa</h2>
      <p>Den som har varit utsatt för våld är ofta rädd för att bli berörd, hållas fast eller inte kunna gå därifrån. Du behöver inte berätta vad som
      har hänt. Det räcker med en mening: ”Fråga mig innan någon rör mig.”</p>
      <h2>När rädslan kommer på natten</h2>
      <p>Sätt fötterna på golvet. Andas in medan du räknar till fyra och ut medan du räknar till sex, tio gånger. Säg högt vad du ser: lampa, stol,
      fönster. Du är här, det är en vanlig natt, och du ska inte föda nu.</p>
      <p><strong>Ring <a href="tel:112">112</a> nu om du tänker på att ta ditt liv.</strong> Ring din barnmorska eller sök vård i dag om du får
      panikattacker eller knappt sover.</p>`,
  },
  {
    id: '2207',
    title: 'Den första timmen med ditt barn',
    body: `<p>Ditt barn hör hemma på ditt bröst, hud mot hud, med en varm handduk över er båda. Ansiktet ska synas, näsan och munnen ska vara fria,
      och någon som är vaken ska sitta hos er. Att väga, mäta och klä på kan vänta en timme. Din hud håller barnet varmt och lugnar andningen, och den
      hjälper livmodern att dra ihop sig.</p>
      <h2>Vad du får se</h2>
      <p>En blöt, skrynklig person, kanske med spetsigt huvud och blåaktiga händer. Huvudet blir runt på några dagar, händerna får färg på några
      timmar. Är läpparna eller tungan blå, eller blir barnet slappt, ropa på hjälp genast. En del barn skriker, andra bara tittar.</p>
      <h2>Vad som händer runt er</h2>
      <ul>
        <li>Navelsträngen klipps när den har slutat pulsera, tidigast efter en minut.</li>
        <li>Någon bedömer barnets färg, hjärta, andning och muskler efter en minut och efter fem. Barnet kan ligga kvar.</li>
        <li>Du får frågan om barnet får ta K-vitamin, som skyddar mot ovanliga men farliga blödningar.</li>
        <li>Någon trycker på din mage och tittar på din binda, så att du inte blöder för mycket.</li>
      </ul>
      <h2>Den första måltiden</h2>
      <p>Många barn hittar bröstet själva inom en timme, om de får tid. Den första mjölken är tjock och gyllene, och en tesked är en hel måltid. Ge
      varken vatten eller honung. Vill du inte amma är timmen lika värdefull för er med en flaska.</p>
      <h2>Om det inte kan bli så</h2>
      <p>Ibland behöver du eller barnet hjälp först. Då kan den andra föräldern eller en vän knäppa upp skjortan, och din timme kommer senare. Hud mot
      hud fungerar också andra dagen, och andra veckan.</p>
      <h2>Om kärleken inte väller fram</h2>
      <p>Många känner sig trötta, förvånade eller inte mycket alls. Det säger inget om vilken mamma du kommer att bli.</p>`,
  },
  {
    id: '2209',
    title: 'Att föda med kejsarsnitt',
    body: `<p>Ett kejsarsnitt är en förlossning. Du är oftast vaken, du känner att det drar men inte att det gör ont, och du får se ditt barn inom tio
      minuter eller så. Hela operationen tar mindre än en timme, och någon kan nästan alltid sitta hos dig.</p>
      <h2>Så går det till</h2>
      <ol>
        <li>En spruta i ryggen bedövar dig från bröstet och ner. Benen blir varma och tunga.</li>
        <li>En tunn slang tömmer blåsan, och ett skynke sätts upp framför dig. Du kan be att det sänks när barnet kommer.</li>
        <li>Snittet är ungefär så långt som din hand, strax ovanför könshåret.</li>
        <li>Det känns, säger kvinnor, som om någon diskade i magen.</li>
        <li>Medan du sys kan barnet ligga på ditt bröst.</li>
      </ol>
      <h2>Du får ha önskemål här också</h2>
      <p>Musik. Tystnad. Att få veta vad som händer, eller slippa. Att själv få se om det är en pojke eller flicka. Hud mot hud i operationssalen.</p>
      <h2>Om det var akut</h2>
      <p>Då kan det ha varit spring, många händer och ingen tid att förklara. Ibland blir man sövd och missar de första minuterna. Har det hänt dig,
      be någon berätta de närmaste dagarna vad som gjordes och varför. Du har rätt att få veta, även flera år senare.</p>
      <h2>Efteråt</h2>
      <p>Du stannar en till fyra dagar. Att gå upp första dagen gör ont, och skyddar mot blodproppar. Ta värktabletterna innan det blir värre. De
      första veckorna ska du inte lyfta något tyngre än ditt barn.</p>
      <p><strong>Ring <a href="tel:112">112</a></strong> om du har ont i bröstet eller svårt att andas. <strong>Ring avdelningen nu, dag som
      natt,</strong> om såret blir rött, varmt eller vätskar sig, eller om du har 38 °C eller mer.</p>
      <blockquote>Någon frågade om jag var ledsen över att inte ha fött. Jag sa: vad tror du att det här är?</blockquote>`,
  },
];
