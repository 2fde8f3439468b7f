import { memo, type ReactNode } from 'react';
import {
  Caption,
  Card,
  Divider,
  Image,
  ImageBackground,
  Row,
  Subtitle,
  Tile,
  Title,
  TouchableOpacity,
  View,
} from '@mavlin/ui';
import { useFromNow } from 'mavlin.i18n';
import type { RowViews } from 'mavlin.layouts';
import type { GalleryPhoto } from '../services/remapAndFilterPhotos';

export interface PhotoViewProps {
  photo: GalleryPhoto;
  onPress: (photo: GalleryPhoto) => void;
}

/**
 * One photo of a list. The whole of it is a button; `arrange` says how picture and texts stand
 * together.
 */
const photoView = (arrange: (photo: GalleryPhoto, time: ReactNode) => ReactNode) =>
  memo(function PhotoView({ photo, onPress }: PhotoViewProps) {
    const time = useFromNow(photo.timeUpdated);
    return (
      <TouchableOpacity
        styleName="flexible"
        aria-label={photo.title}
        onPress={() => onPress(photo)}
      >
        {arrange(photo, !!time && <Caption>{time}</Caption>)}
      </TouchableOpacity>
    );
  });

export const CompactListPhotoView = photoView(({ source, title }, time) => (
  <>
    <Row>
      <Image styleName="small rounded-corners placeholder" source={source} />
      <View styleName="vertical stretch space-between">
        <Subtitle>{title}</Subtitle>
        {time}
      </View>
    </Row>
    <Divider styleName="line" />
  </>
));

export const MediumListPhotoView = photoView(({ source, title }, time) => (
  <View styleName="sm-gutter-horizontal sm-gutter-top">
    <Card styleName="horizontal">
      <Image styleName="medium-portrait rounded-corners placeholder" source={source} />
      <View styleName="content pull-left space-between rounded-corners">
        <Subtitle numberOfLines={3}>{title}</Subtitle>
        {time}
      </View>
    </Card>
  </View>
));

export const LargeListPhotoView = photoView(({ source, title }, time) => (
  <Tile>
    <Image styleName="large-banner placeholder" source={source} />
    <View styleName="content md-gutter">
      <Title numberOfLines={2}>{title?.toUpperCase()}</Title>
      {time}
    </View>
  </Tile>
));

export const TileListPhotoView = photoView(({ source, title }, time) => (
  <>
    <ImageBackground styleName="large-banner placeholder" source={source}>
      <Tile>
        <Title>{title?.toUpperCase()}</Title>
        {time}
      </Tile>
    </ImageBackground>
    <Divider styleName="line" />
  </>
));

export const FixedGridPhotoView = photoView(({ source, title }, time) => (
  <Card styleName="flexible">
    <Image styleName="medium-wide placeholder" source={source} />
    <View styleName="flexible content space-between">
      <Subtitle numberOfLines={3} styleName="lg-gutter-bottom">
        {title}
      </Subtitle>
      {time}
    </View>
  </Card>
));

const SQUARE = { width: '100%', aspectRatio: 1 } as const;

export const CompactGridPhotoView = photoView(({ source }) => (
  <Image styleName="placeholder" style={SQUARE} source={source} />
));

/** The rows of each list type. */
export const photoRows: RowViews<typeof CompactListPhotoView> = {
  'compact-list': CompactListPhotoView,
  'medium-list': MediumListPhotoView,
  'large-list': LargeListPhotoView,
  'tile-list': TileListPhotoView,
};
