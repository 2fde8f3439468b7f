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
  /** The type under which the item is kept. */
  schema: string;
  /** Whether the button stands in a header. */
  navBarButton?: boolean;
  iconProps?: Partial<IconProps>;
  /** Rendered in place of the icon. */
  children?: ReactNode;
}

// In a list of favourites the next one moves under the finger that has just taken one away: a
// double tap must not take both.
const SAME_TAP_MS = 400;
let lastRemoval = -Infinity;

function PlainFavorite({ item: { id }, schema, navBarButton, iconProps, children }: FavoriteProps) {
  const dispatch = useDispatch<AppDispatch>();
  const hasFavorites = useSelector((state: AppState) => isFavoritesSchema(state, schema));
  const isFavorite = useSelector((state: AppState) => isFavoriteItem(state, schema, id));
  if (!hasFavorites) return null;

  const toggleFavorite = () => {
    if (isFavorite) {
      const time = performance.now();
      if (time - lastRemoval <= SAME_TAP_MS) return;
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
 * Makes an item a favourite, or takes that back. There is none where the configuration knows no
 * favourites of the type.
 */
export const Favorite = connectStyle(ext('Favorite'))(PlainFavorite);
