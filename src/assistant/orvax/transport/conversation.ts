/*
 * Folds the events of a stream into a conversation of messages and state.
 * `createConversationReducer` gives a function that takes the held conversation and the next event
 * and returns the one to hold after it. Beside the conversation it keeps its own positions in the
 * streamed texts, so each stream needs a new reducer and its events must come in order. Texts and
 * tool call arguments both go through `join`, which tells repeated characters from new ones. Lists
 * of all messages go through `replaceMessages`, which also resets those positions.
 */
import type { ToolCall } from '@ag-ui/core';
import { isRecord } from '@frontend/guards';
import { noteSharedStart } from '../sharedStart';
import { readAgentMessages } from './readEvents';
import type { AgentEvent, AgentMessage, AgentState } from './types';

/** Never changed in place, so that whatever an event leaves alone stays the same object. */
export interface Conversation {
  readonly messages: readonly AgentMessage[];
  readonly state: AgentState;
}

type EventOf<Type extends AgentEvent['type']> = Extract<AgentEvent, { type: Type }>;

/** What streams in belongs to one of the last messages, so a long conversation costs no more. */
function findLastIndex(
  messages: readonly AgentMessage[],
  fits: (message: AgentMessage) => boolean,
): number {
  let index = messages.length - 1;
  while (index >= 0 && !fits(messages[index] as AgentMessage)) index -= 1;
  // -1 if none fits. Reading that index gives undefined, which the callers take as "not held yet".
  return index;
}

const findCall = (message: AgentMessage, id: string): ToolCall | undefined =>
  message.role === 'assistant' ? message.toolCalls?.find((call) => call.id === id) : undefined;

function replaceAt(
  messages: readonly AgentMessage[],
  index: number,
  message: AgentMessage,
): AgentMessage[] {
  // The copy leaves the held list as it was. Before `index`, both lists have the same objects.
  const next = messages.slice();
  next[index] = message;
  return noteSharedStart(next, messages, index);
}

/**
 * The order of keys counts, so equal messages with keys in another order pass as different and are
 * merely replaced.
 */
const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** With its tool calls, which also grow while they arrive. */
const getSize = (message: AgentMessage | undefined) => JSON.stringify(message ?? '').length;

/**
 * Applies the events of one attached stream.
 *
 * A run that is attached again is sent from its start, or from where it was cut. Where the stream
 * begins a text that is already held, what it repeats is compared and not added; where it goes on
 * without a beginning, it adds to the end.
 */
