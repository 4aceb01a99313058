/*
 * Checks the rules of the Earn input flow without rendering anything: which error text a failure
 * gets, how much must be spent at least, whether an amount is allowed, how a move is judged, which
 * title a review has, when money is converted and which strategy is taken. Tables of cases pair
 * inputs with the expected result. Small helpers build partial objects and cast them to the full
 * types.
 */
import { type EarnAllocation, EarnMode, type EarnStrategy } from '@frontend/earn-sdk';
import { ZwebRequestError } from '@frontend/zweb-request';
import { checkAmount } from './amount/checkAmount';
import { getBuyAndEarnMinInSpend, raiseToQuotedPrice } from './buyAndEarn/getBuyAndEarnMinInSpend';
import { chooseStrategy } from './chooseStrategy';
import { getConvertedAmount, needsConversion } from './hybrid/conversion';
import { getReviewTitle } from './review/reviewTitle';
import { getErrorMessageKey } from './submission/earnErrors';
import { judgeOperation } from './submission/strategyStatus';

/**
 * Makes a request error like an answer of the backend, with one entry per type; without arguments
 * its list of errors is empty.
 */
const refusal = (...types: string[]) =>
  new ZwebRequestError({
    reason: 'answer',
    request: {} as never,
    zwebErrors: types.map((type) => ({ type })) as never,
  });

// The first error decides: "Teapot" is unknown, so that row reads UNKNOWN although "Busy" after it
// has a key. Case and spaces don't matter, so "Above Max" finds ABOVE_MAX.
test.each([
  [refusal('insufficient funds'), 'INSUFFICIENT_FUNDS'],
  [refusal('Above Max', 'Busy'), 'ABOVE_MAX'],
  [refusal('Teapot', 'Busy'), 'UNKNOWN'],
  [refusal(), 'UNKNOWN'],
  [new TypeError('offline'), 'UNKNOWN'],
])('the failure %j reads %s', (failure, key) => {
  expect(getErrorMessageKey(failure)).toBe(key);
});

// The least spend follows the price: 0.0002 × 10 / 0.0001 is 20.00. It is rounded up to the
// decimals of the spent currency, so 12.341 becomes 12.35. Where a number is missing or the
// divisor is zero, no minimum can be worked out, hence null.
test.each([
  [0.0002, '10', '0.0001', '20.00'],
  // In binary numbers, this would come to a cent more.
  [0.00021, '10', '0.0001', '21.00'],
  [1.2341, '10', '1', '12.35'],
  [1, '10', '0', null],
  [1, '', '1', null],
  [null, '10', '1', null],
])(
  'to get %s at %s for %s takes %s',
  (effectiveMinInReceive, ptlMinSpend, ptlMinReceive, least) => {
    const minimums = { effectiveMinInReceive, ptlMinSpend, ptlMinReceive, spendFundingDecimals: 2 };
    expect(getBuyAndEarnMinInSpend(minimums)).toBe(least);
  },
);

// 10 at a price of 11 for 10.8 comes to about 10.19 before the extras, which is above the minimum
// of 10.05. For 5 it is about 5.09, so the minimum stands, as it does without a usable price or a
// `userMin`.
test.each([
  // The fee, and a little for a price that moves.
  ['10', '11', '10.8', '10.29'],
  ['5', '11', '10.8', '10.05'],
  ['10', undefined, undefined, '10.05'],
  [undefined, '11', '10.8', '10.05'],
  ['10', '11', '0', '10.05'],
])('for at least %s, where %s buys %s, one pays %s or more', (userMin, spend, receive, least) => {
  const priced = { minimum: '10.05', userMin, spend, receive, decimals: 2 };
  expect(raiseToQuotedPrice(priced)).toBe(least);
});

// The minimum binds what goes in and what is left behind, not what comes out: taking 9.5 of 10
// would leave 0.5, which is below 1, while taking all 10 leaves nothing and is fine.
test.each([
  ['', EarnMode.allocate, 'empty'],
  ['0.0', EarnMode.allocate, 'empty'],
  ['10.1', EarnMode.allocate, 'tooMuch'],
  ['0.5', EarnMode.allocate, 'tooLittle'],
  ['10', EarnMode.allocate, 'fine'],
  ['0.5', EarnMode.deallocate, 'fine'],
  ['9.5', EarnMode.deallocate, 'leavesTooLittle'],
  ['10', EarnMode.deallocate, 'fine'],
])('"%s" of 10, with a minimum of 1, to %s is %s', (amount, mode, check) => {
  expect(checkAmount(amount, { mode, available: 10, minimum: '1' })).toBe(check);
});

const accepted = { attempt: 1, wasAccepted: true };
const lost = { attempt: 1, wasAccepted: false };

// The move was prepared when 'old' was the latest operation, so a status with that id says nothing
// about the move itself. It is then pending if the backend accepted the move, and missing if the
// answer was lost.
test.each([
  ['its own success', { id: 'new', status: 'success' }, accepted, 'succeeded'],
  ['its own failure', { id: 'new', status: 'failure' }, accepted, 'failed'],
  ['that it is under way', { id: 'new', status: 'pending' }, accepted, 'pending'],
  ['the move before it', { id: 'old', status: 'success' }, accepted, 'pending'],
  ['a success after a lost answer', { id: 'new', status: 'success' }, lost, 'succeeded'],
  ['the move before it after a lost answer', { id: 'old', status: 'success' }, lost, 'missing'],
] as const)('a move whose status tells %s', (_name, latest, reading, status) => {
  expect(judgeOperation(latest, { before: 'old' }, reading).status).toBe(status);
});

