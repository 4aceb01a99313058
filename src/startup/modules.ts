import './packageModules';
import { createAppSharedEffects, createAppSharedReducer, moduleManager } from '@frontend/app-core';
import { webSupportService } from '@frontend/linking';
import { featureFlagsEffects, getStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import { getLanguageTag, translationEngine } from '@frontend/monorepo-intl-legacy';
import { setLocale } from '@frontend/monorepo-tracking-legacy';
import { socketAddresses } from '../config';
import '../betaTesting/betaTestingModule';
import '../earn/earnModule';
import '../home/homeExperiments';
import { appLanguages } from '../lang';
import '../markets/marketsModule';
import '../membership/membershipModule';
import { appState$ } from '../platform/appState';
import { colorScheme$, setColorScheme } from '../platform/colorScheme';
import { networkStatus$ } from '../platform/network';
import '../portfolio/portfolioModule';
import { queryClient } from '../queryClient';
import '../root/rootModule';
import '../store/consumerModule';

const appSharedEffects = createAppSharedEffects({
  colorScheme$,
  appState$,
  networkStatus$,
  setColorScheme,
  setTrackingLocale: setLocale,
  getStringFlag,
  translationEngine,
});

moduleManager.defineModule('appShared', () => ({
  reducers: { appShared: createAppSharedReducer({ locale: getLanguageTag() }) },
  effects: [appSharedEffects, featureFlagsEffects],
  featureFlags: { phraseOverTheAirEnv: { type: 'string', defaultValue: 'production' } },
  translations: appLanguages,
}));

moduleManager.configure({
  app: { queryClient },
  intl: { translationEngine },
  linking: { openSupport: webSupportService },
  userAccount: { tarselDomainIds: process.env.EXPO_PUBLIC_TARSEL_DOMAIN_IDS?.split(',') },
  webSocket: socketAddresses,
});
