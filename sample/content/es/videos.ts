import type { Translated, Video } from '../types';

export const videos: readonly Translated<Video>[] = [
  {
    id: '8601',
    name: 'Respira con la luna',
    description: `<p>Toma aire mientras la luna crece y suéltalo mientras se hace pequeña. Soltar dura más que tomar: eso es lo que calma.</p>
      <p>Sirve en la cama, en una cola y entre dos contracciones. No tiene sonido, así que nadie se despierta.</p>`,
  },
  {
    id: '8602',
    name: 'El ascensor de tu suelo pélvico',
    description: `<p>El ascensor sube: aprieta como si aguantaras un gas y después el pis. Quédate un momento en el último piso y sigue respirando. El ascensor
      baja: suelta del todo, hasta que se abra la flor.</p>
      <p>Soltar cuenta tanto como apretar. Con tres viajes basta.</p>
      <p>Si duele, déjalo y pregunta a una fisioterapeuta.</p>`,
  },
  {
    id: '8603',
    name: 'Vueltas y vueltas, para piernas cansadas',
    description: `<p>¿Llevas mucho rato sentada o de pie? Pon los pies en alto y dibuja círculos con ellos, primero hacia un lado y luego hacia el otro.</p>
      <p><strong>¿Tienes una pierna hinchada, caliente, roja o dolorida, y la otra no? Llama ahora a tu comadrona o a tu médico, de día o de
      noche.</strong> Llama a emergencias si además te cuesta respirar o te duele el pecho.</p>`,
  },
  {
    id: '8604',
    name: 'Lluvia en la ventana',
    description:
      '<p>Medio minuto en el que no tienes que hacer nada. Llueve, y tú estás dentro.</p>',
  },
];
