import type { ImageSourcePropType } from 'react-native';
import { assets } from '../assets';

/** The picture at that address, or the common placeholder when there is none. */
export const imageSource = (url: string | null | undefined): ImageSourcePropType =>
  url ? { uri: url } : assets.noImagePlaceholder;
