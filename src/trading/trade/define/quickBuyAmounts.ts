/**
 * Gives the quick amounts for a currency from the first group that lists its code, so a code
 * belongs in one group only. CZK gives 2000, 1000 and 500; an unlisted code, or no asset, gives
 * undefined.
 */
const PRESETS: readonly [currencies: string[], amounts: readonly number[]][] = [
  [
    ['USD', 'USDG', 'EUR', 'AUD', 'CAD', 'GBP', 'CHF'],
    [250, 100, 50, 20],
  ],
  [['JPY'], [25000, 10000, 5000, 2500]],
  [['AED'], [1000, 500, 200, 100]],
  [
    ['SEK', 'NOK', 'DKK'],
    [1000, 500, 250],
  ],
  [
    ['ILS', 'PLN', 'RON'],
    [500, 200, 100],
  ],
  [
    ['NZD', 'BGN'],
    [200, 100, 50],
  ],
  [
    ['CZK', 'MXN', 'ZAR'],
    [2000, 1000, 500],
  ],
  [
    ['BRL', 'MYR'],
    [500, 250, 100],
  ],
  [['PHP'], [5000, 2500, 1000]],
];

/** The largest first. Only the currencies that buys are commonly paid in have any. */
export const getQuickBuyAmounts = ({ asset = '' }: { asset?: string } = {}) =>
  PRESETS.find(([currencies]) => currencies.includes(asset))?.[1];
