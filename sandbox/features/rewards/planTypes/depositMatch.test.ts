/** @jest-environment node */
import type { ConsolidatedTransaction, IncentivePlan } from '@frontend/zweb-internal-handlers';
import { type Client, serveSandbox } from '../../../testing/serveSandbox';

const DAY_MS = 86_400_000;
const email = 'demo@vorlan.test';

const sandbox = serveSandbox();

/**
 * Boils a plan down to what the tests compare. A missing plan gives undefined for `status` and
 * `deposits` but false for both flags, so a false flag alone doesn't prove that the plan was
 * found.
 */
async function read(client: Client, name: string) {
  const { result } = await client.call('GET /rewards/incentives');
  const plan: IncentivePlan | undefined = result.find((each: IncentivePlan) => each.name === name);
  const match = plan?.deposit_match;
  return {
    status: plan?.instance?.reward_status,
    deposits: match?.running_net_deposits?.amount,
    isAtRisk: Boolean(match?.grace_period_ends_at),
    isLost: match?.reward_status === 'clawed_back',
  };
}

/**
 * Gives undefined both for a customer without an entry and for an entry that isn't active. Before
 * joining it is the first of these, as only enrolments are listed.
 */
async function headroom(client: Client, name: string) {
  const { result } = await client.call('GET /rewards/deposit-match');
  const entry = result.entries.find(({ plan_name }: { plan_name: string }) => plan_name === name);
  return entry?.reward_status === 'active' ? entry.withdrawal_headroom.amount : undefined;
}

/** In dollars, the newest first. */
async function listRewards(client: Client): Promise<string[]> {
  // Payouts and take-backs share the type `reward`. A take-back has only a `spend` side, which is
  // why the mapping below looks at `spend` before `receive`.
  const query = { types: ['reward'], assets: [{ asset: 'USD', class: 'currency' }] };
  const { result } = await client.call('GET /portfolio/transactions', { query });
  return result.transactions.map(
    ({ spend, receive }: ConsolidatedTransaction) => (spend ?? receive)?.amount.amount,
  );
}

/**
 * Moves the clock on by a minute, so whatever follows happens later than the deposit.
 */
async function deposit(amount: string) {
  await sandbox.control('sendDeposit', { email, asset: 'USD', amount });
  await sandbox.advanceClock(60_000);
}

const withdraw = (client: Client, amount: string) =>
  client.call('POST /withdrawals', {
    body: { asset: 'USD', method: 'ACH (Dart Bank)', amount, address: 'Everyday checking' },
  });

test('what is deposited is matched, paid, and lost if it leaves too early', async () => {
  const client = await sandbox.connectAs('demo');
  const spring = 'deposit-match-spring';
  await client.call(`POST /rewards/incentives/${spring}/enroll`);
  expect(await read(client, spring)).toMatchObject({ status: 'incomplete', deposits: '0.00' });
  expect(await headroom(client, spring)).toBeUndefined();

  await deposit('2000');
  expect(await read(client, spring)).toMatchObject({ status: 'initial_conditions_met' });
  // All of the 2000 dollars are matched, so none can leave without harm to the reward.
  expect(await headroom(client, spring)).toBe('0.00');
  await sandbox.advanceClock(33 * DAY_MS);
  // The reward is 1.5 percent of the deposit: 2000 × 0.015 = 30.
  expect(await listRewards(client)).toEqual(['30']);

  expect((await withdraw(client, '500')).errors).toEqual([]);
  expect(await read(client, spring)).toMatchObject({ status: 'granted', isAtRisk: true });
  // Putting the same 500 back within the grace period lifts the risk. The next withdrawal is left
  // alone for four days, which is long enough to lose the reward.
  await deposit('500');
  expect(await read(client, spring)).toMatchObject({ isAtRisk: false });
  await withdraw(client, '500');
  await sandbox.advanceClock(4 * DAY_MS);
  // The payout stays in the history, and the take-back is an entry of its own.
  expect(await listRewards(client)).toEqual(['-30', '30']);
  expect(await read(client, spring)).toMatchObject({ isAtRisk: false, isLost: true });
});

test('the situations have a reward at risk, and one that is lost', async () => {
  const client = await sandbox.connectAs('demo');
  await sandbox.situations({ 'demo@vorlan.test': ['gracePeriod'] });
  expect(await read(client, 'deposit-match-winter')).toMatchObject({ isAtRisk: true });
  await sandbox.situations({ 'demo@vorlan.test': ['clawedBack'] });
  expect(await read(client, 'deposit-match-winter')).toMatchObject({ isLost: true });
});
