import type { Photo, Translated } from '../types';

export const photos: readonly Translated<Photo>[] = [
  {
    id: '8501',
    name: 'Semana 8: una alubia',
    description: 'Apenas dos centímetros, y el corazón late desde hace dos semanas.',
  },
  {
    id: '8502',
    name: 'Semana 9: una aceituna',
    description: 'Dos centímetros y medio. Ya se ven los primeros dedos.',
  },
  {
    id: '8503',
    name: 'Semana 10: una fresa',
    description: 'Tres centímetros. Todo lo que un cuerpo necesita ha empezado a formarse.',
  },
  {
    id: '8504',
    name: 'Semana 12: un kiwi',
    description: 'Entre cinco y seis centímetros. Abre y cierra las manos.',
  },
  {
    id: '8505',
    name: 'Semana 14: un limón',
    description: 'Nueve centímetros. Ensaya caras que nadie ve.',
  },
  {
    id: '8506',
    name: 'Semana 16: un aguacate',
    description:
      'Doce centímetros. Algunas notan ahora un primer aleteo; la mayoría, un poco más tarde.',
  },
  {
    id: '8507',
    name: 'Semana 18: un pimiento',
    description: 'Catorce centímetros. Empieza a oír: tu corazón, tu estómago, a ti.',
  },
  {
    id: '8508',
    name: 'Semana 20: un plátano',
    description:
      'Veinticinco centímetros, medidos desde ahora hasta los talones. Ya has hecho la mitad del camino.',
  },
  {
    id: '8509',
    name: 'Semana 24: una mazorca',
    description: 'Treinta centímetros, y unas huellas dactilares que no tiene nadie más.',
  },
  {
    id: '8510',
    name: 'Semana 28: una berenjena',
    description: 'Treinta y siete centímetros. Abre los ojos.',
  },
  {
    id: '8511',
    name: 'Semana 33: una piña',
    description: 'Cuarenta y cuatro centímetros. Practica la respiración, sin nada de aire.',
  },
  {
    id: '8512',
    name: 'Semana 36: una lechuga',
    description: 'Cuarenta y siete centímetros. La mayoría ya está cabeza abajo.',
  },
  {
    id: '8513',
    name: 'Semana 40: una sandía',
    description:
      'Unos cincuenta centímetros. Más pequeño o más grande está igual de bien: no hay dos iguales.',
  },
];
