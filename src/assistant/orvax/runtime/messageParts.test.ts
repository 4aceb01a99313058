/** @jest-environment node */
import { OrvaxActionLedger } from '../tools/actionLedger';
import type { ToolRegistry } from '../tools/types';
import { countMessagesToCall } from './messageContent';
import { type MessagePartInputs, normalizeMessageParts } from './messageParts';
import type { ApprovalRequestRecord, OrvaxAgentMessage, OrvaxMessagePart } from './types';
import { upsertApprovalRequest } from './upserts';

/**
 * Only `show` is known, as a tool that renders. Any other name has no entry, which is how a tool
 * of the backend looks to the app.
 */
const toolRegistry = {
  get: (name) => (name === 'show' ? { toolClass: 'render' } : undefined),
  list: () => [],
} as ToolRegistry;

/**
 * With `previous` empty, a projection starts anew unless a test passes in earlier parts.
 */
const none: MessagePartInputs = {
  messages: [],
  state: {},
  toolCallCompletion: new Set<string>(),
  actionLedger: new OrvaxActionLedger(),
  approvalRequests: [],
  pendingToolResultsByCallId: new Map(),
  toolRegistry,
  previous: [],
};

const write = (id: string, content = 'Hi'): OrvaxAgentMessage => ({ id, role: 'user', content });
const say = (id: string, content: string): OrvaxAgentMessage => ({
  id,
  role: 'assistant',
  content,
});
/**
 * The arguments are raw text, so a test can cut them off in the middle. The message's id is
 * derived from the call's: call `a` sits in message `m-a`.
 */
const call = (id: string, text = '{}', name = 'show'): OrvaxAgentMessage => ({
  id: `m-${id}`,
  role: 'assistant',
  toolCalls: [{ id, type: 'function', function: { name, arguments: text } }],
});
const result = (toolCallId: string, content: string): OrvaxAgentMessage => ({
  id: `r-${toolCallId}`,
  role: 'tool',
  toolCallId,
  content,
});

const project = (inputs: Partial<MessagePartInputs>) =>
  normalizeMessageParts({ ...none, ...inputs });

describe('a tool call', () => {
  // The entries are named after the state they are in, and a row picks one by giving its call the
  // same id.
  const ledger = new OrvaxActionLedger();
  ledger.markQueued('queued', 'show', 1);
  ledger.markSettled('settled', 'show', 'timed_out', 1);

  // The same cut text `{"a":` is `streaming` until the call's id is in `toolCallCompletion`, and
  // `invalid` after that. Text that already parses needs no such mark, as the row with `{"a":1}`
  // shows. For the status, a result in the thread goes before one given here, and the active
  // action goes before what the ledger has settled.
  test.each<[string, Partial<MessagePartInputs>, object]>([
    [
      'still arriving',
      { messages: [call('a', '{"a":')] },
      { parseState: 'streaming', status: 'streaming' },
    ],
    [
      'that arrived broken',
      { messages: [call('a', '{"a":')], toolCallCompletion: new Set(['a']) },
      { parseState: 'invalid', status: 'streaming' },
    ],
    [
      'with a list as its arguments',
      { messages: [call('a', '[{}]')], toolCallCompletion: new Set(['a']) },
      { parseState: 'invalid', args: undefined },
    ],
    [
      'without arguments',
      { messages: [call('a', '')], toolCallCompletion: new Set(['a']) },
      { parseState: 'ready', args: {}, status: 'awaiting_response' },
    ],
    [
      'that waits',
      { messages: [call('a', '{"a":1}\n')] },
      { args: { a: 1 }, status: 'awaiting_response', toolClass: 'render', parentMessageId: 'm-a' },
    ],
    ['of the backend', { messages: [call('a', '{}', 'other')] }, { toolClass: undefined }],
    ['in the queue', { messages: [call('queued')], actionLedger: ledger }, { status: 'running' }],
    [
      'that is settled',
      { messages: [call('settled')], actionLedger: ledger },
      { status: 'timed_out' },
    ],
    [
      'that runs once more',
      { messages: [call('settled')], actionLedger: ledger, activeActionToolCallId: 'settled' },
      { status: 'running' },
    ],
    [
      'answered here',
      {
        messages: [call('a')],
        pendingToolResultsByCallId: new Map([['a', { outcome: 'declined' }]]),
      },
      { status: 'declined', resultSource: 'pending_local' },
    ],
    [
      'answered in the thread',
      {
        messages: [call('a'), result('a', '{"outcome":1}')],
        pendingToolResultsByCallId: new Map([['a', { outcome: 'declined' }]]),
      },
      { status: 'completed', resultSource: 'tool_message', resultJson: { outcome: 1 } },
    ],
    [
      'answered with an object in place of its text',
      { messages: [call('a'), { ...result('a', ''), content: { outcome: 'declined' } as never }] },
      { status: 'declined', resultSource: 'tool_message' },
    ],
    [
      'answered with plain words',
      { messages: [call('a', '{'), result('a', 'Done')] },
      { status: 'completed', resultJson: undefined },
    ],
  ])('%s', (_, inputs, expected) => {
    // The call is the first part also in rows that have a result, since the result is read into
    // it.
    expect(project(inputs)[0]).toMatchObject(expected);
  });

  test('by which the agent answers is a message', () => {
    // The text is shown while the arguments still arrive: the unfinished `{"message":"Hel` already
    // gives `Hel`.
    const [part] = project({ messages: [call('a', '{"message":"Hel', 'respond_to_user')] });
    expect(part).toMatchObject({ kind: 'text_message', role: 'assistant', text: 'Hel' });
  });
});

