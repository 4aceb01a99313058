import { createStore } from '@frontend/app-core';
import { authenticatedSelector, type StateWithAuth } from '@frontend/monorepo-auth-native-legacy';
import { filter, merge, type Observable, timer } from 'rxjs';
import { appState$, waitForIdle } from '../platform';
import { loadedEffects$ } from '../registry';

/** Long: a slow device needs seconds for its first screen, which the effects would draw out. */
const LONGEST_WAIT_MS = 5000;

/** A visitor's first screen needs none of the other effects, and a customer's needs them all. */
const isFirstScreenDone = (state$: Observable<StateWithAuth>): Observable<unknown> =>
  merge(state$.pipe(filter(authenticatedSelector)), waitForIdle(), timer(LONGEST_WAIT_MS));

// `startup/modules` has run by now. It leads to every screen, so it can't be imported from here.
const { store, persistor, runEffects } = createStore({ holdEffectsUntil: isFirstScreenDone });
loadedEffects$.subscribe(runEffects);
// What changed last is stored a moment later, when a page that is left runs no more.
appState$.pipe(filter((state) => state === 'background')).subscribe(() => void persistor.flush());

export { persistor, store };
