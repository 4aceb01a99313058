import { lazyService } from '@frontend/app-core';
import { Observable, share } from 'rxjs';
import { webSocketModuleConfig } from '../config';
import { type SocketMessage, WebSocketVersion } from '../sockets/messages';
import { WebSocketService } from '../sockets/WebSocketService';
import { getFuturesSocketUrl } from './socketUrl';

/** The socket on which the futures venue tells whether it is up. */
export class FuturesStatusWebSocketService extends WebSocketService {
  readonly subscriptionMessages: Observable<SocketMessage> = this.socket.pipe(share());

  constructor(url: string) {
    super(url, WebSocketVersion.FUTURES_STATUS, 'FuturesStatusWebSocketService');
  }

  /** Delivers nothing itself: as long as it is listened to, the venue tells its state. */
  subscribe(): Observable<never> {
    return new Observable<never>(() => {
      let current: WebSocket | undefined;
      const connections = this.socketSubject.subscribe((connection) => {
        current = connection;
      });
      this.start();
      return () => {
        connections.unsubscribe();
        if (current) this.sendOnSocket(current, { event: 'unsubscribe' });
      };
    });
  }
}

export const futuresStatusWebSocketService = lazyService(
  () =>
    new FuturesStatusWebSocketService(
      webSocketModuleConfig('futuresStatus')?.url ?? getFuturesSocketUrl('/ws/health'),
    ),
  FuturesStatusWebSocketService,
);
