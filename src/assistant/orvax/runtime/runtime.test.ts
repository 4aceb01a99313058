/*
 * Drives the whole chat runtime against `FakeBackend`, which records runs in memory and can refuse
 * commands, lose their answers or cut its stream. A test gets both from `start`, sends or answers
 * through the runtime, pushes agent events, and advances the fake clock before it looks at the
 * snapshot, the texts or the recorded calls. The storage is shared, so a restart is a second
 * `start` with the same backend, and it is cleared before each test. Reconnects, resends and
 * delayed writes wait for timers, so they happen when a test moves the clock.
 */
import { Observable, Subject } from 'rxjs';
import { OrvaxActionExecutor } from '../tools/actionExecutor';
import { createToolRegistry, orvaxToolRegistry } from '../tools/registry';
import { OrvaxAgentTransport } from '../transport';
import { ProtocolAgent } from '../transport/agent';
import type { OrvaxCommandClient, SendToolResultRequest } from '../transport/commandClient';
import { OrvaxHttpError, OrvaxSilenceError } from '../transport/errors';
import { createStreamAttachSignal } from '../transport/streamAttachSignal';
import type { AgentEvent, AgentRunInput } from '../transport/types';
import { createOrvaxChatRuntime, type OrvaxRuntimeConfig } from './OrvaxChatRuntimeImpl';
import { createInMemoryOrvaxKeyValueStore } from './sessionStorage';
import { createOrvaxSessionStore } from './sessionStore';

/**
 * `fetch` rejects with a `TypeError` when no response came at all, and the runtime reports that as
 * `network_unavailable`, in contrast to an `OrvaxHttpError`, which carries a status.
 */
const unreachable = () => new TypeError('Failed to fetch');

/** Replays a run from its start to whoever attaches, as the backend does. */
class FakeBackend extends ProtocolAgent {
  /**
   * The order in which runs were added matters: `push` and a `connect` without a run id take the
   * last one. Each list is what a reader gets replayed.
   */
  readonly runs = new Map<string, AgentEvent[]>();
  /**
   * Noted before the outcome is known, so failed tries count too. A test that replaces a command
   * has to note its calls itself, or they are missing here.
   */
  readonly calls: [string, unknown][] = [];
  /** What the next commands of a name fail with; `lostAnswers` have taken effect all the same. */
  readonly failures = new Map<string, unknown>();
  readonly lostAnswers = new Set<string>();
  /**
   * Run ids by `clientRequestId`, so that a message sent again finds its run instead of starting
   * another.
   */
  readonly known = new Map<string, string>();
  /**
   * Keeps the first result for a call. A later one is accepted without an error but changes
   * nothing, so a wrong answer that got here first would stay visible.
   */
  readonly results = new Map<string, SendToolResultRequest>();
  /**
   * Stays in force until a test takes it back, unlike an entry in `failures`, which is used up by
   * one command.
   */
  attachFailure: unknown;
  #live = new Subject<AgentEvent>();
  #attach = createStreamAttachSignal();

  /**
   * Emits nothing and never ends: here a run begins with `sendMessage` and is read through
   * `connect`.
   */
  run = () => new Observable<AgentEvent>();

  /**
   * Nothing but the note in `calls` happens before someone subscribes. A reader then gets the
   * run's record from its start, followed by whatever is pushed live, whichever run that belongs
   * to.
   */
  connect({ runId = [...this.runs.keys()].at(-1) ?? '' }: AgentRunInput) {
    this.calls.push(['connect', runId]);
    return new Observable<AgentEvent>((observer) => {
      if (this.attachFailure) {
        // Two sides wait for this and both must hear of it: whoever awaits the attach signal, and
        // whoever reads the stream.
        this.#attach.reject(this.attachFailure);
        observer.error(this.attachFailure);
        return undefined;
      }
      this.#attach.resolve();
      // Replay and subscription follow each other without a pause. With a wait between them, an
      // event pushed meanwhile would reach this reader in neither way.
      for (const event of this.runs.get(runId) ?? []) observer.next(event);
      return this.#live.subscribe(observer);
    });
  }

  /**
   * Whoever still waits for the former attach is released with a rejection first; once the signal
   * is replaced, nothing here could settle it any more.
   */
  beginNextStreamAttach() {
    this.#attach.reject(new Error('superseded'));
    this.#attach = createStreamAttachSignal();
    return this.#attach.promise;
  }

  waitForNextStreamAttach = () => this.#attach.promise;

  /**
   * Recording comes first, so that a reader who attaches later finds the event in the replay. It
   * goes to the latest run, whatever `runId` the event names, and before the first message it is
   * recorded nowhere.
   */
  push(...events: AgentEvent[]) {
    for (const event of events) {
      [...this.runs.values()].at(-1)?.push(event);
      this.#live.next(event);
    }
  }

  /**
   * The new subject has to be in place before the old one fails, since a reader that attaches
   * again at once would otherwise subscribe to one that has ended. The records stay, so what is
   * pushed while nobody reads arrives with the next replay.
   */
  cut(failure: unknown = unreachable()) {
    const cut = this.#live;
    this.#live = new Subject();
    cut.error(failure);
  }

