/*
 * Holds the Spanish wording for twelve books in one constant array, checked at compile time
 * against the translated book shape and free of run-time imports. Entries carry an id, a title and
 * an HTML description, and a few add a translated link label or author line. The descriptions
 * share a pattern of three paragraphs, the last opening with a bold "Ideal para" that says whom or
 * what moment the book suits. Nothing is computed here, so what an importer reads is exactly the
 * text typed below, including the line breaks inside the template literals.
 */
import type { Book, Translated } from '../types';

/**
 * Ids run upward from 5101 to 5112, and the blank lines after 5104 and 5108 split the source into
 * three runs of four without affecting the array. Optional fields appear on few entries:
 * buyLinkTitle on 5102 and 5105, author on 5112 alone, where the two names are joined by the
 * Spanish "y". Code reading these entries must therefore cope with either field being undefined.
 * The description of 5112 states in prose that the book can't be bought at present; no field here
 * carries that, so a change in availability means editing the sentence by hand.
 */
export const books: readonly Translated<Book>[] = [
  {
    id: '5101',
    title: 'Cuarenta semanas, más o menos',
    description: `<p>Una página para cada día, nunca más. Marit Solvang es comadrona desde hace treinta años. Sabe que nadie recuerda un capítulo largo
      al final de un día de trabajo.</p>
      <p>Cada página cuenta qué está creciendo, cómo puede sentirse y una cosa que puede esperar hasta la semana que viene.</p>
      <p><strong>Ideal para</strong> el autobús, la sala de espera y el suelo del baño.</p>`,
  },
  {
    id: '5102',
    title: 'Un segundo corazón',
    buyLinkTitle: 'Leer el primer capítulo',
    description: `<p>¿Cómo suena tu voz desde dentro? Adaeze Lindmark investiga el oído y estaba embarazada mientras escribía. Le salió medio libro
      sobre los sonidos, media carta a su hija.</p>
      <p>Después tararearás más a menudo.</p>
      <p><strong>Ideal para</strong> noches en las que quieres sentirte cerca y no sabes cómo.</p>`,
  },
  {
    id: '5103',
    title: 'Cocina con una sola mano',
    description: `<p>Sesenta platos para una sartén, una mano y casi nada de apetito. El primer capítulo es para las semanas de náuseas; el último llena
      el congelador para cuando nadie cocine.</p>
      <p>Lo que es mejor no comer en el embarazo ya no está, así que no tienes que consultar nada.</p>
      <p><strong>Ideal para</strong> quien pregunta cómo ayudar: enséñale la página 88.</p>`,
  },
  {
    id: '5104',
    title: 'Nadie me preguntó',
    description: `<p>«¿Seguro que es solo uno?» Once mujeres escriben lo que desconocidos, jefes y tías han dicho de sus barrigas, y la respuesta que se
      les ocurrió dos días después.</p>
      <p>Breve, con rabia y tan divertido que quizá tengas que volver al baño.</p>
      <p><strong>Ideal para</strong> el día antes de una fiesta familiar.</p>`,
  },

  {
    id: '5105',
    title: 'Más fuerte de lo que crees',
    buyLinkTitle: 'Escuchar un capítulo',
    description: `<p>Una comadrona habla de la voz: de los sonidos que ayudan y de la frase que tanto cuesta decir en una cama de hospital: «Espera.
      Explícamelo primero.»</p>
      <p>Con preguntas para copiar y una página para quien te acompañe.</p>
      <p><strong>Ideal para</strong> todas las que aprendieron a no molestar.</p>`,
  },
  {
    id: '5106',
    title: 'Entre dos olas',
    description: `<p>Un parto se compone sobre todo de pausas. De ellas escribe Hana Mirzaie: cómo soltarte en un minuto, cómo dormir tres, y qué hacer
      cuando no se puede.</p>
      <p>Cada ejercicio cabe en una página y sirve igual un martes malo.</p>
      <p><strong>Ideal para</strong> las últimas diez semanas, de pocos en pocos minutos.</p>`,
  },
  {
    id: '5107',
    title: 'La otra puerta',
    description: `<p>Más o menos uno de cada cinco bebés del mundo nace por cesárea. Este libro te lleva allí: la sala, las personas, lo que se siente y
      lo que no, y las primeras semanas con una cicatriz.</p>
      <p>Noor van Dalen ha tenido una cesárea programada y otra a toda prisa. No embellece ninguna de las dos.</p>
      <p><strong>Ideal para</strong> todas las que van a dar a luz. Los planes cambian.</p>`,
  },
  {
    id: '5108',
    title: 'La noche más larga del año',
    description: `<p>Treinta y un partos contados por quienes estaban allí: en casa, en un taxi, en un quirófano, en el agua, en una tormenta de nieve.
      Algunos van bien, otros van de otra manera y luego bien.</p>
      <p>Las historias duras llevan una pequeña luna junto al título. Puedes saltártelas.</p>
      <p><strong>Ideal para</strong> las noches en que ya estás despierta.</p>`,
  },

  {
    id: '5109',
    title: 'Leche, quizá',
    description: `<p>Pecho, biberón, los dos, o primero uno y después el otro. Johanna Ekeby se ha sentado al borde de dos mil camas y aún no ha
      conocido a la mujer que no se esfuerza lo bastante.</p>
      <p>Con dibujos que se entienden a las cuatro de la mañana y sin gafas.</p>
      <p><strong>Ideal para</strong> tenerlo en casa antes de necesitarlo.</p>`,
  },
  {
    id: '5110',
    title: 'Té frío',
    description: `<p>Cien días con un recién nacido en cien dibujos pequeños. El día 12 no pasa nada, el día 31 alguien sonríe, el día 32 eran
      gases.</p>
      <p>Se lee con un bebé en brazos, y puedes dormirte en cualquier página.</p>
      <p><strong>Ideal para</strong> amigas que acaban de tener un bebé y ya tienen bastantes bodis.</p>`,
  },
  {
    id: '5111',
    title: 'El cuerpo vuelve a casa',
    description: `<p>Nueve meses de ida, nueve de vuelta, y nadie tiene que caber en ningún pantalón. Una fisioterapeuta explica qué se cura solo, qué
      necesita práctica y cuándo conviene que alguien lo mire.</p>
      <p>Ningún ejercicio dura más que hervir el agua.</p>
      <p><strong>Ideal para</strong> después de la revisión del posparto, y también años más tarde.</p>`,
  },
  {
    id: '5112',
    title: 'Tres pares de calcetines',
    author: 'Ola y Tomasz Wronka',
    description: `<p>Para quien no está embarazado. Dos personas cuentan el mismo año, ella en las páginas de la izquierda, él en las de la derecha, y
      no siempre recuerdan la misma pelea.</p>
      <p>Ahora mismo no se puede comprar. Muchas bibliotecas lo tienen, y a la nuestra le gustaría recuperarlo.</p>
      <p><strong>Ideal para</strong> leérselo el uno al otro.</p>`,
  },
];
