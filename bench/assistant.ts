import { Subject } from 'rxjs';
import { ManualScriptedClock, ScriptedScheduler } from '../src/assistant/orvax/mock/clocks';
import { ScriptedCommandClient } from '../src/assistant/orvax/mock/ScriptedCommandClient';
import { ScriptedOrvaxAgent } from '../src/assistant/orvax/mock/ScriptedOrvaxAgent';
import { createItemsProjector } from '../src/assistant/orvax/projection/projectChatItems';
import { createOrvaxChatRuntime } from '../src/assistant/orvax/runtime/OrvaxChatRuntimeImpl';
import { buildCapabilityManifest } from '../src/assistant/orvax/tools/capabilities';
import { OrvaxAgentTransport } from '../src/assistant/orvax/transport';
import { decodeEventStream } from '../src/assistant/orvax/transport/decodeEventStream';
import {
  createHttpDataEvent,
  type HttpStreamEvent,
} from '../src/assistant/orvax/transport/streamingRequest';
import type { AgentEvent, AgentMessage } from '../src/assistant/orvax/transport/types';
import { compareCosts, type Ratio } from './measure';

const MESSAGES = 500;
/** One after the other, since the browser's clock is too coarse for the pieces of one. */
const ANSWERS = 5;
const PIECES = 200;
const PIECE = 'Prices move all the time. ';
const WORDS = PIECE.repeat(10);

/** Questions and answers, a card with every other answer. */
const HISTORY = Array.from({ length: MESSAGES }, (_unused, index): AgentMessage => {
  const id = `message-${index}`;
  const preview = { pair: 'BTC/USD', side: 'buy', amount: '$100', estimatedPrice: '$65,000' };
  const call = { name: 'render_trade_preview', arguments: JSON.stringify(preview) };
  switch (index % 4) {
    case 1:
      return { id, role: 'assistant', content: WORDS };
    case 2:
      return {
        id,
        role: 'assistant',
        content: WORDS,
        toolCalls: [{ id: `call-${index}`, type: 'function', function: call }],
      };
    case 3:
      return {
        id,
        role: 'tool',
        toolCallId: `call-${index - 1}`,
        content: '{"outcome":"acknowledged"}',
      };
    default:
      return { id, role: 'user', content: 'And now?' };
  }
});

const ids = { threadId: 'thread', runId: 'run' };
const toWire = (...events: AgentEvent[]) =>
  createHttpDataEvent(
    new TextEncoder().encode(events.map((event) => `data: ${JSON.stringify(event)}\n\n`).join('')),
  );
const begin = toWire({ type: 'RUN_STARTED', ...ids });
const answers = Array.from({ length: ANSWERS }, (_unused, index) =>
  toWire({ type: 'TEXT_MESSAGE_CONTENT', messageId: `answer-${index}`, delta: PIECE }),
);

/** Reads what the backend sends, without a connection. */
class WireAgent extends ScriptedOrvaxAgent {
  readonly wire = new Subject<HttpStreamEvent>();

  override connect() {
    super.connect();
    return decodeEventStream(this.wire, (error) => {
      throw error;
    });
  }
}

/** The time in which an answer's pieces get from the connection to the transcript's items. */
async function takeIn(initialMessages: readonly AgentMessage[]): Promise<number> {
  const agent = new WireAgent({ initialMessages });
  const scheduler = new ScriptedScheduler(new ManualScriptedClock(0));
  const runtime = createOrvaxChatRuntime({
    transport: new OrvaxAgentTransport(agent),
    commandClient: new ScriptedCommandClient(agent, scheduler, {
      onSendMessage: () => ({ runId: ids.runId, steps: [] }),
    }),
    sessionStore: {
      read: () => undefined,
      write: () => {},
      readDraft: () => '',
      writeDraft: () => {},
      clear: () => {},
    },
    getCapabilityManifest: () =>
      buildCapabilityManifest({ supportedActionTools: [], platform: 'web' }),
  });
  const project = createItemsProjector({});
  let items = project([], [], '');
  runtime.subscribe(({ messageParts, stepTimelines, threadId }) => {
    items = project(messageParts, stepTimelines, threadId);
  });
  await runtime.send('Go on');
  agent.wire.next(begin);
  await Promise.resolve();

  const start = performance.now();
  for (const piece of answers) {
    for (let count = 0; count < PIECES; count += 1) {
      agent.wire.next(piece);
      // What has arrived is told to the runtime's listeners in a microtask.
      await Promise.resolve();
    }
  }
  const duration = performance.now() - start;
  const last = items.at(-1);
  runtime.destroy();
  if (last?.kind !== 'text_message' || last.text.length !== PIECES * PIECE.length) {
    throw new Error('A piece was lost');
  }
  return duration;
}

export async function measureAssistant(): Promise<Ratio> {
  const ratio = await compareCosts(
    () => takeIn(HISTORY),
    () => takeIn([]),
    41,
  );
  return {
    name: `A piece of an answer after ${MESSAGES} messages against one in an empty conversation`,
    ratio,
    aim: 1.5,
  };
}
