import { useContext, useLayoutEffect, useState } from 'react';
import type { ScreenProps } from '@mavlin/core';
import { animateNextLayout } from '@mavlin/device';
import { LocalizationContext } from 'mavlin.i18n';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { getUserProfileSchema } from 'mavlin.user-profile';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { text } from '../../texts';

/**
 * Returns whether the search shows members on a map. Adds a button to the header that toggles it,
 * if profiles have places.
 */
export function useMapButton(navigation: ScreenProps['navigation']): boolean {
  const locale = useContext(LocalizationContext);
  const hasPlaces = useSelector(getUserProfileSchema).some(({ kind }) => kind === 'place');
  const [isMap, setMap] = useState(false);

  useLayoutEffect(() => {
    const toggle = () => {
      Keyboard.dismiss();
      animateNextLayout();
      setMap(!isMap);
    };

    const button = ({ tintColor }: HeaderButtonProps) => (
      <HeaderTextButton
        title={text(isMap ? 'usersSearchButtonTitle' : 'mapButtonTitle')}
        tintColor={tintColor}
        onPress={toggle}
      />
    );
    navigation?.setOptions({ headerRight: hasPlaces ? button : undefined });
  }, [navigation, locale, hasPlaces, isMap]);

  return isMap;
}
