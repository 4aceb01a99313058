/** @jest-environment node */
import {
  applyLoanMaxAmountBuffer,
  deriveChartStartDay,
  findOfferForAsset,
  getLoanLimits,
  mapRateChartToDurationMap,
  parseRatePercent,
} from './offerFigures';

// Bad or empty text has to come back as undefined rather than 0, so that a screen can tell an
// unknown rate or limit from one of nothing.
test('rates and amounts are read from texts, and nothing comes of what is none', () => {
  expect(['12.5', '8.5%', '', undefined].map(parseRatePercent)).toEqual([
    0.125,
    0.085,
    undefined,
    undefined,
  ]);
  // The arrow keeps the index that map passes out of the factor parameter. 1234.56 × 0.98 =
  // 1209.8688 is cut to 1209, and 1 becomes 0.98, which is cut to 0.
  expect(['1234.56', '100', '1', 'abc', ''].map((text) => applyLoanMaxAmountBuffer(text))).toEqual([
    '1209',
    '98',
    '0',
    undefined,
    undefined,
  ]);
  // An empty text gives day 0 because Number('') is 0, while 'x' gives NaN and so undefined.
  expect([7, '7', '', 'x', undefined].map(deriveChartStartDay)).toEqual([
    7,
    7,
    0,
    undefined,
    undefined,
  ]);
});

test('a term without a rate leaves a gap, and the others keep their days', () => {
  // The day is the start day plus the position, so the third point stays at 7 + 2 = 9.
  const points = ['8', undefined, '8.2'].map((rate) => ({ data: { rate } }));
  expect(mapRateChartToDurationMap(points, 7)).toEqual({ 7: 0.08, 9: 0.082 });
  expect(mapRateChartToDurationMap([{ data: {} }], 7)).toBeUndefined();
  expect(mapRateChartToDurationMap(points, undefined)).toBeUndefined();
});

test('what is left to borrow is whole money, and never less than nothing', () => {
  // The buffer comes first: 1000 × 0.98 = 980, then 980 − 100.5 = 879.5 is cut to 879.
  expect(getLoanLimits('1000', 100.5)).toEqual({ limit: 980, available: 879 });
  expect(getLoanLimits('1000', 990)).toEqual({ limit: 980, available: 0 });
  expect(getLoanLimits(undefined, 100)).toBeUndefined();
});

test('an offer is for one asset', () => {
  const offers = [{ asset: 'EURC' }, { asset: 'USDG' }];
  expect(findOfferForAsset(offers, 'USDG')).toBe(offers[1]);
  expect(findOfferForAsset(offers, 'BTC')).toBeUndefined();
});
