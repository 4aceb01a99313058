import '@frontend/monorepo-auth-native-legacy';
import { createAppSharedEffects, createAppSharedReducer, moduleManager } from '@frontend/app-core';
import { appState$ } from '../platform/appState';
import { colorScheme$, setColorScheme } from '../platform/colorScheme';
import { networkStatus$ } from '../platform/network';
import { queryClient } from '../queryClient';

moduleManager.defineModule('appShared', () => ({
  reducers: { appShared: createAppSharedReducer() },
  effects: createAppSharedEffects({
    colorScheme$,
    appState$,
    networkStatus$,
    setColorScheme,
    setTrackingLocale: () => {},
    getStringFlag: () => '',
    translationEngine: {
      changeLanguage: async () => {},
      on: () => {},
      off: () => {},
      modules: { external: [] },
    },
  }),
}));

moduleManager.configure({ app: { queryClient } });
