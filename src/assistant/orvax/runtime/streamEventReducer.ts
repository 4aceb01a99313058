import { readRecord } from '../payload';
import { t } from '../texts';
import { isBackendFollowUpToolName } from '../tools/registry';
import { isRefusal, isSilence } from '../transport/commandErrors';
import type { AgentEvent } from '../transport/types';
import { type OrvaxRuntimeContext, shouldMaintainConnection } from './context';
import { countMessagesToCall, hasToolResultMessage, holdsToolResult } from './messageContent';
import { getNextApprovalCreatedAt } from './places';
import { getCurrentTurn } from './snapshot';
import type {
  OrvaxAgentMessage,
  OrvaxError,
  OrvaxMessagePart,
  OrvaxRuntimeSnapshot,
  OrvaxStepStatus,
  PendingToolResult,
} from './types';
import { upsertApprovalRequest, upsertStepTimeline } from './upserts';

export const createUnresumableStreamError = (): OrvaxError => ({
  code: 'turn_failed',
  message: t('ORVAX_CHAT.ERROR.LOST'),
  retryable: true,
});

const createRunError = (message: string): OrvaxError => ({
  code: 'turn_failed',
  message,
  retryable: true,
  isTechnical: true,
});

const IDLE = { requestState: 'idle', streamState: 'idle' } as const;
const FAILED = { requestState: 'failed', streamState: 'failed' } as const;

const createInterruptedStreamError = (): OrvaxError => ({
  code: 'stream_interrupted',
  message: t('ORVAX_CHAT.ERROR.INTERRUPTED'),
  retryable: true,
});