  /**
   * Can fail on either side of `act`. An entry in `failures` throws before it, so nothing has
   * taken effect; one in `lostAnswers` throws after it, so the backend has acted and just the
   * caller doesn't know. Both are used up by the call.
   */
  #answer<Answer>(name: string, request: unknown, act: () => Answer): Answer {
    this.calls.push([name, request]);
    const failure = this.failures.get(name);
    this.failures.delete(name);
    if (failure) throw failure;
    const answer = act();
    if (this.lostAnswers.delete(name)) throw unreachable();
    return answer;
  }

  commandClient: OrvaxCommandClient = {
    supportsRemoteCancel: true,
    createSession: async (request) =>
      this.#answer('createSession', request, () => ({ chatId: 'chat', threadId: 'thread' })),
    sendMessage: async (request) =>
      this.#answer('sendMessage', request, () => {
        // The first message gives `run-1`, the next `run-2`. A `clientRequestId` seen before gives
        // its old run, whose record is left as it is.
        const runId = this.known.get(request.clientRequestId) ?? `run-${this.runs.size + 1}`;
        this.known.set(request.clientRequestId, runId);
        if (!this.runs.has(runId)) {
          this.runs.set(runId, [{ type: 'RUN_STARTED', threadId: 'thread', runId }]);
        }
        return { runId, chatId: 'chat', threadId: 'thread' };
      }),
    sendToolResult: async (request) =>
      this.#answer('sendToolResult', request, () => {
        if (!this.results.has(request.toolCallId)) this.results.set(request.toolCallId, request);
      }),
    cancel: async (request) => this.#answer('cancel', request, () => {}),
    resumeStream: async (request) => this.#answer('resumeStream', request, () => request),
  };
}

/**
 * Without a second argument the words go to the message that `begin` opens. Another id, as in
 * `write('Hi', 'second')`, makes a message of its own without a start event.
 */
const write = (delta: string, messageId = 'answer'): AgentEvent => ({
  type: 'TEXT_MESSAGE_CONTENT',
  messageId,
  delta,
});
const begin: AgentEvent = { type: 'TEXT_MESSAGE_START', messageId: 'answer', role: 'assistant' };
const end: AgentEvent = { type: 'TEXT_MESSAGE_END', messageId: 'answer' };
const finish: AgentEvent = { type: 'RUN_FINISHED', threadId: 'thread', runId: 'run-1' };
/**
 * The arguments arrive whole, in one delta. The call names the message of `begin` as its parent,
 * also when it is pushed after `end`.
 */
const callTool = (toolCallId: string, toolCallName: string, args: object): AgentEvent[] => [
  { type: 'TOOL_CALL_START', toolCallId, toolCallName, parentMessageId: 'answer' },
  { type: 'TOOL_CALL_ARGS', toolCallId, delta: JSON.stringify(args) },
  { type: 'TOOL_CALL_END', toolCallId },
];
/**
 * The interruption carries the id of the call. By that id `normalizeMessageParts` leaves out the
 * plain call and shows the approval request in its stead.
 */
const askApproval: AgentEvent[] = [
  ...callTool('buy', 'v2_execute', { side: 'buy' }),
  {
    type: 'CUSTOM',
    name: 'approval_interruption',
    value: { call_id: 'buy', tool: 'v2_execute', arguments: { side: 'buy' } },
  },
];
const approve = {
  toolCallId: 'buy',
  toolName: 'v2_execute',
  result: { outcome: 'approved' },
  transportContent: '__TOOL_APPROVAL__:APPROVED',
};

/** Lets everything happen that waits for no more than an answer. */
async function settle() {
  // Ten steps of 1 ms, each of which also lets waiting promises go on, so that several answers in
  // a row can come in. A timer set for later than that needs an advance of its own.
  for (let turn = 0; turn < 10; turn += 1) await jest.advanceTimersByTimeAsync(1);
}
const storage = createInMemoryOrvaxKeyValueStore();
const shown = { isFocused: true, isForeground: true, isNetworkAvailable: true };

/**
 * Given the backend of an earlier runtime, this amounts to a restart of the app: the runs, the
 * results and the storage are still there. `config` is spread last, so it can replace each of the
 * parts above it.
 */
function start(backend = new FakeBackend(), config: Partial<OrvaxRuntimeConfig> = {}) {
  const runtime = createOrvaxChatRuntime({
    transport: new OrvaxAgentTransport(backend),
    commandClient: backend.commandClient,
    sessionStore: createOrvaxSessionStore(storage),
    getCapabilityManifest: () => ({
      version: 1,
      toolContractVersion: 1,
      screen: 'orvax_agentic_chat',
      platform: 'web',
      tools: { trade_preview: true, earn: true },
      toolVersions: {},
    }),
    ...config,
  });
  const getTexts = () =>
    runtime
      .getSnapshot()
      .messageParts.flatMap((part) => (part.kind === 'text_message' ? [part.text] : []));
  const getCalls = (name: string) =>
    backend.calls.filter(([called]) => called === name).map(([, request]) => request);
  return { backend, runtime, getTexts, getCalls };
}

beforeEach(() => {
  jest.useFakeTimers();
  createOrvaxSessionStore(storage).clear();
});
// Timers that a runtime left behind go with the fake clock, so they don't fire in the next test.
afterEach(() => jest.useRealTimers());

test('a message is answered, and the turn ends with its run', async () => {
  const { backend, runtime, getTexts, getCalls } = start();
  await runtime.send(' Hello ');
  backend.push(begin, write('Good '), write('morning'));
  await settle();
  expect(getTexts()).toEqual(['Hello', 'Good morning']);
  expect(runtime.getSnapshot()).toMatchObject({
    requestState: 'running',
    streamState: 'streaming',
    connectionState: 'open',
    isStreaming: true,
  });
  backend.push(end, finish);
  await settle();
  expect(runtime.getSnapshot()).toMatchObject({ requestState: 'idle', isStreaming: false });
  await runtime.send('And now?');
  // The second message goes into the thread that the first one opened.
  expect(getCalls('createSession')).toHaveLength(1);
});

