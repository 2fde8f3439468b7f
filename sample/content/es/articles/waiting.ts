/*
 * Supplies Spanish text for seven pregnancy and birth articles as one constant array, with no
 * functions and no work beyond building the literals at load. An entry pairs a string id with a
 * plain-text title and an HTML body. The type import is erased when compiled, so the module pulls
 * in nothing at run time, while the annotation still makes the compiler check the entries against
 * the translated article shape. The array is readonly to the type checker but not frozen, so
 * importers share one object, and a cast that mutates it would show everywhere.
 */
import type { Article, Translated } from '../../types';

/**
 * Array order is not id order: 2210 stands before 2207 and 2209, so sorting by id would change the
 * sequence. Bodies are template literals without substitutions; a backtick or a dollar sign with
 * an opening brace in new text needs escaping. Their line breaks and indentation belong to the
 * string, and normal HTML rendering collapses them to single spaces. Keep medical limits
 * consistent when editing: the fever limit recurs in 2103, 2105 and 2209, where 38 × 9 / 5 + 32
 * gives 100.4, written 100,4 with a decimal comma. In 2003, week 24 governs two separate warnings.
 */
export const waiting: readonly Translated<Article>[] = [
  {
    id: '2003',
    title: 'Las primeras patadas',
    body: `<p>Como burbujas, como una mariposa, como un pulgar que llama desde dentro: la mayoría nota moverse a su bebé por primera vez entre las
      semanas 16 y 24. Con el primero suele ser hacia la semana 20, con los siguientes un poco antes.</p>
      <p><strong>Si en la semana 24 no has notado nada, llama hoy a tu comadrona o a tu médico.</strong> Escucharán el corazón. Casi siempre está todo
      bien, y has hecho bien en preguntar.</p>
      <h2>Por qué puede tardar más</h2>
      <ul>
        <li>La placenta está delante y amortigua las patadas como un cojín.</li>
        <li>Estás todo el día de pie, y eso mece a tu bebé hasta que se duerme.</li>
        <li>Es tu primera vez, y crees que son gases.</li>
      </ul>
      <h2>Cómo notarlo</h2>
      <p>Túmbate de lado por la noche, pon una mano en la parte baja de la barriga y espera un cuarto de hora. Muchos bebés se despiertan en cuanto te
      acuestas.</p>
      <p>No necesitas un aparato para oír el corazón en casa. Puede captar tu propio pulso y tranquilizarte justo cuando deberías llamar.</p>
      <h2>¿Cuándo lo notan los demás?</h2>
      <p>Normalmente unas semanas después que tú. Y quién te toca la barriga lo decides tú, cada vez, también con la familia.</p>
      <blockquote>Iba en el autobús. Dije «¡oh!» en voz alta, y nadie supo por qué.</blockquote>
      <h2>Qué viene después</h2>
      <p>Las primeras semanas lo notarás unos días sí y otros no, y es normal. <strong>Desde la semana 24 deberías notarlo todos los días. Si tu bebé
      se mueve menos, o no se mueve, llama enseguida a la maternidad, también de noche.</strong> Poco a poco tendrá un ritmo: unas horas para dar
      patadas y otras para dormir. Aprende a conocerlo.</p>`,
  },
  {
    id: '2016',
    title: 'Nacer antes de tiempo',
    body: `<p>Más o menos uno de cada diez bebés llega antes de la semana 37, y la mayoría crece con salud. Si crees que el parto puede estar
      empezando antes de tiempo, no esperes a ver qué pasa. Hay una medicina que ayuda a los pulmones de tu bebé, y tarda unas horas en hacer
      efecto.</p>
      <h2>Señales de que puede estar empezando</h2>
      <p><strong>Llama enseguida a la maternidad</strong> si antes de la semana 37</p>
      <ul>
        <li>la barriga se te pone dura una y otra vez, con o sin dolor</li>
        <li>pierdes líquido, de golpe o poco a poco</li>
        <li>sangras</li>
        <li>tienes cólicos, un dolor sordo y nuevo en la espalda o una presión hacia abajo</li>
      </ul>
      <h2>Los primeros días en el hospital</h2>
      <p>Hay tubos, luces y alarmas. La mayoría de las alarmas solo quiere decir «échale un vistazo». Pregunta qué hace cada máquina, todas las veces
      que quieras. No estás de visita. Eres su madre, y ese es tu sitio a cualquier hora.</p>
      <h2>Lo que solo tú puedes darle</h2>
      <ul>
        <li><strong>Tu piel.</strong> Sobre tu pecho desnudo tu bebé mantiene el calor, su corazón se calma y crece mejor. Tu pareja también
        puede.</li>
        <li><strong>Tu voz y tu olor.</strong> Deja allí una tela que hayas llevado puesta.</li>
        <li><strong>Tu leche,</strong> si quieres y puedes. Pide un sacaleches en las primeras horas. Cada gota cuenta. Si no sale, puede que haya
        leche donada.</li>
      </ul>
      <h2>Dos cumpleaños</h2>
      <p>Durante los dos primeros años tu bebé tiene otra edad, contada desde el día en que tenía que nacer. Guíate por esa cuando esperes la primera
      sonrisa y los primeros pasos.</p>
      <h2>¿Y tú?</h2>
      <p>Puede que te sientas culpable, asustada o extrañamente lejos de todo. Les pasa a muchos padres y madres. Pregunta allí con quién puedes
      hablar: forma parte de los cuidados. Y vete a casa a dormir de vez en cuando. Te llamarán.</p>`,
  },
  {
    id: '2103',
    title: 'Picores: cuándo hay que mirarlos',
    body: `<p>Que te pique la barriga porque se estira es normal. <strong>Si te pican las palmas de las manos y las plantas de los pies, sin granos y
      más por la noche, es otra cosa. Llama ese mismo día a tu comadrona o a tu médico.</strong></p>
      <h2>Por qué importa</h2>
      <p>Puede significar que tu hígado no elimina bien la bilis. Le pasa a menos de una de cada cien mujeres, y a más en algunos países, como Chile,
      casi siempre después de la semana 28. Cuando es grave puede ser peligroso para tu bebé. Por eso te harán análisis de sangre y te verán más a
      menudo hasta el parto. Después, el picor desaparece.</p>
      <p>Otras señales son la orina oscura y las heces claras. <strong>Si se te ponen amarillos los ojos, ve ahora a un médico, de día o de
      noche.</strong> En la piel oscura se ve primero en el blanco de los ojos.</p>
      <h2>Si es el hígado</h2>
      <p>Pueden darte una medicina o una crema para el picor, y análisis regulares. Según los resultados, quizá te aconsejen provocar el parto unas
      semanas antes. Fíjate en los movimientos de tu bebé y llama enseguida a la maternidad si son menos. Suele repetirse en otro embarazo, así que
      dilo en la primera visita.</p>
      <h2>Si es solo la piel</h2>
      <ul>
        <li>Lávate con agua templada y poco jabón.</li>
        <li>Usa una crema sencilla, sin perfume, recién sacada de la nevera.</li>
        <li>Ponte algodón suelto y duerme en una habitación fresca.</li>
        <li>Lleva las uñas cortas. De noche te rascas sin darte cuenta.</li>
      </ul>
      <h2>Granitos en las estrías</h2>
      <p>Hacia el final, a algunas mujeres les salen en la barriga granitos que pican mucho. No son peligrosos, y un médico puede recetarte una crema.
      Si te salen ampollas, que te vean ese mismo día. Si tienes 38 °C (100,4 °F) o más, llama ahora, de día o de noche.</p>`,
  },
  {
    id: '2105',
    title: 'Medicinas y vitaminas',
    body: `<p><strong>Si has tomado demasiadas pastillas, o las ha tomado tu hijo, llama ahora al número de emergencias de tu país,</strong> aunque
      todo parezca ir bien.</p>
      <p>Si tomas una medicina que te han recetado, llama hoy a tu médico, y sigue como hasta ahora hasta que te conteste. En muchas
      enfermedades, como la epilepsia, el asma, la diabetes o la depresión, estar sin tratamiento es más arriesgado que la medicina. No empieces una
      nueva antes de preguntar.</p>
      <p><strong>Hay una excepción: la isotretinoína, la acitretina y la alitretinoína, para el acné, la psoriasis o el eccema. Déjalas ya y llama
      hoy.</strong> Pueden causar daños graves a tu bebé. Si tomas valproato, para la epilepsia o el trastorno bipolar, no lo dejes, pero ve hoy mismo
      a un médico.</p>
      <h2>Para el dolor y la fiebre</h2>
      <p>Lo primero es el paracetamol, que en algunos países se llama acetaminofén: la menor cantidad que te ayude, el menor tiempo posible. No tomes
      ibuprofeno, naproxeno, aspirina ni metamizol (también llamado dipirona; por ejemplo Nolotil o Novalgina) si no te lo dice un médico que sabe que
      estás embarazada, y mucho menos después de la semana 20.</p>
      <p><strong>Si tienes 38 °C (100,4 °F) o más, llama ahora a tu comadrona o a tu médico, de día o de noche.</strong></p>
      <h2>Si tomaste algo sin preguntar</h2>
      <p>Muchas medicinas llevan una advertencia solo porque nadie las ha probado en el embarazo. Llama a tu médico, a la farmacia o a una línea de
      información sobre medicamentos en el embarazo, y di qué tomaste, cuánto y cuándo.</p>
      <h2>Vitaminas que valen la pena</h2>
      <ul>
        <li><strong>Ácido fólico,</strong> 400 microgramos al día, desde antes del embarazo hasta la semana 12</li>
        <li><strong>Vitamina D,</strong> 10 microgramos al día, sobre todo en invierno, o si tienes la piel oscura o la llevas cubierta</li>
        <li><strong>Hierro,</strong> si un análisis muestra que lo necesitas, o si donde vives se lo dan a todas las embarazadas</li>
      </ul>
      <p>Evita las pastillas de vitamina A y el aceite de hígado de pescado: demasiado puede dañar a tu bebé.</p>
      <h2>Hierbas y aceites</h2>
      <p>Pregunta por infusiones, gotas y aceites igual que por una pastilla.</p>
      <h2>Vacunas</h2>
      <p>En el embarazo se recomiendan las de la gripe y la tosferina, y en muchos sitios las del VRS y la covid. Las vacunas vivas, como la del
      sarampión, tienen que esperar hasta después del parto.</p>`,
  },
  {
    id: '2210',
    title: 'Miedo al parto',
    body: `<p>Casi todas las mujeres tienen un poco de miedo, y a una de cada siete ese miedo le ensombrece el embarazo. Díselo a tu comadrona lo
      antes que puedas. Hay ayuda que funciona, y el miedo suele encoger cuando se dice en voz alta.</p>
      <h2>¿De qué tienes miedo exactamente?</h2>
      <p>«El parto» es demasiado grande para hablar de ello. Prueba a terminar esta frase: «Lo que más me asusta es…». Las mujeres dicen: perder el
      control. Que no me escuchen. Desgarrarme. Que sea como la última vez. Que uno de los dos muera. Cada uno de esos miedos tiene su propia
      respuesta.</p>
      <h2>Lo que puede ayudar</h2>
      <ul>
        <li>Una conversación larga con una comadrona o un médico que tenga tiempo, y no solo una vez</li>
        <li>Ver antes el sitio: la puerta, la cama, la bañera</li>
        <li>Un plan para aliviar el dolor, escrito en tu historia clínica</li>
        <li>Alguien que se quede contigo todo el tiempo</li>
        <li>Unas sesiones con una psicóloga</li>
      </ul>
      <p>Si sientes que no podrías soportar un parto vaginal, puedes pedir una cesárea. Deben escucharte y explicarte las dos cosas, no quitarte la
      idea.</p>
      <h2>Si alguien te ha hecho daño</h2>
      <p>Las mujeres que han sufrido violencia suelen temer que las toquen, que las sujeten o no poder irse. No tienes que contar la historia. Basta
      una frase: «Necesito que me pregunten antes de tocarme».</p>
      <h2>Cuando el miedo llega de noche</h2>
      <p>Pon los pies en el suelo. Toma aire contando hasta cuatro y suéltalo contando hasta seis, diez veces. Di en voz alta lo que ves: lámpara,
      silla, ventana. Estás aquí, y es esta noche, no el día del parto.</p>
      <p><strong>Si piensas en quitarte la vida, llama ahora al número de emergencias de tu país.</strong> Llama hoy a tu comadrona o a un médico si
      tienes ataques de pánico o si apenas duermes.</p>`,
  },
  {
    id: '2207',
    title: 'La primera hora con tu bebé',
    body: `<p>El sitio de tu bebé es tu pecho, piel con piel, con una toalla caliente por encima de los dos. Que se le vea la cara, con la nariz y la
      boca libres, y que haya alguien despierto a tu lado. Pesar, medir y vestir pueden esperar una hora. Tu piel le da calor y calma su respiración,
      y ayuda a tu útero a contraerse.</p>
      <h2>Lo que vas a ver</h2>
      <p>Una persona mojada y arrugada, quizá con la cabeza en punta y las manos azuladas. La cabeza se redondea en unos días, las manos toman color
      en unas horas. Si tiene azules los labios o la lengua, o se queda flojo, pide ayuda enseguida. Algunos bebés lloran, otros solo miran.</p>
      <h2>Lo que pasa a tu alrededor</h2>
      <ul>
        <li>El cordón se corta cuando ha dejado de latir, como pronto al cabo de un minuto.</li>
        <li>Alguien mira el color, el corazón, la respiración y los músculos de tu bebé al minuto y a los cinco minutos. Puede quedarse donde
        está.</li>
        <li>Te preguntarán si tu bebé puede recibir vitamina K, que protege de hemorragias raras pero peligrosas.</li>
        <li>Te apretarán la barriga y mirarán tu compresa, para estar seguros de que no pierdes demasiada sangre.</li>
      </ul>
      <h2>La primera toma</h2>
      <p>Muchos bebés encuentran el pecho por sí solos en esa hora, si les das tiempo. La primera leche es espesa y dorada, y una cucharadita es una
      comida. No le des nada más, ni agua ni miel. Si no quieres dar el pecho, esta hora es igual de buena para los dos con un biberón.</p>
      <h2>Si no puede ser así</h2>
      <p>A veces tú o tu bebé necesitan ayuda primero. Entonces tu pareja o una amiga puede abrirse la camisa, y tu hora llega después. La piel con
      piel también funciona el segundo día, y la segunda semana.</p>
      <h2>Si no sientes una ola de amor</h2>
      <p>Muchas mujeres se sienten cansadas, asombradas o casi nada. No dice nada de la madre que vas a ser.</p>`,
  },
  {
    id: '2209',
    title: 'Nacer por cesárea',
    body: `<p>Una cesárea es un parto. Casi siempre estás despierta, notas tirones pero no dolor, y ves a tu bebé en unos diez minutos. La operación
      entera dura menos de una hora, y casi siempre puede sentarse alguien a tu lado.</p>
      <h2>Cómo es</h2>
      <ol>
        <li>Una inyección en la espalda te duerme del pecho para abajo. Notas las piernas calientes y pesadas.</li>
        <li>Un tubo fino te vacía la vejiga, y te ponen una tela delante. Puedes pedir que la bajen cuando salga tu bebé.</li>
        <li>El corte es más o menos como tu mano de largo, justo por encima del vello.</li>
        <li>Según cuentan las mujeres, es como si alguien fregara los platos en tu barriga.</li>
        <li>Mientras te cosen, tu bebé puede estar sobre tu pecho.</li>
      </ol>
      <h2>Aquí también puedes pedir cosas</h2>
      <p>Música. Silencio. Que te cuenten lo que pasa, o que no. Descubrir tú misma si es niño o niña. Piel con piel en el quirófano.</p>
      <h2>Si fue una urgencia</h2>
      <p>Puede que hubiera carreras, muchas manos y nadie con tiempo para explicar. A veces hay que dormir a la mujer, y se pierde los primeros
      minutos. Si te pasó, pide en los días siguientes que alguien te cuente qué se hizo y por qué. Tienes derecho a saberlo, incluso años
      después.</p>
      <h2>Después</h2>
      <p>Te quedarás de uno a cuatro días. Levantarte el primer día duele, y te protege de los coágulos. Toma las medicinas para el dolor antes de que
      sea fuerte. Las primeras semanas no levantes nada que pese más que tu bebé.</p>
      <p><strong>Llama ahora al hospital, de día o de noche,</strong> si la herida se pone roja, caliente o supura, o si tienes 38 °C (100,4 °F) o
      más. <strong>Llama al número de emergencias de tu país</strong> si te duele el pecho o te falta el aire.</p>
      <blockquote>Alguien me preguntó si me daba pena no haber parido. Le dije: ¿y esto qué crees que es?</blockquote>`,
  },
];
