/** @jest-environment node */
import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { createOrder, execute, openQuote } from '../../testing/trades';
import {
  acceptTokenQuote,
  createFuturesOrder,
  openFutures,
  orderToken,
  quoteToken,
  TOKEN_PURCHASE,
} from '../../testing/venues';
import type { EntryType } from './entries';

const sandbox = serveSandbox();
const DAY_MS = 86_400_000;

interface Answer {
  errors?: { type: string }[];
}

interface Road {
  name: string;
  customer?: string;
  /** What it takes; dollars unless it says otherwise. */
  asset?: string;
  /** The most that it takes at once, and what its amounts are multiples of. */
  limit?: number;
  step?: number;
  /** What goes by it is out of the account, and doesn't come back. */
  isForGood?: true;
  /** How it says that the rest secures a loan, where it has a word of its own. */
  refusal?: string;
  /** What it answers who may not trade; nothing where it is no trade. */
  barred?: string;
  /** The last of several answers, where one refusal is the end of it. */
  go: (client: Client, amount: string) => Promise<Answer>;
}

const post = (client: Client, path: string, body: object, csrf = ''): Promise<Answer> =>
  client.call(`POST ${path}`, { body, headers: { 'x-csrf-context': csrf } });

const order =
  (receive: string, assetClass = 'currency') =>
  async (client: Client, amount: string): Promise<Answer> => {
    const receive_asset = { asset: receive, class: assetClass };
    const quote = await openQuote(client, { ...createOrder('USD', '', amount), receive_asset });
    return quote.errors?.length ? quote : execute(client, quote.result.quote_id);
  };

const withdraw =
  (details: object) =>
  (client: Client, amount: string): Promise<Answer> =>
    post(client, '/withdrawals', { ...details, amount });

/** Runs in a minute, and tells then why it didn't. */
const schedule =
  (trigger: () => object) =>
  async (client: Client, amount: string): Promise<Answer> => {
    const action = { type: 'buy', ...createOrder('USD', 'DOGE', amount) };
    const body = { request_id: randomUUID(), action, trigger: trigger() };
    const { result, errors } = await client.call('POST /scheduled-actions', { body });
    if (errors?.length) return { errors };
    await sandbox.advanceClock(61_000);
    const { error } = (await client.call(`GET /scheduled-actions/${result.id}`)).result;
    return { errors: error && [{ type: error }] };
  };

const preOrder =
  (path: string, toBody: (company: string, amount: string) => object) =>
  async (client: Client, amount: string): Promise<Answer> => {
    let answer: Answer = {};
    // One for each company.
    for (const company of ['lumara', 'northwell-wind', 'pellucid']) {
      const body = { nonce: randomUUID(), ...toBody(company, amount) };
      answer = await post(client, path.replace('{id}', company), body);
      if (answer.errors?.[0]?.type !== 'Pre-order exists') break;
    }
    return answer;
  };

async function openPosition(client: Client, margin: string): Promise<Answer> {
  const ask = await openFutures(client);
  const order = createFuturesOrder({ leverage: 2, margin }, { stopPrice: 45_000 });
  const { error } = await ask('POST send-consumer-order-group', order);
  return { errors: error && [{ type: error }] };
}

async function buyToken(client: Client, amount: string): Promise<Answer> {
  const fundingSource = 'FUNDING_SOURCE_USD';
  const quoteId = quoteToken({ ...TOKEN_PURCHASE, fundingSource, amount });
  const accepted = await acceptTokenQuote(client, quoteId);
  return accepted.errors?.length ? accepted : orderToken(client, quoteId);
}

async function buyChallenges(client: Client, amount: string): Promise<Answer> {
  let answer: Answer = {};
  for (let left = Number(amount); left > 0 && !answer.errors?.length; left -= 49) {
    const body = { plan_id: 'starter', purchase_id: randomUUID() };
    answer = await post(client, '/ascendo/v1/purchases', body);
  }
  return answer;
}

