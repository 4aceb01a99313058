import '../startup/modules';
import { createStore } from '@frontend/app-core';

/** The app's one store. Its modules are configured by the import above. */
export const { store, persistor } = createStore();
