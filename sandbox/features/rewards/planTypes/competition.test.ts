/** @jest-environment node */
import type { IncentivePlan, LeaderboardContext } from '@frontend/zweb-internal-handlers';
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
 * Reads the plan and its leaderboard together. Without an enrolment the status and prize are
 * undefined and the volume is NaN; the rank is undefined while the customer is not on the board.
 */
async function readCompetition(client: Client, name: string) {
  const query = { plan_types: ['trading_challenge'] };
  const plans = (await client.call('GET /rewards/incentives', { query })).result as IncentivePlan[];
  const board = (await client.call(`GET /rewards/incentives/${name}/leaderboard`)).result;
  const { entries } = (board as LeaderboardContext).leaderboard_context;
  const instance = plans.find((plan) => plan.name === name)?.instance;
  return {
    status: instance?.reward_status,
    volume: Number(instance?.trading_challenge?.total_volume?.amount),
    prize: instance?.trading_challenge?.estimated_share?.reward?.amount,
    rank: entries.find(({ is_current_user }) => is_current_user)?.rank,
    ranks: entries.map(({ rank }) => rank),
  };
}

async function buySolana(client: Client, dollars: string) {
  const { result } = await openQuote(client, createOrder('USD', 'SOL', dollars));
  await execute(client, result.quote_id);
  await waitForEnd(client, result.quote_id);
}

test('trades count from joining on, bring the customer up, and the end pays the prize once', async () => {
  const client = await sandbox.connectAs('collector');
  const read = () => readCompetition(client, 'summer_competition');
  // Bought before joining, so the volume must still be zero afterwards.
  await buySolana(client, '100');
  await client.call('POST /rewards/incentives/summer_competition/enroll');
  expect(await read()).toMatchObject({ status: 'incomplete', volume: 0, rank: undefined });

  await buySolana(client, '100');
  const early = await read();
  expect(early).toMatchObject({ status: 'incomplete', prize: undefined });
  // Together with the 100 dollars since joining this makes about 1,600, enough for the minimum
  // volume that 100 alone did not reach.
  await buySolana(client, '1500');
  const late = await read();
  expect(late.status).toBe('initial_conditions_met');
  expect(late.rank).toBeLessThan(Number(early.rank));
  // The board shows its best ten and the customer's neighbours, here down to two ranks below.
  expect(late.ranks).toEqual(expect.arrayContaining([1, 10, Number(late.rank) + 2]));

  // Far enough to pass the end, but not the three days of checking that follow, so the prize is
  // scheduled and not yet paid.
  await sandbox.advanceClock(19 * DAY_MS);
  const final = await read();
  // The others have traded on.
  expect(final.rank).toBeGreaterThan(Number(late.rank));
  expect(final).toMatchObject({ status: 'scheduled', prize: expect.any(String) });
  const changes = await balanceChanges(client, async () => {
    // Seven more days, in two steps, go beyond the checking period.
    await sandbox.advanceClock(2 * DAY_MS);
    await sandbox.advanceClock(5 * DAY_MS);
  });
  // Only a lower bound, as other dollars may arrive in the same days.
  expect(Number(changes.USD)).toBeGreaterThanOrEqual(Number(final.prize));
  // Rank, volume and prize stay as they were at the end; the payout changes nothing but the
  // status.
  expect(await read()).toEqual({ ...final, status: 'granted' });
});

test('the demo customers’ competitions are at every stage', async () => {
  const collector = await sandbox.connectAs('collector');
  const statusOf = async (name: string) => (await readCompetition(collector, name)).status;
  // Never joined, so there is no instance to take a status from.
  expect(await statusOf('summer_competition')).toBeUndefined();
  expect(await statusOf('altcoin_competition')).toBe('initial_conditions_met');
  // Over, with a prize still to be paid, while the winter one is past its payout too.
  expect(await statusOf('spring_competition')).toBe('scheduled');
  expect(await statusOf('winter_competition')).toBe('granted');
  const demo = await sandbox.connectAs('demo');
  // A competition that ended without a prize reads incomplete, just like one still short of its
  // minimum volume.
  const lost = { status: 'incomplete', prize: undefined, rank: undefined };
  expect(await readCompetition(demo, 'spring_competition')).toMatchObject(lost);
});
