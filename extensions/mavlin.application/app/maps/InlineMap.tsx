import { connectStyle, type Styled } from '@mavlin/theme';
import { toolkitStyle, View, type Kit } from '@mavlin/ui';
import { View as Frame } from 'react-native';
import { MapView, type MapViewProps } from './MapView';

export type InlineMapProps = Styled<MapViewProps & { children?: React.ReactNode }>;

function PlainInlineMap({ style, children, ...map }: Kit<InlineMapProps>) {
  return (
    <Frame style={toolkitStyle(style)}>
      <MapView scrollEnabled={false} rotateEnabled={false} pitchEnabled={false} {...map} />
      <View styleName="fill-parent v-end">{children}</View>
    </Frame>
  );
}

/** A small map that stays as it is, with its children over it. Presses go to what is around it. */
export const InlineMap = connectStyle('mavlin.ui.InlineMap')(PlainInlineMap);