export function createConversationReducer({ isRepeating = false } = {}) {
  /** How far this stream has sent the texts that it began, by message or tool call. */
  const sent = new Map<string, number>();
  // Decides where a text without a start event is placed: at its beginning if true, at the end of
  // what is held if false.
  let isFromStart = false;

  function begin(id: string) {
    // A second start of the same text keeps the position reached so far.
    if (!sent.has(id)) sent.set(id, 0);
  }

  function join(id: string, held: string, delta: string): string {
    // The held text may have been shortened from outside, as by the agent's `setMessages`. The
    // outer limit then puts the position at its end instead of beyond it.
    const from = Math.min(sent.get(id) ?? (isFromStart ? 0 : held.length), held.length);
    const to = from + delta.length;
    sent.set(id, to);
    if (from === held.length) return held + delta;
    const repeated = held.slice(from, to);
    // Written anew, the agent's last word counts.
    if (!delta.startsWith(repeated)) return held.slice(0, from) + delta;
    // With 'One, two, th' held and the position at 4, ' two, three' repeats 8 characters, so 'ree'
    // is added. A piece that ends within the held text changes nothing.
    return to > held.length ? held + delta.slice(repeated.length) : held;
  }

  function addText(
    { messages, state }: Conversation,
    { messageId, delta }: { messageId: string; delta: string },
    role: 'assistant' | 'reasoning' | 'user' | 'system' | 'developer',
  ): Conversation {
    const index = findLastIndex(messages, ({ id }) => id === messageId);
    const message = messages[index];
    if (!message) {
      const started = { id: messageId, role, content: join(messageId, '', delta) };
      return { messages: [...messages, started], state };
    }
    // These two kinds take no streamed text, even if the id matches.
    if (message.role === 'activity' || message.role === 'tool') return { messages, state };
    // An assistant message that began with a tool call has no content yet, and counts as empty.
    const held = typeof message.content === 'string' ? message.content : '';
    const content = join(messageId, held, delta);
    if (content === message.content) return { messages, state };
    return { messages: replaceAt(messages, index, { ...message, content }), state };
  }

  function startToolCall(
    { messages, state }: Conversation,
    { toolCallId, toolCallName, parentMessageId = toolCallId }: EventOf<'TOOL_CALL_START'>,
  ): Conversation {
    // Must come before the return below. A call that is already held is then compared from 0 when
    // its arguments are repeated, where they would otherwise be added a second time.
    begin(toolCallId);
    if (messages.some((message) => findCall(message, toolCallId))) return { messages, state };
    const call: ToolCall = {
      id: toolCallId,
      type: 'function',
      function: { name: toolCallName, arguments: '' },
    };
    const index = findLastIndex(
      messages,
      ({ id, role }) => id === parentMessageId && role === 'assistant',
    );
    const parent = messages[index];
    // Without a fitting assistant message, the call gets one of its own at the end, under the
    // parent's id or, if none was named, the call's.
    if (parent?.role !== 'assistant') {
      const started = { id: parentMessageId, role: 'assistant' as const, toolCalls: [call] };
      return { messages: [...messages, started], state };
    }
    const toolCalls = [...(parent.toolCalls ?? []), call];
    return { messages: replaceAt(messages, index, { ...parent, toolCalls }), state };
  }

  function addArguments(
    { messages, state }: Conversation,
    { toolCallId, delta }: EventOf<'TOOL_CALL_ARGS'>,
  ): Conversation {
    const index = findLastIndex(messages, (message) => Boolean(findCall(message, toolCallId)));
    const message = messages[index];
    const held = message && findCall(message, toolCallId)?.function.arguments;
    // Arguments for an unknown call are dropped. The check is for undefined, since an empty string
    // is how each call starts.
    if (message?.role !== 'assistant' || held === undefined) return { messages, state };
    const text = join(toolCallId, held, delta);
    if (text === held) return { messages, state };
    const toolCalls = message.toolCalls?.map((call) =>
      call.id === toolCallId ? { ...call, function: { ...call.function, arguments: text } } : call,
    );
    return { messages: replaceAt(messages, index, { ...message, toolCalls }), state };
  }

  function addResult(
    { messages, state }: Conversation,
    { messageId, toolCallId, content }: EventOf<'TOOL_CALL_RESULT'>,
  ): Conversation {
    const result: AgentMessage = { id: messageId, role: 'tool', toolCallId, content };
    // A call has one result: a later one takes the place of the earlier, whatever its message id.
    const index = findLastIndex(
      messages,
      (message) => message.role === 'tool' && message.toolCallId === toolCallId,
    );
    if (index < 0) return { messages: [...messages, result], state };
    if (isSame(messages[index], result)) return { messages, state };
    return { messages: replaceAt(messages, index, result), state };
  }

  function replaceMessages(conversation: Conversation, list: unknown): Conversation {
    const held = new Map(conversation.messages.map((message) => [message.id, message]));
    const messages = readAgentMessages(list).map((message) => {
      // Equal messages keep their held objects, which the comparison by identity further down
      // relies on.
      const known = held.get(message.id);
      return known && isSame(known, message) ? known : message;
    });
    // An earlier state of the thread, sent again, would take away what has come since.
    const last = messages.at(-1);
    // Fewer messages, or as many with a smaller last one. A last message that isn't held yet never
    // counts as smaller.
    const isShorter =
      messages.length < held.size || getSize(last) < getSize(last && held.get(last.id));
    // One unknown id is enough for the list to be taken. An empty list in a replay is outdated as
    // long as anything is held.
    const isOutdated = isRepeating && isShorter && messages.every(({ id }) => held.has(id));
    if (isOutdated) return conversation;
    // The positions belonged to the replaced texts. From here on, a text that goes on without a
    // start event adds to the end of the listed one.
    sent.clear();
    isFromStart = false;
    const isKnown = messages.every((message, place) => message === conversation.messages[place]);
    // The length is compared too, since a list that merely leaves out the last messages also
    // matches place by place.
    if (isKnown && messages.length === conversation.messages.length) return conversation;
    return { ...conversation, messages };
  }

  return (conversation: Conversation, event: AgentEvent): Conversation => {
    switch (event.type) {
      case 'RUN_STARTED':
        // In a first run this stays false, so texts without a start event are added and not
        // compared.
        isFromStart = isRepeating;
        return conversation;
      case 'TEXT_MESSAGE_START':
        begin(event.messageId);
        // The empty delta creates the message if it is new, and leaves a held text as it is.
        return addText(conversation, { ...event, delta: '' }, event.role ?? 'assistant');
      case 'TEXT_MESSAGE_CONTENT':
        // The role matters just for a message that isn't held yet; a held one keeps its own.
        return addText(conversation, event, 'assistant');
      case 'REASONING_MESSAGE_START':
        begin(event.messageId);
        return addText(conversation, { ...event, delta: '' }, 'reasoning');
      case 'REASONING_MESSAGE_CONTENT':
        return addText(conversation, event, 'reasoning');
      case 'TOOL_CALL_START':
        return startToolCall(conversation, event);
      case 'TOOL_CALL_ARGS':
        return addArguments(conversation, event);
      case 'TOOL_CALL_RESULT':
        return addResult(conversation, event);
      case 'MESSAGES_SNAPSHOT':
        return replaceMessages(conversation, event.messages);
      case 'STATE_SNAPSHOT':
        return isRecord(event.snapshot) ? { ...conversation, state: event.snapshot } : conversation;
      default:
        // Events that carry nothing for the messages or the state, such as `TOOL_CALL_END`, give
        // back the same object.
        return conversation;
    }
  };
}
