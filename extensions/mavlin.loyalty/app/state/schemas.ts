import { ext } from '../ext';

// What the loyalty service keeps.
export const CARD_SCHEMA = ext('cards');
export const CARD_STATE_SCHEMA = ext('card-states');
export const CASHIERS_SCHEMA = ext('cashiers');
export const AUTHORIZATIONS_SCHEMA = ext('authorizations');
export const POINT_REWARDS_SCHEMA = ext('point-rewards');
export const PUNCH_REWARDS_SCHEMA = ext('punch-rewards');
export const RULES_SCHEMA = ext('rules');
export const TRANSACTIONS_SCHEMA = ext('transactions');

// Content. The last two are loaded from the loyalty service, which adds what a card has collected.
export const PLACES_SCHEMA = ext('places');
export const PLACE_REWARDS_SCHEMA = ext('place-rewards');
export const REWARDS_SCHEMA = ext('rewards');
export const CMS_PUNCHCARDS_SCHEMA = ext('punch-cards');
