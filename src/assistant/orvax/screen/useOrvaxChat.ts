/*
 * Joins the runtime's snapshot, the controller and the projection into the one object that the
 * chat screen draws from. On each render the message parts are projected into items, the open
 * question is found among them, and error, suggestions and busy state are derived from the same
 * snapshot. Callbacks that may run later read the refs instead, so they act on the latest state
 * and not on that of the render that made them.
 */
import { isFiat } from '@frontend/formatting-core';
import { useState } from 'react';
import { resolveOrvaxRetryAction, useOrvaxController } from '../controller';
import { readOrvaxBottomSuggestions, readOrvaxInlineQuickReplies } from '../controller/suggestions';
import { serializeOrvaxRuntimeDiagnostics } from '../controller/telemetry';
import type { OrvaxChatUi } from '../projection/chatUi';
import { createItemsProjector, findAnswerablePart } from '../projection/projectChatItems';
import type { ErrorItem, OrvaxChatItem } from '../projection/types';
import { isApprovalUnheardOf } from '../projection/unheardApproval';
import { getCurrentTurn } from '../runtime/snapshot';
import { shouldAppendSyntheticThinking } from '../runtime/toolStatus';
import type {
  OrvaxChatRuntime,
  OrvaxError,
  OrvaxMessagePart,
  OrvaxRuntimeSnapshot,
} from '../runtime/types';
import { t } from '../texts';
import { useActiveQuestion } from './useActiveQuestion';

/**
 * Text of nothing but white space doesn't count, so it doesn't pass for a visible answer when
 * isThinking is worked out.
 */
const isAgentsText = (part: OrvaxMessagePart) =>
  part.kind === 'text_message' && part.role === 'assistant' && part.text.trim() !== '';

/** Whoever takes an order for lost would place it again. */
const withApproval = (message: string, items: readonly OrvaxChatItem[]): string =>
  isApprovalUnheardOf(items) ? `${message} ${t('ORVAX_CHAT.APPROVAL.UNHEARD_OF')}` : message;

/**
 * The highest safe integer as createdAt places the error behind every part. The error is put into
 * the snapshot before the retry action is resolved, because it may come from the controller, and
 * the snapshot then doesn't hold it.
 */
const toErrorItem = (
  error: OrvaxError,
  snapshot: OrvaxRuntimeSnapshot,
  items: readonly OrvaxChatItem[],
): ErrorItem => ({
  kind: 'error',
  id: 'error',
  createdAt: Number.MAX_SAFE_INTEGER,
  message: withApproval(
    error.isTechnical ? t('ORVAX_CHAT.ERROR.UNFINISHED') : error.message,
    items,
  ),
  retryable: resolveOrvaxRetryAction({ ...snapshot, error }) !== undefined,
  // Nothing typed: what trying again does then follows from the conversation.
  retryToken: '',
});

// Agents write codes in small letters too.
const isFiatAsset = (asset: string) => isFiat(asset.toUpperCase());
/**
 * Passed to useState as an initializer, so one projector is made for the mounted chat and serves
 * its later renders.
 */
const createProjector = () => createItemsProjector({ isFiatAsset });

