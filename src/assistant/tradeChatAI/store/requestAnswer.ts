import { isRecord } from '@frontend/guards';
import { completeTradeChat, type TradeChatTurn } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError, LONGEST_SILENCE_MS } from '@frontend/zweb-request';
import { readQuestions, readSources } from './readMessages';
import type { ChatMessage } from './types';

const END = '[DONE]';

class SilentAnswerError extends Error {}

/** Whether the connection may have died without telling. */
export const isSilence = (failure: unknown): boolean =>
  failure instanceof SilentAnswerError ||
  (isZwebRequestError(failure) && failure.reason === 'timeout');

export interface AnswerPiece extends Pick<ChatMessage, 'sources' | 'relatedQuestions'> {
  text: string;
}

/** Nothing for an event in another form: the answer goes on without it. */
function readPiece(data: string): AnswerPiece | undefined {
  try {
    const chunk: unknown = JSON.parse(data);
    if (!isRecord(chunk)) return undefined;
    const [choice] = Array.isArray(chunk.choices) ? chunk.choices : [];
    const delta = isRecord(choice) && isRecord(choice.delta) ? choice.delta : {};
    return {
      text: typeof delta.content === 'string' ? delta.content : '',
      ...(chunk.sources !== undefined && { sources: readSources(chunk.sources) }),
      ...(chunk.related_questions !== undefined && {
        relatedQuestions: readQuestions(chunk.related_questions),
      }),
    };
  } catch {
    return undefined;
  }
}

interface AnswerRequest {
  messages: readonly TradeChatTurn[];
  signal: AbortSignal;
  onPiece: (piece: AnswerPiece) => void;
}

/** Resolves once the whole answer has come, and fails if it ends before that. */
export async function requestAnswer({ messages, signal, onPiece }: AnswerRequest) {
  const { data } = await completeTradeChat({ payload: { messages }, options: { signal } });
  const reader = data.getReader();
  let end = new Error('The answer was cut off');
  let silence: ReturnType<typeof setTimeout> | undefined;
  const leave = () => reader.cancel().catch(() => {});
  const awaitMore = () => {
    clearTimeout(silence);
    silence = setTimeout(() => {
      end = new SilentAnswerError('The answer fell silent');
      leave();
    }, LONGEST_SILENCE_MS);
  };
  try {
    for (;;) {
      awaitMore();
      const { done, value } = await reader.read();
      if (done) throw end;
      if (value.data === END) return;
      const piece = readPiece(value.data);
      if (piece) onPiece(piece);
    }
  } finally {
    clearTimeout(silence);
    // A connection that stays open after the last word is of no more use.
    leave();
  }
}
