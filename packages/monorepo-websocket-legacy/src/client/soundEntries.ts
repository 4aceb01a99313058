import { isFigure } from '@frontend/zweb-internal-handlers';
import { isObject } from '../sockets/messages';
import type { DataMessage } from './messageRouter';

const orMissing = (isSound: (value: unknown) => boolean) => (value: unknown) =>
  value === undefined || isSound(value);

/** Handed over once: a bundle looks an import up at each use, and each ticker has eight figures. */
const isFigureOrMissing = orMissing(isFigure);

/**
 * Fields that a message leaves out are its reader's business; a wrong one would end up in sums.
 * Field by field, which is several times as fast as a list of names: thousands arrive a second.
 */
export const isSoundTicker = (entry: unknown): boolean =>
  isObject(entry) &&
  isFigureOrMissing(entry.last) &&
  isFigureOrMissing(entry.bid) &&
  isFigureOrMissing(entry.ask) &&
  isFigureOrMissing(entry.change) &&
  isFigureOrMissing(entry.change_pct) &&
  isFigureOrMissing(entry.high) &&
  isFigureOrMissing(entry.low) &&
  isFigureOrMissing(entry.volume);

const readFigure = (value: unknown) =>
  typeof value === 'string' && isFigure(Number(value)) ? Number(value) : value;

/** A share's figures may come as text, and as `null` or an empty one where there is none. */
export const withNumbers = (entry: unknown): unknown =>
  isObject(entry)
    ? Object.fromEntries(
        Object.entries(entry)
          .filter(([, value]) => value !== null && value !== '')
          .map(([name, value]) => [name, readFigure(value)]),
      )
    : entry;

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
): readonly DataMessage<Entry>[] => {
  const isWhole = (message: DataMessage<Entry>) => message.data.every(isSound);
  // Nearly always so, which spares a copy for each market four times a second.
  if (batch.every(isWhole)) return batch;
  return batch.flatMap((message) => {
    if (isWhole(message)) return message;
    const data = message.data.filter(isSound);
    return data.length > 0 ? { ...message, data } : [];
  });
};
