import type { Message, Topic, Translated } from '../types';

export const topics: readonly Translated<Topic>[] = [
  { id: '1', name: 'El embarazo, semana a semana' },
  { id: '2', name: 'La vida con un recién nacido' },
  { id: '3', name: 'Encuentros cerca de ti' },
  { id: '4', name: 'Ofertas de la tienda' },
];

export const messages: readonly Translated<Message>[] = [
  {
    id: '9101',
    title: '¿Despierta? Somos muchas',
    text: `<p>No hay nada que tengas que hacer ahora. Ni la ropa, ni la lista, ni siquiera dormir: estar acostada a oscuras también es descansar.</p>
      <p>Si los pensamientos hacen ruido, deja que la lluvia haga más. Sigue sonando con la pantalla apagada.</p>`,
  },
  {
    id: '9102',
    title: '¿Tu bebé se mueve menos? Llama enseguida',
    text: `<p>Desde la semana 24, más o menos, sabes cómo se mueve tu bebé, y cuándo. <strong>Si se mueve menos o de otra manera, llama enseguida a tu maternidad, también de noche.</strong>
      No esperes a la mañana ni a que ayude una bebida fría.</p><p>Allí nadie pensará que has llamado demasiado pronto.</p>`,
  },
  {
    id: '9103',
    title: 'Seis pañales mojados',
    text: `<p>No puedes ver cuánta leche toma tu bebé, pero puedes contar lo que sale. Desde el quinto día, seis pañales pesados en un día y una noche
      dicen: es suficiente.</p>
      <p>¿Son menos? Llama hoy a tu comadrona o a tu médico. ¿Cuesta despertar a tu bebé para comer? Que lo vea un médico ahora, de día o de
      noche.</p>`,
  },
  {
    id: '9104',
    title: 'Té, cochecitos y ningún consejo',
    text: '<p>Algunas nos vemos cada semana, con lo que llevemos puesto. Puedes llegar tarde, dar el pecho, cambiar, llorar e irte pronto.</p><p>El día y el lugar están entre los eventos.</p>',
  },
  {
    id: '9105',
    title: 'Una cosa menos en la cabeza',
    text: '<p>Tu lista recuerda lo que ya has marcado, para que no tengas que hacerlo tú. Una línea al día es más que suficiente.</p>',
  },
  {
    id: '9106',
    title: 'Cuando el llanto es demasiado',
    text: `<p>Acuesta a tu bebé boca arriba en la cuna, cierra la puerta y respira diez minutos en otra habitación. Allí está a salvo, y tú eres una
      buena madre que hace una pausa.</p>
      <p><strong>Nunca sacudas a un bebé.</strong> Si tienes miedo de lo que podrías hacer, llama ahora al número de emergencias de tu país. Después
      pide a una amiga o a una vecina que venga.</p>`,
  },
  {
    id: '9107',
    title: 'Lana para pies pequeños',
    text: '<p>La tienda tiene calcetines nuevos que no se caen. De verdad.</p>',
  },
  {
    id: '9108',
    title: '¿Náuseas todo el día?',
    text: `<p>Bocados pequeños, a menudo, y comida fría, que huele menos. Come algo seco antes de levantarte.</p>
      <p>Si en un día no retienes ninguna bebida, o apenas vas al baño, llama hoy a tu médico o a tu comadrona: hay ayuda que es segura para el
      bebé.</p>`,
  },
  {
    id: '9109',
    title: 'Qué bien que estés aquí',
    text: '<p>De vez en cuando te escribimos. Tú eliges sobre qué en «temas», y lo que te pierdas te espera aquí, sin prisa.</p>',
  },
];
