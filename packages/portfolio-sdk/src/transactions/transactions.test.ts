/*
 * Tests the transactions module through its public functions: statuses, groupings, receipts, list
 * rows, badges and the totals of a page. Small helpers build the records from short texts, so each
 * case states only what matters to it. Most cases sit in tables of input and expected result, and
 * the receipt and row tests compare only the fields they name.
 */
import type { AssetInfo, ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import {
  calcTotalFees,
  combineAllTradeTransactions,
  createExtendedConsolidatedTransaction,
  createTransactionsList,
  getConsolidatedTransactionStatus,
  getConsolidatedTransactionTypeGrouping,
  getTransactionListItemLabel,
} from '.';

/**
 * The name defaults to the asset's own code, so a case needs to give one only when it checks the
 * name.
 */
const info = (asset: string, name = asset): AssetInfo => ({
  asset,
  name,
  decimals: 8,
  display_decimals: 5,
});
/**
 * ETH is listed twice on purpose: a lookup has to return the first, and the receipt case that
 * expects 'Ethereum' would fail if it returned 'Twin'. The asset A is absent, so its looked-up
 * name is undefined.
 */
const ASSETS = [info('USD'), info('ETH', 'Ethereum'), info('ETH', 'Twin'), info('SOL')];

/** "-10 USD", or "3 SOL equity". */
function figure(text: string) {
  // The third word is the class and defaults to currency: '-10 USD' gives amount '-10', asset
  // 'USD' and class 'currency'.
  const [amount = '', asset = '', kind = 'currency'] = text.split(' ');
  return { amount, asset, class: kind };
}
const leg = (amount: string, more?: object) => ({ amount: figure(amount), ...more });
/**
 * The given fields are spread last, so a case can replace any default, the status included.
 */
const record = (
  type: string,
  fields: Partial<ConsolidatedTransaction>,
): ConsolidatedTransaction => ({
  ref_id: 'T1',
  type,
  status: 'successful',
  time: '2024-06-01T10:00:00.000Z',
  ...fields,
});
const core = (facts: object) => ({ details: { core: facts } });
/**
 * Wraps another transaction's type and details inside a record, for receipts that must show the
 * carried transaction and not the outer one.
 */
const carrying = (type: string, details: object) => ({
  details: { extended: { funding_transaction: { type, details } } },
});

/**
 * The three figures agree: 99 plus a fee of 1 makes a total of 100. A test can therefore tell from
 * the number whether an amount or a total was used.
 */
const PAID = leg('-99 USD', {
  fee: figure('1 USD'),
  total: figure('-100 USD'),
  quoted_fee: { amount: '0.1' },
});
/**
 * The quoted fees of the two legs, 0.1 and 0.2, add up to 0.3, which the fee total at the end
 * relies on.
 */
const BOUGHT = {
  spend: PAID,
  receive: leg('2 SOL', { fee: figure('0.5 SOL'), quoted_fee: { amount: '0.2' } }),
};
/**
 * The total received, 99, differs from the amount, 100, so a row or receipt that ignored the leg's
 * total would be noticed.
 */
const SOLD = { spend: leg('-2 SOL'), receive: leg('100 USD', { total: figure('99 USD') }) };

// The same status can mean different things by type: settled shares have arrived, settled money is
// still in progress. Matching is exact, so 'Success' with a capital is as unknown as 'no_status'.
test.each([
  ['equity_acats', 'settled', 'success'],
  ['deposit', 'settled', 'in_progress'],
  ['earn_allocation', 'initial', 'bonding'],
  ['earn_deallocation', 'pending', 'unbonding'],
  ['earn_allocation', 'failure', 'failed'],
  ['deposit', 'no_status', undefined],
  ['deposit', 'Success', undefined],
])('a %s that is %s shows as %s', (type, status, shown) => {
  expect(getConsolidatedTransactionStatus(type, status)).toBe(shown);
});

// A trade with no `tradeType` key is grouped by its type, but one whose key holds undefined gets
// no grouping, so dropping or adding the key changes the result. The type 'constructor' checks
// that a name every plain object inherits is not taken for a known type.
test.each([
  [{ type: 'trade', tradeType: 'unspecified' }, 'convert_to'],
  [{ type: 'trade', tradeType: undefined }, undefined],
  [{ type: 'trade' }, 'trade'],
  [{ type: 'custom_simple_order_failed', tradeType: 'sell' }, 'sell'],
  [{ type: 'bundle_trade', tradeType: 'recurring_buy' }, 'buy'],
  [{ type: 'margin', direction: 'sideways' }, 'margin_sell'],
  [{ type: 'paytag_transfer', side: undefined }, 'sent'],
  [{ type: 'corporate_action', action_type: 'merger' }, 'corporate_action'],
  [{ type: 'bixo_card' }, 'card'],
  [{ type: 'constructor' }, undefined],
] as const)('%j is grouped as %s', (given, grouping) => {
  expect(getConsolidatedTransactionTypeGrouping(given)).toBe(grouping);
});

// Some cases hold rules that are easy to break. 'ETH.S' is shown as ETH, yet 'BRK.B' keeps its
// suffix. A carried deposit takes its total from the spend leg, -2 SOL, and a carried withdrawal
// from the receive leg, 99 USD. For a share transfer the state in the details wins: 'settled'
// gives success although the overall status is unknown.
test.each<[string, ConsolidatedTransaction, object]>([
  [
    'an unknown type with two legs shows the spend, its fee, and what came',
    record('new', BOUGHT),
    { amount: figure('-99 USD'), fee: figure('1 USD'), total: figure('2 SOL') },
  ],
  [
    'a leg without a total has only a total',
    record('new', { receive: leg('1 ETH.S') }),
    { amount: undefined, total: { asset: 'ETH', assetInfo: { name: 'Ethereum' } } },
  ],
  [
    'a sale shows its money side',
    record('simple_order', { ...SOLD, ...core({ trade_type: 'sell' }) }),
    { total: figure('99 USD'), spendTotal: figure('-2 SOL') },
  ],
  [
    'a deposit without a state or a total still has a status and a total',
    record('deposit', {
      status: 'failed',
      receive: leg('1 ETH', { quoted_amount: { amount: '3000' } }),
    }),
    {
      state: 'unspecified',
      consolidatedStatus: 'failed',
      total: figure('1 ETH'),
      quotedTotal: figure('3000 USD'),
    },
  ],
  [
    'a carried deposit is what was spent',
    record('deposit_action', {
      ...SOLD,
      ...carrying('deposit', {
        core: { state: { deposit: { status: 'settled' } } },
        extended: { network_info: { contract_address: '0x1' }, address_description: 'abc' },
      }),
    }),
    {
      type: 'deposit',
      total: figure('-2 SOL'),
      consolidatedStatus: 'in_progress',
      address: 'abc',
      networkInfo: { contractAddress: '0x1' },
    },
  ],
  [
    'a carried withdrawal is what was received',
    record('new', {
      ...SOLD,
      ...carrying('withdrawal', { core: { state: { withdrawal: 'expired' } } }),
    }),
    { type: 'withdrawal', total: figure('99 USD'), consolidatedStatus: 'expired' },
  ],
  [
    'a sweep lists only what it swept',
    record('dust_sweep', {
      receive: leg('1 USD'),
      auxiliary_ledger: [
        { type: 'other', amount: figure('1 USD') },
        { type: 'dust_sweep_spend', amount: figure('-0.1 SOL') },
      ],
    }),
    { dustSweepLedgers: [figure('-0.1 SOL')] },
  ],
  [
    'an NFT that came in was bought',
    record('nft_trade', { spend: PAID, receive: leg('1 NFT') }),
    { tradeSide: 'buy', total: figure('-100 USD'), receiveTotal: figure('1 NFT') },
  ],
  [
    'a split loses no digits',
    record('corporate_action', {
      spend: leg('-0.00000010 BRK.B equity'),
      receive: leg('0.0000003 BRK.B equity'),
    }),
    {
      shares_before_split: '0.0000001',
      rate_per_share: 3,
      split_direction: 'forward',
      total: { asset: 'BRK.B' },
    },
  ],
  [
    'a split from no shares has no rate',
    record('corporate_action', { spend: leg('-0.0 A equity'), receive: leg('2 A equity') }),
    { rate_per_share: 0 },
  ],
  [
    'a dividend in shares',
    record('equity_dividend', {
      receive: leg('1 A equity'),
      ...core({
        per_share_amount: figure('0.1 A equity'),
        trigger_asset: { asset: 'A', class: 'equity' },
      }),
    }),
    { dividend_type: 'stock', trigger_asset: { asset: 'A', name: undefined } },
  ],
  [
    'an empty vault name falls back',
    record('hybrid_earn_deposit', {
      spend: PAID,
      details: { core: { vault_name: 'Core' }, extended: { vault_name: '' } },
    }),
    { vaultName: 'Core', strategyId: '' },
  ],
  [
    'a transfer of shares is partial unless full',
    record('equity_acats', {
      status: 'no_status',
      receive: leg('1 A equity'),
      ...core({ status: 'settled' }),
    }),
    {
      transferType: 'partial',
      assetCount: undefined,
      brokerName: '',
      consolidatedStatus: 'success',
    },
  ],
])('on a receipt, %s', (_name, transaction, expected) => {
  // The first argument is the currency of quoted figures: a quoted amount of 3000, which names no
  // asset, becomes 3000 USD.
  expect(createExtendedConsolidatedTransaction('USD', transaction, ASSETS)).toMatchObject(expected);
});

test('rows keep their positions, and each leads with what it is about', () => {
  const rows = createTransactionsList(
    'USD',
    [
      record('simple_order', { ...BOUGHT, ...core({ trade_type: 'buy' }) }),
      record('deposit', {}),
      record('simple_order', { ...SOLD, ...core({ trade_type: 'sell' }) }),
      record('bundle_trade', { spend: PAID, ...core({ bundle: { id: 'TOP', name: 'Top' } }) }),
      record('trade', { spend: PAID, receive: leg('1 SOL equity') }),
    ],
    ASSETS,
  );
  // The deposit has no legs, so its place holds undefined and later rows keep their index. The
  // bundle leads with the 99 that was spent, unsigned and named after the bundle, beside the full
  // -100 USD. The last row is SOL of class equity and must not pick up the information listed for
  // the currency SOL.
  expect(rows).toMatchObject([
    { primary: figure('2 SOL'), secondary: figure('-100 USD') },
    undefined,
    { primary: figure('-2 SOL'), secondary: figure('99 USD') },
    { primary: figure('99 Top bundle'), secondary: figure('-100 USD') },
    { primary: { ...figure('1 SOL equity'), assetInfo: undefined } },
  ]);
});

// A failure shows in the badge only through `consolidatedStatus`: the first row has a failed
// status without it and gets no badge text. When it is there, 'failed' takes precedence over
// 'recurring'. A failed type with an unknown status still reads as recurring.
test.each([
  [{ type: 'recurring_simple_order', status: 'failed' }, undefined],
  [
    { type: 'recurring_simple_order_failed', status: 'failed', consolidatedStatus: 'failed' },
    'failed',
  ],
  [{ type: 'recurring_simple_order_failed', status: 'no_status' }, 'recurring'],
  [{ type: 'bundle_trade', status: 'successful', tradeType: 'recurring_buy' }, 'recurring'],
  [{ type: 'custom_simple_order_with_deposit', status: 'successful' }, 'custom'],
  [{ type: 'dust_sweep', status: 'successful', consolidatedStatus: 'success' }, 'small'],
] as const)('the badge of %j is %s', (row, text) => {
  // The three texts are the caller's labels, and `String` returns the status unchanged, so the
  // expected text is the status itself. The optional chaining covers a row without any label.
  expect(getTransactionListItemLabel(row, 'custom', 'recurring', 'small', String)?.badgeText).toBe(
    text,
  );
});

test('the trades and the fees of a page', () => {
  const transactions = ['trade', 'deposit', 'simple_order'].map((type) => record(type, BOUGHT));
  // Only the nesting that leads to the transactions is built, hence the cast to the full answer
  // type.
  const answer = { data: { result: { transactions } } } as Parameters<
    typeof combineAllTradeTransactions
  >[0];
  // The deposit is left out although it has two legs, and the trades keep their order.
  expect(combineAllTradeTransactions(answer, 'USD', ASSETS).map(({ type }) => type)).toEqual([
    'trade',
    'simple_order',
  ]);
  // The deposit's fees do count here: three records at 0.3 each make 0.9, and the failed trade
  // adds nothing. `toBe` compares exactly, while 0.1 + 0.2 in plain numbers is
  // 0.30000000000000004, so a sum that drifts would fail.
  expect(calcTotalFees([...transactions, record('trade', { ...BOUGHT, status: 'failed' })])).toBe(
    0.9,
  );
});
