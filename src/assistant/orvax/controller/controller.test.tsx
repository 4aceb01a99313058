/*
 * Checks the chat's controller against fake runtimes: the choice of a retry, the operations, the
 * life of a conversation and the foreground state. Snapshots are the idle one with a few fields
 * changed, and casts let them hold just what these tests need. The operations and tool
 * interactions are rendered together, since the second hook takes what the first returns.
 */
import { act, renderHook } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';
import type { OrvaxChatRuntime, OrvaxRuntimeSnapshot } from '../runtime/types';
import { resolveOrvaxRetryAction } from './retryAction';
import { useOrvaxChatOperations } from './useOrvaxChatOperations';
import { useOrvaxController } from './useOrvaxController';
import { useOrvaxToolInteractions } from './useOrvaxToolInteractions';
import { useOrvaxUiEnvironment } from './useOrvaxUiEnvironment';

const idle = {
  requestState: 'idle',
  streamState: 'idle',
  pendingToolResultCount: 0,
  agentMessages: [],
} as unknown as OrvaxRuntimeSnapshot;

/**
 * An error is retryable unless a case says otherwise; false leaves only typed text to send.
 */
const failedWith = (code: string, retryable = true) => ({
  error: { code, message: '', retryable },
});
/**
 * Each text becomes a message of the user, with its index as the id.
 */
const said = (...texts: string[]) => ({
  agentMessages: texts.map((content, id) => ({ id: `${id}`, role: 'user' as const, content })),
});

describe('trying again', () => {
  // Typed text wins even over an error that can't be retried, and ' Hi ' is sent as 'Hi'. A blank
  // ' ' counts as nothing typed, so the second case stops at that error although a tool result is
  // pending. The two network cases differ only in requestState: 'idle' resumes, 'failed' sends
  // 'Hi' again. Of 'Hi', 'Ho' and ' ', the blank one is skipped and 'Ho' is sent.
  test.each<[string, Partial<OrvaxRuntimeSnapshot>, string | undefined, object | undefined]>([
    [
      'sends what was typed',
      { ...failedWith('turn_failed', false) },
      ' Hi ',
      { kind: 'send', text: 'Hi' },
    ],
    [
      'can be pointless',
      { ...failedWith('turn_failed', false), pendingToolResultCount: 1 },
      ' ',
      undefined,
    ],
    [
      'sends an answer again',
      { ...said('Hi'), pendingToolResultCount: 1 },
      '',
      { kind: 'retry_tool_results' },
    ],
    [
      'goes on with a cut answer',
      { ...said('Hi'), ...failedWith('stream_interrupted') },
      '',
      { kind: 'resume' },
    ],
    [
      'waits for the network',
      { ...said('Hi'), ...failedWith('network_unavailable') },
      '',
      { kind: 'resume' },
    ],
    [
      'sends what the network lost',
      { ...said('Hi'), ...failedWith('network_unavailable'), requestState: 'failed' },
      '',
      { kind: 'send', text: 'Hi' },
    ],
    [
      'takes the last text',
      { ...said('Hi', 'Ho', ' '), ...failedWith('turn_failed') },
      undefined,
      { kind: 'send', text: 'Ho' },
    ],
    ['has nothing to send', {}, undefined, { kind: 'resume' }],
  ])('%s', (_, changes, typed, action) => {
    expect(resolveOrvaxRetryAction({ ...idle, ...changes }, typed)).toEqual(action);
  });

  test('sends the text of a message with a picture', () => {
    // Content can be a list of parts instead of a string; the text to send comes from the text
    // part.
    const content = [
      { type: 'text' as const, text: 'Look' },
      { type: 'image' as const, source: { type: 'url' as const, value: 'https://x.test' } },
    ];
    const agentMessages = [{ id: '1', role: 'user' as const, content }];
    expect(resolveOrvaxRetryAction({ ...idle, agentMessages })).toMatchObject({ text: 'Look' });
  });
});

function renderController(changes: Partial<OrvaxRuntimeSnapshot> = {}) {
  const runtime = {
    send: jest.fn(async () => {}),
    submitToolResult: jest.fn(async () => true),
  };
  // Built once, outside the render callback, so that a rerender passes the very same refs and
  // functions. The test for stable operations depends on it.
  const inputs = {
    runtimeRef: { current: runtime as unknown as OrvaxChatRuntime },
    runtimeSnapshotRef: { current: { ...idle, ...changes } },
    applyControllerError: jest.fn(),
  };
  const { result, rerender } = renderHook(() => {
    const operations = useOrvaxChatOperations(inputs);
    return { ...operations, ...useOrvaxToolInteractions({ ...inputs, ...operations }) };
  });
  return { result, rerender, runtime, ...inputs };
}

