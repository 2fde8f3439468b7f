import { connectStyle, type Style } from '@mavlin/theme';
import { TouchableOpacity } from '@mavlin/ui';
import { ext } from '../../ext';
import type { Gif } from '../../services/gifs';
import type { PostAttachment } from '../../state';
import { LoadingImage } from '../LoadingImage';

interface Props {
  gif: Gif;
  onPress: (gif: PostAttachment) => void;
  style: { image?: Style; loadingIndicator?: Style };
}

const PlainGiphyImage = ({ gif, onPress, style }: Props) => (
  <TouchableOpacity
    aria-label={gif.title}
    onPress={() => onPress({ uri: gif.uri, size: gif.size, type: 'gif' })}
  >
    <LoadingImage
      uri={gif.preview}
      style={[style.image, { aspectRatio: gif.aspectRatio }]}
      loadingIndicator={style.loadingIndicator}
    />
  </TouchableOpacity>
);

/** A GIF that can be selected. */
export const GiphyImage = connectStyle(ext('GiphyImage'))(PlainGiphyImage);
