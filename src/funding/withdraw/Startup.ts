import { unsettledDeposit, unsettledWithdrawal } from '@frontend/funding-sdk';
import { useOncePerCustomer } from '../../home/startup/useOncePerCustomer';
import { openOverTabs } from '../../navigation';

const tellOfUnsettledWithdrawal = () =>
  !unsettledWithdrawal.get() || openOverTabs('UnsettledWithdrawalSheet', undefined);

const tellOfUnsettledDeposit = () =>
  !unsettledDeposit.get() || openOverTabs('UnsettledDepositSheet', undefined);

export function Startup() {
  useOncePerCustomer(tellOfUnsettledWithdrawal);
  useOncePerCustomer(tellOfUnsettledDeposit);
  return null;
}
