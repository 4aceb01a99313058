import { randomUUID } from 'expo-crypto';
import { t } from '../texts';
import { isGone, isRefusal, isSilence, mapCommandError } from '../transport/commandErrors';
import { getApprovalMarker } from './approvalMarker';
import { createOrvaxCommandDeliveryKey } from './commandDeliveries';
import { type OrvaxRuntimeContext, shouldMaintainConnection } from './context';
import {
  getMessageText,
  hasMatchingToolResultMessage,
  hasToolResultMessage,
} from './messageContent';
import { getCurrentTurn } from './snapshot';
import type { createOrvaxStreamLifecycle } from './streamLifecycle';
import type {
  OrvaxApprovalRequest,
  OrvaxMessagePart,
  OrvaxToolCallPart,
  PendingToolResult,
} from './types';

const TRADE_REVIEW_TOOL = 'request_trade_review';
const DECLINED = { outcome: 'declined' };
const STALE = JSON.stringify({ outcome: 'stale' });

type ToolAnswer = Omit<PendingToolResult, 'clientRequestId'>;

/** What may have happened to a message's turn since the customer sent it. */
interface Interruption {
  isStopped: () => boolean;
  /** Then the chat on the screen is another one, or none. */
  isCleared: () => boolean;
}

type OpenApproval = OrvaxApprovalRequest | OrvaxToolCallPart;

/** An approval that may not have arrived is open too: sent again later, it would still order. */
const isOpenApproval = (part: OrvaxMessagePart): part is OpenApproval =>
  (part.kind === 'approval_request' ||
    (part.kind === 'tool_call' && part.toolName === TRADE_REVIEW_TOOL)) &&
  (part.status === 'awaiting_response' || part.resultSource === 'pending_local');

