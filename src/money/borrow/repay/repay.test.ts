/** @jest-environment node */
import { ZwebRequestError } from '@frontend/zweb-request';
import {
  getMinimumSpendValueInBorrowAsset,
  getPreferredCloseLoanAssetName,
  getSelectedLoanRepayAssetIdsForTarget,
  getSpendValueInBorrowAssetForNativeAmount,
  normalizeLoanRepayAmountsToTarget,
} from './repayAmounts';
import {
  buildLoanRepayBulkQuotePayloadV2,
  computeIsCheckingRepayTotal,
  getEstimatedLoanRepayAmountBreakdown,
  getLoanRepayQuoteReceiveTotal,
  isNotEnoughDepthOnBookError,
} from './repayQuote';
import type { LoanRepayBalanceOption } from './repayTypes';

/** One unit is worth one of the borrow asset, and the smallest sale is of `minimumSale`. */
const coin = (
  asset: string,
  value: number,
  more: Partial<LoanRepayBalanceOption> = {},
): LoanRepayBalanceOption => ({
  asset,
  assetClass: 'currency',
  availableBalance: value,
  availableValueInBorrowAsset: value,
  maxAmountDecimals: 8,
  isDirectRepayAsset: ['USD', 'USDG'].includes(asset),
  chargesRepayFee: true,
  ...more,
});

// Each row holds the amounts asked for, the options, the target and the amounts expected. With a
// target of 12 and a smallest sale of 4 for B, filling A to 10 would leave B just 2, so A gives
// way: 8 and 4.
test.each([
  ['asked for too little of one', [5, 0], [coin('A', 10), coin('B', 10)], 8, [8, 0]],
  [
    'a smallest sale is left',
    [0, 0],
    [coin('A', 10), coin('B', 10, { minimumSale: 4 })],
    12,
    [8, 4],
  ],
  ['one can’t be sold', [9, 0], [coin('A', 10, { isTradable: false }), coin('B', 10)], 8, [0, 8]],
  ['one is too little to be sold', [], [coin('A', 3, { minimumSale: 4 }), coin('B', 9)], 8, [0, 8]],
  ['asked for what isn’t there', [99, -5], [coin('A', 10), coin('B', 10)], 15, [10, 5]],
  ['there is not enough', [], [coin('A', 10), coin('B', 10)], 50, [10, 10]],
  ['too much is asked of both', [10, 10], [coin('A', 10), coin('USD', 10)], 12, [10, 2]],
  ['nothing is held', [], [], 12, []],
])('amounts come to the target when %s', (_case, requested, options, target, amounts) => {
  // Requests are only a starting point: 99 is held to the balance of 10, −5 counts as nothing, and
  // the 5 still missing from 15 goes to B. When both ask for 10 and 12 is needed, the later one is
  // cut to 2.
  expect(normalizeLoanRepayAmountsToTarget(requested, options, target)).toEqual(amounts);
});

test('a native amount is worth its share of the balance', () => {
  // 0.4 is worth 20,000, so 0.1 is a quarter of it and worth 5000.
  const bitcoin = coin('BTC', 20_000, { availableBalance: 0.4 });
  const worth = [0.1, 0, Number.NaN].map((native) =>
    getSpendValueInBorrowAssetForNativeAmount(native, bitcoin),
  );
  expect(worth).toEqual([5000, 0, 0]);
  // Nothing is held here, so no share of the balance could give 7: the amount comes back as it is.
  expect(getSpendValueInBorrowAssetForNativeAmount(7, coin('USD', 0))).toBe(7);
});

test('a selection that covers the target stays, and another is filled up in order', () => {
  // Worth 35 together, which is why a target of 99 can't be met and simply selects them all.
  const balanceOptions = [coin('A', 5), coin('B', 10), coin('C', 20)];
  const select = (targetValueInBorrowAsset: number, ...existingSelectedAssetIds: string[]) =>
    getSelectedLoanRepayAssetIdsForTarget({
      balanceOptions,
      targetValueInBorrowAsset,
      existingSelectedAssetIds,
    });
  // B alone covers 8 and stays alone. For 12 it falls short by 2, so A, the first in the list, is
  // added behind it. Without an earlier selection A and B are taken in order, 5 + 10 = 15.
  expect([select(8, 'B'), select(12), select(12, 'B'), select(99, 'C')]).toEqual([
    ['B'],
    ['A', 'B'],
    ['B', 'A'],
    ['C', 'A', 'B'],
  ]);
});

test('the loan is closed with the largest amount that needs no sale', () => {
  // Passing any object as quotePayload stands for a sale; leaving it out means that nothing is
  // sold.
  const close = (amounts: Record<string, number>, quotePayload?: object) =>
    getPreferredCloseLoanAssetName({
      borrowAsset: 'USDG',
      quotePayload,
      visibleSelectedAssets: Object.entries(amounts).map(([asset, amount]) => ({
        asset: coin(asset, 99),
        amount,
      })),
    });
  // USD is listed first, so the tie goes to the borrow asset and not to position.
  expect(close({ USD: 5, USDG: 5 })).toBe('USDG');
  // BTC is the largest at 9 but would need a sale, so it is passed over and USD wins with 6.
  expect(close({ USD: 6, USDG: 5, BTC: 9 })).toBe('USD');
  // With a sale the borrow asset wins over the larger USD, as it is both selected and what the
  // sale brings.
  expect(close({ USD: 6, USDG: 5, BTC: 9 }, {})).toBe('USDG');
  // No direct balance is selected, which leaves the borrow asset that the sale pays out.
  expect(close({ BTC: 9 }, {})).toBe('USDG');
  // What there is of the coin beside the sale is not for this loan.
  expect(close({ USD: 6, BTC: 9 }, {})).toBe('USD');
  // An empty selection still gives a name, that of the borrow asset.
  expect(close({})).toBe('USDG');
});

