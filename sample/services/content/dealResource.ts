import type { Deal, Item } from '../../content';
import { urlOf } from '../../hosts';
import { countClaims } from '../deals/transactions';
import { toResource } from './toResource';

const PLACES = 'mavlin.places.places';
const inMedia = (file: string): string => `${urlOf('media')}/${file}`;

/** A deal as the service sends it: with the URLs of its pictures, and the place that offers it. */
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
  const ownPlace = places.find(({ id }) => id === place?.id);
  const placeDocument = ownPlace && toResource(PLACES, ownPlace);

  return {
    resource: {
      ...resource,
      attributes,
      relationships: {
        ...resource.relationships,
        place: { data: ownPlace ? { type: PLACES, id: ownPlace.id } : null },
      },
    },
    included: [
      ...included,
      ...(placeDocument ? [placeDocument.resource, ...placeDocument.included] : []),
    ],
  };
}
