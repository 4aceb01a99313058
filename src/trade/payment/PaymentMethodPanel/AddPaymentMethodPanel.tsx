/*
 * Shows a sheet with the ways to add a payment method, a card or a bank. The actions come from a
 * hook of their own, so they can be shown elsewhere too.
 */
import { WalletPlus } from '@frontend/design-system-icons';
import { InfoSheet, type InfoSheetAction } from '@frontend/design-system-ui-kit-mobile';
import { useOptionalRoute, useRouteParams } from '../../../navigation';
import { useAddCreditOrDebitCard } from '../cards';
import { useTranslation } from '../texts';

export function useWaysToAdd(): InfoSheetAction[] {
  const { t } = useTranslation();
  const addCard = useAddCreditOrDebitCard();
  // Undefined where the route isn't available; the bank's action then has no `onPress`.
  const linkBank = useOptionalRoute('LinkBankAccount');
  return [
    { text: t('PAYMENT_METHOD.ADD_CARD'), onPress: addCard },
    { text: t('PAYMENT_METHOD.ADD_BANK'), onPress: linkBank && (() => linkBank({})) },
  ];
}

export function AddPaymentMethodPanel() {
  // The opener supplies the title, so the same sheet fits different occasions.
  const { title } = useRouteParams<'AddPaymentMethodPanel'>();
  return <InfoSheet actions={useWaysToAdd()} icon={WalletPlus} title={title} />;
}
