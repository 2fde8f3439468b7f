import { useContext } from 'react';
import { I18n } from '@mavlin/core';
import { LocalizationContext } from 'mavlin.i18n';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

/** Leads from a list to its map, and back. */
function MapToggle({ isMap, ...props }: HeaderButtonProps & { isMap: boolean }) {
  useContext(LocalizationContext);
  return (
    <HeaderTextButton
      {...props}
      title={I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton'))}
    />
  );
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
