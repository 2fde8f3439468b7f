import type { Deal, Translated } from '../types';

export const deals: readonly Translated<Deal>[] = [
  {
    id: '8901',
    title: 'Tu primer café en el café de bebés',
    description:
      '<p>Invita la casa, con leche o sin ella, y te lo calentamos las veces que haga falta. Ven en pijama si es lo que llevas puesto.</p>',
    condition: '<p>Uno por madre. Pídelo en la barra: después tienes un cuarto de hora.</p>',
  },
  {
    id: '8902',
    title: 'Un curso de preparación al parto que no cuesta nada',
    description:
      '<p>Cuatro tardes con Amina: respiración, posturas, qué hacen los hospitales y a qué puedes decir que no. Trae a alguien, o a nadie.</p>',
    condition:
      '<p>A partir de la semana 24. Si al final no puedes venir, avísanos para que pueda venir otra.</p>',
  },
  {
    id: '8903',
    title: 'Cochecitos de segunda mano, un 25 % menos',
    buyLinkTitle: 'Ver los cochecitos',
    description:
      '<p>Lavados, engrasados y con frenos que alguien ha probado en una cuesta. Ya han llevado bebés, y no se nota.</p>',
    condition: '<p>Hasta que se acaben. Puedes devolver el tuyo durante un mes.</p>',
  },
  {
    id: '8904',
    title: 'Una hora en la piscina caliente, a mitad de precio',
    description:
      '<p>34 grados, sin calles, sin música. Durante una hora tu barriga no pesa nada.</p>',
    condition:
      '<p>Martes y jueves de 17 a 19. No vengas si pierdes líquido o si sangras: llama enseguida a la maternidad.</p>',
  },
  {
    id: '8905',
    title: 'Sopa que se toma con una mano',
    description:
      '<p>En taza, no muy caliente, con un pan que no deja migas sobre quien duerme en tu brazo.</p>',
  },
  {
    id: '8906',
    title: 'La bolsa del hospital, 20 dólares menos',
    buyLinkTitle: 'Ir a la tienda',
    description:
      '<p>Lo que necesitas para unos días, y nada más. Queda sitio para tu almohada.</p>',
  },
  {
    id: '8907',
    title: 'Un sacaleches durante un mes',
    description:
      '<p>Potente y silencioso, como los de los hospitales. En la farmacia te enseñan a usarlo, también a las tres de la madrugada.</p>',
  },
  {
    id: '8908',
    title: 'Media hora para tu suelo pélvico',
    description:
      '<p>La fisioterapeuta mira, explica y te enseña tres ejercicios que caben en un día con un bebé. Ninguna pregunta es demasiado íntima.</p>',
    condition: '<p>A partir de las seis semanas después del parto.</p>',
  },
];
