/*
 * Takes a portfolio that holds only bitcoin through both steps: withDollars adds the dollar line,
 * and withFuturesMargin then fills it.
 */
import { withDollars, withFuturesMargin } from './futuresValue';

test('dollars that are free in the futures account have a line, also as the only ones', () => {
  const bitcoin = { asset: 'BTC', class: 'currency', cash_balance: '1', cash_value: '70000' };
  const { assets = [] } = withDollars({ currency: 'USD', assets: [bitcoin] }, 50);
  expect(assets.map(({ asset }) => asset)).toEqual(['BTC', 'USD']);
  // Asks for the very same array: where a dollar line exists, nothing is copied.
  expect(withDollars({ currency: 'USD', assets }, 50).assets).toBe(assets);
  const lines = assets.map(({ asset, cash_balance: balance, cash_value: value }) => ({
    asset: { asset, asset_class: 'currency' },
    balance,
    reported: { value },
  }));
  // The line's own balance is 0, so its value becomes the given worth instead of being converted.
  const margin = { margin: 50, worth: '43.50' };
  expect(withFuturesMargin(lines, margin)[1]).toMatchObject({
    balance: '50',
    reported: { value: '43.50' },
  });
});
