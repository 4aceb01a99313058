/*
 * Derives the status of a tool call, its text, and whether a thinking row closes the transcript.
 * The functions keep no state and work only from what they are given.
 */
import { isActionOutcome, type OrvaxActionOutcome } from '../tools/actionOutcomes';
import type { ActionLedgerEntry, JsonObject } from '../tools/types';
import type { OrvaxMessagePart, OrvaxToolStatus } from './types';

/** Whatever else the customer or the agent answered, the call is done. */
export const deriveToolResultStatus = (result: JsonObject | undefined): OrvaxActionOutcome =>
  isActionOutcome(result?.outcome) ? result.outcome : 'completed';

export function deriveActionLedgerStatus(
  { status }: ActionLedgerEntry,
  isActive: boolean,
): OrvaxToolStatus {
  // Being active wins over the stored status: a completed entry that is active again reads as
  // running, and so does a queued one that isn't active.
  return isActive || status === 'queued' ? 'running' : status;
}

const STATUS_TEXTS = new Map<string, string>([
  ['streaming', 'Receiving tool input'],
  ['awaiting_response', 'Waiting for user action'],
  ['running', 'Running on device'],
  ['completed', 'Completed'],
  ['failed', 'Failed'],
  ['declined', 'Declined'],
  ['cancelled', 'Cancelled'],
  ['timed_out', 'Timed out'],
  ['unavailable', 'Unavailable'],
  ['stale', 'Stale'],
]);

/**
 * A status without a text is shown as it stands.
 */
export const statusTextForTool = (status: string): string => STATUS_TEXTS.get(status) ?? status;

export interface SyntheticThinkingInputs {
  runtimeIsStreaming: boolean;
  hasVisibleAssistantTextInCurrentTurn: boolean;
  hasStreamingAssistantPlaceholderInCurrentTurn: boolean;
  hasPendingLocalTurnActivity: boolean;
  messageParts: readonly OrvaxMessagePart[];
}

/** Whether the transcript ends with a row that says the agent is thinking. */
export function shouldAppendSyntheticThinking({
  runtimeIsStreaming,
  hasVisibleAssistantTextInCurrentTurn,
  hasStreamingAssistantPlaceholderInCurrentTurn,
  hasPendingLocalTurnActivity,
  messageParts,
}: SyntheticThinkingInputs): boolean {
  if (!runtimeIsStreaming || messageParts.length === 0) return false;
  // Checked before local activity, so visible text or a placeholder rules the row out even while
  // something local is pending.
  if (hasVisibleAssistantTextInCurrentTurn || hasStreamingAssistantPlaceholderInCurrentTurn) {
    return false;
  }
  if (hasPendingLocalTurnActivity) return true;
  const lastText = messageParts.findLast((part) => part.kind === 'text_message');
  // With no text at all, only reasoning brings the row; a transcript of tool calls alone gets
  // none.
  if (!lastText) return messageParts.some(({ kind }) => kind === 'reasoning_message');
  // A last text from the user or one of blanks gives true, an assistant's "Done" gives false.
  return lastText.role === 'user' || lastText.text.trim() === '';
}
