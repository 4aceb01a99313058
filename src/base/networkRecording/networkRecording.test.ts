/*
 * Records a run against a fake backend, then replays it and checks that the app gets the same
 * answers without that backend. The fetch put in place before each test splits the traffic: calls
 * to the store go to a local sandbox that keeps the documents, the others to the `backend` mock.
 * The recorder and the replay work on top of that fetch, so a test first starts in record mode,
 * stops to let the uploads finish, and then starts in replay mode under the same names.
 */
import { runSandbox } from '../../../testing/runSandbox';
import { loadNetworkRecord, PIECE_LENGTH, storeNetworkRecord } from './recordingStore';
import { setupMaestroNetworkUtils, stopMaestroNetworkUtils } from './setup';
import type { NetworkRecord } from './types';

const sandbox = runSandbox();

const API = 'https://api.test/api/internal';
const STORE = 'https://firestore.googleapis.com';
const run = { projectId: 'p', applicationName: 'a', sessionId: 's', recordingName: 'r' };

const realFetch = globalThis.fetch;
const realSocket = globalThis.WebSocket;
/** The backend of the recorded road. */
const backend = jest.fn<Promise<Response>, [url: string, options?: RequestInit]>();
/**
 * Document ids in the order of their upload. The array is emptied in place before each test.
 */
const posted: string[] = [];
let latestPosted: unknown;

class Socket extends EventTarget {
  /**
   * The code under test wraps the constructor, so this is how a test reaches the socket behind the
   * wrapper and speaks as the server.
   */
  static latest: Socket;
  close() {}
  constructor() {
    super();
    Socket.latest = this;
  }
  receive(message: object) {
    this.dispatchEvent(new MessageEvent('message', { data: JSON.stringify(message) }));
  }
}

beforeEach(async () => {
  await sandbox.reset();
  posted.length = 0;
  backend.mockReset();
  globalThis.WebSocket = Socket as unknown as typeof WebSocket;
  globalThis.fetch = async (input, options) => {
    const url = String(input);
    if (!url.startsWith(STORE)) return backend(url, options);
    if (options?.method === 'POST') {
      // Noted before the store answers, so an upload that it refuses counts as well.
      posted.push(new URL(url).searchParams.get('documentId') ?? '');
      latestPosted = options.body;
    }
    return realFetch(url.replace(STORE, location.origin), options);
  };
});
afterEach(async () => {
  // Must come before the lines below: the stop puts back the fetch that it found, which is the
  // splitting one, and would undo the return to the real one.
  await stopMaestroNetworkUtils();
  globalThis.fetch = realFetch;
  globalThis.WebSocket = realSocket;
  globalThis.launchArguments = undefined;
});

/**
 * What `further` holds wins over the defaults, so a test can also blank one of them, such as the
 * name.
 */
const start = (mode: string, further = {}) => {
  globalThis.launchArguments = {
    MAESTRO_NETWORK_MODE: mode,
    MAESTRO_REPLAY_SESSION_ID: 7,
    MAESTRO_TEST_NAME: 'first order',
    ...further,
  };
  setupMaestroNetworkUtils();
};

const createRecord = (body: string): NetworkRecord => ({
  request: { method: 'GET', url: API, headers: {}, body: '', timestamp: '' },
  response: { status: 200, statusText: 'OK', headers: {}, body, timestamp: '' },
});

// An empty body still makes one document, and exactly 800,000 characters still fit into one. A
// single character more makes a second, and only then is `totalChunks` written.
test.each([
  [0, ['key']],
  [PIECE_LENGTH, ['key']],
  [PIECE_LENGTH + 1, ['key', 'key.2']],
])('a body of %s characters is stored whole or in pieces, and comes back', async (length, keys) => {
  const record = createRecord('x'.repeat(length));
  await storeNetworkRecord(run, 'key', record);
  expect(posted).toEqual(keys);
  const loaded = await loadNetworkRecord(run, 'key');
  expect(loaded?.response.body).toHaveLength(length);
  expect(loaded?.response.totalChunks).toBe(keys.length > 1 ? 2 : undefined);
});

