/** @jest-environment node */
import { randomUUID } from 'node:crypto';
import { World } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import {
  acceptTokenQuote,
  createFuturesOrder,
  openFutures,
  orderToken,
  quoteToken,
  TOKEN_PURCHASE,
} from '../../testing/venues';

/**
 * The address of this customer is used in every sign-in through signedIn, so the account must have
 * no blockers of its own at the start.
 */
const sandbox = serveSandbox();

const email = 'empty@vorlan.test';
/**
 * closeAccount checks the reasons before it judges the claims. Without one here, the tests that
 * expect 'Account not closable' would get 'Invalid arguments' instead.
 */
const body = { reasons: ['fees'] };

/**
 * Connects a new client on each call, so calling it twice gives two sessions of the same customer,
 * which the last test needs.
 */
async function signedIn() {
  const client = sandbox.connect();
  await client.signIn(email);
  return client;
}

/**
 * Types with a count of zero are left out by judge, so an empty list means that the account can be
 * closed. An id that is undefined doesn't disturb toEqual, but an unexpected one would.
 */
const blockersOf = async (client: Client) =>
  (await client.call('GET /account/closure/eligibility')).result.blockers;

/** All that the customer has, put where the balance doesn't tell of it. */
const HIDING_PLACES: [string, string, (client: Client) => Promise<unknown>, object[]][] = [
  [
    'a futures position',
    'USD',
    async (client) =>
      (await openFutures(client))('POST send-consumer-order-group', createFuturesOrder()),
    [{ type: 'futures', count: 1, id: 'PF_XBTUSD' }],
  ],
  [
    'on-chain tokens',
    'USDC',
    async (client) => {
      // Spends the whole 100 that the test gives beforehand, so that no balance blocker stays
      // beside the tokens.
      const quoteId = quoteToken({ ...TOKEN_PURCHASE, amount: '100' });
      await acceptTokenQuote(client, quoteId);
      await orderToken(client, quoteId);
      // The purchase gets five seconds to go through, as the expected list has neither an order
      // nor anything pending.
      await sandbox.advanceClock(5000);
    },
    [{ type: 'onchain', count: 3, id: 'token-lumo' }],
  ],
  [
    'the pay app',
    'USD',
    async (client) => {
      // The second account is the pay side of the first. Moving all 100 there must turn the
      // balance blocker into a pay blocker.
      const [from_account_id, to_account_id] = ['AA44 EMPT N84G 0004', 'AA44 EMPT N84G 0004 PAY'];
      await client.call('POST /wallet-accounts/transfers', {
        headers: { 'x-csrf-context': 'TRANSFERS' },
        body: {
          request_id: randomUUID(),
          from_account_id,
          to_account_id,
          asset: 'USD',
          amount: '100',
        },
      });
    },
    [{ type: 'pay', count: 1 }],
  ],
  [
    'a pre-order',
    'USDG',
    (client) =>
      client.call('POST /token-sales/allocations', {
        body: {
          token_sale_id: 'lumara',
          allocation_amount: '100',
          asset: { name: { value: 'USDG' } },
          nonce: 'one',
        },
      }),
    [
      { type: 'orders', count: 1 },
      { type: 'balance', count: 1 },
    ],
  ],
];

// The money is first seen as balance, then hidden, and must still be found under its new type.
// Closing is tried as well, since closeAccount judges the claims anew and doesn't rely on an
// earlier eligibility call.
test.each(HIDING_PLACES)('nobody loses %s with their account', async (_, asset, hide, blockers) => {
  await sandbox.control('giveHoldings', { email, holdings: [{ asset, amount: '100' }] });
  const client = await signedIn();
  expect(await blockersOf(client)).toEqual([{ type: 'balance', count: 1 }]);
  await hide(client);
  expect(await blockersOf(client)).toEqual(blockers);
  expect((await client.call('POST /account/closure', { body })).errors[0].type).toBe(
    'Account not closable',
  );
});

test('whoever’s portfolio shows a dollar can’t close the account', async () => {
  // Names are gathered and compared at the end, so a failure lists each customer who slipped
  // through and not just the first.
  const closable: string[] = [];
  // The fresh World serves just to read the seeded usernames; the sign-ins go to the served
  // sandbox.
  for (const { username } of customersState(new World())) {
    const client = await sandbox.connectAs(username);
    const { result } = await client.call('GET /portfolio/summary');
    // The limit matches FORFEITED_BELOW: remainders that come to less than a dollar together are
    // given up and may leave an account closable.
    if (!result || Number(result.portfolio_value) < 1) continue;
    if ((await blockersOf(client)).length === 0) closable.push(username);
  }
  expect(closable).toEqual([]);
});

test('what can only be waited for is under way, and no order or stake to end', async () => {
  await sandbox.situations({ [email]: ['ipoPreOrder', 'ipoBookClosed'] });
  // Comparing the whole list also proves that neither situation adds an orders blocker.
  expect(await blockersOf(await signedIn())).toEqual([{ type: 'pending', count: 2 }]);

  const client = await sandbox.connectAs();
  const countsOf = async () => {
    const blockers: { type: string; count: number }[] = await blockersOf(client);
    // A type without a blocker gives undefined, which becomes 0 in the first reading below. The
    // second reading has no such default, so the customer needs at least two earn claims for the
    // comparison to hold.
    return ['earn', 'pending'].map((kind) => blockers.find(({ type }) => type === kind)?.count);
  };
  const [staked = 0, underWay = 0] = await countsOf();
  await client.call('POST /earn/strategies/bonded-ETH/deallocate', { body: { amount: '1.2' } });
  await sandbox.advanceClock(3000);
  // What is being unstaked changes its type and isn't counted twice: 3 and 1 would become 2 and 2.
  expect(await countsOf()).toEqual([staked - 1, underWay + 1]);
});

test('rewards that are paid later are told, and keep nobody', async () => {
  const { result } = await (await sandbox.connectAs('inviter')).call(
    'GET /account/closure/eligibility',
  );
  expect(result.blockers).toEqual([{ type: 'balance', count: 2 }]);
  // The field is left out below one dollar, and Number(undefined) is NaN, so this also fails when
  // nothing is told.
  expect(Number(result.unpaid_rewards)).toBeGreaterThan(1);
});

test('money that is on its way, and then has arrived, keeps the account open', async () => {
  const client = await signedIn();
  await sandbox.control('sendDeposit', { email, asset: 'USD', amount: '50' });
  expect(await blockersOf(client)).toEqual([{ type: 'pending', count: 1 }]);
  // A minute on the sandbox's clock lets the deposit arrive, and its blocker changes from pending
  // to balance.
  await sandbox.advanceClock(60_000);
  expect(await blockersOf(client)).toEqual([{ type: 'balance', count: 1 }]);
  const { errors } = await client.call('POST /account/closure', { body });
  expect(errors[0].type).toBe('Account not closable');
});

test('a closure takes a reason, ends every session and bars the sign-in', async () => {
  // One session closes the account, and the other shows that sessions beyond the calling one end
  // too.
  const [client, other] = [await signedIn(), await signedIn()];
  // The refusal comes before anything is changed, so the same client can still close the account
  // afterwards.
  const refused = await client.call('POST /account/closure', { body: { reasons: [] } });
  expect(refused.errors[0].type).toBe('Invalid arguments');
  await client.call('POST /account/closure', { body });
  expect((await other.call('GET /account/settings')).result).toBeUndefined();
  expect((await other.signIn(email)).errors[0].type).toBe('Account closed');
});