test('an answer goes on without a gap or a repeat after a cut and after a restart', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One, '));
  backend.cut();
  // Falls between the cut and the next attach, so it comes with the replay alone. That replay also
  // repeats 'One, ', which must not be added to what is already shown.
  backend.push(write('two, '));
  await jest.advanceTimersByTimeAsync(1000);
  expect(getTexts()).toEqual(['Hello', 'One, two, ']);
  runtime.destroy();

  // No runtime reads at this moment, but the run records it for the one that starts next.
  backend.push(write('three'));
  const restarted = start(backend);
  await restarted.runtime.bootstrap();
  await settle();
  backend.push(write('.'), end, finish);
  await settle();
  expect(restarted.getTexts()).toEqual(['Hello', 'One, two, three.']);
  expect(restarted.runtime.getSnapshot()).toMatchObject({
    threadId: 'thread',
    requestState: 'idle',
  });
});

test('what the agent suggested before the last message is gone after a restart too', async () => {
  const { backend, runtime } = start();
  await runtime.send('Hello');
  const snapshot = { quick_replies: [{ id: 'r', label: 'Buy', action_payload: 'Buy' }], mood: 1 };
  backend.push({ type: 'STATE_SNAPSHOT', snapshot }, begin, write('Hi'), end, finish);
  await settle();
  expect(runtime.getSnapshot().agentState).toEqual(snapshot);
  await runtime.send('Thanks');
  runtime.destroy();
  const restarted = start(backend);
  await restarted.runtime.bootstrap();
  // `quick_replies` belonged to the answer before 'Thanks' and must not be offered again. `mood`
  // shows that the rest of the state is kept.
  expect(restarted.runtime.getSnapshot().agentState).toEqual({ mood: 1 });
});

test('the agent’s steps keep their place when a run is read again', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push({ type: 'STEP_STARTED', stepName: 'Getting a price' }, begin, write('Here'), end);
  backend.push(...askApproval);
  await settle();
  const { stepTimelines } = runtime.getSnapshot();
  expect(stepTimelines).toHaveLength(1);
  runtime.destroy();
  const restarted = start(backend);
  await restarted.runtime.bootstrap();
  await settle();
  // The restarted chat builds the timeline from the replay, where all events come at once.
  // Comparing the whole of it would reveal a step that was doubled or had moved.
  expect(restarted.runtime.getSnapshot().stepTimelines).toEqual(stepTimelines);
});

test('an answer is whole after a restart in the moment of its end', async () => {
  const { backend, runtime } = start();
  await runtime.send('Hi');
  await settle();
  backend.push(begin, write('All '), write('of it'), end, finish);
  // Read straight after the push, with no time passing: a finished run has to be in the storage at
  // once, as a delayed write would be lost with the app.
  const { messages } = createOrvaxSessionStore(storage).read() ?? {};
  expect(messages).toMatchObject([{ content: 'Hi' }, { content: 'All of it' }]);
});

test('a stream that stays away can be resumed; one that is gone asks for the message again', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  backend.attachFailure = unreachable();
  backend.cut();
  // Long enough for the runtime to use up its own tries, after which it leaves the next one to the
  // customer.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(runtime.getSnapshot()).toMatchObject({
    connectionState: 'failed',
    error: { code: 'stream_interrupted', retryable: true },
  });
  backend.attachFailure = undefined;
  await runtime.resumeStream();
  backend.push(write(' two'));
  await settle();
  expect(getTexts()).toEqual(['Hello', 'One two']);
  expect(runtime.getSnapshot().error).toBeUndefined();

  // A 404 is no lost line: the stream doesn't exist any more, so resuming is no way out. One
  // second is enough here for the error to appear, as there is nothing to wait for.
  backend.attachFailure = new OrvaxHttpError('HTTP 404: gone', 404, 'gone');
  backend.cut();
  await jest.advanceTimersByTimeAsync(1000);
  expect(runtime.getSnapshot().error?.message).toMatch('Resend your message.');
});

test('a message whose answer was lost is sent again as the same one', async () => {
  const { backend, runtime, getTexts, getCalls } = start();
  // The backend has begun `run-1`, and the chat can't tell this from a message that never arrived.
  backend.lostAnswers.add('sendMessage');
  await runtime.send('Hello');
  expect(runtime.getSnapshot()).toMatchObject({
    requestState: 'failed',
    error: { code: 'network_unavailable', retryable: true },
  });
  backend.lostAnswers.add('sendMessage');
  // The same text after a failure counts as the same message, so 'Hello' is shown once. Its answer
  // is lost again, which leaves the message to be sent after the restart.
  await runtime.send('Hello');
  expect(getTexts()).toEqual(['Hello']);
  runtime.destroy();

  const restarted = start(backend);
  await restarted.runtime.bootstrap();
  await settle();
  backend.push(begin, write('Hi'));
  await settle();
  expect(restarted.getTexts()).toEqual(['Hello', 'Hi']);
  const sent = getCalls('sendMessage');
  // All three requests are equal, `clientRequestId` included. That id leads the backend back to
  // `run-1`; with a new one the customer's message would have been worked on up to three times.
  expect(sent).toEqual([sent[0], sent[0], sent[0]]);
  expect(backend.runs.size).toBe(1);
});

