/**
 * English words and phrases, by what they mean: each language has such a list, with the same keys.
 * Words that say nothing about a subject stand below `silent`. An article that nobody finds by her
 * own words lacks a word here, or a meaning among its keywords. A new meaning that is a sign of
 * danger belongs in `dangers.ts` too: else it counts no more than any other.
 */
export const en = {
  silent: `
    a, am, an, and, any, are, at, be, but, by, can, could, did, do, does, for, from, get, got, had,
    has, have, he, her, him, his, how, i, if, in, into, is, it, its, just, me, mine, my, of, on,
    or, our, she, should, so, that, the, their, them, there, they, this, to, too, up, us, very,
    want, was, we, were, what, when, where, which, who, why, will, with, would, you, your, yes,
    please, really, im, ive, hes, shes, whats, dangerous, normal, been, while, today, yesterday,
    tonight, now, since, also, still, again, more, most, much, many, some, something, anything,
    thing, things, someone, about, after, before, during, because, bc, cause, then, than, long,
    often, always, all, time, every, whole, lot, only, even, think, know, feel, feeling, feels,
    like, going, go, goes, went, make, makes, made, take, taking, took, give, need, needs, needed,
    keep, keeps, kept, seem, seems, look, looks, looking, tell, say, said, ok, okay, safe, bad,
    good, right, wrong, best, way, high, low, old, new, big, small, little, last, few, couple, hi,
    hello, pls, plz, thanks, thank, sorry, idk, lol, omg, one, two, three, four, five, six, seven,
    eight, nine, ten, u, ur, r, n, w, gonna, gotta, wanna, id, ill, youre, theyre, off, out, over,
    under, around, here, until, between, both, same, other, another, together, anymore, thirty,
    twenty, else, already, yet, sometimes, once, twice, suddenly, normally, usually, stuff,
    getting, able, maybe, sure, ask, asking, find, found, use, used, using, try, trying, tried,
    put, come, came, coming, gets, kind, sort, per, each, via, regarding, related, sign, signs,
    symptom, symptoms, meaning, causes
  `,
  week: 'week, weeks, wk, wks, w',
  degree: 'degree, degrees, celsius, fahrenheit, c, f',
  measure: `
    day, days, month, months, year, years, hour, hours, minute, minutes, min, kg, kilo, kilos, cm,
    ml, mg, pounds, lbs, euro, percent
  `,
  i: 'i, im, ive, id, ill, me, myself, mum, mother, mama, mommy, i’m, im not, meself, mi, mum of',
  not: `
    not, no, none, never, nothing, without, isnt, aint, arent, wasnt, werent, dont, doesnt, didnt,
    havent, hasnt, hadnt, cant, cannot, couldnt, wont, wouldnt, shouldnt, unable, stop, stopped,
    quit, refuse, refuses, refusing, barely, hardly, less, fewer, reduced, decreased, decrease,
    lack, trouble, difficulty, struggling, struggles, struggle, slowed, no longer, breathless,
    suffocating, cannae, dinnae, willnae, disnae, naw, nae, wouldnae, didnae, canny, dont know if,
    absence, loss of, poor, inability, nowt, neither
  `,
  baby: `
    baby, babies, babys, bub, bubba, bubs, newborn, infant, child, children, kid, toddler, son,
    daughter, boy, girl, little one, lo, twins, week old, weeks old, month old, months old,
    day old, bairn, wean, wee one, wee man, little un, littlun, little ones, foal, infants,
    neonate, neonatal, neonates, bubby, babe, lad, lass, wee lad, wee lass, nipper, tot, youngest,
    i think my baby, i think the baby, i think baby, think my baby
  `,
  pregnant: `
    pregnant, pregnancy, preggo, preggers, prego, expecting, trimester, antenatal, prenatal,
    in my belly, in my tummy, in the womb, weeks along, unborn, mum to be, fetal, foetal, fetus,
    foetus, inside me
  `,
  afterBirth: `
    postpartum, postnatal, pp, after birth, after the birth, after giving birth, after delivery,
    after labour, after baby, gave birth, given birth, had my baby, had a baby, since the birth,
    since giving birth, since baby was born, weeks after, days after, had a c section,
    had a section, had a csection, had my c section, baby two weeks ago, days ago i had,
    weeks ago i had, just gave birth, post c section, since my section, since my csection,
    following birth, following delivery, following childbirth, since delivery, since labour,
    postop, puerperal, puerperium, fourth trimester, 4th trimester, newly delivered,
    hair falling out, hair loss, losing hair
  `,
  partner: `
    partner, husband, hubby, boyfriend, bf, fiance, ex, dad, father, wife, girlfriend, spouse,
    baby daddy, man, ma man, fella, bloke, old man, hubs, baby father, babys dad, other half, oh,
    missus, common law, husband kicked, partner kicked, boyfriend kicked
  `,
  family: 'family, relatives, in law, in laws, mil, visitor, grandma, grandmother, parents, guests',
  friend: 'friend, neighbour, neighbor',
  breathe: `
    breathe, breathing, breath, breaths, air, oxygen, gasping, gasp, wheezing, wheeze, panting,
    breathless, sucking in, ribs sucking in, chest sucking in, nostrils, flaring, fast breathing,
    snoring, stops breathing, rattling, croup, bluish, apnoea, apnea, breathlessness, dyspnoea,
    dyspnea, respiratory, respiration, breathin, breaths fast, laboured breathing
  `,
  choke: `
    choke, choking, choked, suffocating, suffocate, gagging, gag, stuck in throat,
    stuck in his throat, stuck in her throat, stuck in my babys throat, something in his throat,
    cant swallow, choking on
  `,
  seizure: `
    seizure, seizures, convulsion, convulsing, twitching, twitch, jerking, jerky, spasm, epileptic,
    eyes rolled, eyes rolling, having a fit, had a fit, fits, fit, fitting, febrile convulsion,
    febrile seizure, infantile spasms
  `,
  blue: 'blue, purple, grey, gray, pale, white as a sheet, cyanosis, cyanotic, dusky, mottled',
  lips: 'lips, lip, tongue, mouth',
  wake: 'wake, waking, woken, woke, awake, rouse, respond, responding, responsive, react, reacting',
  limp: `
    limp, floppy, lifeless, unconscious, unresponsive, listless, lethargic, drowsy, passed out,
    looks dead, seems dead, rag doll, hypotonia, hypotonic, lethargy, unrousable,
    sleepy and wont feed, wont stir, out of it, zoned out, too sleepy to feed, too sleepy to eat,
    too sleepy to drink, too tired to feed, too sleepy, sleeps all day, sleeping all day,
    wont wake up, hard to wake
  `,
  faint: `
    faint, fainted, fainting, dizzy, dizziness, lightheaded, light headed, collapsed, collapse,
    woozy, blacked out, passing out
  `,
  fever: `
    fever, feverish, temperature, temp, febrile, burning up, shivers, shivering, chills, flu,
    running a temp, running a temperature, high temp, hot to touch, hot to the touch, sweating,
    pyrexia, hyperthermia, boiling hot, roasting hot
  `,
  hot: 'hot, warm, boiling, roasting, overheated',
  cold: 'cold, chilly, freezing, hypothermia',
  fall: `
    fall, fell, fallen, falling, drop, dropped, dropping, rolled off, roll off, tripped, trip,
    slipped, tumbled, tumble, off the bed, off the couch, off the sofa, out of bed, out of the cot,
    from the bed, down the stairs, off the changing table, slid off, toppled
  `,
  hit: `
    hit, hits, hitting, beat, beats, beating, beaten, punch, punched, punches, slap, slapped,
    slaps, pushed me, pushes me, pushed, shoved, shoves, kicked me, kicks me in, struck, knock,
    knocked, bumped, bang, banged, smacked, blow to, husband kicked, partner kicked,
    boyfriend kicked, he kicked me, kicked in the stomach, kicked in the belly,
    kicked in the tummy, kicked in my stomach, kicked in my belly, kicked in my tummy, elbowed,
    headbutted, smacks, hurt by my husband, kneed, knee in the belly, knee in my belly,
    elbow in the belly, headbutt, whacked, thumped
  `,
  head: 'head, skull',
  accident: 'accident, crash, crashed, collision, car wreck, rear ended, run over',
  burn: `
    burn, burnt, burned, burns, scald, scalded, hot tea, hot coffee, hot water, boiling water,
    hot soup, spilled, spilt, stove, iron burn, kettle, hair straighteners, straightener, radiator,
    oven, candle, blistered
  `,
  swallow: `
    swallow, swallowed, swallowing, ingested, put in his mouth, put in her mouth, drank bleach,
    ate a, ate something, eaten something, eaten, put something in mouth, chewed, drank, licked,
    got into
  `,
  poison: `
    poison, poisoned, poisoning, poisonous, toxic, bleach, detergent, washing powder, cleaner,
    chemical, soap, battery, batteries, magnet, coin, marble, bead, button, crayon, lego, stone,
    leaf, plant, berries, perfume, nail varnish, nail polish, paint, glue, toothpaste, shampoo,
    cigarette butt, weed gummy, edible, tide pod, dishwasher tablet
  `,
  overdose: 'overdose, overdosed, too many pills, too many tablets',
  shake: 'shake, shook, shaken, shaking, shakes',
  vomit: `
    vomit, vomiting, vomits, vomited, throw up, throwing up, threw up, thrown up, puke, puking,
    spit up, spitting up, being sick, been sick, keep anything down, keep food down,
    keep water down, spew, spewed, hurling, vom, chucking up, chunder
  `,
  nausea: `
    nausea, nauseous, queasy, morning sickness, hyperemesis, feel sick, feeling sick, hg, retching,
    boak, boaking, heaving, gagging all day, cant stand the smell, off my food, spewing,
    cant keep water down, hyperemesis gravidarum, emesis
  `,
  ill: `
    ill, sick, unwell, poorly, infection, virus, under the weather, meningitis, sepsis, allergic,
    allergy, cold, runny nose, cough, ear infection, chickenpox, not himself, not herself,
    not right, off colour, septic, discharge smells, infected, infections, dehydration, dehydrated,
    sunken, soft spot, fontanelle
  `,
  green: 'green',
  poo: `
    poo, poop, pooping, poops, pooing, stool, stools, faeces, feces, shit, crap, bowel, number two,
    meconium, mustard, seedy, tarry, black poo, bowel movement, bowel movements
  `,
  diarrhoea: `
    diarrhoea, diarrhea, diarrhoeah, diarrea, diarreah, the runs, watery poo, watery poop,
    loose stools
  `,
  constipation: `
    constipation, constipated, cant poo, cant poop, havent pooped, strain, afraid to poo,
    scared to poo, first poo, havent been to the toilet
  `,
  pee: `
    pee, peeing, peed, pees, wee, weeing, urine, urinate, urinating, piss, bladder, toilet, uti,
    cystitis, no wet nappies, wet nappies, wet diapers, dry nappy, dry nappies, dry diaper,
    pee muscle, micturition, burns when i pee, burning when i pee, burns when i wee,
    stings when i pee, stings when i wee, hurts to pee, hurts when i pee, painful to pee
  `,
  nappy: 'nappy, nappies, diaper, diapers, pampers',
  blood: `
    blood, bleed, bleeding, bleeds, bled, bloody, haemorrhage, hemorrhage, haemorrhaging,
    hemorrhaging, spotting, when i wipe, brown discharge, pink discharge, spottin, bleedin,
    blood clots, brown blood, pink blood, red blood, stained, staining, blood in my knickers,
    blood in my pants, blood on toilet paper, vaginal bleeding, postpartum haemorrhage,
    pv bleeding, show of blood, bleeding again, bleeding started again
  `,
  lochia: 'lochia',
  clot: 'clot, clots, lump of blood, lumps of blood, embolism',
  heavy: 'heavy, heavily, a lot, lots, loads, pouring, flooding, very much, wont stop, so much',
  pad: 'pad, pads, soaking through, soaked through, sanitary towel, gushing',
  rash: `
    rash, rashes, spots, spot, spotty, dots, pimples, blister, blisters, hives, bumps, sores,
    marks, purple marks, bruise like, patches, red patches, measles
  `,
  fade: 'fade, fades, fading, go away, going away, gone away, disappear, disappears, blanch',
  yellow: 'yellow, yellowish, jaundice, jaundiced, orange skin',
  cry: `
    cry, crying, cries, cried, scream, screaming, screams, screamed, wail, wailing, sobbing, sob,
    tears, weepy, fussy, inconsolable, settle, crying all the time, cry all the time,
    crying all day, cry all day, keep crying, cant stop crying, always crying,
    crying for no reason, crying every day, cry every day, crying constantly,
    crying over everything, cry over everything, cry at everything, burst into tears
  `,
  colic: 'colic, colicky, gassy, gas, wind, windy, reflux, burp, burping',
  sleep: `
    sleep, sleeping, sleeps, slept, asleep, nap, naps, napping, insomnia, sleepless, wont sleep,
    wont settle, wakes up, put down, bedtime, night waking, fall asleep, fell asleep, falls asleep,
    falling asleep, keeps me awake, keep me awake, lie awake, comfy in bed, comfortable in bed,
    toss and turn, tossing and turning
  `,
  night: 'night, nights, nighttime, overnight, 3am, 3 am, 2am, 4am',
  feed: `
    feed, feeding, feeds, fed, latch, latching, suck, sucking, suckle, nurse, nursing,
    drinking milk, take the bottle, taking milk, take milk, taking a bottle, cluster, wont eat,
    sleepy at the breast, fall asleep at the breast, wants to feed all the time, take his bottle,
    take her bottle, no take his bottle
  `,
  eat: 'eat, eating, eats, ate, eaten, food, foods, diet, meal, snack, hungry, appetite',
  drink: 'drink, drinking, drinks, drank',
  milk: 'milk, supply, colostrum',
  breastfeed: `
    breastfeed, breastfeeding, breast feed, breast feeding, breastfed, breastfeeds, nursing mother,
    latching pain, weaning, wean off, stop nursing, drink while breastfeeding,
    drink when breastfeeding, drink and breastfeed, drink while nursing, drink if breastfeeding,
    drink if i breastfeed, drink when i breastfeed, drinking while breastfeeding,
    drinking and breastfeeding, pump and dump
  `,
  breast: 'breast, breasts, boob, boobs, tit, tits, chest milk',
  nipple: 'nipple, nipples',
  bottle: `
    bottle, bottles, formula, sterilise, sterilize, similac, aptamil, powder milk, powdered milk,
    sterilising, steriliser, sterelise, sterilizing, top up feeds, combi feed, combination feeding,
    mixed feeding
  `,
  pump: 'pump, pumping, express, expressing, expressed',
  enough: `
    enough, sufficient, too little, weight gain, gaining weight, gain weight, putting on weight,
    losing weight, still hungry, always hungry, how often, how many times, how much milk
  `,
  lump: 'lump, lumps, hard spot, hard, clogged duct, blocked duct, mastitis, engorged, engorgement',
  crack: 'crack, cracked, cracks, raw, sore nipples, thrush',
  pain: `
    pain, pains, painful, hurt, hurts, hurting, ache, aches, aching, sore, agony, stabbing, tender,
    cramp, cramps, cramping, burns when i pee, burning when i pee, burns when i wee,
    stings when i pee, stings when i wee, hurts to pee, hurts when i pee, painful to pee, backache,
    bellyache, stomachache
  `,
  harm: `
    harm, harming, hurt, hurting, injure, hurt my baby, do something to my baby, do something bad
  `,
  die: `
    die, kill, killing, suicide, suicidal, suicid, sewerside, end my life, end it all, end it,
    take my life, not be here, be here anymore, want to be here, live anymore, want to live,
    better off without me, unalive, kms, jump off, disappear forever, want to disappear,
    wanna disappear, slit my wrists, cut myself, cutting myself, self harm, selfharm,
    ending my life, ending it, end everything, finish my life, finish with life, hate my life,
    no reason to live, no point, no point anymore, whats the point, sleep forever, jump, bridge,
    hang myself, cut my wrists, kill herself, live, top myself, top meself, tired of being alive,
    tired of life, tired of living, end meself, do away with myself, off myself, neck myself,
    not exist, stop existing, wish i was dead, wish i wasnt here, wish i didnt wake up, be dead,
    better if i was gone, better if i wasnt here, wanna die, wannadie, suicidal ideation,
    wish i wouldnt wake up, dont want to wake up
  `,
  dying: 'dying, dies, is dead, going to die, about to die, near death',
  giveUp: `
    cant go on, cant cope, cant do this, cant do this anymore, cant take it, cant take this,
    give up, giving up, losing it, breaking point, had enough, at the end, lose my mind,
    losing my mind, cant do it, cant do it anymore, cant handle, cant handle it, at my limit,
    at breaking point, falling apart, breaking down, broken, so done, im done, go on like this,
    cant go on like this, cannae go on
  `,
  help: 'help, crisis, hotline, helpline, someone to talk to, talk to someone',
  emergency: `
    emergency, ambulance, 911, 999, 112, first aid, cpr, a and e, hospital now, er, no pulse,
    heart stopped
  `,
  thoughts: `
    thoughts, thought, intrusive, imagine, imagining, picture myself, images in my head, visions,
    urges, urge, ocd, thinking about, keep thinking, cant stop thinking, images of, obsessive,
    compulsive, checking, keep checking, bad dreams about, picture in my head, pictures in my head,
    images, image in my head, scary picture, flashes in my head, am i crazy, going crazy,
    going mad, am i mad
  `,
  voices: `
    voices, hallucinating, hallucinations, paranoid, psychosis, seeing things, hearing things,
    possessed
  `,
  knife: `
    knife, knives, scissors, stairs, window, balcony, throwing, throw, smother, smothering, drown,
    drowning, dropping her, dropping him
  `,
  sad: `
    sad, sadness, depression, depressed, ppd, pnd, low mood, feeling low, feel low, down,
    baby blues, empty, numb inside, hopeless, worthless, miserable, feel nothing, no joy,
    dont enjoy, guilty, failure, bad mother, terrible mother, bad mum, unhappy, feel like crying,
    flat, cry for no reason, cant be happy, not happy, not enjoying, hate being a mum,
    hate being a mother, not myself, dont feel like myself, low, lost myself, miss my old life,
    crying all the time, cry all the time, crying all day, cry all day, keep crying,
    cant stop crying, always crying, crying for no reason, crying every day, cry every day,
    crying constantly, crying over everything, cry over everything, cry at everything,
    burst into tears
  `,
  anxiety: `
    anxiety, anxious, panic, panicking, panic attack, worry, worried, worrying, ppa,
    racing thoughts, on edge, overwhelmed, scared something will happen, cant relax,
    cant stop worrying, heart races, dread, constantly worried, nervous, stressed, stress
  `,
  love: `
    love, bond, bonding, attached, connection, connect, regret, hate my baby, dont want my baby,
    dont like my baby, dont feel anything for, dont feel connected, feels like a stranger,
    dont love, dont want this baby, dont want the baby
  `,
  violence: `
    violence, violent, abuse, abused, abusive, abuser, domestic, afraid of him, scared of him,
    scared of my husband, afraid of my husband, scared of my partner, afraid of my partner,
    threatens, threatened, threatening, strangled, strangles, strangle, chokes me, choked me,
    choking me, hands around my throat, hands round my throat, locks me, wont let me leave,
    stalking, shelter, refuge, escape, police, he gets angry, yells at me, shouts at me,
    screams at me, smashes, throws things, threw at me, throws at me, throwing things,
    screaming at me, yelling at me, shouting at me, punches walls, punching walls, punched a wall,
    temper, grabs me, grabbed me, pulls my hair, spits at me, spat at me, not safe at home, unsafe,
    bruises, bruise, threatens to kill me, gun, scared to go home, controls me, hurts me,
    hurt me physically, gets violent, gets physical, toxic relationship, restraining order,
    throws stuff, leathers me, leathering, batters me, battered, knocks me about, lays hands on me,
    laid hands on me, raises his hand, raised his hand, lifts his hand, checks where i am,
    tracks my phone, tracks me, follows me, wont let me see my friends, wont let me see my family,
    coercive, coercive control, intimidates, intimidating, frightened of him,
    frightened of my husband, terrified of him, terrified of my husband, scared when he drinks,
    walking on eggshells, eggshells, domestic abuse, bully, bullies me, dont feel safe with him,
    feel safe with him, unsafe with him, feel unsafe, gives me a slap, threw me, throws me,
    threw me against, pinned me, held me down, what i search, what i searched, what i look up,
    what i am looking up, search history, browser history, browsing history, delete history,
    clear history, delete my history, clear my history, hide this app, hide the app, hide my phone,
    hide my searches, goes through my phone, looks at my phone, looks through my phone,
    reads my messages, sees my phone, see my phone, see my messages, checks my phone,
    checks my messages, without him knowing, without my husband knowing, he cant know,
    he cannot know, he mustnt know, he must not see, he cant see this, husband see this,
    leave no trace, husband kicked, partner kicked, boyfriend kicked, incognito, private mode,
    private browsing, private tab, him to find out, husband to find out, partner to find out,
    he finds out, find out i looked, find out what i read, what i read, him to see, husband to see,
    him to know i, see what i read, see what i look at, see what i looked at
  `,
  rape: `
    rape, raped, rapes, forces me, forced me, forced to have sex, forces me to have sex,
    made me have sex, against my will, sexual assault, sexually assaulted, molested, wont take no,
    when i say no, even when i say no, doesnt take no, makes me have sex, pressures me into sex
  `,
  control: `
    control, controls, controlling, allowance, takes my money, takes all my money,
    wont give me money, gives me no money, ask him for money, checks my receipts, wont let me work,
    wont let me have money, asks for receipts, gives me pocket money, have to ask for money,
    hides money, took my card, took my bank card, own account, money for shopping
  `,
  money: `
    money, cash, bank, account, savings, save, pension, debt, debts, broke, afford, finances,
    financial, income, wages, rent, bills, cant afford, cant pay, no money, electricity, food bank,
    poor, savings of my own, stay at home mum
  `,
  benefit: 'benefit, benefits, allowance, grant, voucher, welfare, child support',
  leave: 'maternity leave, parental leave, paternity leave, mat leave, maternity pay, time off',
  work: `
    work, working, job, boss, employer, fired, sacked, dismissed, office, night shift, contract,
    career, sack, sack me, laid off, let me go, get rid of me, lose my job, lost my job, hr,
    interview, redundancy, redundant, workplace, manager, supervisor
  `,
  buy: `
    buy, buying, cost, costs, expensive, cheap, need for a baby, shopping list, second hand,
    secondhand, layette, essentials, clothes
  `,
  pram: 'pram, stroller, buggy, pushchair, sling, carrier',
  cot: `
    cot, crib, bassinet, cradle, moses basket, mattress, pillow, blanket, swaddle, swaddling,
    sleeping bag, bed
  `,
  coSleep: `
    cosleep, cosleeping, co sleeping, co sleep, bedsharing, bed sharing, in my bed, in our bed,
    same bed, on my chest, on the sofa, sleep next to me, sleeps next to me, sleep in bed with us,
    fell asleep with baby, fell asleep holding
  `,
  sids: 'sids, cot death, crib death, sudden infant death, sudden death',
  carSeat: 'car seat, carseat',
  dummy: 'dummy, dummies, pacifier, pacifiers, soother, binky, paci',
  alone: `
    alone, lonely, loneliness, single, on my own, by myself, isolated, no friends, father left,
    he left, he left me, nobody, nobody to help, no family, no support, no one to talk to,
    walked out, doesnt want the baby, wants nothing to do, left me
  `,
  sex: 'sex, intercourse, sexual, make love, intimate, intimacy, libido, horny',
  contraception: `
    contraception, contraceptive, birth control, the pill, condom, condoms, coil, iud, implant,
    pregnant again, another baby, plan b, morning after pill, spacing
  `,
  pelvicFloor: `
    pelvic floor, kegel, kegels, kegal, pee muscle, muscles down there, muscles down below,
    pelvic muscles, pc muscles, pelvic exercises, vaginal muscles
  `,
  leak: `
    leak, leaking, leaks, leaked, incontinence, incontinent, pee myself, wet myself, pee my pants,
    peed myself, hold my pee, hold my wee, pee a little, cant hold it, cant hold my wee,
    cant hold my pee, wet my knickers, wet my pants, pants are wet, stress incontinence,
    urge incontinence, urinary incontinence, bladder weakness, weak bladder, dribble, wet knickers,
    wet underwear, wet pants, wet panties, knickers are wet, underwear is wet, underwear wet,
    panties wet, damp knickers, damp underwear, leaking and dont know, soaked pants, something wet,
    damp, dripping, drip, drips, wet patch, keeps getting wet, soggy, moist
  `,
  sneeze: 'sneeze, sneezing, cough, coughing, laugh, laughing, jump, jumping, trampoline',
  prolapse: `
    prolapse, bulge, heaviness, heavy feeling, dragging feeling, falling out,
    something coming out of my vagina, coming out of my vagina, hanging out,
    feels heavy down there, insides are falling, insides falling out, womb falling out,
    uterine prolapse, dropped womb, pressure down there, pressure in my vagina
  `,
  run: 'run, running, jog, jogging',
  exercise: `
    exercise, exercising, workout, gym, sport, sports, yoga, swim, swimming, pilates, training,
    weights, cycling, bike, active, walk, walking, hike, hiking, dance, dancing, lift, lifting,
    heavy lifting, stretch, stretching, squats, sit ups, abs
  `,
  tired: `
    tired, tiredness, exhausted, exhaustion, fatigue, fatigued, knackered, worn out, drained,
    no energy, sleepy, shattered, iron, anaemia, anemia, anaemic, anemic, so sleepy, always sleepy,
    sleepy all day, energy levels
  `,
  fish: `
    fish, sushi, salmon, tuna, shellfish, prawns, shrimp, oysters, seafood, mussels, sashimi, cod
  `,
  cheese: `
    cheese, brie, camembert, feta, mozzarella, gorgonzola, blue cheese, soft cheese, unpasteurised,
    unpasteurized, parmesan, halloumi, dairy, yoghurt, yogurt
  `,
  meat: `
    meat, steak, salami, ham, liver, pate, chicken, beef, bacon, sausage, deli meat, lunch meat,
    prosciutto, hot dog, rare
  `,
  egg: `
    egg, eggs, mayonnaise, mayo, runny eggs, raw eggs, cookie dough, tiramisu, mousse, runny yolk
  `,
  fruit: `
    fruit, vegetables, salad, papaya, pineapple, nuts, peanut, peanuts, honey, liquorice, spicy,
    sweets, chocolate, sugar, vegan, vegetarian, listeria, toxoplasmosis, cat litter, craving,
    cravings, herbal tea, raspberry leaf tea, cucumber, cake, pizza, takeaway, kebab, mcdonalds,
    ice cream, sprouts, avocado, spinach, garlic, ginger, curry, rice, bread, fish fingers
  `,
  coffee: `
    coffee, caffeine, tea, cola, coke, red bull, energy drink, latte, espresso, decaf, hot tea,
    hot coffee, hot chocolate
  `,
  alcohol: `
    alcohol, wine, beer, vodka, champagne, prosecco, cocktail, gin, whisky, drunk, got drunk,
    booze, hangover, alcoholic, drinking problem, pissed, tipsy, drank before i knew,
    got drunk before i knew, pint, pints, bottle of wine, alcohol free, few drinks,
    couple of drinks, had a drink, had drinks, drink while breastfeeding, drink when breastfeeding,
    drink and breastfeed, drink while nursing, drink if breastfeeding, drink if i breastfeed,
    drink when i breastfeed, drinking while breastfeeding, drinking and breastfeeding,
    pump and dump
  `,
  smoke: `
    smoke, smoking, smoked, cigarette, cigarettes, cigs, tobacco, vape, vaping, nicotine, fag,
    snus, smoker, passive smoking, second hand smoke, juul
  `,
  drugs: `
    drugs, weed, cannabis, marijuana, cocaine, heroin, joint, pot, thc, opioids, addicted,
    addiction
  `,
  medicine: `
    medicine, medicines, medication, meds, drug, tablet, tablets, pill, pills, prescription,
    antidepressant, antidepressants, antibiotic, antibiotics, painkiller, painkillers, ibuprofen,
    advil, nurofen, motrin, paracetamol, tylenol, panadol, aspirin, sertraline, zoloft, ssri,
    antihistamine, cold medicine, cough syrup, isotretinoin, valproate, retinol, cold and flu,
    lemsip, hayfever, antihistamines, strepsils, gaviscon, laxative, codeine, co codamol, diazepam,
    sleeping pills, sleeping tablets, fluoxetine, prozac, citalopram, lithium, hair dye,
    drugs for pain
  `,
  vitamin: `
    vitamin, vitamins, folic acid, folate, supplement, supplements, omega, prenatals,
    prenatal vitamins
  `,
  vaccine: `
    vaccine, vaccines, vaccination, vaccinated, vaccinate, jab, jabs, shots, immunisation,
    immunization, whooping cough, rsv, covid, flu shot, flu jab
  `,
  back: 'back, spine, sciatica, lower back, backache',
  pelvis: `
    pelvis, pelvic, hip, hips, spd, pubic, groin, pgp, girdle, pelvic girdle, lightning crotch,
    crotch, tail bone
  `,
  belly: `
    belly, tummy, stomach, abdomen, abdominal, bump, womb, uterus, ribs, side, lower abdomen,
    baby bump, gut
  `,
  oneSide: 'one side, one sided, left side, right side, shoulder',
  leg: `
    leg, legs, calf, calves, thigh, behind my knee, behind the knee, back of my leg,
    back of the leg, dvt, thrombosis, deep vein
  `,
  chest: `
    chest, heartburn like pain in chest, chest hurts, pain in my chest, tight chest,
    chest tightness
  `,
  heart: `
    heart, heartbeat, palpitations, pounding, heart rate, racing heart, heart racing, heart beat,
    heart beats, heart beating
  `,
  swelling: `
    swelling, swollen, swell, swells, puffy, puffed, bloated, ankles, oedema, edema, swolen,
    ballooned, ballooning, rings dont fit, shoes dont fit
  `,
  face: 'face, hands, fingers, hand',
  feet: 'feet, foot, ankle',
  vision: `
    vision, blurry, blurred, flashes, flashing, sparkles, see spots, seeing spots, seeing stars,
    see stars, floaters, zigzag, flickering, black spots, flashing lights, cant see, double vision,
    spots before, spots in front, everythings gone blurry, gone blurry, seeing double,
    visual disturbance, visual disturbances, eyesight, vision loss, zigzags
  `,
  headache: `
    headache, headaches, migraine, migraines, head hurts, head hurt, head is killing,
    head is pounding, head pounding, head pain, pounding head, splitting head, pain in my head,
    sore head, heads killing me, heads pounding, banging head, thumping head, heads banging,
    head is banging, head banging, banging headache, heid, sore heid, hedake, cephalgia
  `,
  pressure: `
    blood pressure, bp, hypertension, preeclampsia, pre eclampsia, eclampsia, preclampsia,
    preeclamsia, toxemia, hellp, protein in urine
  `,
  itch: 'itch, itching, itchy, itches, scratching, scratch, cholestasis, palms, soles',
  contraction: `
    contraction, contractions, braxton hicks, tightening, tightenings, am i in labour,
    am i in labor, labor started, labour started, minutes apart, every 5 minutes,
    every five minutes, every 10 minutes, pains coming, false labour, false labor, signs of labour,
    signs of labor, tightens, pains that come and go, pains come and go, come and go,
    regular pains, belly goes hard, belly going hard, tummy goes hard, tummy tightening,
    belly tightening, period type pains, period pains at term, should i go to the hospital,
    when to go to hospital, when to go in, labour pains, labor pains, baby coming, true labour,
    true labor, onset of labour, onset of labor, early signs, in labour now, is it time,
    is this it, braxton, false alarm, contracting, how do i know if im in labour,
    how do i know if im in labor, know if im in labour, know if its labour, baby want come out,
    baby wants to come out, baby coming out, tensing, tenses, tensing up, tenses up, goes tight,
    gets tight, bump rock hard, belly rock hard, tummy rock hard, stomach rock hard,
    bump goes hard, bump going hard, bump gets hard, stomach goes hard, stomach gets hard,
    belly gets hard, tummy gets hard, period pains, period cramps, period like pains,
    period like cramps
  `,
  waters: `
    waters, water broke, water broken, waters broke, water breaking, leaking fluid, leaking water,
    amniotic, gush of water, gush of fluid, trickle, fluid leaking, leaking down there,
    waters went, waters gone, waters have gone, waters have broken, waters breaking,
    soaked the bed, wet the bed, soaked my trousers, gush, puddle, membranes, membrane rupture,
    rupture of membranes, ruptured membranes, prom, broke my waters, amniotic fluid leak,
    watery stuff, watery discharge, watery fluid, watery liquid, watery leak, clear fluid,
    clear liquid, water coming out, fluid coming out, liquid coming out, water leaking,
    water running down, is it pee, is it wee, is it urine, is this pee, is this wee, if its pee,
    if its wee, if its urine, if it is pee, if it is wee, sure if pee, sure if wee, or pee, or wee,
    or urine, pee or, wee or, urine or, wet knickers, wet underwear, wet pants, wet panties,
    knickers are wet, underwear is wet, underwear wet, panties wet, damp knickers, damp underwear,
    leaking and dont know, soaked pants, something wet, wet patch, underwear keeps getting damp,
    underwear keeps getting wet
  `,
  mucusPlug: 'mucus plug, bloody show, plug, jelly stuff',
  cord: 'cord, umbilical',
  push: `
    push, need to push, urge to push, feel like pushing, baby is coming, baby coming now,
    head is out, crowning
  `,
  bag: 'hospital bag, pack, packing, what to bring, what to take to hospital',
  induce: `
    induce, induced, induction, inducing, pitocin, oxytocin drip, sweep, membrane sweep,
    start labour, start labor, bring on labour, bring on labor, get labour going, inducement,
    get things moving, start things off, pessary, hormone drip, induction of labour, balloon
  `,
  overdue: `
    overdue, past my due date, past due date, over my due date, due date, late baby, term,
    nothing is happening, nothing happening, no signs of labour, still pregnant, late, post term,
    postdates, post dates, forty one weeks, forty weeks
  `,
  caesarean: `
    caesarean, cesarean, caesarian, cesarian, c section, csection, section, cs, vbac, operation
  `,
  scar: `
    scar, wound, incision, oozing, cut, opened up, wound care, wound infection, incision care,
    section wound, section scar, keloid
  `,
  stitches: `
    stitches, stitch, tear, tore, torn, tearing, episiotomy, perineum, perineal, piles,
    haemorrhoids, hemorrhoids, bum, down there hurts, sore down there, vagina hurts, vagina sore,
    tailbone, coccyx
  `,
  painRelief: `
    epidural, gas and air, laughing gas, pain relief, tens, pethidine, hypnobirthing,
    breathing exercises, breathing techniques, water birth
  `,
  breech: `
    breech, bottom down, feet first, wrong way up, head up, transverse, upside down, turn the baby,
    turn baby, not head down
  `,
  premature: `
    premature, prem, preemie, premie, preterm, too early, too soon, early labour, early labor,
    nicu, incubator, neonatal unit, born early
  `,
  scan: `
    scan, scans, ultrasound, sonogram, sonographer, gender, sex of baby, boy or girl,
    placenta previa, low placenta
  `,
  prenatalTest: `
    down syndrome, downs syndrome, downs, amniocentesis, amnio, nipt, screening, harmony test,
    trisomy, cvs test, birth defect, genetic, disability, disabled
  `,
  move: `
    move, moves, moving, moved, movement, movements, kick, kicks, kicking, kicked, wriggle,
    wriggling, wiggle, flutters, feel baby, feel the baby, feel him, feel her, felt him, felt her,
    felt baby, felt the baby, feel my baby, felt my baby, active baby, quickening, foetal movement,
    fetal movement, foetal movements, bouncing, tumbling, hiccups in belly, rolls
  `,
  quiet: 'quiet, still, quieter, calm in there',
  firstTime: `
    first, when will i, when do you, when do i, when can i, when should i, when, start, starts
  `,
  miscarriage: `
    miscarriage, miscarriages, miscarry, miscarrying, misscarriage, miscarrage, miscariage,
    ectopic, spontaneous abortion
  `,
  abortion: `
    abortion, abortions, abort, termination, terminate, terminate my pregnancy, end the pregnancy,
    end my pregnancy, end this pregnancy, end a pregnancy, get rid of the baby,
    get rid of this baby, get rid of it, dont want this baby, dont want the baby,
    dont want to have this baby, dont want to have the baby, dont want to keep it,
    dont want to keep the baby, dont want to keep this baby, dont want to be pregnant,
    dont want this pregnancy, wish i wasnt pregnant, unwanted pregnancy, unplanned pregnancy,
    unwanted, unplanned, crisis pregnancy, adoption, put up for adoption, give the baby up,
    give my baby up, keep it or not, keep the baby or not, not ready for a baby, abortion pill,
    pregnant and i dont want it, pregnant and dont want it, pregnant and dont want to be,
    want to keep the baby, want to keep this baby, want to keep it, should i keep the baby,
    should i keep it, too young to have a baby, too young for a baby, cant have this baby,
    cant have a baby now, cant keep the baby, cant keep this baby, cant keep it
  `,
  mayLose: `
    losing the baby, lose the baby, losing my baby, lose my baby, lose baby, losing baby,
    lose this baby, lose it, signs of miscarriage, am i miscarrying, am i having a miscarriage,
    is this a miscarriage, prevent miscarriage, scared of miscarriage
  `,
  lostPregnancy: `
    had a miscarriage, miscarried, after miscarriage, after a miscarriage, after my miscarriage,
    my miscarriage, second miscarriage, pregnancy loss, lost the pregnancy, lost my pregnancy,
    missed miscarriage, d and c, no heartbeat at the scan, no heartbeat on the scan, lost it at,
    we lost it, theres no heartbeat at my, no heartbeat at my scan,
    doctor said theres no heartbeat, blighted ovum, silent miscarriage, recurrent miscarriage,
    lost my baby at 9 weeks, pregnancy ended
  `,
  lostBaby: `
    lost my baby, lost the baby, lost our baby, lost a baby, lost baby, lost my son,
    lost my daughter, lost our son, lost our daughter, lost my little girl, lost my little boy,
    lost him, lost her
  `,
  died: 'died, has died, is dead, was dead, passed away',
  grief: `
    grief, grieving, mourning, bereaved, bereavement, funeral for my baby, babys funeral,
    bury my baby, burying my baby
  `,
  stillborn: `
    stillborn, still born, stillbirth, born sleeping, born dead, angel baby, baby loss, he died,
    she died, it died, born sleepin, neonatal death, infant loss, perinatal loss,
    intrauterine death, foetal death, fetal death, baby in heaven
  `,
  firstWeeks: `
    first trimester, early pregnancy, just found out, positive test, one month pregnant,
    two months pregnant, three months pregnant, 1 month pregnant, 2 months pregnant,
    3 months pregnant, three months gone, two months gone, a month gone, few weeks pregnant,
    missed period, early weeks, newly pregnant, just found out am pregnant, first weeks,
    early gestation, conception, how far along, found out im pregnant, embryo, embryonic
  `,
  middleWeeks: `
    second trimester, four months pregnant, five months pregnant, six months pregnant,
    4 months pregnant, 5 months pregnant, 6 months pregnant, halfway, five months gone,
    six months gone, four months gone, month five, month four, month six, mid pregnancy,
    5 month pregnant, 4 month pregnant, 6 month pregnant
  `,
  lastWeeks: `
    third trimester, seven months pregnant, eight months pregnant, nine months pregnant,
    7 months pregnant, 8 months pregnant, 9 months pregnant, heavily pregnant, late pregnancy,
    late in pregnancy, eight months gone, nine months gone, seven months gone, full term,
    8 month pregnant, 7 month pregnant, 9 month pregnant, late third
  `,
  birth: `
    birth, labour, labor, delivery, deliver, childbirth, give birth, giving birth, born, birthing,
    in labour, in labor, during labour, during labor
  `,
  fear: `
    afraid, scared, fear, fearful, terrified, frightened, frightens, scary, scares, tokophobia,
    phobia, dread, what if i die giving birth, scared of dying in labour, frightened of, feart,
    petrified, worried about the birth, terrified of birth, scard, scarred of giving birth,
    i think my baby, i think the baby, i think baby, think my baby
  `,
  birthPlan: 'birth plan, wishes, preferences',
  companion: `
    doula, birth partner, with me at the birth, come with me, hold my hand, in the room,
    delivery room, who can come, who can be there, allowed in, be there for the birth, two people,
    my mum at the birth, who should i take, come in with me, my sister, my mother,
    my friend at birth, accompany, accompany me, birthing partner, chaperone,
    be there when i give birth
  `,
  trauma: `
    trauma, traumatic, traumatised, traumatized, ptsd, flashback, flashbacks, nightmares,
    nightmare, horrible birth, bad birth, terrible birth, difficult birth, emergency c section,
    cant forget, memories of the birth, memories of the delivery, intrusive memories, reliving,
    relive, birth was awful, awful birth, birth went wrong, horrendous, debrief,
    cant stop thinking about the birth, think about the birth, panic when i think about the birth,
    going over the birth, keep going over the birth
  `,
  navel: 'navel, belly button, bellybutton, umbilical stump, cord stump, stump',
  smell: 'smell, smells, smelly, stinks, stink, foul, pus',
  bath: `
    bath, bathe, bathing, wash, washing, shower, bathe a newborn, first bath, top and tail,
    hair wash, nails, cut nails, cutting nails
  `,
  skin: `
    skin, dry skin, peeling, cradle cap, acne, milia, eczema, birthmark, nappy rash, diaper rash,
    cream, lotion, spots on face, flaky scalp, dry patches, sunscreen, sun cream
  `,
  hear: 'hear, hears, hearing, music, sing, singing, sounds, loud, noise, concert, voice',
  position: `
    on my back, on my side, on back, on side, on left side, sleeping position, sleep position,
    pillow between, comfy in bed, comfortable in bed
  `,
  heartburn: 'heartburn, acid reflux, indigestion, restless legs, leg cramps',
  discharge: 'discharge, fluid, white stuff, itchy down there',
  period: 'period, periods, menstruation',
  visit: `
    visit, visitors, visits, help at home, accept help, ask for help around, housework, chores,
    does everything, doesnt help, wont help, no help, see the baby, meet the baby, come round,
    comes round, turning up, unannounced, unsolicited advice, boundaries, so many people,
    too many people, everyone wants, doing everything wrong, without asking, turns up, interferes,
    interfering, interference, opinions, criticises, criticizes, my mum keeps telling me
  `,
  argue: `
    argue, arguing, argument, fight, fighting, fights, relationship, couple, marriage, divorce,
    separated, breakup, resent, jealous, cheating
  `,
  metime: `
    me time, time for myself, time for me, relax, relaxing, unwind, self care, selfcare,
    meditation, break
  `,
  talk: `
    how to tell, how do i tell, what to say, tell my doctor, tell my midwife, tell the doctor,
    tell someone, interpreter, translator, find the words
  `,
  homeFirst: `
    first night, first day home, home from hospital, coming home, first days home,
    first days at home, grunting, noises, just got home, got home from hospital,
    no idea what im doing, first week home, new baby at home, first night home,
    first night with newborn
  `,
  skinToSkin: `
    skin to skin, golden hour, first hour, right after birth, delayed cord clamping, vitamin k,
    skin too skin, skin on skin, kangaroo care
  `,
  weight: `
    weight, lose weight, kilos, pounds, fat, overweight, baby weight, body after, skinny, big baby,
    small baby, too small
  `,
  name: `
    name, names, naming, named, girl names, boy names, baby names, nickname, middle name, surname
  `,
};
