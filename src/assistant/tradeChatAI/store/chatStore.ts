import { getLogger } from '@frontend/logger';
import { batch, computed, observable } from '@legendapp/state';
import { generateRandomId } from './generateRandomId';
import { isUnanswered } from './readMessages';
import { type AnswerPiece, isSilence, requestAnswer } from './requestAnswer';
import { tradeChatStorage } from './storage';
import type { ChatMessages, ChatStatus } from './types';

/** The oldest messages give way, since the whole conversation is stored and drawn. */
const MOST_MESSAGES = 100;
/** How many messages the service gets, for what a question refers to. */
const CONTEXT_MESSAGES = 10;

const restored = { ...tradeChatStorage.getChatMessages() };

export const messagesById$ = observable<ChatMessages>(restored);

/** "error" also for a question that the app was closed upon, so that it can be sent again. */
export const chatStatus$ = observable<ChatStatus>(isUnanswered(restored) ? 'error' : 'idle');

/** The answer that is arriving, or that broke off. */
const unfinishedId$ = observable<string | undefined>(undefined);

export const isChatEmpty$ = computed(() => Object.keys(messagesById$.get(true)).length === 0);

/** Follows only which messages there are: a piece of text that arrives changes nothing here. */
export const fullyStreamedMessagesById$ = computed((): ChatMessages => {
  const unfinishedId = unfinishedId$.get();
  const entries = Object.entries(messagesById$.get(true));
  return Object.fromEntries(entries.filter(([id]) => id !== unfinishedId));
});

const heights$ = observable<Record<string, number>>({});

/** Where the last question begins, in points below the beginning of the conversation. */
export const lastQuestionTop$ = computed(() => {
  const messages = Object.entries(messagesById$.get(true));
  const place = messages.findLastIndex(([, { role }]) => role === 'user');
  const heights = heights$.get();
  return messages.slice(0, Math.max(0, place)).reduce((sum, [id]) => sum + (heights[id] ?? 0), 0);
});

let request: AbortController | undefined;

/** What still arrives of the answer under way is left alone. */
function dropRequest(): void {
  const dropped = request;
  request = undefined;
  dropped?.abort();
}

const save = () => tradeChatStorage.saveChatMessages(fullyStreamedMessagesById$.peek());

function addPiece(answerId: string, { text, ...extras }: AnswerPiece): void {
  batch(() => {
    const answer$ = messagesById$[answerId];
    if (!answer$?.peek()) {
      if (!text) return;
      // An answer that fell silent stays until the new one begins.
      if (unfinishedId$.peek()) removeAnswers();
      unfinishedId$.set(answerId);
      messagesById$.assign({ [answerId]: { role: 'assistant', text, ...extras } });
      chatStatus$.set('streaming');
      return;
    }
    answer$.assign({ text: answer$.text.peek() + text, ...extras });
  });
}

/** Leaves the conversation with the last question at its end. */
function removeAnswers(): void {
  const messages = Object.entries(messagesById$.peek());
  const kept = messages.slice(0, messages.findLastIndex(([, { role }]) => role === 'user') + 1);
  batch(() => {
    messagesById$.set(Object.fromEntries(kept));
    unfinishedId$.set(undefined);
  });
}

async function answerLastQuestion(): Promise<void> {
  dropRequest();
  const controller = new AbortController();
  request = controller;
  const turns = Object.values(messagesById$.peek()).slice(-CONTEXT_MESSAGES);
  const messages = turns.map(({ role, text }) => ({ role, content: text }));
  async function ask(): Promise<string> {
    chatStatus$.set('loading');
    const answerId = generateRandomId();
    await requestAnswer({
      signal: controller.signal,
      messages,
      onPiece: (piece) => request === controller && addPiece(answerId, piece),
    });
    return answerId;
  }
  try {
    const answerId = await ask().catch((failure) => {
      if (request !== controller || !isSilence(failure)) throw failure;
      return ask();
    });
    if (request !== controller) return;
    if (!messagesById$[answerId]?.peek()) throw new Error('The answer was empty');
    finish();
  } catch (error) {
    if (request !== controller) return;
    request = undefined;
    getLogger('tradeChat').warn('A question got no answer', { error });
    chatStatus$.set('error');
  }
}

function finish(): void {
  request = undefined;
  batch(() => {
    unfinishedId$.set(undefined);
    chatStatus$.set('idle');
  });
  save();
}

const isBusy = () => request !== undefined;

export const chatActions = {
  /** Does nothing while an answer is on its way. */
  sendMessage(text: string): void {
    if (isBusy()) return;
    const unfinishedId = unfinishedId$.peek();
    const messages = Object.entries(messagesById$.peek()).filter(([id]) => id !== unfinishedId);
    batch(() => {
      unfinishedId$.set(undefined);
      messagesById$.set(
        Object.fromEntries([
          ...messages.slice(1 - MOST_MESSAGES),
          [generateRandomId(), { role: 'user', text }],
        ]),
      );
    });
    save();
    void answerLastQuestion();
  },
  /** Asks the last question again, in the place of the answer that it has so far. */
  resendLastMessage(): void {
    if (isBusy()) return;
    removeAnswers();
    void answerLastQuestion();
  },
  /** Keeps what has arrived. */
  stopAnswer(): void {
    if (!isBusy()) return;
    dropRequest();
    const lastId = Object.keys(messagesById$.peek()).at(-1);
    if (lastId) messagesById$[lastId]?.assign({ isStopped: true });
    finish();
  },
  clearMessages(): void {
    dropRequest();
    heights$.set({});
    batch(() => {
      messagesById$.set({});
      unfinishedId$.set(undefined);
      chatStatus$.set('idle');
    });
    tradeChatStorage.clearChatMessages();
  },
  setMessageLayoutHeight(messageId: string, height: number): void {
    heights$.assign({ [messageId]: height });
  },
};