test('an approval is delivered once, however often it is given, lost or replayed', async () => {
  const { backend, runtime, getCalls } = start();
  await runtime.send('Buy');
  backend.push(begin, write('Sure.'), end, ...askApproval);
  await settle();
  // No `RUN_FINISHED` was pushed, yet the chat is idle: it is the customer's turn now.
  expect(runtime.getSnapshot()).toMatchObject({ requestState: 'idle', streamState: 'idle' });

  backend.lostAnswers.add('sendToolResult');
  // Given twice in the same moment, as by a double tap: the second is turned down while the first
  // is still on its way.
  const taken = await Promise.all([
    runtime.submitToolResult(approve),
    runtime.submitToolResult(approve),
  ]);
  expect(taken).toEqual([true, false]);
  // The backend has the answer but its reply was lost, so the answer stays pending until the
  // thread itself shows it.
  expect(runtime.getSnapshot()).toMatchObject({
    pendingToolResultCount: 1,
    requestState: 'running',
  });
  // A pending decision can't be turned round. Were this one sent, the set below would hold two
  // different requests instead of one.
  await runtime.submitToolResult({ ...approve, transportContent: '__TOOL_APPROVAL__:REJECTED' });
  backend.cut();
  await jest.advanceTimersByTimeAsync(1000);
  await runtime.retryPendingToolResults();
  const sent = getCalls('sendToolResult') as SendToolResultRequest[];
  expect(new Set(sent.map((request) => JSON.stringify(request))).size).toBe(1);

  // The tool message in the thread is the confirmation that the pending answer waits for. With it
  // the delivery is done, and a further approval is turned down without a request.
  backend.push({
    type: 'TOOL_CALL_RESULT',
    messageId: 'result',
    toolCallId: 'buy',
    content: '__TOOL_APPROVAL__:APPROVED',
  });
  await settle();
  expect(runtime.getSnapshot()).toMatchObject({
    pendingToolResultCount: 0,
    pendingCommandDeliveries: [],
  });
  expect(await runtime.submitToolResult(approve)).toBe(false);
  expect(getCalls('sendToolResult')).toHaveLength(sent.length);
});

test('an answer that did not arrive is sent again by itself, while the agent waits for it', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, end, ...askApproval);
  await settle();
  backend.failures.set('sendToolResult', unreachable());
  await runtime.submitToolResult(approve);
  expect(backend.results.size).toBe(0);
  // The test calls no retry: the runtime sends the answer again on its own timer.
  await jest.advanceTimersByTimeAsync(1000);
  expect(backend.results.get('buy')?.transportContent).toBe('__TOOL_APPROVAL__:APPROVED');
});

test('an answer that the agent has acted on has not failed, though its request is lost afterwards', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, end, ...askApproval);
  await settle();
  const { transportContent: content, toolCallId } = approve;
  backend.commandClient.sendToolResult = async () => {
    // The confirmation and the end of the run come over the stream 5 ms before the request fails.
    // The thread has the last word, so the answer counts as taken and the failure is not shown.
    backend.push({ type: 'TOOL_CALL_RESULT', messageId: 'result', toolCallId, content }, finish);
    await new Promise((resolve) => setTimeout(resolve, 5));
    throw unreachable();
  };
  const isTaken = runtime.submitToolResult(approve);
  await settle();
  expect(await isTaken).toBe(true);
  expect(runtime.getSnapshot()).toMatchObject({ requestState: 'idle', error: undefined });
});

test('who writes on instead of approving has declined', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, end, ...askApproval);
  await settle();
  await runtime.send('Wait');
  // Sending a message answers the open approval with a rejection. The card's own button comes too
  // late after that, and its answer gives false.
  expect(backend.results.get('buy')?.transportContent).toBe('__TOOL_APPROVAL__:REJECTED');
  expect(await runtime.submitToolResult(approve)).toBe(false);
});

test('an approval that did not arrive is not sent again once the customer has written on', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, end, ...askApproval);
  await settle();
  backend.failures.set('sendToolResult', unreachable());
  await runtime.submitToolResult(approve);
  // The approval has used up the former entry, so this one meets the next answer that is sent.
  backend.failures.set('sendToolResult', unreachable());
  backend.failures.set('sendMessage', unreachable());
  await runtime.send('No');
  // The failed approval must not be what this delivers. The backend keeps the first result for a
  // call, so an old 'APPROVED' going out ahead of the rejection would show below.
  await runtime.retryPendingToolResults();
  expect(backend.results.get('buy')?.transportContent).toBe('__TOOL_APPROVAL__:REJECTED');
});

test('a stopped answer ends the turn, and stays stopped', async () => {
  const { backend, runtime, getTexts, getCalls } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  await settle();
  // The turn ends for the customer even if the backend never hears of the stop.
  backend.failures.set('cancel', unreachable());
  await runtime.cancel();
  backend.push(write(' two'));
  // Being shown again is a reason to attach to a run that still goes on. After a stop it must not
  // be, or the replay would bring ' two'.
  runtime.setUiEnvironment(shown);
  await jest.advanceTimersByTimeAsync(1000);
  expect(getCalls('cancel')).toMatchObject([{ threadId: 'thread', runId: 'run-1' }]);
  expect(getCalls('resumeStream')).toEqual([]);
  expect(getTexts()).toEqual(['Hello', 'One']);
  expect(runtime.getSnapshot()).toMatchObject({ requestState: 'idle', streamState: 'cancelled' });
});

test('a backend that cannot cancel leaves a local stop, after which no action runs', async () => {
  const backend = new FakeBackend();
  // Has to happen before `start`, which hands this very object to the runtime. Putting a new
  // object here later would change nothing, while replacing a single command on it still works.
  backend.commandClient = { ...backend.commandClient, supportsRemoteCancel: false };
  const { runtime, getCalls } = start(backend);
  await runtime.send('Hello');
  await runtime.cancel();
  expect(getCalls('cancel')).toEqual([]);
  // The run may go on at the backend, since nothing told it to stop, so the runtime has to keep
  // the agent's actions from running here.
  expect(runtime.actionExecutionEnabled).toBe(false);
  expect(runtime.getSnapshot()).toMatchObject({
    requestState: 'failed',
    connectionState: 'closed',
    error: { code: 'turn_failed', retryable: true },
  });
});

