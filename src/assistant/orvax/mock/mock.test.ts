import { createOrvaxChatRuntime } from '../runtime/OrvaxChatRuntimeImpl';
import { buildCapabilityManifest } from '../tools/capabilities';
import type { AgentEvent } from '../transport/types';
import { ManualScriptedClock } from './clocks';
import { createScriptedMockRuntime } from './createScriptedMockRuntime';
import { ScriptedOrvaxAgent } from './ScriptedOrvaxAgent';
import {
  createAuthFailureScenarioPlan,
  createIndexedScenarioScript,
  createMalformedPayloadScenarioPlan,
  createReconnectMidStreamScenarioScript,
  createTradeInfoScenarioPlan,
} from './scenarioPlans';
import type { ScriptedScenario } from './types';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** The chat on a script, in the time of the test. */
function startChat(scenario?: ScriptedScenario) {
  const { transport, commandClient } = createScriptedMockRuntime(scenario);
  const runtime = createOrvaxChatRuntime({
    transport,
    commandClient,
    getCapabilityManifest: () =>
      buildCapabilityManifest({ supportedActionTools: [], platform: 'web' }),
  });
  return {
    runtime,
    getLines: () =>
      runtime.getSnapshot().messageParts.map((part) => {
        if (part.kind === 'text_message') return part.text;
        return part.kind === 'tool_call' ? `${part.toolName} ${part.status}` : part.kind;
      }),
    async send(text: string) {
      await runtime.send(text);
      await jest.advanceTimersByTimeAsync(5000);
    },
  };
}

test('a message is answered by the plan of its first known word', async () => {
  const chat = startChat();
  await chat.send('Hello');
  await chat.send('Approve this trade');
  await chat.send('A question');
  expect(chat.getLines()).toEqual([
    'Hello',
    'Orvax mock response: Hello',
    'Approve this trade',
    'Prepared a trade preview for you.',
    'render_trade_preview completed',
    'Tool result received.',
    'A question',
    'I need one more detail.',
    'ask_question awaiting_response',
  ]);
});

test('an answer that is cut goes on where it was', async () => {
  const script = createReconnectMidStreamScenarioScript('mock-thread', 'One two');
  const chat = startChat(createIndexedScenarioScript(script));
  await chat.send('Hi');
  expect(chat.getLines()).toEqual(['Hi', 'Orvax mock response: One two']);
  expect(chat.runtime.getSnapshot().requestState).toBe('idle');
});

test('scripts of failures show how the chat copes', async () => {
  const sendMessagePlans = [
    createMalformedPayloadScenarioPlan('mock-thread'),
    createTradeInfoScenarioPlan('mock-thread', 'Sure.', 1),
    createAuthFailureScenarioPlan('mock-thread', 2),
  ];
  const chat = startChat(createIndexedScenarioScript({ sendMessagePlans }));
  await chat.send('One');
  expect(chat.runtime.getSnapshot().messageParts.at(-1)).toMatchObject({
    toolName: 'request_trade_review',
    parseState: 'invalid',
  });
  await chat.send('Two');
  expect(chat.getLines()).toContain('I can help with that. Sure.');
  await chat.send('Three');
  expect(chat.runtime.getSnapshot()).toMatchObject({ requestState: 'failed' });
});

test('by hand, time brings each step when it is due', async () => {
  const mock = createScriptedMockRuntime({}, { manualTime: true, initialTimeMs: 1000 });
  const types: AgentEvent['type'][] = [];
  mock.transport.subscribe({
    onEvent: ({ type }) => types.push(type),
    onChange: () => {},
    onClose: () => {},
  });
  await mock.transport.connect({ threadId: 'mock-thread', messages: [], state: {}, tools: [] });
  const message = { threadId: '', chatId: '', text: 'Hi', clientRequestId: '' };
  await expect(mock.commandClient.sendMessage(message)).resolves.toEqual({
    runId: 'mock-run-1',
    chatId: 'mock-chat',
    threadId: 'mock-chat',
  });
  const counts = [0, 39, 1, 39, 1].map((durationMs) => {
    mock.advanceTimeBy(durationMs);
    return types.length;
  });
  expect(counts).toEqual([2, 2, 3, 3, 5]);
  expect(mock.now()).toBe(1080);

  await mock.commandClient.sendMessage(message);
  mock.clear();
  mock.flush();
  expect(types).toHaveLength(5);
  await mock.commandClient.cancel();
  expect(types.at(-1)).toBe('RUN_FINISHED');
});

test('tasks run by their time, then by their order, with those that they add', () => {
  const clock = new ManualScriptedClock(0);
  const ran: string[] = [];
  clock.schedule(20, () => ran.push('late'));
  clock.schedule(10, () => {
    ran.push('early');
    clock.schedule(10, () => ran.push('added'));
  });
  clock.schedule(10, () => ran.push('dropped')).cancel();
  clock.advanceTimeBy(15);
  expect(ran).toEqual(['early']);
  clock.flush();
  expect(ran).toEqual(['early', 'late', 'added']);
  expect(clock.now()).toBe(20);
});

test('whoever waits for a stream is told that a newer one came first', async () => {
  const agent = new ScriptedOrvaxAgent();
  const overtaken = agent.waitForNextStreamAttach();
  const next = agent.beginNextStreamAttach();
  agent.connect();
  await expect(overtaken).rejects.toThrow('superseded by a newer connect');
  await expect(next).resolves.toBeUndefined();
});
