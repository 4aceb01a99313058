/*
 * Flattens the details of a hybrid earn deposit or withdrawal into one record, preferring the
 * extended details and falling back to the core ones.
 */
import { coreOf, type Details, extendedOf } from './details';

export function parseHybridEarnDepositTransactionDetails(type: string, details: Details) {
  const core = coreOf(details);
  const extended = extendedOf(details);
  // `||` lets an empty text fall through as well: an extended name of '' with a core name of
  // 'Core' gives 'Core'.
  return {
    type,
    vaultName: extended.vault_name || core.vault_name,
    vaultBalance: core.vault_balance,
    totalVaultBalance: extended.total_vault_balance || core.vault_balance?.amount,
    transactionHash: extended.transaction_hash || core.transaction_hash,
    blockTimestamp: extended.block_timestamp || core.block_timestamp,
    strategyId: extended.strategy_id || '',
    fundingId: extended.funding_id || '',
  };
}

/**
 * Both directions share one function, so a field changed for deposits changes for withdrawals too.
 */
export const parseHybridEarnWithdrawalTransactionDetails = parseHybridEarnDepositTransactionDetails;

export type HybridEarnTransactionDetails = ReturnType<
  typeof parseHybridEarnDepositTransactionDetails
>;
