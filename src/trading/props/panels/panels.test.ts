/*
 * Checks the arithmetic behind both order panels without rendering them. For buying, one draft is
 * changed a field at a time and given to checkBuy. For selling, toHoldings joins positions into a
 * holding, planSale prices a share of it, and buildCloseCalls turns the planned dollars back into
 * closes. That round trip is the delicate part, because rounding on the way could lose a lot.
 */
import { buildCloseCalls, type PropHolding, toHoldings } from '@frontend/props-trading';
import type { PropPosition } from '@frontend/zweb-internal-handlers';
import { checkBuy } from './buyCheck';
import { planSale, type SaleShare } from './salePlan';

const ASKS = [
  { price: 100, qty: 2 },
  { price: 110, qty: 8 },
];
/**
 * 150 at leverage 2 spends 300: 2 at 100, then 0.909 at 110, cut to 2.9 by the lot. One lot needs
 * 10 / 2 = 5.00, and the whole book takes 1080 / 2 = 540.00. 1000 exceeds that too, but the
 * missing margin is reported first.
 */
const DRAFT = { typed: '150', leverage: 2, asks: ASKS, lot: '0.1', available: '1000', fee: '0.05' };

test.each([
  [{}, { status: 'ready', preview: { volume: '2.9', fee: '0.15' } }],
  [{ typed: '' }, { status: 'empty' }],
  [{ asks: [] }, { status: 'no_price' }],
  [{ typed: '4.99' }, { status: 'too_little', limit: '5.00' }],
  [{ typed: '1000' }, { status: 'no_margin', limit: '999.00' }],
  [{ typed: '541' }, { status: 'too_much', limit: '540.00' }],
])('buying with %j is %j', (change, check) => {
  expect(checkBuy({ ...DRAFT, ...change })).toMatchObject(check);
});

const BIDS = [
  { price: 3511.72, qty: 0.4 },
  { price: 3498.1, qty: 5 },
];
/**
 * The id is also the day of opening, so a lower id means an older position; it must be a single
 * digit from 1 to 9.
 */
const positionOf = (trade_id: string, volume_open: string, open_price: string) => ({
  trade_id,
  pair: 'ETH/USD',
  volume_open,
  open_price,
  leverage: 3,
  opened_at: `2026-01-0${trade_id}T00:00:00Z`,
});
const hold = (...positions: PropPosition[]) => toHoldings(positions)[0] as PropHolding;
const positions = [positionOf('1', '0.7', '3300'), positionOf('2', '0.537', '3500')];
const holding = hold(...positions);

test.each<[SaleShare, string, object[]]>([
  ['0.25', '0.309', [{ tradeId: '1', amount: '0.309' }]],
  ['0.75', '0.927', [{ tradeId: '1' }, { tradeId: '2', amount: '0.227' }]],
  ['1', '1.237', [{ tradeId: '1' }, { tradeId: '2' }]],
])('selling %s of a holding closes %s and not a lot less', (share, volume, calls) => {
  const plan = planSale({ holding, share, bids: BIDS, lot: '0.001', fee: '0.05' });
  if (plan.status !== 'ready') throw new Error(plan.status);
  expect(plan.preview.volume).toBe(volume);
  const { sellAmountUsd } = plan.preview;
  // A quarter of 1.237 is 0.30925, so 0.309 is sold. A call without an amount closes its position
  // whole.
  expect(buildCloseCalls(positions, sellAmountUsd, BIDS, holding.leverage, '0.001')).toEqual(calls);
});

test.each<[SaleShare, string, string]>([
  ['0.5', '127.87', '679.80'],
  ['1', '143.09', '1396.50'],
])('selling %s of a holding sells its oldest positions', (share, pnl, released) => {
  // Half is 0.618, all from the position opened at 3300: 2167.27 − 2039.40 = 127.87, and 2039.40 /
  // 3 = 679.80 is released.
  const plan = planSale({ holding, share, bids: BIDS, lot: '0.001', fee: '0' });
  expect(plan).toMatchObject({ preview: { pnl, released } });
});

test.each([1, 2, 3, 4, 5, 6, 7])(
  'selling all leaves nothing where no lot is named (%d)',
  (part) => {
    // Odd parts name a lot of zero and even ones none; planSale falls back to its smallest volume
    // for both.
    const lot = part % 2 ? '0' : undefined;
    const first = (part * 0.1379).toFixed(8);
    const open = [positionOf('1', first, '3300'), positionOf('2', '0.12345671', '3300')];
    const plan = planSale({
      holding: hold(...open),
      share: '1',
      bids: BIDS,
      lot,
      fee: '0.05',
    });
    if (plan.status !== 'ready') throw new Error(plan.status);
    const calls = buildCloseCalls(open, plan.preview.sellAmountUsd, BIDS, 3, lot);
    expect(calls).toEqual([{ tradeId: '1' }, { tradeId: '2' }]);
  },
);

test.each([
  [{ bids: [] }, 'no_price'],
  [{ lot: '1' }, 'below_lot'],
  [{ bids: [{ price: 3500, qty: 0.2 }] }, 'too_much'],
])('a sale with %j has no offer: %s', (change, status) => {
  const sale = { holding, share: '0.25', bids: BIDS, lot: '0.001', fee: '0', ...change } as const;
  expect(planSale(sale).status).toBe(status);
});
