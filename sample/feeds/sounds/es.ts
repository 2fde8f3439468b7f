import type { SoundTexts } from './sounds';

export const texts: SoundTexts = {
  quiet:
    'Que no suene más fuerte que una ducha en la habitación de al lado, y deja el teléfono al menos a dos metros de la cuna.',
  stop: 'Vuelve a respirar con normalidad si te mareas o te hormiguean los dedos.',
  sounds: {
    'breath-calm': {
      title: 'Un minuto de calma',
      body: '<p>Toma aire mientras el tono sube y suéltalo mientras baja. Deja caer los hombros cada vez que sueltes el aire.</p>',
    },
    'breath-labour': {
      title: 'Para la próxima contracción',
      body: '<p>Cuando llega una contracción, lo que más ayuda es soltar el aire muy despacio. Afloja la mandíbula y, si te apetece, haz un sonido grave.</p><p>Practícalo desde la semana 34: así tu cuerpo lo recordará solo.</p>',
    },
    'breath-sleep': {
      title: 'Volver a dormir',
      body: '<p>Para después de una toma, cuando tu bebé duerme y tú sigues despierta. Acuéstate de lado y sigue el tono. Si llegan pensamientos, déjalos pasar y vuelve a él.</p>',
    },
    'sound-womb': {
      title: 'Como sonaba dentro',
      body: '<p>Un corazón que late y un murmullo suave: el sonido que tu bebé mejor conoce. Muchos se calman con él en las primeras semanas.</p>',
    },
    'sound-rain': {
      title: 'Lluvia en el tejado',
      body: '<p>Una lluvia constante tapa los ruidos de la casa, para tu bebé y para ti.</p>',
    },
    'sound-waves': {
      title: 'Olas lentas',
      body: '<p>Van y vienen más o menos al ritmo de quien duerme. Respira con ellas, o solo escucha.</p>',
    },
    'sound-fan': {
      title: 'El viejo ventilador',
      body: '<p>Un zumbido grave y parejo. No pasa nada, y de eso se trata.</p>',
    },
    'sound-box': {
      title: 'Caja de música',
      body: '<p>Una melodía pequeña para el final del día. Si es la misma cada noche, pronto querrá decir «ahora dormimos».</p>',
    },
  },
};