async function withdrawReais(client: Client, dollars: string): Promise<Answer> {
  const method = { asset: 'BRL', method: 'PayAmigo (PIX)' };
  const body = { ...method, direction: 'Withdraw' };
  const { fx_rate } = (await client.call('POST /direct-funding/session', { body })).result.payload;
  const meta = { cpf: '111.444.777-35', pix_key: '+5541987654321' };
  return post(client, '/withdrawals', {
    ...method,
    amount: new Decimal(dollars).mul(fx_rate.fx_ask).toFixed(2, Decimal.ROUND_DOWN),
    meta: { ...meta, fx_quote_id: fx_rate.fx_quote_id },
  });
}

async function toPayApp(client: Client, amount: string): Promise<Answer> {
  const { accounts } = (await client.call('GET /wallet-accounts')).result;
  const [from_account_id, to_account_id] = accounts.map(
    ({ account_id }: { account_id: string }) => account_id,
  );
  const body = { request_id: randomUUID(), asset: 'USD', amount, from_account_id, to_account_id };
  return post(client, '/wallet-accounts/transfers', body, 'TRANSFERS');
}

const payByCard = ({ origin }: Client, amount: string): Promise<Answer> =>
  fetch(`${origin}/sandbox/controls/payWithCard`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: 'demo@vorlan.test', amount }),
  }).then((response) => response.json());

const LOCKED = 'User Locked';

/**
 * All roads by which a customer's money can leave the balance, or become what secures no loan, by
 * what the ledger has for them. The others bring money, leave it where it is, or are the backend's.
 */
const ROADS: Record<EntryType, readonly Road[]> = {
  deposit: [],
  deposit_action: [],
  third_party_deposit: [],
  withdrawal: [
    {
      name: 'a withdrawal of coins',
      asset: 'BTC',
      isForGood: true,
      step: 0.0001,
      go: withdraw({ asset: 'BTC', method: 'Bitcoin', address: 'Cold storage' }),
    },
  ],
  withdrawal_action: [
    {
      name: 'a withdrawal in another currency',
      customer: 'brazilian',
      isForGood: true,
      limit: 2000,
      go: withdrawReais,
    },
  ],
  third_party_withdrawal: [],
  simple_order: [
    { name: 'a weak coin', barred: LOCKED, go: order('DOGE') },
    { name: 'a token on a chain', isForGood: true, barred: LOCKED, go: buyToken },
    {
      name: 'a pre-order of tokenized shares',
      barred: 'Permission denied',
      go: preOrder('/token-sales/allocations', (token_sale_id, allocation_amount) => ({
        token_sale_id,
        allocation_amount,
        asset: { name: { value: 'USD' } },
      })),
    },
  ],
  simple_order_with_deposit: [],
  recurring_simple_order: [
    {
      name: 'a recurring order',
      barred: LOCKED,
      refusal: 'securesLoans',
      go: schedule(() => ({
        type: 'time',
        interval: 'month',
        start_time: Math.floor(Date.now() / 1000) + 60,
      })),
    },
  ],
  recurring_simple_order_with_deposit: [],
  recurring_simple_order_failed: [],
  custom_simple_order: [
    {
      name: 'an order for a price',
      barred: LOCKED,
      refusal: 'securesLoans',
      go: schedule(() => ({
        type: 'price',
        condition: 'gte',
        target_price: '0.0001',
        quote_asset: 'USD',
      })),
    },
  ],
  custom_simple_order_with_deposit: [],
  custom_simple_order_failed: [],
  bundle_trade: [
    {
      name: 'a bundle of shares',
      barred: LOCKED,
      async go(client, amount) {
        const money = { asset: 'USD', asset_class: 'currency' };
        const quote = await client.call('POST /instant/bundles/MAKERS/quote', {
          body: {
            operation: { op: 'Buy', funding_type: 'balance' },
            amount: { amount, asset: money },
          },
        });
        return quote.errors?.length ? quote : execute(client, quote.result.quote_id);
      },
    },
  ],
  // Sells what is worth less than a dollar.
  dust_sweep: [],
  conversion: [],
  trade: [
    { name: 'a share', barred: LOCKED, go: order('ALDV', 'equity') },
    {
      name: 'a share that waits for the bell',
      barred: LOCKED,
      async go(client, amount) {
        await sandbox.control('stockMarket', { state: 'closed', opensInMs: DAY_MS });
        return order('QTRA', 'equity')(client, amount);
      },
    },
    {
      name: 'a pre-order of shares',
      barred: 'Permission denied',
      go: preOrder('/ipos/{id}/orders', (_company, quote_amount) => ({
        quote_amount,
        quote_currency: 'USD',
      })),
    },
  ],
  margin: [],
  nft_trade: [],
  equity_dividend: [],
  equity_acats: [],
  corporate_action: [],
  earn_allocation: [],
  earn_deallocation: [],
  hybrid_earn_deposit: [],
  hybrid_earn_withdrawal: [],
  hybrid_earn_ejection: [],
  earn_reward: [],
  borvik_loan: [],
  borvik_repayment: [],
  fpsl_reward: [],
  reward: [],
  transfer_peer_to_peer: [{ name: 'a transfer to the pay app', isForGood: true, go: toPayApp }],
  paylink_transfer: [],
  paytag_transfer: [],
  paytag_request_transfer: [],
  paylink_request_transfer: [],
  bixo_card: [{ name: 'the card', isForGood: true, limit: 2500, go: payByCard }],
  futures_transfer: [
    { name: 'a futures position', barred: 'Account:Restricted', go: openPosition },
  ],
  subscription: [],
  prop_challenge: [
    {
      name: 'challenges of prop trading',
      isForGood: true,
      limit: 1470,
      step: 49,
      go: buyChallenges,
    },
  ],
  fork_credit: [],
};

