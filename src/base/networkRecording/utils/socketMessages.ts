import { isRecord } from '@frontend/guards';

/** As the other side sends it while it has nothing to tell. */
export const HEARTBEAT_DATA = JSON.stringify({ channel: 'heartbeat' });

export function readSocketMessage(text: unknown): Record<string, unknown> {
  try {
    const message: unknown = JSON.parse(String(text));
    return isRecord(message) ? message : {};
  } catch {
    return {};
  }
}

/** The spot sockets call it a channel, and the futures venue a feed. */
const channelOf = ({ channel, feed }: Record<string, unknown>) => {
  const name = channel ?? feed;
  return typeof name === 'string' ? name.replace(/_snapshot$/, '') : undefined;
};

const toKeys = (channel: string | undefined, symbols: unknown) => {
  const list = Array.isArray(symbols) ? symbols : [symbols];
  return channel === undefined ? [] : list.map((symbol) => `${channel}:${symbol ?? ''}`);
};

/** What a message of the app subscribes to: "ticker:BTC/USD", or "balances:" without a symbol. */
export function getSubscribedKeys(message: Record<string, unknown>): string[] {
  const { method, event, params, product_ids } = message;
  if (method === 'subscribe' && isRecord(params)) return toKeys(channelOf(params), params.symbol);
  return event === 'subscribe' ? toKeys(channelOf(message), product_ids) : [];
}

/** A message may tell of several subscriptions; each gets its own part, as a message of its own. */
export function splitByKey(message: Record<string, unknown>): [key: string, data: string][] {
  const entries = Array.isArray(message.data) ? message.data : [];
  const symbolOf = (entry: unknown) => (isRecord(entry) ? entry.symbol : undefined);
  const symbols = [...new Set(entries.map(symbolOf))];
  if (symbols.length < 2) {
    const [symbol = message.product_id] = symbols;
    return toKeys(channelOf(message), symbol).map((key) => [key, JSON.stringify(message)]);
  }
  return symbols.flatMap((symbol) => {
    const data = entries.filter((entry) => symbolOf(entry) === symbol);
    return toKeys(channelOf(message), symbol).map((key): [string, string] => [
      key,
      JSON.stringify({ ...message, data }),
    ]);
  });
}

export const isHeartbeat = (message: Record<string, unknown>) => channelOf(message) === 'heartbeat';

/** News of the customer's account, which mostly follow from something that the app has asked for. */
export const isAccountNews = (message: Record<string, unknown>) =>
  message.type === 'update' && splitByKey(message).every(([key]) => key.endsWith(':'));
