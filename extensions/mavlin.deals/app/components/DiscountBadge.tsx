import { connectStyle } from '@mavlin/theme';
import { Overlay, Title } from '@mavlin/ui';
import { ext } from '../ext';
import { getFormattedDiscount } from '../services/prices';
import type { Deal } from '../state';

function PlainDiscountBadge({ deal }: { deal: Deal }) {
  const discount = getFormattedDiscount(deal);
  return (
    !!discount && (
      <Overlay styleName="rounded-corners sm-gutter">
        <Title>{discount}</Title>
      </Overlay>
    )
  );
}

/** Shows how much the user saves with a deal. Renders nothing without a discount. */
export const DiscountBadge = connectStyle(ext('DiscountBadge'))(PlainDiscountBadge);