describe('an approval', () => {
  const messages = [write('1'), call('buy', '{"side":"buy"}', 'v2_execute')];
  // The request gets the count of messages up to its call, here 2, and this count gives it its
  // place among the parts.
  const ask = (asked: readonly OrvaxAgentMessage[]) =>
    upsertApprovalRequest([], countMessagesToCall(asked, 'buy'), {
      call_id: 'buy',
      tool: 'v2_execute',
    });
  const approvalRequests = ask(messages);
  const kindsOf = (inputs: Partial<MessagePartInputs>) =>
    project({ approvalRequests, ...inputs }).map(({ kind }) => kind);

  test('stands in the place of the call that it pauses, and keeps it', () => {
    expect(kindsOf({ messages })).toEqual(['text_message', 'approval_request']);
    expect(kindsOf({ messages: [...messages, say('2', 'Done')] })).toEqual([
      'text_message',
      'approval_request',
      'text_message',
    ]);
    // The count of 2 reaches past this thread of one message, and the approval then comes last.
    expect(kindsOf({ messages: [write('1')] })).toEqual(['text_message', 'approval_request']);
    // Attached again, the run asks once more after all that has come since.
    const later = [...messages, result('buy', ''), say('2', 'Done')];
    // `later` has four messages, but the call is the second, so the count is again 2. Counting all
    // four would put the approval behind `Done`.
    expect(kindsOf({ messages: later, approvalRequests: ask(later) })[1]).toBe('approval_request');
  });

  test.each([
    ['APPROVED', 'completed', 'approved'],
    ['REJECTED', 'declined', 'declined'],
  ])('%s in the thread is the customer’s decision', (word, status, outcome) => {
    // The marker is written out and not imported, so a change to the text that is exchanged makes
    // this test fail.
    const answered = [...messages, result('buy', `__TOOL_APPROVAL__:${word}`)];
    const expected = { kind: 'approval_request', status, resultJson: { outcome } };
    expect(project({ approvalRequests, messages: answered })[1]).toMatchObject(expected);
    // After a restart, only the thread tells of it.
    const restored = { ...expected, details: { side: 'buy' } };
    // No request is passed in here, so the details have to come from the arguments of the call
    // itself.
    expect(project({ messages: answered })[1]).toMatchObject(restored);
  });
});

