/** @jest-environment node */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balanceChanges, createOrder, execute, openQuote, waitForEnd } from '../../testing/trades';

const DAY_MS = 86_400_000;

const sandbox = serveSandbox();

/**
 * The usual plan comes first. Undefined for a customer who is offered none.
 */
const planOf = async (client: Client) => (await client.call('GET /referrals/plans')).result[0];

const enrolledOf = async (client: Client) =>
  (await client.call('GET /referrals/enrolled')).result.enrolled;

/**
 * Participants are listed by plan, so its name is fetched first.
 */
async function friendsOf(client: Client) {
  const query = { plan_name: (await planOf(client)).name };
  return (await client.call('GET /referrals/participants', { query })).result.participants;
}

/**
 * Amounts stay strings, as the answer gives them.
 */
async function readRewards(client: Client): Promise<string[]> {
  const query = { domain_filter: { rewards: { types: ['referrals'] } } };
  const { result } = await client.call('GET /portfolio/transactions', { query });
  return result.transactions.map(
    ({ receive }: { receive: { amount: { amount: string } } }) => receive.amount.amount,
  );
}

/**
 * The code goes along with the profile of a customer who isn't verified yet, since a code can be
 * named only until then.
 */
async function join(reward_code: string): Promise<Client> {
  const friend = await sandbox.connectAs('unverified');
  const body = { country: 'US', province: 51, reward_code };
  await friend.call('PUT /account/profile', { body });
  return friend;
}

test('a friend’s steps count, and the last one pays both', async () => {
  const referrer = await sandbox.connectAs('demo');
  // Capitals on purpose: the code has to be found however it is written.
  const friend = await join('DEMO-invites');
  const email = 'unverified@vorlan.test';
  expect(await enrolledOf(friend)).toMatchObject({ name: 'invite-a-friend', status: 'pending' });

  // Verification is the first condition, and these steps complete it.
  for (let step = 0; step < 6; step += 1) await sandbox.control('passFlowStep', { email });
  // Well above the 50 that the plan asks for, and enough to pay for the trade below.
  await sandbox.control('sendDeposit', { email, asset: 'USD', amount: '600' });
  await sandbox.advanceClock(60_000);
  // In the order of the plan's conditions: verification, deposit, volume.
  expect(await enrolledOf(friend)).toMatchObject({
    condition_progress: [{ completed: true }, { completed: true }, { completed: false }],
  });

  // Only the friend acts in here, so what changes for the referrer is the reward. The order of 120
  // passes the volume of 100 in one go.
  const changes = await balanceChanges(referrer, async () => {
    const { result: quote } = await openQuote(friend, createOrder('USD', 'BTC', '120'));
    await execute(friend, quote.quote_id);
    await waitForEnd(friend, quote.quote_id);
    // The reward is paid by a job and not by the trade, so the clock moves on once more.
    await sandbox.advanceClock(1000);
  });
  // The step's 25 dollars go to each side in full and aren't divided.
  expect(changes).toEqual({ USD: '25' });
  expect(await readRewards(friend)).toEqual(['25']);
  expect(await enrolledOf(friend)).toMatchObject({ status: 'completed' });
  expect((await friendsOf(referrer))[0]).toMatchObject({
    status: 'completed',
    reward: { asset_transfer: { asset: 'USD', amount: '25' } },
  });
});

test('who corrects their state stays invited, unless the plan isn’t offered there', async () => {
  const friend = await join('demo-invites');
  // Sends no code, to show that leaving it out doesn't end the enrolment by itself.
  const moveTo = (province: number) =>
    friend.call('PUT /account/profile', { body: { country: 'US', province } });
  await moveTo(50);
  expect(await enrolledOf(friend)).toMatchObject({ name: 'invite-a-friend' });
  await moveTo(33);
  // The enrolment is gone altogether, not just expired.
  expect(await enrolledOf(friend)).toBeUndefined();
});

