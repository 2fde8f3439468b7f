import type { WordsByMeaning } from './types';

export const sv: WordsByMeaning = {
  silent: `
    att, av, bli, blir, blev, de, dem, den, denna, det, detta, dig, din, ditt, du, där, efter,
    eller, en, ett, från, för, ha, hade, han, har, hon, honom, hur, i, in, jag, kan, man, med, men,
    mig, min, mina, mitt, mycket, när, och, om, oss, på, sin, ska, så, till, upp, var, vad, varför,
    vem, vi, vill, vilken, väldigt, är, farligt, normalt, nu, idag, igår, ikväll, inatt, sedan,
    sen, också, fortfarande, igen, mer, mest, många, några, något, nånting, någonting, sak, saker,
    eftersom, då, än, länge, ofta, alltid, alla, allt, tid, hela, hel, bara, även, tror, tycker,
    vet, känns, känna, känner, verkar, ser, ut, gör, göra, gjort, gjorde, går, gå, gick, tar, ta,
    tog, ger, ge, behöver, måste, borde, säga, säger, ok, okej, säkert, bra, dåligt, rätt, fel,
    bästa, sätt, ny, stor, litet, senaste, veckan, hej, tack, snälla, ju, väl, nog, typ, asså,
    alltså, liksom, jätte, super, två, tre, fyra, fem, sex, sju, åtta, nio, tio, er, sina, dom, va,
    e, o, å, vart, här, mellan, båda, samma, annan, annat, under, över, någon, nån, får, fick, få,
    sån, sådan, börjat, börjar, började, kommer, kom, komma, som, brukar, varit, helt, varje,
    kväll, kvällen, titta, vilket, vilka, tecken, symptom, symtom, orsak
  `,
  week: 'vecka, veckan, veckor, v',
  degree: 'grad, grader, graders, celsius, c',
  measure: `
    dag, dagar, dygn, månad, månader, år, timme, timmar, minut, minuter, min, kg, kilo, cm, ml, mg,
    kr, kronor, procent
  `,
  i: 'jag, mig, mej, själv, mamma, mamman, ja, mäg, mä, mamma till',
  not: `
    inte, int, ej, icke, ingen, inget, inga, aldrig, utan, slutat, slutar, sluta, slutade, vägrar,
    vägra, vägrat, knappt, mindre, färre, minskat, minskade, minskar, svårt, svårigheter, kan ej,
    inte längre, ingenting, dåligt med, andfådd, andnöd, ente, itte, itt, uppehåll, oförmåga,
    avsaknad, vägran
  `,
  baby: `
    baby, bebis, bebisen, bebisar, bebben, bäbis, bäbisen, barn, barnet, barnen, spädbarn,
    spädbarnet, nyfödd, nyfödda, unge, ungen, son, sonen, dotter, dottern, pojke, pojken, flicka,
    flickan, lillan, lillen, kille, liten, lilla, lillkillen, lilltjejen, tvillingar,
    veckor gammal, månader gammal, dagar gammal, gammal, tösen, tös, pöjken, pöjk, grabben, grabb,
    bebin, bebi, bäbin, spädbarns, småttingen, knodden, lillasyster, lillebror, plutten, nyfött,
    ongen, guttan, tror att bebisen, tror att barnet, tror bebisen, tror mitt barn,
    tror att mitt barn
  `,
  pregnant: `
    gravid, graviditet, graviditeten, gravida, preggo, havande, trimester, väntar barn, på smällen,
    i magen, i livmodern, foster, fostret, ofödda, inuti mig, inne i mig
  `,
  afterBirth: `
    efter förlossningen, efter förlossning, efter födseln, efter födsel, efter bb, postpartum,
    har fött barn, fött barn, sen jag födde, nyförlöst, eftervård, efter att ha fött,
    sedan bebisen kom, sen bebisen kom, efter kejsarsnitt, fick barn, fick min bebis, födde i,
    födde för, sen ja födde, efter föda barn, efter förlosningen, efter förlosning, nyss fött,
    nyss förlöst, post partum, efter baby, efter akutsnittet, efter snittet, efter snitt,
    puerperal
  `,
  partner: `
    man, make, maken, sambo, sambon, pojkvän, pojkvännen, partner, partnern, ex, exet, pappa,
    pappan, kille min, min kille, fru, flickvän, fästman, gubben, gubbe, karln, karl, barnafadern,
    barnets far, barnets pappa, särbo
  `,
  family: `
    släkt, släkten, släktingar, svärmor, svärföräldrar, svärfar, svärisar, mormor, farmor,
    föräldrar, gäster, besök, besökare, svägerska
  `,
  friend: 'vän, vänner, kompis, kompisar, granne',
  breathe: `
    andas, andning, andningen, andetag, andan, luft, andades, flämtar, flåsar, väser, pipande,
    rosslar, andfådd, andnöd, andningssvårigheter, andningsbesvär, andnings, andas konstigt,
    andas tungt, andas fort, drar in revbenen, indragningar, näsvingar, krupp, snarkar,
    slutar andas, anndas, andningsuppehåll, apné, får ingen luft, ingen luft, får inte luft,
    andningsproblem, andas inte
  `,
  choke: `
    kvävs, kväver, kvävas, kvävning, satt i halsen, sätter i halsen, sätta i halsen,
    fastnat i halsen, fastnade i halsen, satte i halsen, sväljt fel, fastnat, fastnade,
    fått något i halsen, har något i halsen
  `,
  seizure: `
    kramp, kramper, krampar, krampanfall, feberkramp, feberkramper, anfall, epilepsi, rycker,
    ryckningar, ögonen rullar, rullar med ögonen, spänner sig
  `,
  blue: 'blå, blått, blåa, blek, blekt, grå, grått, lila, vit i ansiktet',
  lips: 'läppar, läpparna, läpp, tunga, tungan, munnen',
  wake: 'vaknar, vakna, väcka, väckt, vaken, reagerar, reagera, svarar, kontakt, kontaktbar',
  limp: `
    slapp, livlös, medvetslös, slö, dåsig, hängig, okontaktbar, ser död ut, verkar död, avsvimmad,
    trasdocka, inte vakna bra, svår att väcka, svårväckt, slöa, kontaktlös, apatisk, borta,
    för trött för att äta, för sömnig för att äta, för trött att äta, för sömnig, sover hela dagen,
    sover hela tiden
  `,
  faint: `
    svimma, svimmar, svimmade, svimmat, svimfärdig, yr, yrsel, snurrar, svartnar för ögonen,
    svartnade för ögonen, kollapsade
  `,
  fever: `
    feber, febrig, febern, temp, tempen, temperatur, frossa, fryser och skakar, influensa,
    hög temp, het i pannan, varm i pannan, svettas, svettig, feberkänsla, brännhet, skållhet,
    mycket feber
  `,
  hot: 'varm, varmt, het, hett, jättevarm, kokhet, glödhet, brinner',
  cold: 'kall, kallt, iskall, fryser, nedkyld, förkyld',
  fall: `
    ramla, ramlar, ramlat, ramlade, föll, falla, fallit, trilla, trillar, trillat, trillade, tappa,
    tappar, tappat, tappade, snubblat, snubblade, halkat, halkade, rullat, rullade, ramlade ner,
    ner från sängen, ur sängen, från soffan, från sängen, nerför trappan, gled, glidit, dråsade
  `,
  hit: `
    slår, slog, slagit, slå, slag, slaget, smäll, stöt, knuff, knuffar, knuffade, knuffat,
    sparkar mig, sparkade mig, puttar, puttade, örfil, bula, dunsade, dunkade, stötte,
    klappar till, örfilar, sparkade, spark i magen, sparkat mig, sparkad, boxade, boxar, armbåge,
    knytnäve, nävslag, knä i magen, armbågad, knuffad, puttade mig
  `,
  head: 'huvud, huvudet, skalle, skallen, bakhuvudet',
  accident: 'olycka, olyckan, bilolycka, trafikolycka, krock, krockat, krockade, krockar, påkörd',
  burn: `
    bränt, bränd, brände, bränna, brännskada, brännsår, skållad, skållat, skållade, hett kaffe,
    varmt kaffe, hett te, hett vatten, kokande vatten, spillde, spilla, spillt, spisen,
    vattenkokare, plattången, plattång, element, ugn, ugnen, ljus, brände sig på
  `,
  swallow: `
    svalt, svalde, svälja, sväljer, sväljt, fått i sig, stoppade i munnen, druckit diskmedel,
    ätit en, stoppat i munnen, tuggat på, ätit något, åt upp, svalt något, åt en, druckit, slickat
  `,
  poison: `
    gift, giftig, giftigt, förgiftad, förgiftning, diskmedel, tvättmedel, rengöringsmedel,
    maskindiskmedel, kemikalier, tvål, batteri, batteriet, knappcellsbatteri, knappcell, magnet,
    magneter, mynt, kula, pärla, klorin, lego, legobit, krita, sten, växt, blad, bär, parfym,
    nagellack, färg, lim, tandkräm, schampo, fimp, snusprilla, snusdosa, diskmaskinstablett,
    piller på golvet
  `,
  overdose: 'överdos, överdoserat, för många tabletter, för mycket medicin',
  shake: 'skaka, skakar, skakat, skakade, ruskat, ruskade, ruska',
  vomit: `
    kräks, kräkas, kräkts, kräktes, kräkningar, spyr, spy, spytt, spydde, spyor, kaskadkräks,
    får inte behålla, behåller inget, behåller ingen mat, kaskadkräkning, kräkt, kräkits, kräka,
    spyan
  `,
  nausea: `
    illamående, illamåendet, mår illa, mår så illa, mår jätteilla, hyperemesis, morgonillamående,
    må illa, kväljningar, illa till mods, kväljs, kväljande, äcklas av mat, hyperemesis gravidarum,
    graviditetsillamående
  `,
  ill: `
    sjuk, sjukt, krasslig, infektion, virus, mår dåligt, allergisk, allergi,
    hjärnhinneinflammation, blodförgiftning, sepsis, förkylning, snorig, hostar, öroninflammation,
    vattkoppor, inte sig själv, inte som vanligt, uttorkning, uttorkad, insjunken, fontanell,
    fontanellen
  `,
  green: 'grön, grönt, gröna',
  poo: `
    bajs, bajsar, bajsa, bajset, bajsat, avföring, avföringen, skit, tarmen, nummer två, mekonium,
    beckbajs, senapsgult, senapsgul, senap
  `,
  diarrhoea: 'diarré, diarre, diaré, lös i magen, lös mage, rinnig, magsjuka, vattnigt',
  constipation: `
    förstoppning, förstoppad, hård i magen, hård mage, kan inte bajsa, trög i magen, krystar,
    första bajset, vågar inte gå på toa, inte bajsat, rädd att bajsa
  `,
  pee: `
    kiss, kissa, kissar, kissat, kissade, kisset, urin, urinen, urinvägsinfektion, uvi, blåsa,
    blåsan, toaletten, våt, torr blöja, inga kissblöjor, kissblöjor, kissblöja,
    svider när jag kissar, svider att kissa, bränner när jag kissar, ont när jag kissar,
    ont att kissa, pissar, pinka, pinkar, kissnödig
  `,
  nappy: 'blöja, blöjan, blöjor, blöjorna',
  blood: `
    blod, blodet, blöd, blöder, blödde, blöda, blött, blödning, blödningar, blödningen, blodig,
    blodigt, störtblöder, spotting, brun flytning, när jag torkar mig, på pappret, brunt blod,
    rosa blod, blödit, blöda mellan, färskt blod, fläck i trosan, blod i trosan, vaginal blödning,
    småblöder, blöder lite
  `,
  lochia: 'avslag, avslaget',
  clot: `
    klump, klumpar, klumpen, koagel, blodklump, blodklumpar, levrat blod, blodpropp, propp,
    blodproppar
  `,
  heavy: `
    mycket, kraftigt, kraftig, massor, rikligt, riklig, rinner, slutar inte, forsar, jättemycket
  `,
  pad: 'binda, bindor, bindan, bindorna, trosskydd, forsar, störtblöder',
  rash: `
    utslag, prick, prickar, prickig, pricka, finnar, finne, blåsor, nässelutslag, nässelfeber,
    fläckar, fläck, knottror, sår, lila märken, röda märken, fläckar på kroppen, mässling,
    prickigt
  `,
  fade: 'försvinner, försvinna, bleknar, blekna, går bort, går inte bort, glas',
  yellow: 'gul, gult, gula, gulsot, gulaktig, orange',
  cry: `
    gråter, gråta, gråt, gråten, grät, gråtit, skriker, skrika, skrikit, skrek, skrik, tårar,
    gnäller, gnällig, otröstlig, tröstar, tröstas, tröstlös, lipar, bölar, gråter hela tiden,
    gråter jämt, gråter bara, bara gråter, gråter hela dagen, gråter hela dagarna,
    gråter varje dag, gråter för allt, gråter över allt, kan inte sluta gråta, börjar gråta,
    gråter för ingenting
  `,
  colic: 'kolik, gaser, gas, rapa, rapar, magknip, reflux, luft i magen',
  sleep: `
    sova, sover, somnar, somna, sovit, sov, sömn, sömnen, sömnlös, sömnlöshet, tupplur,
    vaknar hela tiden, vill inte sova, lägga honom, lägga henne, läggning, nattning,
    håller mig vaken, ligger vaken, ligga skönt, vrider och vänder
  `,
  night: 'natt, natten, nätter, nätterna, nattetid, nattmatning, nattamning, klockan tre',
  feed: `
    äta ur flaskan, suga, suger, sug, tar inte bröstet, ta bröstet, tar bröstet, mata, matar,
    matas, matning, mål mat, klusteramning, äter dåligt, vill inte äta, vill inte suga,
    somnar vid bröstet, vill äta hela tiden
  `,
  eat: 'äta, äter, ätit, åt, ät, mat, maten, kost, livsmedel, hungrig, hunger, aptit, matlust',
  drink: 'dricka, dricker, druckit, drack',
  milk: 'mjölk, mjölken, bröstmjölk, mjölkproduktion, råmjölk, råmjölken',
  breastfeed: `
    amma, ammar, ammat, amning, amningen, ammade, ammande, amningsproblem, avvänja, avvänjning,
    sluta amma, ett glas och amma, dricka och amma, pumpa och hälla ut
  `,
  breast: 'bröst, brösten, bröstet, tuttar, tutten, tutte, tissar, ont i bröstet',
  nipple: 'bröstvårta, bröstvårtor, bröstvårtan, bröstvårtorna, vårta, vårtgård, amningsnapp',
  bottle: `
    flaska, flaskan, flaskor, nappflaska, ersättning, ersättningen, modersmjölksersättning,
    välling, sterilisera, tillredning, blanda ersättning, koka flaskor, tilläggsmata, tillmatning,
    delamma, delamning
  `,
  pump: 'pumpa, pumpar, bröstpump, pumpning, handmjölka',
  enough: `
    tillräckligt, tillräcklig, räcker, nog med mat, nog med mjölk, nog mat, går inte upp i vikt,
    gå upp i vikt, går upp i vikt, gått ner i vikt, viktuppgång, mätt, blir inte mätt, hur ofta,
    hur många gånger, hur mycket mjölk, för lite, äter för lite
  `,
  lump: `
    knöl, knölar, knuta, hård, hårt, mjölkstockning, mastit, bröstinflammation, stockning, spända,
    stenhårda, stenhårt
  `,
  crack: 'spruckna, sprickor, sprucken, såriga, sårig, torsk, svamp, svampinfektion',
  pain: `
    ont, smärta, smärtor, smärtar, smärtan, värk, värker, öm, ömt, ömma, sveda, svider, hugger,
    hugg, kramp i magen, mensvärk, molande, ont i bröstet, svider när jag kissar, svider att kissa,
    bränner när jag kissar, ont när jag kissar, ont att kissa, jätteont, svinont, skitont, megaont
  `,
  harm: `
    skada, skadar, skadade, illa mig, göra illa, gör illa, göra henne illa, göra honom illa,
    gör henne illa, gör honom illa, göra barnet illa, göra bebisen illa, göra mig illa,
    göra något dumt, göra nåt dumt, göra honom något
  `,
  die: `
    dö, döda, döda mig, självmord, självmordstankar, suicid, suicidal, ta livet av mig,
    tar livet av mig, ta mitt liv, ta livet, leva, leva längre, inte vara med längre,
    vara med längre, finnas längre, vill inte finnas, inte finnas, bättre utan mig,
    försvinna för alltid, vill försvinna, vill bara försvinna, skära mig, skär mig, självskada,
    självskadebeteende, hoppa från, slippa leva, orkar inte leva asså, ingen mening,
    finns ingen mening, vill bara sova för alltid, aldrig vakna, hoppa framför, hänga mig,
    avsluta livet, avsluta allt, hatar mitt liv, livet är slut, trött på livet, inte orka leva,
    inte fanns, om jag inte fanns, vore bättre om jag inte fanns, bättre om jag var död,
    önskar jag var död, trött på att leva, självmordsbenägen, livsleda, livstrött, hoppa från bron,
    vill va död, vill vara död, vill aldrig vakna, aldrig mer vakna, slippa vakna
  `,
  dying: 'dör, håller på att dö, döende',
  giveUp: `
    orkar inte, orkar inte mer, orkar ej, klarar inte, klarar inte mer, klarar inte detta, ger upp,
    står inte ut, håller på att bli galen, blir galen, bryter ihop, slut på krafter,
    orkar inte asså, palla, pallar inte, pallar inte mer, klarar det inte, faller ihop, går sönder,
    vid min gräns, är slut, har gett upp
  `,
  help: 'hjälp, hjälpa, kris, jourhavande, hjälplinje, prata med någon, stödlinje, behöver prata',
  emergency: `
    akut, akuten, ambulans, ambulansen, nödnummer, larma, 112, 1177, första hjälpen, hlr,
    hjärtstopp, nödläge, sos
  `,
  thoughts: `
    tankar, tankarna, tanke, tänker på, tvångstankar, föreställer mig, ser framför mig,
    bilder i huvudet, impuls, impulser, ocd, tvång, kan inte sluta tänka, tänker hela tiden på,
    påträngande, ofrivilliga, kollar hela tiden, kontrollerar hela tiden om han andas,
    bilder i huvet, bilder i huvudet av, hemska bilder, får bilder, håller jag på att bli tokig,
    är jag galen
  `,
  voices: `
    röster, hallucinationer, hallucinerar, psykos, psykotisk, paranoid, ser saker, hör saker
  `,
  knife: `
    kniv, knivar, kniven, sax, balkong, balkongen, fönster, kasta, kastar bebisen, dränka,
    kväva honom, trappan
  `,
  sad: `
    ledsen, ledsna, deppig, depression, deprimerad, förlossningsdepression, nedstämd, nere, låg,
    tom, tomhet, känner ingenting, känner inget, hopplös, hopplöst, värdelös, dålig mamma, skuld,
    skuldkänslor, olycklig, babyblues, baby blues, glädje, ingen glädje, mår psykiskt dåligt,
    mår så dåligt, gråter utan anledning, lycklig, inte lycklig, borde vara lycklig,
    känner mig tom, inte mig själv, saknar mitt gamla liv, hatar att vara mamma, mår inte bra,
    mår dåligt psykiskt, psykiskt, gråter hela tiden, gråter jämt, gråter bara, bara gråter,
    gråter hela dagen, gråter hela dagarna, gråter varje dag, gråter för allt, gråter över allt,
    kan inte sluta gråta, börjar gråta, gråter för ingenting
  `,
  anxiety: `
    ångest, ångesten, orolig, oro, oroar, panik, panikångest, panikattack, panikattacker, stressad,
    stress, nojig, katastroftankar, överväldigad, rädd att något ska hända, kan inte slappna av,
    hjärtat rusar av oro, nervös, ständig oro, spänd
  `,
  love: `
    älskar, älska, kärlek, kärleken, anknytning, knyta an, ångrar, ångrar mig, ångrar barnet,
    känner inget för, känner ingenting för, främmande, som en främling, älskar inte,
    vill inte ha barnet, vill inte ha bebisen, vill inte ha det här barnet
  `,
  violence: `
    våld, våldsam, våldsamt, misshandel, misshandlad, misshandlar, hotar, hotad, hot, hotade,
    hotfull, rädd för honom, rädd för min man, rädd för min sambo, rädd för min kille,
    rädd för min pojkvän, rädd för pappan, stryptag, stryper, strypte, tar stryptag, stryper mig,
    kvinnojour, kvinnojouren, kvinnofrid, polis, polisen, fly, låser in mig, skriker på mig,
    kastar saker, får utbrott, aggressiv, kvinnohus, skyddat boende, kastar saker på mig,
    kastade mobilen, slår sönder, slår i väggen, slår i väggar, drar mig i håret, drog mig i håret,
    tar tag i mig, spottar på mig, aggressiv mot mig, skrämmer mig, inte trygg hemma, otrygg,
    blåmärken, blåmärke, hotar att döda mig, gör mig illa, skadar mig fysiskt, psykiskt våld,
    kontrollerar mig, giftigt förhållande, nära relation, blir våldsam, han slår, slår han,
    slår när, ger mig smällar, trycker upp mig, tar i hårt, tar tag i mig hårt, håller fast mig,
    låst in mig, följer efter mig, spårar, spårar mig, kollar var jag är,
    får inte träffa mina vänner, får inte träffa, rädd när han dricker, rädd för honom när,
    går på äggskal, stryk, ger mig stryk, spöar mig, spö, våldsam när han, höll fast mig,
    vredesutbrott, vet inte vart jag ska ta vägen, slängde mig, kastade mig, vad jag söker,
    det jag söker, vad jag har sökt, vad jag letar efter, sökhistorik, sökhistoriken,
    radera historik, radera historiken, rensa historik, rensa historiken, historiken, dölja appen,
    gömma appen, dölj appen, kollar min telefon, kollar min mobil, kollar mobilen,
    kollar telefonen, går igenom min telefon, går igenom min mobil, läser mina meddelanden,
    läser mina sms, ser min telefon, utan att han vet, utan att han märker,
    utan att min man märker, utan att min man vet, får inte se det här, får inte veta,
    inte lämna spår, privat läge, inkognito, privat flik, inte få reda på, får reda på,
    vad jag läser, se vad jag läser, se vad jag söker
  `,
  rape: `
    våldtagen, våldtäkt, våldtog, våldtar, våldtagit, tvingar, tvingade, tvingar mig, tvingade mig,
    mot min vilja, sexuella övergrepp, övergrepp, tafsar, fast jag säger nej, när jag säger nej,
    säger nej, pressar mig till sex
  `,
  control: `
    kontrollerar, kontroll, kontrollerande, bestämmer över, bestämmer, tar mina pengar,
    tar alla mina pengar, tar mina, ger mig inga pengar, får inte ha egna pengar,
    måste be honom om pengar, be honom om pengar, be om pengar, fickpengar, visa kvitton,
    tagit mitt kort, tog mitt kort, eget konto, måste fråga om pengar, visa kvitton på allt,
    kvitton, bestämmer allt om pengar, bestämmer allt
  `,
  money: `
    pengar, pengarna, ekonomi, ekonomin, bank, bankkonto, konto, sparande, spara, pension, skuld,
    skulder, lån, råd med, hyra, hyran, räkningar, lön, fattig, kronofogden, har inte råd,
    inga pengar, el, matpengar, egna pengar, egen inkomst, få pengar, lönen
  `,
  benefit: 'bidrag, barnbidrag, underhåll, underhållsstöd, bostadsbidrag, försörjningsstöd',
  leave: `
    föräldraledig, föräldraledighet, föräldraledigheten, föräldrapenning, föräldrapenningen,
    föräldradagar, mammaledig, mammaledighet, pappaledig, pappadagar, försäkringskassan,
    havandeskapspenning, graviditetspenning
  `,
  work: `
    jobb, jobba, jobbar, jobbet, arbete, arbetet, arbeta, chef, chefen, arbetsgivare,
    arbetsgivaren, uppsagd, sparken, nattskift, anställning, kollegor, sparkad från jobbet,
    få sparken, sparka mig från jobbet, avskedad, avskeda, säga upp mig, säger upp mig, varslad,
    provanställd, provanställning, anställningsintervju, arbetsplats, arbetsplatsen
  `,
  buy: `
    köpa, köper, kosta, kostar, kostnad, dyrt, billigt, begagnat, begagnad, babysaker,
    saker till bebisen, behöver man köpa, kläder, barnkläder, lista
  `,
  pram: 'barnvagn, barnvagnen, vagn, vagnen, sjal, bärsjal, bärsele, sele',
  cot: `
    spjälsäng, säng, sängen, babynest, babynäst, madrass, kudde, täcke, filt, sovpåse, linda,
    lindning, vagga
  `,
  coSleep: `
    samsova, samsover, samsovning, sova i samma säng, i min säng, i vår säng, samma säng,
    sova tillsammans, på mitt bröst, i soffan
  `,
  sids: 'plötslig spädbarnsdöd, spädbarnsdöd, sids',
  carSeat: 'bilbarnstol, babyskydd, bilstol, babyskyddet',
  dummy: 'napp, nappen, nappar',
  alone: `
    ensam, ensamhet, ensamstående, själv med, singel, på egen hand, inga vänner, lämnade mig,
    lämnat mig, han har lämnat, stack, isolerad, pappan vill inte, ingen hjälp, inget nätverk,
    ingen familj, ingen att prata med, vill inte veta av, inte vill ha barnet, har dragit,
    gjort slut
  `,
  sex: 'sex, samlag, ligga, ha sex, sexliv, lust, sexlust, intim, närhet',
  contraception: `
    preventivmedel, p piller, p-piller, ppiller, minipiller, spiral, spiralen, kondom, p stav,
    bli gravid igen, gravid igen, ett barn till, syskon, dagen efter piller
  `,
  pelvicFloor: `
    bäckenbotten, bäckenbottenträning, knip, knipa, knipövning, knipövningar, bäckenbottenmuskler,
    underlivsmuskler, muskler där nere
  `,
  leak: `
    läcker, läcka, läckt, läckage, inkontinens, inkontinent, kissar på mig, kissade på mig,
    kissar ner mig, hålla tätt, håller inte tätt, kan inte hålla mig, kan inte hålla, håller inte,
    droppar kiss, lite kiss, blöt i trosorna, kisset rinner, urinläckage, ansträngningsinkontinens,
    trängningsinkontinens, svag blåsa, blöta trosor, trosorna är blöta, våta trosor,
    våt i trosorna, blir blöt, fuktig, fuktigt, droppar, droppar hela tiden, blöt fläck,
    rinner lite, rinner hela tiden, det rinner
  `,
  sneeze: 'nyser, nysa, hostar, hosta, skrattar, skratta, hoppar, hoppa, studsmatta',
  prolapse: `
    framfall, tyngdkänsla, tynger, tyngd, buktar, buktar ut, trycker ut, hänger ut, ramlar ut,
    faller ut, kommer ut ur slidan, något kommer ut, känns tungt, slidan, livmoderframfall,
    slidframfall, trycker neråt i slidan, tryck i underlivet
  `,
  run: 'springa, springer, sprang, jogga, joggar, löpning, löpträning, löprunda',
  exercise: `
    träna, tränar, träning, gym, gymma, gymmet, yoga, simma, simning, cykla, cyklar, motion,
    motionera, styrketräning, promenera, promenad, röra på mig, pilates, sport, vandra, dansa,
    lyfta, lyfta tungt, tunga lyft, stretcha, magträning, situps, knäböj, padel, ridning, rida
  `,
  tired: `
    trött, trötthet, tröttheten, utmattad, utmattning, utmattade, slutkörd, slut, orkeslös, energi,
    järnbrist, blodbrist, järn, seg, somnar på jobbet, somnar hela tiden, jättetrött,
    sover hela dagarna, utarbetad, matt, orkar ingenting, orkar inget
  `,
  fish: `
    fisk, sushi, lax, tonfisk, skaldjur, räkor, räka, ostron, musslor, sill, strömming,
    surströmming, gravad lax, gravlax, kaviar, löjrom, kräftor
  `,
  cheese: `
    ost, osten, brie, brieost, camembert, fetaost, mozzarella, gorgonzola, ädelost, mögelost,
    dessertost, opastöriserad, yoghurt, mjukost, halloumi, grönmögelost, vitmögelost
  `,
  meat: `
    kött, köttet, salami, skinka, leverpastej, lever, kyckling, biff, rå, rått, köttfärs,
    prosciutto, korv, bacon, pate, oxfilé, tartar, blodpudding, charkuterier
  `,
  egg: 'ägg, ägget, majonnäs, äggula, löskokt, löskokta, tiramisu, moussé',
  fruit: `
    frukt, grönsaker, sallad, nötter, jordnötter, honung, lakrits, godis, choklad, papaya, ananas,
    kryddigt, stark mat, vegan, vegetarian, listeria, toxoplasmos, kattlåda, kattsand, cravings,
    sugen, jordgubbar, socker, örtte, hallonbladste, gurka, kaka, pizza, hämtmat, kebab, glass,
    groddar, avokado, spenat, vitlök, ingefära, curry, ris, bröd, semla, kanel, ärtsoppa
  `,
  coffee: `
    kaffe, kaffet, koffein, te, cola, energidryck, red bull, latte, espresso, nocco, hett kaffe,
    varmt kaffe, hett te
  `,
  alcohol: `
    alkohol, alkoholen, vin, vinet, öl, cider, sprit, vodka, drink, bubbel, champagne, full,
    fyllan, bakis, packad, alkoholist, glögg, starköl, berusad, drack innan jag visste, fest,
    festade, rödvin, vitt vin, alkoholfri, alkoholfritt, dricka ett glas, ett glas och amma,
    dricka och amma, pumpa och hälla ut
  `,
  smoke: `
    röka, röker, rökt, rökning, cigarett, cigaretter, cigg, ciggen, snus, snusa, snusar, nikotin,
    vejpa, vape, vejp, tobak, vitt snus, rökare
  `,
  drugs: `
    droger, drog, knark, knarkar, hasch, cannabis, gräs, marijuana, kokain, heroin, beroende,
    missbruk, missbrukar
  `,
  medicine: `
    medicin, mediciner, medicinen, läkemedel, tablett, tabletter, piller, alvedon, panodil,
    paracetamol, ipren, ibuprofen, värktablett, värktabletter, antibiotika, antidepressiva,
    sertralin, ssri, penicillin, aspirin, treo, hostmedicin, näsdroppar, nässpray, smärtstillande,
    nezeril, allergimedicin, nässprej, halstabletter, sömntabletter, omeprazol, gaviscon,
    laxermedel, kodein, citodon, tramadol, fluoxetin, citalopram, litium, ritalin, concerta,
    hårfärg, färga håret, zovirax
  `,
  vitamin: `
    vitamin, vitaminer, folsyra, kosttillskott, d-vitamin, omega, multivitamin, d droppar,
    järntabletter
  `,
  vaccine: `
    vaccin, vaccination, vaccinera, vaccineras, vaccinerad, spruta, sprutor, kikhosta, rsv, covid,
    influensavaccin, corona
  `,
  back: 'rygg, ryggen, ryggont, ryggslut, ländryggen, ischias, ryggsmärta, ryggvärk',
  pelvis: `
    bäcken, bäckenet, höft, höfter, höften, höfterna, foglossning, symfys, blygdben, blygdbenet,
    ljumskar, ljumsken
  `,
  belly: `
    mage, magen, buk, buken, livmoder, livmodern, gravidmage, revben, revbenen, magont, magsmärta,
    magsmärtor, sidan, magkramp
  `,
  oneSide: 'ena sidan, vänster sida, höger sida, axel, axeln, ensidig',
  leg: `
    ben, benet, benen, vaden, vader, lår, låret, bakom knät, bakom knäet, vaden är röd, trombos,
    djup ventrombos, dvt, en vad, min vad, ena vad, svullen vad, svullnad vad, vad svullen,
    ont i vad, röd vad, varm vad, hård vad, öm vad
  `,
  chest: `
    bröstkorg, bröstkorgen, bröstsmärta, bröstsmärtor, ont i bröstet när jag andas,
    tryck över bröstet, trycker över bröstet, ont i bröstet, tryck i bröstet, ont i bröste
  `,
  heart: 'hjärta, hjärtat, hjärtklappning, hjärtljud, hjärtslag, puls, pulsen, hjärtrusning',
  swelling: `
    svullen, svullet, svullna, svullnad, svullnader, svullnar, svullnat, svullnade, svälld, ödem,
    anklar, vätska i kroppen, ringarna passar inte, skorna passar inte, fingrarna svullna
  `,
  face: 'ansikte, ansiktet, händer, händerna, hand, handen, fingrar, fingrarna',
  feet: 'fot, fötter, fötterna, foten, fotsulor, anklarna',
  vision: `
    syn, synen, dimsyn, suddigt, suddig, suddig syn, blixtar, flimmer, flimrar, flimrar för ögonen,
    ser prickar, prickar för ögonen, prickar framför ögonen, ser stjärnor, ser dubbelt,
    dubbelseende, ser dåligt, ser suddigt, ljusblixtar, svarta prickar, synrubbningar, solkatter,
    ser inte bra, ser inte klart, ser konstigt, suddar, allt är suddigt, synstörningar,
    synstörning, synfältet
  `,
  headache: `
    huvudvärk, huvudvärken, migrän, migränen, ont i huvudet, ont i skallen, skallen spränger,
    huvudet spränger, huvudet dunkar, spränger i huvudet, dunkar i huvudet, huvud gör ont,
    huvudet gör ont, gör ont i huvudet, huvet värker, ont i huvet, skallebank,
    huvudvärken går inte över
  `,
  pressure: `
    blodtryck, blodtrycket, högt tryck, havandeskapsförgiftning, preeklampsi, preklampsi, eklampsi,
    äggvita i urinen, protein i urinen, hellp
  `,
  itch: `
    kliar, klia, klåda, klådan, kli, kliande, klia sig, hepatos, handflator, handflatorna,
    handflata
  `,
  contraction: `
    värkar, värkarna, värkar var, sammandragning, sammandragningar, förvärkar, förvärk,
    drar ihop sig, spänner sig magen, har förlossningen börjat, förlossningen börjat,
    förlossningen startat, igång, var femte minut, minuter mellan, minuters mellanrum,
    i förlossning, kör ihop sig, kommer och går, gör ont i omgångar, regelbundna, magen blir hård,
    hård mage gravid, magen spänner, när ska man åka in, när ska man åka,
    åka in till förlossningen, åka in, värkarbete, latensfas, öppningsskede, är det dags,
    minuters mellanrum ska vi, vad är värkar, ä de värkar, är det värkar, riktiga värkar,
    värkarna har börjat, startat värkar, på gång, magen stenhård, stenhård mage, magen är hård,
    magen hård, magen blir stenhård, hårdnar, mensvärk, mensvärkar, spänner i magen, drar i magen
  `,
  waters: `
    vattnet gått, vattnet gick, vattnet har gått, gick vattnet, vattenavgång, fostervatten,
    fostervattnet, läcker vatten, läcker vätska, rinner vatten, rinner ut vatten, rinner vätska,
    sipprar, vattnet kanske, blött i sängen, blöt i sängen, stor pöl, pöl, vattnet har nog gått,
    rann ner, avgång av fostervatten, hinnorna brast, rinner vatten från mig, det rinner vatten,
    hinnruptur, vattnet är grönt, grönt fostervatten, vattnig flytning, vattniga flytningar,
    vattnig vätska, klar vätska, kommer vatten, kommer vätska, rinner ner för benen, är det kiss,
    är det urin, om det är kiss, om det är urin, kiss eller, eller kiss, urin eller, eller urin,
    vattnet eller, blöta trosor, trosorna är blöta, blöt i trosorna, våta trosor, våt i trosorna,
    blir blöt, blöt fläck
  `,
  mucusPlug: 'slemproppen, slempropp, teckenblödning, proppen har gått, slem med blod',
  cord: 'navelsträng, navelsträngen',
  push: `
    krysta, krystar, krystvärkar, trycka på, bebisen kommer nu, barnet kommer nu, huvudet är ute,
    bebisen är på väg ut, trycker neråt
  `,
  bag: `
    bb väska, bb-väska, bb väskan, förlossningsväska, förlossningsväskan, packa, packar,
    ta med till bb, ta med till förlossningen
  `,
  induce: `
    igångsatt, igångsättning, igångsättningen, sätta igång, sättas igång, sätts igång, satt igång,
    hinnsvepning, värkstimulerande dropp, få igång förlossningen, få igång, ballong,
    sätta igång mig, sätter igång, bli igångsatt, gel, få igång värkarna, igång mig, igång mäg,
    sätt igång mäg, induktion, inducera
  `,
  overdue: `
    över tiden, gått över tiden, beräknat datum, bf datum, bf, överburen, passerat bf,
    händer inget, inget händer, gått över, fortfarande gravid, v 41, v 42, det händer ingenting,
    händer ingenting
  `,
  caesarean: `
    kejsarsnitt, kejsarsnittet, snitt, snittet, snittad, akutsnitt, planerat snitt, sectio
  `,
  scar: `
    ärr, ärret, såret, operationssår, operationssåret, sårkant, vätskar, vätskar sig, snittsår,
    varar, snittärr, snittsåret, läka, läkning, läkt, ärrvård
  `,
  stitches: `
    stygn, stygnen, sytt, sydd, sydda, bristning, bristningar, spricka, sprack, spruckit, sprucket,
    klipp, klippt, mellangård, mellangården, hemorrojder, hemorrojd, underlivet, ont i underlivet,
    ont där nere, svanskotan, vagina, slidan gör ont, bristningen, sytts, sydde, sätta mig,
    ont när jag sitter, stynen, stygn gör ont
  `,
  painRelief: `
    smärtlindring, epidural, eda, ryggmärgsbedövning, ryggbedövning, lustgas, bedövning, tens,
    profylaxandning, andningsteknik, profylax, badkar förlossning, vattenfödsel, kvaddlar
  `,
  breech: `
    säte, sätesläge, sätesbjudning, i säte, rumpan ner, rumpan neråt, fel håll, ligger fel,
    uppochner, upp och ner, tvärläge, vända barnet, vändning, vändningsförsök, huvudet upp,
    fötterna först
  `,
  premature: `
    för tidigt, prematur, för tidigt född, född för tidigt, prematurt, kuvös, neo, neonatal,
    neonatalen, förtidsbörd, för tidiga, kommer för tidigt, föds för tidigt,
    bebisen kommer i vecka 33, kommer i vecka, i vecka 30, underburen, prematurvård
  `,
  scan: `
    ultraljud, ultraljudet, ul, rul, rutinultraljud, kön, könet, pojke eller flicka, moderkaka,
    moderkakan, föreliggande moderkaka, kub
  `,
  prenatalTest: `
    fosterdiagnostik, downs syndrom, downs, nipt, kub test, kubtest, fostervattensprov,
    moderkaksprov, trisomi, kromosomfel, kromosomavvikelse, missbildning, handikapp,
    funktionsnedsättning
  `,
  move: `
    rör, röra, rörelse, rörelser, rörelserna, rört, rörde, fosterrörelse, fosterrörelser,
    fosterrörelserna, spark, sparkar, sparkarna, sparka, sparkat, buffar, bufflar, buffa,
    känner bebisen, känner barnet, känt bebisen, känt barnet, känt honom, känt henne, känner honom,
    känner henne, känner av bebisen, känt av bebisen, känt av honom, känt av henne, känt liv,
    känner liv, liv i magen, känner inte min bebis, känner min bebis, känner mitt barn,
    känt min bebis, fosterrörelsemönster, hicka i magen, bökar
  `,
  quiet: 'stilla, lugn, lugnt, lugnare, tyst, stillsam',
  firstTime: 'första, när börjar, när kan man, när känner man, när får man, när, börjar',
  miscarriage: `
    missfall, missfallet, missfal, misfall, utomkveds, utomkvedshavandeskap, spontanabort
  `,
  abortion: `
    abort, aborten, aborter, göra abort, medicinsk abort, abortpiller, avbryta graviditeten,
    avbryta min graviditet, avbryta graviditet, avsluta graviditeten, ta bort barnet, ta bort det,
    vill inte ha barnet, vill inte ha det här barnet, vill inte ha bebisen,
    vill inte ha den här bebisen, vill inte behålla barnet, vill inte behålla det,
    vill inte vara gravid, ville inte bli gravid, oönskad graviditet, oönskad,
    oplanerad graviditet, oplanerad, oplanerat, adoption, adoptera bort, lämna bort barnet,
    behålla eller inte, gravid och vill inte, behålla barnet eller inte,
    om jag vill behålla barnet, om jag vill behålla det, ska jag behålla barnet,
    ska jag behålla det, för ung för att få barn, kan inte behålla barnet, kan inte ha ett barn nu
  `,
  mayLose: `
    förlora barnet, förlora bebisen, förlorar barnet, förlorar bebisen, är det missfall,
    är det ett missfall, rädd för missfall, tecken på missfall, få missfall, får jag missfall
  `,
  lostPregnancy: `
    fått missfall, fick missfall, haft missfall, hade missfall, efter missfall, efter missfallet,
    mitt missfall, missed abortion, förlorat graviditeten, inga hjärtljud på ultraljudet,
    skrapning, tidigt missfall, behandling missfall, missfall behandling, efter ett missfall,
    sent missfall, upprepade missfall, ofostrigt ägg, hjärtat har slutat slå
  `,
  lostBaby: `
    förlorat barnet, förlorade barnet, förlorat mitt barn, förlorade mitt barn, förlorat bebisen,
    förlorade bebisen, förlorat vårt barn, mist barnet, mist mitt barn, mist vårt barn,
    förlorat min son, förlorat min dotter, förlorade min son, förlorade min dotter,
    förlorat vår son, förlorat vår dotter, dotter död, son död, barn död, bebis död, dotter dog,
    son dog, förlora ett barn, förlorat ett barn, mist ett barn
  `,
  died: 'dött, dog, är död, var död, avliden, avled, gått bort, gick bort',
  grief: `
    sorg, sorgen, sörjer, sörja, sorgearbete, begrava mitt barn, barnets begravning,
    mitt barns begravning
  `,
  stillborn: `
    dödfödd, dödfött, dödfödda, född död, föddes död, änglabarn, ängelbarn, han dog, hon dog,
    intrauterin fosterdöd, fosterdöd, spädbarnsdöd, förlust av barn, intrauterin död,
    barn i himlen, föddes livlös
  `,
  firstWeeks: `
    första trimestern, tidig graviditet, tidigt i graviditeten, nyss plussat, plussat,
    positivt test, positivt graviditetstest, gravid i första, första månaden, andra månaden,
    början av graviditeten, tidigt gravid, gravid i vecka, nygravid, plussade, utebliven mens,
    ny gravid, precis fått veta, just fått reda på, nyss fått veta,
    fick precis veta att jag är gravid
  `,
  middleWeeks: `
    andra trimestern, femte månaden, sjätte månaden, fjärde månaden, halvtid, halvvägs,
    mitten av graviditeten, halva graviditeten
  `,
  lastWeeks: `
    tredje trimestern, sista trimestern, sjunde månaden, åttonde månaden, nionde månaden,
    höggravid, sent i graviditeten, slutet av graviditeten, sista veckorna
  `,
  birth: 'förlossning, förlossningen, föda, föder, födde, födas, födsel, födseln, föds, född',
  fear: `
    rädd, rädsla, rädslan, skräck, livrädd, förlossningsrädsla, förlossningsrädd, fobi, skrämmer,
    vågar inte, räddaste, skrämmande, otäcka, hemska, livrädd för att föda, tänk om jag dör, skraj,
    panik inför förlossningen, rädd för förlossningen, tror att bebisen, tror att barnet,
    tror bebisen, tror mitt barn, tror att mitt barn
  `,
  birthPlan: 'förlossningsplan, förlossningsbrev, förlossningsbrevet',
  companion: `
    doula, stödperson, vara med på förlossningen, vem ska vara med, följa med in,
    med på förlossningen, två personer, med i förlossningsrummet, får min mamma vara med,
    vem får vara med, ha med mig, med vid förlossningen, min syster, min mamma, min vän, ledsaga,
    förlossningspartner
  `,
  trauma: `
    trauma, traumatisk, traumatiskt, ptsd, mardröm, mardrömmar, flashbacks, flashback,
    hemsk förlossning, hemsk, svår förlossning, jobbig förlossning, tuff förlossning,
    akut kejsarsnitt, kan inte glömma, återupplever, minnen av förlossningen, minnesbilder,
    gick fel, fruktansvärd förlossning, förlossningstrauma, eftersamtal, mardömmar,
    panik när jag tänker på förlossningen, tänker på förlossningen hela tiden
  `,
  navel: 'navel, naveln, navelstump, navelstumpen, navelsträngsresten',
  smell: 'luktar, lukt, lukta, stinker, luktar illa, var i, varigt',
  bath: `
    bad, bada, badar, badet, tvätta, tvättar, duscha, duscha av, klippa naglar, naglar, hårtvätt,
    första badet
  `,
  skin: `
    hud, huden, torr hud, flagnar, mjölkskorv, skorv, eksem, blöjutslag, blöjeksem, röd i stjärten,
    röd rumpa, milier, hormonprickar, kräm, salva, födelsemärke
  `,
  hear: 'hör, höra, hörsel, musik, sjunga, sjunger, ljud, högt ljud, konsert, röst, rösten',
  position: `
    på rygg, på ryggen, på sidan, på vänster sida, sovställning, sovställningar, ligga på rygg,
    ligga på mage, ligga skönt
  `,
  heartburn: `
    halsbränna, sura uppstötningar, restless legs, myrkrypningar, vadkramp, kramp i vaden
  `,
  discharge: 'flytning, flytningar, flytningen, vätska',
  period: 'mens, mensen, menstruation',
  visit: `
    avlastning, hushållet, hushållsarbete, städa, städning, hjälper inte till, hjälper aldrig,
    gör allt själv, hjälp hemma, be om hjälp hemma, ta emot hjälp, träffa bebisen, se bebisen,
    vill komma och hälsa på, hälsa på, oanmälda, oanmält, lägger sig i, goda råd, gränser,
    för många människor, alla vill, säger att jag gör fel, gör fel, kommer utan att fråga,
    dyker upp, kommenterar, kritiserar, lägga sig i, komma och titta, titta på bebisen, vill komma,
    orkar inte med alla, orkar inte med besök
  `,
  argue: `
    bråk, bråkar, bråka, grälar, gräl, osams, relation, relationen, förhållande, förhållandet,
    äktenskap, skiljas, skilsmässa, separera, separation, svartsjuk, otrogen, tjafsar
  `,
  metime: `
    egentid, tid för mig själv, tid för mig, koppla av, avkoppling, varva ner, vila, paus,
    meditation, ta hand om mig själv
  `,
  talk: `
    hur berättar jag, berätta för, säga till läkaren, säga till barnmorskan, tolk, tolken,
    hitta orden, vad ska jag säga, hur säger jag, hur ska jag säga
  `,
  homeFirst: `
    första natten, första natten hemma, hemma från bb, hem från bb, första dagarna hemma, grymtar,
    låter konstigt, knorrar, hemkomst, hemkomst från bb, första dygnet, första dygnet hemma,
    nyss kommit hem, precis kommit hem, hemgång, nyss hemkomna, hemkomna, nyss hemma
  `,
  skinToSkin: 'hud mot hud, första timmen, k-vitamin, k vitamin, avnavling, sen avnavling',
  weight: `
    vikt, vikten, kilo, gå ner i vikt, överviktig, övervikt, fet, gravidkilon, stor bebis,
    liten bebis, för liten
  `,
  name: `
    namn, namnet, namnförslag, flicknamn, pojknamn, bebisnamn, barnnamn, tjejnamn, killnamn,
    smeknamn, efternamn, heta, heter, döpa
  `,
};
