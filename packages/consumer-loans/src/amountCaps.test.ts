/** @jest-environment node */
import { capStringAmountBounds, capUsdForFuturesSpotFunding } from './amountCaps';
import { findCollateralValue, getBundleLoanCollateralStatus } from './collateral';
import { getBorvikLoanBalance } from './loanFigures';

test.each([
  ['100', '0.5', 40, '40', '0.2'],
  ['100', '0.5', 150, '100', '0.5'],
  ['100', '0.000001', 10, '10', '0.0000001'],
  ['100', '', 40, '40', ''],
  ['', '0.5', 40, '', '0.5'],
])('bounds of "%s" and "%s" with %d available', (max, max_in_receive, available, ...capped) => {
  expect(Object.values(capStringAmountBounds({ max, max_in_receive }, available))).toEqual(capped);
});

test('a figure that makes no sense caps nothing and owes nothing', () => {
  const caps = [20, -1, Number.NaN, undefined].map((cap) => capUsdForFuturesSpotFunding(50, cap));
  expect(caps).toEqual([20, 50, 50, 50]);
  const entries = [{ borvik_loan_balance: '-1250.5' }, { borvik_loan_balance: 'x' }, {}, undefined];
  expect(entries.map(getBorvikLoanBalance)).toEqual([1250.5, 0, 0, 0]);
});

test('a share secures nothing, even with the code of a coin that does', () => {
  const listed = [{ asset: 'LINK', collateral_value: 0.7 }];
  const collateralOf = (asset_class: string) =>
    findCollateralValue(listed, { asset: 'LINK', asset_class });
  expect(['currency', 'equity'].map(collateralOf)).toEqual([0.7, 0]);
});

test.each([
  ['collateral', { BTC: '60', DOGE: '40' }],
  ['non_collateral', { BTC: '50', DOGE: '50' }],
  ['unknown', { BTC: '90', NOPE: '10' }],
  ['unknown', {}],
])('a bundle is %s with the weights %j', (status, weights) => {
  const allocations = Object.entries(weights).map(([asset, weight]) => ({
    asset: { asset },
    weight,
  }));
  const values = new Map([
    ['BTC', 1],
    ['DOGE', 0],
  ]);
  const getCollateralValue = (asset: string) => values.get(asset);
  expect(getBundleLoanCollateralStatus({ allocations, getCollateralValue })).toBe(status);
});
