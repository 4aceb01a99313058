/*
 * Registers the app's features and sets up the module manager when imported. The device's language
 * and country give the shared state its first locale and currency, and the features add their own
 * module settings to those set here.
 */
import './packageModules';
import { createAppSharedEffects, createAppSharedReducer, moduleManager } from '@frontend/app-core';
import { appStoreIds, PUBLIC_WEB_HOST } from '@frontend/linking';
import { featureFlagsEffects, getStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  getDefaultCountry,
  getDefaultQuoteForCountry,
  getLanguageTag,
  translationEngine,
} from '@frontend/monorepo-intl-legacy';
import { setLocale } from '@frontend/monorepo-tracking-legacy';
import { socketAddresses } from '../../base/config';
import { appState$, colorScheme$, networkStatus$, setColorScheme } from '../../base/platform';
import { queryClient } from '../../base/queryClient';
import { mergeFeatures, registerFeatures } from '../../base/registry';
import { appSupportService } from '../../customer/support';

import * as features from '../../features';
import { appLanguages } from '../../lang';

// Must come before mergeFeatures below, which reads from the registered features.
registerFeatures(features);

const appSharedEffects = createAppSharedEffects({
  colorScheme$,
  appState$,
  networkStatus$,
  setColorScheme,
  setTrackingLocale: setLocale,
  getStringFlag,
  translationEngine,
});

// A device set to fr-CA in Canada starts with the locale fr-CA and the quote CAD.
moduleManager.defineModule('appShared', () => ({
  reducers: {
    appShared: createAppSharedReducer({
      locale: getLanguageTag(),
      quote: getDefaultQuoteForCountry(getDefaultCountry()),
    }),
  },
  effects: [appSharedEffects, featureFlagsEffects],
  firstEffects: appSharedEffects,
  translations: appLanguages,
}));

// The settings named here follow the spread, so they replace a feature's entry of the same name as
// a whole. The domain ids are split at commas: a,b gives two.
moduleManager.configure({
  ...mergeFeatures('moduleSettings'),
  app: { queryClient },
  intl: { translationEngine },
  linking: { openSupport: appSupportService },
  plaidUS: {
    androidPackageName: appStoreIds['vorlan-consumer'].googleId,
    plaidRedirectUrl: `${PUBLIC_WEB_HOST}/plaid`,
  },
  userAccount: {
    tarselDomainIds: (process.env.EXPO_PUBLIC_TARSEL_DOMAIN_IDS || 'tarsel-de').split(','),
  },
  webSocket: socketAddresses,
});
