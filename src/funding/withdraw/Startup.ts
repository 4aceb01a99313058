/*
 * Opens a sheet at startup for a withdrawal or bank deposit that is still unsettled; draws nothing
 * itself.
 */
import { unsettledBankDeposit, unsettledWithdrawal } from '@frontend/funding-sdk';
import { useOncePerCustomer } from '../../home/startup/useOncePerCustomer';
import { openOverTabs } from '../../navigation';

/**
 * Returns true when there is nothing to tell, else the result of opening the sheet.
 */
const tellOfUnsettledWithdrawal = () =>
  !unsettledWithdrawal.get() || openOverTabs('UnsettledWithdrawalSheet', undefined);

const tellOfUnsettledDeposit = () =>
  !unsettledBankDeposit.get() || openOverTabs('UnsettledDepositSheet', undefined);

export function Startup() {
  useOncePerCustomer(tellOfUnsettledWithdrawal);
  useOncePerCustomer(tellOfUnsettledDeposit);
  return null;
}
