/*
 * Registers the page's route and address, and loads its screens through a dynamic import.
 */
import { defineFeature, screen } from '../../../base/registry';

export const routes = {
  root: { PaymentMethodsSettings: screen({ address: '/account/payment-methods' }) },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
