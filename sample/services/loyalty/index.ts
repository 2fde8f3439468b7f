import { getCategories, type LoyaltyReward } from '../../content';
import { at, document, errorResponse, type ResolverInfo } from '../../service';
import { forMember } from '../auth';
import { itemsOf } from '../content';
import { contentLanguageOf, languageOf } from '../content/language';
import { select } from '../content/select';
import { toResource } from '../content/toResource';
import { isPin, placeOfCashier } from './authorize';
import { books, collectedBy, stampsOf } from './books';
import { transact } from './transact';

const ext = (name: string) => `mavlin.loyalty.${name}`;
const service = at('loyalty');
const program = '/v1/programs/:program';

/** A resolver for the owner of the card. Everybody else gets a 404. */
const forOwner = (
  cardOf: (info: ResolverInfo) => string | null | undefined,
  resolver: (card: string, info: ResolverInfo) => Promise<Response>,
) =>
  forMember(async (member, info) => {
    const card = (await books.read()).cards.find(({ id }) => id === cardOf(info));
    return card?.user === String(member.legacyId)
      ? resolver(card.id, info)
      : errorResponse(404, 'lm_card_notFound');
  });

const inQuery =
  (name: string) =>
  ({ request }: ResolverInfo) =>
    new URL(request.url).searchParams.get(`filter[${name}]`);

const bodyOf = async <Attributes>({ request }: ResolverInfo) =>
  ((await request.json()) as { data: Attributes }).data;

/** Rewards come from the content service. `progress` adds what the card has collected for each. */
const listRewards = (
  content: string,
  type: string,
  progress: (card: string, id: string) => Promise<object>,
) =>
  forOwner(inQuery('card'), async (card, info) => {
    const url = new URL(info.request.url);
    const language = await contentLanguageOf(info.request);
    for (const name of ['app', 'schema', 'card']) url.searchParams.delete(`filter[${name}]`);
    const { items, next } = await select(
      await itemsOf(ext(content), language),
      url,
      await getCategories(),
      language,
    );
    const found = await Promise.all(
      items.map(async (item) =>
        toResource(ext(type), { ...item, ...(await progress(card, item.id)) }),
      ),
    );

    return document(
      found.map(({ resource }) => resource),
      { included: found.flatMap(({ included }) => included), links: { next } },
    );
  });

/**
 * The loyalty service: cards and their transactions. They last as long as the browser keeps them.
 */
export const loyalty = [
  service.get(
    `${program}/cards/:user`,
    forMember(async (member, { params }) => {
      const card = (await books.read()).cards.find(({ user }) => `user:${user}` === params['user']);
      return card?.user === String(member.legacyId)
        ? document({ type: ext('cards'), id: card.id, attributes: { user: { id: card.user } } })
        : errorResponse(404, 'lm_card_notFound');
    }),
  ),
  service.post(
    `${program}/cards/`,
    forMember(async (member) => {
      const card = { id: `card-${member.id}`, user: String(member.legacyId) };
      await books.change((all) => ({
        ...all,
        cards: [...all.cards.filter(({ id }) => id !== card.id), card],
      }));
      return document({ type: ext('cards'), id: card.id, attributes: { user: { id: card.user } } });
    }),
  ),
  service.get(
    `${program}/cards/:card/state`,
    forOwner(
      ({ params }) => params['card'],
      async (card) => {
        const places = [null, ...(await itemsOf(ext('places'))).map(({ id }) => id)];
        return document(
          await Promise.all(
            places.map(async (location) => ({
              type: ext('card-states'),
              id: `${card}-${location}`,
              attributes: { location, points: await collectedBy(card, location) },
            })),
          ),
        );
      },
    ),
  ),
  service.get(
    `${program}/cashiers/:user`,
    forMember((member, { params }) => {
      const location = placeOfCashier(member);
      return location && params['user'] === `user:${member.legacyId}`
        ? document({ type: ext('cashiers'), id: member.id, attributes: { location } })
        : errorResponse(404, 'lm_cashier_notFound');
    }),
  ),
  service.post(
    `${program}/authorizations/verify`,
    forMember(async (_member, info) => {
      const [authorization] =
        await bodyOf<readonly [{ attributes: { data: { pin?: string } } }]>(info);
      return isPin(authorization.attributes.data.pin)
        ? document(null)
        : errorResponse(403, 'lm_authorization_forbidden_pinInvalid');
    }),
  ),
  service.get(
    `${program}/rules`,
    forMember(() =>
      document(
        ['visit', 'linearPoint'].map((ruleType) => ({
          type: ext('rules'),
          id: ruleType,
          attributes: { ruleType },
        })),
      ),
    ),
  ),
  service.get(
    `${program}/rewards/point`,
    listRewards('rewards', 'point-rewards', () => Promise.resolve({})),
  ),
  service.get(
    `${program}/rewards/punch`,
    listRewards('punch-cards', 'punch-rewards', async (card, id) => ({
      points: await stampsOf(card, id),
    })),
  ),
  service.get(
    `${program}/transactions`,
    forOwner(inQuery('card'), async (card, { request }) => {
      const language = languageOf(request);
      const bookings = (await books.read()).bookings
        .filter((booking) => booking.card === card)
        .reverse();
      const rewards = [
        ...(await itemsOf(ext('rewards'), language)),
        ...(await itemsOf(ext('place-rewards'), language)),
        ...(await itemsOf(ext('punch-cards'), language)),
      ];
      const titles = new Map(rewards.map((reward) => [reward.id, (reward as LoyaltyReward).title]));

      return document(
        bookings.map(({ id, createdAt, points, punchCard, reward, details }) => ({
          type: ext('transactions'),
          id,
          attributes: {
            createdAt,
            punchReward: punchCard,
            transactionData: {
              ...details,
              points,
              ...(reward && { rewardName: titles.get(reward) }),
            },
          },
        })),
      );
    }),
  ),
  service.post(
    `${program}/transactions`,
    forMember(async (member, info) => {
      const { attributes } = await bodyOf<{ attributes: Parameters<typeof transact>[1] }>(info);
      return transact(member, attributes);
    }),
  ),
];
