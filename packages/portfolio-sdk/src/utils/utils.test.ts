/** @jest-environment node */
import type { PortfolioDetailAsset } from '@frontend/zweb-internal-handlers';
import {
  convertPortfolioDetailToQuotedRate,
  getAssetAllocations,
  getAssetCategoriesByGroup,
  getAssetLockedFundsFromPortfolioDetail,
  getAssetTotalValueFromPortfolioDetail,
  getMarginHealthTone,
  getPnlTypesFromAssetCategories,
  getUpnlPercentage,
} from '..';

/**
 * The given fields are spread last, so they win over the defaults. There is no default for
 * avail_trade, which lets a test leave it out.
 */
const holding = (fields: Partial<PortfolioDetailAsset>): PortfolioDetailAsset => ({
  asset: 'BTC',
  cash_balance: '0',
  cash_value: '0',
  parachain_value: '0',
  ...fields,
});

test('only unrealised profits have a type of profit or loss', () => {
  const all = getAssetCategoriesByGroup('All');
  expect(all).toHaveLength(13);
  expect(getPnlTypesFromAssetCategories(all)).toEqual([
    'sm-unrealized-pnl',
    'multi-futures-unrealized-pnl',
    'single-futures-unrealized-pnl',
  ]);
  // An empty list is an answer and stays a list; undefined stays undefined.
  expect(getPnlTypesFromAssetCategories([])).toEqual([]);
  expect(getPnlTypesFromAssetCategories(undefined)).toBeUndefined();
  // Plain objects inherit a member called "toString", so a bare lookup by name would find a
  // function here instead of nothing.
  expect(getAssetCategoriesByGroup('toString')).toBeUndefined();
});

test('the status named warning is the worst one', () => {
  // The tone "warning" belongs to "caution"; the status "warning" is one step worse.
  expect(['healthy', 'caution', 'warning', 'danger'].map(getMarginHealthTone)).toEqual([
    'positive',
    'warning',
    'negative',
    undefined,
  ]);
});

test('a detail in another currency keeps what it does not value', () => {
  // At a rate of 0.2 the value 0.1 becomes 0.02 and the collateral 10 becomes 2. The balance is in
  // units of the asset and stays 0.1, and the empty earn_flex_value stays empty rather than
  // turning into 0.
  const entry = holding({
    cash_balance: '0.1',
    cash_value: '0.1',
    earn_flex_value: '',
    margin_summary: { collateral_value: '10' },
  });
  // The second holding has an empty margin_summary, which has to come back without a
  // collateral_value added to it.
  const detail = { currency: 'USD', assets: [entry, holding({ margin_summary: {} })] };
  expect(convertPortfolioDetailToQuotedRate('EUR', '0.2', detail)).toEqual({
    currency: 'EUR',
    assets: [
      { ...entry, cash_value: '0.02', margin_summary: { collateral_value: '2' } },
      detail.assets[1],
    ],
  });
  // The conversion builds new entries; the one passed in must not change.
  expect(entry.cash_value).toBe('0.1');
  expect(
    convertPortfolioDetailToQuotedRate('EUR', 2, { currency: 'USD', assets: [] }).assets,
  ).toEqual([]);
});

test('shares of the portfolio count both classes of an asset, and add up to the whole', () => {
  // BTC is worth 0.1 + 0.2 + 0.3 = 0.6 of 0.8 in all, which is 0.75, and ETH has the other 0.25.
  // With plain numbers 0.1 + 0.2 would be 0.30000000000000004.
  const assets = [
    holding({ cash_value: '0.1', parachain_value: '0.2' }),
    holding({ cash_value: '0.3', class: 'equity' }),
    holding({ asset: 'ETH', cash_value: '0.2' }),
  ];
  expect(assets.map(getAssetTotalValueFromPortfolioDetail)).toEqual(['0.3', '0.3', '0.2']);
  expect(getAssetAllocations({ assets })).toEqual({
    BTC: { exposurePercentage: 0.75 },
    ETH: { exposurePercentage: 0.25 },
  });
  // A portfolio worth nothing gives a share of 0, not the NaN of 0 / 0.
  expect(getAssetAllocations({ assets: [holding({})] })).toEqual({
    BTC: { exposurePercentage: 0 },
  });
  expect(getAssetAllocations({})).toBeUndefined();
});

// An avail_trade of "0" is a non-empty string and so counts as given: all of 0.3 is locked. A
// missing one falls back to the balance, which locks nothing, and 1 - 1.5 is raised to 0.
test.each([
  ['part of the balance', { cash_balance: '0.3', avail_trade: '0.1' }, '0.2'],
  ['all of it', { cash_balance: '0.3', avail_trade: '0' }, '0.3'],
  ['an answer without the available part', { cash_balance: '0.3' }, '0'],
  ['more available than owned', { cash_balance: '1', avail_trade: '1.5' }, '0'],
])('locked funds: %s', (_name, fields, lockedBalance) => {
  expect(getAssetLockedFundsFromPortfolioDetail(holding(fields))).toEqual({ lockedBalance });
});

test('a return needs something paid', () => {
  expect(getUpnlPercentage({ upnl: 5, costBasis: 100 })).toBe(0.05);
  expect(getUpnlPercentage({ upnl: 5, costBasis: 0 })).toBe(0);
});
