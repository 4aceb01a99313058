/*
 * Tests that prices and balances stay live when sockets are cut, tokens expire or the customer
 * changes. `openLivePortfolio` records the page's sockets as `Connection` objects and switches off
 * the ten-second polling, so what moves afterwards came over a socket. The tests then disturb the
 * connection through `backend` or the page's visibility, and wait for a newer connection that
 * takes over the channels. Deposits are written straight into the sandbox's world, past the page.
 */
import type { Page, WebSocket } from '@playwright/test';
import { Decimal } from 'decimal.js';
import type { World } from '../sandbox/core/world';
import { requireAsset } from '../sandbox/features/market/prices';
import { addEntry } from '../sandbox/features/portfolio/ledger';
import { customersState } from '../sandbox/seeds/customers';
import { expect, expectToMove, openAs, passTime, signIn, signOut, test } from './test';

interface Connection {
  socket: WebSocket;
  /** What was subscribed to and not given back, as "ticker BTC/USD" or "balances". */
  channels: string[];
  /**
   * Collected in the order sent, with repeats. Index 0 is therefore the token that this socket
   * used first.
   */
  tokens: string[];
  snapshots: number;
}

/**
 * Must be attached as soon as the socket opens, or early subscriptions would be missing. The two
 * arrays are shared with the returned object, so pushing to them updates it; the snapshot count is
 * a number and has to be raised on the object itself.
 */
function follow(socket: WebSocket): Connection {
  const connection: Connection = { socket, channels: [], tokens: [], snapshots: 0 };
  const { channels, tokens } = connection;
  socket.on('framesent', ({ payload }) => {
    const { method, params } = JSON.parse(String(payload));
    if (!params) return;
    if (params.token) tokens.push(params.token);
    // A channel without symbols still has to pass the loop once. The empty string does that, and
    // `trim` then turns "balances " into "balances".
    for (const symbol of params.symbol ?? ['']) {
      const name = `${params.channel} ${symbol}`.trim();
      // A name is added once per subscription and one entry is taken out when it is given back, so
      // a channel that was subscribed to twice stays listed after one return.
      if (method === 'subscribe') channels.push(name);
      else channels.splice(channels.indexOf(name), 1);
    }
  });
  socket.on('framereceived', ({ payload }) => {
    if (JSON.parse(String(payload)).type === 'snapshot') connection.snapshots += 1;
  });
  return connection;
}

/** Opens the demo customer's portfolio so that nothing but the sockets can change what it shows. */
async function openLivePortfolio(page: Page) {
  // The portfolio is also polled every ten seconds, which would hide a dead socket.
  await page.addInitScript(() => {
    // The original is kept before it is replaced, since the replacement calls it for other
    // intervals. For ten seconds it starts nothing and returns 0, which is no timer's id, so
    // clearing it later does no harm.
    const { setInterval } = window;
    Object.assign(window, {
      setInterval: (work: () => void, ms: number) => (ms === 10_000 ? 0 : setInterval(work, ms)),
    });
  });
  const connections: Connection[] = [];
  // Listens before the app opens and keeps old connections in the list. That is why `current`
  // searches from the end: after a reconnect the newest socket of that name is found.
  page.on('websocket', (socket) => connections.push(follow(socket)));
  const current = (name: 'public' | 'private') =>
    connections.findLast(({ socket }) => socket.url().endsWith(name));

  await openAs(page, 'demo', '/portfolio');
  const bitcoin = page.getByTestId('PortfolioScreen').getByTestId('Holding-BTC');
  const value = bitcoin.getByTestId('HoldingValue');
  // Both waits set the starting point: the balances have arrived and the Bitcoin price is
  // subscribed to. A fault before that would hit a connection that is still being set up.
  await expect.poll(() => current('private')?.snapshots).toBe(1);
  await expect.poll(() => current('public')?.channels).toContain('ticker BTC/USD');

  return {
    bitcoin,
    current,
    /** Twice, since what came in before a fault may still be on its way to the screen. */
    async expectLivePrices() {
      await expectToMove(value);
      await expectToMove(value);
    },
  };
}

/** The demo customer has less than one, so the whole coins on the screen are these. */
function depositBitcoin(world: World, amount: number) {
  // Works on the server's own state in the test's process. The page makes no request for it and
  // can learn of the entry only from the server.
  const customer = customersState(world).find(({ username }) => username === 'demo');
  if (!customer) throw new Error('There is no demo customer');
  const receive = { asset: requireAsset('BTC'), amount: new Decimal(amount) };
  addEntry(world, customer, { type: 'deposit', status: 'successful', receive });
}