test('where a plan names the ways to deposit, no other counts', async () => {
  const friend = await join('lucky-invites');
  const email = 'unverified@vorlan.test';
  for (let step = 0; step < 6; step += 1) await sandbox.control('passFlowStep', { email });
  // The deposit is the second condition of lucky-invites.
  const isDepositDone = async () => (await enrolledOf(friend)).condition_progress[1].completed;
  // The amount is far above the 50 asked for, so only the way of depositing can keep it from
  // counting.
  await sandbox.control('sendDeposit', { email, asset: 'EUR', amount: '600' });
  await sandbox.advanceClock(60_000);
  expect(await isDepositDone()).toBe(false);
  // One of the bank transfers that the plan names.
  const fedwire = { email, asset: 'USD', amount: '600', method: METHOD_NAMES.FEDWIRE };
  await sandbox.control('sendDeposit', fedwire);
  await sandbox.advanceClock(60_000);
  expect(await isDepositDone()).toBe(true);
});

test('whoever is too late gets nothing', async () => {
  const friend = await join('demo-invites');
  // One day more than the 30 that invite-a-friend gives.
  await sandbox.advanceClock(31 * DAY_MS);
  expect(await enrolledOf(friend)).toMatchObject({ status: 'expired' });
});

test('a referrer is paid for as many friends as the plan takes', async () => {
  const referrer = await sandbox.connectAs('demo');
  const changes = await balanceChanges(referrer, async () => {
    // One friend more than the plan's maximum of 20.
    await sandbox.control('addFriends', { email: 'demo@vorlan.test', count: 21 });
    await sandbox.advanceClock(1000);
  });
  // 20 friends at 25 dollars each. Whoever joins beyond that adds nothing for the referrer.
  expect(changes).toEqual({ USD: '500' });
  expect(await planOf(referrer)).toMatchObject({ referrer_limits: { current: 20, maximum: 20 } });
});

test('a share of the friends’ fees is paid every week', async () => {
  const referrer = await sandbox.connectAs('inviter');
  // Lets the jobs run without any time passing, so that the weeks before the start are booked
  // before they are counted.
  await sandbox.advanceClock(0);
  const paid = (await readRewards(referrer)).length;
  // At most eight full weeks lie before the start, and a week without fees leaves no entry, so the
  // exact number is left open.
  expect(paid).toBeGreaterThan(5);
  const query = { plan_name: 'fee-share' };
  const { result } = await referrer.call('GET /referrals/revshare', { query });
  // The next payout is four days after the start and the one after it a week later, so five days
  // pass exactly one.
  const { USD } = await balanceChanges(referrer, () => sandbox.advanceClock(5 * DAY_MS));
  const upcoming = Object.values<string>(result.upcoming).reduce(
    (sum, part) => sum + Number(part),
    0,
  );
  // Adding the parts as floating-point numbers may be off by a tiny amount, so this compares to
  // the cent.
  expect(Number(USD)).toBeCloseTo(upcoming, 2);
  expect(await readRewards(referrer)).toHaveLength(paid + 1);
});

test.each([
  ['demo', 'demo-invites', 'Own referral code'],
  ['demo', 'nobody', 'Unknown referral code'],
  ['dutch', 'Demo-Invites', undefined],
])('%s looks up %s: %s', async (customer, code, problem) => {
  const client = await sandbox.connectAs(customer);
  const { errors } = await client.call(`GET /referrals/plans/${code}`);
  // Without an error this is undefined, which the last row expects: a customer who has no plan to
  // offer may still look up another's code.
  expect(errors[0]?.type).toBe(problem);
});

test('what is drawn is paid in its coin, and nobody is offered a plan outside its regions', async () => {
  const [lucky, dutch] = [await sandbox.connectAs('lucky'), await sandbox.connectAs('dutch')];
  await sandbox.advanceClock(0);
  const { paid_rewards } = await planOf(lucky);
  // One for each of the two friends seeded with this customer's code.
  expect(paid_rewards).toHaveLength(2);
  // Once drawn, a reward holds its one outcome at 100 instead of the three chances.
  expect(paid_rewards[0].reward.dynamic_payout.distributions).toMatchObject([
    { probability_percentage: '100', value: { from: 'USD', to: 'BTC' } },
  ]);
  expect(await planOf(dutch)).toBeUndefined();
});

test('an event’s plan is offered until the event ends', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['referralSpecialEvent'] });
  const referrer = await sandbox.connectAs('demo');
  const countPlans = async () => (await referrer.call('GET /referrals/plans')).result.length;
  // The usual plan and the winter one.
  expect(await countPlans()).toBe(2);
  // Lands exactly on the end of the event, which no longer belongs to it.
  await sandbox.advanceClock(14 * DAY_MS);
  expect(await countPlans()).toBe(1);
});
