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

/** How much less a deal costs; nothing when it costs no less. */
export const DiscountBadge = connectStyle(ext('DiscountBadge'))(PlainDiscountBadge);
