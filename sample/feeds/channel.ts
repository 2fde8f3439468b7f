export interface Film {
  id: string;
  title: string;
  description: string;
  published: string;
  /** The name of the film in `sample/content/files`, and of its still. */
  file: string;
}

/** The films of a video channel. */
export const channel: readonly Film[] = [
  {
    id: 'latch-0001',
    file: 'latch',
    published: '2026-12-16T18:00:00Z',
    title: 'Latching on, in four steps',
    description:
      'Twenty seconds that save a sore week.\n\nDrawing at the start is normal for some breaths. Pain that stays is a sign to begin again, and cracked skin or a hot, painful breast is a reason to ring your midwife or doctor today. With a fever of 38 °C or more, ring now, day or night.',
  },
  {
    id: 'crying-002',
    file: 'crying',
    published: '2026-12-09T18:00:00Z',
    title: "When she won't stop crying",
    description:
      'Babies cry most around week six, often in the evening, and often for no reason that anybody finds. It passes.\n\nNever shake a baby. If you are at your limit, lay her down safely and leave the room for some minutes.\n\nA shrill or weak cry, fever, or a baby who does not want to drink: call a doctor at once.',
  },
  {
    id: 'ankles-003',
    file: 'ankles',
    published: '2026-11-25T18:00:00Z',
    title: 'Five minutes with your feet up',
    description:
      'For the last weeks, and for everybody who stands a lot.\n\nOne leg that is swollen, warm and painful needs a doctor now, day or night.',
  },
];
