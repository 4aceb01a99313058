import type { ServerSentEvent } from '@frontend/zweb-request';
import { operation } from '../operation';
import { payload } from '../row';
import { selectData } from '../selectors';

export interface TradeChatTurn {
  role: 'user' | 'assistant';
  content: string;
}

/** An answer of the trade chat, piece by piece; the event "[DONE]" ends it. */
export const { completeTradeChat } = operation('completeTradeChat', {
  module: 'tradeChat',
  method: 'POST',
  route: '/trade-chat/completions',
  body: payload<{ messages: readonly TradeChatTurn[] }>(),
  send: 'sse',
  select: selectData<ReadableStream<ServerSentEvent>>,
});
