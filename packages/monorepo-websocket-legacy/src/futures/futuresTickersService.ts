import { FuturesV1Channel } from '../channels/names';
import { isFuturesWsAvailable } from '../config';
import { MultiChannelWebSocket, runWhileEnabled } from '../sockets/MultiChannelWebSocket';
import type { SocketMessage } from '../sockets/messages';
import { areSocketsOff$, futuresWebSocketService } from '../sockets/services';
import { updateTicker } from './futuresTickersStore';

const readNumber = (value: unknown) => (typeof value === 'number' ? value : undefined);

const withoutGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Fields;

function receive(message: SocketMessage): void {
  const { feed, event, product_id: symbol } = message;
  if (feed !== FuturesV1Channel.ticker || event !== undefined || typeof symbol !== 'string') return;
  updateTicker(
    withoutGaps({
      symbol,
      price: readNumber(message.last),
      volume: readNumber(message.volume),
      openInterest: readNumber(message.openInterest),
      fundingRate: readNumber(message.funding_rate),
      last24HrChange: readNumber(message.change),
      postOnly: message.post_only === true,
    }),
  );
}

let socket: MultiChannelWebSocket | undefined;

function getSocket(): MultiChannelWebSocket {
  if (socket) return socket;
  const config = {
    service: futuresWebSocketService,
    disabledStates: { unusable: areSocketsOff$ },
  };
  socket = new MultiChannelWebSocket({
    ...config,
    namespaceLabel: 'FuturesV1',
    getUnsubscribeMessage: (message) => ({ ...message, event: 'unsubscribe' }),
    onAnyMessage: receive,
  });
  if (isFuturesWsAvailable()) runWhileEnabled(socket, config, 'FuturesV1-ticker');
  return socket;
}

export const futuresTickersService = {
  /** Returns what ends the subscription. */
  subscribeTickers: (symbols: readonly string[]): (() => void) =>
    getSocket().subscribe(() => ({
      event: 'subscribe',
      feed: FuturesV1Channel.ticker,
      product_ids: symbols,
    })).close,
};
