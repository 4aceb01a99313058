/** @jest-environment node */
import { chooseHint, type HintFacts } from './chooseHint';

/**
 * With no flag set and 50 between the minimum of 5 and both caps, chooseHint falls through to its
 * last line and gives 'positionSize'. Each case therefore shows the effect of its own overrides.
 */
const FINE: HintFacts = {
  amount: '50',
  minOrderSize: 5,
  maxOrderSize: 1000,
  maxTradableAmount: 100,
  isCappedByLoans: false,
  isWallet: false,
  isPTLError: false,
  canPayOtherwise: false,
  hasQuote: false,
  isPrediction: false,
};

/**
 * An amount of 120 passes the 100 that can be paid but not the market's 1000; 1200 passes both,
 * and the market's cap is named first. A maxTradableAmount of 4 is below the minimum even before
 * anything is typed.
 */
const cases: [Partial<HintFacts>, string][] = [
  [{}, 'positionSize'],
  [{ hasQuote: true }, 'marginValue'],
  [{ isPrediction: true }, 'payout'],
  [{ amount: '0', hasQuote: true }, 'positionSize'],
  [{ amount: '120' }, 'topUpFunds'],
  [{ amount: '120', isWallet: true }, 'walletLimit'],
  [{ amount: '0', isWallet: true, maxTradableAmount: 4 }, 'walletLimit'],
  [{ amount: '120', isCappedByLoans: true }, 'securesLoans'],
  [{ amount: '0', isCappedByLoans: true }, 'securesLoans'],
  [{ isCappedByLoans: true }, 'positionSize'],
  [{ amount: '1200' }, 'maxTradeSize'],
  [{ amount: '1200', maxTradableAmount: undefined }, 'maxTradeSize'],
  [{ amount: '0', maxTradableAmount: 4 }, 'addFunds'],
  [{ amount: '0', maxTradableAmount: 4, canPayOtherwise: true }, 'changePaymentMethod'],
  [{ isPTLError: true, amount: '1200' }, 'limitsFailed'],
];

test.each(cases)('%j is told by %p', (facts, hint) => {
  expect(chooseHint({ ...FINE, ...facts })).toBe(hint);
});
