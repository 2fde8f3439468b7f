import { useContext, useEffect, useLayoutEffect, useRef } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { Spinner } from '@mavlin/ui';
import { LocalizationContext } from 'mavlin.i18n';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { text } from '../../texts';

interface Handlers {
  cancel: () => void;
  post: () => void;
}

/**
 * Writes the header of the screen where a post is made. While it is busy, nothing can be posted.
 */
export function useComposerHeader(
  navigation: ScreenProps['navigation'],
  isBusy: boolean,
  handlers: Handlers,
): void {
  const locale = useContext(LocalizationContext);
  // They change with each letter; the header is written anew only when it looks different.
  const latest = useRef(handlers);

  useEffect(() => {
    latest.current = handlers;
  });

  useLayoutEffect(() => {
    const cancelButton = ({ tintColor }: HeaderButtonProps) => (
      <HeaderTextButton
        title={text('cancelHeaderButtonText')}
        tintColor={tintColor}
        onPress={() => latest.current.cancel()}
      />
    );
    const postButton = ({ tintColor }: HeaderButtonProps) => (
      <HeaderTextButton
        title={text('postCommentButton')}
        tintColor={tintColor}
        onPress={() => latest.current.post()}
      />
    );
    const spinner = ({ tintColor }: HeaderButtonProps) => (
      <Spinner style={{ color: tintColor?.color }} />
    );

    navigation?.setOptions({
      title: text('newStatusTitle'),
      headerLeft: cancelButton,
      headerRight: isBusy ? spinner : postButton,
    });
  }, [navigation, isBusy, locale]);
}
