/** @jest-environment node */
import { Decimal } from 'decimal.js';
import { buildCloseCalls, volumeToString } from './closeCalls';
import {
  calculateVolumeWeightedFill,
  calculateVolumeWeightedLimits,
  type PropBookLevel,
} from './volumeWeighted';

/**
 * Fifteen units in all, worth 10 × 5 + 20 × 10 = 250 dollars.
 */
const ASKS = [
  { price: 10, qty: 5 },
  { price: 20, qty: 10 },
];

// For 100 dollars the first level gives 5 units for 50, and the other 50 buy 2.5 at 20, so 7.5 in
// all. Exactly 250 empties the book without counting as insufficient depth.
test.each<[notional: number, levels: PropBookLevel[], fill: object]>([
  [100, ASKS, { volume: 7.5, vwap: 100 / 7.5, insufficientDepth: false }],
  [1000, ASKS, { volume: 15, vwap: 250 / 15, insufficientDepth: true }],
  [250, ASKS, { volume: 15, vwap: 250 / 15, insufficientDepth: false }],
  [0, ASKS, { volume: null, vwap: null, insufficientDepth: false }],
  [-5, ASKS, { volume: null, vwap: null, insufficientDepth: false }],
  [100, [], { volume: null, vwap: null, insufficientDepth: false }],
])('%d dollars fill what the book holds', (notional, levels, fill) => {
  expect(calculateVolumeWeightedFill(levels, notional)).toEqual(fill);
});

test('the limits are one lot, and all whole lots of the book', () => {
  const levels = [
    { price: 10, qty: 0.75 },
    { price: 12, qty: 0.5 },
  ];
  // The book's 1.25 units round down to 1: 0.75 × 10 + 0.25 × 12 = 10.5. The minimum is 0.5 × 10.
  expect(calculateVolumeWeightedLimits(levels, 0.5)).toEqual({
    minNotionalUsd: 5,
    maxNotionalUsd: 10.5,
  });
  expect(calculateVolumeWeightedLimits(levels)).toEqual({
    minNotionalUsd: 0,
    maxNotionalUsd: 13.5,
  });
  // A loose match, because the limits of an empty book also carry a step.
  expect(calculateVolumeWeightedLimits([], 0.5)).toMatchObject({
    minNotionalUsd: 0,
    maxNotionalUsd: 0,
  });
});

const BIDS = [{ price: 100, qty: 10 }];
const POSITIONS = [
  { trade_id: 'empty', volume_open: '' },
  { trade_id: 'a', volume_open: '2' },
  { trade_id: 'b', volume_open: '3' },
];

// 210 dollars at leverage 2 are 420, or 4.2 units at 100. Lots of 0.5 make that 4: position a
// takes 2 and b the other 2 of its 3. The position without a volume is skipped.
test.each([
  ['0.5', [{ tradeId: 'a' }, { tradeId: 'b', amount: '2.0' }]],
  [undefined, [{ tradeId: 'a' }, { tradeId: 'b', amount: '2.20000000' }]],
])('with lots of %s, 420 dollars close one position and a part of the next', (lot, calls) => {
  expect(buildCloseCalls(POSITIONS, 210, BIDS, 2, lot)).toEqual(calls);
});

// In binary numbers 0.3 / 0.1 falls just short of 3, and rounding down would leave 2 lots.
test('no lot is lost to binary numbers', () => {
  const close = (amount: number, lot: string) =>
    buildCloseCalls([{ trade_id: 'a', volume_open: '9' }], amount, BIDS, 1, lot)[0]?.amount;
  expect([close(30, '0.1'), close(29, '0.01'), close(57, '0.01')]).toEqual(['0.3', '0.29', '0.57']);
});

test.each([
  [100, [], 'Current price is unavailable'],
  [1, BIDS, 'Amount too small for minimum order size'],
])('%d dollars against %j cannot be sold', (amount, bids, message) => {
  expect(() => buildCloseCalls(POSITIONS, amount, bids, 1, '0.5')).toThrow(message);
});

// Only the decimals are cut here, not the volume to whole lots: 1.2 is no multiple of 0.5.
test.each([
  ['0.001', '1.234'],
  ['0.5', '1.2'],
  ['0.00025', '1.2345'],
  ['10', '1'],
  [undefined, '1.23456789'],
])('a volume in lots of %s is written as %s', (lot, text) => {
  expect(volumeToString(new Decimal('1.234567891'), lot ? new Decimal(lot) : undefined)).toBe(text);
});
