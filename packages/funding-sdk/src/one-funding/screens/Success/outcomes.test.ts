/*
 * Pins down the plain functions behind the outcome screens: which buttons a success offers, how a
 * backend refusal is read and worded, and how processing times and links are handled. No screen is
 * rendered. The translate functions used here return part of the key they get, so the expected
 * values are names of keys and not English sentences.
 */
import { ZwebRequestError } from '@frontend/zweb-request';
import { FundingMode } from '../../../core/constants';
import {
  createSupportArticleUrl,
  getMoneyGramLocationsUrl,
  getZwebErrors,
  isInstantProcessingTime,
  mapZwebErrorToReadableMessage,
} from '../../../core/utils';
import { getErrorContent } from '../TransactionError/errorContent';
import { getSuccessButtons, type SuccessCase } from './successButtons';

// The first and third rows set hasTradeOffer together with a stronger flag, which fixes the
// precedence: cash pickup and the enhanced Pro case win over the ordinary offer.
test.each<[SuccessCase, string[]]>([
  [{ isMoneyGramCashPickup: true, hasTradeOffer: true }, ['FindLocations']],
  [{ isProDepositPending: true, isWeb: true }, ['ViewTransactions', 'ExploreMarkets']],
  [{ isProEnhancedSuccess: true, hasTradeOffer: true }, ['Convert', 'BuyBitcoin']],
  [{ hasApprovalRequest: true }, ['ViewRequest']],
  [{ hasTradeOffer: true, isSingleTransaction: true }, ['ViewTransaction', 'BuyNow']],
  [{ hasTradeOffer: true, variant: 'variant_b' }, ['ViewTransactions', 'BuyBitcoin']],
])('the buttons of %j', (success, names) => {
  expect(getSuccessButtons(success).map(({ key }) => key.split('.').at(-1))).toEqual(names);
});

test('a request’s errors are its own, else those of its body, and only a list', () => {
  const read = (failure: object) =>
    getZwebErrors(new ZwebRequestError({ reason: 'answer', request: {} as never, ...failure }));
  const zwebData = { errors: [{ type: 'Busy' }] };
  expect(read({ zwebData })).toEqual(zwebData.errors);
  // An empty list of the request's own still counts, so the errors in the body aren't used
  // instead.
  expect(read({ zwebData, zwebErrors: [] })).toEqual([]);
  expect(read({ zwebErrors: { type: 'Busy' } })).toBeUndefined();
});

test.each([
  [{ type: 'Insufficient funds' }, 'withdraw', 'InsufficientFunds'],
  [{ msg: 'insufficient_funds' }, 'withdraw', 'InsufficientFunds'],
  [{ type: 'Unheard of' }, 'withdraw', 'Generic'],
  [{ field: 'amount' }, 'deposit', 'amount'],
  [{}, 'withdraw', undefined],
] as const)('%j of a %s reads %s', (entry, mode, message) => {
  const t = (key: string) => key.split('.').at(-1) ?? '';
  // Just one text is said to exist. 'Unheard of' therefore has to end at Generic, while both
  // spellings of insufficient funds must lead to the same key.
  const exists = (key: string) => key.endsWith('.Withdraw.InsufficientFunds');
  expect(mapZwebErrorToReadableMessage(t, exists, entry, mode)).toBe(message);
});

// At the start of a flow, too many requests reads just like no refusal at all; a locked user is
// still told the reason.
test.each([
  [{ type: 'Too many requests' }, false, 'Refused.withdraw', 'Zweb.Withdraw.TooManyRequests'],
  [{ type: 'Too many requests' }, true, 'Start.Title', 'Start.Message'],
  [{ type: 'User Locked' }, true, 'Start.Title', 'Zweb.Withdraw.UserLocked'],
  [undefined, true, 'Start.Title', 'Start.Message'],
])('a withdrawal stopped by %j, at its start: %s, reads %s', (refusal, isStart, ...words) => {
  const zwebErrors = refusal && [refusal];
  const error = new ZwebRequestError({ reason: 'answer', request: {} as never, zwebErrors });
  const t = (key: string) => key.replace('OneFunding.FundingTransactionError.', '');
  const mode = FundingMode.Withdraw;
  const content = getErrorContent(error, { mode, isStart }, { t, exists: () => true });
  expect([content.bodyTitle, content.bodyMessage]).toEqual(words);
});

test('processing times and links', () => {
  // The first two count as instant: letter case, a leading '~<' and a range after the word don't
  // matter. A leading space or a longer word such as 'instantly' rules a time out.
  const times = ['Instant', '~<INSTANT-1 hour', ' instant', 'instantly', '1-3 days', undefined];
  expect(times.filter((time) => isInstantProcessingTime(time))).toEqual(times.slice(0, 2));
  expect(createSupportArticleUrl('', 'de')).toBeUndefined();
  expect(createSupportArticleUrl('42', 'de')).toMatch(/\/hc\/de\/articles\/42$/);
  // The language is taken from the front of the locale, so 'es-MX' gives 'es', and an empty locale
  // gives 'en'.
  expect(getMoneyGramLocationsUrl({ country: 'US', locale: 'es-MX' })).toMatch(
    /us\/es\/f\/cash-pickup$/,
  );
  expect(getMoneyGramLocationsUrl({ country: 'US', locale: '' })).toMatch(/us\/en\/f\//);
});
