export { CREDIT_CARD_REDUCER_KEY, creditCardErrorSelector } from './creditCardSlice';
