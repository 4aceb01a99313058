/*
 * Maps the payment routes to their components; two of the routes share `PaymentMethodPanel`.
 */
import { AddPaymentMethodPanel } from './PaymentMethodPanel/AddPaymentMethodPanel';
import { PaymentMethodPanel } from './PaymentMethodPanel/PaymentMethodPanel';

export const screens = {
  PaymentMethodPanel,
  EarnPaymentMethodPanel: PaymentMethodPanel,
  AddPaymentMethodPanel,
};
