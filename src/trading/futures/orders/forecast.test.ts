/** @jest-environment node */
import { forecastPosition } from './forecast';

/**
 * At 5× the maintenance is 0.4 / 5 = 0.08. The long position of 500 dollars must keep 40 of its
 * 100, so its 5 units bear a fall of 60 / 5 = 12, from 100 to 88.
 */
const LEVELS = [5, 10, 20].map((leverage) => ({
  initialMargin: 1 / leverage,
  maintenanceMargin: 0.4 / leverage,
}));
const ORDER = { side: 'buy', leverage: 5, margin: '100', fee: 0, slippage: 0, price: 100 } as const;
const HELD = { size: 5, entryPrice: 110, margin: 110, unrealizedFunding: 0, maxFixedLeverage: 5 };

test.each([
  ['a long position', {}, undefined, 88, -45],
  ['a short position', { side: 'sell' }, undefined, 112, -45],
  // 5 units bought at 110 have lost 50 by now, and lose 45 more.
  ['an addition', {}, HELD, 92.4, -140],
  // 475 dollars' worth for 500.
  ['an order among few offers', { slippage: 25 }, undefined, 92.63, -67.75],
] as const)('%s has its end, and its result there', (_name, change, held, liquidation, result) => {
  const forecast = forecastPosition({ ...ORDER, ...change }, held, LEVELS);
  expect(forecast.liquidationPrice).toBeCloseTo(liquidation, 2);
  expect(forecast.resultAt(-9)).toBeCloseTo(result, 2);
  // Here the loss meets its floor: 90 on each of 5 units would be 450, but only the margin of 100
  // can go, or 210 with the 110 already held.
  expect(forecast.resultAt(-90)).toBe(held ? -210 : -100);
});

test('without its margins, nobody knows where a contract liquidates', () => {
  expect(forecastPosition(ORDER, undefined, []).liquidationPrice).toBeUndefined();
});
