/** @jest-environment node */
import { chooseDefaultMethod, toBalanceMethods, toInstantMethods } from './paymentMethods';

/**
 * ALDV is left out, since a stock takes no facts from this map.
 */
const assets = {
  USD: { name: 'US Dollar', subclass: 'fiat' },
  EUR: { name: 'Euro', subclass: 'fiat' },
  USDC: { name: 'USD Coin', subclass: 'stable_coin' },
  BTC: { name: 'Bitcoin', subclass: 'crypto' },
};
/**
 * Without a class in the last argument, the holding counts as a currency.
 */
const hold = (asset: string, balance: string, value: number, more = {}) => ({
  asset,
  cash_balance: balance,
  cash_value: value,
  ...more,
});

const listed = (name: string, status: string) => ({
  name,
  asset_class: 'currency',
  status,
  decimals: 2,
});

// BTC counts with the 0.1 that can be traded, worth 6000, not with the 0.5 held. USDT drops out
// for its zero balance, TOP10 for its class.
test('dollars come first, what is not held and what may not pay is missing', () => {
  const methods = toBalanceMethods({
    holdings: [
      hold('EUR', '50', 55),
      hold('BTC', '0.5', 30_000, { avail_trade: '0.1', avail_trade_value: '6000' }),
      hold('USDC', '12', 12),
      hold('ALDV', '2', 400, { class: 'equity' }),
      hold('TOP10', '3', 90, { class: 'bundle' }),
      hold('USDT', '0', 0),
    ],
    assets,
    ptlAssets: {
      BTC: listed('BTC', 'tradable'),
      EUR: listed('EUR', 'disabled'),
      // A coin with the code of the share.
      ALDV: listed('ALDV', 'disabled'),
    },
  }).map(({ method }) => method);
  // USD is added at zero and USDC follows as a default asset, though it is worth least. The others
  // go by value: 6000, 400, 55. EUR is disabled but still listed.
  expect(methods).toEqual([
    expect.objectContaining({ inputAsset: 'USD', available: 0 }),
    expect.objectContaining({ inputAsset: 'USDC', available: 12 }),
    {
      asset: { asset: 'BTC', asset_class: 'currency', subclass: 'crypto' },
      inputAsset: 'USD',
      data: { name: 'Bitcoin' },
      available: 6000,
      assetBalance: 0.1,
    },
    expect.objectContaining({
      asset: { asset: 'ALDV', asset_class: 'equity', subclass: 'stock' },
      inputAsset: 'USD',
    }),
    expect.objectContaining({ inputAsset: 'EUR', available: 50, disabled: true }),
  ]);
});

// The second case has a cash value of 0, yet passes because dollars are valued by their balance.
// Four dollars are below the minimum, so the last two cases look further.
test.each([
  ['dollars that are enough', [hold('USD', '5', 5), hold('BTC', '1', 60_000)], 'USD'],
  ['so they are without their worth', [hold('USD', '5', 0), hold('BTC', '1', 60_000)], 'USD'],
  ['else what is worth most', [hold('USD', '4', 4), hold('BTC', '1', 60_000)], 'BTC'],
  ['else the wallet', [hold('USD', '4', 4)], 'EUR'],
])('the default is %s', (_, holdings, asset) => {
  // With nothing listed, no balance is disabled.
  const balances = toBalanceMethods({ holdings, assets, ptlAssets: {} });
  const wallet = { asset: { asset: 'EUR', asset_class: 'currency' }, inputAsset: 'EUR' };
  expect(chooseDefaultMethod(balances, [wallet])?.asset.asset).toBe(asset);
});

test('the wallet pays in dollars, or in all its currencies where others are allowed', () => {
  // GBP has no quota, so its available amount must come out as 0; the others have 300 less 50.1,
  // which is 249.9.
  const offer = (...names: string[]) => [
    { method: 'apple', assets: [{ asset: 'USD' }] },
    {
      method: 'google',
      assets: names.map((asset) => ({
        asset,
        quota: asset === 'GBP' ? undefined : { maximum: '300', spent: '50.1' },
        googlePayMID: 'merchant',
      })),
    },
  ];
  const read = (names: string[], isNonUSDAllowed: boolean) =>
    toInstantMethods(offer(...names), { name: 'Google Pay', isNonUSDAllowed });
  // Without dollars in the offer, the wallet is dropped as a whole.
  expect(read(['EUR', 'GBP'], false)).toEqual([]);
  expect(read(['EUR', 'GBP'], true).map(({ available }) => available)).toEqual([249.9, 0]);
  expect(read(['USD'], false)).toEqual([
    {
      asset: { asset: 'USD', asset_class: 'currency', subclass: 'fiat' },
      inputAsset: 'USD',
      data: { name: 'Google Pay' },
      available: 249.9,
      instant: true,
      type: 'google',
      google_pay_mid: 'merchant',
    },
  ]);
  // Only the first entry is left, whose method is not 'google', so even the permission for other
  // currencies yields nothing.
  expect(toInstantMethods(offer('USD').slice(0, 1), { name: '', isNonUSDAllowed: true })).toEqual(
    [],
  );
});
