import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useStartOneFunding } from '@frontend/funding-mobile';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { useDispatch } from 'react-redux';
import { setPtlPaymentMethod } from '../ptlSlice';
import { useTranslation } from './texts';

export interface BankLinkOutcomes {
  onSuccess?: (linked: { accountId: string }) => void;
  /** Also after a failure, of which the flow has told the customer itself. */
  onCancel?: () => void;
}

/** Opens the linking of a US bank account, and tells how it ended. */
export function usePlaidLink({ onSuccess, onCancel }: BankLinkOutcomes = {}) {
  const { t } = useTranslation();
  const startOneFunding = useStartOneFunding();
  return {
    /** With an item, it renews that bank's link. */
    openPlaidLink(itemId?: string) {
      if (isPlaidLinkAvailable) {
        return startOneFunding(
          { type: 'depositFiatPlaidUSConnectBankAccount', payload: { itemId } },
          { onEnd: (result) => (result ? onSuccess?.(result) : onCancel?.()) },
        );
      }
      ToastService.show({ tone: 'negative', text: t('PAYMENT_METHOD.NO_BANK_LINK') });
      onCancel?.();
    },
  };
}

/** On the way to a buy, which the linked account then pays. */
export function usePlaidLinkToPay(onLinked?: () => void) {
  const dispatch = useDispatch();
  return usePlaidLink({
    onSuccess({ accountId }) {
      dispatch(setPtlPaymentMethod({ type: 'achPlaid', id: accountId }));
      onLinked?.();
    },
  });
}
