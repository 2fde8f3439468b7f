import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Icon } from '@mavlin/ui';
import { ext } from '../ext';
import { text } from '../texts';

interface FavoriteButtonProps {
  isFavorited: boolean;
  onPress: () => void;
  iconColor?: Style;
}

function PlainFavoriteButton({ isFavorited, onPress, iconColor }: FavoriteButtonProps) {
  return (
    <Button
      styleName="clear tight"
      aria-label={text('actionSheetFavorite')}
      aria-pressed={isFavorited}
      onPress={onPress}
    >
      <Icon name={isFavorited ? 'add-to-favorites-on' : 'add-to-favorites-off'} style={iconColor} />
    </Button>
  );
}

export const FavoriteButton = connectStyle(ext('FavoriteButton'))(PlainFavoriteButton);
