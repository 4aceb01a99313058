/*
 * Renders a notice for a deposit or withdrawal whose status is failed, and nothing for any other
 * transaction. The text joins the reason from getFailureMessage with a sentence on where the money
 * is.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import {
  type ExtendedConsolidatedTransaction,
  isExtendedConsolidatedFundingTransaction,
} from '@frontend/portfolio-sdk';
import { getFailureMessage } from './messages';
import { useTranslation } from './texts';

/** Why a deposit or a withdrawal has failed, and where the money is. */
export function FailedTransferNotice({
  transaction,
}: {
  transaction: ExtendedConsolidatedTransaction;
}) {
  const { t } = useTranslation();
  const { status, type, failureReason, consolidatedStatus } = transaction;
  if (status !== 'failed' || !isExtendedConsolidatedFundingTransaction(transaction)) return null;
  // A failed transfer can also be cancelled; it then gets the calmer tone and no support button.
  const isCalledOff = consolidatedStatus === 'cancelled';
  // Without a failureReason the first entry is undefined and filter(Boolean) drops it, so a
  // deposit reads just "Nothing was added to your balance."
  const text = [
    getFailureMessage({ t, failureReason }),
    t(`TRANSACTION_DETAILS.NOT_MOVED.${type.includes('deposit') ? 'deposit' : 'withdrawal'}`),
  ];
  const getHelp = {
    text: t('COMMON.CONTACT_SUPPORT'),
    onPress: () => void openSupportService.openForm(),
  };
  return (
    <Notification
      buttonPropsList={isCalledOff ? [] : [getHelp]}
      direction="stacked"
      text={text.filter(Boolean).join(' ')}
      tone={isCalledOff ? 'info' : 'negative'}
    />
  );
}
