/** @jest-environment node */
import { type Client, serveSandbox } from '../../../testing/serveSandbox';
import {
  balanceChanges,
  createOrder,
  execute,
  openQuote,
  waitForEnd,
} from '../../../testing/trades';

const DAY_MS = 86_400_000;

const sandbox = serveSandbox();

/**
 * Gives undefined if the customer isn't offered the plan, since the list is then empty.
 */
async function stateOf(client: Client) {
  const query = { plan_types: ['loss_protection'] };
  const { result } = await client.call('GET /rewards/incentives', { query });
  return result[0]?.instance.loss_protection.first_trade.state;
}

test('only new customers have the offer, and only for some days', async () => {
  // The demo customer traded before the world's start and so doesn't count as new.
  expect(await stateOf(await sandbox.connectAs('demo'))).toBeUndefined();
  const client = await sandbox.connectAs('empty');
  expect(await stateOf(client)).toBe('waiting');
  // Four days are past the three in which the offer can be used.
  await sandbox.advanceClock(4 * DAY_MS);
  expect(await stateOf(client)).toBe('suspended_no_trade');
});

test('a first trade that isn’t covered ends the offer', async () => {
  await sandbox.control('giveHoldings', {
    email: 'empty@vorlan.test',
    holdings: [{ asset: 'USD', amount: '500' }],
  });
  const client = await sandbox.connectAs('empty');
  // DOGE isn't an eligible coin. The buy still uses up the first trade, so the offer ends at once
  // and not after three days.
  const { result: quote } = await openQuote(client, createOrder('USD', 'DOGE', '250'));
  await execute(client, quote.quote_id);
  await waitForEnd(client, quote.quote_id);
  expect(await stateOf(client)).toBe('suspended_no_trade');
});

test('a deposit in reais leaves the first trade covered', async () => {
  const email = 'brazilian@vorlan.test';
  await sandbox.situations({ [email]: ['lossProtection'] });
  const client = await sandbox.connectAs('brazilian');
  const method = { asset: 'BRL', method: 'PayAmigo (PIX)' };
  // The session comes first because the deposit's details have to carry the exchange quote it
  // returns.
  const session = await client.call('POST /direct-funding/session', {
    body: { ...method, direction: 'Deposit' },
  });
  const { fx_quote_id } = session.result.payload.fx_rate;
  const payload = { cpf: '111.444.777-35', fx_quote_id };
  await client.call('POST /direct-funding/deposit/details', {
    body: { ...method, amount: '500', payload, request_id: 'one' },
  });
  await sandbox.control('payLatamDeposit', { email });
  await sandbox.advanceClock(3000);
  // The deposit turned reais into dollars, so its entry has two sides, as a trade has. Were it
  // taken for the first trade, its spend in reais would leave this buy without cover and the state
  // would not be `running`.
  const { result: quote } = await openQuote(client, createOrder('USD', 'BTC', '50'));
  await execute(client, quote.quote_id);
  await waitForEnd(client, quote.quote_id);
  expect(await stateOf(client)).toBe('running');
});

test('what is covered can be bought, in any currency', async () => {
  await sandbox.situations({ 'yen@vorlan.test': ['lossProtection'] });
  const client = await sandbox.connectAs('yen');
  const query = { plan_types: ['loss_protection'] };
  const { result } = await client.call('GET /rewards/incentives', { query });
  // Both values come from the plan itself, so the test fails if the local sum can't be quoted in
  // the customer's currency, for instance through decimals that it doesn't have.
  const { asset, spend_amount } = result[0].loss_protection;
  const quote = await openQuote(client, createOrder(asset, 'BTC', spend_amount));
  expect(quote.result.quote_id).toBeDefined();
});

// At a price of 1 nearly all of the buy is lost, so the reimbursement comes close to the full 100
// dollars covered, though 250 were spent. At 9000000 the buy has gained, so nothing is paid, yet
// the cover still ends as `complete`.
test.each([
  ['1', [99, 100]],
  ['9000000', [0, 0]],
])('with Bitcoin at %s, a covered buy is settled once', async (to, [least, most]) => {
  await sandbox.situations({ 'demo@vorlan.test': ['lossProtection'] });
  const client = await sandbox.connectAs('demo');
  // Scheduled actions that went on running could move dollars in the month measured below.
  await client.call('DELETE /scheduled-actions/SA-00001');
  await client.call('DELETE /scheduled-actions/SA-00003');
  const { result: quote } = await openQuote(client, createOrder('USD', 'BTC', '250'));
  await execute(client, quote.quote_id);
  await waitForEnd(client, quote.quote_id);
  expect(await stateOf(client)).toBe('running');

  await sandbox.control('movePrice', { asset: 'BTC', to });
  // A currency whose balance didn't change is missing from the result, hence the default of 0.
  const { USD = '0' } = await balanceChanges(client, async () => {
    // The first step passes the 30 days of cover and settles it. The second gives a repeated
    // payment the chance to show up in the sum.
    await sandbox.advanceClock(31 * DAY_MS);
    await sandbox.advanceClock(DAY_MS);
  });
  expect(Number(USD)).toBeGreaterThanOrEqual(Number(least));
  expect(Number(USD)).toBeLessThanOrEqual(Number(most));
  expect(await stateOf(client)).toBe('complete');
});
