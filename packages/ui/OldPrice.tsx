import type { OldPriceProps } from './platformPairs';
import { Caption } from './texts';
import { translate } from './words';

/** A crossed-out price. Screen readers don't read the line, so its label says "Usual price". */
export const OldPrice = ({ as: Part = Caption, styleName = '', style, price }: OldPriceProps) => (
  <Part
    styleName={`line-through ${styleName}`}
    aria-label={`${translate('usualPrice')}: ${price}`}
    style={style}
  >
    {price}
  </Part>
);
