/*
 * Checks the rules of the define screens, mostly as tables of cases: the view that opens, the step
 * after a press, the review params, carried and quick amounts, the delayed minimum error, the
 * spent asset, and stock limits and names. Plain functions are called directly, and the two hooks
 * go through `renderHook`. Many rows lay a few fields over a neutral base, so a row shows just
 * what leads to its outcome. Some set several fields at once to pin down which rule wins.
 */
import { MinimumValidationError, PrecisionValidationError } from '@frontend/cts-core';
import { act, renderHook } from '@testing-library/react';
import type { EditingScheduledOrderSession } from '../review/params';
import { useDelayedMinimumAmountFeedback } from './amountFeedback/useDelayedMinimumAmountFeedback';
import { chooseDefineView } from './chooseDefineView';
import { chooseSpendAsset } from './convert/chooseSpendAsset';
import { computeEquityBounds } from './equities/computeEquityBounds';
import { getTruncatedEquityName } from './equities/getTruncatedEquityName';
import { toPDTRestriction } from './equities/useEquitiesPDTRestriction';
import { amountIn } from './form/orderAmount';
import { asCurrency } from './form/trade';
import { useKeyboardOptionsOnPress } from './KeyboardOptions/useKeyboardOptionsOnPress';
import { decideSubmit, type SubmitState, toCustomSchedule, toReviewParams } from './onDefineSubmit';

/**
 * Builds a session from only the fields that the rules read. The cast hides the rest, so a rule
 * that starts to read another field gets undefined here without a type error.
 */
const editing = (action: object, parentQuote?: object) =>
  ({ action, parentQuote }) as EditingScheduledOrderSession;

// Several rows fit more than one view and so fix the precedence: an edited convert wins over the
// default buy, a convert over an equity, and an IPO over a tokenized asset.
test.each([
  [{ editingScheduledOrderSession: editing({ type: 'convert' }) }, 'convert'],
  [{ tradeType: 'convert', receiveAssetClass: 'equity' }, 'convert'],
  [{ isIpo: true, receiveAssetClass: 'tokenized_asset' }, 'ipo'],
  [{ tradeType: 'sell', spendAssetClass: 'equity' }, 'equities'],
  [{ receiveAssetClass: 'tokenized_asset' }, 'tokenized'],
  [{ tradeType: 'sell' }, 'sell'],
] as const)('%j opens the view "%s"', (params, view) => {
  expect(chooseDefineView({ tradeType: 'buy', ...params })).toBe(view);
});

describe('going on', () => {
  const lapsedBank = { type: 'achPlaid', status: 'needs_update' } as SubmitState['paymentMethod'];
  const atLimit = { hasReachedMaxScheduledActions: true };
  // The rows follow the order of the checks in `decideSubmit`. Each of the first four also meets
  // the condition of a later step, so swapping two neighbouring checks breaks a row. The next two
  // show who passes at the limit: an edited order, and one without a schedule type.
  test.each<[Partial<SubmitState>, string]>([
    [{ isDisabled: true, hasInputError: true }, 'nothing'],
    [{ hasInputError: true, paymentMethod: lapsedBank }, 'shake'],
    [{ paymentMethod: lapsedBank, ...atLimit, scheduledOrderType: 'recurring' }, 'relinkBank'],
    [{ ...atLimit, scheduledOrderType: 'queued', warnsOfDayTrading: true }, 'limitReached'],
    [{ ...atLimit, scheduledOrderType: 'recurring', isEditing: true }, 'review'],
    [atLimit, 'review'],
    [{ warnsOfDayTrading: true }, 'warnOfDayTrading'],
    [{ scheduledOrderType: 'custom' }, 'askForPrice'],
    [{ scheduledOrderType: 'custom', customSchedule: toCustomSchedule('9', 'USD', 10) }, 'review'],
  ])('%j leads to "%s"', (state, step) => {
    // Passes all checks and would lead to "review", so any other step comes from the row's own
    // fields.
    const calm = {
      isDisabled: false,
      hasInputError: false,
      hasReachedMaxScheduledActions: false,
      isEditing: false,
      warnsOfDayTrading: false,
    };
    expect(decideSubmit({ ...calm, ...state }).step).toBe(step);
  });

  const [USD, BTC] = [asCurrency('USD'), asCurrency('BTC')];
  const buy = {
    tradeType: 'buy',
    spendAsset: USD,
    receiveAsset: BTC,
    inputAsset: USD,
    amount: '5',
  } as const;
  // A fixed start, so that the ISO string below can be compared exactly.
  const defaultStartDate = new Date(0);

  // Here 100 is both the price of the parent buy and the current price. The middle row is the edge
  // of both comparisons: an equal target is no stop-loss, and it waits for "lte".
  test.each([
    ['90', 'sl', 'lte'],
    ['100', 'tp', 'lte'],
    ['101', 'tp', 'gte'],
  ])('a target of %s against 100 is a "%s" and waits for "%s"', (target_price, type, condition) => {
    const editingScheduledOrderSession = editing(
      { trigger: { type: 'price', target_price } },
      { quote_id: 'Q', unit_price: { amount: '100' } },
    );
    const customSchedule = toCustomSchedule(target_price, 'USD', 100);
    expect(
      toReviewParams(buy, { editingScheduledOrderSession, customSchedule, defaultStartDate }),
    ).toMatchObject({
      tradeAssistantOrderType: type,
      parent: { quote_id: 'Q', type: 'ptl_quote' },
      customSchedule: { targetPrice: { priceCondition: condition } },
    });
  });

  test('only a recurring buy hands its interval on', () => {
    const weekly = { recurringInterval: 'week', defaultStartDate } as const;
    // `lacksMoney` is left out, so the start isn't moved to tomorrow and comes back unchanged.
    expect(toReviewParams(buy, { ...weekly, scheduledOrderType: 'recurring' })).toMatchObject({
      recurringInterval: 'week',
      recurringOrderStartDate: '1970-01-01T00:00:00.000Z',
    });
    // The interval is given here as well; the order type alone keeps it out.
    expect(
      toReviewParams(buy, { ...weekly, scheduledOrderType: 'queued' }).recurringInterval,
    ).toBeUndefined();
  });
});

