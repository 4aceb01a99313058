import { type RecordedEvent, SOCKET_METHOD, type SocketRecording } from '../types';
import { isAccountNews, isHeartbeat, readSocketMessage } from '../utils/socketMessages';

interface SocketRecorder {
  /** Which connection to this address it is, from 1. */
  countConnection: (url: string) => number;
  /** Called once for each connection, as it ends. */
  store: (url: string, call: number, startedAt: Date, recording: SocketRecording) => void;
  /** The latest request that may have changed something. */
  getLastChange: () => RecordedEvent['after'];
  /** What ends the recording of a connection that is still open. */
  addStopFunction: (stop: () => void) => void;
}

function recordSocket(socket: WebSocket, url: string, recorder: SocketRecorder): void {
  const startedAt = new Date();
  const call = recorder.countConnection(url);
  const events: RecordedEvent[] = [];
  const heartbeats: number[] = [];
  let notedChange = recorder.getLastChange();
  let isOver = false;

  const add = (event: Omit<RecordedEvent, 'time'>) => {
    if (!isOver) events.push({ ...event, time: Date.now() - startedAt.getTime() });
  };
  const finish = () => {
    if (isOver) return;
    isOver = true;
    const [first = 0, second = first] = heartbeats;
    recorder.store(url, call, startedAt, { events, heartbeatInterval: second - first });
  };

  socket.addEventListener('open', () => add({ type: 'open' }));
  socket.addEventListener('message', ({ data }) => {
    if (typeof data !== 'string') return;
    const message = readSocketMessage(data);
    if (isHeartbeat(message)) heartbeats.push(Date.now());
    const change = recorder.getLastChange();
    const isCaused = change !== notedChange && isAccountNews(message);
    add({ type: 'message', data, ...(isCaused && { after: change }) });
    if (isCaused) notedChange = change;
  });
  socket.addEventListener('error', () => add({ type: 'error' }));
  socket.addEventListener('close', ({ code, reason }) => {
    add({ type: 'close', code, reason });
    finish();
  });
  // In the replay the app closes it by itself, so that end is no event.
  const close = socket.close.bind(socket);
  socket.close = (...details) => {
    finish();
    close(...details);
  };
  recorder.addStopFunction(finish);
}

/** Every connection that the app opens from now on is recorded. Returns what ends that. */
export function recordSockets(recorder: SocketRecorder): () => void {
  const Platform = globalThis.WebSocket;
  globalThis.WebSocket = new Proxy(Platform, {
    construct(_target, details) {
      const socket: WebSocket = Reflect.construct(Platform, details);
      recordSocket(socket, String(details[0]), recorder);
      return socket;
    },
  });
  return () => {
    globalThis.WebSocket = Platform;
  };
}

export const SOCKET_ANSWER = { status: 101, statusText: 'Switching Protocols', headers: {} };
export const toSocketRequest = (url: string) => ({ method: SOCKET_METHOD, url, body: '' });