test('what cannot be stored or loaded says why', async () => {
  const { response } = createRecord('first');
  // Claims to be piece 1 of 2, though its five characters are stored as one document. Loading it
  // therefore asks for `half.2`, which nobody stored.
  const half = { ...createRecord(''), response: { ...response, chunk: 1, totalChunks: 2 } };
  await storeNetworkRecord(run, 'half', half);
  const broken = await loadNetworkRecord(run, 'half');
  expect(broken).toMatchObject({
    request: { url: 'a/s-android/r/half' },
    response: { status: 502 },
  });
  expect(JSON.parse(broken?.response.body ?? '')).toEqual({
    error: 'Failed to load recording',
    code: 'REPLAY_LOAD_ERROR',
    details: 'Missing chunk 2 for request key "half"',
  });

  expect(await loadNetworkRecord(run, 'none')).toBeUndefined();
  // The key is already taken by the upload above, and the store creates documents but doesn't
  // overwrite them.
  await expect(storeNetworkRecord(run, 'half', half)).rejects.toThrow(
    /^Failed to set document: 409 Conflict\. Response: .*ALREADY_EXISTS/,
  );
  // A missing name rejects, unlike the missing piece above, which came back as a 502 answer.
  await expect(loadNetworkRecord({ ...run, projectId: '' }, 'half')).rejects.toThrow(
    'Project ID not initialized',
  );
  await expect(storeNetworkRecord({ projectId: 'p' }, 'half', half)).rejects.toThrow(
    'Application name not initialized',
  );
});

test('a road is replayed with the answers in their order, and without the backend', async () => {
  // Gives each answer its own number, so that a replay in the wrong order would show.
  let balance = 0;
  backend.mockImplementation(async (url, options) => {
    // A `Response` with status 204 must have a null body; even an empty string would throw.
    if (options?.method === 'POST') return new Response(null, { status: 204 });
    balance += 1;
    return new Response(`${url} ${balance}`, { headers: { 'x-trace-id': 't' } });
  });
  const read = async () => (await fetch(`${API}/balance`)).text();

  const platformFetch = globalThis.fetch;
  start('record');
  expect([await read(), await read()]).toEqual([`${API}/balance 1`, `${API}/balance 2`]);
  await fetch(`${API}/orders`, { method: 'POST', body: '{}' });
  await fetch('http://localhost/events');
  await stopMaestroNetworkUtils();
  expect(globalThis.fetch).toBe(platformFetch);
  // Two balances and one order. The call to localhost leaves no document.
  expect(posted).toHaveLength(3);

  backend.mockReset();
  start('replay');
  // Two answers were recorded and three are asked for: the third call gets the last one again.
  expect(await Promise.all([read(), read(), read()])).toEqual(
    [1, 2, 2].map((count) => `${API}/balance ${count}`),
  );
  const answer = await fetch(`${API}/balance`);
  expect([answer.url, answer.headers.get('x-trace-id')]).toEqual([`${API}/balance`, 't']);
  expect((await fetch(`${API}/orders`, { method: 'POST', body: '{}' })).status).toBe(204);
  expect((await fetch(`${API}/unknown`)).status).toBe(404);

  // Each run counts from the start, unless it goes on after a restart of the app.
  start('replay');
  expect(await read()).toBe(`${API}/balance 1`);
  // One balance was read since the last start, so with the counts loaded the next read is the
  // second call. The start after it loads nothing and is back at the first.
  start('replay', { MAESTRO_LOAD_CALL_COUNTS: 'yes' });
  expect(await read()).toBe(`${API}/balance 2`);
  start('replay');
  expect(await read()).toBe(`${API}/balance 1`);
  expect(backend).not.toHaveBeenCalled();
});

