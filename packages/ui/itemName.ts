import { createContext, useContext } from 'react';

/** The name of what the card around shows; empty outside of one. */
export const ItemName = createContext('');

/**
 * Who hears "Add to favorites" alone may add the next item: what stands in a card and has a label
 * names the item, too.
 */
export function useWholeLabel(label: string | undefined): string | undefined {
  const item = useContext(ItemName);
  return label && item ? `${label}: ${item}` : label;
}

/** The name that the card around has said already, so that its title needn't say it again. */
export const HeardName = createContext('');
