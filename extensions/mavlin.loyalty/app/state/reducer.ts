import { saveOnly, type UnknownAction } from '@mavlin/core';
import { combineReducers, mapReducers } from '@mavlin/reducers';
import {
  collection,
  resource,
  storage,
  type Collection,
  type Storage,
  type VorsaAction,
} from '@mavlin/vorsa-io';
import { ofUser } from 'mavlin.auth';
import { cmsCollection } from 'mavlin.cms';
import { ext } from '../ext';
import {
  CARD_SCHEMA,
  CARD_STATE_SCHEMA,
  CASHIERS_SCHEMA,
  PLACE_REWARDS_SCHEMA,
  PLACES_SCHEMA,
  POINT_REWARDS_SCHEMA,
  PUNCH_REWARDS_SCHEMA,
  RULES_SCHEMA,
  TRANSACTIONS_SCHEMA,
} from './schemas';
import type {
  RecordResponse,
  CardState,
  CashierInfo,
  LoyaltyPlace,
  LoyaltyRule,
  LoyaltyTransaction,
  StoredReward,
} from './types';
import { unansweredTransactions, type UnansweredTransactions } from './unanswered';

type ByKey<T> = Readonly<Record<string, T>>;

export interface LoyaltyState {
  card: RecordResponse;
  cashierInfo: RecordResponse<CashierInfo>;
  cardStates: Storage;
  allCardStates: Collection<CardState>;
  transactions: Storage;
  allTransactions: Collection<LoyaltyTransaction>;
  unansweredTransactions: UnansweredTransactions;
  rules: Storage;
  allRules: Collection<LoyaltyRule>;
  locations: Storage;
  /** Lists by the query that loaded them, as those of rewards and punch cards. */
  allLocations: ByKey<Collection<LoyaltyPlace>>;
  pointRewards: Storage;
  allPointRewards: ByKey<Collection<StoredReward>>;
  punchCards: Storage;
  allPunchCards: ByKey<Collection<StoredReward>>;
  placeRewards: Storage;
  /** One list for each place. */
  allPlaceRewards: ByKey<Collection<StoredReward>>;
}

declare module '@mavlin/core' {
  interface AppState {
    'mavlin.loyalty': LoyaltyState;
  }
}

const placeOf = (action: UnknownAction) =>
  ((action as VorsaAction).meta?.params?.['query'] as ByKey<string> | undefined)?.[
    'filter[place.id]'
  ];

// Places and their rewards are the same for everybody, so they outlast a sign-in: a user who signs
// in while she looks at a place stays there.
export const reducer = combineReducers<LoyaltyState>({
  card: ofUser(resource(CARD_SCHEMA)),
  cashierInfo: ofUser(resource(CASHIERS_SCHEMA)),
  cardStates: ofUser(storage(CARD_STATE_SCHEMA)),
  allCardStates: ofUser(collection(CARD_STATE_SCHEMA)),
  transactions: ofUser(storage(TRANSACTIONS_SCHEMA)),
  allTransactions: ofUser(collection(TRANSACTIONS_SCHEMA)),
  unansweredTransactions,
  rules: storage(RULES_SCHEMA),
  allRules: collection(RULES_SCHEMA),
  locations: storage(PLACES_SCHEMA),
  allLocations: cmsCollection(PLACES_SCHEMA),
  pointRewards: ofUser(storage(POINT_REWARDS_SCHEMA)),
  allPointRewards: ofUser(cmsCollection(POINT_REWARDS_SCHEMA)),
  punchCards: ofUser(storage(PUNCH_REWARDS_SCHEMA)),
  allPunchCards: ofUser(cmsCollection(PUNCH_REWARDS_SCHEMA)),
  placeRewards: storage(PLACE_REWARDS_SCHEMA),
  allPlaceRewards: mapReducers(placeOf, () => collection(PLACE_REWARDS_SCHEMA)),
});

// Everything else is loaded anew: points change elsewhere, and the service may send what must not
// be stored on a phone, such as the PINs of cashiers. Unanswered transactions outlast a restart,
// since they could be booked twice otherwise.
saveOnly(ext(), ({ unansweredTransactions: unanswered }) => ({
  unansweredTransactions: unanswered,
}));
