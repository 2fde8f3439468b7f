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

/** Where the first image of a field is chosen. */
export const EmptyImagesView = connectStyle(ext('EmptyImagesView'))(PlainEmptyImagesView);
