/*
 * Lists the ways to add a payment method and shows them in a sheet. `PaymentMethodPanel` uses the
 * same list to see whether there is anything to offer at all.
 */
import { data } from '@frontend/cts-core';
import { WalletPlus } from '@frontend/design-system-icons';
import { InfoSheet, type InfoSheetAction } from '@frontend/design-system-ui-kit-mobile';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { useRouteParams } from '../../../../base/navigation';
import { useAddCreditOrDebitCard } from '../cards';
import { useTranslation } from '../texts';
import { usePlaidLink, usePlaidLinkToPay } from '../usePlaidLink';

export function useWaysToAdd(canBankPay = false): InfoSheetAction[] {
  const { t } = useTranslation();
  const addCard = useAddCreditOrDebitCard();
  const link = usePlaidLink();
  const linkToPay = usePlaidLinkToPay();
  // Both link hooks run on every render, as hooks may not be called conditionally; only the chosen
  // opener is used.
  const { openPlaidLink } = canBankPay ? linkToPay : link;
  const banks = data.getInstantMethods.useGetInstantMethods().data?.achPlaid;
  // Both entries are present whatever is possible; one that can't be used has no `onPress`, which
  // is what callers test for.
  return [
    { text: t('PAYMENT_METHOD.ADD_CARD'), onPress: addCard },
    {
      text: t('PAYMENT_METHOD.ADD_BANK'),
      onPress: isPlaidLinkAvailable && banks && !banks.disabled ? () => openPlaidLink() : undefined,
    },
  ];
}

export function AddPaymentMethodPanel() {
  const { title, canBankPay } = useRouteParams<'AddPaymentMethodPanel'>();
  return <InfoSheet actions={useWaysToAdd(canBankPay)} icon={WalletPlus} title={title} />;
}
