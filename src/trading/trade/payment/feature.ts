import { defineFeature, screen, sheet } from '../../../base/registry';
import { flags } from './flags';
import type { PlaidEuBankSelectionParams } from './PlaidEuBankSelectionScreen';
import type { PaymentRules } from './paymentRules';

export const routes = {
  root: {
    PaymentMethodPanel: sheet<PaymentRules | undefined>(),
    EarnPaymentMethodPanel: sheet<PaymentRules | undefined>(),
    /** Outside an order that a bank may pay, one that is linked there changes no choice. */
    AddPaymentMethodPanel: sheet<{ title: string; canBankPay?: boolean }>(),
  },
  EarnAmountInputFlow: { PlaidEuBankSelection: screen<PlaidEuBankSelectionParams>() },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
