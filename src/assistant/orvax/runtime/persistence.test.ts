/*
 * Checks what the chat writes to storage, what it reads back, and which render calls are
 * acknowledged on the customer's behalf. The storage tests write through `persist`, which fills in
 * one full set of inputs, or put raw text into the storage, and then read the store. Most work on
 * a key-value store in memory. The sign-out test needs the store that is tied to the customer, so
 * it sets the storage customer and has to reset it at its end. The last test builds a render
 * lifecycle over a fixed snapshot and looks at what it hands to `submitToolResult`.
 */
import { setAuthenticated } from '@frontend/monorepo-auth-native-legacy';
import { setStorageCustomer } from '@frontend/storage';
import { of } from 'rxjs';
import { orvaxToolRegistry } from '../tools/registry';
import { persistOrvaxRuntimeSession } from './persistence';
import { createOrvaxRenderLifecycle } from './renderLifecycle';
import {
  createCustomerKeyValueStore,
  createInMemoryOrvaxKeyValueStore,
  forgetConversations$,
} from './sessionStorage';
import { createOrvaxSessionStore, type OrvaxSessionStore } from './sessionStore';
import type { OrvaxRuntimeSnapshot, PendingToolResult } from './types';

/**
 * Holds just the fields that these tests need, hence the cast. As `streamState` is missing,
 * nothing here is stored as stopped.
 */
const snapshot = {
  agentMessages: [{ id: '1', role: 'user', content: 'Hi' }],
  agentState: { plan: 1 },
  pendingCommandDeliveries: [],
  draftText: 'And',
} as unknown as OrvaxRuntimeSnapshot;

const pending = (toolName: string, transportContent?: string): [string, PendingToolResult] => [
  toolName,
  { toolCallId: toolName, toolName, result: {}, transportContent, clientRequestId: 'c' },
];

/**
 * `changes` is spread last, so a test can replace any input, even with `undefined`, as is done
 * with `threadId` below.
 */
const persist = (sessionStore: OrvaxSessionStore, changes = {}) =>
  persistOrvaxRuntimeSession({
    sessionStore,
    chatId: 'chat',
    threadId: 'thread',
    activeRunId: undefined,
    snapshot,
    actionLedger: [
      { toolCallId: 'a', toolName: 'open', status: 'running', updatedAt: 1 },
      { toolCallId: 'b', toolName: 'open', status: 'completed', updatedAt: 2 },
    ],
    pendingToolResults: new Map([
      pending('ask_question'),
      pending('ask_user_questions'),
      pending('unknown'),
      pending('v2_execute', '__TOOL_APPROVAL__:APPROVED'),
    ]),
    featureFlags: { persistedDeliveryQueue: true },
    toolRegistry: orvaxToolRegistry,
    // A fixed clock, so that `updatedAt` can be compared with 7.
    now: () => 7,
    ...changes,
  });

