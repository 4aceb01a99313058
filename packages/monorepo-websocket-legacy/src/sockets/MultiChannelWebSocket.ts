import { getLogger } from '@frontend/logger';
import { combineLatest, distinctUntilChanged, map, type Observable, of, tap } from 'rxjs';
import type { SocketMessage } from './messages';
import type { WebSocketService } from './WebSocketService';

const logger = getLogger('multi-channel-websocket');

export interface SocketConfig {
  service: WebSocketService;
  /** Reasons to keep the socket off, by name. */
  disabledStates?: Readonly<Record<string, Observable<boolean>>>;
}

export interface MultiChannelConfig extends SocketConfig {
  namespaceLabel: string;
  /** Nothing, where others still follow all of it. */
  getUnsubscribeMessage: (subscribeMessage: SocketMessage) => SocketMessage | undefined;
  onAnyMessage: (message: SocketMessage) => void;
}

export interface ChannelSubscription {
  /** Whether the current connection has been asked for the channel. */
  isSent: () => boolean;
  /** Asks anew, as after a change of token. */
  renew: () => void;
  /** The other side refused: there is nothing to unsubscribe from. */
  refuse: () => void;
  close: () => void;
}

/** True while any of the reasons holds. */
export const combineDisabledStatesWithLogging = ({
  config: { disabledStates = {} },
  channel,
}: {
  config: SocketConfig;
  channel: string;
}): Observable<boolean> =>
  (Object.keys(disabledStates).length > 0 ? combineLatest(disabledStates) : of({})).pipe(
    map((states) => Object.values<boolean>(states).includes(true)),
    distinctUntilChanged(),
    tap((isDisabled) => logger.debug(isDisabled ? 'disabled' : 'enabled', { extra: { channel } })),
  );

/** Keeps the channels that are wanted of a socket open, whichever connection it has. */
export class MultiChannelWebSocket {
  constructor(private readonly config: MultiChannelConfig) {
    config.service.socket.subscribe(config.onAnyMessage);
  }

  manualStart(): void {
    logger.debug('start', { extra: { namespace: this.config.namespaceLabel } });
    this.config.service.start();
  }

  manualStop(): void {
    logger.debug('stop', { extra: { namespace: this.config.namespaceLabel } });
    this.config.service.close();
  }

  /**
   * The message is made for each connection, so that it carries the token of the moment. While
   * none can be made, the channel waits for `renew`.
   */
  subscribe(createMessage: () => SocketMessage | undefined): ChannelSubscription {
    const { service, getUnsubscribeMessage } = this.config;
    let sent: SocketMessage | undefined;

    const open = () => {
      const connection = service.socketSubject.value;
      sent = connection && createMessage();
      if (connection && sent) service.sendOnSocket(connection, sent);
    };
    const end = () => {
      const connection = service.socketSubject.value;
      const message = connection && sent && getUnsubscribeMessage(sent);
      if (message) service.sendOnSocket(connection, message);
      sent = undefined;
    };
    const connections = service.socketSubject.subscribe(open);
    return {
      isSent: () => sent !== undefined,
      renew() {
        end();
        open();
      },
      refuse() {
        sent = undefined;
      },
      close() {
        connections.unsubscribe();
        end();
      },
    };
  }
}

/** Runs the socket while nothing keeps it off, for as long as the app lives. */
export const runWhileEnabled = (
  socket: MultiChannelWebSocket,
  config: SocketConfig,
  channel: string,
) =>
  combineDisabledStatesWithLogging({ config, channel }).subscribe((isDisabled) => {
    if (isDisabled) socket.manualStop();
    else socket.manualStart();
  });