test('an action runs once, and its outcome goes back also after a restart', async () => {
  // Never settles, so the action is still under way when the chat is destroyed.
  const open = jest.fn(() => new Promise<never>(() => {}));
  const actionExecutor = new OrvaxActionExecutor({ open_confirm_trade_sheet: open });
  const { backend, runtime } = start(undefined, { actionExecutor });
  await runtime.send('Open it');
  const order = { pair: 'BTC/USD', side: 'buy', amount: '0.01' };
  backend.push(begin, end, ...callTool('act', 'open_confirm_trade_sheet', order));
  await settle();
  expect(runtime.getSnapshot().activeActionState).toMatchObject({ toolCallId: 'act' });
  runtime.destroy();

  const restarted = start(backend, { actionExecutor });
  await restarted.runtime.bootstrap();
  await settle();
  // Both runtimes share the executor, so opening the sheet a second time would be counted. How the
  // first time ended is not known after the restart, and the agent is told 'stale' instead.
  expect(open).toHaveBeenCalledTimes(1);
  expect(backend.results.get('act')?.result).toEqual({ outcome: 'stale' });
});

test('a hidden chat lets go of its stream, and attaches again when it is back', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  await settle();
  runtime.setUiEnvironment({ ...shown, isForeground: false });
  expect(runtime.getSnapshot().connectionState).toBe('closed');
  backend.push(write(' two'), end, finish);
  // A whole minute brings neither the new words nor a try to get them: the stream was let go on
  // purpose.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(getTexts()).toEqual(['Hello', 'One']);
  runtime.setUiEnvironment(shown);
  // Being told twice that the chat is shown must not lead to the answer being read in twice.
  runtime.setUiEnvironment(shown);
  await settle();
  expect(getTexts()).toEqual(['Hello', 'One two']);
  expect(runtime.getSnapshot().requestState).toBe('idle');
});

test('tools that need nobody are answered one after the other, each once', async () => {
  const { backend, runtime } = start();
  await runtime.send('Show me');
  const preview = { pair: 'BTC/USD', side: 'buy', amount: '$100', estimatedPrice: '$65,000' };
  backend.push(
    begin,
    ...callTool('one', 'render_trade_preview', preview),
    ...callTool('two', 'render_trade_preview', preview),
    ...callTool('three', 'unknown_tool', {}),
  );
  await settle();
  // `three` is a tool that the registry doesn't know. It has no descriptor, so `needsNobody` turns
  // it down and the call stays open.
  expect([...backend.results.keys()]).toEqual(['one', 'two']);
});

test('a refused answer is not tried for ever, and holds up no other', async () => {
  const { backend, runtime, getCalls } = start();
  await runtime.send('Show me');
  backend.failures.set('sendToolResult', new OrvaxHttpError('HTTP 409: ', 409, ''));
  const preview = { pair: 'BTC/USD', side: 'buy', amount: '$1', estimatedPrice: '$2' };
  backend.push(begin, ...callTool('one', 'render_trade_preview', preview));
  await jest.advanceTimersByTimeAsync(5000);
  // The refusal is final, unlike a lost connection: five seconds pass without another try.
  expect(getCalls('sendToolResult')).toHaveLength(1);
  expect(runtime.getSnapshot().error).toMatchObject({ retryable: false });
  backend.push(...callTool('two', 'render_trade_preview', preview));
  await settle();
  // The failure was used up by the first try, so `one` would be among the results if it had been
  // sent again along with `two`.
  expect([...backend.results.keys()]).toEqual(['two']);
});

test('what the customer answered can be given anew after a refusal', async () => {
  const { backend, runtime } = start();
  await runtime.send('Help me');
  const options = [{ id: 'a', label: 'A', actionPayload: 'a' }];
  backend.push(begin, end, ...callTool('ask', 'ask_question', { question: 'Which?', options }));
  await settle();
  const answer = { toolCallId: 'ask', toolName: 'ask_question', result: { optionId: 'a' } };
  backend.failures.set('sendToolResult', new OrvaxHttpError('HTTP 422: ', 422, ''));
  // The refused answer gives false and is not kept as pending. Otherwise the second one would be
  // turned down as a repeat, and the card could not be answered any more.
  expect(await runtime.submitToolResult(answer)).toBe(false);
  expect(await runtime.submitToolResult(answer)).toBe(true);
  expect(backend.results.get('ask')?.result).toEqual({ optionId: 'a' });
});

