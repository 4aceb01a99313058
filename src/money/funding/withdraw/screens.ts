/*
 * Pairs the route names declared in `feature.ts` with the components that render them.
 */
import { UnsettledDepositSheet, UnsettledWithdrawalSheet } from './unsettledSheets';
import { WithdrawalNoBalanceView } from './WithdrawalNoBalanceView';

export const screens = {
  UnsettledDepositSheet,
  UnsettledWithdrawalSheet,
  WithdrawalNoBalance: WithdrawalNoBalanceView,
};
