import { Caption, Overlay, Subtitle, TouchableOpacity } from '@mavlin/ui';
import { InlineMap } from 'mavlin.application';
import { positionOf, type ContentLocation } from './location';

interface Props {
  location?: ContentLocation | null;
  name?: string | null;
  /** The height and width of the visible region, in degrees. */
  span?: number;
  onPress: () => void;
}

/** A small map with the name and the address of a location. Renders nothing without coordinates. */
export function InlineLocation({ location, name, span = 0.01, onPress }: Props) {
  const position = positionOf(location ?? undefined);
  if (!position) return null;
  return (
    <TouchableOpacity onPress={onPress}>
      <InlineMap
        styleName="medium-tall"
        initialRegion={{ ...position, latitudeDelta: span, longitudeDelta: span }}
        markers={[position]}
        selectedMarker={position}
      >
        <Overlay styleName="sm-gutter">
          {!!name && <Subtitle numberOfLines={1}>{name}</Subtitle>}
          {!!location?.formattedAddress && (
            <Caption numberOfLines={2}>{location.formattedAddress}</Caption>
          )}
        </Overlay>
      </InlineMap>
    </TouchableOpacity>
  );
}
