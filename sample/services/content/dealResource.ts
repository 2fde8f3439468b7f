import type { Deal, Item } from '../../content';
import { urlOf } from '../../hosts';
import { countClaims } from '../deals/transactions';
import { toResource } from './toResource';

const PLACES = 'mavlin.places.places';
const inMedia = (file: string): string => `${urlOf('media')}/${file}`;

/** A deal names its pictures by their address, and brings the place where it can be had. */
export async function toDealResource(
  { images, barcode, place, remainingCoupons, ...deal }: Deal,
  places: readonly Item[],
) {
  const { resource, included } = toResource('mavlin.deals.deals', deal);
  const attributes = {
    ...resource.attributes,
    ...Object.fromEntries(images.map((file, index) => [`image${index + 1}`, inMedia(file)])),
    ...(barcode && { barcode: inMedia(barcode) }),
    ...(remainingCoupons !== undefined && {
      remainingCoupons: remainingCoupons - (await countClaims(deal.id)),
    }),
  };
  const there = places.find(({ id }) => id === place?.id);
  const where = there && toResource(PLACES, there);

  return {
    resource: {
      ...resource,
      attributes,
      relationships: {
        ...resource.relationships,
        place: { data: there ? { type: PLACES, id: there.id } : null },
      },
    },
    included: [...included, ...(where ? [where.resource, ...where.included] : [])],
  };
}
