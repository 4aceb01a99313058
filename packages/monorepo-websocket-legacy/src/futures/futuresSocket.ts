import { filter } from 'rxjs';
import type { FuturesV1Channel } from '../channels/names';
import { isFuturesWsAvailable } from '../config';
import { MultiChannelWebSocket, runWhileEnabled } from '../sockets/MultiChannelWebSocket';
import type { SocketMessage } from '../sockets/messages';
import { areSocketsOff$, futuresWebSocketService } from '../sockets/services';

let socket: MultiChannelWebSocket | undefined;

/** Runs from its first use on, while the app can use sockets. */
export function getFuturesSocket(): MultiChannelWebSocket {
  if (socket) return socket;
  const config = {
    service: futuresWebSocketService,
    disabledStates: { unusable: areSocketsOff$ },
  };
  socket = new MultiChannelWebSocket({
    ...config,
    namespaceLabel: 'FuturesV1',
    getUnsubscribeMessage: (message) => ({ ...message, event: 'unsubscribe' }),
    onAnyMessage: () => undefined,
  });
  if (isFuturesWsAvailable()) runWhileEnabled(socket, config, 'FuturesV1');
  return socket;
}

/** What arrives on one feed, without the answers to subscriptions. */
export const futuresFeed = (feed: FuturesV1Channel) =>
  futuresWebSocketService.socket.pipe(
    filter((message) => message.feed === feed && message.event === undefined),
  );

interface AccountFeed {
  /** Asked for each connection. */
  readToken: () => string | undefined;
  receive: (message: SocketMessage) => void;
  /** The venue doesn't send the feed, or no longer. */
  refuse: (reason: string) => void;
}

/** Follows one of the customer's own feeds; `renew` asks anew with the token of the moment. */
export function subscribeToFuturesAccountFeed(
  feed: FuturesV1Channel,
  { readToken, receive, refuse }: AccountFeed,
) {
  const messages = futuresFeed(feed).subscribe(receive);
  const refusals = futuresWebSocketService.socket
    .pipe(filter((message) => message.feed === feed && message.event === 'error'))
    .subscribe(({ message }) => refuse(String(message)));
  const { renew, close } = getFuturesSocket().subscribe(() => {
    const token = readToken();
    return token ? { event: 'subscribe', feed, token } : undefined;
  });
  return {
    renew,
    close() {
      messages.unsubscribe();
      refusals.unsubscribe();
      close();
    },
  };
}
