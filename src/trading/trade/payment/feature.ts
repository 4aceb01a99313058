import { defineFeature, screen, sheet } from '../../../base/registry';
import { flags } from './flags';
import type { PlaidEuBankSelectionParams } from './PlaidEuBankSelectionScreen';
import type { PaymentRules } from './paymentRules';

export const routes = {
  root: {
    PaymentMethodPanel: sheet<PaymentRules | undefined>(),
    EarnPaymentMethodPanel: sheet<PaymentRules | undefined>(),
    AddPaymentMethodPanel: sheet<{ title: string }>(),
  },
  EarnAmountInputFlow: { PlaidEuBankSelection: screen<PlaidEuBankSelectionParams>() },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
