/** @jest-environment node */
import {
  isFuturesOrderEventExecution,
  isFuturesOrderEventGeneric,
  isFuturesOrderGroupCreatedEvent,
  isFuturesOrderTriggerEvent,
} from './orderEvents';
import { buildOrderPayload, roundToInstrumentPrecision } from './orderPayload';
import { calculateFuturesSpotFundingAmount } from './spotFunding';

/**
 * A step of 0.5 has one decimal place, so the prices below keep one decimal.
 */
const BTC = { symbol: 'PF_XBTUSD', tickSize: 0.5 };

test('a long order brings its stop, and a take-profit only at a price', () => {
  const form = { side: 'buy', leverage: 10 } as const;
  // 57300.26 becomes 57300.3, which is no multiple of 0.5: only the number of decimals follows the
  // step. The take-profit of 0 fails the check for a positive price.
  const { parentOrder, members } = buildOrderPayload(form, BTC, '25', 57_300.26, 0);
  // The id is random, so only its shape is checked.
  expect(parentOrder).toEqual({
    cliOrdId: expect.stringMatching(/^[\da-f-]{36}$/),
    side: 'buy',
    leverage: 10,
    margin: '25',
    symbol: 'PF_XBTUSD',
  });
  // The exact list also proves that a zero take-profit adds no member.
  expect(members).toEqual([
    {
      side: 'sell',
      stopPrice: 57_300.3,
      symbol: 'PF_XBTUSD',
      orderType: 'stop',
      triggerSignal: 'mark',
      reduceOnly: true,
    },
  ]);
});

test('a short order is closed by buying, and no two orders have one name', () => {
  // A function, so that the last check can build a second order and compare the ids.
  const build = () => buildOrderPayload({ side: 'sell', leverage: 2 }, BTC, '5', 61_000, 55_000);
  const { parentOrder, members } = build();
  expect(members).toMatchObject([
    { side: 'buy', orderType: 'stop' },
    { side: 'buy', orderType: 'take_profit', stopPrice: 55_000 },
  ]);
  expect(build().parentOrder.cliOrdId).not.toBe(parentOrder.cliOrdId);
});

// Trailing zeros go only when the whole fraction is zero: '100.00' becomes '100', but '100.50'
// stays. A missing step means no decimals, so 7.5 becomes '8'.
test.each([
  [100.26, 0.5, '100.3'],
  [100, 0.01, '100'],
  [100.5, 0.01, '100.50'],
  [100.6, 1, '101'],
  [0.123456789, 1e-7, '0.1234568'],
  [7.5, undefined, '8'],
])('%p at a step of %p is %p', (value, tickSize, text) => {
  expect(roundToInstrumentPrecision(value, { tickSize })).toBe(text);
});

// This path skips toFixed, and the small number must not come out in exponent form.
test('without an instrument a price stays as it is', () => {
  expect(roundToInstrumentPrecision(1e-7)).toBe('0.0000001');
});

// 50.555 is cut to 50.55, not rounded up. For 'all' the numeric result is NaN, which toEqual
// accepts as equal to NaN.
test.each([
  ['100', 50.555, '50.55'],
  ['100', 150, '100'],
  ['100', -1, '100'],
  ['100', undefined, '100'],
  ['all', 10, 'all'],
])('of %p with %p there, %p is funded', (amount, available, funded) => {
  const result = calculateFuturesSpotFundingAmount(amount, available);
  expect(result).toEqual({ fundedAmount: funded, fundedNumeric: Number(funded) });
});

test('events are told apart by what they carry', () => {
  expect(isFuturesOrderEventGeneric({ orderPriorEdit: {} })).toBe(true);
  expect(isFuturesOrderEventGeneric({ type: 'EXECUTION' })).toBe(false);
  expect(isFuturesOrderEventExecution({ type: 'EXECUTION', executionId: '1' })).toBe(true);
  // The type alone is not enough; the trigger has to be there too.
  expect(isFuturesOrderTriggerEvent({ type: 'PLACE' })).toBe(false);
  expect(isFuturesOrderTriggerEvent({ type: 'REJECTED', orderTrigger: {} })).toBe(true);
  expect(isFuturesOrderGroupCreatedEvent({ type: 'ORDER_GROUP_CREATED', orderGroup: {} })).toBe(
    true,
  );
});
