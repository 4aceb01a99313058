/** @jest-environment node */
import type { DexQuoteRequest } from '@frontend/dex-trading/contract';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balancesOf } from '../../testing/trades';
import {
  acceptTokenQuote as accept,
  TOKEN_PURCHASE as buy,
  orderToken as order,
  quoteToken as quote,
} from '../../testing/venues';

const backend = serveSandbox();

/**
 * The same token as the purchase, but here the amount counts tokens instead of money.
 */
const sell: DexQuoteRequest = { ...buy, type: 'QUOTE_TYPE_SELL', amount: '250' };

/**
 * Takes a fresh quote through both steps, accepting and ordering. The order is still pending on
 * return, so a test that needs its outcome has to advance the clock.
 */
async function place(client: Client, request: DexQuoteRequest) {
  const quoteId = quote(request);
  await accept(client, quoteId);
  return { quoteId, answer: await order(client, quoteId) };
}

/**
 * Undefined means that the request went through.
 */
const refusalOf = (answer: { errors?: { type: string }[] }) => answer.errors?.[0]?.type;

test('an order moves money once, and a failed one gives it back', async () => {
  const client = await backend.connectAs('demo');
  const before = Number((await balancesOf(client)).USDC);
  const { quoteId } = await place(client, buy);
  // The quote stays accepted after its order, so it is the existing order that has to stop the
  // second one.
  expect(refusalOf(await order(client, quoteId))).toBe('Quote already used');
  // An order settles after two steps of 1500 ms, so 5000 ms is enough for both.
  await backend.advanceClock(5000);
  expect(Number((await balancesOf(client)).USDC)).toBeCloseTo(before - 50);
  const [listed] = (await client.call('GET /portfolio/transactions')).result.transactions;
  expect(listed).toMatchObject({
    spend: { total: { asset: 'USDC', amount: '-50' } },
    receive: { total: { asset: 'LUMO', class: 'onchain_asset' } },
    details: { core: { trade_type: 'buy' } },
  });

  // The situation is looked up when an order settles, so it affects the next order and not the
  // completed one.
  await backend.situations({ 'demo@vorlan.test': ['onchainOrdersFail'] });
  await place(client, buy);
  await backend.advanceClock(5000);
  // Still down by 50 and not by 100: the second purchase was paid back.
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
  // This quote is good but was never accepted.
  expect(refusalOf(await order(client, quote(buy)))).toBe('Not authorized');
  // The clock isn't advanced, so this sale is still pending. Its tokens count as gone all the
  // same, which leaves too few for the same sale again.
  await place(client, sell);
  expect(refusalOf(await accept(client, quote(sell)))).toBe('Insufficient funds');
});
