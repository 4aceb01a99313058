import { removeMessagesBeforeSnapshot } from '../channels/removeMessagesBeforeSnapshot';
import { isObject, type SocketMessage } from '../sockets/messages';

/** Gathers what arrives close together, so that one screen update can show it. */
const BATCH_MS = 250;

/** Stands for the symbol on channels that have none. */
const NO_SYMBOL = '';

export type DataMessage<Entry = unknown> = SocketMessage & { data: readonly Entry[] };
type Receive = (batch: readonly DataMessage[]) => void;

interface Listener {
  hasOneSymbol: boolean;
  pending: DataMessage[];
  receive: Receive;
}

const isDataMessage = (message: SocketMessage): message is DataMessage =>
  Array.isArray(message.data);

const symbolOf = (entry: unknown) => (isObject(entry) ? String(entry.symbol) : NO_SYMBOL);

function splitBySymbol(message: DataMessage): Map<string, DataMessage> {
  const entries = new Map<string, unknown[]>();
  for (const entry of message.data) {
    const symbol = symbolOf(entry);
    const known = entries.get(symbol);
    if (known) known.push(entry);
    else entries.set(symbol, [entry]);
  }
  return new Map([...entries].map(([symbol, data]) => [symbol, { ...message, data }]));
}

/** Hands each listener the messages about its own symbols, in batches. */
export function createMessageRouter() {
  const channels = new Map<string, Map<string, Set<Listener>>>();
  let due: Listener[] = [];

  const deliver = () => {
    const listeners = due;
    due = [];
    for (const listener of listeners) {
      const { hasOneSymbol, pending: batch, receive } = listener;
      listener.pending = [];
      // A snapshot of one symbol says nothing of the listener's others.
      receive(hasOneSymbol ? removeMessagesBeforeSnapshot(batch).messages : batch);
    }
  };
  const add = (listeners: ReadonlySet<Listener> | undefined, message: DataMessage) => {
    if (!listeners) return;
    for (const listener of listeners) {
      if (due.length === 0) setTimeout(deliver, BATCH_MS);
      if (listener.pending.length === 0) due.push(listener);
      listener.pending.push(message);
    }
  };

  return {
    route(message: SocketMessage): void {
      const bySymbol = channels.get(String(message.channel));
      if (!bySymbol || !isDataMessage(message)) return;
      if (bySymbol.has(NO_SYMBOL)) add(bySymbol.get(NO_SYMBOL), message);
      // Nearly all messages, thousands a second, are about one symbol and need no copy.
      else if (message.data.length === 1) add(bySymbol.get(symbolOf(message.data[0])), message);
      else for (const [symbol, part] of splitBySymbol(message)) add(bySymbol.get(symbol), part);
    },

    /** Returns what ends the listening. */
    listen(channel: string, symbols: readonly string[], receive: Receive): () => void {
      const listener: Listener = { hasOneSymbol: symbols.length === 1, pending: [], receive };
      const keys = symbols.length > 0 ? symbols : [NO_SYMBOL];
      const bySymbol = channels.get(channel) ?? new Map<string, Set<Listener>>();
      channels.set(channel, bySymbol);
      for (const key of keys) bySymbol.set(key, (bySymbol.get(key) ?? new Set()).add(listener));

      return () => {
        listener.receive = () => {};
        for (const key of keys) {
          const listeners = bySymbol.get(key);
          listeners?.delete(listener);
          if (listeners?.size === 0) bySymbol.delete(key);
        }
      };
    },
  };
}
