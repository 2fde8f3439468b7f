import { useContext, useLayoutEffect } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { LocalizationContext } from 'mavlin.i18n';
import { HeaderTextButton, navigateTo, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';
import { text } from '../texts';

const edit = () => {
  navigateTo(ext('EditProfileScreen'));
};

const editButton = ({ tintColor }: HeaderButtonProps) => (
  <HeaderTextButton title={text('editButtonText')} tintColor={tintColor} onPress={edit} />
);

/** Sets the title of a profile, and the button to edit one's own. */
export function useProfileHeader(
  { navigation }: ScreenProps,
  title: Parameters<typeof text>[0],
  isEditable: boolean,
): void {
  const locale = useContext(LocalizationContext);

  useLayoutEffect(() => {
    navigation?.setOptions({
      title: text(title),
      headerRight: isEditable ? editButton : undefined,
    });
  }, [navigation, locale, title, isEditable]);
}
