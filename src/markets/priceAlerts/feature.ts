/*
 * Registers the screens and sheets of price alerts with the types of their parameters. The screens
 * sit behind a dynamic import, so their code loads only when `screens` is called.
 */
import { defineFeature, screen, sheet } from '../../base/registry';
import type { PriceAlertCreationParams, PriceAlertSheetParams } from './params';

export const routes = {
  root: {
    ManageAlerts: screen({ address: '/alerts' }),
    PriceAlertCreation: screen<PriceAlertCreationParams>(),
    PriceAlertModal: screen(),
    PriceAlertPushPrompt: sheet(),
    PriceAlertSheet: sheet<PriceAlertSheetParams>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