describe('the operations of the chat', () => {
  // Each case changes one field and leaves the other idle, so either of them alone has to block
  // sending.
  test.each([{ requestState: 'running' as const }, { streamState: 'streaming' as const }])(
    'send nothing while %j',
    async (changes) => {
      const { result, runtime } = renderController(changes);
      await result.current.sendMessage('Hi');
      // Typed text makes this retry a send, which has to respect the same block as sendMessage.
      await result.current.retry('Hi');
      expect(runtime.send).not.toHaveBeenCalled();
    },
  );

  test('stay the same functions, and show what went wrong', async () => {
    const { result, rerender, runtime, applyControllerError } = renderController();
    const { sendMessage, submitToolResponse } = result.current;
    rerender();
    // Functions are equal only if they are the same object, so this fails if a rerender creates
    // new ones.
    expect(result.current).toMatchObject({ sendMessage, submitToolResponse });
    runtime.submitToolResult.mockRejectedValueOnce(new Error('secret detail'));
    const part = { toolCallId: 'a', toolName: 'tool' };
    // A rejected submission reaches the caller as false, not as an exception, and the error goes
    // to applyControllerError without the original message.
    await expect(submitToolResponse(part, {})).resolves.toBe(false);
    expect(applyControllerError).toHaveBeenCalledWith(
      expect.objectContaining({ message: expect.not.stringContaining('secret') }),
    );
  });

  // A marker needs both a tool call in the marker mode and an outcome that means yes or no.
  // 'acknowledged' is neither, so it gets none even when paused, and 'approved' gets none without
  // the mode. The result itself keeps the outcome as given in each case.
  test.each([
    ['approved', true, '__TOOL_APPROVAL__:APPROVED'],
    ['confirm', true, '__TOOL_APPROVAL__:APPROVED'],
    ['declined', true, '__TOOL_APPROVAL__:REJECTED'],
    ['cancel', true, '__TOOL_APPROVAL__:REJECTED'],
    ['acknowledged', true, undefined],
    ['approved', false, undefined],
  ])(
    'answer %s (paused by the backend: %s) with %s',
    async (outcome, isPaused, transportContent) => {
      const { result, runtime } = renderController();
      const part = { toolCallId: 'a', toolName: 'tool' };
      const submissionMode = 'tool_approval_marker' as const;
      await result.current.submitToolResponse(isPaused ? { ...part, submissionMode } : part, {
        outcome,
      });
      expect(runtime.submitToolResult).toHaveBeenCalledWith({
        ...part,
        result: { outcome },
        transportContent,
      });
    },
  );

  test('open and close the rows of the transcript', () => {
    const { result } = renderController();
    const toggle = (id: string) => act(() => result.current.toggleTool(id));
    toggle('b');
    toggle('a');
    // Opened as b, then a, but the key is sorted, so the order of opening doesn't change it.
    expect(result.current.expandedToolCallIdsKey).toBe('a,b');
    const { expandedToolCallIds } = result.current;
    toggle('c');
    toggle('c');
    expect(result.current.expandedToolCallIdsKey).toBe('a,b');
    // Opening and closing c brings back the key 'a,b' but not the old collection: a change makes a
    // new one instead of altering the one already handed out.
    expect(result.current.expandedToolCallIds).not.toBe(expandedToolCallIds);
    act(() => result.current.setArtifactExpandedById('x', true));
    expect([...result.current.expandedArtifactIds]).toEqual(['x']);
  });
});

test('a screen has one conversation, which ends with it', () => {
  // Records the calls in order, because the order is part of what is checked at the end.
  const told: string[] = [];
  let publish = () => {};
  let snapshot = idle;
  const createRuntime = jest.fn(
    () =>
      ({
        getSnapshot: () => snapshot,
        subscribe: (listener) => {
          // Keeps the listener so that the test decides when to publish. The snapshot is read at
          // that moment, so it has to be replaced before publish is called.
          publish = () => listener(snapshot);
          return () => {};
        },
        setUiEnvironment: ({ isFocused }) => told.push(`focused ${isFocused}`),
        bootstrap: async () => void told.push('bootstrap'),
        destroy: () => told.push('destroy'),
      }) as Partial<OrvaxChatRuntime> as OrvaxChatRuntime,
  );
  const { result, rerender, unmount } = renderHook(() => useOrvaxController(createRuntime));
  snapshot = { ...idle, threadId: 'one' };
  act(() => publish());
  rerender();
  expect(result.current.snapshot).toBe(snapshot);
  // State and ref hold the very object that was published, so both give the same answer.
  expect(result.current.runtimeSnapshotRef.current).toBe(snapshot);
  unmount();
  // The runtime learns of the focus before it starts. One 'bootstrap' in spite of the rerender
  // shows that the conversation isn't started again, and 'destroy' comes with the unmount.
  expect(told).toEqual(['focused true', 'bootstrap', 'destroy']);
});

test('a short absence is none', () => {
  jest.useFakeTimers();
  // Takes the listener that the hook registers, so that the test can play the app's state changes
  // itself.
  let change: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener;
    return { remove: jest.fn() };
  });
  const { result, unmount } = renderHook(useOrvaxUiEnvironment);
  const goes = (state: AppStateStatus, ms: number) =>
    act(() => {
      change(state);
      jest.advanceTimersByTime(ms);
    });
  goes('active', 0);
  goes('background', 1000);
  expect(result.current.isForeground).toBe(true);
  goes('active', 5000);
  // 1400 ms inactive and 1400 ms in the background are 2800 ms away, yet the app still counts as
  // present: the two times are not added up. Only the further 1500 ms in the background end it.
  goes('inactive', 1400);
  goes('background', 1400);
  expect(result.current.isForeground).toBe(true);
  goes('background', 1500);
  expect(result.current.uiEnvironmentRef.current.isForeground).toBe(false);
  // Coming back counts at once, with no time passing.
  goes('active', 0);
  expect(result.current.isForeground).toBe(true);
  unmount();
  jest.useRealTimers();
});
