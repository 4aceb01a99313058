import { BehaviorSubject } from 'rxjs';
import { FakeSocket } from '../../../../testing/FakeSocket';
import { FuturesHealth } from '../futures/FuturesHealth';
import { WebSocketVersion } from './messages';
import { WebSocketService } from './WebSocketService';

jest.useFakeTimers();
jest.spyOn(Math, 'random').mockReturnValue(1);

let sockets: FakeSocket[];
let service: WebSocketService;
FakeSocket.install((socket) => sockets.push(socket));

beforeEach(() => {
  sockets = [];
  service = new WebSocketService('ws://test', WebSocketVersion.V2, 'test');
});
afterEach(() => service.close());

/** How long it takes until a lost connection is tried anew. */
function waitAfterCut(): number {
  const start = Date.now();
  sockets.at(-1)?.cut();
  jest.advanceTimersToNextTimer();
  return Date.now() - start;
}

test('it waits ever longer for a server that is down, and starts over once it has heard it', () => {
  service.start();
  service.start();
  expect(sockets).toHaveLength(1);
  expect(Array.from({ length: 7 }, waitAfterCut)).toEqual([
    1000, 2000, 4000, 8000, 16_000, 30_000, 30_000,
  ]);
  sockets.at(-1)?.open();
  sockets.at(-1)?.receive({});
  expect(waitAfterCut()).toBe(1000);
});

test('a start ends the wait at once, and a close for good', () => {
  service.start();
  sockets[0]?.cut();
  service.start();
  expect(sockets).toHaveLength(2);
  sockets[1]?.cut();
  service.close();
  service.restart();
  jest.advanceTimersByTime(60_000);
  expect(sockets).toHaveLength(2);
});

test('a quiet connection is pinged, and replaced when it does not answer', () => {
  const heard = jest.fn();
  service.socket.subscribe(heard);
  service.start();
  sockets[0]?.open();
  jest.advanceTimersByTime(10_000);
  expect(sockets[0]?.sent).toEqual([{ method: 'ping' }]);
  sockets[0]?.receive({ method: 'ping', success: false, error: 'Unknown method' });
  jest.advanceTimersByTime(14_000);
  expect(sockets[0]?.isClosed).toBe(false);

  jest.advanceTimersByTime(2000);
  expect(sockets.map(({ isClosed }) => isClosed)).toEqual([true, false]);
  expect(heard).not.toHaveBeenCalled();
});

test('the health socket outlasts what it cannot read, and runs only while it is enabled', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const isOff$ = new BehaviorSubject(false);
  const { status } = new FuturesHealth({ service, disabledStates: { isOff$ } });
  sockets[0]?.open();
  for (const data of ['{', 'null', '[]']) sockets[0]?.onmessage?.({ data });
  sockets[0]?.receive({ event: 'status', data: 'up' });
  sockets[0]?.receive({ event: 'info', data: 'other' });
  expect(status.value).toBe('up');

  isOff$.next(true);
  expect(sockets[0]?.isClosed).toBe(true);
});
