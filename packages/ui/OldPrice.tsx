import type { OldPriceProps } from './platformPairs';
import { Caption } from './texts';
import { say } from './words';

/** What something costs otherwise, or has cost: the eye sees it crossed out, the ear hears it. */
export const OldPrice = ({ as: Part = Caption, styleName = '', style, price }: OldPriceProps) => (
  <Part
    styleName={`line-through ${styleName}`}
    aria-label={`${say('usualPrice')}: ${price}`}
    style={style}
  >
    {price}
  </Part>
);
