/*
 * Builds the state a runtime starts from, and cuts a transcript down to its current turn.
 */
import type { OrvaxMessagePart, OrvaxRuntimeSnapshot } from './types';

export const createEmptyOrvaxRuntimeSnapshot = (): OrvaxRuntimeSnapshot => ({
  chatId: '',
  threadId: '',
  requestState: 'idle',
  streamState: 'idle',
  connectionState: 'idle',
  draftText: '',
  pendingToolResultCount: 0,
  pendingCommandDeliveries: [],
  messageParts: [],
  stepTimelines: [],
  agentMessages: [],
  agentState: {},
  actionLedger: [],
  isStreaming: false,
  rejectedCapabilities: [],
  compatibilityState: 'compatible',
});

/**
 * The last match marks where the turn begins. For user, call, user, reply it is index 2, which
 * leaves the reply; without a match, -1 + 1 = 0 keeps the whole list.
 */
const isFromUser = (part: OrvaxMessagePart) => part.kind === 'text_message' && part.role === 'user';

/** What has come since the customer's last message. Whatever is older is settled by it. */
export const getCurrentTurn = (parts: readonly OrvaxMessagePart[]): readonly OrvaxMessagePart[] =>
  parts.slice(parts.findLastIndex(isFromUser) + 1);