test('clearing the conversation lets nothing of it come back', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  runtime.clearSession();
  // The run still records this, so a stream that was kept, or attached again within the second,
  // would bring the old conversation back.
  backend.push(write(' two'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(getTexts()).toEqual([]);
  expect(runtime.getSnapshot()).toMatchObject({ threadId: '', requestState: 'idle' });
  // Checked after the second has passed, so that a delayed write of the old session would be
  // noticed too.
  expect(storage.getString('session')).toBeUndefined();
});

test('whoever leaves or clears the chat while its first session is made takes nothing along', async () => {
  for (const end of ['destroy', 'clearSession'] as const) {
    const { backend, runtime, getCalls } = start();
    const { createSession } = backend.commandClient;
    let answer = () => {};
    // Holds the new session back until `answer` is called, so that the chat can be left or cleared
    // while `send` still waits for it.
    const answered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    backend.commandClient.createSession = (request) => answered.then(() => createSession(request));
    const sending = runtime.send('Hello');
    await settle();
    runtime[end]();
    answer();
    await sending;
    expect(getCalls('sendMessage')).toEqual([]);
    expect(runtime.getSnapshot().threadId).toBe('');
    const { runtime: next, getTexts } = start();
    await next.bootstrap();
    expect(getTexts()).toEqual([]);
    // Whoever just leaves finds the unsent 'Hello' as a draft in the next chat. Clearing drops
    // that as well.
    expect(next.getSnapshot().draftText).toBe(end === 'destroy' ? 'Hello' : '');
  }
});

test('an answer that streams in is rarely stored, and what is typed meanwhile soon', async () => {
  const set = jest.spyOn(storage, 'set');
  const { backend, runtime } = start();
  await runtime.send('Hello');
  backend.push(begin);
  // Lets the writes that sending set off go by, so that the count below begins with the stream
  // alone.
  await jest.advanceTimersByTimeAsync(1000);
  set.mockClear();
  for (let piece = 0; piece < 40; piece += 1) {
    backend.push(write('One '));
    await jest.advanceTimersByTimeAsync(100);
  }
  // Forty pieces over four seconds, and not one write: storing the whole session for each piece
  // would be costly.
  expect(set).not.toHaveBeenCalled();
  // A draft can't be read again from the backend as an answer can, so it has to be stored within
  // half a second even while the answer goes on.
  runtime.setDraftText('And');
  await jest.advanceTimersByTimeAsync(500);
  expect(createOrvaxSessionStore(storage).read()?.draftText).toBe('And');
});

test('a failing task becomes the error of the chat, and the next one runs', async () => {
  const { runtime } = start();
  // Resolves although the task fails. The bare string becomes the message of the error, as
  // `toError` does it.
  await runtime.enqueueMutation(() => Promise.reject('No'));
  const error = { code: 'turn_failed', message: 'No', retryable: false };
  expect(runtime.getSnapshot().error).toMatchObject(error);
  await runtime.dismissError();
  expect(runtime.getSnapshot().error).toBeUndefined();
  runtime.destroy();
  const task = jest.fn();
  // After `destroy` the task is dropped, and the promise resolves all the same, so nobody is left
  // waiting.
  await runtime.enqueueMutation(task);
  expect(task).not.toHaveBeenCalled();
});

test('what the backend refuses to work with is not offered again', async () => {
  const { backend, runtime } = start(undefined, {
    toolRegistry: createToolRegistry(orvaxToolRegistry.list().slice(0, 1)),
  });
  backend.commandClient.createSession = async () => ({
    chatId: 'chat',
    threadId: 'thread',
    rejectedCapabilities: ['earn', 'other'],
  });
  await runtime.send('Hello');
  expect(runtime.getSnapshot().rejectedCapabilities).toEqual(['earn', 'other']);
  // The manifest offers `trade_preview` and `earn`. The second was refused, which leaves one;
  // `other` was never offered, and refusing it does no harm.
  expect(runtime.getDiagnostics()).toMatchObject({ advertisedTools: ['trade_preview'] });
});

test('an approval given without a network is delivered once the chat is back', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, write('Sure.'), end, ...askApproval);
  await settle();
  runtime.setUiEnvironment({ ...shown, isNetworkAvailable: false });
  backend.attachFailure = unreachable();
  backend.cut();
  backend.failures.set('sendToolResult', unreachable());
  await runtime.submitToolResult(approve);
  expect(backend.results.size).toBe(0);
  backend.attachFailure = undefined;
  runtime.setUiEnvironment(shown);
  // No retry is called: the network coming back is enough to send the pending approval.
  await settle();
  expect(backend.results.get('buy')?.transportContent).toBe('__TOOL_APPROVAL__:APPROVED');
});

test('a message written over an open approval without a network goes out with it, once', async () => {
  const { backend, runtime, getCalls, getTexts } = start();
  await runtime.send('Buy');
  backend.push(begin, write('Sure.'), end, ...askApproval);
  await settle();
  // Sending over an open approval takes two requests, the rejection and the message, and both are
  // made to fail.
  backend.failures.set('sendToolResult', unreachable());
  backend.failures.set('sendMessage', unreachable());
  await runtime.send('No, wait');
  // Typed after the message had failed. Delivering that message later must not clear this draft.
  runtime.setDraftText('Next');
  await runtime.retryPendingToolResults();
  // The first request is 'Buy'. The other two are the failed try and the retry, which have to be
  // equal for the backend to take them as one message.
  const [, lost, again, ...others] = getCalls('sendMessage');
  expect(again).toMatchObject({ text: 'No, wait' });
  expect(again).toEqual(lost);
  expect(others).toEqual([]);
  expect(getTexts()).toEqual(['Buy', 'Sure.', 'No, wait']);
  expect(runtime.getSnapshot()).toMatchObject({ draftText: 'Next', requestState: 'running' });
});

test('clearing the conversation while a message is sent puts nothing into the next one', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  let fail = (_: unknown) => {};
  // Is set when the runtime calls `sendMessage`, which is why the test settles before it clears
  // the chat and uses this.
  backend.commandClient.sendMessage = () =>
    new Promise((_, reject) => {
      fail = reject;
    });
  runtime.setDraftText('More');
  const sending = runtime.send('More');
  expect(runtime.getSnapshot().draftText).toBe('');
  // Waits behind 'More', which has no answer yet. It has to end without being sent once the
  // conversation is cleared.
  const waiting = runtime.send('And more');
  await settle();
  runtime.clearSession();
  // The failure belongs to a conversation that is gone, so neither its error nor its text may turn
  // up in the new one.
  fail(unreachable());
  await Promise.all([sending, waiting]);
  expect(getTexts()).toEqual([]);
  expect(runtime.getSnapshot().requestState).toBe('idle');
  expect(runtime.getSnapshot().error).toBeUndefined();
});

/**
 * The tool message by which the thread shows an answer. The content is either an approval marker
 * or a result as JSON text.
 */
const answerTo = (toolCallId: string, content: string): AgentEvent => ({
  type: 'TOOL_CALL_RESULT',
  messageId: `result-${toolCallId}`,
  toolCallId,
  content,
});

