import type { Profile, Translated } from '../types';

export const about: readonly Translated<Profile>[] = [
  {
    id: '8301',
    info: `<p>Nuvelle dice lo que se sabe, lo que no se sabe y cuándo hay que llamar a alguien. No vende nada de lo que le cuentas.</p>
      <p><strong>Esto es una muestra.</strong> Los artículos se escribieron para esta app, con fuentes públicas. Tienen que leerlos comadronas y
      personas de lengua materna española antes de que nadie se fíe de ellos. Las personas, los lugares y las ofertas son inventados, y esta dirección
      también.</p>
      <p><strong>No es un médico.</strong> Si te preocupa tu salud o la de tu bebé, llama a tu comadrona o a tu médico, o al número de emergencias de tu
    país.</p>`,
    hours: '<p>De lunes a viernes, 9–16<br>Los bebés son bienvenidos</p>',
  },
];
