import type { Article, Translated } from '../../types';

export const afterwards: readonly Translated<Article>[] = [
  {
    id: '2807',
    title: 'Piel amarilla: la ictericia del recién nacido',
    body: `<p>Más de la mitad de los bebés se pone un poco amarilla el segundo o tercer día. Suele pasar en dos semanas, y lo único que hace falta es
      leche, y mucha.</p>
      <p><strong>Llama al número de emergencias de tu país</strong> si tu bebé está amarillo y apenas come, cuesta despertarlo, está flojo o su llanto
      es muy agudo.</p>
      <h2>Tiene que verlo un médico ahora, de día o de noche, si</h2>
      <ul>
        <li>tu bebé se pone amarillo <strong>el primer día</strong></li>
        <li>el amarillo es cada vez más fuerte, o llega a las piernas</li>
        <li>sus heces son muy claras o su orina es oscura</li>
      </ul>
      <h2>Cómo comprobarlo</h2>
      <p>Ponte junto a una ventana. Aprieta con suavidad un dedo en su nariz o su frente, y mira el color al soltar. En la piel morena o negra, mira
      el blanco de los ojos, las encías, las palmas y las plantas.</p>
      <h2>De dónde viene</h2>
      <p>Antes de nacer, tu bebé necesitaba más glóbulos rojos que ahora. Se están deshaciendo, y el hígado todavía aprende a limpiar lo que queda. Si
      se acumula demasiado, esa sustancia amarilla puede dañar el cerebro. Por eso se mide, con una luz en la piel o con una gota de sangre del
      talón.</p>
      <h2>Si tu bebé necesita tratamiento</h2>
      <p>Estará uno o dos días bajo una luz azul, en pañal y con los ojos tapados. Puedes sentarte justo al lado, y sacarlo para darle de comer.</p>
      <p>Tomar el sol no es un tratamiento. Un recién nacido se quema y se calienta demasiado muy deprisa.</p>
      <h2>Después de dos semanas</h2>
      <p>Si entonces sigue amarillo, o a las tres semanas si nació antes de tiempo, pide un análisis de sangre. En los bebés que toman pecho casi
      nunca es nada, pero hay que descartar una enfermedad rara del hígado.</p>`,
  },
  {
    id: '2810',
    title: 'Mastitis: un pecho caliente y dolorido',
    body: `<p>Te duele una parte del pecho, está caliente y dura, y tienes el cuerpo como si fueras a pasar una gripe. Seguramente es una mastitis,
      una inflamación. <strong>Sigue dando el pecho como siempre: tu leche sigue siendo buena para tu bebé.</strong> Enfría el pecho, descansa, y
      llama hoy a tu comadrona o a tu médico.</p>
      <p>En la piel clara suele verse una mancha roja. En la piel oscura quizá lo notes más que verlo.</p>
      <p><strong>Si tienes 38 °C (100,4 °F) o más, escalofríos o te encuentras muy mal, llama ahora a tu comadrona o a tu médico, de día o de
      noche.</strong></p>
      <h2>Llama hoy a un médico si</h2>
      <ul>
        <li>sale pus, o hay un bulto que no se va</li>
        <li>el pezón tiene grietas y parece infectado</li>
      </ul>
      <p>Puede que necesites un antibiótico. Hay algunos que puedes tomar mientras das el pecho.</p>
      <h2>Lo que ayuda ahora</h2>
      <ul>
        <li>Algo frío, envuelto en un paño, diez minutos después de cada toma</li>
        <li>Ibuprofeno o paracetamol (acetaminofén), si normalmente te sientan bien</li>
        <li>Dar el pecho cuando tu bebé quiera, y no más. Vaciarlo con el sacaleches empeora la hinchazón.</li>
        <li>Un sujetador blando, o ninguno</li>
        <li>Cama, agua, y otra persona para todo lo demás</li>
      </ul>
      <h2>Lo que es mejor evitar</h2>
      <p>No masajees la zona dura ni la aprietes. Si quieres hacer algo, acaríciala tan suavemente como a un gato, hacia la axila. Y no dejes de dar
      el pecho de un día para otro, porque puede empeorar.</p>
      <h2>Para que no vuelva</h2>
      <p>Evita pasar muchas horas entre tomas. Mira si te aprieta un sujetador, un fular o la correa de un bolso. Que te vean pronto los pezones
      doloridos. Si vuelve siempre al mismo sitio, pide una ecografía del pecho.</p>`,
  },
  {
    id: '2306',
    title: 'Anticonceptivos después del parto',
    body: `<p>Puedes quedarte embarazada tres semanas después del parto, antes de la primera regla e incluso dando el pecho. Si no quieres, elige algo
      antes de volver a tener relaciones. Con casi todos los métodos puedes empezar enseguida.</p>
      <table>
        <tr><th>Qué</th><th>Desde cuándo</th></tr>
        <tr><td>Preservativo</td><td>Enseguida</td></tr>
        <tr><td>Implante, o píldora con una hormona</td><td>Enseguida, también si das el pecho</td></tr>
        <tr><td>DIU, con o sin hormonas</td><td>En los dos días siguientes al parto, o a partir de cuatro semanas</td></tr>
        <tr><td>Píldora, parche o anillo con dos hormonas</td><td>Si das el pecho, a los seis meses (en algunos países ya a las seis semanas:
        pregunta). Si no, a las tres semanas, o a las seis si tienes más riesgo de coágulos</td></tr>
      </table>
      <h2>¿Me protege dar el pecho?</h2>
      <p>Sí, bastante bien, pero solo mientras se cumplan tres cosas: tu bebé tiene menos de seis meses, no toma nada más que tu leche de día y de
      noche, y no has tenido la regla. En cuanto cambia una de ellas, necesitas algo más.</p>
      <h2>Si prefieres no usar hormonas</h2>
      <p>El preservativo y el DIU de cobre funcionan sin ellas. Contar los días todavía no es seguro, porque tu ciclo no se ha asentado. Si no quieren
      más hijos, uno de los dos puede esterilizarse. En un hombre la operación es más pequeña.</p>
      <h2>Si algo ha fallado</h2>
      <p>Pide la anticoncepción de urgencia. Cuanto antes la tomes, mejor funciona, y en la farmacia saben cuál va bien si das el pecho. En las tres
      primeras semanas no necesitas nada.</p>
      <h2>Cuánto conviene esperar</h2>
      <p>Lo mejor para tu cuerpo es que pasen entre un año y medio y dos años del parto al siguiente embarazo, sobre todo después de una cesárea. Si
      llega antes, te cuidarán bien.</p>
      <h2>Lo decides tú</h2>
      <p>Si alguien te esconde las píldoras, se quita el preservativo o te presiona para tener otro hijo, eso es maltrato. Tu comadrona o tu médico
      puede darte algo que nadie más vea.</p>`,
  },
  {
    id: '2404',
    title: 'Una nota para las tres de la mañana',
    body: `<p>Estás despierta, y también alguien muy pequeño. Parece que todos los demás duermen. Esto es lo que te dirían otras madres si pudieran
      atravesar la pared.</p>
      <blockquote>No tiene que ser una buena noche. Solo tiene que pasar, y va a pasar.</blockquote>
      <blockquote>Estaba segura de que era la única que lo hacía mal. Luego conocí a las demás.</blockquote>
      <blockquote>Puedes querer a tu hijo y odiar esta hora.</blockquote>
      <blockquote>Una vez metí el móvil en la nevera y puse la mantequilla a cargar. Sobrevivimos todos.</blockquote>
      <blockquote>El mío tiene catorce años, y no consigo sacarlo de la cama antes de las doce.</blockquote>
      <hr>
      <p>Bebe un poco de agua. Deja caer los hombros. Pon una mano donde haya calor.</p>
      <p>Y si está más oscuro que eso, no tienes que esperar a la mañana. <a href="https://findahelpline.com">En esta lista de teléfonos de ayuda</a>
      hay gente de tu país que también está despierta. <strong>Si tienes miedo de hacerte daño o de hacérselo a tu bebé, llama ahora al número de
      emergencias de tu país.</strong></p>`,
  },
  {
    id: '2503',
    title: 'Cuando se te escapa la orina',
    body: `<p><strong>Si estás embarazada y te sale un líquido como agua que no puedes aguantar, llama ahora a la maternidad.</strong> Puede que hayas
      roto aguas, o la fuente, aunque solo sea un goteo.</p>
      <p>A una de cada tres mujeres, más o menos, se le escapa un poco de orina después de tener un bebé: al reír, al toser, al saltar o si no llega a
      tiempo. Es frecuente, pero no tienes por qué vivir con ello. Con el entrenamiento adecuado, la mayoría mejora mucho.</p>
      <p><strong>Ve enseguida a un hospital</strong> si no notas cuándo la vejiga está llena, si no puedes orinar o no puedes vaciarla, si tienes
      dormida la piel entre las piernas o si de repente no puedes notar o aguantar las heces. Puede haber un nervio de la espalda aprisionado, y
      cuanto antes se libere, mejor se cura.</p>
      <h2>Llama esta semana a tu comadrona o a tu médico si</h2>
      <ul>
        <li>de vez en cuando se te escapan un poco las heces</li>
        <li>no puedes aguantar los gases</li>
      </ul>
      <p><strong>Si te escuece al orinar o tienes fiebre, llama ahora, de día o de noche:</strong> puede ser una infección.</p>
      <h2>Lo que ayuda</h2>
      <ul>
        <li>Entrena el suelo pélvico tres veces al día, durante al menos tres meses.</li>
        <li>Aprieta justo antes de estornudar o de levantar algo.</li>
        <li>Bebe como siempre. La orina oscura y fuerte irrita la vejiga.</li>
        <li>No vayas «por si acaso» cada media hora. La vejiga se acostumbra.</li>
        <li>Prueba una semana con menos café y menos bebidas con gas.</li>
      </ul>
      <h2>Cuando tienes que ir ahora mismo</h2>
      <p>Quédate quieta o siéntate. Aprieta rápido unas cuantas veces y dale algo que hacer a la cabeza, como decir los meses al revés. Las ganas se
      pasan en un minuto. Luego camina, no corras.</p>
      <h2>Mientras tanto</h2>
      <p>Las compresas para pérdidas de orina se mantienen más secas que las de la regla. Un pantalón oscuro, y otro de repuesto en el bolso, han
      salvado muchos paseos.</p>
      <h2>Si no se va</h2>
      <p>Pide ver a una fisioterapeuta especializada en suelo pélvico, a los tres meses o a los tres años. Nunca es tarde. Si el entrenamiento no
      basta, hay soportes que se ponen como un tampón, medicinas y pequeñas operaciones.</p>
      <blockquote>Se lo conté a una amiga, y me dijo: yo también, desde 2019. Nos reímos, y luego tuvimos que correr las dos.</blockquote>`,
  },
  {
    id: '2504',
    title: 'Una sensación de peso ahí abajo',
    body: `<p>Si sientes como si algo se te fuera a salir, o ves o tocas un bulto en la vagina, puede que el útero, la vejiga o el intestino hayan
      bajado un poco. Se llama prolapso. No es peligroso, es frecuente después de un parto, y a menudo mejora durante el primer año.</p>
      <p><strong>Ve enseguida a un hospital si no puedes orinar.</strong> <strong>Llama ahora a tu comadrona o a tu médico, de día o de
      noche,</strong> si tienes 38 °C (100,4 °F) o más. Ve hoy a un médico si el bulto duele o sangra.</p>
      <h2>Lo que lo hace más ligero</h2>
      <ul>
        <li>Acuéstate diez minutos a mediodía, con un cojín debajo de las nalgas.</li>
        <li>Entrena el suelo pélvico todos los días.</li>
        <li>Suelta el aire al levantar algo. Deja que tu hijo mayor se suba solo a la silla del auto.</li>
        <li>En el baño, pon los pies en un taburete, y no hagas fuerza.</li>
        <li>Si tienes una tos que no se va, que te la miren.</li>
      </ul>
      <h2>Por qué es peor al final del día</h2>
      <p>Todo lo que cargas durante el día tira hacia abajo, y acostarte por la noche te quita ese peso. Por eso, lo que sientes a las seis de la
      tarde dice poco sobre mañana. Muchas mujeres lo notan más también antes de la regla, o mientras dan el pecho.</p>
      <h2>Qué se puede hacer</h2>
      <p>Tu comadrona o tu médico puede decirte en unos minutos qué es. Una fisioterapeuta puede enseñarte los ejercicios que te convienen. Un anillo
      blando en la vagina, que se llama pesario, puede sujetarlo todo mientras corres detrás de un niño. La operación es para más adelante, y solo si
      no basta con nada más.</p>
      <h2>Seguir activa</h2>
      <p>Sigue moviéndote, y deja que esa sensación de peso te diga cuánto. Caminar, nadar y montar en bicicleta van bien. Los saltos y las pesas
      grandes pueden esperar.</p>
      <h2>Sigue siendo tu cuerpo</h2>
      <p>Muchas mujeres se sienten rotas, o no quieren que las toquen. Puedes tener relaciones con un prolapso. No lo empeora, siempre que a ti te
      siente bien.</p>`,
  },
  {
    id: '2505',
    title: 'Volver a correr',
    body: `<p>Espera al menos tres meses antes de correr o saltar, aunque te sientas fuerte antes. Hasta entonces, camina, cada semana un poco más
      rápido. En cada paso de una carrera, tu suelo pélvico recibe más que todo tu peso, y todavía se está curando.</p>
      <h2>¿Estás lista?</h2>
      <p>Prueba esto en casa. Si puedes hacerlo todo sin que se te escape la orina, sin dolor y sin sensación de peso, puedes empezar.</p>
      <ol>
        <li>Camina media hora.</li>
        <li>Quédate diez segundos sobre una pierna, y después sobre la otra.</li>
        <li>Trota un minuto sin moverte del sitio.</li>
        <li>Da diez saltitos sobre cada pierna.</li>
      </ol>
      <h2>Las primeras cuatro semanas</h2>
      <table>
        <tr><th>Semana</th><th>Tres veces por semana</th></tr>
        <tr><td>1</td><td>Corre 1 minuto, camina 2, cinco veces</td></tr>
        <tr><td>2</td><td>Corre 2 minutos, camina 2, cinco veces</td></tr>
        <tr><td>3</td><td>Corre 3 minutos, camina 1, cinco veces</td></tr>
        <tr><td>4</td><td>Corre 10 minutos, haz una pausa, corre 5</td></tr>
      </table>
      <p>Da el pecho o sácate leche antes de salir, y lleva un sujetador firme. No corras con el cochecito hasta que tu bebé tenga al menos seis
      meses, y solo con uno hecho para eso.</p>
      <h2>Cuándo hacer menos</h2>
      <p>Vuelve una semana atrás si se te escapa la orina o si sientes que algo tira hacia abajo. Si sangras y no es la regla, para, y pregunta a tu
      comadrona o a tu médico antes de volver a correr. Si sangras mucho, llama ahora, de día o de noche. <strong>Para y llama al número de
      emergencias de tu país</strong> si te duele el pecho o no recuperas el aliento.</p>
      <h2>¿Por qué esperar, si me siento bien?</h2>
      <p>Porque te sientes fuerte mucho antes de que se hayan curado los músculos y los ligamentos de dentro. A las mujeres que empiezan demasiado
      pronto se les escapa a menudo la orina más tarde, y entonces tienen que parar más tiempo. Después de una cesárea o de un desgarro grande, o si
      apenas duermes, date más de tres meses.</p>`,
  },
  {
    id: '2307',
    title: 'El sexo después de tener un bebé',
    body: `<p>No hay una fecha para la que tengas que estar lista. Algunas mujeres tienen ganas a las tres semanas, muchas a los tres meses, otras al
      año. Lo mejor es esperar a que hayas dejado de sangrar y todo esté curado.</p>
      <h2>Por qué puede sentirse distinto</h2>
      <ul>
        <li>Dar el pecho deja la vagina más seca y más delicada. Un lubricante a base de agua ayuda mucho, y un médico puede recetarte una crema.</li>
        <li>Llevas todo el día con alguien encima, y quieres tu piel para ti.</li>
        <li>Estás cansada, o te da miedo que duela.</li>
        <li>Puede que se te salga la leche. Para eso están las toallas.</li>
      </ul>
      <h2>Sin prisa</h2>
      <p>Empieza con tu propia mano, para saber cómo se siente todo ahora. Estar cerca no tiene que llevar a ninguna parte. Elige una postura en la
      que tú decidas la profundidad y el ritmo, y para en cuanto duela.</p>
      <h2>Hablarlo</h2>
      <p>«Te extraño, y no quiero sexo»: las dos cosas pueden ser verdad. Di qué te gustaría en su lugar: un abrazo largo, un masaje en los pies, una
      noche sin teléfonos.</p>
      <h2>Cuándo buscar ayuda</h2>
      <p>Si después de varios intentos, o de tres meses, sigue doliendo, habla con tu comadrona, con un médico o con una fisioterapeuta de suelo
      pélvico. Las cicatrices, los músculos tensos y la sequedad tienen tratamiento. El dolor no es el precio de tener un hijo. <strong>Si después
      sangras mucho o tienes fiebre, llama ahora a un médico, de día o de noche.</strong> Si empapas una compresa o toalla sanitaria grande en una
      hora, llama al número de emergencias de tu país.</p>
      <h2>No olvides los anticonceptivos</h2>
      <p>Puedes quedarte embarazada tres semanas después del parto, antes de la primera regla.</p>
      <h2>Basta con un no</h2>
      <p>Nadie tiene derecho a tu cuerpo: ni un marido, ni porque haya pasado mucho tiempo. Si te presionan o te obligan, no es culpa tuya, y hay
      personas que pueden ayudarte.</p>`,
  },
  {
    id: '2402',
    title: 'Dejar que otros ayuden',
    body: `<p>«Avísame si necesitas algo» se dice con cariño, y te da una cosa más en la que pensar. Contesta con algo pequeño y claro: «¿Puedes traer
      sopa el jueves?» Casi todo el mundo siente alivio.</p>
      <h2>Una lista para la nevera</h2>
      <p>Quien pase por casa puede elegir algo:</p>
      <ul>
        <li>Poner una lavadora, o tender la ropa</li>
        <li>Sacar la basura</li>
        <li>Pasear el cochecito por el barrio media hora mientras duermes</li>
        <li>Leerle al hermano o a la hermana mayor</li>
        <li>Traer pan, leche y fruta</li>
        <li>Sentarse ahí y no decir nada inteligente</li>
      </ul>
      <h2>Las visitas</h2>
      <p>Puedes decir que no, o «todavía no», o «una hora». Todo el mundo se lava las manos, nadie besa al bebé, y quien tenga un resfriado o un
      herpes en el labio se queda en casa. Lo que para un adulto es una molestia puede ser peligroso para un recién nacido.</p>
      <h2>Cuando la ayuda no ayuda</h2>
      <p>Hay quien trae consejos en vez de sopa. «Gracias, lo pensaré» pone fin a casi todas esas conversaciones. Si alguien te hace sentir pequeña en
      tu propia casa, la visita se ha terminado. Pide a una amiga que se ponga en la puerta y diga que estás durmiendo.</p>
      <h2>Si no hay nadie</h2>
      <p>Quizá tu familia está lejos, o no te hace bien. Pregunta a tu comadrona por centros para familias, grupos abiertos y voluntarias que van a
      las casas. Entrar en una sala llena de desconocidas cuesta la primera vez. Todas han pasado por eso.</p>
      <h2>No tienes que devolverlo</h2>
      <p>Ni ahora, ni con lo mismo. Un día serás tú quien esté en la puerta de alguien con sopa.</p>`,
  },
  {
    id: '2403',
    title: 'La vida en pareja',
    body: `<p>La mayoría de las parejas discute más en el primer año con un bebé que nunca antes. A los dos les falta sueño, y cada cual ve sobre todo
      lo que hace. Ayuda hablar de tareas y no de defectos, y no hacerlo de noche.</p>
      <h2>Quince minutos, un domingo</h2>
      <ol>
        <li>Cada uno dice una cosa que el otro hizo bien, sin ningún «pero».</li>
        <li>Se repasa la semana: ¿quién se levanta cuándo, y quién tiene libre qué noche?</li>
        <li>Cada uno dice una cosa que tiene que cambiar.</li>
      </ol>
      <p>Después, haz con tu pareja una lista de todo aquello en lo que alguien tiene que pensar: vacunas, pañales, regalos, formularios. Se reparte
      el pensar, no solo el hacer. Quien se queda con una tarea se queda con toda.</p>
      <h2>Cuando los dos están seguros de hacer más</h2>
      <p>Seguramente los dos tienen razón. No lleves la cuenta. Pregunta qué le haría más fácil el día de mañana a la otra persona, y hazlo.</p>
      <h2>Qué decir a las cuatro de la mañana</h2>
      <ul>
        <li>«Estoy demasiado cansada para esto. ¿Mañana a las diez?»</li>
        <li>«No necesito una solución. Necesito un abrazo».</li>
        <li>«Por favor, tómala tú. Necesito diez minutos».</li>
      </ul>
      <h2>La otra persona también puede enfermar</h2>
      <p>Uno de cada diez hombres, más o menos, tiene una depresión en torno al nacimiento de su bebé, y otras parejas también. Puede que se les note
      más el enojo o la distancia que la tristeza. Un médico también puede ayudarles.</p>
      <h2>Cuando es más que discutir</h2>
      <p>Si le tienes miedo a tu pareja, si te pega, te empuja, te vigila o te aparta de tus amigas o de tu dinero, eso no es el cansancio del primer
      año. Puedes recibir ayuda sin tener que decidir nada hoy. <strong>Si estás en peligro ahora, llama al número de emergencias de tu
      país.</strong></p>`,
  },
];
