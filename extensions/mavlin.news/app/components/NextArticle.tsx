import { I18n } from '@mavlin/core';
import { Caption, ImageBackground, Tile, Title, TouchableOpacity } from '@mavlin/ui';
import { imageSource } from 'mavlin.layouts';
import { ext } from '../ext';

export interface NextArticleProps {
  title?: string;
  imageUrl?: string;
  openArticle: () => void;
}

/** A link to the next article of the list, shown at the end of an article. */
export const NextArticle = ({ title, imageUrl, openArticle }: NextArticleProps) => (
  <TouchableOpacity onPress={openArticle}>
    <ImageBackground styleName="large-ultra-wide placeholder" source={imageSource(imageUrl)}>
      <Tile styleName="fill-parent">
        <Caption styleName="bold">{I18n.t(ext('upNext'))}</Caption>
        <Title numberOfLines={2}>{title}</Title>
      </Tile>
    </ImageBackground>
  </TouchableOpacity>
);
