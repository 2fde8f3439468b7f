/*
 * Joins the Hindi articles of seven topics into one list, which `hi/index.ts` hands on as part of
 * the translation.
 */
import type { Article, Translated } from '../../types';
import { birth } from './birth';
import { feeding } from './feeding';
import { health } from './health';
import { me } from './me';
import { newborn } from './newborn';
import { pregnancy } from './pregnancy';
import { support } from './support';

/**
 * The order of the spreads is the order of the list, and an id that stands in two topics would
 * come out twice.
 */
export const articles: readonly Translated<Article>[] = [...pregnancy, ...me, ...birth, ...newborn, ...feeding, ...health, ...support];
