import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useStartOneFunding } from '@frontend/funding-mobile';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { useTranslation } from './texts';

export interface BankLinkOutcomes {
  onSuccess?: () => void;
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
          { onEnd: (result) => (result ? onSuccess : onCancel)?.() },
        );
      }
      ToastService.show({ tone: 'negative', text: t('PAYMENT_METHOD.NO_BANK_LINK') });
      onCancel?.();
    },
  };
}
