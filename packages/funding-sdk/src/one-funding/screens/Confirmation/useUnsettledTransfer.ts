import { unsettledBankDeposit, unsettledWithdrawal } from '../../../unsettledTransfers';
import { useOneFundingDepHooks } from '../../context';

const STORED = {
  unsettledDeposit: unsettledBankDeposit,
  unsettledWithdrawal,
};

/** The customer may be repeating a transfer that seemed lost: they learn its fate first. */
export function useUnsettledTransfer(kind: keyof typeof STORED) {
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const unsettled = STORED[kind];
  return {
    unsettled,
    mayBegin(): boolean {
      if (!unsettled.get()) return true;
      navigateToExitPoint({ type: kind });
      return false;
    },
  };
}
