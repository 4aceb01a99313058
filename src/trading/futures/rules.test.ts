/** @jest-environment node */
import { getFuturesFee } from './fees/feeTiers';
import { getSlippage } from './orders/slippage';
import { calculateCashoutTransferAmount } from './positionDetail/cashout';
import { getTriggerDetails } from './positionDetail/triggers';

/**
 * Out of order, so that the expected tier can't come from its place in the list.
 */
const TIERS = [
  { usdVolume: 1_000_000, takerFee: 0.03, makerFee: 0 },
  { usdVolume: 10, takerFee: 0.05, makerFee: 0 },
  { usdVolume: 100_000, takerFee: 0.04, makerFee: 0 },
];

// The highest volume reached decides: 250,000 is past 100,000 but short of 1,000,000, so it pays
// 0.04. Reaching a tier exactly is enough, and below the lowest there is no fee to give, as with
// an empty schedule.
test.each([
  [250_000, 0.04],
  [1_000_000, 0.03],
  [10, 0.05],
  [5, undefined],
])('a volume of %d pays %p', (volume, takerFee) => {
  const schedules = [
    { uid: 'other', tiers: [] },
    { uid: 'a', tiers: TIERS },
  ];
  expect(getFuturesFee('a', schedules, { a: volume })?.takerFee).toBe(takerFee);
  expect(getFuturesFee('other', schedules, { a: volume })).toBeUndefined();
});

// The first sum is 100 + 12.5 - 0.3 - 0.2 = 112, and 99% of it is 110.88. The second, 10.22967,
// shows that further decimals are cut, not rounded. A loss beyond the margin stays negative.
test.each([
  [{ margin: 100, netUSD: 12.5, feeEstimate: 0.3, unrealizedFunding: -0.2 }, '110.88'],
  [{ margin: '10', netUSD: '0.333', feeEstimate: 0, unrealizedFunding: 0 }, '10.22'],
  [{ margin: 1, netUSD: -2, feeEstimate: 0, unrealizedFunding: 0 }, '-0.99'],
])('%j returns %s', (cashout, amount) => {
  expect(calculateCashoutTransferAmount(cashout)).toBe(amount);
});

// For a short position the two triggers swap roles and the distances change sign, so the figures
// match those of the long one. The current price's distance, (100 - 95) / 100, ignores the side.
test('a trigger limits the profit of one side and the loss of the other', () => {
  const above = { triggerSide: 'above' as const, stopPrice: 110 };
  const below = { triggerSide: 'below' as const, stopPrice: 90 };
  const prices = { markPrice: 100, entryPrice: 95 };
  const details = {
    takeProfitDeltaPercentage: 0.1,
    stopLossDeltaPercentage: -0.1,
    currentPriceDeltaPercentage: 0.05,
  };
  expect(getTriggerDetails({ type: 'buy', ...prices }, [above, below])).toEqual({
    ...details,
    takeProfitTrigger: above,
    stopLossTrigger: below,
  });
  expect(getTriggerDetails({ type: 'sell', ...prices }, [above, below])).toEqual({
    ...details,
    takeProfitTrigger: below,
    stopLossTrigger: above,
  });
  expect(getTriggerDetails({ type: 'buy', ...prices }, [])).toMatchObject({
    takeProfitDeltaPercentage: 0,
    stopLossDeltaPercentage: 0,
  });
});

// Costs are measured from 100, midway between the best bid and ask. Closing a buy of 3 uses the
// bids: 1 × 5 + 2 × 25 = 55. Closing a sell of 3 uses the asks: 2 × 5 + 1 × 15 = 25. The bids hold
// only 3, so a size of 4 has no answer.
test.each([
  ['buy', 1, 5],
  ['buy', 3, 55],
  ['sell', 3, 25],
  ['buy', 4, undefined],
] as const)('closing a %s of %d costs %p for want of better offers', (type, size, cost) => {
  const bids: [number, number][] = [
    [95, 1],
    [75, 2],
  ];
  const asks: [number, number][] = [
    [105, 2],
    [115, 5],
  ];
  expect(getSlippage({ bids, asks }, { type, size })).toBe(cost);
});
