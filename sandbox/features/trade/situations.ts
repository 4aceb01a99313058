/*
 * Declares the states a customer can be put in to make trading go wrong, each under a key with a
 * sentence for the reader. Tests switch a state on by its key, and code that holds isIn asks by
 * the same key. Both come out of one call, so the check and the list share their keys.
 */
import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  tradingLocked: 'May not trade: every order is refused as from a locked account.',
  tradeSecondFactor: 'Confirms each trade that runs at once with the code 123456.',
  fundsGone: 'Finds the balance spent when confirming a trade.',
  quotesExpireOnConfirm: 'Confirms every quote a moment too late.',
  acquisitionLimit: 'Has reached the Canadian yearly limit on buying crypto assets.',
  suitabilityLimit: 'Has reached the limit that the suitability check recommends.',
  patternDayTrader: 'Has used up the day trades, and may not sell stocks.',
  buyingLimitReached: 'Finds the limit of card, wallet and bank used up when confirming a trade.',
  tooManyDeclines: 'Has had too many card payments declined.',
  issuerInsufficientFunds: 'Has cards whose issuer refuses for lack of funds.',
  issuerLimitExceeded: 'Has cards whose issuer refuses for their limit.',
  bankRefuses: 'Has bank accounts that lack the funds.',
  walletRefused: 'Has a phone wallet whose token is not accepted.',
  paymentTooLate: 'Pays by card or bank too slowly for the price: the money lands in the balance.',
  ordersFail: 'Has orders accepted and then cancelled, without a reason.',
  ordersHang: 'Has orders accepted that stay under way until this ends.',
  scheduledLimitReached: 'May have no more scheduled orders than there are.',
  autoConvertAllowanceLow: 'May convert only 250 more between USD and USDG.',
});

/**
 * Follows from the keys above: a new entry widens the union by itself, and a removed one fails the
 * type check wherever this type still names it.
 */
export type TradeSituation = keyof typeof situations;