test('answers belong to the requests in their order, whatever failed, came late or differs in time', async () => {
  const answers: (() => void)[] = [];
  // Holds for the first request only. It never reaches the implementation below, so `answers[0]`
  // belongs to the request of day 2.
  backend.mockRejectedValueOnce(new TypeError('offline'));
  backend.mockImplementation(
    (url) => new Promise((resolve) => answers.push(() => resolve(new Response(url.slice(-1))))),
  );
  const read = async (day: number) => (await fetch(`${API}/chart?from=2026-01-0${day}`)).text();

  start('record');
  await expect(read(1)).rejects.toThrow('offline');
  const [second, third, late] = [read(2), read(3), read(4)];
  // Day 3 is answered before day 2, so numbering by arrival would swap the two in the replay.
  answers[1]?.();
  await third;
  answers[0]?.();
  await second;
  // Not awaited yet, since the answer to day 4 has to arrive while the stop is under way. The app
  // still receives it, but it isn't stored.
  const stopped = stopMaestroNetworkUtils();
  answers[2]?.();
  expect(await late).toBe('4');
  await stopped;
  expect(posted).toHaveLength(2);

  start('replay');
  // Call 1 failed and call 4 came too late, so only calls 2 and 3 have records. Call 1 takes the
  // next one, '2', and call 4 the last one before it, '3'. The dates differ from the recorded ones
  // and still match.
  expect(await Promise.all([5, 6, 7, 8].map(read))).toEqual(['2', '2', '3', '3']);
});

// One body is JSON and one a form, as each is masked in its own way. The name has to survive,
// which shows that the body wasn't simply dropped.
test.each([
  JSON.stringify({ user: { name: 'ann', password: 'hunter2' } }),
  'password=hunter2&name=ann',
])('the password in %s is not stored', async (body) => {
  backend.mockImplementation(async () => new Response('{}'));
  start('record');
  await fetch(`${API}/login`, { method: 'POST', body });
  await stopMaestroNetworkUtils();
  expect(latestPosted).toContain('ann');
  expect(latestPosted).not.toContain('hunter2');
});

test('a socket is replayed, and news of the account wait for the order that caused them', async () => {
  backend.mockImplementation(async () => new Response('{}'));
  const order = () => fetch(`${API}/orders?id=1`, { method: 'POST' });
  const ticker = { channel: 'ticker', type: 'update', data: [{ symbol: 'BTC/USD', last: 1 }] };
  const balances = { channel: 'balances', type: 'update', data: [{ asset: 'BTC' }] };

  start('record');
  new WebSocket('wss://api.test/socket');
  // The fake never connects by itself, so the test sends the event.
  Socket.latest.dispatchEvent(new Event('open'));
  Socket.latest.receive(ticker);
  // Has to lie between the two messages: it makes the balances the first account news after a
  // change, which ties them to this order.
  await order();
  Socket.latest.receive(balances);
  await stopMaestroNetworkUtils();
  expect(globalThis.WebSocket).toBe(Socket);

  start('replay');
  const received: unknown[] = [];
  const socket = new WebSocket('wss://api.test/socket');
  socket.onmessage = ({ data }) => received.push(JSON.parse(data));
  const settle = () => new Promise((resolve) => setTimeout(resolve, 300));
  await settle();
  expect(socket.readyState).toBe(WebSocket.OPEN);
  // The balances are held back, however long the wait, because the replayed app hasn't sent the
  // order yet.
  expect(received).toEqual([ticker]);
  await order();
  await settle();
  expect(received).toEqual([ticker, balances]);
  socket.close();
});

test('a start without a mode changes nothing, and one without a name is refused', () => {
  const { fetch } = globalThis;
  setupMaestroNetworkUtils();
  expect(globalThis.fetch).toBe(fetch);
  // The blank name is refused by an error at the start, before any request could be recorded or
  // replayed under it.
  expect(() => start('replay', { MAESTRO_TEST_NAME: '' })).toThrow('MAESTRO_TEST_NAME is missing');
  expect(() => start('both')).toThrow('Unknown network mode "both"');
});
