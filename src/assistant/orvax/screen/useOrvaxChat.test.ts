import { act, renderHook } from '@testing-library/react';
import { createEmptyOrvaxRuntimeSnapshot } from '../runtime/snapshot';
import type { OrvaxChatRuntime, OrvaxRuntimeSnapshot } from '../runtime/types';
import { useOrvaxChat } from './useOrvaxChat';

function renderChat(changes: Partial<OrvaxRuntimeSnapshot>) {
  const snapshot = { ...createEmptyOrvaxRuntimeSnapshot(), ...changes };
  const runtime = {
    getSnapshot: () => snapshot,
    subscribe: () => () => {},
    setUiEnvironment: () => {},
    bootstrap: async () => {},
    destroy: () => {},
    send: jest.fn(),
    setDraftText: jest.fn(),
  } satisfies Partial<OrvaxChatRuntime>;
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
  await act(async () => {});
  expect(result.current.items).toMatchObject([{ message: 'Orvax could not finish its answer.' }]);
});
