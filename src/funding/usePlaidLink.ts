import { useOptionalRoute } from '../navigation';

export interface BankLinkOutcomes {
  onSuccess: () => void;
  onCancel: () => void;
  onError: () => void;
}

/** Opens the linking of a US bank account, and tells how it ended. */
export function usePlaidLink(outcomes: BankLinkOutcomes) {
  const open = useOptionalRoute('LinkBankAccount');
  return { openPlaidLink: () => (open ? open(outcomes) : outcomes.onError()) };
}
