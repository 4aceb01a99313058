/*
 * Cuts a batch of socket messages down to its last snapshot and what follows.
 */
import type { SocketMessage } from '../sockets/messages';

const isSpotSnapshot = ({ type }: SocketMessage) => type === 'snapshot';
const isFuturesSnapshot = ({ feed }: SocketMessage) =>
  typeof feed === 'string' && feed.endsWith('_snapshot');

/** A snapshot tells all that came before it anew. */
export function removeMessagesBeforeSnapshot<Message extends SocketMessage>(
  messages: readonly Message[],
): { isContainingSnapshot: boolean; messages: readonly Message[] } {
  // Searches from the end, as a later snapshot replaces an earlier one too.
  const index = messages.findLastIndex(
    (message) => isSpotSnapshot(message) || isFuturesSnapshot(message),
  );
  // Without a snapshot, or with it in first place, the same array is returned uncopied.
  return {
    isContainingSnapshot: index >= 0,
    messages: index > 0 ? messages.slice(index) : messages,
  };
}
