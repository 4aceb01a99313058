/** @jest-environment node */
import {
  earlySymbols,
  fromEquitiesSymbol,
  fromTokenizedEquitiesSymbol,
  getTokenizedEquitiesAssetSymbol,
  isEquitiesLedger,
  isEquitiesSymbol,
  isFcmFuturesLedger,
  isTokenizedEquitiesLedger,
  parseAscendoSymbol,
  parseSpotSymbol,
  parseSyntheticsSymbol,
  parseTokenizedEquitiesSymbol,
  toEquitiesSymbol,
  toTokenizedEquitiesSymbol,
} from '..';

test.each([
  ['BTC/USD', { traded: 'BTC', collateral: 'USD', pair: 'BTC/USD' }, { raw: 'BTCUSD', venue: '' }],
  ['BTC/USD:', { pair: 'BTC/USD' }, { raw: 'BTCUSD', venue: '' }],
  ['BTC/USD:V1', { collateral: 'USD', pair: 'BTC/USD:V1' }, { raw: 'BTCUSDV1', venue: 'V1' }],
  ['BTC/USD/EUR', { collateral: 'USD', pair: 'BTC/USD' }, {}],
  ['BTC/USD:A:B', { pair: 'BTC/USD:A' }, { venue: 'A' }],
])('the spot symbol %s', (symbol, parts, currencies) => {
  const parsed = parseSpotSymbol(symbol);
  expect(parsed).toMatchObject({ original: symbol, spot: true, ...parts });
  expect(parsed?.parts.currencies).toMatchObject(currencies);
});

test.each(['BTC', '/USD', 'BTC/', 'BTC/:V1'])('%s is no spot symbol', (symbol) => {
  expect(parseSpotSymbol(symbol)).toBeUndefined();
});

test('prefixed symbols are read by their own parser only', () => {
  expect(parseAscendoSymbol('ASCENDO_ETH/USD')).toMatchObject({
    original: 'ASCENDO_ETH/USD',
    spot: false,
    traded: 'ETH',
    collateral: 'USD',
    ascendo: true,
  });
  expect(parseSyntheticsSymbol('SYNTHETICS_ETH/BTC')).toMatchObject({ synthetics: true });
  expect(['ascendo_ETH/USD', 'ETH/USD'].map(parseAscendoSymbol)).toEqual([undefined, undefined]);

  expect(['AAPL', 'EQ_AAPL'].map(toEquitiesSymbol)).toEqual(['EQ_AAPL', 'EQ_AAPL']);
  expect(fromEquitiesSymbol('AAPL')).toBeUndefined();
  expect(isEquitiesSymbol(5)).toBe(false);
  expect(fromTokenizedEquitiesSymbol('holdex_aaplx/usd')).toBe('aaplx/usd');
  expect(toTokenizedEquitiesSymbol('holdex_aaplx/usd')).toBe('HOLDEX_holdex_aaplx/usd');
});

const AAPL = {
  symbol: 'HOLDEX_AAPLx/USD',
  base: 'AAPLx',
  quote: 'USD',
  underlyingAsset: 'AAPL',
  wsSymbol: 'HOLDEX_AAPLSPV/USD',
};

test.each([
  ['HOLDEX_aaplx/usd', AAPL],
  ['HOLDEX_AAPLX/USD', AAPL],
  ['AAPLSPV/USD', AAPL],
  ['AAPLX/USD', undefined],
  ['BRK.Bx/USD', { base: 'BRK.Bx', underlyingAsset: 'BRK.B' }],
  ['NFLXx/USD', { underlyingAsset: 'NFLX' }],
])('the tokenized stock %s', (symbol, expected) => {
  const parsed = parseTokenizedEquitiesSymbol(symbol);
  if (expected) expect(parsed).toMatchObject(expected);
  else expect(parsed).toBeUndefined();
});

test.each([
  ['NFLX', undefined, 'NFLXx'],
  ['aaplx', undefined, 'AAPLx'],
  ['AAPLspv', 'tokenizedBase', 'AAPLSPV'],
] as const)('%s in the mode %s is %s', (asset, mode, expected) => {
  expect(getTokenizedEquitiesAssetSymbol({ asset, mode })).toBe(expected);
});

test('ledger entries are told apart by what they carry', () => {
  const entries = [
    { category: 'equity-dividend' },
    { detail: { class: 'equity_pair' } },
    { wallet: { type: 'fcm' } },
    { asset_class: 'tokenized_asset' },
    {},
  ];
  expect(entries.map(isEquitiesLedger)).toEqual([true, true, false, false, false]);
  expect(entries.map(isFcmFuturesLedger)).toEqual([false, false, true, false, false]);
  expect(entries.map(isTokenizedEquitiesLedger)).toEqual([false, false, false, true, false]);
});

test('early symbols know no venues and no years', () => {
  expect(earlySymbols.parseSpotSymbol('BTC/USD:V1')).toMatchObject({ collateral: 'USD:V1' });
  expect(earlySymbols.parseFcmFuturesSymbol('FCM_MNQZ6.CME')).toEqual({
    contractName: 'MNQZ6',
    exchange: 'CME',
    base: 'MNQ',
    month: 12,
    contractSize: 6,
  });
});