/** What the customer says to the agent: their messages and their answers to its cards. */
export function createOrvaxTurns(
  context: OrvaxRuntimeContext,
  lifecycle: ReturnType<typeof createOrvaxStreamLifecycle>,
) {
  const { transport, commandClient, commandDeliveryTracker: deliveries } = context;
  /** The calls whose answer is on its way, and those whose answer by the app itself was refused. */
  const claims = new Set<string>();

  async function attach(isRecovering: boolean): Promise<void> {
    if (!shouldMaintainConnection(context)) return;
    try {
      await lifecycle.ensureConnected(isRecovering);
    } catch (failure) {
      lifecycle.handleStreamError(failure);
    }
  }

  /** The message's id is also the id of its request, so that the backend takes it only once. */
  function placeMessage(text: string): string {
    const { messages } = transport.snapshot;
    const last = messages.at(-1);
    const isRepeat = last?.role === 'user' && getMessageText(last) === text;
    // The backend may have taken it, and then answers with the run that it began.
    if (isRepeat && deliveries.has(createOrvaxCommandDeliveryKey('send_message', last.id))) {
      return last.id;
    }
    const isUnanswered = isRepeat && context.getSnapshot().requestState === 'failed';
    const id = randomUUID();
    const held = isUnanswered ? messages.slice(0, -1) : messages;
    transport.setMessages([...held, { id, role: 'user', content: text }]);
    return id;
  }

  /** Until it is settled, the message is sent again after a restart. */
  const startDelivery = (id: string) =>
    deliveries.start({
      kind: 'send_message',
      id,
      clientRequestId: id,
      threadId: context.threadId,
      persistedOnRestart: true,
    });

  async function deliverMessage(
    id: string,
    text: string,
    { isStopped, isCleared }: Interruption,
  ): Promise<string | undefined> {
    await lifecycle.ensureSession(isCleared);
    const { threadId, chatId = '' } = context;
    if (!threadId || isStopped()) return undefined;
    context.persist();
    const message = { threadId, chatId, text, clientRequestId: id };
    const { runId } = await commandClient.sendMessage(message);
    return context.threadId === threadId ? runId : undefined;
  }

  /**
   * The backend has dropped the thread. What was said stays on the device, but nobody can answer
   * its cards any more, and the agent knows nothing of it.
   */
  function leaveThread(): void {
    context.threadId = undefined;
    context.chatId = undefined;
    for (const toolCallId of [...context.pendingToolResults.keys()]) {
      context.reconcilePendingToolResult(toolCallId);
    }
    const { messages } = transport.snapshot;
    const ends = context.getSnapshot().messageParts.flatMap((part) =>
      'toolCallId' in part && part.resultSource !== 'tool_message'
        ? [
            {
              id: randomUUID(),
              role: 'tool' as const,
              toolCallId: part.toolCallId,
              content: STALE,
            },
          ]
        : [],
    );
    const notice = {
      id: randomUUID(),
      role: 'assistant' as const,
      content: t('ORVAX_CHAT.NEW_THREAD'),
    };
    transport.setMessages([...messages.slice(0, -1), ...ends, notice, ...messages.slice(-1)]);
  }

  /** What the app answers by itself it would answer the same way again, for ever. */
  const isCustomersAnswer = (toolName: string): boolean => {
    const descriptor = context.toolRegistry.get(toolName);
    return !descriptor || descriptor.renderAndWait !== undefined;
  };

  const isAttached = () =>
    context.getSnapshot().connectionState === 'open' && context.activeRunId !== undefined;

  /** The agent waits for its answer, and the stream would tell nothing of one that didn't arrive. */
  const deliverLater = (failure: unknown) =>
    shouldMaintainConnection(context) &&
    context.reconnectManager.schedule(() => void context.retryPendingToolResults(), {
      isSilence: isSilence(failure),
    });

  /** False where the backend refuses the answer. One that may not have arrived is kept. */
  async function deliverAnswer({ toolName, ...answer }: PendingToolResult): Promise<boolean> {
    const { toolCallId, clientRequestId } = answer;
    const { threadId, activeRunId: runId } = context;
    // The conversation has been cleared.
    if (!threadId) return false;
    const { key } = deliveries.start({
      kind: 'send_tool_result',
      id: toolCallId,
      clientRequestId,
      threadId,
      runId,
      persistedOnRestart: true,
    });
    const { streamState } = context.getSnapshot();
    context.updateSnapshot({
      requestState: 'running',
      // Who answers after a stop wants to hear more.
      streamState: streamState === 'cancelled' ? 'idle' : streamState,
      error: undefined,
    });
    try {
      await commandClient.sendToolResult({ threadId, ...answer });
      return true;
    } catch (failure) {
      if (context.threadId !== threadId) return false;
      // The stream has told of it meanwhile.
      if (!context.pendingToolResults.has(toolCallId)) return true;
      const isRefused = isRefusal(failure);
      if (isRefused) {
        deliveries.settle(key);
        context.pendingToolResults.delete(toolCallId);
      }
      if (!isRefused || isCustomersAnswer(toolName)) claims.delete(toolCallId);
      const isOnItsWay = !isRefused && deliverLater(failure);
      if (!isOnItsWay) {
        context.updateSnapshot({ requestState: 'failed', error: mapCommandError(failure) });
      }
      context.refreshProjection({ allowActionExecution: false });
      return !isRefused;
    }
  }

  /** The agent goes on in the run's stream, or in a new run if that one was over. */
  async function followAnswer(): Promise<void> {
    // One that may not have arrived is sent again first.
    const isLost =
      context.getSnapshot().requestState === 'failed' || context.reconnectManager.isWaiting;
    if (!isLost && lifecycle.isAnswerOwed() && !isAttached()) await attach(true);
  }

  /** Only a "claimed" answer is sent, which makes second taps and replays harmless. */
  function claimToolResultSubmission(
    toolCallId: string,
    result?: ToolAnswer['result'],
  ): 'completed' | 'duplicate' | 'claimed' {
    const { messages } = transport.snapshot;
    const isCompleted = result
      ? hasMatchingToolResultMessage(messages, toolCallId, result)
      : hasToolResultMessage(messages, toolCallId);
    if (isCompleted) return 'completed';
    if (claims.has(toolCallId)) return 'duplicate';
    claims.add(toolCallId);
    return 'claimed';
  }

  function takeAnswer(answer: ToolAnswer): PendingToolResult | undefined {
    const { toolCallId, result, transportContent } = answer;
    const expected = transportContent === undefined ? result : undefined;
    if (claimToolResultSubmission(toolCallId, expected) !== 'claimed') return undefined;
    // The first answer stands: it may have arrived, whatever became of the request.
    const pending = context.pendingToolResults.get(toolCallId) ?? {
      ...answer,
      clientRequestId: randomUUID(),
    };
    context.pendingToolResults.set(toolCallId, pending);
    return pending;
  }

  /** Whoever writes on instead of answering doesn't want the trade. */
  async function decline(part: OpenApproval): Promise<void> {
    const { toolCallId, toolName, kind } = part;
    const transportContent = kind === 'approval_request' ? getApprovalMarker(DECLINED) : undefined;
    context.pendingToolResults.delete(toolCallId);
    claims.delete(toolCallId);
    const pending = takeAnswer({ toolCallId, toolName, result: DECLINED, transportContent });
    if (!pending) return;
    context.refreshProjection({ allowActionExecution: false });
    await deliverAnswer(pending);
  }

  /** The last message, if the backend has not told that it has it. */
  function getUnsentText(): string | undefined {
    const last = transport.snapshot.messages.at(-1);
    const isUnsent = last && deliveries.has(createOrvaxCommandDeliveryKey('send_message', last.id));
    return isUnsent ? getMessageText(last) : undefined;
  }

  async function send(text: string, interruption: Interruption): Promise<void> {
    const { isStopped, isCleared } = interruption;
    const openApprovals = getCurrentTurn(context.getSnapshot().messageParts).filter(isOpenApproval);
    // The run before may still wait for an answer, which it now never gets.
    transport.abort();
    context.reconnectManager.stop();
    context.activeRunId = undefined;
    const id = placeMessage(text);
    // What the agent suggested before no longer fits, nor when the chat is opened again.
    const { quick_replies, quickReplies, suggestions, ...state } = transport.snapshot.state;
    transport.setState(state);
    const { key } = startDelivery(id);
    const begin = () =>
      context.updateSnapshot({ requestState: 'running', streamState: 'idle', error: undefined });
    context.actionExecutionEnabled = true;
    // What the agent did for its last answer is no step of the next one.
    context.stepTimelines = [];
    begin();
    context.refreshProjection({ allowActionExecution: false });
    for (const approval of openApprovals) {
      if (!isCleared()) await decline(approval);
    }
    if (isCleared()) return;
    begin();
    try {
      const deliver = () => deliverMessage(id, text, interruption);
      const runId = await deliver().catch((failure) => {
        if (!isGone(failure) || !context.threadId || isCleared()) throw failure;
        leaveThread();
        return deliver();
      });
      if (runId) context.activeRunId = runId;
      deliveries.settle(key);
    } catch (failure) {
      if (isCleared()) return;
      if (isRefusal(failure)) deliveries.settle(key);
      context.updateSnapshot({ requestState: 'failed', error: mapCommandError(failure) });
      context.persist();
      return;
    }
    context.persist();
    if (isStopped()) context.updateSnapshot({ requestState: 'idle' });
    else await attach(false);
  }

  return {
    claimToolResultSubmission,
    getUnsentText,
    send,
    takeAnswer,

    async sendAnswer(pending: PendingToolResult): Promise<boolean> {
      context.reconnectManager.noteProgress();
      const isTaken = await deliverAnswer(pending);
      await followAnswer();
      return isTaken;
    },

    async retryPendingToolResults(interruption: Interruption): Promise<void> {
      // Written over an open approval, it waits for its turn behind the answer to that.
      const unsent = getUnsentText();
      for (const pending of [...context.pendingToolResults.values()]) {
        if (lifecycle.isConfirmed(pending)) {
          context.reconcilePendingToolResult(pending.toolCallId);
          continue;
        }
        claims.add(pending.toolCallId);
        await deliverAnswer(pending);
      }
      if (unsent === undefined) await followAnswer();
      else if (!interruption.isStopped()) await send(unsent, interruption);
    },

    releaseClaim: (toolCallId: string) => void claims.delete(toolCallId),
    clear: () => claims.clear(),
  };
}
