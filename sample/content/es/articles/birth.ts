/*
 * Holds the Spanish birth articles as plain data, an ordered list of objects pairing an id and a
 * plain-text title with a body of HTML. Nothing is computed here: the bodies are template literals
 * without substitutions, so the text a consumer reads is exactly what is typed, including line
 * breaks and indentation inside paragraphs. The type import disappears at compile time, which
 * leaves the module with no runtime dependency from it and no side effects on load. Articles stand
 * alone in the data, and where one points the reader elsewhere it does so in prose rather than
 * through an id.
 */
import type { Article, Translated } from '../../types';

/**
 * The sequence is set by hand and does not follow the ids (2201, 2206, 2208, 2205), so sorting by
 * id would change what an iterating consumer sees. Ids are strings, so a lookup with the number
 * 2201 under strict equality finds nothing. The readonly modifier stops pushes and reassignment of
 * elements at compile time but does not freeze the array at run time. Inside a body, a backtick or
 * a dollar sign followed by a brace must be escaped, or it ends the string or starts a
 * substitution. The hospital bag pointer in 2201 repeats interface labels as text, so renaming
 * those labels means editing it too.
 */
export const birth: readonly Translated<Article>[] = [
  {
    id: '2201',
    title: '¿Ha empezado el parto?',
    body: `<p><strong>Si estás de menos de 37 semanas y la barriga se te pone dura una y otra vez, o pierdes líquido, llama ahora a la
      maternidad,</strong> aunque no te duela.</p>
      <p>Si la barriga se te pone dura a intervalos regulares, cada vez un poco más tiempo y con más fuerza, el parto está empezando. Con el primer
      bebé suele haber tiempo de sobra, y puedes quedarte en casa mientras te sientas segura allí. Si tienes dudas, llama. A nadie le molesta una
      falsa alarma.</p>
      <h2>Llama ahora a la maternidad si</h2>
      <ul>
        <li>has roto aguas, o se te ha roto la fuente, sobre todo si el líquido es verde o marrón o huele mal</li>
        <li>pierdes más sangre que un hilito mezclado con moco</li>
        <li>tu bebé se mueve menos</li>
        <li>el dolor no para entre las contracciones, o tienes fiebre o un dolor de cabeza intenso</li>
      </ul>
      <p><strong>Llama al número de emergencias de tu país</strong> si ves o tocas el cordón, si empapas una compresa o toalla sanitaria grande en una
      hora o si tienes que pujar y no te da tiempo de llegar al hospital. Si es el cordón, ponte de rodillas con la cabeza baja y las nalgas en alto,
      y quédate así hasta que llegue la ayuda.</p>
      <h2>¿Contracciones falsas o de parto?</h2>
      <table>
        <tr><th>Falsas</th><th>De parto</th></tr>
        <tr><td>Vienen de vez en cuando</td><td>Vienen cada vez más seguidas</td></tr>
        <tr><td>Se quedan igual</td><td>Se hacen más largas y más fuertes</td></tr>
        <tr><td>Aflojan si caminas, te bañas o te acuestas</td><td>Siguen, hagas lo que hagas</td></tr>
      </table>
      <h2>Cuándo salir de casa</h2>
      <p>Con el primer bebé: cuando llevas una hora con contracciones cada cinco minutos, duran más o menos un minuto y no puedes hablar mientras
      pasan. Sal antes si ya has dado a luz, si vives lejos o si te han dicho que vayas pronto.</p>
      <h2>Si rompes aguas y no pasa nada más</h2>
      <p>Ponte una compresa o toalla, mira el color y llama. Puede salir de golpe, o un goteo que no para. El parto suele empezar en un día. Te dirán
      cuándo tienes que ir, y en qué fijarte hasta entonces.</p>
      <h2>¿Está lista la bolsa?</h2>
      <p>Lo que tienes que llevar está en la lista «La bolsa para el hospital»: ve a <em>embarazada</em>, <em>mi lista</em>.</p>
      <h2>Mientras tanto</h2>
      <p>Duerme, si es de noche. Come algo. Date una ducha caliente. Avisa a la persona que te acompaña y a nadie más, si no quieres un mensaje cada
      diez minutos.</p>`,
  },
  {
    id: '2206',
    title: 'Un parto, hora a hora',
    body: `<p>Un primer parto suele durar de 6 a 18 horas desde que las contracciones son fuertes y regulares, y el segundo más o menos la mitad. Hay
      un comienzo largo, un medio duro y un final corto, con mucho más descanso entre medias de lo que muestran las películas.</p>
      <h2>1. El arranque</h2>
      <p>El cuello del útero se ablanda, se acorta y se abre los primeros centímetros. Puede llevar una noche o dos, con pausas. Donde mejor se pasa
      es en casa: en tu propia cama, en la bañera, con una serie y un poco de sopa.</p>
      <h2>2. La dilatación</h2>
      <p>Ahora las contracciones vienen cada tres a cinco minutos y piden toda tu atención. Entre una y otra hay calma: no duele, bebes un sorbo de
      agua, a veces te duermes. Estar de pie, de rodillas o inclinada hacia delante ayuda a tu bebé a encontrar el camino. Una comadrona escucha su
      corazón una y otra vez.</p>
      <p>Justo antes del final, muchas mujeres dicen «no puedo más». A las comadronas les gusta oírlo. Suele querer decir que ya falta muy poco.</p>
      <h2>3. Pujar</h2>
      <p>Con el primer bebé puede durar hasta tres horas, con los siguientes a menudo unos minutos. Da la sensación de tener muchas ganas de hacer
      caca. Algunas mujeres hacen un poco, y a nadie le importa. Quema cuando sale la cabeza. La comadrona te pedirá que jadees en vez de pujar, para
      que la piel tenga tiempo de estirarse.</p>
      <h2>4. La placenta</h2>
      <p>Sale entre media hora y una hora después, blanda y sin huesos. Con una inyección sale antes, y pierdes menos sangre.</p>
      <h2>Si va más despacio</h2>
      <p>Pasa, y no es culpa tuya. Muchas veces ayuda cambiar de postura, vaciar la vejiga, descansar o comer algo. Si no, hay suero con medicamento,
      hay ventosa o fórceps, y a veces hay cesárea. Deben decirte por qué, y deben preguntarte.</p>`,
  },
  {
    id: '2208',
    title: 'Si te inducen el parto',
    body: `<p>Muchos partos, en algunos países uno de cada tres, empiezan con medicamentos o con un pequeño globo. Te lo ofrecerán cuando esperar
      parezca más arriesgado que empezar: si has pasado bastante la fecha, si se ha roto la bolsa y no ocurre nada, o si tú o tu bebé no están del
      todo bien. Puede llevar dos o tres días, así que lleva un libro.</p>
      <p><strong>Si mientras tanto estás en casa, llama enseguida a la maternidad</strong> si tu bebé se mueve menos, si sangras, si rompes aguas (se
      rompe la fuente), si tienes fiebre o si las contracciones vienen una tras otra, sin pausa.</p>
      <h2>Cómo se hace</h2>
      <ol>
        <li>Puede que la comadrona te ofrezca primero despegar las membranas: con un dedo separa la bolsa del cuello del útero. Es molesto, y a veces
        no hace falta nada más.</li>
        <li>Después se ablanda el cuello del útero, con pastillas, un gel o un globito. Es la parte larga. A veces puedes esperar en casa.</li>
        <li>Cuando se ha abierto un poco, se rompe la bolsa. A tu bebé no le duele.</li>
        <li>Si las contracciones no empiezan solas, te ponen un suero.</li>
      </ol>
      <h2>En qué se diferencia</h2>
      <p>Las contracciones pueden ser más seguidas y doler más, así que pregunta pronto por el alivio del dolor. El corazón de tu bebé se vigila más
      de cerca. Aun así puedes estar de pie, de rodillas o sentada en una pelota. Pide un monitor que te deje moverte.</p>
      <h2>Antes de decir que sí</h2>
      <ul>
        <li>¿Por qué ahora? ¿Qué pasaría si esperamos dos días?</li>
        <li>Si esperamos, ¿cada cuánto nos van a revisar a mi bebé y a mí?</li>
        <li>¿Qué hacemos si no funciona?</li>
      </ul>
      <p>Es una propuesta. Puedes aceptarla, rechazarla o consultarla con la almohada.</p>
      <h2>Si te llevas una desilusión</h2>
      <p>Quizá lo habías imaginado de otra manera: despertarte de noche, el viaje, la sorpresa. Puedes estar triste por eso y tener un buen parto de
      todos modos.</p>`,
  },
  {
    id: '2205',
    title: 'Lo que ayuda contra el dolor',
    body: `<p>Hay más de una manera, y puedes combinarlas, cambiar o parar cuando quieras. Ponerse la epidural no es rendirse, y hacerlo sin ella no
      es un concurso.</p>
      <table>
        <tr><th>Qué</th><th>A favor</th><th>En contra</th></tr>
        <tr><td>Agua tibia, movimiento, masajes</td><td>Siempre a mano, sin efectos secundarios</td><td>Suavizan el dolor, no lo quitan</td></tr>
        <tr><td>TENS: pequeños impulsos eléctricos en la espalda</td><td>Lo controlas tú</td><td>Ayuda sobre todo al principio; no en la
        bañera</td></tr>
        <tr><td>Gas para respirar</td><td>Actúa en medio minuto, y se va igual de rápido</td><td>Puede dar náuseas o mareo</td></tr>
        <tr><td>Una inyección de una medicina fuerte para el dolor</td><td>Te deja descansar unas horas</td><td>Puede darles sueño a ti y a tu
        bebé</td></tr>
        <tr><td>Epidural</td><td>Quita casi todo el dolor, o todo</td><td>Puede que no puedas caminar; pujar puede llevar más tiempo</td></tr>
      </table>
      <p>Pregunta antes qué ofrecen donde vas a dar a luz, y si allí ponen la epidural también de noche.</p>
      <h2>Una respiración que puedes aprender esta noche</h2>
      <ol>
        <li>Cuando empiece, suelta el aire y deja caer los hombros.</li>
        <li>Toma aire por la nariz, el que entre solo.</li>
        <li>Suelta el aire con los labios flojos, largo y grave, como si enfriaras la sopa. Haz todo el ruido que quieras.</li>
        <li>Después de cuatro o cinco respiraciones ya has pasado la cima.</li>
      </ol>
      <p>Deja floja la mandíbula. Suena raro, pero ayuda a que se suelte todo lo demás.</p>
      <h2>Dilo cuando sea demasiado</h2>
      <p>Una cosa es un dolor que puedes sobrellevar, y otra es sufrir. Si sientes pánico, o que nadie te ayuda, di: «Necesito algo ahora». Si con la
      epidural todavía te duele, dilo también. Se puede ajustar.</p>`,
  },
  {
    id: '2202',
    title: 'Tus deseos para el parto',
    body: `<p>Escribe lo que es importante para ti, en una página como mucho, y llévala contigo. No es una orden, y nadie puede prometerte un parto de
      una manera determinada. Pero les dice quién eres a personas que no te han visto nunca, y así no tienes que explicarlo entre dos
      contracciones.</p>
      <h2>Lo que han escrito otras mujeres</h2>
      <ul>
        <li>«Por favor, avísenme antes de tocarme».</li>
        <li>«Quiero poder moverme, y probar la bañera».</li>
        <li>«No me ofrezcan la epidural. Ya la pediré yo».</li>
        <li>«Ofrézcanme la epidural pronto».</li>
        <li>«Mi primer idioma es el quechua. Por favor, hablen despacio, y busquen un intérprete para las decisiones».</li>
        <li>«Prefiero que me examine una mujer, si es posible».</li>
        <li>«Si me hacen una cesárea, quiero ver a mi bebé enseguida».</li>
        <li>«He sufrido violencia. Por favor, pregunten antes de cada examen».</li>
      </ul>
      <h2>Tres preguntas para empezar</h2>
      <ol>
        <li>¿Qué me hace sentir segura?</li>
        <li>¿Qué no debería pasar nunca sin que me pregunten?</li>
        <li>Si todo cambia, ¿qué seguirá siendo importante?</li>
      </ol>
      <h2>Piensa también en las horas después del parto</h2>
      <p>¿Quién se entera primero? ¿Cómo quieres alimentar a tu bebé? ¿Quieres visitas? Si tu religión o tu familia tiene una costumbre para esas
      horas, escríbela. Es más fácil hacerle sitio cuando los demás lo saben.</p>
      <h2>Siempre puedes preguntar, y siempre puedes decir que no</h2>
      <p>¿Para qué es esto? ¿Qué riesgos tiene? ¿Qué otra cosa podríamos hacer? ¿Qué pasa si esperamos? Puedes preguntarlo de todo lo que te
      propongan, y puedes cambiar de opinión a medio camino.</p>
      <p>Enséñale la página a tu comadrona o a tu médico unas semanas antes del parto. Allí saben qué es posible donde vas a dar a luz. Dale una copia
      a la persona que te acompaña, y dile qué línea es la más importante.</p>`,
  },
  {
    id: '2203',
    title: 'Quién va a estar contigo',
    body: `<p>Elige a alguien que mantenga la calma y haga lo que tú quieres, no lo que cree que deberías querer. Puede ser el otro progenitor, tu
      madre, una amiga o una doula. Las mujeres que tienen a alguien a su lado todo el tiempo necesitan menos medicinas para el dolor, y después
      guardan un mejor recuerdo del parto.</p>
      <h2>No tiene que ser tu pareja</h2>
      <p>Hay parejas que se desmayan, parejas que hablan demasiado y parejas maravillosas. Quizá quieras también a otra persona, o solo durante un
      rato. Y puedes pedirle a cualquiera que salga. Si no te atreverías a decirlo tú, avisa antes a tu comadrona, y ella lo hará por ti.</p>
      <h2>Hablarlo una vez, con calma</h2>
      <p>Pregúntale: «¿Qué vas a hacer si te grito? ¿Y si digo que me quiero ir a casa? ¿Y si dura dos días?» Dile qué te calma y qué te pone de los
      nervios.</p>
      <h2>Si no puede venir nadie</h2>
      <p>Díselo a tu comadrona o a tu médico. En muchos sitios hay voluntarias que acompañan a las mujeres, a menudo en su propio idioma. Hasta una
      voz al teléfono puede ayudar.</p>
      <h2>Para quien te acompaña</h2>
      <ul>
        <li>Come antes de salir, y lleva algo para picar.</li>
        <li>Ofrécele agua después de cada contracción. No hagas preguntas largas.</li>
        <li>Apriétale fuerte la parte baja de la espalda, si le gusta. Para en el mismo segundo en que no le guste.</li>
        <li>Apréndete la página con sus deseos, y habla por ella cuando ella no pueda.</li>
        <li>No te tomes nada como algo personal.</li>
        <li>Guarda el teléfono, salvo que ella quiera fotos.</li>
      </ul>
      <p>Y cuando haya pasado todo, di las palabras que una mujer recuerda treinta años después: «Lo lograste».</p>`,
  },
  {
    id: '2211',
    title: '¿Puedo comer durante el parto?',
    body: `<p>Sí, si tienes ganas y tu comadrona no ve ningún motivo en contra. Cosas pequeñas y ligeras, y mucho líquido.</p>`,
  },
];
