import { useContext, useLayoutEffect, useState } from 'react';
import type { AppDispatch, ScreenProps } from '@mavlin/core';
import type { Style } from '@mavlin/theme';
import { ActionSheet } from '@mavlin/ui';
import { LocalizationContext } from 'mavlin.i18n';
import { HeaderIconButton, type HeaderButtonProps } from 'mavlin.navigation';
import { useDispatch } from 'react-redux';
import { deleteStatus } from '../../services/statuses';
import { showWallFailure } from '../../services/failureToasts';
import type { SocialStatus } from '../../state';
import { text } from '../../texts';

interface Props extends Pick<ScreenProps, 'navigation'> {
  status: SocialStatus;
  /** Hides the menu: the status must not be deleted while a comment on it is being posted. */
  isPosting: boolean;
  /** The screen has to close then, since its status is gone. */
  onDeleted: () => void;
  style?: Style;
}

/** Adds a button to the header with which the author of a status can delete it. */
export function StatusMenu({ status, isPosting, onDeleted, navigation, style }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const locale = useContext(LocalizationContext);
  const [isOpen, setOpen] = useState(false);
  const [isDeleting, setDeleting] = useState(false);
  const canDelete = status.deletable === 'yes' && !isPosting && !isDeleting;

  useLayoutEffect(() => {
    const button = ({ tintColor }: HeaderButtonProps) => (
      <HeaderIconButton
        iconName="more-horizontal"
        aria-label={text('moreButton')}
        tintColor={tintColor}
        onPress={() => setOpen(true)}
      />
    );
    navigation?.setOptions({ headerRight: canDelete ? button : undefined });
  }, [navigation, canDelete, locale]);

  const remove = () => {
    setDeleting(true);

    dispatch(deleteStatus(status)).then(onDeleted, (failure: unknown) => {
      setDeleting(false);
      showWallFailure(failure);
    });
  };

  return (
    <ActionSheet
      active={isOpen}
      onDismiss={() => setOpen(false)}
      confirmOptions={[{ title: text('deleteStatusOption'), onPress: remove }]}
      cancelOptions={[{ title: text('cancelStatusSelectionOption') }]}
      style={style}
    />
  );
}