// Within the dollar codes, or between EUR and EURC, the amount carries over one for one. Between
// other currencies the result is empty, not converted.
test.each([
  ['USD', 'USD', '50'],
  ['USD', 'USDC', '50'],
  ['USDG', 'USDT', '50'],
  ['EURC', 'EUR', '50'],
  ['USD', 'EUR', ''],
  ['JPY', 'USD', ''],
  ['BTC', 'USD', ''],
])('50 %s come to "%s" as "%s"', (meant, asset, amount) => {
  expect(amountIn(asCurrency(asset), { ...asCurrency(meant), amount: '50' })).toBe(amount);
});

test('50 shares are no 50 of the currency that has their code', () => {
  const shares = { asset: 'USD', asset_class: 'equity', amount: '50' };
  expect(amountIn(asCurrency('USD'), shares)).toBe('');
});

test.each([
  [{ maxAmount: '0.29' }, 'fraction', 1, ['0.29', 'spend']],
  [
    { maxAmount: '123456789012.0123456789', inputDecimals: 10 },
    'fraction',
    1,
    ['123456789012.0123456789', 'spend'],
  ],
  [{ maxAmount: '1001', inputDecimals: 0 }, 'fraction', 0.5, ['500', 'spend']],
  [{ maxAmount: '0.00000001' }, 'fraction', 0.5, ['0', 'fail']],
  [{ maxAmount: '' }, 'fraction', 0.5, []],
  [{ maxAmount: '' }, 'absolute', 250, ['250', 'spend']],
  [{}, 'absolute', 250, ['250', 'spend', 'fail']],
  [{ orderType: 'custom' }, 'absolute', 250, ['250', 'spend']],
  [{ isTradingEnabled: false }, 'absolute', 50, ['50', 'fail']],
] as const)('with %j, the quick amount %s %d does %j', (options, type, amount, expected) => {
  // Takes the calls of all three callbacks in one list, so the rows check their order too, and
  // also that a callback was not called.
  const done: string[] = [];
  const { result } = renderHook(() =>
    useKeyboardOptionsOnPress({
      tradeType: 'sell',
      inputDecimals: 8,
      isTradingEnabled: true,
      maxAmount: '100',
      paymentMethodType: 'balance',
      setAmount: (text) => done.push(text),
      setAmountAsset: (side) => done.push(side),
      onFail: () => done.push('fail'),
      ...options,
    }),
  );
  result.current({ type, amount }, '', 0);
  expect(done).toEqual(expected);
});

test('"too small" waits until the typing has rested; other errors do not', () => {
  jest.useFakeTimers();
  const [minimum, precision] = [
    new MinimumValidationError('1', 'USD'),
    new PrecisionValidationError(2),
  ];
  const { result, rerender } = renderHook(
    (sanitizedAmount) =>
      useDelayedMinimumAmountFeedback({
        sanitizedAmount,
        errors: { amount: [minimum, precision] },
      }),
    { initialProps: '' },
  );
  // The second amount arrives 799 ms after the first, just before the wait of 800 ms ends. It has
  // to start the wait anew: if it didn't, the minimum error would show in the second round.
  for (const amount of ['0.1', '0.123']) {
    rerender(amount);
    act(() => jest.advanceTimersByTime(799));
    expect(result.current.errorsForFeedback).toEqual({ amount: [precision] });
  }
  // Completes 800 ms since the last change, and now both errors are there.
  act(() => jest.advanceTimersByTime(1));
  expect(result.current.errorsForFeedback?.amount).toHaveLength(2);
  // Fake timers would otherwise stay on for the tests that follow in this file.
  jest.useRealTimers();
});

