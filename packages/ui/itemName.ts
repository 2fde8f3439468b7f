import { createContext, useContext } from 'react';

/** The name of the item that the surrounding card shows; empty outside a card. */
export const ItemName = createContext('');

/**
 * The accessibility label with the name of the card's item added. "Add to favorites" alone wouldn't
 * tell a screen reader's user which item is meant.
 */
export function useLabelWithItem(label: string | undefined): string | undefined {
  const item = useContext(ItemName);
  return label && item ? `${label}: ${item}` : label;
}

/**
 * The name that a screen reader has already read for the surrounding card. A title with the same
 * text is then left out.
 */
export const AnnouncedName = createContext('');
