import type { Profile, Translated } from '../types';

export const about: readonly Translated<Profile>[] = [
  {
    id: '8301',
    info: `<p>Somos comadronas, médicas, madres y dos personas que escriben código de noche, porque es cuando duerme el bebé.</p>
    <p>Nuvelle dice lo que se sabe, lo que no se sabe y cuándo hay que llamar a alguien. No vende nada de lo que le cuentas.</p>
    <p><strong>No es un médico.</strong> Si te preocupa tu salud o la de tu bebé, llama a tu comadrona o al número de emergencias de tu país.</p>`,
    hours: '<p>De lunes a viernes, 9–16<br>Los bebés son bienvenidos</p>',
  },
];
