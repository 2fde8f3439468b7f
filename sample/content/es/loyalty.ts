import type { LoyaltyReward, Place, Translated } from '../types';

export const partnerShops: readonly Translated<Place>[] = [
  {
    id: '9501',
    name: 'La Madrugada',
    openingHours: 'Todos los días 6–18',
    description:
      '<p>Un café para quien lleva despierta desde las tres. El cochecito puede entrar, y la sopa se come con una mano.</p>',
  },
  {
    id: '9502',
    name: 'Querida otra vez',
    openingHours: 'De martes a sábado 10–17',
    description:
      '<p>Ropa que otro bebé usó tres semanas. También compran la tuya, lavada o no.</p>',
  },
  {
    id: '9503',
    name: 'La piscina caliente',
    openingHours: 'Embarazadas: martes y jueves 17–19\nBebés: sábado 9–12',
    description: '<p>34 grados, sin carriles, sin música. Un punto por cada chapoteo.</p>',
  },
  {
    id: '9504',
    name: 'La farmacia de noche',
    openingHours: 'Todas las noches 18–8',
    description:
      '<p>Pañales, crema para los pezones y una palabra amable a las cuatro de la mañana. Todo da puntos, menos las medicinas.</p>',
  },
];

export const placeRewards: readonly Translated<LoyaltyReward>[] = [
  {
    id: '9601',
    title: 'Una taza caliente',
    description:
      '<p>De lo que tú quieras. Te la calientan otra vez cuando por fin llegas a ella.</p>',
  },
  {
    id: '9602',
    title: 'Un plato de sopa',
    description: '<p>Con pan, y con alguien que sostiene al bebé mientras comes.</p>',
  },
  {
    id: '9603',
    title: 'Desayuno para dos',
    description: '<p>Trae a una amiga que haya dormido. Ella puede llevar la bandeja.</p>',
  },
  {
    id: '9604',
    title: 'Tres bodis',
    description: '<p>De cualquier talla. La siguiente te hará falta antes de lo que crees.</p>',
  },
  {
    id: '9605',
    title: 'Un mono de invierno',
    description: '<p>Para un invierno. Devuélvelo en primavera y abrigará a alguien más.</p>',
  },
  {
    id: '9606',
    title: 'Un baño para ti sola',
    description: '<p>Media hora con las orejas bajo el agua.</p>',
  },
  {
    id: '9607',
    title: 'Un paquete de pañales',
    description: '<p>De cualquier talla, a cualquier hora.</p>',
  },
];

export const rewards: readonly Translated<LoyaltyReward>[] = [
  {
    id: '9701',
    title: 'Una tetera llena',
    description: '<p>En cualquier tienda que tenga hervidor, y todas tienen uno.</p>',
  },
  {
    id: '9702',
    title: 'Un osito con una oreja',
    description:
      '<p>Lo cosen las abuelas de Linden Walk. La otra oreja se pierde de tanto cariño.</p>',
  },
  {
    id: '9703',
    title: 'Un masaje de pies',
    description: '<p>Veinte minutos. Puedes dormirte. Hay nuevos cada mes.</p>',
  },
  {
    id: '9704',
    title: 'Comida caliente en tu puerta',
    description: '<p>Para hoy y para mañana. Nadie va a mirar tu cocina.</p>',
  },
];

export const punchCards: readonly Translated<LoyaltyReward>[] = [
  {
    id: '9801',
    title: 'El décimo café',
    description:
      '<p>Un sello por cada taza en La Madrugada. Con la tarjeta llena, el siguiente es tuyo.</p>',
  },
  {
    id: '9802',
    title: 'Cinco baños',
    description:
      '<p>Un sello cada vez que vienes a La piscina caliente. La sexta vez entras sin más.</p>',
  },
];
