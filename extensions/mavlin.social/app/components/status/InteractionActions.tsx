import { useState } from 'react';
import type { AppDispatch } from '@mavlin/core';
import { connectStyle, type Style } from '@mavlin/theme';
import { Button, Text, View } from '@mavlin/ui';
import { authenticate } from 'mavlin.auth';
import { useDispatch, useSelector } from 'react-redux';
import { ext } from '../../ext';
import { likeStatus, unlikeStatus } from '../../services/statuses';
import { tellFailure } from '../../services/tellFailure';
import { getWallSettings, type SocialStatus } from '../../state';
import { text } from '../../texts';

interface Props {
  status: SocialStatus;
  onComment: () => void;
  style?: Readonly<Record<string, Style>>;
}

/** The ways to answer a status. */
export const InteractionActions = connectStyle(ext('InteractionActions'))(({
  status: { id, liked },
  onComment,
  style,
}: Props) => {
  const { enableComments, enableInteractions } = useSelector(getWallSettings);
  const dispatch = useDispatch<AppDispatch>();
  // The button shows at once what she wished, and the truth as soon as the service has answered.
  const [wished, setWished] = useState<boolean>();
  const isLiked = wished ?? liked;

  const toggle = async () => {
    if (wished !== undefined) return;
    setWished(!liked);
    const like = () => dispatch(likeStatus(id)).catch(tellFailure);
    await Promise.resolve(liked ? dispatch(unlikeStatus(id)) : dispatch(authenticate(like))).catch(
      tellFailure,
    );
    setWished(undefined);
  };

  if (!enableComments && !enableInteractions) return null;

  return (
    <View styleName="horizontal" style={style?.['container']}>
      {enableInteractions && (
        <Button
          styleName="secondary flexible"
          aria-pressed={isLiked}
          onPress={() => {
            void toggle();
          }}
          style={style?.['interactionButton']}
        >
          <Text style={isLiked ? style?.['likedStatusButtonText'] : undefined}>
            {text(isLiked ? 'likedStatusButtonText' : 'likeStatusButtonText')}
          </Text>
        </Button>
      )}
      {enableComments && (
        <Button
          styleName="secondary flexible"
          onPress={onComment}
          style={style?.['interactionButton']}
        >
          <Text>{text('newCommentPlaceholder')}</Text>
        </Button>
      )}
    </View>
  );
});
