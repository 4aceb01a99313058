export { CARD_OUTCOME_UNKNOWN } from './creditCardEffects';
export { CREDIT_CARD_REDUCER_KEY, creditCardErrorSelector } from './creditCardSlice';
