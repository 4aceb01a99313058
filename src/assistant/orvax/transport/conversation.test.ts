/** @jest-environment node */
import { type Conversation, createConversationReducer } from './conversation';
import type { AgentEvent, AgentMessage } from './types';

const user: AgentMessage = { id: 'u', role: 'user', content: 'Hello' };
const begin = (messageId = 'a'): AgentEvent => ({
  type: 'TEXT_MESSAGE_START',
  messageId,
  role: 'assistant',
});
const text = (delta: string, messageId = 'a'): AgentEvent => ({
  type: 'TEXT_MESSAGE_CONTENT',
  messageId,
  delta,
});
const call = (toolCallId: string): AgentEvent => ({
  type: 'TOOL_CALL_START',
  toolCallId,
  toolCallName: 'render_trade_preview',
  parentMessageId: 'a',
});
const args = (toolCallId: string, delta: string): AgentEvent => ({
  type: 'TOOL_CALL_ARGS',
  toolCallId,
  delta,
});
/**
 * The cast lets a test put entries into the list that are no messages at all.
 */
const snapshot = (...messages: unknown[]) =>
  ({ type: 'MESSAGES_SNAPSHOT', messages }) as AgentEvent;

/**
 * Each call makes one new reducer, so it stands for one attached stream. What an earlier call had
 * counted as sent is forgotten, and only the conversation is carried over.
 */
const apply = (
  events: AgentEvent[],
  conversation: Conversation = { messages: [user], state: {} },
  options?: Parameters<typeof createConversationReducer>[0],
) => events.reduce(createConversationReducer(options), conversation);

/**
 * The reasoning text comes without its start event on purpose of no other step: its replay is
 * placed by `RUN_STARTED` alone.
 */
const run: AgentEvent[] = [
  { type: 'RUN_STARTED', threadId: 'thread', runId: 'run' },
  begin(),
  text('I have '),
  text('prepared it.'),
  call('t'),
  args('t', '{"pair":'),
  args('t', '"BTC/USD"}'),
  { type: 'TOOL_CALL_END', toolCallId: 't' },
  { type: 'TOOL_CALL_RESULT', messageId: 'r', toolCallId: 't', content: '{}' },
  { type: 'REASONING_MESSAGE_CONTENT', messageId: 'b', delta: 'Hm' },
];

test('wherever a run is cut, its replay from the start adds exactly what was missing', () => {
  const whole = apply(run);
  expect(whole.messages).toMatchObject([
    user,
    {
      content: 'I have prepared it.',
      toolCalls: [{ id: 't', function: { arguments: '{"pair":"BTC/USD"}' } }],
    },
    { role: 'tool', toolCallId: 't' },
    { role: 'reasoning', content: 'Hm' },
  ]);
  // Both ends are covered: at 0 only the user's message is held, and at `run.length` the replay
  // must add nothing.
  for (let cut = 0; cut <= run.length; cut += 1) {
    const held = apply(run.slice(0, cut));
    // With the whole run held, 'Hm' has no start event to set its position. It is compared from 0
    // because a repeating `RUN_STARTED` came first; otherwise it would be added again as 'HmHm'.
    expect(apply(run, held, { isRepeating: true })).toEqual(whole);
  }
});

test('a replay may divide the text otherwise, and may have another end', () => {
  const held = apply([begin(), text('One, two, th')]);
  const textOf = ({ messages }: Conversation) => messages.at(-1)?.content;
  // 'One,' moves the position to 4. ' two, three' then covers 4 to 15 while 12 characters are
  // held, so only 'ree' is added, and '.' follows at the end.
  expect(textOf(apply([begin(), text('One,'), text(' two, three'), text('.')], held))).toBe(
    'One, two, three.',
  );
  // 'One, or' differs from the held 'One, tw', so the held text is dropped from that piece's start
  // and ' none' is added to the new one.
  expect(textOf(apply([begin(), text('One, or'), text(' none')], held))).toBe('One, or none');
});

test('a stream that goes on from the cut adds to the end', () => {
  const held = apply([begin(), text('One, ')]);
  // Without a start event or a repeating run, the position is the end of the held text.
  expect(apply([text('two')], held).messages.at(-1)?.content).toBe('One, two');
});

test('a list of all messages replaces the held one, but for an outdated list of a replay', () => {
  const held = apply([begin(), text('Yes')]);
  const replaced = apply(
    [snapshot({ ...user }, { id: 'x' }, null, { id: 'y', role: 'tool' })],
    held,
  );
  expect(replaced.messages).toEqual([user]);
  // The list brought a copy of the user's message, but an equal message keeps its held object.
  expect(replaced.messages[0]).toBe(user);
  // One listed message against two held, both ids known: the list is outdated, and the very same
  // conversation comes back.
  expect(apply([snapshot(user)], held, { isRepeating: true })).toBe(held);
});

test('messages that an event leaves alone stay the same objects', () => {
  const held = apply([begin(), text('Yes')]);
  const next = apply([text('!')], held);
  expect(next.messages[0]).toBe(held.messages[0]);
  // The older conversation must not see the '!', which shows that nothing is changed in place.
  expect(held.messages[1]?.content).toBe('Yes');
});

test('a list that is further than what is held counts also in a replay', () => {
  const held = apply([begin(), text('One')]);
  const answer = held.messages[1] as object;
  const listing = (content: string) => [snapshot(user, { ...answer, content })];
  const replay = (content: string) => apply(listing(content), held, { isRepeating: true });
  expect(replay('One, two').messages[1]).toMatchObject({ content: 'One, two' });
  // Both lists have two messages, so the size of the last one decides: 'On' is shorter than 'One'.
  expect(replay('On')).toBe(held);
  // An equal list isn't outdated, but as each message is swapped for its held object, nothing is
  // left to replace.
  expect(replay('One')).toBe(held);
});
