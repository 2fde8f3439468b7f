import { AppContextProvider, I18n } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Caption, Icon, Spinner, Text, View } from '@mavlin/ui';
import { ext } from '../ext';

export interface LikeProps {
  shortcutId?: string;
  resourceId?: string;
  tags?: readonly string[];
}

interface LikeButtonProps {
  liked?: boolean;
  likesCount?: number;
  loading?: boolean;
  onLike?: () => void;
  style: {
    button?: Style;
    likedButton?: Style;
    icon?: Style;
    likedIcon?: Style;
    text?: Style;
    likedText?: Style;
    likesCountText?: Style;
  };
}

function PlainLikeButton({
  liked = false,
  likesCount = 0,
  loading,
  onLike,
  style,
}: LikeButtonProps) {
  if (loading) return <Spinner />;
  return (
    <View styleName="flexible">
      <Button onPress={onLike} style={[style.button, liked && style.likedButton]}>
        <Icon name="like" style={[style.icon, liked && style.likedIcon]} />
        <Text style={[style.text, liked && style.likedText]}>
          {I18n.t(ext(liked ? 'unlikeButtonText' : 'likeButtonText'))}
        </Text>
      </Button>
      <Caption style={style.likesCountText}>
        {I18n.t(ext('likesCount'), { count: likesCount })}
      </Caption>
    </View>
  );
}

export const LikeButton = connectStyle(ext('LikeButton'))(PlainLikeButton);

/** The like button of an article. Renders nothing in an app without `mavlin.social`. */
export const Like = (props: LikeProps) => (
  <AppContextProvider>
    {({ 'mavlin.social': social }) =>
      social && <social.LikeResource {...props} Component={LikeButton} />
    }
  </AppContextProvider>
);
