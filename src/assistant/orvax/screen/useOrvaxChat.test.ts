import { act, renderHook } from '@testing-library/react';
import { createEmptyOrvaxRuntimeSnapshot } from '../runtime/snapshot';
import type { OrvaxChatRuntime } from '../runtime/types';
import { useOrvaxChat } from './useOrvaxChat';

test('what a card suggests during an answer waits in the draft', async () => {
  const runtime = {
    getSnapshot: () => snapshot,
    subscribe: () => () => {},
    setUiEnvironment: () => {},
    bootstrap: async () => {},
    destroy: () => {},
    send: jest.fn(),
    setDraftText: jest.fn(),
  } satisfies Partial<OrvaxChatRuntime>;
  const snapshot = {
    ...createEmptyOrvaxRuntimeSnapshot(),
    requestState: 'running' as const,
    draftText: 'And then?',
  };
  const createRuntime = () => runtime as Partial<OrvaxChatRuntime> as OrvaxChatRuntime;
  const { result } = renderHook(() => useOrvaxChat(createRuntime));
  await act(async () => result.current.ui.selectSuggestion('Show all'));
  expect(runtime.setDraftText.mock.calls).toEqual([['And then?\nShow all']]);
  expect(runtime.send).not.toHaveBeenCalled();
});