describe('what a conversion gives away', () => {
  const token = { asset: 'ALDVx', asset_class: 'tokenized_asset' };
  // The share stands before its token, so the case that expects the token can't pass by taking the
  // first entry.
  const balances = new Map([
    ['ALDV', { code: 'ALDV', assetClass: 'equity', category: 'stock' }],
    ['ALDVx', { code: 'ALDVx', assetClass: 'tokenized_asset', category: 'tokenized_asset' }],
    ['BTC', { code: 'BTC', assetClass: 'currency', category: 'crypto' }],
    ['ETH', { code: 'ETH', assetClass: 'currency', category: 'crypto' }],
  ]);
  const ETH = asCurrency('ETH');
  // ETH as the persisted asset with `loaded: false` must not be used yet, while a named asset
  // needs no such wait. With `canConvert` false the token is refused both as the named and as the
  // persisted asset, and the share is passed over as well, which leaves BTC.
  test.each([
    [
      'the named asset, at once',
      { named: ETH, persisted: { loaded: false, asset: undefined } },
      ETH,
    ],
    [
      'nothing before the last pair is read',
      { persisted: { loaded: false, asset: ETH } },
      undefined,
    ],
    [
      'the last one, where the named is not held',
      { named: asCurrency('SOL'), persisted: { loaded: true, asset: ETH } },
      ETH,
    ],
    ['a tokenized balance under its own class', { canConvert: true }, token],
    [
      'no token that may not be converted',
      { named: token, persisted: { loaded: true, asset: token } },
      asCurrency('BTC'),
    ],
    ['the display currency of an empty account', { balances: new Map() }, asCurrency('EUR')],
  ])('is %s', (_, sources, chosen) => {
    const usual = { named: undefined, persisted: { loaded: true, asset: undefined }, balances };
    // `sources` is spread last, so a row can replace the balances and `canConvert` too.
    expect(
      chooseSpendAsset({ ...usual, canConvert: false, fallbackCurrency: 'EUR', ...sources }),
    ).toEqual(chosen);
  });
});

describe('stocks', () => {
  // At a price of 5 the buy stops at 250,000, which is 50,000 shares; at 20 it stops at 500,000,
  // which is 25,000 shares. 500,000 / 15 is 33333.33…, cut to four decimals, or to whole shares
  // where the stock is not fractionable.
  test.each([
    ['buy', 5, '1000000', true, 250_000, '50000'],
    ['buy', 20, '2000000', true, 500_000, '25000'],
    ['buy', 15, '100000000', true, 500_000, '33333.3333'],
    ['buy', 15, '100000000', false, 500_000, '33333'],
    ['sell', 12, '60000', true, 50_000, '500000'],
  ] as const)(
    'a %s at %d with %s available',
    (tradeType, price, available, fractionable, max, max_in_receive) => {
      const bounds = computeEquityBounds({
        tradeType,
        price,
        available,
        fractionable,
        decimals: 4,
      });
      expect(bounds).toMatchObject({ max, max_in_receive });
    },
  );

  // Protection has to be active, and then either no trades are left or the account is flagged,
  // even with 2 left. A missing `trades_left` doesn't count as 0.
  test.each([
    [{ trades_left: 0, protection_active: false }, false],
    [{ trades_left: 0, protection_active: true }, true],
    [{ trades_left: 2, protection_active: true, flagged: true }, true],
    [{ protection_active: true }, false],
  ])('day trading of %j is restricted: %s', (pattern_day_trading, isRestricted) => {
    expect(toPDTRestriction({ pattern_day_trading }, true).isPDTRestricted).toBe(isRestricted);
  });

  // The results stay within 40 characters. In the first, "Trust" would stretch 36 to 42, and in
  // the second "Class" would stretch 35 to 41, so the tail starts after them. The third is cut
  // inside a word: 25 + 1 + 13 + 1 = 40.
  test.each([
    [
      'Blue Harbor Global Industrial Holdings Trust Series A Common Shares',
      'Blue Harbor … Series A Common Shares',
    ],
    [
      'Blue Harborline Manufacturing Group Class B Ordinary Shares',
      'Blue Harborline … B Ordinary Shares',
    ],
    [`${'a'.repeat(25)} ${'b'.repeat(24)}`, `${'a'.repeat(25)} ${'b'.repeat(13)}…`],
    [`${'a'.repeat(34)} three more words`, `${'a'.repeat(34)} … `],
  ])('"%s" is shortened', (fullName, shown) => {
    expect(getTruncatedEquityName({ shortName: 'Two words', fullName })).toBe(shown);
  });
});
