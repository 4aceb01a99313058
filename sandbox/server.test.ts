/** @jest-environment node */
import { findMisfit } from '@frontend/zweb-internal-handlers';
import { combineFeatures } from './core/feature';
import { toSparse } from './core/sparse';
import * as features from './features';
import { createSandbox } from './server';
import { createClient, serveSandbox } from './testing/serveSandbox';

/**
 * Registers hooks for the whole file: a reset before each test, and after it a check that fails
 * the test if a call had no answer. Tests that provoke such calls start a server of their own, or
 * this check would fail them.
 */
const sandbox = serveSandbox();
const rows = combineFeatures(Object.values(features)).answers.map(({ row }) => row);

test('every operation that is answered declares what its answer is like', () => {
  // A stream and a file are read by whoever asks for them.
  const isRead = ({ send }: (typeof rows)[number]) => send !== 'sse' && send !== 'custom';
  // A row without any select passes. One that has a select but no shape is listed, unless its
  // answer is a stream or custom.
  const unshaped = rows.filter((row) => isRead(row) && row.select && !row.select.shape);
  expect(unshaped.map(({ method, route }) => `${method} ${route}`)).toEqual([]);
});

test.each(['demo', 'empty'])(
  'what %s can read has the shape that its row declares',
  async (name) => {
    const client = await sandbox.connectAs(name);
    // Collected across the loop, so that one run names every route that doesn't fit, not just the
    // first.
    const misfits: string[] = [];
    for (const { method, route, send, select } of rows) {
      if (method !== 'GET' || route === '/session') continue;
      // The catch-all comes last. Put first, it would turn {pair} into "any" too. As it stands,
      // /markets/{pair}/ticker becomes /markets/BTCUSD/ticker.
      const path = route
        .replace('{pair}', 'BTCUSD')
        .replace('{symbol}', 'TOP10')
        .replace(/\{.+?\}/g, 'any');
      const { status, ...body } = await client.call(`GET ${path}`);
      // A refusal is about a thing that the call has to name.
      if (status >= 400 && status < 500) continue;
      const shape = select?.shape;
      // A '2025' row's shape describes what is under data. For other rows it describes the whole
      // answer, as toBody in the server builds it.
      const data = send === '2025' ? body.data : body;
      // The sparse form is checked if the full one fits. The first check gets a copy, so that
      // nothing it might do to its argument reaches toSparse. A row without a shape gives
      // undefined, and has just its status checked.
      const misfit =
        shape &&
        (findMisfit(shape, structuredClone(data)) ?? findMisfit(shape, toSparse(shape, data)));
      if (status !== 200 || misfit !== undefined) misfits.push(`${route} ${status} ${misfit}`);
    }
    expect(misfits).toEqual([]);
  },
);

test('a call that has no answer is refused, and fails its test', async () => {
  const server = await createSandbox();
  // No sign-in is needed: the catch-all route for POST refuses the call before any session is
  // looked at.
  const { status } = await createClient(await server.listen()).call('POST /no/such/thing');
  await server.close();
  expect(status).toBe(501);
  // The method can be passed bare, as it reads its set from the closure and not from "this".
  // Throwing also empties the set, so the same check passes the second time.
  expect(server.requireAllAnswered).toThrow('no answer to POST /no/such/thing');
  expect(server.requireAllAnswered).not.toThrow();
});

// The second column is what the server notes: method, declared route and the parameter's name,
// without its value. So quote=USD is told as "?quote".
test.each([
  ['/markets/assets?quote=USD', 'GET /markets/assets?quote'],
  ['/meta/geo?quote=USD', 'GET /meta/geo?quote'],
  ['/markets/all/equities?subclass=bond', 'GET /markets/all/equities?subclass'],
])('%s asks for what no backend knows: refused, and fails its test', async (path, told) => {
  const server = await createSandbox();
  // Parameters are checked before access, so a client without a session gets this refusal and not
  // a 401.
  const { status } = await createClient(await server.listen()).call(`GET ${path}`);
  // Closed before the expectations, so that a failing one leaves no server listening.
  await server.close();
  expect(status).toBe(400);
  expect(server.requireAllAnswered).toThrow(told);
});

test('the feed and the loyalty points follow what a customer has done', async () => {
  const read = async (username: string) => {
    const client = await sandbox.connectAs(username);
    const get = async (path: string) => (await client.call(`GET ${path}`)).result;
    return {
      firstAction: (await get('/glint')).glint.cards[0].card_content.ctas[0].id,
      hasPoints: (await get('/loyalty/v1/user-status')).tierPoints > 0,
    };
  };
  // The two customers differ in their seeds alone: nothing is done between signing in and reading.
  expect(await read('demo')).toEqual({
    firstAction: 'asset_details',
    hasPoints: true,
  });
  expect(await read('empty')).toEqual({
    firstAction: 'deposit',
    hasPoints: false,
  });
});

test('price alerts are found by their pair and come in pages', async () => {
  const client = await sandbox.connectAs();
  const page = async (offset?: number) => {
    // With a limit of 1, each page holds a single alert, and next_offset is the offset to ask for
    // next.
    const query = { market_pair_name: 'BTC/USD', limit: 1, offset };
    return (await client.call('GET /markets/alerts', { query })).result;
  };
  expect(await page()).toMatchObject({ items: [{ id: 'alert-1' }], next_offset: 1 });
  // After the second alert the next offset is 0 rather than 2, which ends the paging.
  expect(await page(1)).toMatchObject({ items: [{ id: 'alert-2' }], next_offset: 0 });
});

