/*
 * Declares the call's modal route and two sheets, with hasVoiceCalls as the modal's condition;
 * screens and startup component are loaded through dynamic imports.
 */
import { hasVoiceCalls } from '@frontend/support-center-mobile';
import { defineFeature, modal, sheets } from '../../../base/registry';

export const routes = {
  root: {
    InAppSupportVoipCallScreen: modal({ address: '/support/call', when: () => hasVoiceCalls }),
    ...sheets('CallSafetySheet', 'CallTipsSheet'),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
});
