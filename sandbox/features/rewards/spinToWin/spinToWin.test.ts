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
 * Gives the bare record, so results can be compared directly.
 */
const spin = async (client: Client) =>
  (await client.call('PUT /rewards/spin_to_win/spin', { query: { spin_version: 'V1' } })).result
    .spin;
const readHistory = async (client: Client) =>
  (await client.call('GET /rewards/spin_to_win/history')).result;

test('a trade brings a spin a day, whose prize is paid once', async () => {
  const email = 'empty@vorlan.test';
  await sandbox.situations({ [email]: ['spinJackpot'] });
  const client = await sandbox.connectAs('empty');
  // Today is already day 1 although nothing was spun, because counting falls back to the current
  // day.
  expect(await readHistory(client)).toMatchObject({ status: 'not_traded', today: 1, spins: {} });
  expect(await spin(client)).toEqual({ spin_result: 'not_eligible' });

  await sandbox.control('sendDeposit', { email, asset: 'USD', amount: '100' });
  await sandbox.advanceClock(60_000);
  const { result } = await openQuote(client, createOrder('USD', 'ETH', '50'));
  await execute(client, result.quote_id);
  await waitForEnd(client, result.quote_id);
  expect(await readHistory(client)).toMatchObject({ status: 'can_play_first_time' });

  const changes = await balanceChanges(client, async () => {
    // Three requests at once must yield a single win. The results are sorted because it doesn't
    // matter which request gets it.
    const results = await Promise.all([spin(client), spin(client), spin(client)]);
    expect(results.map(({ spin_result }) => spin_result).toSorted()).toEqual([
      'already_played',
      'already_played',
      'winner',
    ]);
  });
  // The jackpot is 2500 dollars paid in Bitcoin. Paid three times it would come to at least 0.09.
  expect(changes).toEqual({ BTC: expect.stringMatching(/^0\.03/) });
  expect(await readHistory(client)).toMatchObject({
    status: 'already_played',
    spins: { 1: { spin_result: 'winner' } },
    next_spin_at: expect.stringContaining('T00:00:00'),
  });

  // Two days after the first spin is day 3.
  await sandbox.advanceClock(2 * DAY_MS);
  expect(await readHistory(client)).toMatchObject({ status: 'can_play', today: 3 });
  await spin(client);
  // Another 28 days lead to day 31, one past the last day of the game, so no further spin is
  // announced.
  await sandbox.advanceClock(28 * DAY_MS);
  const { spins, ...end } = await readHistory(client);
  expect(end).toEqual({ status: 'already_played', base_asset: 'USD', today: 31 });
  // Days without a spin have no key, so day 2 is simply missing.
  expect(Object.keys(spins)).toEqual(['1', '3']);
  expect(await spin(client)).toEqual({ spin_result: 'already_played' });
});
