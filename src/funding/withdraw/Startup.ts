import { unsettledWithdrawal } from '@frontend/funding-sdk';
import { useOncePerCustomer } from '../../home/startup/useOncePerCustomer';
import { openOverTabs } from '../../navigation';

const tellOfUnsettledWithdrawal = () =>
  !unsettledWithdrawal.get() || openOverTabs('UnsettledWithdrawalSheet', undefined);

export function Startup() {
  useOncePerCustomer(tellOfUnsettledWithdrawal);
  return null;
}
