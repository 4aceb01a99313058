import { deferComponent } from '@frontend/app-core';

// They bring the funding SDK along, which nothing else of the search needs.
export const DepositPicker = deferComponent(
  () => import('./deposit/Deposit'),
  ({ Deposit }) => Deposit,
);
export const WithdrawPicker = deferComponent(
  () => import('./withdraw/Withdraw'),
  ({ Withdraw }) => Withdraw,
);
export const TransferPicker = deferComponent(
  () => import('./walletTransfer/Transfer'),
  ({ Transfer }) => Transfer,
);