/**
 * For 2 this matches "Bitcoin2.41 BTC". Name and amount are joined in the row's text, so the count
 * must follow the name directly and 12 coins can't pass for 2.
 */
const wholeCoins = (count: number) => new RegExp(`Bitcoin${count}\\.\\d+\\sBTC`);

/**
 * `visibilityState` is read-only, so an own property on the document covers it; `configurable`
 * lets the second call define it again. Changing the value fires nothing, hence the event sent by
 * hand.
 */
const setVisibility = (page: Page, value: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, value);

test('after the sockets were cut, every channel is back and prices move again', async ({
  page,
  backend,
}) => {
  const { current, expectLivePrices } = await openLivePortfolio(page);
  const before = [current('public'), current('private')];
  // Compares which channels there are, not how often or in what order they were subscribed to.
  // Without a connection the set is empty.
  const namesOf = (connection?: Connection) => [...new Set(connection?.channels)].sort();

  await backend.fault({ route: 'sockets' });
  for (const [index, name] of (['public', 'private'] as const).entries()) {
    // The new object has to be awaited first. Until then `current` returns the old connection,
    // whose channels would equal themselves.
    await expect.poll(() => current(name) !== before[index]).toBe(true);
    await expect.poll(() => namesOf(current(name))).toEqual(namesOf(before[index]));
  }
  await expectLivePrices();
});

test('a deposit shows at once, also one that was made while the socket was down', async ({
  page,
  backend,
  sandbox,
}) => {
  const { bitcoin } = await openLivePortfolio(page);
  await expect(bitcoin).toHaveText(wholeCoins(0));
  depositBitcoin(sandbox.server.world, 2);
  await expect(bitcoin).toHaveText(wholeCoins(2));

  await backend.fault({ route: 'sockets' });
  // Made right after the cut, without waiting for a reconnect. The expected 5 is the earlier 2
  // plus these 3, so a missed or doubled entry would show.
  depositBitcoin(sandbox.server.world, 3);
  await expect(bitcoin).toHaveText(wholeCoins(5));
});

test('tokens that expire while the app sleeps are replaced when it wakes', async ({
  page,
  backend,
  sandbox,
}) => {
  const { bitcoin, current, expectLivePrices } = await openLivePortfolio(page);
  const asleep = [current('public'), current('private')];
  await setVisibility(page, 'hidden');
  // Hiding the page must close both sockets. The test waits for this before time passes, so the
  // later sockets are opened on waking.
  await expect.poll(() => asleep.map((one) => one?.socket.isClosed())).toEqual([true, true]);

  // The app knows that the trade token is over; of the other one it has to be told.
  await passTime(page, 16 * 60_000);
  // Set while the app is still hidden, so the old tokens are already refused when it comes back.
  await backend.fault({ route: 'tokens' });
  await setVisibility(page, 'visible');

  // True once the newer connection has sent a token that the sleeping one hadn't. It is undefined
  // while there is no connection, which keeps the poll going.
  const hasNewToken = (now?: Connection, before?: Connection) =>
    now?.tokens.some((token) => !before?.tokens.includes(token));
  await expect.poll(() => hasNewToken(current('public'), asleep[0])).toBe(true);
  // Gives false while the connection is still the old one, and after that its number of snapshots.
  // The old one's single snapshot therefore can't pass for the new one's.
  await expect
    .poll(() => current('private') !== asleep[1] && current('private')?.snapshots)
    .toBe(1);
  expect(current('private')?.tokens).not.toContain(asleep[1]?.tokens[0]);
  await expectLivePrices();
  depositBitcoin(sandbox.server.world, 2);
  await expect(bitcoin).toHaveText(wholeCoins(2));
});

test('the private socket restarts at sign-out, and the next customer has it alone', async ({
  page,
}) => {
  const { current } = await openLivePortfolio(page);
  const first = current('private');
  await signOut(page);
  // Closing alone is not enough: a new private connection has to exist too, since the next lines
  // read it.
  await expect.poll(() => first?.socket.isClosed() && current('private') !== first).toBe(true);
  expect(current('private')?.channels).toEqual([]);

  await signIn(page, 'empty@vorlan.test');
  await expect.poll(() => current('private')?.snapshots).toBe(1);
  // Compares the whole list, so a channel left over from the first customer or a second
  // subscription would fail.
  expect(current('private')?.channels).toEqual(['balances']);
  expect(current('private')?.tokens).not.toContain(first?.tokens[0]);
});
