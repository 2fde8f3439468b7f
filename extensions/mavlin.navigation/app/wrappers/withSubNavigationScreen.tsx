import { useLayoutEffect, type ComponentType } from 'react';
import { getRouteParams } from '@mavlin/core';
import { Screen } from '@mavlin/ui';
import { useSelector } from 'react-redux';
import type { FolderProps } from '../folders/settings';
import { HeaderBackground } from '../headers';
import type { RouteParams } from '../moving/types';
import { getNavigationSettings } from '../state';
import { withChildrenRequired } from './withChildrenRequired';

/** Makes a screen of a folder layout. The header of the app's first folder may have a picture. */
export function withSubNavigationScreen(Layout: ComponentType<FolderProps>) {
  const FolderBaseScreen = (props: FolderProps) => {
    const { navigation, route, styleName, isEmbedded } = props;
    const settings = useSelector(getNavigationSettings);
    const { isRootScreen } = getRouteParams<RouteParams>({ route });

    useLayoutEffect(() => {
      const { backgroundImage, backgroundImageEnabledFirstScreen, showTitle } = settings;
      const hasPicture = !!backgroundImage && !!backgroundImageEnabledFirstScreen;
      if (!isRootScreen || !hasPicture) return;

      navigation?.setOptions({
        headerBackground: () => <HeaderBackground settings={settings} alwaysShow />,
        ...(!showTitle && { headerTitle: () => null }),
      });
    }, [navigation, isRootScreen, settings]);

    return isEmbedded ? (
      <Layout {...props} />
    ) : (
      <Screen styleName={styleName}>
        <Layout {...props} />
      </Screen>
    );
  };

  return withChildrenRequired(FolderBaseScreen);
}
