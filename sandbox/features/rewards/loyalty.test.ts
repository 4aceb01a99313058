/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';
import { createOrder, execute, openQuote, waitForEnd } from '../../testing/trades';

const WEEK_MS = 604_800_000;

const sandbox = serveSandbox();

test('trades bring points in their week, levels and a place, until the season ends', async () => {
  const client = await sandbox.connectAs('demo');
  const readStatus = async () => (await client.call('GET /loyalty/v1/user-status')).result;
  const readRank = async () => (await client.call('GET /loyalty/v1/leaderboard')).result;
  const before = await readStatus();
  const { userStatus } = await readRank();
  // The world starts in the eighth week of its season, hence eight weeks of activity.
  expect(before).toMatchObject({ currentLevel: 'silver', activity: { length: 8 } });

  const { result } = await openQuote(client, createOrder('USD', 'BTC', '2000'));
  await execute(client, result.quote_id);
  await waitForEnd(client, result.quote_id);
  const after = await readStatus();
  const weekly = (status: typeof before) => Number(status.activity[0].weeklyPoints);
  // At 10 dollars a point, 2,000 dollars traded bring 200 points.
  expect(after.tierPoints - before.tierPoints).toBeGreaterThanOrEqual(200);
  // The latest week comes first in the activity. Only that week has changed, so its points and the
  // season's total rise by the same number.
  expect(weekly(after) - weekly(before)).toBe(after.tierPoints - before.tierPoints);
  const later = await readRank();
  expect(later.userStatus.rank).toBeLessThan(userStatus.rank);
  expect(later.entries).toContainEqual({
    rank: later.userStatus.rank,
    name: 'demo',
    points: after.tierPoints,
  });

  // The ladder says how many points each level takes, the last one included.
  await sandbox.control('sendDeposit', { email: 'demo@vorlan.test', asset: 'BTC', amount: '20' });
  await sandbox.advanceClock(60_000);
  // The last level takes 10,000 points, which at 100 dollars a point means about a million dollars
  // deposited. The week began on a level without a boost, so nothing multiplies the deposit.
  expect(await readStatus()).toMatchObject({ currentLevel: 'vip' });

  // Seven full weeks had passed at the start, so five more always reach the next season, where the
  // points begin at zero again.
  await sandbox.advanceClock(5 * WEEK_MS);
  const next = await readStatus();
  expect(Date.parse(next.seasonEndDate) - Date.parse(after.seasonEndDate)).toBe(12 * WEEK_MS);
  expect(next).toMatchObject({ currentLevel: 'bronze' });
});

test('a VIP customer is on the VIP level from the start', async () => {
  await sandbox.situations({ 'empty@vorlan.test': ['vip'] });
  const client = await sandbox.connectAs('empty');
  const { result } = await client.call('GET /loyalty/v1/user-status');
  // The situation gives the level, not the points. Without points the activity is empty, and the
  // boost is listed ahead of the level's other benefits.
  expect(result).toMatchObject({ tierPoints: 0, currentLevel: 'vip', activity: [] });
  expect(result.levels.at(-1).benefits[0]).toEqual({
    benefit: { type: 'pointBoost', multiplier: 2 },
    available: true,
  });
});
