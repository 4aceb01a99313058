/** @jest-environment node */
import type { RecordedEvent, SocketRecording } from '../types';
import { waitForRestMatch } from '../utils/restMatches';
import { HEARTBEAT_DATA } from '../utils/socketMessages';
import {
  type ReplayFilters,
  setupWebSocketReplaying,
  teardownWebSocketReplaying,
} from './webSocketReplay';

const URL = 'wss://api.test/socket';
/**
 * The body is left out here, since open() puts the recording of each test there.
 */
const answer = { status: 101, statusText: '', headers: {}, timestamp: '' };
const request = { method: 'WS', url: URL, headers: {}, body: '', timestamp: '' };

const message = (time: number, data: object): RecordedEvent => ({
  type: 'message',
  time,
  data: JSON.stringify(data),
});
/**
 * The data repeats the event's own time, which makes each message tell which one it is.
 */
const count = (time: number) => message(time, { time });
const ticker = (symbol: string) => ({ channel: 'ticker', type: 'update', data: [{ symbol }] });

beforeEach(() => jest.useFakeTimers());
// The teardown comes first, so that the next test finds the platform's own class in place again.
afterEach(() => {
  teardownWebSocketReplaying();
  jest.useRealTimers();
});

/** Opens a socket, and notes what it is told and after how long, in steps of 5 ms. */
function open(events?: RecordedEvent[], replayFilters: ReplayFilters = {}) {
  // With an interval of 0 no heartbeats follow the recording, so they don't mix with the events
  // under test.
  const recording: SocketRecording = { events: events ?? [], heartbeatInterval: 0 };
  const findMatchingRecord = jest.fn(async () =>
    events ? { request, response: { ...answer, body: JSON.stringify(recording) } } : undefined,
  );
  const callCounts = new Map<string, number>();
  setupWebSocketReplaying({ findMatchingRecord, replayFilters, callCounts, waitForRestMatch });
  const startedAt = Date.now();
  const told: [afterMs: number, what: string][] = [];
  // Listeners added right after this miss nothing: the constructor only begins the lookup, and
  // events wait for its promise.
  const socket = new WebSocket(URL);
  for (const type of ['open', 'message', 'close'] as const) {
    socket.addEventListener(type, (event) => {
      // Only messages carry data; an opening or a closing is noted by its type.
      const { data = type } = event as MessageEvent;
      // A timer that another one sets takes at least a millisecond.
      told.push([Math.floor((Date.now() - startedAt) / 5) * 5, data]);
    });
  }
  return { socket, told, callCounts };
}

// At speed 2 the gaps of 1000 and 500 ms become 500 and 250, hence 750 for the last. Speed 0 is
// raised to 0.01, which makes them 100,000 and 50,000.
test.each([
  [1, [0, 1000, 1500]],
  [2, [0, 500, 750]],
  [0, [0, 100_000, 150_000]],
])('at the speed %s, events come after %j ms', async (replaySpeed, times) => {
  const { told } = open([count(0), count(1000), count(1500)], { replaySpeed });
  await jest.advanceTimersByTimeAsync(200_000);
  expect(told.map(([afterMs]) => afterMs)).toEqual(times);
});

// The gaps are 0, -600 and 100 ms, and the negative one counts as 0.
test('events whose times go backwards come at once', async () => {
  const { told } = open([count(1000), count(400), count(500)]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(told.map(([afterMs]) => afterMs)).toEqual([0, 0, 100]);
});

// Closing adds no entry: close() stops the heartbeats without sending a close event, so the
// opening and two heartbeats remain.
test('without a recording, the socket opens and shows that it is there until it is closed', async () => {
  const { socket, told, callCounts } = open();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toEqual([
    [0, 'open'],
    [5000, HEARTBEAT_DATA],
    [10_000, HEARTBEAT_DATA],
  ]);
  expect([...callCounts]).toEqual([[`WS:${URL}`, 1]]);
  socket.close();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toHaveLength(3);
});

test('a socket that is closed before its recording is found tells nothing', async () => {
  const { socket, told } = open([count(0)]);
  socket.close();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toEqual([]);
});

// The first message names two symbols and is told whole, but repeated in two parts. The slice
// skips both recorded messages, and 3100 ms leave time for one round only.
test('after the recording, only tickers are repeated', async () => {
  const balances = { channel: 'balances', type: 'snapshot', data: [{ asset: 'BTC' }] };
  const both = { ...ticker('BTC/USD'), data: [{ symbol: 'BTC/USD' }, { symbol: 'ETH/USD' }] };
  const { told } = open([message(0, both), message(0, balances)]);
  await jest.advanceTimersByTimeAsync(3100);
  expect(told.slice(2)).toEqual([
    [3000, JSON.stringify(ticker('BTC/USD'))],
    [3000, JSON.stringify(ticker('ETH/USD'))],
  ]);
});

// The event at 60,000 ms keeps the recording from ending, so no repetition mixes in. ETH/USD was
// never told, so subscribing to it brings nothing.
test('a late subscription gets what was told before, and a ping its answer', async () => {
  const { socket, told } = open([message(0, ticker('BTC/USD')), count(60_000)]);
  await jest.advanceTimersByTimeAsync(100);
  const params = { channel: 'ticker', symbol: ['BTC/USD', 'ETH/USD'] };
  socket.send(JSON.stringify({ method: 'subscribe', params }));
  socket.send(JSON.stringify({ method: 'ping' }));
  await jest.advanceTimersByTimeAsync(0);
  expect(told.slice(1)).toEqual([
    [100, JSON.stringify(ticker('BTC/USD'))],
    [100, JSON.stringify({ method: 'pong' })],
  ]);
});

// The second event follows 10 ms after the first was told, not 10 ms after it was due, hence 2010.
test('an event whose cause never comes is held for a while only', async () => {
  const after = { method: 'POST', url: 'https://api.test/orders' };
  const { told } = open([{ ...count(0), after }, count(10)], { deferTimeoutMs: 2000 });
  await jest.advanceTimersByTimeAsync(5000);
  expect(told.map(([afterMs]) => afterMs)).toEqual([2000, 2010]);
});

test('a listener that fails keeps nothing from the others', async () => {
  const { socket, told } = open([
    { type: 'open', time: 0 },
    { type: 'close', time: 5, code: 1006 },
  ]);
  const handleEvent = jest.fn();
  socket.onopen = () => {
    throw new Error('Broken');
  };
  // An object with a handleEvent method must work as a listener just as a function does.
  socket.addEventListener('close', { handleEvent });
  await jest.advanceTimersByTimeAsync(10);
  expect(told).toEqual([
    [0, 'open'],
    [5, 'close'],
  ]);
  expect(handleEvent).toHaveBeenCalledWith({ isTrusted: true, type: 'close', code: 1006 });
  // The constant comes from the replaying class, which stands in the global's place until the
  // teardown.
  expect(socket.readyState).toBe(WebSocket.CLOSED);
});
