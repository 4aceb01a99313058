/*
 * Ties two withdrawal route names to the components that draw them.
 */
import { UnsettledWithdrawalSheet } from './UnsettledWithdrawalSheet';
import { WithdrawalNoBalanceView } from './WithdrawalNoBalanceView';

export const screens = { UnsettledWithdrawalSheet, WithdrawalNoBalance: WithdrawalNoBalanceView };