const roads = Object.values(ROADS).flat();

async function readMargin(client: Client, asset = 'USD') {
  const { result } = await client.call('GET /portfolio/summary', { query: { quote: { asset } } });
  const { available_margin, margin_level } = result.margin_summary;
  return { available: new Decimal(available_margin), level: Number(margin_level) };
}

async function connect(customer = 'demo') {
  const email = `${customer}@vorlan.test`;
  await sandbox.control('slowPrices', { stepMs: 200 * DAY_MS });
  await sandbox.control('stockMarket', { state: 'open' });
  await sandbox.situations({ [email]: ['cardHolder'] });
  await sandbox.control('giveHoldings', { email, holdings: [{ asset: 'USD', amount: '10000' }] });
  const client = await sandbox.connectAs(customer);
  /** A share of all that can be lent now; a part goes on the fee. */
  const borrow = async (share: number) => {
    const { available } = await readMargin(client);
    const amount = available.div(1.005).mul(share).floor().toFixed();
    const answer = await client.call('POST /borvik/v1/loans', {
      query: { request_id: randomUUID() },
      body: { asset: 'USDG', amount, term_in_days: 90 },
    });
    expect(answer.errors).toEqual([]);
  };
  return { client, borrow };
}

async function holdingsOf(client: Client): Promise<{ asset: string; avail_trade: string }[]> {
  return (await client.call('GET /portfolio/detail')).result.assets;
}

/** What is there, and what of it the backend offers: by its limits, or by the loans' figure. */
async function readMost(
  client: Client,
  { asset = 'USD', limit = Infinity, step = 1 }: Partial<Road>,
) {
  const holding = (await holdingsOf(client)).find((each) => each.asset === asset);
  const share = asset === 'BTC' ? 0.9 : 1;
  const free = new Decimal(holding?.avail_trade ?? 0);
  const { available } = await readMargin(client, asset);
  const most = Decimal.min(free, available.div(share));
  const round = (amount: Decimal) => Decimal.min(amount, limit).div(step).floor().mul(step);
  return { free: round(free), most: round(most) };
}

/** A fifth, so that something is left for others. */
const partOf = (most: Decimal, { step = 1 }: Road) =>
  most.div(5).div(step).ceil().mul(step).toFixed();

const refusalOf = ({ errors }: Answer) => errors?.[0]?.type;

test.each(roads)('$name takes what is free of a loan, and no more', async (road) => {
  const { client, borrow } = await connect(road.customer);
  await borrow(0.98);
  const { most, free } = await readMost(client, road);
  expect(most.lt(free)).toBe(true);
  expect(refusalOf(await road.go(client, most.toFixed()))).toBeUndefined();
  expect(refusalOf(await road.go(client, most.toFixed()))).toBe(
    road.refusal ?? 'Insufficient margin',
  );
});

