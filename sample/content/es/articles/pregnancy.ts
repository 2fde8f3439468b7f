import type { Article, Translated } from '../../types';

export const pregnancy: readonly Translated<Article>[] = [
  {
    id: '2005',
    title: 'Tu bebé, de la semana 1 a la 13',
    body: `<p>En trece semanas, unas pocas células se convierten en una personita con dedos, rodillas y un corazón que late. De eso se encarga tu
      bebé. No tienes que hacerlo todo perfecto, ni sentir nada especial, para que ocurra.</p>
      <p>Las semanas se cuentan desde el primer día de tu última regla. Por eso, cuando una prueba da positivo ya estás en la semana 4 o 5, aunque tu
      bebé solo tenga unas dos semanas.</p>
      <table>
        <tr><th>Semana</th><th>Del tamaño de</th><th>Novedades</th></tr>
        <tr><td>4</td><td>una semilla de amapola</td><td>Anida en la pared del útero</td></tr>
        <tr><td>6</td><td>una lenteja</td><td>El corazón empieza a latir</td></tr>
        <tr><td>8</td><td>una frambuesa</td><td>Brazos, piernas y un principio de cara</td></tr>
        <tr><td>10</td><td>una fresa</td><td>Dedos en manos y pies, y los primeros movimientos</td></tr>
        <tr><td>12</td><td>una ciruela</td><td>Todos los órganos están en su sitio</td></tr>
        <tr><td>13</td><td>un melocotón o durazno</td><td>Traga, se estira, da volteretas</td></tr>
      </table>
      <h2>Cuándo llamar</h2>
      <p>Llama hoy a tu comadrona o a tu médico si sangras o si vomitas todo lo que bebes. <strong>Llama al número de emergencias de tu país</strong>
      si te duele mucho la barriga o sientes que te desmayas.</p>
      <h2>Lo que ayuda a tu bebé ahora</h2>
      <ul>
        <li><strong>Ácido fólico,</strong> 400 microgramos al día hasta la semana 12. Algunas mujeres necesitan más: pregunta si tienes diabetes o
        epilepsia, o si hay casos de espina bífida en tu familia.</li>
        <li><strong>Nada de alcohol ni de tabaco.</strong> Si te cuesta, díselo a tu comadrona. Está para ayudarte, no para juzgarte.</li>
        <li><strong>Una consulta hoy mismo con tu médico</strong> sobre cualquier medicamento que tomes. No dejes ninguno por tu cuenta, salvo la
        isotretinoína, la acitretina y la alitretinoína (para el acné, la psoriasis o el eccema): esas, déjalas ya y llama.</li>
      </ul>
      <h2>Si no notas nada de nada</h2>
      <p>Algunas mujeres tienen náuseas y molestias desde el primer día, otras se sienten casi como siempre. Las dos cosas son normales. Además, los
      síntomas van y vienen, y un día bueno no significa que algo vaya mal.</p>
      <h2>Todavía no tienes que contárselo a nadie</h2>
      <p>Mucha gente espera hasta después de la primera ecografía. Pero si querrías tener a una amiga a tu lado en caso de que algo saliera mal, ya
      puede saberlo.</p>`,
  },
  {
    id: '2007',
    title: 'Sangrado al principio del embarazo',
    body: `<p>Un sangrado leve en las primeras semanas es frecuente, y muchas mujeres que lo tienen llegan a tener un bebé sano. Aun así hay que
      revisarlo. Llama hoy a tu comadrona o a tu médico, o ve a urgencias de ginecología, aunque ya haya parado.</p>
      <h2>Pide ayuda enseguida</h2>
      <p><strong>Llama al número de emergencias de tu país, o ve a un hospital,</strong> si</p>
      <ul>
        <li>empapas una compresa o toalla grande en una hora</li>
        <li>te duele mucho la barriga, sobre todo de un lado</li>
        <li>te duele la punta del hombro</li>
        <li>sientes que te desmayas o estás muy mareada</li>
      </ul>
      <p>Pueden ser señales de un embarazo que crece fuera del útero, y eso hay que tratarlo rápido.</p>
      <h2>Por qué ocurre</h2>
      <p>A veces viene del lugar donde se ha implantado el embarazo. A veces es el cuello del útero, que en el embarazo sangra con facilidad, por
      ejemplo después de tener sexo. A veces es el comienzo de un aborto espontáneo. Nadie puede saberlo solo por el color, y muchas veces no se
      encuentra la causa.</p>
      <h2>Qué pasa después</h2>
      <p>Te preguntarán de cuántas semanas estás, cuánto sangras y si te duele. Puede que te hagan una ecografía y un análisis de sangre. Muy al
      principio, la ecografía no siempre da una respuesta, y quizá te pidan que vuelvas en una o dos semanas. Es una espera larga. Si puedes, lleva a
      alguien contigo.</p>
      <p>Si tu grupo sanguíneo es Rh negativo, pregunta si necesitas una inyección.</p>
      <h2>Mientras tanto</h2>
      <ul>
        <li>Usa una compresa o toalla en vez de un tampón, para ver cuánto sangras.</li>
        <li>Toma paracetamol (acetaminofén) para el dolor, si normalmente te sienta bien.</li>
        <li>Descansa si te apetece. Quedarte quieta no va a cambiar lo que pase, y levantarte tampoco.</li>
      </ul>
      <p>Tú no has causado esto. Ni por trabajar, ni por cargar peso, ni por tener sexo, ni por tener sentimientos encontrados ante la prueba.</p>`,
  },
  {
    id: '2017',
    title: 'Tu bebé, de la semana 14 a la 27',
    body: `<p>En estas semanas tu bebé pasa de medir como un limón a medir como una coliflor, empieza a oír y se hace notar. Para muchas mujeres son
      también las más llevaderas: menos náuseas, más energía y una barriga que todavía no pesa.</p>
      <table>
        <tr><th>Semana</th><th>Mide como</th><th>Novedades</th></tr>
        <tr><td>14</td><td>un limón</td><td>Hace muecas, se chupa el pulgar</td></tr>
        <tr><td>18</td><td>un pimiento</td><td>Las orejas están en su sitio</td></tr>
        <tr><td>20</td><td>una banana</td><td>Pelo, cejas y una capa cremosa que protege la piel</td></tr>
        <tr><td>24</td><td>una mazorca de maíz</td><td>Duerme y se despierta a horas fijas</td></tr>
        <tr><td>27</td><td>una coliflor</td><td>Abre los ojos</td></tr>
      </table>
      <h2>Cuándo llamar</h2>
      <p><strong>Llama enseguida a tu comadrona o a la maternidad, de día o de noche,</strong> si la barriga se te pone dura una y otra vez a
      intervalos regulares, si pierdes líquido o sangre por la vagina o si desde la semana 24 tu bebé se mueve menos. Llama hoy si te arde al orinar o
      si en la semana 24 todavía no has notado ningún movimiento.</p>
      <h2>Lo que puedes notar</h2>
      <ul>
        <li>Un primer aleteo, en algún momento entre las semanas 16 y 24</li>
        <li>Un tirón fuerte a un lado de la barriga al levantarte deprisa: se estiran los ligamentos que rodean el útero</li>
        <li>Una barriga que se pone dura un momento y luego se ablanda, sin dolor</li>
      </ul>
      <h2>Buenas ideas para ahora</h2>
      <p>Pide cita para la ecografía de la mitad del embarazo, si la quieres. Empieza a entrenar el suelo pélvico. Busca un curso de preparación al
      parto, porque se llenan. Y si te apetece un viaje, para la mayoría este es el mejor momento, con tus informes en la bolsa.</p>
      <h2>Si todavía no te sientes madre</h2>
      <p>Algunas mujeres le hablan a su barriga desde el principio. Otras necesitan ver primero al bebé, o más tiempo aún. El amor no llega tarde solo
      porque se tome su tiempo.</p>`,
  },
  {
    id: '2013',
    title: 'Cuando tu bebé se mueve menos',
    body: `<p><strong>Si tu bebé se mueve menos de lo habitual, o de otra manera, llama ahora a tu comadrona o a la maternidad.</strong> Hazlo en
      plena noche, y hazlo aunque ya llamaras ayer. No esperes a mañana ni tengas miedo de molestar. Están precisamente para esto.</p>
      <h2>¿Qué es lo normal?</h2>
      <p>Lo que es normal en tu bebé. No hay un número mágico de patadas. Entre las semanas 24 y 28, la mayoría de los bebés toma un ritmo propio:
      movido después de cenar, tranquilo por la mañana, hipo a las diez. Conócelo bien. Debería seguir así hasta el parto.</p>
      <h2>Tres cosas que se dicen y no son ciertas</h2>
      <ul>
        <li><strong>«Los bebés se calman antes del parto».</strong> No es así. Cuando falta espacio, las patadas pueden convertirse en giros y
        empujones, pero no debería haber menos.</li>
        <li><strong>«Toma algo dulce o frío, y espera».</strong> Solo hace perder tiempo.</li>
        <li><strong>«Escúchale el corazón en casa con un aparato».</strong> Puedes oír tu propio pulso y creer que todo va bien.</li>
      </ul>
      <h2>Si no estás segura</h2>
      <p>Quizá has tenido un día lleno y no recuerdas la última patada. Acuéstate de lado y no prestes atención a nada más. Si sigues sin estar
      segura, o si desde el principio tuviste un mal presentimiento, llama.</p>
      <h2>Qué pasa cuando vas</h2>
      <p>Alguien escucha un rato el corazón de tu bebé y te palpa la barriga. A veces hacen una ecografía. La mayoría de las mujeres vuelve a casa más
      tranquila. Si ocurre otra vez, llama otra vez, igual de rápido.</p>
      <blockquote>Llamé tres veces en el último mes. Las tres veces me dijeron: qué bien que viniste.</blockquote>
      <h2>También ahora, mientras lees esto</h2>
      <p>Si has buscado esto porque estás preocupada, ya tienes tu respuesta. Deja de leer y ponte el teléfono en la oreja.</p>`,
  },
  {
    id: '2018',
    title: 'Tu bebé desde la semana 28',
    body: `<p>Todo está en su sitio. Lo que hace tu bebé ahora es subir de peso, practicar la respiración y desarrollar el cerebro. De un kilo, más o
      menos, en la semana 28 llega al final a unos tres y medio, aunque hay bebés sanos que pesan bastante menos o bastante más.</p>
      <table>
        <tr><th>Semana</th><th>Más o menos</th><th>Lo nuevo</th></tr>
        <tr><td>28</td><td>1 kg</td><td>Parpadea, sueña, tiene sus horas</td></tr>
        <tr><td>32</td><td>1,7 kg</td><td>La piel más lisa, las uñas hasta la punta de los dedos</td></tr>
        <tr><td>36</td><td>2,6 kg</td><td>La mayoría de los bebés está cabeza abajo</td></tr>
        <tr><td>40</td><td>3,4 kg</td><td>A punto, aunque no siempre con prisa</td></tr>
      </table>
      <h2>Cuándo llamar</h2>
      <p><strong>Llama enseguida a tu comadrona o a la maternidad</strong> si tu bebé se mueve menos, si sangras o pierdes líquido, si la barriga te
      duele sin parar, o si te duele mucho la cabeza, ves manchas o se te hincha la cara de repente.</p>
      <h2>Lo que le hace bien a tu bebé ahora</h2>
      <ul>
        <li>Duérmete de lado, del izquierdo o del derecho. Si te despiertas boca arriba, basta con que te gires.</li>
        <li>Aprende cómo y cuándo se mueve tu bebé.</li>
        <li>Sigue yendo a tus controles, aunque te sientas bien. La presión alta no se nota.</li>
        <li>Pregunta qué vacunas te ofrecen. Las de la tosferina, la gripe y el VRS protegen a tu bebé en los primeros meses.</li>
      </ul>
      <h2>¿Y tú?</h2>
      <p>Puede que te falte el aliento, que duermas mal y que llores porque alguien se comió tu sándwich. Pon los pies en alto dos veces al día, y
      come poco cada vez, porque al estómago ya no le queda sitio. Puede que los pechos goteen un poco, o nada. Las dos cosas están bien.</p>
      <h2>Cuando ha pasado la fecha</h2>
      <p>La fecha prevista es la mitad de un mes, no una cita. Si al cabo de una semana, más o menos, no ha pasado nada, te ofrecerán inducir el
      parto. Pregunta qué hay a favor, qué hay en contra, y qué pasa si esperas.</p>`,
  },
  {
    id: '2014',
    title: 'Si tu bebé viene de nalgas',
    body: `<p>Antes de la semana 36 da igual cómo esté colocado tu bebé, porque la mayoría se da la vuelta sola. Al final, tres o cuatro de cada cien
      siguen con las nalgas hacia abajo. También pueden nacer sin peligro. Solo hay que planearlo más.</p>
      <h2>Cuándo llamar</h2>
      <p><strong>Si rompes aguas (se rompe la fuente) y tu bebé no está cabeza abajo, llama enseguida a la maternidad.</strong> Si ves o tocas el
      cordón, llama al número de emergencias de tu país. Después ponte de rodillas con la cabeza baja y las nalgas en alto, y quédate así hasta que
      llegue la ayuda.</p>
      <h2>Darle la vuelta desde fuera</h2>
      <p>Hacia la semana 37, un médico puede intentar girar a tu bebé con las dos manos sobre tu barriga. Funciona en la mitad de las mujeres, más o
      menos. Es molesto, dura unos minutos, y se hace en el hospital mientras se vigila el corazón de tu bebé. Puedes decir «basta» en cualquier
      momento.</p>
      <h2>Si tu bebé sigue de nalgas</h2>
      <p>Hay dos caminos, y cualquiera de los dos puede ser el bueno:</p>
      <ul>
        <li><strong>Una cesárea programada.</strong> Un poco más segura para este bebé, una recuperación más larga para ti, y algo que habrá que tener
        en cuenta en otros embarazos.</li>
        <li><strong>Un parto vaginal.</strong> Es posible si tu bebé tiene un buen tamaño y está bien colocado, en un hospital donde lo hagan a
        menudo.</li>
      </ul>
      <p>Pregunta cuántos bebés nacen de nalgas al año en tu hospital. Si son solo unos pocos, puedes pedir que te envíen a otro.</p>
      <h2>Lo que puedes probar tú</h2>
      <p>Seguramente te dirán que te pongas de rodillas con las nalgas en alto, que nades o que pongas música en la parte baja de la barriga. Hay
      pocas pruebas de que funcione. Si te sienta bien y tu comadrona no tiene nada en contra, no hace daño.</p>`,
  },
];