test('a thread that the backend has dropped is followed by a new one, which says so', async () => {
  const { backend, runtime, getTexts, getCalls } = start();
  await runtime.send('Buy');
  backend.push(begin, write('Sure.'), end, ...askApproval);
  await settle();
  const gone = new OrvaxHttpError('HTTP 404: ', 404, '');
  backend.failures.set('sendToolResult', gone);
  await runtime.submitToolResult(approve);
  expect(runtime.getSnapshot().error).toMatchObject({ retryable: true });

  // The pending approval and the new message both meet the missing thread, so either request can
  // be the one that finds out.
  backend.failures.set('sendToolResult', gone);
  backend.failures.set('sendMessage', gone);
  await runtime.send('And now?');
  await settle();
  expect(getTexts()).toEqual([
    'Buy',
    'Sure.',
    expect.stringContaining('new conversation'),
    'And now?',
  ]);
  // One session for 'Buy' and one for the thread that follows. The old texts stay on screen, with
  // a notice between them and the new message.
  expect(getCalls('createSession')).toHaveLength(2);
  expect(runtime.getSnapshot()).toMatchObject({
    requestState: 'running',
    error: undefined,
    pendingToolResultCount: 0,
  });
  // The new thread knows nothing of what the old one asked.
  const part = runtime.getSnapshot().messageParts.find(({ kind }) => kind === 'approval_request');
  expect(part).toMatchObject({ status: 'stale' });
});

test('an answer that is stored with its fields in another order is not sent again', async () => {
  const { backend, runtime, getCalls } = start();
  await runtime.send('Split it');
  const share = { id: 'a', asset: 'BTC', name: 'Bitcoin', percentage: 100 };
  const args = { totalAmount: 100, allocations: [share] };
  backend.push(begin, end, ...callTool('split', 'render_portfolio_builder', args));
  await settle();
  const result = { outcome: 'approved', allocations: [share] };
  const toolName = 'render_portfolio_builder';
  await runtime.submitToolResult({ toolCallId: 'split', toolName, result });
  // Moves `id` behind the other fields, and below `allocations` comes before `outcome`. The JSON
  // text differs from what was sent while the answer is the same, so comparing the texts would
  // leave it pending.
  const { id, ...others } = share;
  const stored = { allocations: [{ ...others, id }], outcome: 'approved' };
  backend.push(answerTo('split', JSON.stringify(stored)));
  await settle();
  await runtime.retryPendingToolResults();
  expect(runtime.getSnapshot().pendingToolResultCount).toBe(0);
  expect(getCalls('sendToolResult')).toHaveLength(1);
});

test.each([
  ['APPROVED', 'approved'],
  ['REJECTED', 'declined'],
])('%s stays the decision where the thread only tells what came of it', async (word, outcome) => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, end, ...askApproval);
  await settle();
  const transportContent = `__TOOL_APPROVAL__:${word}`;
  await runtime.submitToolResult({ ...approve, result: { outcome }, transportContent });
  // The tool message holds what came of the order instead of the marker, so the thread alone
  // doesn't tell whether it was approved.
  backend.push(answerTo('buy', '{"order":"o-1"}'), finish);
  await settle();
  const getApproval = ({ getSnapshot }: typeof runtime) =>
    getSnapshot().messageParts.find(({ kind }) => kind === 'approval_request');
  // `order` comes from the thread, while `outcome` is added by `#getDecision` from this device's
  // ledger.
  expect(getApproval(runtime)).toMatchObject({ resultJson: { outcome, order: 'o-1' } });
  runtime.destroy();
  const { runtime: restarted } = start(backend);
  await restarted.bootstrap();
  // The decision isn't in the thread, so it is still known here because the ledger was stored and
  // read again.
  expect(getApproval(restarted)).toMatchObject({ resultJson: { outcome, order: 'o-1' } });
});

test('an answer that the customer stopped is still a stopped one after a restart', async () => {
  const { backend, runtime } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  await settle();
  await runtime.cancel();
  runtime.destroy();
  const { runtime: restarted, getTexts } = start(backend);
  await restarted.bootstrap();
  // The stored session says that it was stopped, so the restart shows 'One' and doesn't take the
  // run up again. The next message lifts that state.
  expect(getTexts()).toEqual(['Hello', 'One']);
  expect(restarted.getSnapshot()).toMatchObject({ streamState: 'cancelled', isStreaming: false });
  await restarted.send('Go on');
  expect(restarted.getSnapshot().streamState).not.toBe('cancelled');
});

const options = [{ id: 'a', label: 'A', actionPayload: 'a' }];
const askQuestion = callTool('ask', 'ask_question', { question: 'Which?', options });
const reply = { toolCallId: 'ask', toolName: 'ask_question', result: { optionId: 'a' } };

