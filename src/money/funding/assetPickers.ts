import { deferScreen } from '../../base/router';

// They bring the funding SDK along, which nothing else of the search needs.
export const DepositPicker = deferScreen(
  () => import('./deposit/Deposit'),
  ({ Deposit }) => Deposit,
);
export const WithdrawPicker = deferScreen(
  () => import('./withdraw/Withdraw'),
  ({ Withdraw }) => Withdraw,
);
export const TransferPicker = deferScreen(
  () => import('./walletTransfer/Transfer'),
  ({ Transfer }) => Transfer,
);
