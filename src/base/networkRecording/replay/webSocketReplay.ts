/*
 * Puts a class in the place of the global WebSocket that plays recorded connections back. A new
 * socket looks its recording up, then takes one event at a time: wait for the recorded gap, if
 * need be for the request that caused it, tell the listeners, go on to the next. After the last
 * event, heartbeats and tickers go on at fixed intervals until the socket is closed. Where no
 * recording is found, the socket just opens and sends heartbeats. The settings and the first
 * lookup of each address are shared by the sockets between setup and teardown.
 */
import {
  type NetworkRecord,
  type RecordedEvent,
  SOCKET_METHOD,
  type SocketRecording,
} from '../types';
import { type CallCounts, countCall } from '../utils/callCounts';
import type { waitForRestMatch } from '../utils/restMatches';
import {
  getSubscribedKeys,
  HEARTBEAT_DATA,
  readSocketMessage,
  splitByKey,
} from '../utils/socketMessages';

const HEARTBEAT_MS = 5000;
const TICKER_REPETITION_MS = 3000;
const DEFER_TIMEOUT_MS = 30_000;
/**
 * Keeps the divisor above zero: a speed of 0 plays a hundred times slower instead of waiting
 * forever.
 */
const SLOWEST = 0.01;

export interface ReplayFilters {
  /** Twice as fast with 2. */
  replaySpeed?: number;
  /** How long an event waits for the request that once caused it. */
  deferTimeoutMs?: number;
}

interface Replay {
  findMatchingRecord: (
    url: string,
    method: string,
    body: string,
  ) => Promise<NetworkRecord | undefined>;
  replayFilters: ReplayFilters;
  callCounts: CallCounts;
  waitForRestMatch: typeof waitForRestMatch;
}

type EventType = RecordedEvent['type'];
type Lookup = Promise<SocketRecording | undefined>;

export class WebSocketEvent {
  readonly isTrusted = true;

  constructor(
    readonly type: EventType,
    fields: { data?: string; code?: number; reason?: string } = {},
  ) {
    // Copies just the given fields, so a message event has data and no code.
    Object.assign(this, fields);
  }
}

type Listener = ((event: WebSocketEvent) => void) | { handleEvent(event: WebSocketEvent): void };
type Handler = ((event: WebSocketEvent) => void) | null;

/** By address: what the first socket there has found. */
const firstLookups = new Map<string, Lookup>();

let replay: Replay | undefined;
/**
 * Set only between setup and teardown; holds the class that the teardown puts back.
 */
let platformClass: typeof WebSocket | undefined;

async function lookUp({ findMatchingRecord }: Replay, url: string): Lookup {
  const record = await findMatchingRecord(url, SOCKET_METHOD, '');
  return record && JSON.parse(record.response.body);
}

/** Plays the recording of its address, with the recorded spacing in time. */
class ReplayedWebSocket {
  static readonly CONNECTING = 0;
  static readonly OPEN = 1;
  static readonly CLOSING = 2;
  static readonly CLOSED = 3;

  /**
   * Repeated on the instance because a platform socket has them in both places, and code may
   * compare readyState with either.
   */
  readonly CONNECTING = 0;
  readonly OPEN = 1;
  readonly CLOSING = 2;
  readonly CLOSED = 3;

  readyState: number = ReplayedWebSocket.CONNECTING;
  onopen: Handler = null;
  onmessage: Handler = null;
  onerror: Handler = null;
  onclose: Handler = null;

  readonly url: string;
  readonly protocol = '';
  readonly extensions = '';
  readonly bufferedAmount = 0;
  binaryType = 'blob';

  private readonly listeners = new Map<EventType, Set<Listener>>();
  /**
   * The latest message part for each key, for late subscribers and for the repetition after the
   * recording.
   */
  private readonly lastData = new Map<string, string>();
  /**
   * Holds timeouts and intervals alike, so that close() can stop both.
   */
  private readonly timers = new Set<ReturnType<typeof setInterval>>();
  private events: readonly RecordedEvent[] = [];
  /**
   * The index of the event that is played next.
   */
  private position = 0;
  private heartbeatInterval = 0;
  private isClosed = false;

  constructor(url: string | URL) {
    this.url = String(url);
    // A socket whose recording is damaged stays as it is.
    if (replay) this.start(replay).catch(() => {});
  }

  addEventListener(type: EventType, listener: Listener): void {
    // A set, so a listener that is added twice is still called once, as on the platform.
    this.listeners.set(type, (this.listeners.get(type) ?? new Set()).add(listener));
  }

  removeEventListener(type: EventType, listener: Listener): void {
    this.listeners.get(type)?.delete(listener);
  }

  dispatchEvent(event: WebSocketEvent): boolean {
    const { type } = event;
    // The listeners are copied before the first call, so one that adds or removes others doesn't
    // change who hears this event.
    const calls = [
      () => this[`on${type}`]?.(event),
      ...[...(this.listeners.get(type) ?? [])].map((listener) => () => {
        if (typeof listener === 'function') listener(event);
        else listener.handleEvent(event);
      }),
    ];
    for (const call of calls) {
      try {
        call();
      } catch {
        // One listener's failure is none of the next one's.
      }
    }
    return true;
  }

  /** Who subscribes later than in the recording still gets what was told by then. */
  send(text: string): void {
    const message = readSocketMessage(text);
    const answers =
      message.method === 'ping'
        ? [JSON.stringify({ method: 'pong' })]
        : getSubscribedKeys(message).flatMap((key) => this.lastData.get(key) ?? []);
    // Sent by a timer so that send() returns before the answer arrives, and so that closing the
    // socket still cancels it.
    for (const data of answers) this.after(0, () => this.emitMessage(data));
  }

