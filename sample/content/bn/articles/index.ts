import type { Article, Translated } from '../../types';
import { afterwards } from './afterwards';
import { birth } from './birth';
import { feeding } from './feeding';
import { hardDays } from './hardDays';
import { health } from './health';
import { me } from './me';
import { newborn } from './newborn';
import { pregnancy } from './pregnancy';
import { support } from './support';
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
  ...hardDays,
  ...support,
];
