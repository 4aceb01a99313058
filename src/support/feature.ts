/*
 * Registers one modal root route with its screens, messaging effects and module settings. The bare
 * import runs for its side effects, and the screens load on demand through a dynamic import.
 */
import '@frontend/support-center-mobile/module';
import { localeSelector } from '@frontend/app-core';
import { zendeskMessagingEffects } from '@frontend/support-center-mobile';
import { useSelector } from 'react-redux';
import { defineFeature, modal } from '../registry';

export const routes = { root: { RestrictedAccountLocked: modal() } };

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  effects: { zendeskMessagingEffects },
  moduleSettings: { inAppSupportCenter: { useAppLanguage: () => useSelector(localeSelector) } },
});
