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

test('it waits ever longer for a server that is down, and starts over once a connection has lasted', () => {
  service.start();
  service.start();
  expect(sockets).toHaveLength(1);
  expect(Array.from({ length: 7 }, waitAfterCut)).toEqual([
    1000, 2000, 4000, 8000, 16_000, 30_000, 30_000,
  ]);
  sockets.at(-1)?.open();
  sockets.at(-1)?.receive({ error: 'Refused' });
  expect(waitAfterCut()).toBe(30_000);
  sockets.at(-1)?.open();
  sockets.at(-1)?.receive({});
  jest.advanceTimersByTime(5000);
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

/** Lets a minute pass, in which the other side answers so many pings; gives how many were sent. */
function passMinute(answers: number): number {
  const pings = () => sockets[0]?.sent.length ?? 0;
  const before = pings();
  for (let seconds = 0; seconds < 60; seconds += 1) {
    const sent = pings();
    jest.advanceTimersByTime(1000);
    if (pings() > sent && sent - before < answers)
      sockets[0]?.receive({ method: 'ping', success: false, error: 'Unknown method' });
  }
  return pings() - before;
}

test('a quiet connection is pinged, and replaced when it answers no more, but not if it never did', () => {
  const heard = jest.fn();
  service.socket.subscribe(heard);
  service.start();
  sockets[0]?.open();
  expect(passMinute(0)).toBe(1);
  expect(passMinute(9)).toBe(0);
  expect(sockets[0]?.isClosed).toBe(false);
  expect(heard).not.toHaveBeenCalled();

  service.restart();
  sockets.splice(0);
  jest.advanceTimersByTime(1000);
  sockets[0]?.open();
  expect(passMinute(9)).toBe(4);
  expect(sockets[0]?.isClosed).toBe(false);
  passMinute(0);
  expect(sockets[0]?.isClosed).toBe(true);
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
