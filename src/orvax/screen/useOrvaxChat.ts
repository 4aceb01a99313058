/*
 * Turns the runtime's snapshot into what the chat screen draws, and the customer's actions into
 * calls on the controller or the runtime. Message parts pass through a projector that remembers
 * the previous ones, and an error is added behind them. Request and stream state together decide
 * whether the chat is busy.
 */
import { useState } from 'react';
import { resolveOrvaxRetryAction, useOrvaxController } from '../controller';
import type { OrvaxChatUi } from '../projection/chatUi';
import { createItemsProjector } from '../projection/projectChatItems';
import type { OrvaxChatItem } from '../projection/types';
import { getCurrentTurn } from '../runtime/snapshot';
import { shouldAppendSyntheticThinking } from '../runtime/toolStatus';
import type {
  OrvaxChatRuntime,
  OrvaxError,
  OrvaxMessagePart,
  OrvaxRuntimeSnapshot,
} from '../runtime/types';

const isVisibleText = (part: OrvaxMessagePart) =>
  part.kind === 'text_message' && part.text.trim() !== '';

/**
 * The fixed id suits an error that is added at most once, and the largest safe integer puts it
 * after real messages wherever items are compared by time.
 */
const toErrorItem = (error: OrvaxError, snapshot: OrvaxRuntimeSnapshot): OrvaxChatItem => ({
  kind: 'error',
  id: 'error',
  createdAt: Number.MAX_SAFE_INTEGER,
  message: error.message,
  retryable: resolveOrvaxRetryAction(snapshot) !== undefined,
  // Nothing typed: what trying again does then follows from the conversation.
  retryToken: '',
});

/** The conversation as the screen shows it, and what the customer can do there. */
export function useOrvaxChat(createRuntime: () => OrvaxChatRuntime) {
  const controller = useOrvaxController(createRuntime);
  // The projector remembers earlier parts, so it has to outlive a render; state keeps the one made
  // at first.
  const [projectItems] = useState(createItemsProjector);
  const { snapshot, runtimeRef, sendMessage, controllerError, applyControllerError } = controller;
  const { messageParts, requestState, streamState } = snapshot;
  const isBusy = requestState === 'running' || streamState === 'streaming';
  const error = snapshot.error ?? controllerError;
  const items = projectItems(messageParts);
  // Held back while busy, so an old error doesn't stand under a new attempt. The projector returns
  // a new array each time, so the pushed error doesn't enter its memory.
  if (error && !isBusy) items.push(toErrorItem(error, snapshot));
  const last = messageParts.at(-1);

  const ui: OrvaxChatUi = {
    submitToolResult: async () => false,
    selectSuggestion: sendMessage,
    retry: controller.retry,
    activeQuestionId: undefined,
    activeQuestionSelectionText: undefined,
  };

  return {
    items,
    ui,
    isBusy,
    isReady: controller.isReady,
    isThinking: shouldAppendSyntheticThinking({
      runtimeIsStreaming: isBusy,
      hasVisibleAssistantTextInCurrentTurn: getCurrentTurn(messageParts).some(isVisibleText),
      hasStreamingAssistantPlaceholderInCurrentTurn: false,
      hasPendingLocalTurnActivity: requestState === 'running',
      messageParts,
    }),
    streamingItemId: isBusy && last?.kind === 'text_message' ? last.id : undefined,
    draftText: snapshot.draftText,
    // The runtime is read from the ref when called, here and in `clear`; without one the call does
    // nothing.
    setDraftText: (text: string) => runtimeRef.current?.setDraftText(text),
    send(text: string) {
      // The controller's earlier error goes first, so that it isn't shown against this message.
      applyControllerError(undefined);
      void sendMessage(text);
    },
    stop: controller.stopResponse,
    clear: () => runtimeRef.current?.clearSession(),
  };
}
