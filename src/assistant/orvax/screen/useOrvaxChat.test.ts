/*
 * Checks useOrvaxChat against a stubbed runtime whose snapshot never changes. Each test sets the
 * snapshot fields it needs through renderChat, lets the effects settle inside act, and then looks
 * at the items or at the calls the runtime received.
 */
import { act, renderHook } from '@testing-library/react';
import { createEmptyOrvaxRuntimeSnapshot } from '../runtime/snapshot';
import type { OrvaxChatRuntime, OrvaxMessagePart, OrvaxRuntimeSnapshot } from '../runtime/types';
import { readApprovalRequest } from '../runtime/upserts';
import { useOrvaxChat } from './useOrvaxChat';

/**
 * The changes are laid over an empty snapshot, so a test names only the fields that matter to it.
 */
function renderChat(changes: Partial<OrvaxRuntimeSnapshot>) {
  const snapshot = { ...createEmptyOrvaxRuntimeSnapshot(), ...changes };
  const runtime = {
    getSnapshot: () => snapshot,
    // The listener is never called, so the hook sees one state for the whole test.
    subscribe: () => () => {},
    setUiEnvironment: () => {},
    bootstrap: async () => {},
    destroy: () => {},
    send: jest.fn(),
    setDraftText: jest.fn(),
  } satisfies Partial<OrvaxChatRuntime>;
  // The stub holds just the methods these tests reach. The cast hides the rest from the type
  // checker, and calling one of those would throw.
  const createRuntime = () => runtime as Partial<OrvaxChatRuntime> as OrvaxChatRuntime;
  return { runtime, ...renderHook(() => useOrvaxChat(createRuntime)) };
}

test('what a card suggests during an answer waits in the draft', async () => {
  const { runtime, result } = renderChat({ requestState: 'running', draftText: 'And then?' });
  await act(async () => result.current.ui.selectSuggestion('Show all'));
  expect(runtime.setDraftText.mock.calls).toEqual([['And then?\nShow all']]);
  expect(runtime.send).not.toHaveBeenCalled();
});

test('the customer reads no message that a program or the backend wrote', async () => {
  const error = { code: 'turn_failed', message: 'KeyError: 7', retryable: true, isTechnical: true };
  const { result } = renderChat({ error });
  // An empty act lets the asynchronous work of mounting finish before the items are read.
  await act(async () => {});
  expect(result.current.items).toMatchObject([{ message: 'Orvax could not finish its answer.' }]);
});

test('an answer that breaks off after an approval doesn’t pass for an order that failed', async () => {
  // Its place is 1, so a text at 0 comes before the approval and a text at 2 comes after it.
  const approved = {
    ...readApprovalRequest({ call_id: 'a', tool: 'v2_execute', arguments: {} }, 1),
    kind: 'approval_request',
    id: 'a',
    toolCallId: 'a',
    status: 'completed',
    resultJson: { outcome: 'approved' },
    resultSource: 'tool_message',
  } as OrvaxMessagePart;
  const text = { id: 't', kind: 'text_message', role: 'assistant', text: 'Done.' } as const;
  const error = { code: 'turn_failed', message: 'Sorry.', retryable: true };
  const getMessage = async (...messageParts: OrvaxMessagePart[]) => {
    const { result } = renderChat({ error, messageParts });
    await act(async () => {});
    return result.current.items.at(-1);
  };
  // Only its answer may have got lost.
  const unconfirmed = { ...approved, resultSource: 'pending_local' } as OrvaxMessagePart;
  // In both cases the agent's text at 0 is older than the approval at 1, so nothing has been heard
  // since and the warning follows the error message.
  for (const approval of [approved, unconfirmed]) {
    expect(await getMessage({ ...text, createdAt: 0 }, approval)).toMatchObject({
      message: expect.stringMatching(/^Sorry\. What you approved may have gone through\./),
    });
  }
  // Here the agent has spoken at 2, after the approval, so the error message stands alone.
  expect(await getMessage(approved, { ...text, createdAt: 2 })).toMatchObject({
    message: 'Sorry.',
  });
});
