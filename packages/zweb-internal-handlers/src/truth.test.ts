/** @jest-environment node */
import { operationTable } from './row';
import { findMisfit, type Shape } from './shape';
import './operations';

const usd = (amount: string) => ({ amount, asset: 'USD' });
const btc = (amount: string) => ({ amount, asset: 'BTC' });

const quote = {
  quote_id: 'id',
  unit_price: usd('50000'),
  spread_percent: '-0.1',
  spend: usd('100'),
  receive: btc('0.00198'),
  fee: usd('1'),
};
const buy = { payload: { amount: '100', amount_asset: 'spend' } };
const bulk = {
  quote_id: 'id',
  spends: [{ asset: 'ETH', amount: '0.1', value: '300' }],
  receive: usd('297'),
  fee: usd('3'),
};
const convert = { payload: { spend_assets: [{ asset: 'ETH', amount: '0.1' }] } };
const v2 = {
  quote_id: 'id',
  spends: [{ asset: 'USD', total: '100', fee: '1' }],
  receives: [{ asset: 'BTC', total: '0.00198' }],
};
const allocate = { payload: { amounts: [{ asset: 'BTC', amount: '0.00198' }] } };
const leg = (asset: string, total: string, worth: string) => ({
  asset,
  asset_class: 'currency',
  total,
  in_display: { total: worth, fee: '0', asset: 'USD' },
});
const bundle = {
  quote_id: 'id',
  spends: [leg('EUR', '90', '100')],
  receives: [leg('BTC', '0.001', '50'), leg('ETH', '0.016', '49')],
};
const buyBundle = {
  payload: { operation: { op: 'Buy' }, amount: { asset: { asset: 'EUR' }, amount: '90' } },
};
const withdrawal = { fee: '0.002', net: '0.098', total: '0.1' };
const withdraw = { query: { amount: '0.1' } };
const loan = { origination_fee: '5', total_potential_cost: '20' };
const moneyGram = {
  quotes: [
    {
      serviceOptionCode: 'a',
      transactionId: 'b',
      send: { currencyCode: 'USD', total: '100' },
      receive: { currencyCode: 'MXN', amount: '1700' },
      fxRate: '17',
    },
  ],
};
const send = { payload: { asset: 'USD', payload: { amount: '100' } } };
const history = { dates: [1], categories: { spot: ['5'] }, pnl_types: {}, transfers: ['5'] };
const ofSpot = { query: { selected_asset_categories: ['spot'] } };

/** As a call judges an answer. */
function isTaken(id: string, result: object, asked: object): boolean {
  const { row } = operationTable.get(id) ?? {};
  const data = structuredClone({ result });
  if (!row?.select.shape || findMisfit(row.select.shape, data) !== undefined) return false;
  return row.isTrue?.(data.result as never, asked as never) ?? true;
}