/** Moves the turn along with what arrives on the stream. */
export function createOrvaxStreamEventReducer(
  context: OrvaxRuntimeContext,
  { reconnect }: { reconnect: () => void },
) {
  /** Whether the agent is in the middle of a text or of a call's arguments. */
  let isWriting = false;
  /** The message or call that the run's last event was about. */
  let latestId: string | undefined;

  const getMessages = () => context.transport.snapshot.messages;

  const waitsForCustomer = (part: OrvaxMessagePart): boolean => {
    if (part.kind === 'approval_request') return part.status === 'awaiting_response';
    if (part.kind !== 'tool_call' || part.status !== 'awaiting_response') return false;
    const isAnswered = context.toolRegistry.get(part.toolName)?.renderAndWait !== undefined;
    return isAnswered || isBackendFollowUpToolName(part.toolName);
  };

  const isCardOpen = () =>
    getCurrentTurn(context.getSnapshot().messageParts).some(waitsForCustomer);

  const isCustomersTurn = () => !isWriting && isCardOpen();

  /**
   * A run that isn't over goes on, also beside an open card, and what the customer has answered gets
   * its next word in the run that first tells of that answer.
   */
  const isAnswerOwed = () =>
    context.getSnapshot().streamState !== 'cancelled' &&
    (context.activeRunId !== undefined || context.pendingToolResults.size > 0);

  function noteAnswer() {
    const { requestState, streamState, connectionState, error, agentMessages } =
      context.getSnapshot();
    // A run that is read again while the customer decides tells them nothing new.
    if (requestState === 'idle' && getMessages() === agentMessages && isCardOpen()) return;
    const isKnown = requestState === 'running' && streamState === 'streaming' && !error;
    if (isKnown && connectionState === 'open') return;
    context.updateSnapshot({
      requestState: 'running',
      streamState: 'streaming',
      connectionState: 'open',
      error: undefined,
    });
  }

  function noteWriting() {
    isWriting = true;
    noteAnswer();
    if (context.hasSeenFirstToken) return;
    context.hasSeenFirstToken = true;
    const { runStartedAt } = context;
    const waitedMs = runStartedAt === undefined ? undefined : context.now() - runStartedAt;
    context.emitRuntimeEvent({ kind: 'first_token_received', waitedMs });
  }

  /** An approval goes back as a marker, so its message never equals the result. */
  const isConfirmed = ({ toolCallId, result, transportContent }: PendingToolResult) =>
    transportContent === undefined
      ? holdsToolResult(getMessages(), toolCallId, result)
      : hasToolResultMessage(getMessages(), toolCallId);

  function reconcile() {
    for (const pending of [...context.pendingToolResults.values()]) {
      if (isConfirmed(pending)) context.reconcilePendingToolResult(pending.toolCallId);
    }
  }

  /** A replayed run tells its steps again, when more messages have come since. */
  function countMessagesSoFar(): number {
    const isReached = (message: OrvaxAgentMessage) =>
      message.role === 'user' ||
      message.id === latestId ||
      (message.role === 'assistant' && message.toolCalls?.some(({ id }) => id === latestId));
    return getMessages().findLastIndex(isReached) + 1;
  }

  function noteStep(stepId: string, status: OrvaxStepStatus) {
    const place = getNextApprovalCreatedAt(countMessagesSoFar(), []);
    const timelineId = `steps:${context.threadId}`;
    context.stepTimelines = upsertStepTimeline(
      context.stepTimelines,
      timelineId,
      stepId,
      status,
      place,
    );
  }

  function endRun(end: Partial<OrvaxRuntimeSnapshot>) {
    isWriting = false;
    context.activeRunId = undefined;
    context.runStartedAt = undefined;
    context.updateSnapshot(end);
    context.persist();
  }

  return {
    isConfirmed,
    isAnswerOwed,

    isWriting: () => isWriting,

    /** The event has been applied to the messages already. */
    handleEvent(event: AgentEvent): void {
      if ('messageId' in event) latestId = event.messageId;
      else if ('toolCallId' in event) latestId = event.toolCallId;
      switch (event.type) {
        case 'RUN_STARTED':
          context.activeRunId = event.runId;
          context.runStartedAt = context.now();
          context.hasSeenFirstToken = false;
          noteAnswer();
          break;
        case 'TEXT_MESSAGE_CONTENT':
        case 'REASONING_MESSAGE_CONTENT':
        case 'TOOL_CALL_ARGS':
          noteWriting();
          break;
        case 'TEXT_MESSAGE_END':
        case 'REASONING_MESSAGE_END':
          isWriting = false;
          break;
        case 'TOOL_CALL_END':
          isWriting = false;
          context.toolCallCompletion.add(event.toolCallId);
          break;
        case 'TOOL_CALL_RESULT':
        case 'MESSAGES_SNAPSHOT':
          reconcile();
          break;
        case 'STEP_STARTED':
          noteStep(event.stepName, 'active');
          break;
        case 'STEP_FINISHED':
          noteStep(event.stepName, 'done');
          break;
        case 'CUSTOM': {
          if (event.name !== 'approval_interruption') break;
          const interruption = readRecord(event.value) ?? {};
          isWriting = false;
          context.approvalRequests = upsertApprovalRequest(
            context.approvalRequests,
            // A replayed run asks again, when more messages have come since.
            countMessagesToCall(getMessages(), interruption.call_id),
            interruption,
          );
          break;
        }
        case 'RUN_FINISHED':
          endRun({ ...(context.pendingToolResults.size === 0 && IDLE), error: undefined });
          break;
        case 'RUN_ERROR':
          endRun({ ...FAILED, error: createRunError(event.message) });
          break;
        default:
      }
    },

    /** While a card waits for the customer, they may also write instead. */
    settleTurn(): void {
      const { streamState } = context.getSnapshot();
      if (streamState === 'streaming' && isCustomersTurn()) {
        context.updateSnapshot(IDLE);
      }
    },

    /** For a stream that ended by itself or could not be attached. */
    handleStreamError(failure?: unknown): void {
      const { requestState, connectionState } = context.getSnapshot();
      const letGo = () =>
        context.updateSnapshot({
          connectionState: 'closed',
          ...(requestState === 'running' && IDLE),
        });
      if (!isAnswerOwed()) {
        letGo();
      } else if (!shouldMaintainConnection(context)) {
        context.updateSnapshot({ connectionState: 'closed' });
      } else if (isRefusal(failure)) {
        endRun({ ...FAILED, connectionState: 'failed', error: createUnresumableStreamError() });
      } else if (context.reconnectManager.schedule(reconnect, { isSilence: isSilence(failure) })) {
        context.updateSnapshot({ connectionState: 'recovering' });
      } else if (connectionState === 'open' && isCustomersTurn()) {
        // The agent can be reached, and only waits for the customer.
        letGo();
      } else {
        const error = createInterruptedStreamError();
        context.updateSnapshot({ ...FAILED, connectionState: 'failed', error });
      }
    },
  };
}
