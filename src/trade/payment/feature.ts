/*
 * Declares the payment sheets with their parameters and registers them with their screens and
 * flags. The screens sit behind a dynamic import, so registering the feature doesn't load them.
 */
import { defineFeature, sheet } from '../../registry';
import { flags } from './flags';
import type { PaymentRules } from './paymentRules';

export const routes = {
  root: {
    PaymentMethodPanel: sheet<PaymentRules | undefined>(),
    EarnPaymentMethodPanel: sheet<PaymentRules | undefined>(),
    AddPaymentMethodPanel: sheet<{ title: string }>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
