import { useStartOneFunding } from '@frontend/funding-mobile';

export interface BankLinkOutcomes {
  onSuccess?: () => void;
  /** Also after a failure, of which the flow has told the customer itself. */
  onCancel?: () => void;
}

/** Opens the linking of a US bank account, and tells how it ended. */
export function usePlaidLink({ onSuccess, onCancel }: BankLinkOutcomes = {}) {
  const startOneFunding = useStartOneFunding();
  return {
    /** With an item, it renews that bank's link. */
    openPlaidLink: (itemId?: string) =>
      startOneFunding(
        { type: 'depositFiatPlaidUSConnectBankAccount', payload: { itemId } },
        { onEnd: (result) => (result ? onSuccess : onCancel)?.() },
      ),
  };
}
