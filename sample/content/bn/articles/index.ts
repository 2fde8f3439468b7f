import type { Article, Translated } from '../../types';
import { afterwards } from './afterwards';
import { birth } from './birth';
import { feeding } from './feeding';
import { hardDays } from './hardDays';
import { health } from './health';
import { me } from './me';
import { money } from './money';
import { newborn } from './newborn';
import { pelvicFloor } from './pelvicFloor';
import { pregnancy } from './pregnancy';
import { scans } from './scans';
import { support } from './support';
import { together } from './together';
import { waiting } from './waiting';

export const articles: readonly Translated<Article>[] = [
  ...pregnancy,
  ...waiting,
  ...me,
  ...birth,
  ...newborn,
  ...feeding,
  ...health,
  ...afterwards,
  ...pelvicFloor,
  ...hardDays,
  ...support,
  ...money,
  ...scans,
  ...together,
];
