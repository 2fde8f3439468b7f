import { createContext, useContext } from 'react';
import { AppContextProvider } from '@mavlin/core';
import type { AudioSourceMeta } from '../state';
import { LikeButton, type LikeButtonProps } from './LikeButton';

interface LikeProps {
  meta?: AudioSourceMeta;
  onPress?: () => unknown;
  style?: LikeButtonProps['style'];
}

type OwnProps = Pick<LikeProps, 'onPress' | 'style'>;

const OwnPropsContext = createContext<OwnProps>({});

/** Always the same component: another one each time would take the heart from under the finger. */
const Heart = (props: Pick<LikeButtonProps, 'liked' | 'onLike'>) => (
  <LikeButton {...props} {...useContext(OwnPropsContext)} />
);

/** The heart of a source that can be liked, in an app whose members can like something. */
export function Like({ meta, onPress, style }: LikeProps) {
  const { resource, tags } = meta?.['mavlin.social']?.like ?? {};

  return (
    <AppContextProvider>
      {({ 'mavlin.social': social }) =>
        social && (
          <OwnPropsContext value={{ onPress, style }}>
            <social.LikeResource
              shortcutId={meta?.shortcutId}
              resourceId={resource}
              tags={tags}
              Component={Heart}
            />
          </OwnPropsContext>
        )
      }
    </AppContextProvider>
  );
}
