import type { Event, Translated } from '../types';

export const events: readonly Translated<Event>[] = [
  {
    id: '8201',
    name: 'Dar a luz: una tarde para dos',
    description: `<p>Qué pasa y cuándo, qué ayuda, y qué puede hacer quien te acompañe además de darte la mano. Con Amina, que lo ha visto novecientas veces.</p>
      <p>Ven sola, con tu pareja, con tu madre o con una amiga.</p>`,
  },
  {
    id: '8202',
    name: 'Yoga para barrigas grandes',
    description:
      '<p>Una hora para estirarte, respirar y tumbarte de lado. Se permite quedarse dormida. Si te han mandado reposo, pregunta antes a tu comadrona.</p>',
  },
  {
    id: '8203',
    name: 'Visita a la casa de partos',
    description:
      '<p>Mira las habitaciones, prueba la bañera con la ropa puesta y entérate de dónde se aparca a las tres de la mañana.</p>',
  },
  {
    id: '8204',
    name: 'Primeros auxilios para bebés',
    description:
      '<p>Atragantamientos, fiebre, caídas: practicas con muñecos hasta que tus manos se lo saben. Los abuelos lo aprenden igual de rápido.</p>',
  },
  {
    id: '8205',
    name: 'Café con bebés: ninguno hace demasiado ruido',
    description:
      '<p>Ven tarde, ven en pijama, ven llorando. En la mesa de la ventana hay una enfermera, y alguien te tendrá al bebé mientras comes.</p>',
  },
  {
    id: '8206',
    name: 'Dudas sobre la leche, resueltas',
    description:
      '<p>Abeni está para el pecho, el biberón y el sacaleches. Sin cita, sin juicios y con un sillón del que no querrás levantarte.</p>',
  },
  {
    id: '8207',
    name: 'Paseo lento junto al canal',
    description:
      '<p>Tres kilómetros con carritos y portabebés, al paso de quien menos haya dormido. Quedamos en la biblioteca y damos la vuelta en cuanto llueve.</p>',
  },
  {
    id: '8208',
    name: 'Canta con nosotras, aunque desafines',
    description:
      '<p>Canciones en seis idiomas para bebés de cualquier edad. Las tararearás por la noche, y funcionarán.</p>',
  },
];