/** The conversation as the screen shows it, and what the customer can do there. */
export function useOrvaxChat(createRuntime: () => OrvaxChatRuntime) {
  const controller = useOrvaxController(createRuntime);
  const { snapshot, runtimeRef, runtimeSnapshotRef, submitToolResponse } = controller;
  const { messageParts, stepTimelines, requestState, streamState, agentState } = snapshot;
  const [projectItems] = useState(createProjector);
  // Holds the agent state whose suggestions are spent, compared by identity. It starts with the
  // state found on mounting, so suggestions appear only once the agent state has become another
  // object.
  const [usedUpState, setUsedUpState] = useState(agentState);

  const isBusy = requestState === 'running' || streamState === 'streaming';
  // The runtime's own error comes before the controller's when both are set.
  const error = snapshot.error ?? controller.controllerError;
  const items = projectItems(messageParts, stepTimelines, snapshot.threadId);

  // The part is looked up again at the time of the answer, as it may have been answered or have
  // gone since the render. False then tells the caller that the answer wasn't taken.
  const submitToolResult: OrvaxChatUi['submitToolResult'] = async (mapKey, domainId, result) => {
    const { messageParts: latest } = runtimeSnapshotRef.current;
    const part = findAnswerablePart(latest, mapKey, domainId);
    return part ? submitToolResponse(part, result) : false;
  };
  const { question, answer, activeQuestionId, activeQuestionSelectionText } = useActiveQuestion(
    items,
    submitToolResult,
  );

  // Clears the controller's old error and marks the current suggestions as spent before the
  // message goes out. Later suggestions show again once the agent state is replaced.
  function send(text: string) {
    controller.applyControllerError(undefined);
    setUsedUpState(runtimeSnapshotRef.current.agentState);
    void controller.sendMessage(text);
  }

  /** During an answer it waits in the draft, behind what the customer has written there. */
  function sendOrDraft(text: string) {
    const { draftText } = runtimeSnapshotRef.current;
    // With the draft "And then?", pressing "Show all" during an answer gives "And then?" and "Show
    // all" on two lines. A second press changes nothing, because the draft already includes the
    // text. With an empty draft the text stands alone, without a leading line break.
    if (!isBusy) send(text);
    else if (!draftText.includes(text)) {
      runtimeRef.current?.setDraftText([draftText, text].filter(Boolean).join('\n'));
    }
  }

  const ui: OrvaxChatUi = {
    submitToolResult,
    selectSuggestion: sendOrDraft,
    retry() {
      controller.applyControllerError(undefined);
      return controller.retry();
    },
    isAnswerUnsent: requestState === 'failed' && snapshot.pendingToolResultCount > 0,
    activeQuestionId,
    activeQuestionSelectionText,
  };
  // An error is held back while an answer is under way. Without an error item needsSupport is
  // false, since it asks for retryable to be exactly false.
  const errorItem = error && !isBusy ? toErrorItem(error, snapshot, items) : undefined;
  const last = messageParts.at(-1);
  // What the agent suggested before the customer's last message no longer fits.
  const suggestions = isBusy || question || agentState === usedUpState ? {} : agentState;

  return {
    items: errorItem ? [...items, errorItem] : items,
    /** Trying again can't help. */
    needsSupport: errorItem?.retryable === false,
    // Read when called, so the diagnostics are those of that moment; without a runtime an empty
    // object is serialized.
    describe: () => serializeOrvaxRuntimeDiagnostics(runtimeRef.current?.getDiagnostics() ?? {}),
    ui,
    isBusy,
    isReady: controller.isReady,
    isThinking: shouldAppendSyntheticThinking({
      runtimeIsStreaming: isBusy,
      hasVisibleAssistantTextInCurrentTurn: getCurrentTurn(messageParts).some(isAgentsText),
      hasStreamingAssistantPlaceholderInCurrentTurn: false,
      hasPendingLocalTurnActivity: requestState === 'running',
      messageParts,
    }),
    stoppedText:
      streamState === 'cancelled' ? withApproval(t('ORVAX_CHAT.STOPPED'), items) : undefined,
    streamingItemId: isBusy ? last?.id : undefined,
    quickReplies: readOrvaxInlineQuickReplies(suggestions),
    bottomSuggestions: readOrvaxBottomSuggestions(suggestions),
    question,
    answer,
    toolRows: {
      expandedToolCallIds: controller.expandedToolCallIds,
      toggleTool: controller.toggleTool,
    },
    draftText: snapshot.draftText,
    setDraftText: (text: string) => runtimeRef.current?.setDraftText(text),
    send,
    sendOrDraft,
    stop: controller.stopResponse,
    // The controller's error lives outside the runtime's session, so it is removed separately;
    // otherwise it would still show in the new chat.
    clear() {
      controller.applyControllerError(undefined);
      return runtimeRef.current?.clearSession();
    },
  };
}
