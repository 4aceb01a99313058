import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react';
import { filter, map } from 'rxjs';
import { createStore } from './createStore';
import {
  createModuleManager,
  type Effect,
  type ModuleConfiguration,
  moduleManager,
} from './moduleManager';
import { PartialPersistGate } from './PartialPersistGate';
import { persistSlice } from './persistSlice';

for (const name of ['first', 'second']) {
  moduleManager.defineModule(name, (configuration: ModuleConfiguration = {}) => configuration);
}

const log = (types: string[] = [], { type }: UnknownAction) =>
  /^(@@|persist)/.test(type) ? types : [...types, type];

const on =
  (asked: string, answer: () => string): Effect =>
  (action$) =>
    action$.pipe(
      filter(({ type }) => type === asked),
      map(() => ({ type: answer() })),
    );

afterEach(() => jest.useRealTimers());

test('a module reads its settings once the app has given them', () => {
  const manager = createModuleManager();
  const config = manager.defineModule('shop', ({ url }: { url: string }) => ({ url }));
  manager.defineModule('other', () => ({ experiments: [] }));
  expect(() => config('url')).toThrow('not configured');
  manager.configure({ shop: { url: 'here' } });
  expect(config('url')).toBe('here');
  expect(manager.getValuesForAllModules('experiments')).toEqual([[]]);
});

test('the store takes the later reducer of a key, nested effects and the options', () => {
  moduleManager.configure({
    first: { reducers: { log: () => 'replaced' }, effects: [[[on('ping', () => 'pong')]]] },
    second: { reducers: { log } },
  });
  const dropNoise: Middleware = () => (next) => (action) =>
    JSON.stringify(action).includes('noise') ? action : next(action);
  const { store } = createStore({
    middleware: [dropNoise],
    initialState: { log: ['before'] },
    enhanceReducer: (reducer) => (state, action) =>
      reducer(state, action.type === 'pong' ? { type: 'PONG' } : action),
  });
  store.dispatch({ type: 'noise' });
  store.dispatch({ type: 'ping' });
  expect(store.getState()).toEqual({ log: ['before', 'ping', 'PONG'] });
});

test('a failing effect leaves the others running, and comes back', () => {
  jest.useFakeTimers();
  const answer = jest.fn(() => 'back');
  answer.mockImplementationOnce(() => {
    throw new Error('Broken');
  });
  moduleManager.configure({
    first: { reducers: { log }, effects: [on('ping', answer), on('ping', () => 'pong')] },
  });
  const { store } = createStore();
  store.dispatch({ type: 'ping' });
  jest.runOnlyPendingTimers();
  store.dispatch({ type: 'ping' });
  expect(store.getState().log.sort()).toEqual(['back', 'ping', 'ping', 'pong', 'pong']);
});

test('the gate waits for every stored slice that is not omitted', async () => {
  const finishReading: Record<string, (stored: null) => void> = {};
  const slowSlice = (key: string) => {
    const storage = {
      getItem: () =>
        new Promise<null>((resolve) => {
          finishReading[key] = resolve;
        }),
      setItem: async () => {},
      removeItem: async () => {},
    };
    return persistSlice(
      { key, version: 0, fields: [], storage, timeout: 0 },
      (state = {}) => state,
    );
  };
  moduleManager.configure({ first: { reducers: { a: slowSlice('a'), b: slowSlice('b') } } });
  const { persistor } = createStore();
  const { container } = render(
    <>
      <PartialPersistGate persistor={persistor} omitReducers={['b']}>
        partly
      </PartialPersistGate>
      <PartialPersistGate persistor={persistor} omitReducers={[]}>
        , fully
      </PartialPersistGate>
    </>,
  );
  expect(container.textContent).toBe('');
  await act(async () => finishReading.a?.(null));
  expect(container.textContent).toBe('partly');
  await act(async () => finishReading.b?.(null));
  expect(container.textContent).toBe('partly, fully');
});
