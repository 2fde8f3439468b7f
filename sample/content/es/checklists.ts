import type { Checklist, Translated } from '../types';

export const checklists: readonly Translated<Checklist>[] = [
  {
    id: '3002',
    title: 'Los tres primeros meses',
    description:
      '<p>Nada de esto tiene que ser hoy, salvo el ácido fólico y preguntar por tus medicamentos.</p>',
    checklistItems: [
      '<p>Toma ácido fólico, <b>400 microgramos</b> al día</p>',
      '<p>Busca una comadrona o un centro de salud, y pide la primera cita</p>',
      '<p>Pregunta a tu médico o en la farmacia por los medicamentos que tomas</p>',
      '<p>Decide si quieres hacerte pruebas prenatales, y cuáles</p>',
      '<p>Pide cita para la primera ecografía, entre las semanas 11 y 14</p>',
      '<p>Cuéntaselo a alguien que sepa guardar un secreto</p>',
      '<p>Guarda el número de la maternidad en tu teléfono</p>',
      '<p>Averigua hasta cuándo tienes para decirlo en el trabajo</p>',
    ],
  },
  {
    id: '3003',
    title: 'Antes del parto',
    description: '<p>Entre las semanas 28 y 36 suele haber tiempo y energía para esto.</p>',
    checklistItems: [
      '<p>Escribe tus deseos para el parto, en una sola página</p>',
      '<p>Pide a alguien que te acompañe, y a otra persona por si la primera no puede</p>',
      '<p>Piensa cómo vas a llegar, aunque sea de noche o haya tormenta</p>',
      '<p>Reúne los papeles para el permiso de maternidad y las ayudas por hijo</p>',
      '<p>Averigua quién tiene que registrar el nacimiento, y hasta cuándo</p>',
      '<p>Prepara la cuna: un colchón firme y plano, y nada más</p>',
      '<p>Cocina el doble durante un tiempo, y congela la mitad</p>',
      '<p>Busca quién cuide a tus otros hijos, o al gato</p>',
      '<p>Aprende cuándo llamar: <b>sangrado, pérdida de líquido, menos movimientos, un dolor de cabeza intenso</b></p>',
    ],
  },
  {
    id: '3001',
    title: 'La bolsa para el hospital',
    description: '<p>Prepárala hacia la semana 35, y déjala donde cualquiera la encuentre.</p>',
    checklistItems: [
      '<p>Los informes de tu embarazo y un documento de identidad</p>',
      '<p>Un camisón que se abra por delante</p>',
      '<p>Calcetines gruesos y pantuflas</p>',
      '<p>Compresas o toallas posparto y ropa interior cómoda</p>',
      '<p>Bálsamo labial, una botella de agua y algo de comer</p>',
      '<p>Un cargador con el cable <b>largo</b></p>',
      '<p>Dos mudas pequeñas, un gorrito y una manta para el bebé</p>',
      '<p>La silla de auto, probada una vez: de espaldas a la marcha, <b>nunca delante de un airbag (bolsa de aire) activo</b></p>',
      '<p>Los medicamentos que tomas cada día</p>',
      '<p>La página con tus deseos</p>',
    ],
  },
  {
    id: '3004',
    title: 'La primera semana en casa',
    description: '<p>Es corta a propósito. Comer, dormir y abrazarse no hace falta apuntarlo.</p>',
    checklistItems: [
      '<p>Pon en la nevera el número al que puedes llamar de noche</p>',
      '<p>Acuerda la primera visita de la comadrona</p>',
      '<p>Cuenta los pañales mojados: al menos seis al día desde el quinto día</p>',
      '<p>Duerme <b>cuatro horas seguidas</b>, una vez al día</p>',
      '<p>Deja que alguien traiga comida</p>',
      '<p>Di que no a una visita</p>',
      '<p>Registra el nacimiento, o pide a alguien que lo haga</p>',
      '<p>Consigue una foto en la que salgas <b>tú</b></p>',
    ],
  },
];
