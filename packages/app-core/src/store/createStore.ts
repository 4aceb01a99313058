import { getLogger } from '@frontend/logger';
import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  type Store,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { combineEpics, createEpicMiddleware, type StateObservable } from 'redux-observable';
import { persistStore } from 'redux-persist';
import { type Observable, retry, timer } from 'rxjs';
import { type Effect, type EffectList, moduleManager } from './moduleManager';
import { type StoreEpic, startLater } from './startLater';

const logger = getLogger('store-effects');
const RESTART_DELAY_MS = 1000;

export interface StoreOptions {
  middleware?: Middleware[];
  enhanceReducer?: (reducer: Reducer) => Reducer;
  initialState?: unknown;
  /** Until it emits, only the `firstEffects` run. The others then catch up, and miss nothing. */
  // biome-ignore lint/suspicious/noExplicitAny: it names the part of the root state that it reads
  holdEffectsUntil?: (state$: StateObservable<any>) => Observable<unknown>;
}

const flattenEffects = (effects: EffectList): Effect[] =>
  effects.flatMap((effect) => (typeof effect === 'function' ? [effect] : flattenEffects(effect)));

/** One failing effect would otherwise end the stream that all effects share. */
const keepAlive =
  (effect: Effect): StoreEpic =>
  (action$, state$) =>
    effect(action$, state$).pipe(
      retry({
        delay: (error) => {
          logger.error('An effect failed and is started again', { error });
          return timer(RESTART_DELAY_MS);
        },
      }),
    );

const combineEffects = (effects: readonly Effect[]) => combineEpics(...effects.map(keepAlive));

export function createStore({
  middleware = [],
  enhanceReducer,
  initialState,
  holdEffectsUntil,
}: StoreOptions = {}) {
  const reducers = Object.assign({}, ...moduleManager.getValuesForAllModules('reducers'));
  const effectMiddleware = createEpicMiddleware<UnknownAction, UnknownAction, unknown>();
  const rootReducer: Reducer = combineReducers(reducers);

  // biome-ignore lint/suspicious/noExplicitAny: each selector names the slices that it reads
  const store: Store<any, UnknownAction> = configureStore({
    reducer: enhanceReducer ? enhanceReducer(rootReducer) : rootReducer,
    middleware: () => [effectMiddleware, ...middleware] as never,
    preloadedState: initialState ?? undefined,
    devTools: false,
  });
  // Effects start after persistence: they miss its opening actions but see every rehydration.
  const persistor = persistStore(store);
  /** Also for effects whose code is loaded later. */
  const runEffects = (list: EffectList) =>
    effectMiddleware.run(combineEffects(flattenEffects(list)));
  const effects = moduleManager.getValuesForAllModules('effects');
  if (holdEffectsUntil) {
    const first = flattenEffects(moduleManager.getValuesForAllModules('firstEffects'));
    const others = flattenEffects(effects).filter((effect) => !first.includes(effect));
    runEffects(first);
    effectMiddleware.run(startLater(combineEffects(others), holdEffectsUntil));
  } else {
    runEffects(effects);
  }
  return { store, persistor, runEffects };
}
