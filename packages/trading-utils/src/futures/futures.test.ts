/** @jest-environment node */
import {
  fcmFuturesAssetIconName,
  fromMaturityString,
  generateDefaultFcmFuturesMarketSymbol,
  getFcmFuturesQuarterlyMonthCode,
  getSymbolDescription,
  getTotalCoinMDerivativesCashValue,
  isFcmFuturesPerpsSymbol,
  isFcmFuturesSymbolExpired,
  parseFcmFuturesPerpsSymbol,
  parseFcmFuturesSymbol,
} from '..';

test.each([
  [2026, 12, 19, 'Z', 'FCM_MNQZ6.CME'],
  [2031, 1, 15, 'H', 'FCM_MNQH31.CME'],
  [2030, 7, 1, 'U', 'FCM_MNQU30.CME'],
  [2026, 4, 1, 'M', 'FCM_MNQM6.CME'],
  [2026, 3, 31, 'H', 'FCM_MNQH6.CME'],
])('on %i-%i-%i the quarter is %s and the contract %s', (year, month, day, code, contract) => {
  const date = new Date(year, month - 1, day);
  expect(getFcmFuturesQuarterlyMonthCode(date)).toBe(code);
  expect(generateDefaultFcmFuturesMarketSymbol(date)).toBe(contract);
});

test('a dated contract is read from its name', () => {
  expect(parseFcmFuturesSymbol('FCM_mnqz6.cme')).toEqual({
    contractName: 'MNQZ6',
    exchange: 'CME',
    base: 'MNQ',
    month: 12,
    year: 6,
  });
  const others = ['MNQZ6.CME', 'FCM_MNQZ6', 'FCM_MNQZ.CME', 'FCM_MNQA6.CME', 'FCM_Z6.CME'];
  expect(others.map(parseFcmFuturesSymbol)).toEqual(others.map(() => undefined));
});

test.each([
  ['FCM_MNQZ5.CME', true],
  ['FCM_MNQH7.CME', false],
  ['FCM_MNQM6.CME', false],
  ['FCM_MNQH6.CME', true],
  ['FCM_MNQH31.CME', false],
  ['BTC/USD', false],
])('in June 2026 %s has expired: %s', (symbol, expired) => {
  expect(isFcmFuturesSymbolExpired(symbol, new Date(2026, 5, 15))).toBe(expired);
});

test('perpetual contracts are told by their name and exchange', () => {
  const symbols = ['pbus.btnl', 'FCM_PBUS.BTNL', 'PBUS.CME', 'PBUS', undefined];
  expect(symbols.map(isFcmFuturesPerpsSymbol)).toEqual([true, true, false, false, false]);
  expect(parseFcmFuturesPerpsSymbol('FCM_PEUSH6.BTNL')).toEqual({
    contractName: 'PEUSH6',
    exchange: 'BTNL',
    base: 'ETH',
    quote: 'USD',
    sizeCode: 'S',
  });
  expect(parseFcmFuturesPerpsSymbol('PXUS.BTNL')).toBeUndefined();
  expect(parseFcmFuturesPerpsSymbol('PBS.BTNL')).toBeUndefined();
  expect(['fcm_pbus.btnl', 'fcm_mnqz26.cme'].map(fcmFuturesAssetIconName)).toEqual([
    's_btc',
    'c_mnq',
  ]);
});

const maturity = { date: fromMaturityString({ year: '25', month: '06', day: '27' }) };

test.each([
  [{ maturity }, '27Jun25'],
  [{ perpetual: true, inverse: true }, 'Inv Perp'],
  [{ perpetual: true, inverse: true, inversePrefix: 'coin-m' }, 'CM-Perp'],
  [{ maturity, inverse: true }, 'Inv 27Jun25'],
  [{ maturity: { date: new Date('never') }, inverse: true }, ''],
] as const)('%j is described as "%s"', (derivative, description) => {
  expect(getSymbolDescription(derivative)).toBe(description);
});

test('only wallets whose margin is the traded coin are summed', () => {
  const balances = {
    bitcoin: { name: 'f-xbt:usd', unit: 'BTC', cash_value: '0.1' },
    ether: { name: 'f-eth:usd', unit: 'ETH', cash_value: 0.2 },
    inDollars: { name: 'f-eth:usd', unit: 'USD', cash_value: '9' },
    unnamed: { cash_value: '9' },
  };
  expect(getTotalCoinMDerivativesCashValue(balances)).toBe('0.3');
  expect(getTotalCoinMDerivativesCashValue(undefined)).toBe('0');
});
