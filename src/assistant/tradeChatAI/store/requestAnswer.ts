import { isRecord } from '@frontend/guards';
import { completeTradeChat, type TradeChatTurn } from '@frontend/zweb-internal-handlers';
import { readQuestions, readSources } from './readMessages';
import type { ChatMessage } from './types';

const END = '[DONE]';

/** An answer of which nothing more comes for this long is given up. */
const LONGEST_SILENCE_MS = 30_000;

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
  controller: AbortController;
  onPiece: (piece: AnswerPiece) => void;
}

/** Resolves once the whole answer has come, and fails if it ends before that. */
export async function requestAnswer({ messages, controller, onPiece }: AnswerRequest) {
  let silence: ReturnType<typeof setTimeout> | undefined;
  let reader: ReadableStreamDefaultReader<{ data: string }> | undefined;
  const awaitMore = () => {
    clearTimeout(silence);
    silence = setTimeout(() => controller.abort(), LONGEST_SILENCE_MS);
  };
  try {
    awaitMore();
    const { data } = await completeTradeChat({
      payload: { messages },
      options: { signal: controller.signal },
    });
    reader = data.getReader();
    for (;;) {
      const { done, value } = await reader.read();
      if (done) throw new Error('The answer was cut off');
      if (value.data === END) return;
      awaitMore();
      const piece = readPiece(value.data);
      if (piece) onPiece(piece);
    }
  } finally {
    clearTimeout(silence);
    // A connection that stays open after the last word is of no more use.
    reader?.cancel().catch(() => {});
  }
}