describe('a stored conversation', () => {
  test('comes back, and an action that was under way does not run again', () => {
    const store = createOrvaxSessionStore(createInMemoryOrvaxKeyValueStore());
    persist(store);
    // Call `a` was written as 'running' and is read as 'stale', which keeps it from being run
    // again; the count says how many entries that happened to.
    expect(store.read()).toMatchObject({
      chatId: 'chat',
      threadId: 'thread',
      messages: snapshot.agentMessages,
      state: { plan: 1 },
      draftText: 'And',
      updatedAt: 7,
      actionLedger: [{ status: 'stale' }, { status: 'completed' }],
      recoveredRunningActionCount: 1,
    });
  });

  test('keeps unconfirmed answers only behind the flag, and only those that the app knows', () => {
    const store = createOrvaxSessionStore(createInMemoryOrvaxKeyValueStore());
    const namesOf = () => store.read()?.pendingToolResults.map(({ toolName }) => toolName);
    persist(store);
    // Of the four answers `unknown` is left out, as it meets none of the three conditions in
    // `canPersistOrvaxPendingToolResult`.
    expect(namesOf()).toEqual(['ask_question', 'ask_user_questions', 'v2_execute']);
    // A write replaces the whole session, so the answers stored a moment ago are gone as well.
    persist(store, { featureFlags: { persistedDeliveryQueue: false } });
    expect(namesOf()).toEqual([]);
  });

  test('is left alone by a chat in which nothing was sent', () => {
    const store = createOrvaxSessionStore(createInMemoryOrvaxKeyValueStore());
    persist(store);
    persist(store, { threadId: undefined });
    expect(store.read()?.threadId).toBe('thread');
  });

  // The first three texts give no session at all. In the fourth the entry 1 is no message and is
  // dropped, which leaves one, and a ledger that is no list doesn't spoil the rest.
  test.each([
    ['', undefined],
    ['{', undefined],
    ['{"threadId":""}', undefined],
    ['{"threadId":"t","messages":[1,{"id":"1","role":"user","content":"Hi"}],"actionLedger":5}', 1],
  ])('that reads %s gives what is sound in it', (text, count) => {
    const storage = createInMemoryOrvaxKeyValueStore();
    storage.set('session', text);
    expect(createOrvaxSessionStore(storage).read()?.messages.length).toBe(count);
  });

  test('is gone after the sign-out, even if the chat writes once more', () => {
    setStorageCustomer('ann');
    const store = createOrvaxSessionStore(createCustomerKeyValueStore());
    persist(store);
    expect(store.read()).toBeDefined();

    setStorageCustomer(undefined);
    const signOut = setAuthenticated(false);
    forgetConversations$(of(signOut), undefined as never).subscribe();
    // The chat may still hold the store that it got before the sign-out, so writing through that
    // one must bring nothing back.
    persist(store);
    // The old store writes again under each name and a new one reads, so a conversation that came
    // back for either customer would be seen. Even `ann`, whose it was, finds nothing.
    for (const customer of ['bob', 'ann']) {
      setStorageCustomer(customer);
      persist(store);
      expect(createOrvaxSessionStore(createCustomerKeyValueStore()).read()).toBeUndefined();
    }
    // The storage customer outlives this test, and would otherwise reach into later ones.
    setStorageCustomer(undefined);
  });
});

test('only a tool that needs nobody is acknowledged, and only once it has its arguments', async () => {
  const call = (toolName: string, changes = {}) => ({
    kind: 'tool_call',
    toolCallId: toolName,
    toolName,
    toolClass: 'render',
    args: {},
    status: 'awaiting_response',
    ...changes,
  });
  const acknowledge = async (...messageParts: object[]) => {
    const submitToolResult = jest.fn(async () => true);
    const getSnapshot = () => ({ messageParts }) as unknown as OrvaxRuntimeSnapshot;
    const toolRegistry = orvaxToolRegistry;
    await createOrvaxRenderLifecycle({
      getSnapshot,
      submitToolResult,
      toolRegistry,
    }).maybeAcknowledgeRenderTool();
    return submitToolResult.mock.calls;
  };
  // The first call still streams and has no arguments, the second is turned down by its descriptor
  // in `needsNobody`, the third has no class, and the fourth is an action.
  expect(
    await acknowledge(
      call('render_trade_preview', { status: 'streaming', args: undefined }),
      call('render_portfolio_builder'),
      call('v2_quote', { toolClass: undefined }),
      call('open_confirm_trade_sheet', { toolClass: 'action' }),
    ),
  ).toEqual([]);
  const result = { outcome: 'acknowledged' };
  // Both calls are due, but the loop ends with the first answer that is taken, so the second waits
  // for the next call of the method.
  expect(await acknowledge(call('render_trade_receipt'), call('render_trade_preview'))).toEqual([
    [{ toolCallId: 'render_trade_receipt', toolName: 'render_trade_receipt', result }],
  ]);
});