test('an order that was decided elsewhere is an approval that is done, and no open one', () => {
  // The answer is an order and not one of the two markers, and there is no request either. The
  // name of the tool and the presence of a result have to be enough.
  const messages = [call('buy', '{"side":"buy"}', 'v2_execute'), result('buy', '{"order":"o-1"}')];
  expect(project({ messages })).toMatchObject([{ kind: 'approval_request', status: 'completed' }]);
});

describe('what has not changed stays the same object', () => {
  // Five messages make four parts, because the result of `a` belongs to its call. In the lists
  // below, the second flag is therefore the call and the third is the message `One`.
  const messages = [
    write('1'),
    call('a', '{"a":1}'),
    result('a', '{"b":1}'),
    say('2', 'One'),
    say('3', 'T'),
  ];
  // Gives one flag for each new part: whether it is the same object as the earlier part at that
  // index. A part past the end of the earlier ones counts as changed.
  const next = (inputs: Partial<MessagePartInputs>, previous: readonly OrvaxMessagePart[]) => {
    // `previous` is set after the spread, so a row can't replace it by accident.
    const parts = project({ ...inputs, previous });
    // Going on from the last parts gives what starting anew does.
    expect(parts).toEqual(project(inputs));
    return parts.map((part, index) => part === previous[index]);
  };

  // Cutting the thread to two messages takes away the result of `a`, so its call changes. A cloned
  // thread has new message objects: the texts keep their parts, but the call doesn't. An answer
  // given here for `a` changes nothing, since the thread already holds one.
  test.each<[string, Partial<MessagePartInputs>, boolean[]]>([
    [
      'a piece arrives',
      { messages: [...messages.slice(0, -1), say('3', 'Two')] },
      [true, true, true, false],
    ],
    [
      'a message is added',
      { messages: [...messages, write('4')] },
      [true, true, true, true, false],
    ],
    [
      'a result arrives',
      { messages: [...messages, call('b'), result('b', '')] },
      [true, true, true, true, false],
    ],
    ['messages are gone', { messages: messages.slice(0, 2) }, [true, false]],
    [
      'the whole thread is sent again',
      { messages: structuredClone(messages) },
      [true, false, true, true],
    ],
    [
      'another call ended',
      { messages, toolCallCompletion: new Set(['x']) },
      [true, true, true, true],
    ],
    [
      'an answer is given here',
      { messages, pendingToolResultsByCallId: new Map([['a', {}]]) },
      [true, true, true, true],
    ],
  ])('when %s', (_, inputs, kept) => {
    expect(next(inputs, project({ messages }))).toEqual(kept);
  });

  test('and approvals move with the messages that come back', () => {
    // A count of 3 is more than the one message that `previous` is made from, as when an approval
    // is known before the thread has come back.
    const approvalRequests: readonly ApprovalRequestRecord[] = upsertApprovalRequest([], 3, {
      call_id: 'x',
      tool: 'v2_execute',
    });
    const previous = project({ messages: messages.slice(0, 1), approvalRequests });
    // Flags compare by index, so a part that moved counts as changed. The approval was second, and
    // the call takes that place once the messages are back; only the first message stays where it
    // was.
    expect(next({ messages, approvalRequests }, previous)).toEqual([
      true,
      false,
      false,
      false,
      false,
    ]);
  });
});

// An answer arrives in many small pieces, so reading the whole thread for each of them would cost
// more the longer the chat gets.
test('a piece is taken in without looking at the messages before it', () => {
  const read = jest.fn(() => 'text');
  // The content is a getter that counts its reads, so any look at an old message's text shows up
  // in `read`.
  const long = Array.from({ length: 500 }, (_, index) =>
    Object.defineProperty(say(`${index}`, ''), 'content', { get: read }),
  );
  const previous = project({ messages: [...long, say('last', 'a')] });
  // The first projection has to read all the messages, so its reads are cleared before the one
  // that is measured.
  read.mockClear();
  // The 500 message objects are the same as before and just the last is new, though the list
  // around them is a new one. The length shows that the old parts were carried over and not
  // dropped.
  expect(project({ messages: [...long, say('last', 'ab')], previous })).toHaveLength(501);
  expect(read).not.toHaveBeenCalled();
});