// Each row is another moment for answering the question of the first run while a second run is
// there. The outcome must be the same in all four: the agent's next word appears, and no error is
// left.
test.each<[string, (chat: ReturnType<typeof start>, answer: () => Promise<unknown>) => unknown]>([
  ['just as another run ends', (_, answer) => answer()],
  [
    'while the line is cut',
    ({ backend }, answer) => {
      backend.cut();
      return answer();
    },
  ],
  [
    'and hides the app at once',
    async ({ backend, runtime }, answer) => {
      backend.push({ ...finish, runId: 'run-2' });
      const answering = answer();
      runtime.setUiEnvironment({ ...shown, isForeground: false });
      await answering;
      runtime.setUiEnvironment(shown);
    },
  ],
  [
    'after having stopped the latest answer, on a line that is cut again',
    async ({ backend, runtime }, answer) => {
      await runtime.cancel();
      backend.attachFailure = unreachable();
      await answer();
      backend.attachFailure = undefined;
    },
  ],
])('who answers an older question %s gets the next word', async (_, act) => {
  const chat = start();
  const { backend, runtime, getTexts } = chat;
  await runtime.send('Help me');
  backend.push(begin, end, ...askQuestion, finish);
  await settle();
  await runtime.send('Hello');
  backend.push(write('Hi', 'second'));
  await settle();
  const { sendToolResult } = backend.commandClient;
  // Acts like a backend that ends the second run on the answer and goes on in a third. That run is
  // recorded but not pushed, so the runtime has to attach again to read it. Until the result is
  // stored 5 ms later the request stays open, and a try after that finds the third run as it was.
  backend.commandClient.sendToolResult = async (request) => {
    if (!backend.results.has('ask')) {
      backend.push({ ...finish, runId: 'run-2' });
      const runId = 'run-3';
      const result = answerTo('ask', JSON.stringify(reply.result));
      const next = [result, write('A it is.', 'third'), { ...finish, runId }];
      backend.runs.set(runId, [{ type: 'RUN_STARTED', threadId: 'thread', runId }, ...next]);
    }
    await new Promise((resolve) => setTimeout(resolve, 5));
    return sendToolResult(request);
  };
  // Not awaited, since what it waits for hangs on timers that move with the next line.
  void act(chat, () => runtime.submitToolResult(reply));
  await jest.advanceTimersByTimeAsync(5000);
  expect(getTexts()).toEqual(['Help me', '', 'Hello', 'Hi', 'A it is.']);
  expect(runtime.getSnapshot()).toMatchObject({ requestState: 'idle', error: undefined });
});

test('an approved trade gets its receipt though the stream is cut beside an open question', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Buy');
  backend.push(begin, end, ...askQuestion, ...askApproval);
  await settle();
  await runtime.submitToolResult(approve);
  backend.push(answerTo('buy', approve.transportContent));
  await settle();
  // The approval is confirmed, but the question beside it is still open. An open card must not
  // make the runtime believe that it is just the customer's turn, or it would miss the receipt.
  backend.cut();
  backend.push(write('Bought.', 'receipt'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(getTexts().at(-1)).toBe('Bought.');
});

test('a stream that falls silent is read again, and the second time the customer hears of it', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  backend.cut(new OrvaxSilenceError());
  backend.push(write(' two'));
  await jest.advanceTimersByTimeAsync(1000);
  expect(getTexts()).toEqual(['Hello', 'One two']);
  // From here on nothing new is pushed. After the first of these two silences the line is open
  // again, after the second the runtime gives up and says so.
  for (const connectionState of ['open', 'failed']) {
    backend.cut(new OrvaxSilenceError());
    await jest.advanceTimersByTimeAsync(30_000);
    expect(runtime.getSnapshot()).toMatchObject({ connectionState });
  }
  expect(runtime.getSnapshot().error).toMatchObject({ code: 'stream_interrupted' });
});

test('an answer to an older question that gets no answer is sent again, and then the customer hears of it', async () => {
  const { backend, runtime } = start();
  await runtime.send('Help me');
  backend.push(begin, end, ...askQuestion, finish);
  await settle();
  const half = 30_000;
  // Each try hangs for 30 seconds and then fails, and attaching fails as well, so no news of the
  // answer comes from either side.
  backend.commandClient.sendToolResult = async (request) => {
    backend.calls.push(['sendToolResult', request]);
    await new Promise((resolve) => setTimeout(resolve, half));
    throw new OrvaxSilenceError();
  };
  backend.attachFailure = new OrvaxSilenceError();
  void runtime.submitToolResult(reply);
  await settle();
  const states = new Set<string>();
  runtime.subscribe(({ requestState }) => states.add(requestState));
  await jest.advanceTimersByTimeAsync(5 * half);
  // A set keeps the order in which the states first came. There is no 'idle' among them, which
  // would look as if nothing were under way between the two tries.
  expect([...states]).toEqual(['running', 'failed']);
  expect(backend.calls.filter(([name]) => name === 'sendToolResult')).toHaveLength(2);
});

test('a customer without a network hears of it, and the answer goes on once it is back', async () => {
  const { backend, runtime, getTexts } = start();
  await runtime.send('Hello');
  backend.push(begin, write('One'));
  await settle();
  runtime.setUiEnvironment({ ...shown, isNetworkAvailable: false });
  backend.attachFailure = unreachable();
  backend.cut();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(runtime.getSnapshot().error).toMatchObject({ code: 'stream_interrupted' });
  backend.attachFailure = undefined;
  // Recorded while the customer is offline, so it arrives with the replay once the network is
  // back.
  backend.push(write(' two'));
  runtime.setUiEnvironment(shown);
  await settle();
  expect(getTexts()).toEqual(['Hello', 'One two']);
  expect(runtime.getSnapshot()).toMatchObject({ requestState: 'running', error: undefined });
});

test('a customer who takes their time over a card is told of no wait and no failure', async () => {
  const { backend, runtime } = start();
  await runtime.send('Buy');
  backend.push(begin, write('Sure.'), end, ...askApproval);
  await settle();
  const states = new Set<string>();
  // Notes the error's code in place of the state, so that even an error shown for a moment would
  // be in the set.
  runtime.subscribe(({ requestState, error }) => states.add(error?.code ?? requestState));
  // Three silences in a row, more than a running answer is allowed. With an open approval there is
  // nothing to hear from the agent, so none of them may count as a failure.
  for (let minute = 0; minute < 3; minute += 1) {
    backend.cut(new OrvaxSilenceError());
    await jest.advanceTimersByTimeAsync(10_000);
  }
  expect([...states]).toEqual(['idle']);
  await runtime.submitToolResult(approve);
  // The line has to be alive after all that silence, as the word that follows the approval comes
  // over it.
  backend.push(answerTo('buy', approve.transportContent), write('Bought.', 'receipt'));
  await settle();
  expect(runtime.getSnapshot().messageParts.at(-1)).toMatchObject({ text: 'Bought.' });
});
