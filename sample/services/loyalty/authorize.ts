import type { Account } from '../auth';
import { books } from './books';

/** The shop where each cashier works, by her account. */
const CASHIERS: Readonly<Record<string, string>> = { ida: '9501' };
/** The same in all shops. */
const PIN = '2468';
/** The shops' own bar codes begin with a 2 and end with the price and a check digit. */
const RECEIPT = /^2\d{6}(\d{5})\d$/;

export const placeOfCashier = (user: Account): string | undefined => CASHIERS[user.id];
export const isPin = (pin: unknown): boolean => pin === PIN;

/** What was paid, as the receipt's bar code says. */
export const readReceipt = (code: string): number | undefined =>
  RECEIPT.test(code) ? Number(RECEIPT.exec(code)![1]) / 100 : undefined;

export interface Authorization {
  authorizationType?: string;
  data?: { userId?: number; pin?: string; expression?: string };
}

/** The error code if the sender may not have this booked on that card. */
export async function findFault(
  sender: Account,
  card: string,
  { authorizationType, data = {} }: Authorization,
): Promise<string | undefined> {
  const { cards, bookings } = await books.read();
  const owner = cards.find(({ id }) => id === card)?.user;
  if (!owner) return 'lm_card_notFound';
  if (authorizationType === 'userId') {
    return placeOfCashier(sender) && data.userId === sender.legacyId
      ? undefined
      : 'lm_authorization_forbidden_userInvalid';
  }

  if (owner !== String(sender.legacyId)) return 'lm_authorization_forbidden_cardInvalid';
  if (authorizationType === 'pin') {
    return isPin(data.pin) ? undefined : 'lm_authorization_forbidden_pinInvalid';
  }

  if (authorizationType !== 'regex' || readReceipt(data.expression ?? '') === undefined) {
    return 'lm_authorization_forbidden_authDataExpressionInvalid';
  }

  return bookings.some(({ receipt }) => receipt === data.expression)
    ? 'lm_authorization_forbidden_transactionExists'
    : undefined;
}
