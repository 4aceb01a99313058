/*
 * Decides whether the bank-linking invitation is shown. Conditions already at hand are joined into
 * `mayAsk`, which gates both the request for bank data and the result.
 */
import { data } from '@frontend/cts-core';
import { useDismissibles } from '@frontend/messaging';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { useSelector } from 'react-redux';
import { useSupportedScheduledOrdersPaymentMethods } from '../payment/useSupportedScheduledOrdersPaymentMethods';

const { useGetInstantMethods } = data.getInstantMethods;

export const RECURRING_PLAID_UPSELL_ID = 'recurring-trade-ach-plaid-upsell';

/** Whether to invite a customer in the US, who has no bank linked yet, to link one. */
export function useShouldShowRecurringOrderPlaidUpsell({ enabled = true } = {}) {
  const isDismissed = useDismissibles().dismissedMap[RECURRING_PLAID_UPSELL_ID] === true;
  const isUS = useSelector(accountProfileCountrySelector) === 'US';
  const canPay = useSupportedScheduledOrdersPaymentMethods().includes('achPlaid');
  const mayAsk = isPlaidLinkAvailable && enabled && isUS && canPay && !isDismissed;
  // Enabled only until the query holds data, so this hook reuses what is already loaded.
  const { data: methods, isLoading } = useGetInstantMethods({
    options: { enabled: ({ state }) => mayAsk && state.data === undefined },
  });
  // While this is undefined, nothing is known about banks and the invitation stays hidden. A
  // missing or empty account list, by contrast, counts as no bank linked.
  const bank = methods?.achPlaid;
  return {
    shouldShow: mayAsk && bank !== undefined && !bank.disabled && !bank.accounts?.length,
    isLoading: mayAsk && isLoading,
  };
}
