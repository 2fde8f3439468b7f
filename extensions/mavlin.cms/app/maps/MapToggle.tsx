import { useContext } from 'react';
import { I18n } from '@mavlin/core';
import { LocalizationContext } from 'mavlin.i18n';
import { HeaderTextButton, type HeaderButtonProps } from 'mavlin.navigation';
import { ext } from '../ext';

/** In a header: leads from a list to its map, and back. */
export function MapToggle({ isMap, ...props }: HeaderButtonProps & { isMap: boolean }) {
  useContext(LocalizationContext);
  return (
    <HeaderTextButton
      {...props}
      title={I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton'))}
    />
  );
}