test('an invitation is found without a session, however its code is written', async () => {
  // A client from connect has neither cookie nor token. The code is sent in mixed case and comes
  // back in lower case.
  const { result } = await sandbox.connect().call('GET /referrals/plans/Demo-INVITES');
  expect(result.code).toBe('demo-invites');
});

test('the status page and the content service are served on the same origin', async () => {
  const { origin } = sandbox.connect();
  // Plain fetch, because a client's call would put /api/internal before these paths.
  const read = async (path: string) => (await fetch(origin + path)).json();
  const body = JSON.stringify({ app: 'under_maintenance' });
  const headers = { 'content-type': 'application/json' };
  await fetch(`${origin}/sandbox/status`, { method: 'PUT', headers, body });
  expect(await read('/api/v2/components.json')).toHaveProperty('components.0', {
    id: 'app',
    name: 'Vorlan App',
    status: 'under_maintenance',
  });
  expect(await read('/api/cms/data?include=content')).toHaveProperty('content');
  // Of the answered routes, the health route alone takes HEAD. The answer has no body, so it can't
  // go through a client, which parses each answer as JSON.
  expect(await fetch(`${origin}/api/internal/meta/health`, { method: 'HEAD' })).toHaveProperty(
    'status',
    200,
  );
});

test('a customer is served only with a session, a CSRF token and accounts of their own', async () => {
  const client = await sandbox.connectAs();
  const { result: settings } = await client.call('GET /account/settings');
  const other = await sandbox.connectAs('empty');
  // The calls run one after another while the array is built, before anything is compared. The bad
  // token replaces the client's own, since a call's headers are merged last. The last case asks as
  // "empty" for the account of "demo".
  const cases = [
    [await sandbox.connect().call('GET /account/settings'), 401, 'Invalid session'],
    [
      await client.call('PUT /preferences', { body: {}, headers: { 'x-csrf-token': 'x' } }),
      403,
      'Invalid CSRF token',
    ],
    [await client.call('POST /session/activity'), 403, 'Invalid CSRF context'],
    [
      await other.call('GET /portfolio/detail', { query: { account_id: settings.account_id } }),
      403,
      'Permission denied',
    ],
  ] as const;
  for (const [answer, status, type] of cases) {
    expect(answer).toMatchObject({ status, errors: [{ type }] });
  }
  // Signing out comes after the cases, two of which need this client's session.
  await client.call('DELETE /session');
  expect((await client.call('GET /account/settings')).status).toBe(401);
});

test('faults hit the calls that they name', async () => {
  const client = await sandbox.connectAs();
  const fault = (body: object) => client.call('POST /sandbox/faults', { body });
  const ask = () => client.call('GET /markets/BTCUSD/ticker');

  // A fault may name the route with its placeholder or, as further down, with the pair filled in.
  // With times: 1 it is used up by the first call, so the second gets its 200.
  await fault({ route: 'GET /markets/{pair}/ticker', status: 500, times: 1 });
  expect((await ask()).status).toBe(500);
  expect((await ask()).status).toBe(200);
  // Without a status, a fault that lists errors answers with 400.
  await fault({ route: 'GET /markets/BTCUSD/ticker', errors: [{ type: 'User Locked' }], times: 1 });
  expect(await ask()).toMatchObject({ status: 400, errors: [{ type: 'User Locked' }] });
  await fault({ route: 'GET /markets/BTCUSD/ticker', drop: true, times: 1 });
  await expect(ask()).rejects.toThrow();
  // This fault names no route, but "sessions", and has no count. A customer who is signed in then
  // gets a 401.
  await fault({ route: 'sessions', drop: true });
  expect((await client.call('GET /account/settings')).status).toBe(401);
});

test.each([
  ['drop', []],
  ['loseAnswer', ['global.language']],
])('the fault "%s" cuts the connection, and leaves %j stored', async (kind, stored) => {
  const client = await sandbox.connectAs();
  await sandbox.fault({ route: 'PUT /preferences', [kind]: true, times: 1 });
  const body = { 'global.language': 'de' };
  // The words with which Node's fetch rejects when no response arrives, so both faults look alike
  // to the caller. What was stored tells them apart.
  await expect(client.call('PUT /preferences', { body })).rejects.toThrow('fetch failed');
  const { result } = await client.call('GET /preferences', { query: { keys: Object.keys(body) } });
  expect(Object.keys(result)).toEqual(stored);
  // A dropped call counts as well, though its handler stored nothing. Exactly 1 also shows that
  // nothing sent the change again.
  expect(await sandbox.calls('PUT /preferences')).toBe(1);
});

test('preferences are stored, found by pattern and forgotten by a reset', async () => {
  const client = await sandbox.connectAs();
  const read = async (keys: string[]) =>
    Object.keys((await client.call('GET /preferences', { query: { keys } })).result);

  await client.call('PUT /preferences', { body: { 'global.language': 'de', 'pro.web.a': 1 } });
  // The first pattern finds the display currency, which this test never wrote. The second would
  // find global.language, but the name after "!" takes it out.
  expect(await read(['global.d*', 'global.l*', '!global.language'])).toEqual([
    'global.display_currency',
  ]);
  expect(await read(['pro.*', 'user_lifecycle'])).toEqual(['pro.web.a', 'user_lifecycle']);
  await client.call('PUT /sandbox/flags', { body: { flags: { isNew: true } } });
  expect(await client.call('GET /sandbox/flags')).toMatchObject({ flags: { isNew: true } });

  await client.call('POST /sandbox/reset');
  // Gives the read below a session that began after the reset.
  await client.signIn();
  expect(await read(['pro.*'])).toEqual([]);
  expect(await client.call('GET /sandbox/flags')).toMatchObject({ flags: {}, experiments: {} });
});
