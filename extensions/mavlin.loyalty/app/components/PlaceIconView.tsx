import type { AppState } from '@mavlin/core';
import { connectStyle } from '@mavlin/theme';
import { Caption, Divider, Image, Row, Subtitle, TouchableOpacity, View } from '@mavlin/ui';
import { Favorite } from 'mavlin.favorites';
import { imageSource } from 'mavlin.layouts';
import { useSelector } from 'react-redux';
import { ext } from '../ext';
import { openLoyaltyPlace, type PlaceParams } from '../services/openLoyaltyPlace';
import { getPoints, PLACES_SCHEMA, type LoyaltyPlace } from '../state';
import { text } from '../texts';

function PlainPlaceIconView({ place, rewardsCategoryId }: PlaceParams & { place: LoyaltyPlace }) {
  const points = useSelector((state: AppState) => getPoints(state, place.id));
  return (
    <TouchableOpacity
      role="link"
      itemName={place.name}
      onPress={() => openLoyaltyPlace(place, { rewardsCategoryId })}
    >
      <Row>
        <Image
          styleName="small rounded-corners placeholder"
          source={imageSource(place.image?.url)}
        />
        <View styleName="vertical flexible">
          <Subtitle numberOfLines={2}>{place.name}</Subtitle>
          <Caption>{points === undefined ? '' : text('pointsInStore', { count: points })}</Caption>
        </View>
        <Favorite item={place} schema={PLACES_SCHEMA} />
      </Row>
      <Divider styleName="line" />
    </TouchableOpacity>
  );
}

/** A row with a place, and the points that the user has collected there. */
export const PlaceIconView = connectStyle(ext('PlaceIconView'))(PlainPlaceIconView);
