/** @jest-environment node */
import type { AccountBalance } from './getPortfolioDetail';
import { toPaymentMethods } from './paymentMethods';

const hold = (assetClass: string, worth: string) =>
  ({
    asset: 'LINK',
    class: assetClass,
    amount: worth,
    amount_in_display: worth,
  }) as AccountBalance;

test.each([
  ['more', '9'],
  ['fewer', '2'],
])('by its code, a balance is that of the coin, also with %s of a share', (_more, shares) => {
  const { balance } = toPaymentMethods({
    displayAsset: 'USD',
    balances: [hold('currency', '5'), hold('equity', shares)],
    ptlAssets: {},
    catalog: [],
    methods: {},
  });
  expect([...balance.keys()].sort()).toEqual(['LINK', 'USD']);
  expect(balance.get('LINK')).toMatchObject({ assetClass: 'currency', balance: '5' });
});
