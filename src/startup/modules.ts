import { createAppSharedEffects, createAppSharedReducer, moduleManager } from '@frontend/app-core';
import { webSupportService } from '@frontend/linking';
import '@frontend/monorepo-auth-native-legacy';
import { featureFlagsEffects, getStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import { getLanguageTag, translationEngine } from '@frontend/monorepo-intl-legacy';
import '@frontend/monorepo-user-account-legacy';
import '@frontend/messaging';
import { setLocale } from '@frontend/monorepo-tracking-legacy';
import '@frontend/monorepo-websocket-legacy';
import '@frontend/notifications';
import '@frontend/portfolio-sdk';
import '@frontend/rewards-mobile';
import '@frontend/trade-foundation';
import { socketAddresses } from '../config';
import '../earn/earnModule';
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
