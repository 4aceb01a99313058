/** @jest-environment node */
import type { DexQuoteRequest } from '@frontend/dex-trading/contract';
import { buildDexQuoteId } from '@frontend/dex-trading/sampleQuotes';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balancesOf } from '../../testing/trades';

const backend = serveSandbox();

const buy: DexQuoteRequest = {
  type: 'QUOTE_TYPE_BUY',
  tokenId: 'token-lumo',
  fundingSource: 'FUNDING_SOURCE_USDC',
  amount: '50',
  displayCurrency: 'USD',
};
const sell: DexQuoteRequest = { ...buy, type: 'QUOTE_TYPE_SELL', amount: '250' };

let count = 0;
const quote = (request: DexQuoteRequest, age = 0) => {
  count += 1;
  return buildDexQuoteId(request, Date.now() - age, String(count));
};

const accept = (client: Client, quoteId: string) =>
  client.call(`PUT /v1/consumer-dex/quote/${quoteId}/accept`, {
    body: { privyAccessToken: 'token' },
  });
const order = (client: Client, quoteId: string) =>
  client.call('POST /v1/consumer-dex/order', {
    body: { quoteId, swapRequestAuthorization: 'signed' },
  });

async function place(client: Client, request: DexQuoteRequest) {
  const quoteId = quote(request);
  await accept(client, quoteId);
  return { quoteId, answer: await order(client, quoteId) };
}

const refusalOf = (answer: { errors?: { type: string }[] }) => answer.errors?.[0]?.type;

test('an order moves money once, and a failed one gives it back', async () => {
  const client = await backend.connectAs('demo');
  const before = Number((await balancesOf(client)).USDC);
  const { quoteId } = await place(client, buy);
  expect(refusalOf(await order(client, quoteId))).toBe('Quote already used');
  await backend.advanceClock(5000);
  expect(Number((await balancesOf(client)).USDC)).toBeCloseTo(before - 50);
  const [listed] = (await client.call('GET /portfolio/transactions')).result.transactions;
  expect(listed).toMatchObject({
    spend: { total: { asset: 'USDC', amount: '-50' } },
    receive: { total: { asset: 'LUMO', class: 'onchain_asset' } },
    details: { core: { trade_type: 'buy' } },
  });

  await backend.situations({ 'demo@vorlan.test': ['onchainOrdersFail'] });
  await place(client, buy);
  await backend.advanceClock(5000);
  expect(Number((await balancesOf(client)).USDC)).toBeCloseTo(before - 50);
});

test('tokens can be sold while money is on hold', async () => {
  const client = await backend.connectAs('demo');
  await backend.situations({ 'demo@vorlan.test': ['withdrawalHolds'] });
  expect(refusalOf((await place(client, sell)).answer)).toBeUndefined();
});

test('nobody orders what has expired, was not accepted, or is not there', async () => {
  const client = await backend.connectAs('demo');
  expect(refusalOf(await accept(client, quote(buy, 61_000)))).toBe('Quote expired');
  expect(refusalOf(await accept(client, quote({ ...buy, amount: '1000000' })))).toBe(
    'Insufficient funds',
  );
  expect(refusalOf(await accept(client, quote({ ...buy, amount: '1' })))).toBe('Amount too small');
  expect(refusalOf(await order(client, quote(buy)))).toBe('Not authorized');
  await place(client, sell);
  expect(refusalOf(await accept(client, quote(sell)))).toBe('Insufficient funds');
});
