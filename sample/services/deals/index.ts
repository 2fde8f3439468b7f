import { at, document, errorResponse } from '../../service';
import { itemsOf } from '../content';
import { forMember } from '../auth';
import {
  add,
  countClaims,
  historyOf,
  listDeals,
  makeCoupon,
  type Transaction,
} from './transactions';
import type { Deal } from '../../content';

const TRANSACTIONS = 'mavlin.deal.transactions';
const COUPONS = 'mavlin.deal.coupons';
const LISTS = 'mavlin.deal.deal-transactions';
const service = at('deals');
const catalog = '/v1/catalogs/:catalogId';

const couponResource = ({ id, expiresAt }: NonNullable<Transaction['coupon']>) => ({
  type: COUPONS,
  id,
  attributes: { expiresAt },
});

function describe(
  lists: readonly (readonly [deal: string, history: readonly Transaction[]])[],
): Response {
  const all = lists.flatMap(([, history]) => history);
  return document(
    lists.map(([id, history]) => ({
      type: LISTS,
      id,
      relationships: {
        transactions: { data: history.map((one) => ({ type: TRANSACTIONS, id: one.id })) },
      },
    })),
    {
      included: [
        ...all.map(({ id, action, coupon }) => ({
          type: TRANSACTIONS,
          id,
          attributes: { action },
          relationships: { coupon: { data: coupon ? { type: COUPONS, id: coupon.id } : null } },
        })),
        ...all.flatMap(({ coupon }) => (coupon ? couponResource(coupon) : [])),
      ],
    },
  );
}

const listTransactions = forMember(async ({ id: user }, { request, params }) => {
  const parameters = new URL(request.url).searchParams;
  const read = (name: string) => parameters.get(`filter[${name}]`)?.split(',');
  const deals = params['dealId']
    ? [params['dealId']]
    : (read('deal.id') ?? (await listDeals(user)));
  const actions = read('action');
  const lists = await Promise.all(
    deals.map(async (deal) => [deal, await historyOf(user, deal)] as const),
  );
  const found = lists.filter(([, [last]]) => last && (!actions || actions.includes(last.action)));

  return describe(
    found.map(([deal, history]) => [
      deal,
      parameters.get('filter[lastTransactionOnly]') ? history.slice(0, 1) : history,
    ]),
  );
});

/**
 * The deals service: the coupons that members have claimed and redeemed. They last as long as the
 * browser keeps them.
 */
export const deals = [
  service.get(`${catalog}/deal-transactions`, listTransactions),
  service.get(`${catalog}/deal-transactions/:dealId`, listTransactions),

  service.post(
    `${catalog}/coupons`,
    forMember(async ({ id: user }, { request }) => {
      const { data } = (await request.json()) as {
        data: { relationships: { deal: { data: { id: string } } } };
      };
      const { id } = data.relationships.deal.data;
      const [last] = await historyOf(user, id);
      if (last?.action === 'couponRedeemed') return errorResponse(409, 'deals_redeemed');
      if (last?.action === 'couponClaimed') return document(couponResource(last.coupon!));
      const deal = (await itemsOf('mavlin.deals.deals')).find((item) => item.id === id) as
        Deal | undefined;
      if (!deal?.remainingCoupons || deal.remainingCoupons <= (await countClaims(id))) {
        return errorResponse(409, 'deals_noCouponsLeft');
      }

      const coupon = makeCoupon();
      await add(user, id, 'couponClaimed', coupon);

      return document(couponResource(coupon));
    }),
  ),

  service.post(
    `${catalog}/coupons/:couponId/actions/redeem`,
    forMember(async ({ id: user }, { request, params }) => {
      const { data } = (await request.json()) as {
        data: { relationships: { deal: { data: { id: string } } } };
      };
      const { id } = data.relationships.deal.data;
      const [last] = await historyOf(user, id);
      if (last?.action !== 'couponClaimed' || last.coupon?.id !== params['couponId']) {
        return errorResponse(409, 'deals_notClaimed');
      }

      await add(user, id, 'couponRedeemed', last.coupon);

      return document(couponResource(last.coupon!));
    }),
  ),

  service.post(
    `${catalog}/deals/:dealId/actions/redeem`,
    forMember(async ({ id: user }, { params }) => {
      const deal = params['dealId']!;
      const [last] = await historyOf(user, deal);
      if (last?.action === 'dealRedeemed') return errorResponse(409, 'deals_redeemed');
      await add(user, deal, 'dealRedeemed');
      return document({ type: 'mavlin.deal.deal-redeems', id: deal });
    }),
  ),
];
