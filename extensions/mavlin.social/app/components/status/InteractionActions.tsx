import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Text, View } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import { ext } from '../../ext';
import { getWallSettings } from '../../state';
import { text } from '../../texts';

interface Props {
  isLiked: boolean;
  /** Called to like the status, and to unlike it. */
  onLike: () => void;
  onComment: () => void;
  style: { container?: Style; interactionButton?: Style; likedStatusButtonText?: Style };
}

function PlainInteractionActions({ isLiked, onLike, onComment, style }: Props) {
  const { enableComments, enableInteractions } = useSelector(getWallSettings);

  if (!enableComments && !enableInteractions) return null;

  const like = text(isLiked ? 'likedStatusButtonText' : 'likeStatusButtonText');
  const comment = text('newCommentPlaceholder');

  return (
    <View styleName="horizontal" style={style.container}>
      {enableInteractions && (
        <Button
          styleName="secondary flexible"
          aria-label={like}
          onPress={onLike}
          style={style.interactionButton}
        >
          <Text style={isLiked ? style.likedStatusButtonText : undefined}>{like}</Text>
        </Button>
      )}
      {enableComments && (
        <Button
          styleName="secondary flexible"
          aria-label={comment}
          onPress={onComment}
          style={style.interactionButton}
        >
          <Text>{comment}</Text>
        </Button>
      )}
    </View>
  );
}

/** The buttons to like a status and to comment on it. */
export const InteractionActions = connectStyle(ext('InteractionActions'))(PlainInteractionActions);
