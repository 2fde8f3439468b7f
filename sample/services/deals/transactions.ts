import { memory } from '../../memory';

export interface Transaction {
  id: string;
  user: string;
  deal: string;
  action: 'couponClaimed' | 'couponRedeemed' | 'couponExpired' | 'dealRedeemed';
  coupon?: { id: string; expiresAt: string };
}

const COUPON_MS = 15 * 60_000;

/** What users have done with deals, the newest first. */
const transactions = memory<readonly Transaction[]>('deals', []);

/** Adds the expiry of the last coupon, which is not saved as a transaction. */
function withExpired(all: readonly Transaction[]): readonly Transaction[] {
  const [last] = all;
  if (last?.action !== 'couponClaimed' || !last.coupon) return all;
  if (Date.parse(last.coupon.expiresAt) > Date.now()) return all;

  return [{ ...last, id: `${last.id}-expired`, action: 'couponExpired' }, ...all];
}

export async function historyOf(user: string, deal: string): Promise<readonly Transaction[]> {
  return withExpired(
    (await transactions.read()).filter((one) => one.user === user && one.deal === deal),
  );
}

export async function listDeals(user: string): Promise<readonly string[]> {
  return [
    ...new Set(
      (await transactions.read()).filter((one) => one.user === user).map(({ deal }) => deal),
    ),
  ];
}

export async function countClaims(deal: string): Promise<number> {
  return (await transactions.read()).filter(
    (one) => one.deal === deal && one.action === 'couponClaimed',
  ).length;
}

export async function add(
  user: string,
  deal: string,
  action: Transaction['action'],
  coupon?: Transaction['coupon'],
): Promise<void> {
  await transactions.change((all) => [
    { id: crypto.randomUUID(), user, deal, action, coupon },
    ...all,
  ]);
}

export const makeCoupon = () => ({
  id: crypto.randomUUID(),
  expiresAt: new Date(Date.now() + COUPON_MS).toISOString(),
});