test('only a quote that can be cancelled proves that a move without a trace was never made', () => {
  const latest = { id: 'old', status: 'success' } as const;
  const judge = (quoteId?: string) =>
    judgeOperation(latest, { before: 'old', quoteId }, lost).status;
  expect([judge(), judge('quote')]).toEqual(['missing', 'notMade']);
});

test('the first move ever isn’t taken for done by what was told before it', () => {
  // Neither the status nor the move has an id here, so a success can't be told from an earlier
  // one. It is believed on the third attempt, not before.
  const judge = (attempt: number) =>
    judgeOperation({ status: 'success' }, {}, { attempt, wasAccepted: true }).status;
  expect([1, 2, 3].map(judge)).toEqual(['pending', 'pending', 'succeeded']);
});

const facts = { asset: 'BTC', apr: '2%', amount: '1', amountInDisplay: '$9' };

test.each([
  [{ isBuyAndEarn: true }, 'BUY_AND_EARN', '1 BTC'],
  [{ isBuyAndEarn: true, spendAmount: '€5' }, 'BUY_AND_EARN', '€5'],
  [{ isConverting: true, isBtcVault: true }, 'CONVERT_AND_ALLOCATE', '1'],
  [{ isBtcVault: true }, 'BTC_HYBRID_ALLOCATE', '$9'],
  [{ isBtcVault: true, amountInDisplay: undefined }, 'ALLOCATE', '1'],
  [{ isBtcVault: true, derivedMode: 'deallocate' }, 'BTC_HYBRID_DEALLOCATE', '$9'],
  [{ derivedMode: 'deallocate' }, 'DEALLOCATE', '1'],
  [{ derivedMode: 'restake' }, 'RESTAKE', '1'],
] as const)('the review of %j is titled %s', (change, key, amount) => {
  // Each change is laid over an allocation of 1 BTC at 2%. The filled-in amount shows which figure
  // was used: '$9' in the vault titles, the spent or suffixed amount when buying, and a bare '1'
  // in the others.
  const title = getReviewTitle({ ...facts, derivedMode: 'allocate', ...change });
  expect(title).toMatchObject({ key: `EARN_INPUT_FLOW.REVIEW.TITLE.${key}`, values: { amount } });
  expect(getReviewTitle({ ...facts, derivedMode: undefined })).toBeUndefined();
});

// Sources in the vault's own asset, or with an amount of zero, need no conversion.
test.each<[Record<string, number> | undefined, boolean]>([
  [{ USDC: 5 }, false],
  [{ USDC: 5, ETH: 0 }, false],
  [{ ETH: 1 }, true],
  [undefined, false],
])('%j is converted for a vault of USDC: %s', (sources, isConverted) => {
  expect(needsConversion('USDC', sources)).toBe(isConverted);
});

test('what the conversion brings is added to what is there', () => {
  // Added as binary numbers, 0.1 and 0.2 would give 0.30000000000000004, so '0.3' demands a
  // decimal sum. The ETH counts only through what the quote says it brings.
  const quote = { receives: [{ asset: 'USDC', total: '0.2' }] };
  expect(getConvertedAmount('USDC', { USDC: 0.1, ETH: 1 }, quote)).toBe('0.3');
  expect(getConvertedAmount('USDC', { ETH: 1 }, undefined)).toBe('0');
});

test('without a strategy, the flow takes the only one, and otherwise asks the customer', () => {
  const strategyOf = (id: string, type: string, details: object = {}) =>
    ({
      id,
      asset: 'ETH',
      lock_type: { type },
      can_allocate: true,
      can_deallocate: true,
      ...details,
    }) as EarnStrategy;
  const allocationOf = (strategy_id: string) =>
    ({ strategy_id, amount_allocated: { total: { native: '1' } } }) as EarnAllocation;
  const auto = strategyOf('auto', 'flex');
  const staking = strategyOf('staking', 'bonded', { tags: ['transfer_source'] });
  const again = strategyOf('again', 'bonded', { tags: ['restaking'] });
  const term = strategyOf('term', 'timed');
  const closed = strategyOf('closed', 'custody', { can_allocate: false });
  const held = [allocationOf('closed'), allocationOf('staking')];
  // Money is held in `closed` and `staking` unless a case passes other allocations. The result is
  // the id of the strategy found, 'customer' where there is a choice to make, or undefined.
  const choose = (strategies: EarnStrategy[], entry: object = {}, allocations = held) => {
    const found = chooseStrategy(strategies, allocations, {
      mode: 'allocate',
      asset: 'ETH',
      ...entry,
    });
    return typeof found === 'object' ? found.id : found;
  };
  // Neither the flexible `auto` nor `closed`, which takes no new money, is a candidate, so one
  // remains.
  expect(choose([auto, closed, staking])).toBe('staking');
  expect(choose([staking, again])).toBe('customer');
  // Nothing is staked yet, or the way here is not for staking again.
  expect(choose([staking, again], {}, [])).toBe('staking');
  expect(choose([staking, again], { restaking: false })).toBe('staking');
  expect(choose([term])).toBe('customer');
  expect(choose([auto, closed])).toBeUndefined();
  // Taking out looks at where money is held: two such strategies need a choice, and `closed` can
  // be taken although it accepts no new money.
  expect(choose([auto, staking, closed], { mode: 'deallocate' })).toBe('customer');
  expect(choose([auto, closed], { mode: 'deallocate' })).toBe('closed');
  // A given id settles it, even for the timed strategy that is otherwise left to the customer; an
  // id that isn't in the list finds nothing.
  expect(choose([staking, term], { strategyId: 'term' })).toBe('term');
  expect(choose([staking], { strategyId: 'unknown' })).toBeUndefined();
});
