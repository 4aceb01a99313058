import { isFigure } from '@frontend/zweb-internal-handlers';
import { FuturesV1Channel } from '../channels/names';
import type { SocketMessage } from '../sockets/messages';
import { futuresFeed, getFuturesSocket } from './futuresSocket';
import { updateTicker } from './futuresTickersStore';

/** Figures may come as text. */
function readNumber(value: unknown) {
  const figure = typeof value === 'string' && value !== '' ? Number(value) : value;
  return isFigure(figure) ? figure : undefined;
}

/** Zero is no price, and would show a position as lost. */
const readPrice = (value: unknown) => readNumber(value) || undefined;

const withoutGaps = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as Fields;

function receive(message: SocketMessage): void {
  const { product_id: symbol } = message;
  if (typeof symbol !== 'string') return;
  updateTicker(
    withoutGaps({
      symbol,
      price: readPrice(message.last),
      volume: readNumber(message.volume),
      openInterest: readNumber(message.openInterest),
      fundingRate: readNumber(message.funding_rate),
      last24HrChange: readNumber(message.change),
      postOnly: message.post_only === true,
    }),
  );
}

let isListening = false;

export const futuresTickersService = {
  /** Returns what ends the subscription. */
  subscribeTickers(symbols: readonly string[]): () => void {
    if (!isListening) futuresFeed(FuturesV1Channel.ticker).subscribe(receive);
    isListening = true;
    return getFuturesSocket().subscribe(() => ({
      event: 'subscribe',
      feed: FuturesV1Channel.ticker,
      product_ids: symbols,
    })).close;
  },
};
