/**
 * Parts are ordered by their place in the conversation, since the agent's messages carry no time.
 * Each message has room for its own parts, and then for the approvals that were asked for after it.
 */
const MESSAGE_ROOM = 1000;
const APPROVALS_START = 500;

export const getPartPlace = (messageIndex: number, partIndex: number): number =>
  messageIndex * MESSAGE_ROOM + partIndex;

/** After all parts of the messages that the conversation has by now, and after earlier requests. */
export function getNextApprovalCreatedAt(
  messageCount: number,
  requests: readonly { createdAt: number }[],
): number {
  const afterMessages = getPartPlace(Math.max(messageCount - 1, 0), APPROVALS_START);
  return Math.max(afterMessages, ...requests.map(({ createdAt }) => createdAt + 1));
}

export const getMessageIndex = (place: number): number => Math.floor(place / MESSAGE_ROOM);
