import { I18n, type Thunk } from '@mavlin/core';
import { alert } from '@mavlin/device';
import { ownValue } from '@mavlin/values';
import { create, invalidate } from '@mavlin/vorsa-io';
import {
  doOnce,
  getAppId,
  getFailureText,
  getServiceCode,
  OutcomeUnknown,
} from 'mavlin.application';
import { getUser } from 'mavlin.auth';
import { formatTime } from 'mavlin.i18n';
import { openInModal } from 'mavlin.navigation';
import { ext } from '../ext';
import {
  AUTHORIZATIONS_SCHEMA,
  CMS_PUNCHCARDS_SCHEMA,
  findSameSale,
  forgetUnanswered,
  getCardId,
  getTransactions,
  isPunchCard,
  wasSent,
  keepUnanswered,
  PLACE_REWARDS_SCHEMA,
  PUNCH_REWARDS_SCHEMA,
  REWARDS_SCHEMA,
  TRANSACTIONS_SCHEMA,
  type LoyaltyAuthorization,
  type LoyaltyReward,
  type NewTransaction,
  type RecordResponse,
  type TransactionBody,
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
  const message = ownValue(ERRORS, getServiceCode(failure) ?? '');
  return message ? text(message) : getFailureText(failure);
}

/** Tells why the service has refused. */
export function showError(failure: unknown): void {
  alert(I18n.t('mavlin.application.errorTitle'), getReason(failure));
}

/**
 * The same for a transaction. Where nobody can tell whether it was booked, the advice says what to
 * do. The card is reloaded: it shows what was booked all the same.
 */
export const showTransactionFailure =
  (failure: unknown, advice: string): Thunk =>
  (dispatch) => {
    if (failure instanceof OutcomeUnknown) {
      alert(I18n.t('mavlin.application.errorTitle'), advice);
    } else {
      showError(failure);
    }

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
      create<RecordResponse<{ transactionData?: TransactionData }>>(TRANSACTIONS_SCHEMA, {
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
export const bookTransaction =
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

interface Wish {
  data: NewTransaction;
  authorization: LoyaltyAuthorization;
  reward?: LoyaltyReward;
  /** How it is sent once more, for when no answer comes. */
  howToRepeat: string;
}

function toTransactionBody({ data, authorization, reward }: Wish): TransactionBody {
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
  (booked: TransactionData, reward?: LoyaltyReward): Thunk =>
  (dispatch) => {
    const points = booked.points ?? 0;
    dispatch(refreshPointsQuietly());
    openInModal(ext(reward ? 'TransactionProcessedScreen' : 'PointsEarnedScreen'), {
      data: booked,
      points,
      redeemed: points < 0,
    });
  };

const showResult = (booked: TransactionData, { data, authorization, reward }: Wish): Thunk =>
  reward && isPunchCard(reward)
    ? showStamped(reward, booked.points ?? data.points ?? 0, authorization)
    : showBooked(booked, reward);

/** Another one is still being booked, which may be the same. */
const isInProgress = (failure: unknown): boolean =>
  getServiceCode(failure) === 'lm_transaction_validation_transactionInProgress';

const askWhetherSame = (sentAt: number): Promise<boolean> =>
  new Promise((resolve) => {
    alert(text('sentBeforeTitle'), text('sentBeforeMessage', { time: formatTime(sentAt) }), [
      { text: text('newSaleButton'), onPress: () => resolve(false) },
      { text: text('sameSaleButton'), onPress: () => resolve(true) },
    ]);
  });

/**
 * Who enters once more what got no answer may mean the same sale or another one, and only she knows:
 * the first must not be booked twice, and the second not be left out.
 */
const recognise =
  (body: TransactionBody, authorization: LoyaltyAuthorization): Thunk<Promise<TransactionBody>> =>
  async (_dispatch, getState) => {
    const { transactionData } = body;
    if (wasSent(getState(), transactionData.transactionId)) return body;

    const sent = findSameSale(getState(), body, authorization);
    if (!sent || !(await askWhetherSame(sent.sentAt))) return body;

    return {
      ...body,
      transactionData: { ...transactionData, transactionId: sent.transactionId },
    };
  };

/** Books points or stamps, or the reward for them, and shows what has come of it. */
export const collectPoints =
  (wish: Wish): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { authorization } = wish;
    const body = await dispatch(recognise(toTransactionBody(wish), authorization));
    const isRepeated = wasSent(getState(), body.transactionData.transactionId);
    // Whoever ends the app before the answer comes would have it booked a second time.
    dispatch(keepUnanswered(body, authorization));
    try {
      const booked = await dispatch(bookTransaction(body, authorization));
      dispatch(forgetUnanswered(body));
      dispatch(showResult(booked, wish));
    } catch (failure) {
      const mayBeBooked =
        failure instanceof OutcomeUnknown || (isRepeated && isInProgress(failure));
      if (!mayBeBooked) dispatch(forgetUnanswered(body));
      dispatch(showTransactionFailure(failure, wish.howToRepeat));
    }
  };

interface Redemption extends Omit<Wish, 'data'> {
  transactionId: string;
  reward: LoyaltyReward;
}

/** Hands out a reward for what it costs. */
export const redeemReward = ({ transactionId, ...redemption }: Redemption) =>
  collectPoints({
    ...redemption,
    data: { transactionId, points: -(redemption.reward.pointsRequired ?? 0) },
  });
