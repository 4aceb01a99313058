/*
 * Runs a socket while its config allows, and publishes the data of each status event through
 * `status`, which is undefined until the first one.
 */
import { BehaviorSubject } from 'rxjs';
import { FuturesHealthChannel } from '../channels/names';
import {
  MultiChannelWebSocket,
  runWhileEnabled,
  type SocketConfig,
} from '../sockets/MultiChannelWebSocket';

/** Tells whether the futures venue is up. */
export class FuturesHealth {
  readonly status = new BehaviorSubject<unknown>(undefined);
  readonly ws: MultiChannelWebSocket;

  constructor(readonly config: SocketConfig) {
    this.ws = new MultiChannelWebSocket({
      ...config,
      namespaceLabel: 'FuturesHealth',
      getUnsubscribeMessage: (subscribeMessage) => subscribeMessage,
      onAnyMessage: ({ event, data }) => {
        // Passed on unchecked, hence `unknown`. Nothing in this class resets it, so the last state
        // outlives a lost connection.
        if (event === FuturesHealthChannel.status) this.status.next(data);
      },
    });
    runWhileEnabled(this.ws, config, 'FuturesHealth-status');
  }
}