test.each<[string, object, object, honest: object[], untrue: object[]]>([
  [
    'newPtlQuote',
    quote,
    buy,
    [
      { spend: usd('103.75'), fee: usd('3.75') },
      { spend: usd('60'), receive: btc('0.0012') },
      { receive: btc('0.0015') },
      { unit_price: usd('0') },
      { unit_price: { amount: '7', asset: 'JPY' } },
      { receive: btc('0.00001'), fee: usd('99.50') },
    ],
    [
      { spend: usd('99999') },
      { spend: usd('99999'), fee: usd('99899') },
      { spend: usd('-5') },
      { receive: btc('-5') },
      { receive: btc('99999') },
      { fee: usd('-1') },
      { receive: btc('0') },
    ],
  ],
  [
    'newPtlQuote',
    quote,
    { payload: { amount: '0.002', amount_asset: 'receive' } },
    [{ receive: btc('0.0008'), fee: btc('0.0012') }],
    [{ receive: btc('2') }, { spend: usd('0') }],
  ],
  [
    'newPtlQuote',
    // What is sold brings hardly more than its fee, or less than the smallest coin.
    { ...quote, spend: btc('0.0001'), receive: usd('0.01'), fee: usd('4.99') },
    { payload: { amount: '0.0001', amount_asset: 'spend' } },
    [{ receive: usd('0') }, { unit_price: usd('0.01'), receive: usd('0'), fee: usd('0') }],
    [{ receive: usd('99999') }],
  ],
  [
    'newBulkPtlQuote',
    bulk,
    convert,
    [{ receive: usd('280') }],
    [{ receive: usd('99999') }, { spends: [{ asset: 'ETH', amount: '10', value: '300' }] }],
  ],
  ['newDustSweepQuote', bulk, { payload: {} }, [], [{ receive: usd('99999') }]],
  [
    'hybridQuoteConversion',
    v2,
    allocate,
    [{ receives: undefined }],
    [{ receives: [{ asset: 'BTC', total: '5' }] }, { spends: [{ asset: 'USD', total: '-1' }] }],
  ],
  [
    'hybridQuoteConversion',
    {
      quote_id: 'id',
      spends: [{ asset: 'ETH', total: '0.1' }],
      receives: [{ asset: 'BTC', total: '0.005' }],
      unit_prices: [{ denomination_asset: 'ETH', asset: 'BTC', unit_price: '0.05' }],
    },
    { payload: { amounts: [{ asset: 'ETH', amount: '0.1' }] } },
    [{ unit_prices: undefined }],
    [{ receives: [{ asset: 'BTC', total: '5' }] }],
  ],
  [
    'newBundleQuote',
    // The customer is paid in an asset that the bundle holds too.
    { ...bundle, spends: bundle.receives, receives: [leg('BTC', '0.002', '99')] },
    {
      payload: { operation: { op: 'Sell' }, amount: { asset: { asset: 'BTC' }, amount: '0.002' } },
    },
    [],
    [{ receives: [leg('BTC', '2', '99')] }],
  ],
  [
    'newBundleQuote',
    bundle,
    buyBundle,
    [{ spends: [leg('EUR', '91', '101')] }],
    [{ spends: [leg('EUR', '9000', '100')] }, { receives: [leg('BTC', '9', '99999')] }],
  ],
  [
    'getWithdrawalFee',
    withdrawal,
    withdraw,
    [],
    [{ net: '99999' }, { total: '99999' }, { net: '-1' }, { fee: '99999' }],
  ],
  [
    'getBorvikV1Simulation',
    loan,
    {},
    [{ origination_fee: undefined }],
    [{ total_potential_cost: 'cheap' }, { total_potential_cost: '-1' }],
  ],
  [
    'moneygramGetQuote',
    moneyGram,
    send,
    [],
    [
      { quotes: [{ ...moneyGram.quotes[0], send: { currencyCode: 'USD', total: '99999' } }] },
      { quotes: [{ ...moneyGram.quotes[0], receive: { currencyCode: 'MXN', amount: '99999' } }] },
    ],
  ],
  [
    'getHistoricalAccountBalances',
    history,
    ofSpot,
    [{ categories: {}, transfers: ['0'] }],
    [{ categories: {} }],
  ],
])('%s takes an honest answer and refuses an untrue one', (id, answer, asked, honest, untrue) => {
  const judge = (change: object) => isTaken(id, { ...answer, ...change }, asked);
  expect([{}, ...honest].filter((change) => !judge(change))).toEqual([]);
  expect(untrue.filter(judge)).toEqual([]);
});

const shapeOf = (id: string) => operationTable.get(id)?.row.select.shape as Shape<unknown>;
const method = { name: 'Bank', fee: '1' };
test.each<[string, object[], kept: number | undefined]>([
  ['getWithdrawalMethods', [method, { ...method, fee: '-5' }, { name: 'Free', fee: '' }], 2],
  ['getDepositMethods', [{ ...method, fee_percentage: '-5' }], undefined],
])('%s offers no method that would pay a fee to the customer', (id, methods, kept) => {
  const data = { result: methods };
  expect(findMisfit(shapeOf(id), data) === undefined ? data.result.length : undefined).toBe(kept);
});

test('an odd rate and an odd transaction take away only themselves', () => {
  const strategy = {
    id: 'a',
    asset: 'ETH',
    lock_type: { type: 'flex' },
    yield_source: { type: 'staking' },
  };
  const strategies = {
    result: { items: [{ ...strategy, apr_estimate: { low: '-4', high: '1e9' } }] },
  };
  expect(findMisfit(shapeOf('listStrategies'), strategies)).toBeUndefined();
  expect(strategies.result.items).toEqual([strategy]);
  const known = { ref_id: 'a', type: 'trade', status: 'successful', time: '2026-01-01T00:00:00Z' };
  const page = { result: { transactions: [known, { ...known, spend: 'all' }] } };
  expect(findMisfit(shapeOf('getPortfolioTransactionsV2'), page)).toBeUndefined();
  expect(page.result.transactions).toEqual([known]);
});
