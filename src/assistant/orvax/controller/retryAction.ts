/*
 * Picks one action from the snapshot and the typed text, and leaves carrying it out to the caller.
 * The checks run in order and the first match wins, so moving one changes the result when several
 * apply.
 */
import { getMessageText } from '../runtime/messageContent';
import type { OrvaxRuntimeSnapshot } from '../runtime/types';

export type OrvaxRetryAction =
  { kind: 'send'; text: string } | { kind: 'retry_tool_results' } | { kind: 'resume' };

type Retryable = Pick<
  OrvaxRuntimeSnapshot,
  'error' | 'pendingToolResultCount' | 'agentMessages' | 'requestState'
>;

const getLastUserText = ({ agentMessages }: Retryable): string | undefined => {
  const texts = agentMessages.filter(({ role }) => role === 'user').map(getMessageText);
  // Blank texts are passed over: 'Hi', 'Ho', ' ' gives 'Ho'.
  return texts.findLast((text) => text.trim() !== '');
};

/** What "try again" does now; nothing where trying again can't help. */
export function resolveOrvaxRetryAction(
  snapshot: Retryable,
  typedText = '',
): OrvaxRetryAction | undefined {
  const text = typedText.trim();
  if (text) return { kind: 'send', text };
  const { error, pendingToolResultCount, requestState } = snapshot;
  // Only an explicit false stops here; without any error the checks go on.
  if (error?.retryable === false) return undefined;
  // Stands before the checks of the error code, so a waiting answer is sent again whichever
  // retryable error there is.
  if (pendingToolResultCount > 0) return { kind: 'retry_tool_results' };
  if (error?.code === 'stream_interrupted') return { kind: 'resume' };
  // Without a failed turn, the message has arrived, and only its answer is missing.
  if (error?.code === 'network_unavailable' && requestState !== 'failed') return { kind: 'resume' };
  const lastText = getLastUserText(snapshot);
  return lastText === undefined ? { kind: 'resume' } : { kind: 'send', text: lastText };
}
