/*
 * Serves socket connections from a table of channels. Each incoming message is parsed, looked up
 * by method and channel, and answered; subscribing and unsubscribing change a map that belongs to
 * that one connection. Data then leaves by two ways: a timer sends the channels that have no
 * event, and announcements of balances or status send those that have one. Both ways read the same
 * map, and the function returned at the end stops both.
 */
import { announcements } from '../../core/announcements';
import { asRecord, asTexts, findIn } from '../../core/input';
import type { SocketHandler } from '../../core/sockets';
import { findToken } from '../../core/socketTokens';
import { isUnkind } from '../../core/unkind';
import type { World } from '../../core/world';
import { isRealSize } from '../../seeds/realSize';
import { findMarket } from '../market/pairs';
import type { Channel } from './channels';

const UPDATE_MS = 1000;
/** Of each update: a large market tells its symbols many at a time, several times a second. */
const PARTS = isRealSize ? 4 : 1;

interface Subscription {
  channel: Channel;
  accountId: string | undefined;
  /** Nobody counts who wants one: the first to leave a symbol ends it. */
  symbols: Set<string>;
  /** The most that any part of the app has asked for: the others take the levels that they need. */
  depth: number;
}

/**
 * Marks the errors whose text goes back to the client; the message handler throws all others on.
 */
class SocketRefusal extends Error {}

function parseMessage(text: string): Record<string, unknown> {
  try {
    return asRecord(JSON.parse(text));
  } catch {
    throw new SocketRefusal('Malformed message');
  }
}

/**
 * A missing token passes on a public channel only, and gives no account. A token that is sent is
 * checked even there, so a bad one refuses a public subscription.
 */
function findAccount(world: World, channel: Channel, token: unknown): string | undefined {
  if (channel.isPublic && token === undefined) return undefined;
  const found = findToken(world, channel.tokenKind, token);
  if (found) return found.accountId;
  throw new SocketRefusal(
    channel.isPublic ? 'Invalid ticker auth token' : 'Invalid trade auth token',
  );
}

function readSymbols(world: World, { hasSymbols }: Channel, symbol: unknown): string[] {
  // One placeholder entry lets a channel without symbols go through the same set logic: it can be
  // added, found and deleted like a symbol.
  if (!hasSymbols) return [''];
  const symbols = asTexts(symbol);
  const unknown = symbols.find((candidate) => !findMarket(candidate));
  if (symbols.length === 0) throw new SocketRefusal('Symbols are missing');
  if (unknown !== undefined)
    throw new SocketRefusal(isUnkind(world) ? 'Invalid symbols' : `Unknown symbol ${unknown}`);
  return symbols;
}

/** Serves one connection: subscriptions by channel and symbol, a snapshot each, then updates. */
export const serveChannels =
  (channels: Record<string, Channel>): SocketHandler =>
  (socket, world) => {
    const subscriptions = new Map<string, Subscription>();
    const send = (message: object) => socket.send(JSON.stringify(message));

    const sendData = (
      name: string,
      type: 'snapshot' | 'update',
      { channel, accountId, symbols: all, depth }: Subscription,
      symbols: readonly string[] = [...all],
    ) => {
      const data = channel.read({ world, symbols, accountId, depth }, type);
      send({ channel: name, type, data });
    };
    // A change without an account, such as the status, goes to each subscription to that event;
    // one with an account goes only to subscriptions opened for that account.
    const sendUpdates = (event: Channel['event'], changedAccountId?: string) => {
      for (const [name, subscription] of subscriptions) {
        const { channel, accountId } = subscription;
        const isMeant = changedAccountId === undefined || changedAccountId === accountId;
        if (channel.event === event && isMeant) sendData(name, 'update', subscription);
      }
    };

    const subscribe = (name: string, channel: Channel, params: Record<string, unknown>) => {
      // Both checks come before the map is touched, so a refused request leaves an earlier
      // subscription as it was.
      const accountId = findAccount(world, channel, params.token);
      const symbols = readSymbols(world, channel, params.symbol);
      const known = subscriptions.get(name);
      // Subscribing again adds to what is there: BTC/USD, followed by ETH/USD and BTC/USD, leaves
      // those two in that order, and a depth of 10 after 25 stays 25. A missing or unreadable
      // depth counts as 1.
      const subscription = {
        channel,
        symbols: new Set([...(known?.symbols ?? []), ...symbols]),
        accountId: accountId ?? known?.accountId,
        depth: Math.max(Number(params.depth) || 1, known?.depth ?? 1),
      };
      subscriptions.set(name, subscription);
      // Returned instead of run, so that the success answer goes out before the snapshot. The
      // snapshot holds the symbols of this request, not those followed earlier.
      return () => {
        if (params.snapshot !== false) sendData(name, 'snapshot', subscription, symbols);
      };
    };
    const unsubscribe = (name: string, channel: Channel, params: Record<string, unknown>) => {
      const followed = subscriptions.get(name)?.symbols;
      for (const symbol of readSymbols(world, channel, params.symbol)) {
        if (!followed?.delete(symbol)) throw new SocketRefusal('Subscription not found');
      }
      // Account and depth go with the entry, so a later subscribe starts afresh.
      if (followed?.size === 0) subscriptions.delete(name);
    };

    const METHODS: Record<string, typeof subscribe | typeof unsubscribe> = {
      subscribe,
      unsubscribe,
    };

    socket.on('message', (raw) => {
      let answer: Record<string, unknown> = {};
      try {
        const message = parseMessage(String(raw));
        // Set before the checks, so that a refusal also carries the req_id by which the client
        // matches it. A message that can't be parsed is answered without one.
        answer = { method: message.method, req_id: message.req_id };
        const method = findIn(METHODS, message.method);
        const params = asRecord(message.params);
        const name = String(params.channel);
        const channel = findIn(channels, name);
        if (!method && isUnkind(world)) return;
        if (!method) throw new SocketRefusal('Unknown method');
        if (!channel) throw new SocketRefusal('Unknown channel');
        const goOn = method(name, channel, params);
        send({ ...answer, success: true, ...(isUnkind(world) && { error: null }) });
        goOn?.();
      } catch (error) {
        if (!(error instanceof SocketRefusal)) throw error;
        send({ ...answer, ...(!isUnkind(world) && { success: false }), error: error.message });
      }
    });

    let part = 0;
    const sendPart = () => {
      part = (part + 1) % PARTS;
      for (const [name, subscription] of subscriptions) {
        const { channel, symbols: all } = subscription;
        // With four parts the turns run 1, 2, 3, 0: of five symbols, the one at index 4 shares its
        // turn with the one at index 0. With one part, each turn takes them all.
        const symbols = [...all].filter((_symbol, index) => index % PARTS === part);
        if (!channel.event && symbols.length > 0) sendData(name, 'update', subscription, symbols);
      }
    };
    // Four parts mean a turn every 250 ms, so a symbol still comes once in 1000 ms.
    const clock = setInterval(sendPart, UPDATE_MS / PARTS);
    // Named, so that the same functions can be handed to off when the returned function runs.
    const onBalances = (accountId: string) => sendUpdates('balances', accountId);
    const onStatus = () => sendUpdates('status');
    const events = announcements(world).on('balances', onBalances).on('status', onStatus);
    return () => {
      clearInterval(clock);
      events.off('balances', onBalances).off('status', onStatus);
    };
  };
