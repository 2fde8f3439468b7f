import { picture } from '../../picture';
import type { Article, Translated } from '../../types';

export const me: readonly Translated<Article>[] = [
  {
    id: '2101',
    title: 'Dolor de cabeza, destellos, hinchazón: cuándo llamar',
    body: `<p><strong>Llama al número de emergencias de tu país</strong> si se te cae o se te tuerce un lado de la cara, un brazo pierde fuerza o
      hablas con dificultad, aunque se te pase, o si tienes convulsiones, apenas puedes respirar o estás confundida.</p>
      <p><strong>Llama ahora a tu comadrona o a la maternidad, sea la hora que sea,</strong> si estás de más de 20 semanas, o has dado a luz en las
      últimas seis, y tienes alguna de estas señales:</p>
      <ul>
        <li>un dolor de cabeza intenso que no se va</li>
        <li>visión borrosa, destellos o manchas</li>
        <li>un dolor fuerte justo debajo de las costillas</li>
        <li>hinchazón repentina de la cara, las manos o los pies</li>
        <li>vómitos al final del embarazo, o simplemente la sensación de estar muy mal</li>
      </ul>
      <h2>Qué puede ser</h2>
      <p>Pueden ser señales de preeclampsia, un problema que sube la presión arterial y sobrecarga los riñones. Puede empeorar en cuestión de horas, y
      se trata bien si se descubre a tiempo.</p>
      <p>A menudo es algo sin importancia, pero no te toca a ti distinguirlo. Medir la presión y analizar la orina lleva unos minutos.</p>
      <h2>Quién la tiene más a menudo</h2>
      <p>Es más probable si tienes la presión alta, diabetes o un problema de riñón, si ya la tuviste antes, si esperas gemelos, si tienes más de 40
      años o si es tu primer bebé. A algunas mujeres se les da una dosis baja de aspirina desde la semana 12. Pregúntalo en tu primera cita.</p>
      <h2>Cómo descubrirla pronto</h2>
      <ul>
        <li>Ve a todos tus controles, aunque te sientas bien.</li>
        <li>Si tienes un tensiómetro en casa, pregunta a tu comadrona de qué valores quiere enterarse. Si la cifra alta llega a 140 o la baja a 90,
        llama el mismo día. Si la alta llega a 160 o la baja a 110, llama ahora.</li>
      </ul>`,
  },
  {
    id: '2001',
    title: 'Tan cansada al principio',
    body: `<p>Mucho antes de que se te note la barriga, tu cuerpo ya trabaja en el turno de noche. La progesterona, una hormona, se dispara y te da
      sueño, el corazón bombea más sangre y estás creando un órgano nuevo entero: la placenta. No eres perezosa. Estás ocupada.</p>
      <h2>Lo que ayuda</h2>
      <ul>
        <li>Acuéstate una hora antes. No necesitas un motivo.</li>
        <li>Come un poco cada pocas horas. Una banana o un puñado de nueces en el bolso pueden salvarte la tarde.</li>
        <li>Sal a la luz del día, aunque solo sea a dar la vuelta a la manzana.</li>
        <li>Quita una tarea de esta semana. Las ventanas pueden seguir sucias durante años.</li>
      </ul>
      <h2>Si ya tienes un hijo</h2>
      <p>Nadie te va a proponer que te acuestes, así que juega a los médicos y pide ser la paciente. O túmbate en el suelo y sé la carretera de los
      cochecitos. Una película por la tarde no hace daño, y unos sándwiches son una cena.</p>
      <h2>En el trabajo, cuando nadie lo sabe</h2>
      <p>Suelen ser las semanas más duras, y justo las semanas en que nadie te cede el asiento. Podrías contárselo a una sola persona. En muchos
      países, además, estás más protegida cuando la empresa lo sabe: frente a los turnos de noche, las cargas pesadas y el despido.</p>
      <h2>Cuándo consultarlo</h2>
      <p>A la mayoría le vuelve la energía hacia la semana 14, y se le va otra vez hacia el final. Habla con tu comadrona o tu médico si estás muy
      pálida, o si dormir no te ayuda. Un análisis de sangre muestra si te falta hierro.</p>
      <p><strong>Llama ahora a tu comadrona o a tu médico, de día o de noche,</strong> si se te acelera el corazón, si te falta el aire en las
      escaleras o si te mareas una y otra vez. <strong>Llama al número de emergencias de tu país</strong> si te desmayas, si te duele el pecho o si te
      falta el aire incluso sentada.</p>
      <p>Habla también con tu comadrona o tu médico si estás triste, si no puedes dormir aunque estés agotada o si llevas dos semanas sin disfrutar de
      nada. Puede ser una depresión. Es frecuente en el embarazo, y tiene tratamiento.</p>`,
  },
  {
    id: '2104',
    title: 'Qué comer y qué dejar para después',
    body: `<p>Puedes comer casi de todo. Unos pocos alimentos pueden llevar gérmenes o sustancias dañinas, así que es mejor dejarlos para después del
      parto. Si ya has comido alguno, lo más probable es que no pase nada. Si tienes 38 °C (100,4 °F) o más, llama ahora a tu comadrona o a tu médico,
      de día o de noche. Si te sientes mal, llama hoy.</p>
      <table>
        <tr><th>Mejor no</th><th>Mejor esto</th></tr>
        <tr><td>Leche y queso sin pasteurizar; queso fresco, queso blanco, panela y requesón, también los pasteurizados; quesos blandos con moho
        blanco o azul</td><td>Queso duro, queso crema o cottage pasteurizados, cualquier cosa cocinada hasta que burbujee</td></tr>
        <tr><td>Carne cruda o rosada; embutidos curados sin cocinar, como jamón serrano, chorizo o salchichón; hígado, paté</td><td>Carne bien hecha
        por dentro</td></tr>
        <tr><td>Tiburón (también se vende como cazón, marrajo o tintorera), pez espada o emperador, marlín, atún rojo; pescado y marisco crudos o
        marinados (sushi, ceviche, boquerones en vinagre); pescado ahumado en frío</td><td>Salmón, sardinas, merluza o bacalao bien cocinados, dos
        veces por semana; no más de cuatro latas de atún por semana</td></tr>
        <tr><td>Huevos crudos, salvo que sepas que son seguros</td><td>Huevos con la yema cuajada</td></tr>
        <tr><td>Alcohol</td><td>Algo frío con una rodaja de limón</td></tr>
      </table>
      <p>Lava bien la lechuga, la fruta y las verduras. Lávate las manos después de tocar carne cruda, tierra o el arenero del gato. Pregunta también
      por el pescado de las aguas de tu zona.</p>
      <h2>Café y té</h2>
      <p>Hasta 200 miligramos de cafeína al día no hay problema. Son dos tazas de café instantáneo, dos expresos, o dos o tres tazas de té negro. El
      mate, los refrescos de cola, las bebidas energéticas y el chocolate también cuentan.</p>
      <h2>¿Cuánto más necesito?</h2>
      <p>Nada más en los primeros meses, y después el equivalente a unas dos rebanadas de pan con mantequilla al día. Nadie tiene que comer por
      dos.</p>
      <h2>Cuando el dinero no alcanza</h2>
      <p>Las lentejas, los frijoles o alubias, los huevos, la avena, las verduras congeladas y el pescado en lata son tan buenos como lo de cualquier
      tienda de productos naturales. Pregunta también a tu comadrona. En muchos países hay vales o vitaminas gratis para las embarazadas.</p>
      <h2>Si la comida es un tema difícil</h2>
      <p>Si no comes nada de origen animal, necesitas vitamina B12, y quizá hierro y yodo. Si alguna vez has tenido un trastorno de la alimentación,
      díselo a tu comadrona. Te pueden pesar sin que veas la cifra, o no pesarte.</p>`,
  },
  {
    id: '2109',
    title: 'Alcohol, tabaco y otras cosas difíciles de dejar',
    body: `<p>Lo más seguro es nada de nada, y nunca es tarde para dejarlo. Reducir puede ser un paso en el camino, pero lo que protege a tu bebé es
      dejarlo del todo. Si bebiste un poco antes de saberlo, te pasa como a muchísimas mujeres, y el riesgo seguramente es pequeño. Lo que cuenta es
      lo que pase a partir de ahora.</p>
      <h2>Si bebes todos los días, no lo dejes de golpe</h2>
      <p>Si te tiemblan las manos o sudas cuando no bebes, dejarlo de una vez puede ser peligroso para ti y para tu bebé. Lo mismo pasa con las
      medicinas fuertes para el dolor, las pastillas para dormir y la heroína. <strong>Llama antes a un médico, hoy.</strong> Te ayudarán a dejarlo
      sin peligro.</p>
      <h2>El tabaco</h2>
      <ul>
        <li>Con ayuda es más fácil. Pide que te ayude alguien que trabaje con embarazadas.</li>
        <li>Los parches y los chicles de nicotina son mucho más seguros que los cigarrillos.</li>
        <li>El humo de los demás también cuenta. Pídeles que salgan, y échale la culpa a tu comadrona.</li>
      </ul>
      <h2>Los próximos diez minutos</h2>
      <p>Las ganas duran unos minutos y luego se van, cedas o no. Bebe un vaso de agua, sal un momento, llama a alguien, mastica algo. Si hoy no ha
      salido, no se ha perdido nada. El próximo al que digas que no cuenta lo mismo.</p>
      <h2>El cannabis</h2>
      <p>Le llega a tu bebé, también si lo comes. Si lo usas contra las náuseas, el dolor o la angustia, díselo a tu comadrona. Hay otras maneras de
      tratar todo eso.</p>
      <h2>Si te da miedo decirlo</h2>
      <p>Muchas mujeres temen cierta mirada, o que alguien les quite a su hijo. Las comadronas oyen esto todas las semanas, y una mujer que pide ayuda
      hace lo mejor que puede por su bebé. Puedes empezar con una frase: «Hay algo que no puedo dejar yo sola».</p>`,
  },
  {
    id: '2102',
    title: 'Dolor de espalda y de pelvis',
    body: `<p>Tus ligamentos se ablandan, el peso se ha ido hacia delante, y la espalda tiene que cargar con todo. A una de cada cinco mujeres, más o
      menos, le duele también la pelvis. No le hace daño a tu bebé, pero no tienes por qué aguantarlo. Una fisioterapeuta puede ayudarte, y cuanto
      antes vayas, mejor.</p>
      <h2>Cuándo llamar</h2>
      <p><strong>Llama ahora a la maternidad</strong> si el dolor va y viene a intervalos regulares, o si además sangras, tienes fiebre o te arde al
      orinar. Ve enseguida a un hospital si se te duerme la piel entre las piernas, si no puedes orinar o no notas cuándo la vejiga está llena, o si
      de repente no puedes aguantar las heces.</p>
      <h2>Lo que puedes hacer hoy</h2>
      <ul>
        <li>Mantén las rodillas juntas al darte la vuelta en la cama o al bajar del auto, como si llevaras una falda estrecha.</li>
        <li>Siéntate para ponerte los pantalones y los zapatos.</li>
        <li>Sube y baja las escaleras peldaño a peldaño: al subir, primero la pierna buena; al bajar, la que duele.</li>
        <li>Lleva las cosas en una mochila, no en un solo brazo ni en una cadera.</li>
        <li>Prueba con calor en la espalda, no en la barriga, durante veinte minutos.</li>
      </ul>
      <h2>Dos minutos de movimiento</h2>
      <ol>
        <li>Ponte a cuatro patas, con la espalda recta.</li>
        <li>Suelta el aire y arquéala hacia arriba, como un gato.</li>
        <li>Toma aire y vuelve a ponerla recta. No dejes que se hunda.</li>
        <li>Repítelo diez veces, tan despacio como puedas.</li>
      </ol>
      <p>En el agua no cargas con el peso. Si te duele nadar a braza o de pecho, deja las piernas juntas y avanza con los brazos.</p>
      <h2>La ayuda que puedes pedir</h2>
      <p>Una fisioterapeuta puede encontrar los ejercicios que te van bien y ajustarte una faja de apoyo. Si apenas puedes caminar, pregunta por unas
      muletas, por un trabajo más ligero o por una baja (licencia médica). Puedes tomar paracetamol (acetaminofén), pero no ibuprofeno. A la mayoría
      se le pasa el dolor a las pocas semanas del parto.</p>`,
  },
  {
    id: '2004',
    title: 'Dormir con una barriga grande',
    body: `<p>Desde la semana 28, lo más seguro para tu bebé es que te duermas de lado. Da igual el izquierdo o el derecho. Si te despiertas boca
      arriba, no te preocupes. Solo date la vuelta.</p>
      <h2>Hazte un nido</h2>
      <ul>
        <li>Una almohada entre las rodillas les quita peso a las caderas.</li>
        <li>Una toalla doblada debajo de la barriga evita que tire.</li>
        <li>Una almohada detrás de la espalda evita que te gires.</li>
      </ul>
      <h2>Lo que te despierta, y qué hacer</h2>
      <p><strong>La acidez:</strong> cena antes, levanta la cabecera de la cama, y pide en la farmacia algo que sea seguro en el embarazo.</p>
      <p><strong>Un calambre en la pantorrilla:</strong> tira de los dedos del pie hacia ti hasta que se suelte. Si una pierna sigue dolorida,
      caliente o hinchada, llama ahora a la maternidad, de día o de noche.</p>
      <p><strong>Las piernas inquietas:</strong> levántate y camina un poco. Pide que te miren el hierro.</p>
      <p><strong>La vejiga:</strong> bebe más durante el día y menos por la noche. Si te arde al orinar, llama hoy a tu comadrona o a tu médico,
      porque una infección hay que tratarla.</p>
      <p><strong>Los pensamientos:</strong> apunta lo que no hay que olvidar y cierra el cuaderno. Nada tiene que resolverse a las tres de la
      mañana.</p>
      <h2>Sueños raros</h2>
      <p>Puede que sueñes que te olvidas al bebé en un autobús, o que das a luz en el supermercado. No quiere decir nada. Te despiertas más, así que
      te acuerdas de más.</p>
      <h2>Cuando no es solo una mala noche</h2>
      <p><strong>Llama enseguida a la maternidad</strong> si te despiertas con un dolor de cabeza intenso o con dolor debajo de las costillas, o si tu
      bebé se mueve menos de lo habitual. <strong>Llama al número de emergencias de tu país</strong> si no puedes respirar bien, o si te duele el
      pecho. Llama por la mañana a tu comadrona o a tu médico si te pican tanto las manos y los pies que no puedes dormir.</p>`,
  },
  {
    id: '2106',
    title: 'Seguir en movimiento',
    body: `<p>Moverte es bueno para ti y seguro para tu bebé. Media hora casi todos los días es una buena meta, y diez minutos son mucho mejor que
      nada. Si nunca has hecho deporte, empieza por un paseo.</p>
      <p>Hay una regla sencilla: deberías poder hablar mientras lo haces.</p>
      <h2>Qué hace por ti</h2>
      <p>Las mujeres activas duermen mejor, tienen menos dolor de espalda, y es menos probable que tengan la presión alta o diabetes en el embarazo.
      También levanta el ánimo. Las tareas de la casa, cargar con la compra y correr detrás de un niño cuentan.</p>
      <h2>Lo que le va bien a la mayoría</h2>
      <ul>
        <li>Caminar, nadar, bailar en la cocina, ir en bicicleta mientras te sientas estable</li>
        <li>Pesas ligeras, y yoga o gimnasia para embarazadas</li>
        <li>Correr, si ya corrías antes y te sigue sentando bien</li>
      </ul>
      ${picture('walk.webp', 'Una mujer paseando al sol')}
      <h2>Lo que es mejor dejar para después</h2>
      <ul>
        <li>Todo lo que pueda acabar en una caída fuerte o un golpe en la barriga, como montar a caballo, esquiar o practicar artes marciales</li>
        <li>Bucear con botella</li>
        <li>Estar mucho rato acostada boca arriba, después del cuarto mes</li>
      </ul>
      <p>Bebe antes y después, y tómatelo con calma cuando haga calor. Si tienes una enfermedad del corazón o de los pulmones, esperas gemelos o
      tienes la placenta baja, pregunta antes a tu comadrona o a tu médico.</p>
      <h2>Cuándo parar</h2>
      <p>Para, y llama enseguida a tu comadrona o a la maternidad, si sangras, pierdes líquido, te mareas, o te duele la barriga o una pierna, y
      también después de una caída o un golpe en la barriga, aunque te encuentres bien. <strong>Llama al número de emergencias de tu país</strong> si
      te duele el pecho o no recuperas el aliento.</p>
      <h2>Los días en que nada funciona</h2>
      <p>Haz girar los hombros, haz círculos con los pies, estírate como un gato. También cuenta.</p>`,
  },
  {
    id: '2108',
    title: 'Embarazada y sola',
    body: `<p>Quizá lo elegiste, quizá alguien se fue, quizá te fuiste tú. Muchas mujeres pasan el embarazo sin pareja, y a sus hijos les va bien. Lo
      que necesita un niño es una persona que se quede, y a esa persona la pueden ayudar muchas otras.</p>
      <h2>Encuentra a tus tres</h2>
      <p>No necesitas a una persona que lo haga todo. Es mejor tener a tres, y que cada una haga algo:</p>
      <ol>
        <li>una que venga al parto, o conteste al teléfono de noche</li>
        <li>una para lo práctico: una cuna, un formulario, llevarte en auto</li>
        <li>una que te haga reír</li>
      </ol>
      <p>Una hermana, una vecina, una compañera de trabajo, otra embarazada. Pregunta pronto, y pide algo pequeño y claro. A casi todo el mundo le
      gusta que se lo pidan.</p>
      <h2>Habla con tu comadrona o tu médico</h2>
      <p>Di en la primera cita que estás sola. Allí saben de cursos para mujeres solas, de acompañantes de parto y de las ayudas a las que tienes
      derecho. No tienes que decir quién es el padre.</p>
      <h2>Tres cosas que arreglar antes del parto</h2>
      <ul>
        <li>¿Qué ayudas hay, y cuándo tienes que pedirlas?</li>
        <li>¿Quién va a figurar en la partida de nacimiento, y qué significa eso donde vives?</li>
        <li>¿Quién cuidaría de tu bebé si te enfermaras? Escríbelo, con un número de teléfono.</li>
      </ul>
      <h2>Las noches</h2>
      <p>Pueden ser largas. Algunas mujeres le escriben a su bebé, otras llaman a la misma amiga todas las noches a las nueve. Si estás más sola de lo
      que puedes soportar, o le tienes miedo a alguien, díselo a tu comadrona. Ayudar con eso es parte de su trabajo.</p>
      <blockquote>El formulario decía «pareja». Yo escribí: mi tía Mercedes.</blockquote>`,
  },
];
