import { I18n, useTranslated } from '@mavlin/core';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

/** Leads from a list to its map, and back. */
function MapToggle({ isMap, ...props }: HeaderButtonProps & { isMap: boolean }) {
  const title = useTranslated(() =>
    I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton')),
  );

  return <HeaderTextButton {...props} title={title} />;
}

/**
 * For the header of a list that can be seen as a map. Each of the two stays the same function: the
 * header is drawn anew for another one only.
 */
export function mapToggles(onPress: () => void) {
  return {
    toMap: (props: HeaderButtonProps) => <MapToggle {...props} isMap={false} onPress={onPress} />,
    toList: (props: HeaderButtonProps) => <MapToggle {...props} isMap onPress={onPress} />,
  };
}
