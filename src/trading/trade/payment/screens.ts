/*
 * Maps each payment route to its component; the feature imports this lazily, and both payment
 * method panels share one component.
 */
import { AddPaymentMethodPanel } from './PaymentMethodPanel/AddPaymentMethodPanel';
import { PaymentMethodPanel } from './PaymentMethodPanel/PaymentMethodPanel';
import { PlaidEuBankSelectionScreen } from './PlaidEuBankSelectionScreen';

export const screens = {
  PaymentMethodPanel,
  EarnPaymentMethodPanel: PaymentMethodPanel,
  AddPaymentMethodPanel,
  PlaidEuBankSelection: PlaidEuBankSelectionScreen,
};
