/*
 * Checks the amount formatter against the presets' own names, then against edge cases and a second
 * locale. The names serve as expected values: each shows how 1500 USD and 0.2002002 ETH must come
 * out.
 */
import { AmountFormatPreset } from '../../constants';
import { assetInfoMap, sdkConfig, services } from '../../testing/fixtures';
import { createFormatAmountFn } from './amountFormat';

type PresetName = keyof typeof AmountFormatPreset;

const format = (amount: number | string, asset: string, name: PresetName) =>
  services.formatAmountFn(amount, asset, AmountFormatPreset[name], 'formattedAmountWithAsset');

// A numeric enum also lists its numbers as keys, and the filter on "|" leaves just the names.
test.each(Object.keys(AmountFormatPreset).filter((name) => name.includes('|')) as PresetName[])(
  '"%s" writes what its name shows',
  (name) => {
    expect(`${format(1500, 'USD', name)} | ${format('0.2002002', 'ETH', name)}`).toBe(name);
  },
);

// 24,960 has the exponent 4, so compact form cuts it to a multiple of 100, which is 24,900 and
// reads "$24.9K", not "$25K".
test.each<[number | string, string, PresetName, string]>([
  [0.5, 'USD', '$1,500 | 0.2002 ETH', '$0.50'],
  [1234, 'USD', '$1.5K | 0.2002 ETH', '$1.2K'],
  [24_960, 'USD', '$1.5K | 0.2002 ETH', '$24.9K'],
  [999.5, 'USD', '$1.5K | 0.2002 ETH', '$999.50'],
  [2_000_000, 'USD', '$1.5K | 0.2002 ETH', '$2M'],
  [0.000015, 'BTC', '$1,500 | 0.2002 ETH', '0.000015 BTC'],
  [1e-8, 'BTC', '$1,500.00 | 0.20020 ETH', '0.00000001 BTC'],
  [0, 'BTC', '$1,500 | 0.2002 ETH', '0 BTC'],
  ['12.5', 'XBT', '$1,500.00 | 0.20020 ETH', '12.5 BTC'],
])('%s %s as "%s"', (amount, asset, name, expected) => {
  expect(format(amount, asset, name)).toBe(expected);
});

test('numbers follow their own locale', () => {
  const inGerman = createFormatAmountFn({
    assetInfoMap,
    sdkConfig: { ...sdkConfig, localeForNumbersFormat: 'de-DE' },
  });
  expect(inGerman('1500.5', 'EUR', { isFixedDecimals: true }, 'full')).toEqual({
    formattedAmount: '1.500,50',
    formattedAmountWithAsset: '1.500,50 EUR',
  });
});
