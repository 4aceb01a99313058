import { getLogger } from '@frontend/logger';
import { BehaviorSubject, Observable, race, retry, Subject, type Subscription, timer } from 'rxjs';
import { getExponentialBackoff } from '../backoff';
import { isObject, type SocketMessage, type WebSocketVersion } from './messages';

const LOOK_MS = 5000;
/** Looks that have found something new, from which on silence means that the other side is gone. */
const TALKATIVE = 3;
const FIRST_RETRY_MS = 1000;
const MAX_RETRY_MS = 30_000;

/** Any answer to it, a refusal too, shows that the other side is still there. Not every side answers. */
const PING = { method: 'ping' };

export interface WebSocketOptions {
  headers?: Readonly<Record<string, string>>;
}

/** The phone platforms take headers as a third argument, which browsers do not mind. */
function openConnection(url: string, { headers }: WebSocketOptions): WebSocket {
  const Connection = WebSocket as unknown as new (
    url: string,
    protocols: string[],
    options: WebSocketOptions,
  ) => WebSocket;
  return new Connection(url, [], { headers });
}

/** Half of the wait is left to chance, so that not all apps return to a restarted server at once. */
const withJitter = (delayMs: number) => delayMs * (0.5 + Math.random() / 2);

/**
 * Keeps one socket open from `start` to `close`: a connection that ends, never opens or goes
 * silent is replaced by a new one.
 */
export class WebSocketService {
  /** Open connections only; nothing while there is none. */
  readonly socketSubject = new BehaviorSubject<WebSocket | undefined>(undefined);
  private readonly incoming = new Subject<SocketMessage>();
  private readonly outgoing = new Subject<SocketMessage>();
  readonly socket: Observable<SocketMessage> = this.incoming.asObservable();
  readonly outgoingSocket: Observable<SocketMessage> = this.outgoing.asObservable();

  private readonly logger;
  private readonly started = new Subject<void>();
  private readonly restarted = new Subject<void>();
  private running: Subscription | undefined;

  constructor(
    private readonly url: string,
    readonly version: WebSocketVersion,
    name: string,
    private readonly options: WebSocketOptions = {},
  ) {
    this.logger = getLogger(name);
  }

  /** On a running service it only ends a wait for the next try. */
  start(): void {
    this.started.next();
    this.running ??= this.connection$
      .pipe(
        retry({
          resetOnSuccess: true,
          delay: (error, retryCount) => {
            this.logger.info('Connecting again', { error, extra: { retryCount } });
            const delayMs = getExponentialBackoff({
              base: 2,
              retryCount,
              startingDelay: FIRST_RETRY_MS,
              maxDelay: MAX_RETRY_MS,
            });
            return race(timer(withJitter(delayMs)), this.started);
          },
        }),
      )
      .subscribe();
  }

  close(): void {
    this.running?.unsubscribe();
    this.running = undefined;
  }

  /** With a pause, as after any connection that ends. Does nothing to a closed service. */
  restart(): void {
    this.restarted.next();
  }

  sendOnSocket(connection: WebSocket, message: SocketMessage): void {
    connection.send(JSON.stringify(message));
    this.outgoing.next(message);
  }

  /** One connection; emits while it lasts and the other side is heard. */
  private readonly connection$ = new Observable<void>((attempt) => {
    const connection = openConnection(this.url, this.options);
    let isHeard = false;
    let newsCount = 0;
    let silentLooks = 0;
    const look = setInterval(() => {
      silentLooks = isHeard ? 0 : silentLooks + 1;
      if (isHeard) {
        newsCount += 1;
        attempt.next();
      }
      isHeard = false;
      const isOpen = this.socketSubject.value !== undefined;
      if (silentLooks === 2 && isOpen) connection.send(JSON.stringify(PING));
      // Where little happens, silence proves nothing.
      if (silentLooks > 2 && (!isOpen || newsCount >= TALKATIVE))
        attempt.error(new Error('The connection is silent'));
    }, LOOK_MS);
    const restarts = this.restarted.subscribe(() =>
      attempt.error(new Error('A new connection is wanted')),
    );

    connection.onopen = () => this.socketSubject.next(connection);
    connection.onclose = ({ code }) => attempt.error(new Error(`The connection ended: ${code}`));
    connection.onmessage = ({ data }) => {
      isHeard = true;
      this.receive(data);
    };
    return () => {
      clearInterval(look);
      restarts.unsubscribe();
      connection.onopen = null;
      connection.onclose = null;
      connection.onmessage = null;
      connection.close();
      if (this.socketSubject.value) this.socketSubject.next(undefined);
    };
  });

  private receive(text: string): void {
    let message: unknown;
    try {
      message = JSON.parse(text);
    } catch (error) {
      this.logger.warn('A message could not be read', { error });
      return;
    }
    if (isObject(message) && message.method !== PING.method) this.incoming.next(message);
  }
}