test.each(['BTC', 'USD'])(
  '%s can be withdrawn as far as the loans leave it free',
  async (asset) => {
    const { client, borrow } = await connect();
    await borrow(0.9);
    const { most } = await readMost(client, { asset, step: 1e-6 });
    const { result } = await client.call('GET /withdrawals/limits', { query: { asset } });
    expect(Number(result.limit.limit)).toBeCloseTo(most.toNumber(), 5);
  },
);

test.each(roads)('$name meets no cap beside a small loan', async (road) => {
  const { client, borrow } = await connect(road.customer);
  await borrow(0.02);
  const { most, free } = await readMost(client, road);
  expect(most).toEqual(free);
  expect(refusalOf(await road.go(client, most.toFixed()))).toBeUndefined();
});

test.each(roads)('$name takes money on hold only if it stays', async (road) => {
  const { client } = await connect(road.customer);
  const email = `${road.customer ?? 'demo'}@vorlan.test`;
  await sandbox.situations({ [email]: ['cardHolder', 'withdrawalHolds'] });
  const { most } = await readMost(client, road);
  const refusal = refusalOf(await road.go(client, partOf(most, road)));
  expect(refusal).toBe(road.isForGood && 'Insufficient funds');
});

test.each(roads)('$name is closed to who may not trade only if it trades', async (road) => {
  const { client } = await connect(road.customer);
  const { most } = await readMost(client, road);
  const email = `${road.customer ?? 'demo'}@vorlan.test`;
  await sandbox.situations({ [email]: ['cardHolder', 'tradingLocked'] });
  expect(refusalOf(await road.go(client, partOf(most, road)))).toBe(road.barred);
});

test('weaker coins can be bought with a loan, but not so many that assets are sold for it', async () => {
  const { client, borrow } = await connect();
  await borrow(0.99);
  const convertAll = async (spend: string, receive: string) => {
    const holding = (await holdingsOf(client)).find(({ asset }) => asset === spend);
    const amount = new Decimal(holding?.avail_trade ?? 0).toFixed(2, Decimal.ROUND_DOWN);
    const { result } = await openQuote(client, createOrder(spend, receive, amount));
    const refusal = refusalOf(await execute(client, result.quote_id));
    await sandbox.advanceClock(1000);
    return refusal;
  };
  expect(await convertAll('USDG', 'SOL')).toBeUndefined();
  expect(await convertAll('USD', 'SOL')).toBeUndefined();
  expect(await convertAll('BTC', 'SOL')).toBe('Insufficient margin');
  // Who has to repay can still turn one money into another.
  const { result } = await openQuote(client, createOrder('SOL', 'USD', '10'));
  const to = new Decimal(result.unit_price.amount).mul(0.9).toFixed(2);
  await sandbox.control('movePrice', { asset: 'SOL', to });
  expect((await readMargin(client)).level).toBeLessThan(50);
  expect(await convertAll('USDC', 'USD')).toBeUndefined();
  await sandbox.advanceClock(85 * DAY_MS);
  expect((await client.call('GET /notifications/loans')).result.items).toMatchObject([
    { title: 'Your loan needs attention' },
  ]);
});

test('no road after another leads to a sale by force, nor to less than nothing', async () => {
  const { client, borrow } = await connect();
  await borrow(0.4);
  for (const road of roads.filter(({ customer }) => !customer)) {
    const { most } = await readMost(client, road);
    const refusal = refusalOf(await road.go(client, partOf(most, road)));
    expect([road.name, refusal]).toEqual([road.name, undefined]);
  }
  // What is still on its way out secures no new loan either.
  await borrow(1);
  for (const id of ['lumara', 'northwell-wind', 'pellucid'])
    await sandbox.control('listCompany', { id });
  await sandbox.advanceClock(25 * DAY_MS);
  // Only the interest has changed it.
  expect((await readMargin(client)).level).toBeGreaterThan(99);
  expect((await client.call('GET /notifications/loans')).result.items).toEqual([]);
  for (const { avail_trade } of await holdingsOf(client))
    expect(Number(avail_trade)).toBeGreaterThanOrEqual(0);
});
