import { createStore } from '@frontend/app-core';
import { loadedEffects$ } from '../registry';

// `startup/modules` has run by now. It leads to every screen, so it can't be imported from here.
const { store, persistor, runEffects } = createStore();
loadedEffects$.subscribe(runEffects);

export { persistor, store };
