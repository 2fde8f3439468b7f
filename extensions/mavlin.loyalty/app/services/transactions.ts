import { I18n, type Thunk } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { create, invalidate, ownValue } from '@mavlin/vorsa-io';
import {
  doOnce,
  getAppId,
  getFailureText,
  getServiceCode,
  OutcomeUnknown,
} from 'mavlin.application';
import { getUser } from 'mavlin.auth';
import { openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import {
  AUTHORIZATIONS_SCHEMA,
  CMS_PUNCHCARDS_SCHEMA,
  getCardId,
  getTransactions,
  isPunchCard,
  PLACE_REWARDS_SCHEMA,
  PUNCH_REWARDS_SCHEMA,
  REWARDS_SCHEMA,
  TRANSACTIONS_SCHEMA,
  type Answer,
  type LoyaltyAuthorization,
  type LoyaltyReward,
  type NewTransaction,
  type TransactionData,
} from '../state';
import { text } from '../texts';
import { refreshCard, refreshPointsQuietly, refreshTransactions } from './card';

const ERRORS = {
  lm_transaction_validation_numberOfRewardsInvalid: 'numberOfRewardsInvalidErrorMessage',
  lm_authorization_forbidden_authDataExpressionInvalid: 'authDataExpressionInvalidErrorMessage',
  lm_authorization_forbidden_transactionExists: 'transactionExistsErrorMessage',
  lm_transaction_validation_cardPointCountInvalid: 'cardPointCountInvalid',
  lm_transaction_validation_transactionInProgress: 'transactionInProgress',
} as const;

function getReason(failure: unknown): string {
  if (failure instanceof OutcomeUnknown) return text('unansweredTransactionMessage');
  const message = ownValue(ERRORS, getServiceCode(failure) ?? '');
  return message ? text(message) : getFailureText(failure);
}

/** Tells why the service has refused. */
export function showError(failure: unknown): void {
  alert(I18n.t('mavlin.application.errorTitle'), getReason(failure));
}

/** The same for a transaction. The card is loaded anew: it shows what was booked all the same. */
export const tellFailure =
  (failure: unknown): Thunk =>
  (dispatch) => {
    showError(failure);
    dispatch(refreshPointsQuietly());
  };

/** Fails for a PIN that no cashier has. */
export const verifyPin = (pin: string | undefined, placeId: string | undefined) =>
  create(AUTHORIZATIONS_SCHEMA, [
    {
      type: AUTHORIZATIONS_SCHEMA,
      attributes: { authorizationType: 'pin', data: { pin, location: placeId } },
    },
  ]);

interface TransactionBody {
  punchReward?: string;
  pointReward?: string;
  transactionData: NewTransaction;
}

/** Has the service book something on a card, and gives what it has booked. */
export const createTransaction =
  (body: TransactionBody, authorization: LoyaltyAuthorization): Thunk<Promise<TransactionData>> =>
  async (dispatch, getState) => {
    const { authorizationType } = authorization;
    const isByCashier = authorizationType === 'userId';
    const data = isByCashier ? { userId: getUser(getState())?.legacyId } : authorization.data;
    // A cashier has a card of her own, which must not get what is meant for the customer's.
    const card = isByCashier
      ? authorization.cardId
      : (getCardId(getState()) ?? (await dispatch(refreshCard())));
    const attributes = { authorizations: [{ authorizationType, data }], ...body, card };
    const { payload } = await dispatch(
      create<Answer<{ transactionData?: TransactionData }>>(TRANSACTIONS_SCHEMA, {
        type: TRANSACTIONS_SCHEMA,
        attributes,
      }),
    );

    return payload.data?.attributes?.transactionData ?? {};
  };

/**
 * Looks for a transaction whose answer got lost. Only the customer's own phone can: a cashier doesn't
 * see the card of a customer.
 */
const findTransaction =
  (
    { transactionId }: NewTransaction,
    { authorizationType }: LoyaltyAuthorization,
  ): Thunk<Promise<TransactionData | undefined>> =>
  async (dispatch, getState) => {
    if (authorizationType === 'userId') throw new Error('The card belongs to somebody else.');
    await dispatch(refreshTransactions());
    const booked = getTransactions(getState()).find(
      ({ transactionData }) => transactionData?.transactionId === transactionId,
    );

    return booked?.transactionData ?? undefined;
  };

/** Books something, and never twice because an answer got lost. */
export const book =
  (body: TransactionBody, authorization: LoyaltyAuthorization): Thunk<Promise<TransactionData>> =>
  (dispatch) =>
    doOnce({
      send: () => dispatch(createTransaction(body, authorization)),
      findResult: () => dispatch(findTransaction(body.transactionData, authorization)),
    });

function schemaOf(reward: LoyaltyReward): string {
  if (isPunchCard(reward)) return CMS_PUNCHCARDS_SCHEMA;
  return reward.location ? PLACE_REWARDS_SCHEMA : REWARDS_SCHEMA;
}

function toTransactionBody(
  data: NewTransaction,
  authorization: LoyaltyAuthorization,
  reward: LoyaltyReward | undefined,
): TransactionBody {
  // What one place gives is paid with the points that were collected there.
  const location = ('placeId' in authorization && authorization.placeId) || reward?.location;
  const cms = {
    appId: getAppId(),
    ...(reward && { schema: schemaOf(reward), category: reward.parentCategoryId }),
  };
  const transactionData = {
    cms,
    ...(reward && { rewardName: reward.title }),
    ...data,
    ...(location && { location }),
  };

  return { [isPunchCard(reward) ? 'punchReward' : 'pointReward']: reward?.id, transactionData };
}

const showStamped =
  (reward: LoyaltyReward, points: number, authorization: LoyaltyAuthorization): Thunk =>
  (dispatch) => {
    dispatch(invalidate(PUNCH_REWARDS_SCHEMA));
    if (points + (reward.points ?? 0) === reward.pointsRequired) {
      openInModal(ext('RedeemOrContinueScreen'), { reward, points, authorization });
    } else {
      openInModal(ext('TransactionProcessedScreen'), { points, redeemed: points < 0 });
    }
  };

const showBooked =
  (data: TransactionData, points: number, reward?: LoyaltyReward): Thunk =>
  (dispatch) => {
    dispatch(refreshPointsQuietly());
    openInModal(ext(reward ? 'TransactionProcessedScreen' : 'PointsEarnedScreen'), {
      data,
      points,
      redeemed: points < 0,
    });
  };

/** "unknown" when no answer came: it may have been booked all the same. */
export type Outcome = 'booked' | 'refused' | 'unknown';

/** Books points or stamps, or the reward for them, and shows what has come of it. */
const makeTransaction =
  (
    data: NewTransaction,
    authorization: LoyaltyAuthorization,
    reward?: LoyaltyReward,
  ): Thunk<Promise<Outcome>> =>
  async (dispatch) => {
    try {
      const { points } = await dispatch(
        book(toTransactionBody(data, authorization, reward), authorization),
      );
      if (reward && isPunchCard(reward)) {
        dispatch(showStamped(reward, data.points ?? 0, authorization));
      } else {
        dispatch(showBooked(data, points ?? 0, reward));
      }

      return 'booked';
    } catch (failure) {
      dispatch(tellFailure(failure));
      return failure instanceof OutcomeUnknown ? 'unknown' : 'refused';
    }
  };

export const collectPoints = makeTransaction;

/** Hands out a reward for what it costs. */
export const redeemReward = (
  transactionId: string,
  authorization: LoyaltyAuthorization,
  reward: LoyaltyReward,
) =>
  makeTransaction({ transactionId, points: -(reward.pointsRequired ?? 0) }, authorization, reward);
