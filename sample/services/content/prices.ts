import type { Item } from '../../content';

/** As the app writes the prices of deals in that language. */
export const formatDollars = (amount: number, language: string): string =>
  new Intl.NumberFormat(language, { style: 'currency', currency: 'USD' }).format(amount);

const PRICES = ['price', 'currentPrice', 'oldPrice'];

/** The service sends the prices of books and products as texts. */
export const withPrices = (item: Item, language: string): Item => ({
  ...item,
  ...Object.fromEntries(
    Object.entries(item)
      .filter(([name]) => PRICES.includes(name))
      .map(([name, amount]) => [name, formatDollars(amount as number, language)]),
  ),
});
