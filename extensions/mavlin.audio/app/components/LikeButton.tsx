import { I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Icon, TouchableOpacity } from '@mavlin/ui';
import { ext } from '../ext';

export interface LikeButtonProps {
  liked?: boolean;
  onLike: () => void;
  onPress?: () => unknown;
  style: {
    likedIcon?: { color?: string };
    unlikedIcon?: { color?: string };
    container?: Style;
    icon?: Style;
  };
}

function PlainLikeButton({ liked = false, onLike, onPress, style }: LikeButtonProps) {
  const color = (liked ? style.likedIcon : style.unlikedIcon)?.color;
  const press = async () => {
    await onPress?.();
    onLike();
  };

  return (
    <TouchableOpacity
      aria-label={I18n.t(ext('likeButton'))}
      aria-pressed={liked}
      style={style.container}
      onPress={() => void press()}
    >
      <Icon name={liked ? 'like-heart-on' : 'like-heart'} style={[style.icon, { color }]} />
    </TouchableOpacity>
  );
}

export const LikeButton = connectStyle(ext('LikeButton'))(PlainLikeButton);