  /**
   * Sends no event of its own; a recorded closing calls this first and then tells the listeners.
   */
  close(): void {
    this.isClosed = true;
    this.readyState = ReplayedWebSocket.CLOSED;
    for (const timer of this.timers) clearInterval(timer);
    this.timers.clear();
  }

  private async start(replay: Replay): Promise<void> {
    const { url } = this;
    // Must come before the lookup, which in a replay run asks for the latest number counted for
    // this address.
    countCall(replay.callCounts, SOCKET_METHOD, url);
    const lookup = lookUp(replay, url);
    // Read before it is set, so the first socket finds nothing here and doesn't fall back on its
    // own lookup.
    const firstLookup = firstLookups.get(url);
    if (!firstLookup) firstLookups.set(url, lookup);
    let recording = await lookup;
    // Checked after each await: timers set after close() would be cleared by nobody.
    if (this.isClosed) return;
    // A reconnection beyond the recorded ones plays what the first socket at this address found.
    if (!recording && firstLookup) recording = await firstLookup;
    if (this.isClosed) return;
    if (recording) {
      this.events = [...recording.events];
      this.heartbeatInterval = recording.heartbeatInterval;
      this.playNext(replay);
      return;
    }
    this.readyState = ReplayedWebSocket.OPEN;
    this.after(0, () => {
      this.dispatchEvent(new WebSocketEvent('open'));
      this.every(HEARTBEAT_MS, () => this.emitMessage(HEARTBEAT_DATA));
    });
  }

  /**
   * The next timer is set only when the current event is done, so an event that is held back
   * delays the later ones and the order stays.
   */
  private playNext(replay: Replay): void {
    if (this.isClosed) return;
    const event = this.events[this.position];
    if (!event) {
      this.goOnAfterRecording();
      return;
    }
    const { replaySpeed = 1 } = replay.replayFilters;
    // The first event has no predecessor and is compared with itself, so it comes without delay
    // whatever its time.
    const previousTime = this.events[this.position - 1]?.time ?? event.time;
    const delay = (event.time - previousTime) / Math.max(SLOWEST, replaySpeed);
    this.position += 1;
    this.after(Math.max(0, Math.round(delay)), async () => {
      // An event that fails is skipped, and the rest of the recording still plays.
      await this.emitRecorded(event, replay).catch(() => {});
      this.playNext(replay);
    });
  }

  private async emitRecorded({ type, after, ...event }: RecordedEvent, replay: Replay) {
    if (after) await this.waitForCause(after, replay);
    if (this.isClosed) return;
    const { data, code, reason } = event;
    if (type === 'message' && data !== undefined) {
      // A message about several keys is told whole but remembered in parts, so a subscriber to one
      // key gets only that part.
      for (const [key, part] of splitByKey(readSocketMessage(data))) this.lastData.set(key, part);
      this.emitMessage(data);
      return;
    }
    if (type === 'open') this.readyState = ReplayedWebSocket.OPEN;
    // Clears the timers and marks the socket as closed, so playNext stops here even if further
    // events were recorded.
    if (type === 'close') this.close();
    this.dispatchEvent(new WebSocketEvent(type, { code, reason }));
  }

  /** For a while only: in this run, the request may never come. */
  private async waitForCause(
    { url, method }: NonNullable<RecordedEvent['after']>,
    { replayFilters: { deferTimeoutMs = DEFER_TIMEOUT_MS }, waitForRestMatch }: Replay,
  ): Promise<void> {
    // This timer is not among the socket's own, so close() doesn't end the wait; the caller checks
    // isClosed afterwards.
    const abort = new AbortController();
    const timer = setTimeout(() => abort.abort(), deferTimeoutMs);
    await waitForRestMatch(url, method, abort.signal).catch(() => {});
    clearTimeout(timer);
  }

  /** So that prices stay on the screen, and the app sees that the other side is there. */
  private goOnAfterRecording(): void {
    if (this.heartbeatInterval > 0) {
      this.every(this.heartbeatInterval, () => this.emitMessage(HEARTBEAT_DATA));
    }
    if (this.lastData.size === 0) return;
    this.every(TICKER_REPETITION_MS, () => {
      for (const [key, data] of this.lastData)
        if (key.startsWith('ticker:')) this.emitMessage(data);
    });
  }

  private emitMessage(data: string): void {
    this.dispatchEvent(new WebSocketEvent('message', { data }));
  }

  private after(ms: number, work: () => void): void {
    const timer = setTimeout(() => {
      // A timer that has fired is dropped, so the set holds only what is still to be cancelled.
      this.timers.delete(timer);
      work();
    }, ms);
    this.timers.add(timer);
  }

  private every(ms: number, work: () => void): void {
    this.timers.add(setInterval(work, ms));
  }
}

/** Until the teardown, every new connection is a replayed one. */
export function setupWebSocketReplaying(settings: Replay): void {
  replay = settings;
  firstLookups.clear();
  // A second setup without a teardown finds the replaying class in the global; the first value is
  // kept so that the platform's isn't lost.
  platformClass ??= globalThis.WebSocket;
  globalThis.WebSocket = ReplayedWebSocket as unknown as typeof WebSocket;
}

/** Sockets that are open stay so until the app closes them. */
export function teardownWebSocketReplaying(): void {
  if (platformClass) globalThis.WebSocket = platformClass;
  platformClass = undefined;
  replay = undefined;
  firstLookups.clear();
}
