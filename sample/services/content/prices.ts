import type { Item } from '../../content';

/** The same form in which the app shows the prices of deals. */
export const formatDollars = (amount: number, language: string): string =>
  new Intl.NumberFormat(language, { style: 'currency', currency: 'USD' }).format(amount);

const PRICES = ['price', 'currentPrice', 'oldPrice'];

/** The item with its prices as texts: the service sends those of books and products so. */
export const withPrices = (item: Item, language: string): Item => ({
  ...item,
  ...Object.fromEntries(
    Object.entries(item)
      .filter(([name, price]) => PRICES.includes(name) && typeof price === 'number')
      .map(([name, amount]) => [name, formatDollars(amount as number, language)]),
  ),
});
