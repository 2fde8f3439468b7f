import type { Category, Video } from '../types';

const holds = 'mavlin.video.Videos';

export const videoCategories: readonly Category[] = [
  { id: '3610900', name: 'videos', holds },
  { id: '3610901', parent: '3610900', name: 'One minute for me', holds },
];

const categories = ['3610901'];

export const videos: readonly Video[] = [
  {
    id: '8601',
    categories,
    video: 'breathe',
    duration: '1:00',
    timeCreated: '2026-09-28T07:00:00Z',
    name: 'Breathe with the moon',
    description: `<p>Breathe in while the moon grows, and out while it gets smaller. Out takes longer than in: that is what calms.</p>
      <p>It works in bed, in a queue, and between two contractions. There is no sound, so nobody wakes up.</p>`,
  },
  {
    id: '8602',
    categories,
    video: 'lift',
    duration: '0:54',
    timeCreated: '2026-09-28T07:00:00Z',
    name: 'The lift in your pelvic floor',
    description: `<p>The lift goes up: squeeze as if you held back wind, and then water. Stay on the top floor for a moment and keep breathing. The lift comes
      down: let go, all the way, until the flower opens.</p>
      <p>Letting go counts as much as squeezing. Three rides are enough.</p>
      <p>If it hurts, leave it, and ask a physiotherapist.</p>`,
  },
  {
    id: '8603',
    categories,
    video: 'ankles',
    duration: '0:40',
    timeCreated: '2026-10-19T07:00:00Z',
    name: 'Round and round, for heavy legs',
    description: `<p>Have you been sitting or standing for long? Put your feet up and draw circles with them, first one way, then the other.</p>
      <p><strong>Is one leg swollen, warm, red or painful, and the other one not? Call your midwife or doctor now, day or night.</strong> Call the
      emergency number if you also have trouble breathing or pain in your chest.</p>`,
  },
  {
    id: '8604',
    categories,
    video: 'rain',
    duration: '0:30',
    timeCreated: '2026-11-09T07:00:00Z',
    name: 'Rain at the window',
    description:
      "<p>Half a minute in which you needn't do anything. It rains, and you are inside.</p>",
  },
];
