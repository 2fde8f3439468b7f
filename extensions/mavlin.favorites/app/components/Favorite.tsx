import type { ReactNode } from 'react';
import { I18n, type AppDispatch, type AppState } from '@mavlin/core';
import { animateNextLayout } from '@mavlin/device';
import { connectStyle } from '@mavlin/theme';
import { Button, Icon, type IconProps } from '@mavlin/ui';
import { useDispatch, useSelector } from 'react-redux';
import { ext } from '../ext';
import { deleteFavorite, isFavoriteItem, isFavoritesSchema, saveFavorite } from '../state';

export interface FavoriteProps {
  item: { id: string };
  /** The content type of the item. */
  schema: string;
  /** Whether the button is in a header. */
  navBarButton?: boolean;
  iconProps?: Partial<IconProps>;
  /** Rendered in place of the icon. */
  children?: ReactNode;
}

// After a removal, the next item of a list of favourites moves to the same position. A double tap
// must not remove both.
const DOUBLE_TAP_MS = 400;
let lastRemoval = -Infinity;

function PlainFavorite({ item: { id }, schema, navBarButton, iconProps, children }: FavoriteProps) {
  const dispatch = useDispatch<AppDispatch>();
  const hasFavorites = useSelector((state: AppState) => isFavoritesSchema(state, schema));
  const isFavorite = useSelector((state: AppState) => isFavoriteItem(state, schema, id));
  if (!hasFavorites) return null;

  const toggleFavorite = () => {
    if (isFavorite) {
      const time = performance.now();
      if (time - lastRemoval <= DOUBLE_TAP_MS) return;
      lastRemoval = time;
    }

    animateNextLayout();
    dispatch(
      isFavorite ? deleteFavorite(id, schema) : saveFavorite({ id, timestamp: Date.now() }, schema),
    );
  };

  return (
    <Button
      styleName={navBarButton ? 'clear' : 'clear tight'}
      onPress={toggleFavorite}
      aria-label={I18n.t(ext(isFavorite ? 'removeButton' : 'addButton'))}
    >
      {children ?? <Icon name={`add-to-favorites-${isFavorite ? 'on' : 'off'}`} {...iconProps} />}
    </Button>
  );
}

/**
 * The button that adds an item to the favourites or removes it. Renders nothing if the content type
 * doesn't support favourites.
 */
export const Favorite = connectStyle(ext('Favorite'))(PlainFavorite);