test('only what needs it is sold, in amounts that are cut and never rounded up', () => {
  // USD repays directly and so is not sold, and SOL has no amount. The other two limit their
  // decimals through different fields, quoteAmountDecimals and maxAmountDecimals.
  const assets = [
    coin('USD', 10),
    coin('ETH', 10, { availableBalance: 0.3, quoteAmountDecimals: 4 }),
    coin('BTC', 10, { availableBalance: 0.123456789, maxAmountDecimals: 4 }),
    coin('SOL', 10),
  ];
  const payload = buildLoanRepayBulkQuotePayloadV2({
    assets,
    amounts: [5, 2.5, 10],
    borrowAsset: 'USDG',
  });
  // 2.5 of 10 is a quarter of 0.3 ETH, 0.075. All of the BTC is 0.123456789, cut to 0.1234;
  // rounding would give 0.1235, more than is held.
  expect(payload?.amounts.map(({ asset, amount }) => [asset, amount])).toEqual([
    ['ETH', '0.075'],
    ['BTC', '0.1234'],
  ]);
  // Everything that is sold goes into the one borrow asset, hence a single quote with the full
  // weight.
  expect(payload?.quotes).toEqual([{ asset: 'USDG', asset_class: 'currency', weight: '1' }]);
  // The only amount is for USD, so there is nothing to sell and no payload at all.
  expect(
    buildLoanRepayBulkQuotePayloadV2({ assets, amounts: [5], borrowAsset: 'USDG' }),
  ).toBeUndefined();
});

test('the smallest sale is not cut to less than can be sold', () => {
  // 0.0001 BTC is worth about 6.82 here. An awkward value is chosen on purpose, since turning it
  // into the borrow asset and back can land a hair below 0.0001.
  const bitcoin = coin('BTC', 0.0347, {
    availableValueInBorrowAsset: 2367.91234567,
    minimumSale: 0.0001,
  });
  const amounts = [getMinimumSpendValueInBorrowAsset(bitcoin)];
  const payload = buildLoanRepayBulkQuotePayloadV2({
    assets: [bitcoin],
    amounts,
    borrowAsset: 'USDG',
  });
  // Plain cutting at eight decimals could make 0.00009999 of that, which is under the smallest
  // sale and could not be sold.
  expect(payload?.amounts).toMatchObject([{ asset: 'BTC', amount: '0.0001' }]);
});

test('the estimate tells the fee of a sale from what it brings', () => {
  // The 50 USDG need no sale. Of 101.55 in BTC, 1.55 is the fee and 100 arrives; USDC charges no
  // fee and adds its full 7, which makes 107.
  const assets = [coin('USDG', 50), coin('BTC', 200), coin('USDC', 50, { chargesRepayFee: false })];
  expect(
    getEstimatedLoanRepayAmountBreakdown({ assets, amounts: [50, 101.55, 7], borrowAsset: 'USDG' }),
  ).toEqual({
    directBorrowAssetAmount: 50,
    estimatedConvertedBorrowAmount: 107,
    estimatedConversionFee: 1.55,
  });
  // The second entry lacks a total and must count as nothing instead of turning the sum into NaN.
  // No receives and no quote at all give 0 as well.
  const receives = [{ asset: 'USDG', total: '1.5' }, { asset: 'USDG' } as never];
  expect([{ receives }, {}, undefined].map(getLoanRepayQuoteReceiveTotal)).toEqual([1.5, 0, 0]);
});

test('the total is being checked while its quote may still change it', () => {
  // The quote is being fetched even here: a refresh in the background doesn't count as checking as
  // long as a quote can be shown.
  const settled = {
    isSubmitting: false,
    quotePayload: {},
    isBulkQuoteFetching: true,
    repaymentShortfall: 0,
    hasDisplayableQuote: true,
    isRebalancingAmounts: false,
    shortfallRecoveryHasChanges: false,
  };
  const check = (more: object) => computeIsCheckingRepayTotal({ ...settled, ...more });
  expect(
    [
      {},
      { hasDisplayableQuote: false },
      { repaymentShortfall: 1 },
      { isRebalancingAmounts: true },
    ].map(check),
  ).toEqual([false, true, true, true]);
  // During submission the total is fixed, so a missing quote no longer matters.
  expect(check({ hasDisplayableQuote: false, isSubmitting: true })).toBe(false);
  // Without a sale there is no quote to wait for.
  expect(check({ hasDisplayableQuote: false, quotePayload: undefined })).toBe(false);
});

test('only the first error tells that the market is too thin', () => {
  // Builds a refusal with its error types in the given order, or with none.
  const refusal = (...types: string[]) =>
    new ZwebRequestError({
      reason: 'answer',
      zwebErrors: types.map((type) => ({ type })),
    } as never);
  // The plain Error carries the same words as its message but is not a request error, so it must
  // not match.
  const thin = 'Not enough depth on book';
  expect(
    [refusal(thin), refusal('Other', thin), refusal(), new Error(thin)].map(
      isNotEnoughDepthOnBookError,
    ),
  ).toEqual([true, false, false, false]);
});
