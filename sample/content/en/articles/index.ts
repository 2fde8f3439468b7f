import type { Article } from '../../types';
import { afterBirth } from './afterBirth';
import { changeOfPlan } from './changeOfPlan';
import { feeding } from './feeding';
import { feelings } from './feelings';
import { findingHelp } from './findingHelp';
import { firstTrimester } from './firstTrimester';
import { firstYear } from './firstYear';
import { gettingReady } from './gettingReady';
import { happiness } from './happiness';
import { money } from './money';
import { myBody } from './myBody';
import { myDays } from './myDays';
import { newborn } from './newborn';
import { pelvicFloor } from './pelvicFloor';
import { secondTrimester } from './secondTrimester';
import { theBirth } from './theBirth';
import { thirdTrimester } from './thirdTrimester';

/**
 * A category lists its articles in this order. Some stand in two; what is urgent should come first
 * in both.
 */
export const articles: readonly Article[] = [
  ...money,
  ...findingHelp,
  ...feelings,
  ...firstTrimester,
  ...secondTrimester,
  ...myBody,
  ...myDays,
  ...gettingReady,
  ...theBirth,
  ...changeOfPlan,
  ...newborn,
  ...thirdTrimester,
  ...feeding,
  ...afterBirth,
  ...firstYear,
  ...happiness,
  ...pelvicFloor,
];
