import type { Article, Translated } from '../../types';

export const me: readonly Translated<Article>[] = [
  {
    id: '2101',
    title: 'Dolor de cabeza, destellos, hinchazón: cuándo llamar',
    body: `<p><strong>Llama ahora a tu comadrona o a la maternidad, sea la hora que sea,</strong> si estás de más de 20 semanas y tienes alguna de
      estas señales:</p>
      <ul>
        <li>un dolor de cabeza intenso que no se va</li>
        <li>visión borrosa, destellos o manchas</li>
        <li>un dolor fuerte justo debajo de las costillas</li>
        <li>hinchazón repentina de la cara, las manos o los pies</li>
        <li>vómitos al final del embarazo, o simplemente la sensación de estar muy mal</li>
      </ul>
      <p>Si tienes convulsiones, apenas puedes respirar o estás confundida, alguien debe llamar al número de emergencias de tu país.</p>
      <h2>Qué puede ser</h2>
      <p>Pueden ser señales de preeclampsia, un problema que sube la presión arterial y sobrecarga los riñones. Puede empeorar en cuestión de horas, y
      se trata bien si se descubre a tiempo. También puede empezar en las primeras semanas después del parto.</p>
      <p>A menudo es algo sin importancia. Es normal que los pies se hinchen por la tarde, y también que duela la cabeza después de una mala noche. No
      te toca a ti distinguirlo. Medir la presión y analizar la orina lleva unos minutos.</p>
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
      <p>A la mayoría le vuelve la energía hacia la semana 14, y se le va otra vez hacia el final. Habla con tu comadrona si te mareas, si te falta el
      aire en las escaleras, si estás muy pálida o si se te acelera el corazón. Un análisis de sangre muestra si te falta hierro.</p>
      <p>Habla también con ella si estás triste, si no puedes dormir aunque estés agotada o si llevas dos semanas sin disfrutar de nada. Puede ser una
      depresión. Es frecuente en el embarazo, y tiene tratamiento.</p>`,
  },
  {
    id: '2104',
    title: 'Qué comer y qué dejar para después',
    body: `<p>Puedes comer casi de todo. Unos pocos alimentos pueden llevar gérmenes o sustancias dañinas, así que es mejor dejarlos para después del
      parto. Si ya has comido alguno, lo más probable es que no pase nada. Llama si te da fiebre o te sientes mal.</p>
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
      <p>Lava bien la lechuga, la fruta y las verduras. Lávate las manos después de tocar carne cruda, tierra o el arenero del gato.</p>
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
];
