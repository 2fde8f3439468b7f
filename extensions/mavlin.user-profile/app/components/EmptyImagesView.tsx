import { connectStyle, type Style } from '@mavlin/theme';
import { Icon, Text, TouchableOpacity } from '@mavlin/ui';
import { ext } from '../ext';
import { text } from '../texts';

interface EmptyImagesViewProps {
  onPress: () => void;
  style: { uploadContainer?: Style; icon?: Style; uploadMessage?: Style };
}

function PlainEmptyImagesView({ onPress, style }: EmptyImagesViewProps) {
  return (
    <TouchableOpacity onPress={onPress} style={style.uploadContainer}>
      <Icon name="attach-media" style={style.icon} />
      <Text style={style.uploadMessage}>{text('selectImagesToUpload')}</Text>
    </TouchableOpacity>
  );
}

/** Replaces an empty list of images with a button that adds some. */
export const EmptyImagesView = connectStyle(ext('EmptyImagesView'))(PlainEmptyImagesView);
