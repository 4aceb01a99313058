import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react';
import { filter, ignoreElements, map, Subject, tap } from 'rxjs';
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
  manager.defineModule('late', () => ({ experiments: ['one'] }));
  expect(manager.getValuesForAllModules('experiments')).toEqual([[], ['one']]);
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

test('effects that start late see all that came before, in its order and with its state', async () => {
  const seen: string[] = [];
  const listen =
    (name: string): Effect =>
    (action$, state$) =>
      action$.pipe(
        filter(({ type }) => /^(ping|pong)$/.test(type)),
        tap(({ type }) => seen.push(`${name} ${type} ${state$.value.log.length}`)),
        ignoreElements(),
      );
  const [first, second, third] = ['first', 'second', 'third'].map(listen) as [
    Effect,
    Effect,
    Effect,
  ];
  const due$ = new Subject<void>();
  moduleManager.configure({
    first: { reducers: { log }, effects: [second, on('ping', () => 'pong')] },
    second: { effects: [first, third], firstEffects: [first] },
  });
  const { store } = createStore({ holdEffectsUntil: () => due$ });
  store.dispatch({ type: 'ping' });
  store.dispatch({ type: 'other' });
  expect(seen).toEqual(['first ping 1']);

  due$.next();
  expect(store.getState().log).toEqual(['ping', 'other', 'pong']);
  store.dispatch({ type: 'pong' });
  expect(seen).toEqual([
    'first ping 1',
    'second ping 1',
    'third ping 1',
    'first pong 3',
    'second pong 3',
    'third pong 3',
    'first pong 4',
    'second pong 4',
    'third pong 4',
  ]);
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
