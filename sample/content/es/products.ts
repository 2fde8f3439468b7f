import type { Product, Translated } from '../types';

const buyTitle = 'Ir a la tienda';

export const products: readonly Translated<Product>[] = [
  {
    id: '7101',
    name: 'Bolsa para el hospital, ya hecha',
    buyTitle,
    description: `<p>Lo que necesitas para unos días y nada más: pajitas largas, compresas gruesas, un camisón que se abre por delante, un cable de
      tres metros para el teléfono.</p>
      <p>Queda sitio para tu propia almohada. Llévatela.</p>`,
  },
  {
    id: '7102',
    name: 'Una taza que no se enfría',
    buyTitle,
    description:
      '<p>Té a las siete, bebido a las once. Con tapa, para que no caiga nada sobre quien duerme en tu brazo.</p>',
  },
  {
    id: '7103',
    name: 'Calcetines calientes para el parto',
    buyTitle,
    description:
      '<p>Los pies fríos son frecuentes mientras el resto de ti trabaja. Lana suave, con suelas que no resbalan en el hospital.</p>',
  },
  {
    id: '7104',
    name: 'Aceite para la barriga tirante',
    buyTitle,
    description: `<p>Alivia el picor y no huele a nada. No evita las estrías: ningún aceite lo hace, cueste lo que cueste.</p>
      <p>El aceite de girasol de la cocina sirve igual.</p>`,
  },
  {
    id: '7105',
    name: 'Luz de noche, tenue y cálida',
    buyTitle,
    description:
      '<p>Da luz para encontrar un pañal, pero nadie creerá que es de día. Dura diez noches.</p>',
  },
  {
    id: '7106',
    name: 'Diez muselinas',
    buyTitle,
    description:
      '<p>Babero, toalla, pañuelo, bandera. Diez parecen muchas. Ya verás. No tapes nunca el cochecito con una: dentro enseguida hace un calor peligroso.</p>',
  },
  {
    id: '7107',
    name: 'Manta de lana para el cochecito',
    buyTitle,
    description:
      '<p>Para pasear cuando hace frío. No para la cuna: allí tu bebé duerme más seguro boca arriba, en un saco de dormir y sin nada suelto alrededor.</p>',
  },
  {
    id: '7108',
    name: 'Una línea al día',
    buyTitle,
    description:
      '<p>Un diario para el primer año con sitio para una línea al día, porque para dos no hay tiempo. Los días vacíos también cuentan.</p>',
  },
];
