import { isFigure } from '@frontend/zweb-internal-handlers';
import { isObject } from '../sockets/messages';
import type { DataMessage } from './messageRouter';

const TICKER_FIGURES = ['last', 'bid', 'ask', 'change', 'change_pct', 'high', 'low', 'volume'];

/** Fields that a message leaves out are its reader's business; a wrong one would end up in sums. */
export const isSoundTicker = (entry: unknown): boolean =>
  isObject(entry) &&
  TICKER_FIGURES.every((name) => entry[name] === undefined || isFigure(entry[name]));

const isLevel = (entry: unknown): boolean =>
  isObject(entry) && isFigure(entry.price) && isFigure(entry.qty);

export const isSoundTrade = isLevel;

export const isSoundBook = (entry: unknown): boolean =>
  isObject(entry) &&
  [entry.bids, entry.asks].every((levels) => Array.isArray(levels) && levels.every(isLevel));

/** Nobody can ask a socket again, so a damaged entry is left out and the last sound one stays. */
export const withSoundEntries = <Entry>(
  batch: readonly DataMessage<Entry>[],
  isSound: (entry: unknown) => boolean,
): readonly DataMessage<Entry>[] =>
  batch.flatMap((message) => {
    if (message.data.every(isSound)) return message;
    const data = message.data.filter(isSound);
    return data.length > 0 ? { ...message, data } : [];
  });
