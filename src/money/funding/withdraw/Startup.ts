/*
 * Draws nothing, but opens a sheet over the tabs for a withdrawal or deposit still marked as
 * unsettled. With none marked, the check returns true and opens nothing.
 */
import { unsettledBankDeposit, unsettledWithdrawal } from '@frontend/funding-sdk';
import { openOverTabs, useOncePerCustomer } from '../../../base/navigation';

const tellOfUnsettledWithdrawal = () =>
  !unsettledWithdrawal.get() || openOverTabs('UnsettledWithdrawalSheet', undefined);

const tellOfUnsettledDeposit = () =>
  !unsettledBankDeposit.get() || openOverTabs('UnsettledDepositSheet', undefined);

export function Startup() {
  useOncePerCustomer(tellOfUnsettledWithdrawal);
  useOncePerCustomer(tellOfUnsettledDeposit);
  return null;
}
