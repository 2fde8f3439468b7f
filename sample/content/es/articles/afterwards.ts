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
      una inflamación. <strong>Sigue dando el pecho como siempre: tu leche sigue siendo buena para tu bebé.</strong> Enfría el pecho, descansa, y que
      te lo miren si en un día no ha mejorado.</p>
      <p>En la piel clara suele verse una mancha roja. En la piel oscura quizá lo notes más que verlo.</p>
      <p><strong>Si tienes 38 °C o más, escalofríos o te encuentras muy mal, llama ahora a tu comadrona o a tu médico, de día o de noche.</strong></p>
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
      hay gente de tu país que también está despierta. <strong>Si puedes hacerte daño o hacérselo a tu bebé, llama ahora al número de emergencias de
      tu país.</strong></p>`,
  },
  {
    id: '2503',
    title: 'Cuando se te escapa la orina',
    body: `<p>A una de cada tres mujeres, más o menos, se le escapa un poco de orina después de tener un bebé: al reír, al toser, al saltar o si no
      llega a tiempo. Es frecuente, pero no tienes por qué vivir con ello. Con el entrenamiento adecuado, la mayoría mejora mucho.</p>
      <h2>Llama esta semana a tu comadrona o a tu médico si</h2>
      <ul>
        <li>no notas cuándo la vejiga está llena, o no puedes vaciarla</li>
        <li>se te escapan heces, o no puedes aguantar los gases</li>
      </ul>
      <p><strong>Si te escuece al orinar o tienes fiebre, llama ahora, de día o de noche:</strong> puede ser una infección. Si tienes ganas y no sale
      nada, ve enseguida a un hospital.</p>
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
];
