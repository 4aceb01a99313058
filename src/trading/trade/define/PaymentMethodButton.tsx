/*
 * Renders a selector row for the chosen payment method, with its icon, its name and a line on what
 * it can pay. Pressing it opens the payment panel for the given choice. The method comes from
 * useSelectPaymentMethod, and before one is chosen the row asks for a choice instead.
 */
import { useAutoConvertFormatter } from '../../../markets/markets';
import { currencyOf } from '../payment/methods';
import { PaymentMethodIcon } from '../payment/PaymentMethodIcon';
import { usePaymentMethodName } from '../payment/usePaymentMethodName';
import { useSelectPaymentMethod } from '../payment/useSelectPaymentMethod';
import { SelectorCard, SelectorRow } from './form/SelectorRow';
import { useTranslation } from './texts';
import { type PaymentChoice, usePaymentPanel } from './usePayment';

/** Shows what pays and how much it can, and opens the choice. */
export function PaymentMethodButton(choice: PaymentChoice) {
  const { t } = useTranslation();
  const { selectedPaymentMethod: method } = useSelectPaymentMethod();
  const { openPanel } = usePaymentPanel(choice);
  const label = usePaymentMethodName(method);
  // Rounding down keeps the text from promising more than there is: at two decimals, 10.999 reads
  // as 10.99.
  const format = useAutoConvertFormatter(method && currencyOf(method), {
    rounding: 'down',
    isOwn: method?.type === 'balance',
  });

  function describe() {
    // A balance returns here even when its amount is missing, so it is never described by a limit.
    if (method?.type === 'balance')
      return method.balance && t('PTL.INPUT.AVAILABLE', { amount: format(method.balance) });
    // Comes before the limit, so a bank that needs relinking says so even if it has a maximum.
    if (method?.type === 'achPlaid' && method.status === 'needs_update')
      return t('PTL.INPUT.RELINK_BANK');
    return method?.max && t('PTL.INPUT.LIMIT_LEFT', { amount: format(method.max) });
  }

  return (
    <SelectorCard>
      <SelectorRow
        accessibilityHint={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.PAYMENT_METHOD_HINT')}
        icon={method && <PaymentMethodIcon method={method} />}
        onPress={openPanel}
        subtitle={describe()}
        testID="PaymentMethodButton"
        title={label ?? t('PTL.INPUT.CHOOSE_PAYMENT')}
      />
    </SelectorCard>
  );
}
