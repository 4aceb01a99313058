import { buildCloseCalls, type PropHolding } from '@frontend/props-trading';
import { checkBuy } from './buyCheck';
import { planSale, type SaleShare } from './salePlan';

const ASKS = [
  { price: 100, qty: 2 },
  { price: 110, qty: 8 },
];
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
const holding: PropHolding = {
  pair: 'ETH/USD',
  positions: [],
  volume: '1.237',
  cost: '4123.33',
  margin: '1374.45',
  leverage: 4123.33 / 1374.45,
};
const positions = [
  { trade_id: 'a', volume_open: '0.7' },
  { trade_id: 'b', volume_open: '0.537' },
];

test.each<[SaleShare, string, object[]]>([
  ['0.25', '0.309', [{ tradeId: 'a', amount: '0.309' }]],
  ['0.75', '0.927', [{ tradeId: 'a' }, { tradeId: 'b', amount: '0.227' }]],
  ['1', '1.237', [{ tradeId: 'a' }, { tradeId: 'b' }]],
])('selling %s of a holding closes %s and not a lot less', (share, volume, calls) => {
  const plan = planSale({ holding, share, bids: BIDS, lot: '0.001', fee: '0.05' });
  if (plan.status !== 'ready') throw new Error(plan.status);
  expect(plan.preview.volume).toBe(volume);
  const { sellAmountUsd } = plan.preview;
  expect(buildCloseCalls(positions, sellAmountUsd, BIDS, holding.leverage, '0.001')).toEqual(calls);
});

test.each([1, 2, 3, 4, 5, 6, 7])(
  'selling all leaves nothing where no lot is named (%d)',
  (part) => {
    const first = (part * 0.1379).toFixed(8);
    const open = [
      { trade_id: 'a', volume_open: first },
      { trade_id: 'b', volume_open: '0.12345671' },
    ];
    const volume = (Number(first) + 0.12345671).toFixed(8);
    const plan = planSale({
      holding: { ...holding, volume, leverage: 3.1 },
      share: '1',
      bids: BIDS,
      lot: undefined,
      fee: '0.05',
    });
    if (plan.status !== 'ready') throw new Error(plan.status);
    const calls = buildCloseCalls(open, plan.preview.sellAmountUsd, BIDS, 3.1, undefined);
    expect(calls).toEqual([{ tradeId: 'a' }, { tradeId: 'b' }]);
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
