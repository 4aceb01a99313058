/** @jest-environment node */
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { balanceChanges, createOrder, execute, openQuote, waitForEnd } from '../../testing/trades';

const DAY_MS = 86_400_000;

const sandbox = serveSandbox();

const listPlans = async (client: Client, query = {}) =>
  (await client.call('GET /rewards/incentives', { query })).result;

async function findPlan(client: Client, name: string) {
  const plans: { name: string }[] = await listPlans(client);
  // biome-ignore lint/suspicious/noExplicitAny: as the client's answers
  return plans.find((plan) => plan.name === name) as any;
}

async function trade(client: Client, dollars: string) {
  const { result } = await openQuote(client, createOrder('USD', 'BTC', dollars));
  await execute(client, result.quote_id);
  await waitForEnd(client, result.quote_id);
}

const enrol = (client: Client, name: string) =>
  client.call(`POST /rewards/incentives/${name}/enroll`);

test('the list is filtered, and holds a plan in each status', async () => {
  const client = await sandbox.connectAs('collector');
  // Expiry goes before the reward's status here. A plan that the customer hasn't joined has no
  // instance and shows as undefined, as `bitcoin_boost` does.
  const statuses = Object.fromEntries(
    (await listPlans(client)).map(({ name, instance }: IncentivePlan) => [
      name,
      instance?.expired ? 'expired' : instance?.reward_status,
    ]),
  );
  expect(statuses).toMatchObject({
    first_trade_bonus: 'granted',
    bitcoin_boost: undefined,
    volume_levels: 'incomplete',
    starter_steps: 'scheduled',
    prize_draw: 'incomplete',
    stock_explorer: 'expired',
  });
  const types = ['lottery', 'trading_challenge'];
  const some = await listPlans(client, { plan_types: types });
  // Comparing sets checks both directions: no other type gets through the filter, and each type
  // asked for occurs at least once.
  expect(new Set(some.map(({ plan_type }: IncentivePlan) => plan_type))).toEqual(new Set(types));
  const joined = await listPlans(client, { enrolled: true });
  expect(joined.every(({ instance }: IncentivePlan) => instance)).toBe(true);
});

test('stocks are matched only where customers can hold them', async () => {
  const listNames = async (customer: string) =>
    (await listPlans(await sandbox.connectAs(customer))).map(({ name }: IncentivePlan) => name);
  // Neither customer needs to join. Until then the stock offer is listed only for those who may
  // hold stocks.
  expect(await listNames('demo')).toContain('deposit-match-stocks');
  expect(await listNames('yen')).not.toContain('deposit-match-stocks');
});

test('whoever joins and trades is paid, once, after the hold', async () => {
  const client = await sandbox.connectAs('collector');
  const read = async () => (await findPlan(client, 'bitcoin_boost')).instance;
  // Made before joining, so these 400 dollars must not count towards the condition.
  await trade(client, '400');
  expect(await read()).toBeUndefined();
  const { result } = await enrol(client, 'bitcoin_boost');
  expect(result.instance).toMatchObject({ reward_status: 'incomplete', completed: false });

  await trade(client, '450');
  // Joining again must not start the progress anew.
  await enrol(client, 'bitcoin_boost');
  // Fits whole dollars from 440 to 459. That allows for some costs taken off the 450, but neither
  // for the earlier 400 on top nor for a progress that went back to zero.
  const amount = expect.stringMatching(/^4[45]\d/);
  expect(await read()).toMatchObject({ condition_progress: [{ completed: false, amount }] });

  // Brings the total since joining to about 510 dollars, which completes the condition.
  await trade(client, '60');
  const { BTC } = await balanceChanges(client, async () => {
    // Ten days on, the reward is still held. Two more days release it, and the last day would
    // reveal a second payment.
    await sandbox.advanceClock(10 * DAY_MS);
    expect((await read()).reward_status).toBe('scheduled');
    await sandbox.advanceClock(2 * DAY_MS);
    await sandbox.advanceClock(DAY_MS);
  });
  expect((await read()).reward_status).toBe('granted');
  const { result: rates } = await client.call('GET /markets/assets/rates', {
    query: {
      base: [{ name: 'BTC', class: 'currency' }],
      quote: [{ name: 'USD', class: 'currency' }],
    },
  });
  // With a precision of −1 the two may differ by less than 5, which leaves room for the price
  // moving between the payment and this reading. A reward paid twice, about 30 dollars, would
  // fail.
  expect(Number(BTC) * Number(rates[0].rate)).toBeCloseTo(15, -1);
});

test('a level pays at once, and nobody who is suspended is paid', async () => {
  const client = await sandbox.connectAs('collector');
  // Advancing by nothing lets the sandbox settle what is already due, so that it doesn't count in
  // the change measured below.
  await sandbox.advanceClock(0);
  const reachLevel = async () => {
    await trade(client, '600');
    await sandbox.advanceClock(0);
  };
  // 600 dollars are spent and 15 come back as the level's reward, with no time passing between.
  expect(await balanceChanges(client, reachLevel)).toMatchObject({ USD: '-585' });
  await sandbox.situations({ 'collector@vorlan.test': ['rewardsSuspended'] });
  // Twenty days would be enough for held rewards to be released, so their absence comes from the
  // suspension.
  const changes = await balanceChanges(client, () => sandbox.advanceClock(20 * DAY_MS));
  expect(changes).not.toHaveProperty('USD');
  expect(changes).not.toHaveProperty('USDG');
});

test('a plan that is over or unknown can’t be joined', async () => {
  const client = await sandbox.connectAs('demo');
  // This plan is listed but its end has passed, so it is refused with another status than a name
  // that isn't found.
  expect(await enrol(client, 'stock_explorer')).toMatchObject({ status: 400 });
  // Plain objects inherit a property of this name, so a lookup by key could wrongly find
  // something.
  expect(await enrol(client, 'constructor')).toMatchObject({ status: 404 });
});
