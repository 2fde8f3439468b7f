import type { WordsByMeaning } from './types';

export const es: WordsByMeaning = {
  silent: `
    a, al, algo, como, con, cual, cuando, cuanto, de, del, donde, el, ella, ellos, en, era, es,
    esta, este, esto, estoy, está, están, fue, ha, hay, he, la, las, le, les, lo, los, me, mi, mis,
    muy, o, para, pero, por, porque, qué, que, quién, quiero, se, ser, si, su, sus, también, te,
    tengo, tiene, tu, un, una, uno, y, ya, yo, peligroso, normal, hoy, ayer, ahora, desde, todavía,
    aún, otra, otro, vez, más, muchos, muchas, algunos, cosa, cosas, entonces, cuánto, tiempo,
    siempre, todo, toda, todos, todas, solo, sólo, incluso, creo, sé, saber, parece, veo, hace,
    hacer, hago, hizo, va, voy, ir, vamos, da, dar, doy, dio, necesito, debo, debería, digo, decir,
    dice, ok, seguro, segura, bien, mal, mejor, manera, nuevo, grande, última, último, pasada,
    hola, gracias, dos, tres, cuatro, cinco, seis, siete, ocho, nueve, diez, nos, q, k, xq, pq, tb,
    aquí, allí, entre, ambos, mismo, misma, durante, sobre, lleva, llevo, puede, pueda, podemos,
    pueden, unos, unas, eso, esa, ese, esas, esos, aquel, así, han, había, estaba, tenía, tienen,
    tenemos, normalmente, son, eran, fueron, sean, traigo, trae, anda, ando, signos, signo,
    síntoma, síntomas, causa, causas, quería, quisiera, cuál, rato, veces, ratito, pues
  `,
  week: 'semana, semanas, sem',
  degree: 'grado, grados, centígrados, c',
  measure: `
    día, días, mes, meses, año, años, hora, horas, minuto, minutos, min, kg, kilo, kilos, cm, ml,
    mg, euros, pesos
  `,
  i: `
    yo, me, mi misma, mí, estoy, tengo, puedo, siento, mamá, madre, conmigo, lloro, sangro, paro,
    vomito, orino, respiro, duermo, yo misma
  `,
  not: `
    no, ni, nunca, sin, nada, ningún, ninguno, ninguna, tampoco, deja, dejó, dejado, dejar, dejé,
    paró, para de, parar de, menos, apenas, casi no, poco, poca, pocos, pocas, disminución,
    disminuyó, rechaza, cuesta, le cuesta, me cuesta, ya no, falta, falta de, sin poder,
    incapacidad, ausencia, imposible, mal de
  `,
  baby: `
    bebé, bebe, bebés, bebito, bebita, beba, nene, nena, niño, niña, niños, hijo, hija, hijos,
    recién nacido, recién nacida, neonato, criatura, guagua, chiquito, chiquita, pequeño, pequeña,
    peque, gordo, gordito, gemelos, mellizos, meses de nacido, días de nacido, chamaco, chamaca,
    chamaquito, chavito, crío, cría, bebecito, nenito, escuincle, wawa, lactante, neonatal, cipote,
    guagüita, pibe, patojo, creo que mi bebé, creo que el bebé, creo que mi niño
  `,
  pregnant: `
    embarazada, embarazo, embarazadas, encinta, gestación, gestante, trimestre, prenatal,
    espero un bebé, preñada, en la panza, en la barriga, feto, fetal, fetales, esperando,
    dentro de mí
  `,
  afterBirth: `
    después del parto, tras el parto, posparto, postparto, puerperio, después de parir,
    después de dar a luz, di a luz, he parido, parí, desde que nació, desde que parí, cuarentena,
    recién parida, luego del parto, después de la cesárea, después de tener al bebé,
    acabo de parir, de parida, recién parí, tuve a mi bebé, he tenido a mi bebé,
    después de la cuarentena, acabo de dar a luz, hace una semana parí, tuve un bebé,
    desde que me alivié, me alivié, aliviada, desde el parto, posterior al parto, di a luz hace,
    hace tres semanas di a luz, hace poco di a luz, después de nacer, puerperal, recién operada
  `,
  partner: `
    marido, esposo, pareja, novio, ex, padre, papá, mujer, esposa, novia, prometido, compañero,
    el padre del bebé, viejo, mi viejo, mi hombre, señor, mi señor, concubino, papá del niño,
    padre de mi hijo
  `,
  family: `
    familia, suegra, suegros, suegro, cuñada, abuela, abuelos, visitas, parientes, padres,
    invitados
  `,
  friend: 'amiga, amigas, amigo, amigos, vecina, vecino',
  breathe: `
    respira, respirar, respiración, respiro, respirando, respiraba, aire, aliento, oxígeno, jadea,
    jadeo, silbido, silbidos, resuella, se le hunden las costillas, hunden las costillas,
    dificultad para respirar, respira raro, respira rápido, respira fuerte, ronca, ronquido,
    pitidos, aletea la nariz, deja de respirar, bronquiolitis, disnea, apnea,
    me falta la respiración, no agarra aire, aire le falta, respira con dificultad,
    respirar cuando subo, me ahogo al
  `,
  choke: `
    atraganta, atragantó, atragantado, atragantada, atragantamiento, atragantando, atragantarse,
    atragante, asfixia, asfixiando, asfixió, ahoga, ahogando, ahogó, se ahoga, atorado, atoró,
    atora, atascado, atascó, atravesado en la garganta, en la garganta, algo en la garganta,
    tiene algo en la garganta
  `,
  seizure: `
    convulsión, convulsiones, convulsiona, convulsionando, convulsionó, ataque, ataques, epilepsia,
    espasmos, espasmo, sacudidas, tiemblan, se le van los ojos, ojos en blanco,
    pone los ojos en blanco, convulsionar, se puso tieso, tieso, tiesa, rígido, rígida, temblores,
    se sacude
  `,
  blue: `
    azul, azules, azulado, morado, morada, morados, moradas, pálido, pálida, gris, blanco como,
    lila, boca azul, cianosis, amoratado
  `,
  lips: 'labios, labio, lengua, boca, boquita',
  wake: `
    despierta, despertar, despierto, despertarlo, despertarla, despertó, despertarse, reacciona,
    reaccionar, responde, responder
  `,
  limp: `
    flácido, flácida, flojito, flojita, flojo, floja, inconsciente, desmayado, desmayada,
    aletargado, aletargada, adormilado, adormilada, decaído, decaída, sin fuerzas, parece muerto,
    parece muerta, como un trapo, desguanzado, muy dormido, no reacciona bien, hipotónico,
    aguadito, aguado, desganado, desganada, como dormido, demasiado dormido, demasiado dormida,
    muy dormida, duerme todo el día, muy adormilado, cuesta despertarlo, difícil de despertar
  `,
  faint: `
    desmayo, desmayé, desmayarme, desmayar, mareo, mareos, mareada, mareado, marea, vértigo,
    desvanecí, desvanecimiento, perdí el conocimiento, se me nubla
  `,
  fever: `
    fiebre, calentura, temperatura, febril, escalofríos, escalofrío, ardiendo, hirviendo de fiebre,
    décimas, gripe, destemplada, sudando, sudores, muy caliente la frente, tiene calentura,
    subió la temperatura, hirviendo, febrícula, pirexia, calenturiento, calenturienta
  `,
  hot: 'caliente, calientes, calor, calientito, calientita, hirviendo, quema',
  cold: 'frío, fría, helado, helada, resfriado, resfriada, resfrío, catarro, hipotermia, gripa',
  fall: `
    cayó, caí, cae, caer, caerse, caída, caído, caída de la cama, caigo, resbalé, resbaló,
    resbalar, tropecé, tropezó, rodó, se me resbaló, tiró, de la cama, del sofá, del sillón,
    de la cuna, por las escaleras, del cambiador, me di un golpe, se me fue de las manos
  `,
  hit: `
    pega, pegó, pegan, pegar, pegado, golpe, golpea, golpeó, golpeé, golpear, golpes, golpeado,
    puñetazo, bofetada, cachetada, cachetadas, empuja, empujó, empujón, empujones,
    patea la barriga, me patea, me pateó, abofetea, chichón, choqué, porrazo, zape, golpearon,
    golpeada, pegaron, pegarme, golpearme, empujaron, patada en la barriga, patada en la panza,
    patada en el vientre, patada en el estómago, me dio una patada, madrazo, trancazo, codazo,
    puño, puñetazos, pateó, chingadazo, rodillazo, codazo en la barriga, aventó, me aventó, aventón
  `,
  head: 'cabeza, cabecita, cráneo, nuca',
  accident: 'accidente, accidentes, choque, chocamos, chocaron, atropello, atropellaron, colisión',
  burn: `
    quemó, quemado, quemada, quemadura, quemaduras, quemarse, quemé, escaldado, escaldó,
    agua hirviendo, café caliente, té caliente, agua caliente, sopa caliente, le cayó café,
    derramé, plancha, estufa, hervidor, plancha del pelo, horno, vela, radiador, comal
  `,
  swallow: `
    tragó, tragado, traga, tragar, tragarse, tragué, ingirió, ingerido, se metió en la boca,
    se comió una, se comió un, bebió lejía, tomó cloro, comió, se comió, se metió, se ha tragado,
    tragado algo, chupó, lamió, bebió, se tomó
  `,
  poison: `
    veneno, venenoso, envenenado, envenenada, envenenamiento, envenenó, intoxicación, intoxicado,
    intoxicó, tóxico, lejía, cloro, detergente, jabón, productos de limpieza, limpiador, pila,
    pilas, batería, imán, imanes, moneda, botón, canica, raticida, crayón, crayola, cera, lego,
    piedra, planta, hoja, perfume, esmalte, pintura, pegamento, pasta de dientes, champú, colilla,
    pastilla del lavavajillas, alcohol de curar, medicina por error, por error
  `,
  overdose: 'sobredosis, demasiadas pastillas, demasiado paracetamol, muchas pastillas',
  shake: `
    sacudí, sacudió, sacudir, sacudido, sacude, zarandeó, zarandeé, zarandear, zarandeado, agité,
    agitó, zamarreó
  `,
  vomit: `
    vómito, vómitos, vomita, vomitar, vomité, vomitando, vomitó, vomito, devuelve, devolver,
    devuelvo, arroja, guacarea, regurgita, regurgitación, no retengo nada, guacareo, devolviendo,
    arrojar, echar todo, basca, volver el estómago
  `,
  nausea: `
    náuseas, náusea, asco, ascos, hiperémesis, ganas de vomitar, malestar, arcadas,
    revuelto el estómago, asco a la comida, revuelto, con el estómago revuelto, no tolero olores,
    hiperémesis gravídica, vómitos del embarazo
  `,
  ill: `
    enfermo, enferma, enfermó, malito, malita, infección, virus, alergia, alérgica, alérgico,
    meningitis, sepsis, me encuentro mal, mocos, tos, resfriado, otitis, varicela, gripe,
    no está bien, no es el mismo, raro, deshidratación, deshidratado, deshidratada, mollera,
    fontanela
  `,
  green: 'verde, verdes, verdoso, verdosa',
  poo: `
    caca, cacas, popó, heces, deposición, deposiciones, excremento, cagar, defecar, evacuar,
    hacer del dos, hacer del cuerpo, obrar, pupú, meconio, mostaza, caca negra, evacuaciones
  `,
  diarrhoea: 'diarrea, diarreas, suelto del estómago, caca líquida, caca aguada, soltura',
  constipation: `
    estreñimiento, estreñida, estreñido, no hace caca, no puedo hacer caca, no puedo ir al baño,
    estítica, tapada del estómago, pujar, hacer del baño, no he ido al baño, miedo a hacer caca,
    ir de cuerpo
  `,
  pee: `
    pipí, pis, orina, orinar, orinado, orinó, orino, mea, mear, meado, hacer del uno, mojado, moja,
    infección de orina, cistitis, vejiga, pañal seco, pañales secos, no moja pañales,
    pañales mojados, arde al orinar, ardor al orinar, me arde al orinar, duele al orinar,
    me arde cuando orino, escuece al orinar
  `,
  nappy: 'pañal, pañales',
  blood: `
    sangre, sangrado, sangrados, sangro, sangra, sangrar, sangrando, sangré, hemorragia, manchado,
    mancho, manché, manchar, manchando, manchita, al limpiarme, flujo marrón, flujo café,
    sangre en el papel, sangre al limpiarme, sangran, sangra un poco, sangre marrón, sangre café,
    sangre rosada, marrón, manchas de sangre, sangre en la braga, sangre en el calzón,
    sangra mucho, hemorragia vaginal, sangrado vaginal, me bajó sangre, con la regla desde,
    cuagulos, metrorragia, hemorragias
  `,
  lochia: 'loquios',
  clot: `
    coágulo, coágulos, cuajarón, cuajarones, trombosis, trombo, trozos de sangre, cuagulos,
    cuágulos, trombos, embolia
  `,
  heavy: 'mucho, mucha, abundante, abundantes, muchísimo, muchísima, fuerte, no para, a chorros',
  pad: `
    compresa, compresas, toalla, toallas, toalla sanitaria, toalla femenina, empapo, empapada,
    a chorros
  `,
  rash: `
    sarpullido, manchas, mancha, granos, granitos, ronchas, roncha, erupción, puntos rojos,
    puntitos, pintitas, ampollas, ampolla, urticaria, brote, manchas rojas, manchas en la piel,
    marcas, pintas, sarampión, granitos rojos
  `,
  fade: 'se quitan, quitan, quita, desaparecen, desaparece, no se van, se borran, vaso',
  yellow: 'amarillo, amarilla, amarillos, amarillento, amarillenta, ictericia, naranja',
  cry: `
    llora, llorar, llorando, lloro, lloró, llanto, llantos, grita, gritando, gritos, grito,
    lágrimas, berrea, chilla, chillando, inconsolable, calmar, consolar, calmo,
    lloro todo el tiempo, lloro por todo, lloro mucho, lloro todo el día, lloro todos los días,
    no paro de llorar, no puedo parar de llorar, llorando todo el tiempo, llorando todo el día,
    ganas de llorar, lloro por nada, lloro a cada rato
  `,
  colic: 'cólico, cólicos, gases, eructo, eructar, eructos, reflujo',
  sleep: `
    dormir, duerme, duermo, duerma, durmiendo, dormido, dormida, sueño, siesta, siestas, insomnio,
    desvelada, desvelo, no se duerme, no quiere dormir, se despierta, acostarlo, acostarla,
    me duermo, dónde duerme, no me deja dormir, no pego ojo, no encuentro postura,
    doy vueltas en la cama
  `,
  night: 'noche, noches, madrugada, nocturna, nocturnas, las tres de la mañana',
  feed: `
    mamar, mama, mame, mamando, succiona, succionar, se engancha, engancha, agarra el pecho,
    agarrar el pecho, agarre, toma pecho, toma leche, tomar leche, quiere el pecho, agarra la teta,
    toma teta, tomar el pecho, toma, tomas, no come, no quiere comer, se duerme en el pecho,
    se duerme comiendo, quiere comer todo el tiempo, darle de comer, dándole de comer,
    dar de comer
  `,
  eat: `
    comer, come, como de, comí, comido, coma, comida, alimentos, alimentación, dieta, hambre,
    apetito
  `,
  drink: 'beber, bebo, bebí, tomar agua, bebido, bebida, bebidas',
  milk: 'leche, calostro, producción de leche',
  breastfeed: `
    amamantar, amamanto, amamantando, lactancia, lactar, lactando, dar el pecho, dar pecho,
    doy el pecho, doy pecho, dando el pecho, dando pecho, dar teta, doy teta, dar la teta,
    destetar, destete, lactante, al darle, darle pecho, darle el pecho, darle teta, cuando mama,
    doy de mamar, dar de mamar, dando de mamar, doy de comer, sacar y tirar la leche
  `,
  breast: `
    pecho, pechos, seno, senos, teta, tetas, mama izquierda, mama derecha, chichi, chichis, busto,
    lolas, boobies
  `,
  nipple: 'pezón, pezones, pezonera, pezoneras',
  bottle: `
    biberón, biberones, mamila, mamadera, tetero, fórmula, leche de fórmula, leche artificial,
    leche en polvo, esterilizar, mema, pacha, preparar biberones, lactancia mixta, complemento,
    hervir biberones
  `,
  pump: 'sacaleches, extractor, extraer leche, extracción, sacarme leche, extraigo',
  enough: `
    suficiente, bastante, queda con hambre, sube de peso, gana peso, aumenta de peso, engorda,
    baja de peso, llena, se llena, satisfecho, poca leche, cada cuánto, cuántas veces,
    cuánta leche, se llena con mi leche, se yena, yena, llenarse
  `,
  lump: `
    bulto, bultos, bulto duro, bola, bolita, duro, dura, mastitis, obstruido, conducto obstruido,
    piedra, ingurgitación
  `,
  crack: 'grieta, grietas, agrietado, agrietados, rajado, candidiasis, hongos, en carne viva',
  pain: `
    dolor, dolores, duele, duelen, dolía, dolió, doler, dolorido, punzada, punzadas, pinchazos,
    pinchazo, ardor, arde, calambre, calambres, cólico menstrual, molestia, molestias,
    retorcijones, arde al orinar, ardor al orinar, me arde al orinar, duele al orinar,
    me arde cuando orino, escuece al orinar
  `,
  harm: `
    daño, dañar, lastimar, lastimarme, lastimarlo, lastimarla, lastimo, hacerme daño, hacerle daño,
    hacerle algo, hacerle algo malo, hacer daño, herir
  `,
  die: `
    morir, morirme, muero, matar, matarme, matarlo, matarla, suicidio, suicida, suicidarme,
    suicidar, quitarme la vida, quitarme de en medio, acabar con todo, acabar con mi vida, vivir,
    seguir viviendo, quiero estar aquí, querer vivir, mejor sin mí, mejor muerta,
    desaparecer del mundo, quiero desaparecer, no existir, cortarme, me corto, autolesión,
    autolesiones, tirarme por, aventarme, sin fuerzas para vivir, sentido a la vida,
    no tiene sentido, odio mi vida, dormir para siempre, ahorcarme, colgarme, cortarme las venas,
    terminar con mi vida, terminar con todo, cansada de vivir, cansada de la vida,
    no vale la pena vivir, kiero morirme, morirme ya, quitarme la existencia, no le veo sentido,
    sentido a nada, quiero desaparecer de, ideación suicida, quisiera estar muerta, estar muerta,
    ya no quiero vivir, me quiero morir, me kiero morir, ganas de morir, ganas de vivir,
    no despertarme más, no despertar más, dormir y no despertar, mejor no estar aquí,
    sería mejor no estar, no estar aquí
  `,
  dying: 'muere, se muere, muriendo, se está muriendo, se va a morir, se me muere',
  giveUp: `
    no puedo más, ya no puedo, no aguanto, no aguanto más, no doy más, no doy para más,
    no soporto más, me rindo, me vuelvo loca, volviendo loca, al límite, estoy harta,
    ya no aguanto, no puedo con esto, no puedo con todo, me supera, estoy al límite,
    me estoy rompiendo, no aguanto esto, ya no más, estoy agotada de todo, tiro la toalla
  `,
  help: `
    ayuda, ayúdame, ayúdenme, auxilio, crisis, socorro, hablar con alguien, línea de ayuda,
    teléfono de la esperanza
  `,
  emergency: `
    emergencia, emergencias, urgencia, urgencias, ambulancia, 911, 112, 061, primeros auxilios,
    rcp, reanimación, hospital ya, pulso
  `,
  thoughts: `
    pensamiento, pensamientos, imagino, imágenes, me imagino, ideas, pienso en, obsesión,
    obsesiones, toc, obsesivos, intrusivos, impulso, impulsos, no puedo dejar de pensar,
    pienso que, me viene a la mente, me vienen a la cabeza, reviso todo el tiempo,
    revisar si respira, imágenes en la cabeza, se me vienen imágenes, me estoy volviendo loca,
    estoy loca, pensamientos raros, pensamientos de hacer daño, pensamientos intrusivos,
    me imagino que tiro, pienso cosas horribles, cosas horribles, pienso cosas
  `,
  voices: 'voces, alucinaciones, alucino, psicosis, veo cosas, oigo cosas, paranoia',
  knife: `
    cuchillo, cuchillos, tijeras, balcón, ventana, escalera, tirarlo, tirarla, ahogarlo, ahogarla,
    asfixiarlo, lanzarlo, aventarlo
  `,
  sad: `
    triste, tristeza, depresión, deprimida, deprimido, depre, vacía, vacío, decaída de ánimo,
    sin ganas, sin ganas de nada, no siento nada, mala madre, culpa, culpable, infeliz,
    desesperada, inútil, melancolía, bajón, desanimada, no disfruto, fracaso, lloro sin motivo,
    feliz, no soy feliz, odio ser madre, extraño mi vida, no me reconozco, no soy yo,
    me siento mal, apagada, muy triste, después de bebé triste, tristeza posparto,
    melancolía posparto, lloro todo el tiempo, lloro por todo, lloro mucho, lloro todo el día,
    lloro todos los días, no paro de llorar, no puedo parar de llorar, llorando todo el tiempo,
    llorando todo el día, ganas de llorar, lloro por nada, lloro a cada rato
  `,
  anxiety: `
    ansiedad, ansiosa, ansioso, pánico, ataque de pánico, ataque de ansiedad, preocupada,
    preocupación, agobiada, agobio, angustia, angustiada, nervios, nerviosa, estrés, estresada,
    abrumada, miedo de que le pase algo, miedo a que le pase algo, no puedo relajarme,
    no dejo de preocuparme, tensa
  `,
  love: `
    amor, querer, quiero a mi, amo, amar, vínculo, apego, conexión, me arrepiento, arrepentida,
    rechazo a mi, no siento nada por, es un extraño, como un extraño, no lo quiero, no la quiero,
    no quiero a mi, no quiero este bebé, no quiero a este bebé, no quiero al bebé
  `,
  violence: `
    violencia, violento, maltrato, maltrata, maltratada, maltratador, abuso, abusa, amenaza,
    amenazó, amenazas, me amenaza, miedo de mi marido, miedo a mi marido, miedo a mi pareja,
    miedo de mi pareja, miedo de él, miedo de mi esposo, miedo a mi esposo, miedo a mi novio,
    miedo de mi novio, estranguló, estrangula, me ahorca, ahorcó, ahorcar, aprieta el cuello,
    agarra del cuello, agarró del cuello, me aprieta el cuello, policía, denunciar, denuncia, huir,
    escapar, casa de acogida, refugio, me encierra, me grita, me insulta, agresivo, rompe cosas,
    golpeador, me jala del pelo, jala del pelo, tira del pelo, me tira del pelo, me agarra fuerte,
    agarra fuerte, me lastima, me hace daño, se enoja, se pone violento, se pone agresivo,
    golpea la pared, golpea paredes, tira cosas, avienta cosas, me avienta, me aventó, me escupe,
    moretones, moretón, moratones, moratón, no estoy segura en casa, me quiere matar,
    amenaza con matarme, me da miedo mi marido, me da miedo mi esposo, me da miedo mi pareja,
    me da miedo mi novio, miedo de volver a casa, orden de alejamiento, maltrato psicológico,
    me humilla, celos enfermizos, me cela, me pegue, que me pegue, pegue, pegarme, me pegó,
    llega tomado, llega borracho, me da golpes, me levanta la mano, levanta la mano, me corretea,
    me revisa el celular, no me deja salir, no me deja ver a mi familia, me sigue, me vigila,
    me controla, miedo cuando toma, miedo cuando bebe, violencia doméstica,
    violencia intrafamiliar, maltrato físico, lo que busco, lo q busco, lo ke busco,
    lo que estoy buscando, lo que busqué, lo que leo, historial, borrar historial,
    borrar el historial, borrar mi historial, esconder la app, ocultar la app, esconder esta app,
    ocultar esta app, ocultar la aplicación, me revisa el teléfono, me revisa el móvil,
    revisa mi celular, revisa mi teléfono, revisa mi móvil, lee mis mensajes, me lee los mensajes,
    que no vea, que no se entere, que no sepa, que no se dé cuenta, sin que se entere,
    sin que se dé cuenta, sin que él sepa, sin que lo vea, sin dejar rastro, no dejar rastro,
    borro el historial, borro mi historial, eliminar historial, eliminar el historial,
    modo incógnito, incógnito, modo privado, vea lo que leo, se entere, lo descubra, me descubra,
    que me descubra
  `,
  rape: `
    violó, violación, violada, violar, viola, violaron, me obliga, obliga, obligó, me forzó, forzó,
    fuerza, forzada, forzarme, a la fuerza, contra mi voluntad, abuso sexual, abusó, abusaron,
    tocamientos, aunque le digo que no, aunque diga que no, le digo que no,
    me presiona para tener sexo, me hace tener sexo
  `,
  control: `
    controla, controlar, control, controlador, me quita el dinero, quita el dinero,
    me quita todo el dinero, quita todo el dinero, no me da dinero, pedirle dinero,
    no me deja tener dinero, no me deja trabajar, no me deja tener, me da para el gasto,
    pedirle para todo, tengo que pedirle, me quitó la tarjeta, esconde el dinero, pide tickets,
    controla todo lo que gasto, pide los recibos, me pide los recibos, recibos, tickets, rogarle,
    rogar, mendigar, me dé dinero, que me dé dinero
  `,
  money: `
    dinero, plata, cuenta, banco, ahorros, ahorrar, ahorro, pensión, deuda, deudas, alquiler,
    renta, gastos, finanzas, sueldo, pobre, lana, alcanza, no me alcanza, no tengo dinero, pagar,
    luz, despensa, propio dinero, mi propia lana, lana propia, cuenta propia
  `,
  benefit: 'ayudas, subsidio, prestación, bono, manutención, pensión alimenticia',
  leave: `
    baja por maternidad, baja maternal, permiso de maternidad, permiso por maternidad,
    licencia de maternidad, licencia por maternidad, incapacidad por maternidad,
    permiso de paternidad, baja laboral, excedencia, reducción de jornada, licencia
  `,
  work: `
    trabajo, trabajar, trabajando, empleo, jefe, jefa, empresa, despidieron, despido, despedir,
    despedida, oficina, turno, contrato, patrón, correr del trabajo, correr de mi trabajo,
    correr del empleo, correrme, correrme del trabajo, me corrieron, corrieron, me corren,
    me van a correr, me pueden correr, me quieren correr, me corrió, me botaron, me botan, botarme,
    me echaron, me echan, echarme, me pueden echar, me van a echar, me pueden despedir,
    me despiden, despidan, me liquidaron, me dieron de baja, finiquito
  `,
  buy: `
    comprar, compra, compro, costar, cuesta un, costo, costos, caro, barato, segunda mano,
    canastilla, ajuar, ropa, ropita, lista de cosas, necesito para el bebé,
    tener en casa para cuando nazca, para cuando nazca
  `,
  pram: `
    carrito, cochecito, carriola, coche de bebé, fular, portabebés, mochila, silla de paseo,
    carreola
  `,
  cot: `
    cuna, moisés, colchón, almohada, manta, cobija, nido, saco de dormir, arrullo, fajado,
    envolver
  `,
  coSleep: `
    colecho, en mi cama, en nuestra cama, en la cama conmigo, en la misma cama, misma cama,
    dormir juntos, dormir con mi bebé, dormir con el bebé, en el sofá, solo duerme encima,
    duerme encima de mí, encima de mí, quedarme dormida con, quedarme dormida,
    me da miedo quedarme dormida, se duerme en mi pecho, duerme en mi pecho
  `,
  sids: 'muerte súbita, muerte de cuna, sids, smsl',
  carSeat: `
    silla del coche, silla de coche, sillita del coche, silla de auto, maxicosi, autoasiento
  `,
  dummy: 'chupete, chupetes, chupón, chupon, chupo, pepe, tete, bobo',
  alone: `
    sola, soledad, soltera, solo yo, sin amigas, me dejó, me abandonó, nos dejó, abandonada,
    aislada, sin pareja, nadie, no tengo ayuda, sin familia, sin apoyo, nadie con quien hablar,
    no quiere saber nada, se fue, me dejó sola, nos abandonó
  `,
  sex: `
    sexo, relaciones, relaciones sexuales, sexual, coito, intimidad, deseo, libido, hacer el amor,
    coger, follar, hacerlo, tener sexo, intimar, acostarme con, sexualmente
  `,
  contraception: `
    anticonceptivo, anticonceptivos, anticoncepción, píldora, diu, condón, condones, preservativo,
    pastilla del día después, implante, otro embarazo, embarazada otra vez, embarazada de nuevo,
    quedar embarazada, quedarme embarazada, minipíldora, cuidarme
  `,
  pelvicFloor: 'suelo pélvico, piso pélvico, kegel, kegels',
  leak: `
    escapa, escapes, pérdidas de orina, pérdida de orina, incontinencia, se me escapa,
    se me sale el pipí, sale el pipí, sale el pis, sale la orina, me hago pipí, me hago pis,
    me meo, me orino, aguantar el pipí, me orino encima, gotea, me orino toda, orino, me orino al,
    no aguanto el pipí, no aguanto la orina, mojo los calzones, se me sale la orina, pierdo orina,
    incontinencia urinaria, pérdidas al toser, se me sale al toser, goteo, calzones mojados,
    calzón mojado, bragas mojadas, ropa interior mojada, estoy mojada, me siento mojada,
    mojé los calzones, mojo la ropa interior, goteando, goteo constante, húmeda, mojadita,
    mancha de agua
  `,
  sneeze: `
    estornudo, estornudar, toso, toser, tos, río, reír, reírme, salto, saltar, risa, me río,
    da la risa, correr o saltar
  `,
  prolapse: `
    prolapso, se me sale algo, sale algo, algo que sale, me sale algo, bola en la vagina,
    bulto en la vagina, peso ahí abajo, pesadez, matriz caída, matriz salida, algo cuelga,
    se sale la matriz, peso en la vagina, presión en la vagina, algo cae, bajada de la matriz,
    descenso
  `,
  run: 'correr, corro, running, trotar',
  exercise: `
    ejercicio, ejercicios, deporte, gimnasio, gym, yoga, nadar, natación, pilates, entrenar, pesas,
    caminar, bicicleta, bici, andar, activa, zumba, actividad física, caminata, bailar,
    cargar peso, cargar, levantar peso, abdominales, sentadillas, estirar, panzona, patinar,
    senderismo
  `,
  tired: `
    cansada, cansancio, agotada, agotamiento, fatiga, sin energía, rendida, molida, anemia, hierro,
    sueño todo el día, exhausta, cansadísima, cansadisima, cansancio extremo, sin fuerzas,
    ando cansada, reventada, tanto sueño, mucho sueño, sueño todo el tiempo,
    me duermo en todas partes, agotadísima, somnolencia
  `,
  fish: `
    pescado, pescados, sushi, salmón, atún, marisco, mariscos, gambas, camarones, ostras, ceviche,
    mejillones, boquerones, pulpo, anchoas
  `,
  cheese: `
    queso, quesos, brie, camembert, feta, mozzarella, sin pasteurizar, no pasteurizado,
    queso fresco, queso de cabra, queso azul, roquefort, yogur
  `,
  meat: `
    carne, jamón, embutido, embutidos, chorizo, salchicha, salchichón, hígado, paté, pollo, cruda,
    crudo, poco hecha, carpaccio, fuet, salami, bistec, hamburguesa
  `,
  egg: 'huevo, huevos, mayonesa, tiramisú, mousse',
  fruit: `
    fruta, frutas, verdura, verduras, ensalada, nueces, cacahuetes, cacahuate, miel, papaya, piña,
    picante, dulces, chocolate, azúcar, vegana, vegetariana, listeria, toxoplasmosis, gato, antojo,
    antojos, canela, palta, aguacate, chicharrón, infusión, infusiones, manzanilla, pizza, helado,
    pan, arroz, frijoles, tacos, ajo, jengibre, espinacas, brotes, soja, tamales, elote, mango,
    plátano
  `,
  coffee: `
    café, cafeína, té, cola, coca cola, refresco, bebida energética, mate, descafeinado,
    café caliente, té caliente
  `,
  alcohol: `
    alcohol, vino, cerveza, cervezas, copa, copas, copita, borracha, emborraché, borrachera,
    tequila, vodka, cava, sidra, ron, licor, alcohólica, chela, trago, tragos, brindar,
    bebí antes de saberlo, fiesta, emborracharme, cerveza sin alcohol, michelada, vino tinto,
    sacar y tirar la leche
  `,
  smoke: `
    fumar, fumo, fumé, fumando, fuma, cigarro, cigarros, cigarrillo, cigarrillos, tabaco, vapear,
    vapeo, nicotina, humo, pucho
  `,
  drugs: `
    drogas, droga, marihuana, porro, porros, cocaína, heroína, cannabis, mota, adicta, adicción,
    hierba
  `,
  medicine: `
    medicina, medicinas, medicamento, medicamentos, medicación, pastilla, pastillas, píldoras,
    ibuprofeno, paracetamol, aspirina, antibiótico, antibióticos, antidepresivo, antidepresivos,
    analgésico, jarabe, tableta, remedio, sertralina, omeprazol, tylenol, antihistamínico, nolotil,
    enantyum, acetaminofén, jarabe para la tos, antigripal, laxante, tramadol, codeína, fluoxetina,
    clonazepam, litio, isotretinoína, roacután, tinte, teñirme, pastillas para dormir, loratadina,
    buscapina
  `,
  vitamin: 'vitamina, vitaminas, ácido fólico, suplemento, suplementos, omega, prenatales',
  vaccine: `
    vacuna, vacunas, vacunar, vacunarme, vacunación, tos ferina, tosferina, covid, inyección
  `,
  back: 'espalda, lumbar, lumbares, ciática, riñones, columna, lumbago, cintura',
  pelvis: 'pelvis, pélvico, pélvica, cadera, caderas, pubis, ingle, ingles, sínfisis',
  belly: `
    barriga, vientre, panza, abdomen, abdominal, estómago, tripa, útero, matriz, costillas,
    pancita, barriguita, guata
  `,
  oneSide: 'un lado, un costado, lado izquierdo, lado derecho, hombro',
  leg: `
    pierna, piernas, pantorrilla, pantorrillas, muslo, gemelo, pantorrilla dura,
    detrás de la rodilla, trombosis venosa, chamorro
  `,
  chest: `
    tórax, dolor en el pecho, dolor de pecho, me duele el pecho, duele el pecho,
    presión en el pecho, opresión, opresión en el pecho
  `,
  heart: 'corazón, latido, latidos, late, palpitaciones, taquicardia, pulso',
  swelling: `
    hinchazón, hinchado, hinchada, hinchados, hinchadas, hincha, hinchan, hinché, inflamado,
    inflamada, inflamados, edema, tobillos, retención de líquidos, hinchó
  `,
  face: 'cara, rostro, manos, mano, dedos',
  feet: 'pie, pies, tobillo',
  vision: `
    visión, vista, borroso, borrosa, veo borroso, luces, lucecitas, veo luces, destellos, destello,
    estrellitas, veo estrellas, moscas volantes, puntitos negros, veo puntos, veo doble,
    no veo bien, veo manchas, chispitas, centellas, veo chispitas, chispas, veo negro,
    se me nubla la vista, nublada, visión doble, manchas en la vista
  `,
  headache: `
    dolor de cabeza, dolores de cabeza, duele la cabeza, me duele mucho la cabeza,
    duele mucho la cabeza, migraña, migrañas, jaqueca, cefalea, revienta la cabeza,
    estalla la cabeza, me va a explotar la cabeza, explota la cabeza, dolor fuerte de cabeza,
    dolor en la cabeza, me zumba la cabeza, zumba la cabeza, me late la cabeza,
    punzadas en la cabeza, dolor de cabeza muy fuerte
  `,
  pressure: `
    tensión, tensión alta, presión alta, presión arterial, presión, preeclampsia, eclampsia,
    hipertensión, proteína en la orina, precion alta, precion
  `,
  itch: 'pica, pican, picor, picores, picazón, comezón, rascar, rasco, colestasis, palmas, plantas',
  contraction: `
    contracción, contracciones, dolores de parto, trabajo de parto, estoy de parto, de parto,
    cada cinco minutos, cada 5 minutos, cada diez minutos, cada 10 minutos, se pone dura,
    ha empezado el parto, empezó el parto, parto ya, braxton hicks, viene y se va, van y vienen,
    va y viene, vienen y van, dolor que viene y se va, dolores seguidos, barriga dura, panza dura,
    se pone dura la barriga, contracciones de verdad, cuándo ir al hospital, voy al hospital,
    ir al hospital, ya es hora, pródromos, dolores regulares, signos de parto, síntomas de parto,
    comienzo del parto, inicio del parto, ya viene el bebé, falsas contracciones,
    barriga se pone dura, barriga como piedra, panza como piedra, barriga muy dura, panza muy dura,
    se me endurece, endurece la barriga, endurece la panza, se endurece, se me tensa,
    dolor como de regla, dolores como de regla, dolor de regla, cólicos como de regla
  `,
  waters: `
    rompí aguas, rompí la fuente, rompí fuente, rompió la fuente, fuente rota, rompió fuente,
    se rompió la bolsa, rompió la bolsa, bolsa rota, roto aguas, romper aguas, romper la fuente,
    rotura de bolsa, pierdo líquido, perdiendo líquido, sale agua, saliendo agua, sale líquido,
    líquido amniótico, se me reventó la fuente, reventó la fuente, fisura, aguas, me sale agua,
    fuente, no puedo parar el agua, mojé la cama, charco, chorro de agua, se me rompió la bolsa,
    agua tibia, se me salió agua, rotura de membranas, ruptura de membranas, bolsa de aguas,
    se me reventó la bolsa, mojada entera, líquido verde, montón de agua, salir un montón de agua,
    agua de golpe, flujo aguado, flujo como agua, flujo líquido, como agua, líquido transparente,
    líquido claro, se me sale agua, se me sale líquido, es pipí, es pis, es orina, si es pipí,
    si es pis, si es orina, será pipí, será pis, será orina, o pipí, o pis, o orina, u orina,
    pipí o, pis o, orina o, calzones mojados, calzón mojado, bragas mojadas, ropa interior mojada,
    estoy mojada, me siento mojada, mojé los calzones, mojo la ropa interior, escapa agua,
    escapa líquido, se me escapa agua, se me escapa líquido, escapa el agua, mancha de agua
  `,
  mucusPlug: 'tapón mucoso, tapón, expulsé el tapón',
  cord: 'cordón, cordón umbilical',
  push: `
    empujar, ganas de empujar, ya viene, ya viene el bebé, está saliendo el bebé, sale la cabeza,
    ya nace, pujos
  `,
  bag: `
    bolsa para el hospital, bolsa del hospital, maleta, maleta del hospital,
    maleta para el hospital, qué llevar al hospital, pañalera, llevar al hospital
  `,
  induce: `
    inducción, inducir, inducen, inducido, inducirme, inducida, provocar el parto,
    provocarme el parto, oxitocina, maniobra de hamilton, acelerar el parto, adelantar el parto,
    me van a provocar, provocar, provocarme, pastilla para el parto, inducirán, gel,
    me van a inducir, inducir el parto, misoprostol, balón
  `,
  overdue: `
    pasada de fecha, fecha de parto, fecha probable de parto, fpp, salida de cuentas,
    salgo de cuentas, salí de cuentas, me pasé de fecha, pasé de la fecha, a término, prolongado,
    embarazo prolongado, no pasa nada, no nace, aún no nace, todavía no nace, más de 40 semanas,
    41 semanas
  `,
  caesarean: 'cesárea, cesáreas, cesarea',
  scar: `
    cicatriz, herida, supura, puntos de la cesárea, se abrió la herida, abrió la herida, incisión,
    cuidado de la herida, herida de la cesárea, herida abierta, queloide
  `,
  stitches: `
    puntos, puntada, puntadas, sutura, desgarro, desgarros, desgarré, episiotomía, perineo,
    hemorroides, almorranas, costura, cuidado de los puntos, dolor ahí abajo, me duele ahí abajo,
    vagina, coxis, episiotomia
  `,
  painRelief: `
    epidural, anestesia, analgesia, bloqueo, gas de la risa, óxido nitroso, respiraciones,
    técnicas de respiración, parto en el agua, aliviar el dolor del parto, duela menos,
    que duela menos, duela menos el parto, aguantar el dolor, quitar el dolor, dolor del parto
  `,
  breech: `
    de nalgas, nalgas, podálico, podálica, sentado, sentada, de pie, atravesado, transverso,
    de cabeza, voltear, voltearlo, girar al bebé, volteado, al revés, versión externa
  `,
  premature: `
    prematuro, prematura, prematuros, antes de tiempo, parto prematuro, incubadora, uci neonatal,
    ucin, neonatos, sietemesino, sietemesina, se adelantó, se adelanta el parto, pretérmino,
    parto pretérmino, nacer antes, nació antes, adelantado
  `,
  scan: `
    ecografía, eco, ecografías, ultrasonido, ultrasonidos, sexo del bebé, niño o niña,
    placenta previa, placenta, placenta baja
  `,
  prenatalTest: `
    síndrome de down, down, amniocentesis, triple screening, cribado, test prenatal, trisomía,
    malformación, malformaciones, biopsia corial, discapacidad, prueba genética, genética, examen,
    síndrome, prueba para saber, anomalías, bebé está sano, saber si está sano,
    análisis para saber, bebé sano, cromosomas, adn fetal, nipt, viene malito, si viene malito,
    si viene bien, viene sano
  `,
  move: `
    mueve, moverse, mover, moviendo, mueva, movimiento, movimientos, moví, movido, patada, patadas,
    patadita, pataditas, patea, siento al bebé, siento a mi bebé, sentir al bebé, sentido al bebé,
    sentido a mi bebé, sentido moverse, lo siento moverse, no lo siento, no la siento, he sentido,
    mariposas, no da golpes, da golpes, golpecitos, haya movido, movido hoy, se ha movido,
    no se ha movido, notado que se mueva, noto moverse, noto al bebé, noto, notar, brincos, brinca,
    rebulle
  `,
  quiet: 'quieto, quieta, tranquilo, tranquila, calmado, inmóvil',
  firstTime: `
    primera, primeras, primer, cuándo empieza, cuándo se siente, cuándo se sienten, cuándo podemos,
    cuándo puedo, cuándo, empieza
  `,
  miscarriage: `
    aborto, abortos, abortando, aborto espontáneo, amenaza de aborto, ectópico, legrado
  `,
  abortion: `
    abortar, quiero abortar, cómo abortar, aborto, aborto legal, aborto seguro, quiero un aborto,
    hacerme un aborto, pastillas para abortar, interrumpir el embarazo, interrumpir mi embarazo,
    interrupción del embarazo, interrupción legal, terminar el embarazo, no quiero tener este bebé,
    no quiero tener al bebé, no quiero tener el bebé, no quiero tener a este bebé,
    no quiero este bebé, no quiero a este bebé, no quiero al bebé, no quiero tenerlo,
    no lo quiero tener, no quiero estar embarazada, no quería embarazarme, no quiero el embarazo,
    no quiero este embarazo, embarazo no deseado, no deseado, no planeado, embarazo no planeado,
    adopción, dar en adopción, darlo en adopción, no estoy lista para un bebé, sacármelo,
    embarazada y no quiero, si quiero tenerlo, si quiero tener al bebé, si tenerlo o no,
    tenerlo o no, demasiado joven para tener un bebé, no puedo tener este bebé,
    no puedo tener al bebé, no puedo tenerlo
  `,
  mayLose: `
    perder al bebé, perder el bebé, perdiendo al bebé, perder a mi bebé, perdiendo a mi bebé,
    perdiendo el bebé, amenaza de aborto, síntomas de aborto, señales de aborto, miedo a abortar,
    es un aborto
  `,
  lostPregnancy: `
    tuve un aborto, tuve aborto, después de un aborto, después del aborto, mi aborto,
    sufrí un aborto, aborto retenido, perdí el embarazo, pérdida del embarazo, perdí mi embarazo,
    no tenía latido, huevo huero, aborté, pérdida gestacional, pérdida temprana, perdí mi embaraso,
    no había latido, sin latido en la eco, el corazón se paró, embarazo anembrionario,
    se me vino el bebé, se me vino
  `,
  lostBaby: `
    perdí al bebé, perdí a mi bebé, perdí mi bebé, perdí el bebé, perdimos al bebé,
    perdimos a nuestro bebé, perdimos el bebé, perdí a mi hijo, perdí a mi hija,
    perdimos a nuestra hija, perdimos a nuestro hijo, perdí un bebé, perdí a mi niño,
    perdí a mi niña, perdí a mi angelito, murió mi bebé
  `,
  died: `
    murió, ha muerto, está muerto, está muerta, falleció, fallecido, fallecida, ha fallecido,
    fallecimiento, se me fue al cielo
  `,
  grief: `
    duelo, luto, entierro de mi bebé, funeral de mi bebé, enterrar a mi bebé, enterrar a mi hijo
  `,
  stillborn: `
    nació muerto, nació muerta, nacido muerto, bebé estrella, muerte fetal, muerte perinatal,
    nació sin vida, angelito, murió en mi vientre, mortinato, muerte neonatal, murió al nacer,
    pérdida perinatal
  `,
  firstWeeks: `
    primer trimestre, principio del embarazo, acabo de saber que estoy embarazada, test positivo,
    prueba positiva, dio positivo, un mes de embarazo, dos meses de embarazo,
    tres meses de embarazo, primeros meses, dos meses, tengo dos meses, un mes, recién embarazada,
    retraso, falta de regla, embarazo temprano, apenas embarazada, pocas semanas, temprana,
    recién supe, acabo de enterarme, me enteré que estoy embarazada, inicio del embarazo,
    acabo de hacerme el test, hacerme el test, me hice el test, salió positivo
  `,
  middleWeeks: `
    segundo trimestre, cuatro meses de embarazo, cinco meses de embarazo, seis meses de embarazo,
    cuarto mes, quinto mes, sexto mes, mitad del embarazo, tengo 5 meses, tengo cinco meses,
    tengo 4 meses, tengo 6 meses, estoy de 5 meses, 5 meses de embarazo, 4 meses de embarazo,
    6 meses de embarazo, estoy de cinco meses
  `,
  lastWeeks: `
    tercer trimestre, siete meses de embarazo, ocho meses de embarazo, nueve meses de embarazo,
    séptimo mes, octavo mes, noveno mes, final del embarazo, último trimestre, últimas semanas,
    estoy de 8 meses, estoy de 7 meses, estoy de 9 meses, 7 meses de embarazo, 8 meses de embarazo,
    9 meses de embarazo, tengo 8 meses, tengo 9 meses, tengo 7 meses
  `,
  birth: `
    parto, partos, nacimiento, parir, dar a luz, nacer, nacido, alumbramiento, nació, aliviarme,
    aliviada, paritorio, pariendo
  `,
  fear: `
    miedo, miedos, temor, asustada, aterrada, pánico a, terror, tocofobia, fobia, da miedo,
    horribles, asustan, asusta, temo, aterra, me aterra, aterrorizada, morirme en el parto,
    morir en el parto, miedo a parir, miedo a dar a luz, pavor, creo que mi bebé, creo que el bebé,
    creo que mi niño
  `,
  birthPlan: 'plan de parto, preferencias, preferencias de parto, escribir mis deseos',
  companion: `
    acompañante, doula, acompañarme, entrar conmigo, quién puede entrar, acompaña,
    compañía en el parto, estar conmigo, quién puede estar, puede entrar mi mamá, entrar mi madre,
    entrar al parto, sala de parto, dos personas, en el paritorio, mi hermana, mi mamá,
    mi madre conmigo, quién me acompaña
  `,
  trauma: `
    trauma, traumático, traumática, traumatizada, pesadilla, pesadillas, estrés postraumático,
    parto horrible, parto difícil, mal parto, violencia obstétrica, cesárea de urgencia,
    no puedo olvidar, flashbacks, recuerdos del parto, recuerdo del parto, mal recuerdo,
    parto fue horrible, parto fue muy duro, parto terrible, salió mal, me trataron mal,
    no lo puedo olvidar, parto muy malo, mi parto muy malo, parto malo, traumada,
    me da ansiedad recordar, me trataron en el parto, lo mal que me trataron, mal que me trataron,
    trato en el parto, me dejó mal de la cabeza, parto me dejó
  `,
  navel: 'ombligo, ombliguito, muñón, cordón del ombligo',
  smell: 'huele, olor, huele mal, apesta, mal olor, pus',
  bath: `
    baño del bebé, bañar, bañarlo, bañarla, baña, bañera, lavar, ducha, tina, bañarse,
    cortar las uñas, uñas, primer baño, primer bañito
  `,
  skin: `
    piel, piel seca, se pela, costra láctea, eccema, acné, dermatitis, irritado, irritada,
    culito rojo, colita rozada, rozadura, rozado, crema, pomada, escaldado del pañal
  `,
  hear: `
    oye, oír, escucha, escuchar, oído, música, cantar, canciones, sonidos, ruido, ruidos,
    concierto, voz
  `,
  position: `
    boca arriba, boca abajo, de lado, de costado, lado izquierdo para dormir, postura, posición,
    posiciones, no encuentro postura
  `,
  heartburn: `
    acidez, agruras, ardor de estómago, piernas inquietas, reflujo ácido, calambres en las piernas
  `,
  discharge: 'flujo, secreción, líquido, flujo blanco',
  period: 'regla, menstruación, periodo, período',
  visit: `
    visita, ayuda en casa, tareas de la casa, no me ayuda, no ayuda, no hace nada, hago todo yo,
    quehaceres, limpieza de la casa, ver al bebé, conocer al bebé, vienen a casa,
    viene mucho a casa, sin avisar, se mete en todo, se meten, opinan, consejos, demasiada gente,
    límites, todos quieren, me dice cómo tengo que, cómo tengo que cuidar, viene todos los días,
    me critica, critican, se mete, se entromete, opiniones
  `,
  argue: `
    pelea, peleas, peleamos, pelear, discutir, discutimos, discusión, discusiones, matrimonio,
    divorcio, separación, separarme, celos, celoso, infiel, relación de pareja, crisis de pareja
  `,
  metime: `
    tiempo para mí, relajarme, relajar, descansar, descanso, autocuidado, meditación,
    un rato para mí, desconectar
  `,
  talk: `
    cómo decirle, cómo le digo, qué decir, decirle al médico, decirle a mi médico,
    decirle a la matrona, intérprete, traductor, encontrar las palabras, contarle
  `,
  homeFirst: `
    primera noche, primera noche en casa, primeros días en casa, volver a casa, vuelta a casa,
    gruñe, hace ruidos, ruiditos, recién llegados del hospital, llegamos a casa,
    acabamos de llegar a casa, no sé qué hacer con el bebé, primera semana en casa,
    primeros días en casa con, en el domicilio, primeros días con el recién nacido
  `,
  skinToSkin: `
    piel con piel, primera hora, hora dorada, vitamina k, corte del cordón, pinzamiento,
    bebé en mi pecho, en mi pecho después de nacer, sobre mi pecho
  `,
  weight: `
    peso, kilos, bajar de peso, adelgazar, gorda, sobrepeso, engordar, engordé, bebé grande,
    bebé pequeño, muy pequeño
  `,
  name: `
    nombre, nombres, llamar al bebé, llamarse, apellido, apellidos, nombres de niña,
    nombres de niño
  `,
};
