import type { Help } from './types';

export const help: Help = {
  title: '¿En qué podemos ayudarte?',
  lead: 'Respuestas cortas sobre la aplicación, para una sola mano y unos ojos cansados.',
  urgent: `<strong>¿Se trata de ti o de tu bebé, y no puede esperar?</strong> Llama a tu comadrona, a tu médico o a la maternidad.
    En una emergencia, llama al número de emergencias de tu país, o al <a href="tel:112">112</a> si no lo sabes.`,
  answers: {
    find: [
      'No encuentro un artículo que ya leí',
      `<p>Los artículos están en <em>embarazada</em> o en <em>mamá</em>. La línea que hay debajo del buscador dice en
      qué tema estás. Allí solo se busca en ese tema. En <em>más</em>, <em>buscar</em> mira en todos los artículos.</p>`,
    ],
    checklist: [
      'Mis marcas han desaparecido',
      `<p>La lista recuerda tus marcas, también si sales sin pulsar <strong>Guardar</strong> o cierras la aplicación.
      Se quedan en este teléfono: en otro, la lista empieza sin ellas.</p>
      <p>Para el parto hay un <a href="/birth-plan.pdf">plan de parto para imprimir</a> (en inglés).</p>`,
    ],
    night: [
      'La pantalla brilla demasiado de noche',
      `<p>Ve a <em>más</em>, <em>yo</em>, <em>aspecto</em>, y elige <em>Noche</em>. La aplicación se reinicia con
      colores oscuros y cálidos.</p>`,
    ],
    language: [
      'Prefiero leer en otro idioma',
      `<p>Ve a <em>más</em>, <em>yo</em>, <em>idioma</em>.
      Cada idioma tiene sus propios artículos.</p>`,
    ],
    offline: [
      'Algo no se carga',
      `<ol>
      <li>Mira si otra aplicación tiene conexión.</li>
      <li>Pulsa <strong>Intentar de nuevo</strong>, o vuelve a abrir la página.</li>
      <li>¿Sigue igual? Entonces seguramente es culpa nuestra, y ya estamos despiertas.</li>
    </ol>`,
    ],
    write: [
      'Quiero escribirles',
      `<p>Esto es una muestra, así que aquí todavía nadie lee cartas.</p>
      <p>Si vas a llamar a alguien, mira antes <a href="/help/calling">qué te preguntará una comadrona</a>.</p>`,
    ],
  },
  calling: {
    title: 'Qué te preguntará una comadrona',
    lead: 'No pasa nada si no lo sabes todo. Llama igualmente.',
    points: [
      'Tu nombre, tu fecha de nacimiento y dónde estás',
      'De cuántas semanas estás, o qué edad tiene tu bebé',
      'Qué ha cambiado, y desde cuándo',
      'Si sangras, tienes dolor o fiebre',
      'Si tu bebé se mueve como siempre',
      'Qué tomas: medicinas, vitaminas',
    ],
    end: 'Mejor llamar demasiado pronto que demasiado tarde. Nadie se enfadará contigo.',
    back: 'Escríbenos',
  },
};
