import type { ImageSourcePropType } from 'react-native';
import { assets } from '../assets';

/** The picture at this URL, or the placeholder if there is none. */
export const imageSource = (url: string | null | undefined): ImageSourcePropType =>
  url ? { uri: url } : assets.noImagePlaceholder;
