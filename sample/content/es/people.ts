import type { Person } from '../en/people';
import type { Translated } from '../types';

export const people: readonly Translated<Person>[] = [
  {
    id: '6101',
    profession: 'Comadrona',
    biography: `<p>Amina ha recibido a más de novecientos bebés, dos de ellos en un aparcamiento. Sabe lo que una se pregunta de noche.</p>
      <p><strong>Pregúntale por</strong> las contracciones, el plan de parto y si eso es normal.</p>`,
  },
  {
    id: '6102',
    profession: 'Ginecóloga',
    biography: `<p>Nisha sigue los embarazos que necesitan otro par de ojos: tensión alta, diabetes, gemelos, un parto difícil antes de este.</p>
      <p>Dibuja mientras explica. Guarda los dibujos.</p>
      <p><strong>Pregúntale por</strong> pruebas, medicamentos y cesáreas.</p>`,
  },
  {
    id: '6103',
    profession: 'Fisioterapeuta del suelo pélvico',
    biography: `<p>Que se te escape la orina al reír es frecuente. Pero no tienes que vivir con ello. Leila te enseña a encontrar los músculos y a
      volver a soltarlos.</p>
      <p><strong>Pregúntale por</strong> las pérdidas, la sensación de peso, las cicatrices y el sexo que duele.</p>`,
  },
  {
    id: '6104',
    profession: 'Psicóloga',
    biography: `<p>Mei escucha a mujeres que se habían imaginado todo esto de otra manera. No hace falta estar enferma para hablar con ella, ni saber
      por dónde empezar.</p>
      <p><strong>Pregúntale por</strong> el miedo al parto, los pensamientos oscuros y un parto que no te suelta.</p>
      <p>Si piensas en hacerte daño a ti o a tu bebé, no la esperes: llama ahora al número de emergencias de tu país.</p>`,
  },
  {
    id: '6105',
    profession: 'Asesora de lactancia',
    biography: `<p>Abeni va a tu casa, se quita los zapatos y lo primero que hace es poner agua a hervir. Ayuda con el pecho, el biberón y el
      sacaleches, y no tiene favorito.</p>
      <p><strong>Pregúntale por</strong> los pezones doloridos, la leche que falta, la que sobra y el destete.</p>`,
  },
  {
    id: '6106',
    profession: 'Dietista',
    biography: `<p>Freja tuvo náuseas durante cinco meses y vivió de galletas saladas y uvas congeladas. El niño salió estupendo.</p>
      <p><strong>Pregúntale por</strong> el hierro, la diabetes del embarazo, la comida vegana y qué comer cuando nada se queda dentro.</p>`,
  },
  {
    id: '6107',
    profession: 'Enfermero pediátrico',
    biography: `<p>Jonas pesa, mide y vacuna, y calma una sala llena de bebés con una sola canción. No dice cuál.</p>
      <p><strong>Pregúntale por</strong> el sueño, la fiebre, las vacunas y la primera cucharada.</p>`,
  },
  {
    id: '6108',
    profession: 'Asesora de dinero y derechos',
    biography: `<p>Clara se sabe los formularios. También sabe quién contesta al teléfono en la oficina.</p>
      <p><strong>Pregúntale por</strong> el permiso parental, el alquiler, una separación y lo que tu jefe puede preguntarte.</p>`,
  },
];
