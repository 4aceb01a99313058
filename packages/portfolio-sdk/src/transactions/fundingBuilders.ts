/*
 * Builds the detailed amounts of deposits and withdrawals and reads their state. Plain funding has
 * its details on the transaction itself, while a deposit or withdrawal action nests them in a
 * funding transaction under extended. Readers and builders use the same two selectors, so they
 * work from the same details. Each builder shows the leg that was funded and, for a converted
 * action, adds the other leg beside it.
 */
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { legQuotedTotal, type TransactionTotalDetail } from './amounts';
import type { ExtendedPart } from './extendedBuilders';
import { type BuilderInput, receiveLegOf, spendLegOf } from './legs';
import {
  parseFundingDepositTransactionDetails,
  parseFundingWithdrawalTransactionDetails,
} from './parsers';
import { type Details, extendedOf } from './parsers/details';
import type { TransactionDetailFields } from './records';
import {
  isExtendedDepositActionTransaction,
  isExtendedWithdrawalActionTransaction,
} from './typeTests';

const nestedDetailsOf = ({ details }: ConsolidatedTransaction) =>
  details?.extended?.funding_transaction?.details;

const depositDetailsOf = (transaction: ConsolidatedTransaction) =>
  isExtendedDepositActionTransaction(transaction)
    ? nestedDetailsOf(transaction)
    : transaction.details;

const withdrawalDetailsOf = (transaction: ConsolidatedTransaction) =>
  isExtendedWithdrawalActionTransaction(transaction)
    ? nestedDetailsOf(transaction)
    : transaction.details;

/**
 * Reports the type 'deposit' for a deposit action as well, whatever type the transaction itself
 * has.
 */
export function readDeposit(transaction: ConsolidatedTransaction): TransactionDetailFields {
  const details = depositDetailsOf(transaction);
  // Without a deposit state nothing is parsed, and the result has no consolidatedStatus. The
  // function readFacts then derives one from the transaction's own status.
  return details?.core?.state?.deposit
    ? parseFundingDepositTransactionDetails('deposit', details)
    : { type: 'deposit', state: 'unspecified' };
}

export function readWithdrawal(transaction: ConsolidatedTransaction): TransactionDetailFields {
  const details = withdrawalDetailsOf(transaction);
  return details
    ? parseFundingWithdrawalTransactionDetails('withdrawal', details)
    : { type: transaction.type, state: 'unspecified' };
}

/**
 * The quotedTotal set after the spread falls back to quotedAmount when the leg has no quoted
 * total. Without network_info, networkInfo stays undefined instead of becoming an object of empty
 * fields.
 */
function toFundingAmounts(leg: TransactionTotalDetail, details: Details) {
  const { network_info, address_description, address_tag } = extendedOf(details);
  const { explorer, network, contract_address } = network_info ?? {};
  return {
    ...leg,
    quotedTotal: legQuotedTotal(leg),
    networkInfo: network_info && { explorer, network, contractAddress: contract_address },
    address: address_description,
    addressTag: address_tag,
  };
}

/** Of a deposit that was converted as it arrived, the spend leg is what was deposited. */
export function buildExtendedFundingDepositTransaction(input: BuilderInput): ExtendedPart {
  const { transaction } = input;
  // An action without a spend leg was not converted, so it uses the receive leg as a plain deposit
  // does.
  const leg =
    (isExtendedDepositActionTransaction(transaction) && spendLegOf(input)) || receiveLegOf(input);
  // The key convertedTo exists only on an action with a spend leg, since spreading false or
  // undefined adds nothing.
  return (
    leg && {
      ...toFundingAmounts(leg, depositDetailsOf(transaction)),
      ...readDeposit(transaction),
      ...(isExtendedDepositActionTransaction(transaction) &&
        transaction.spend && { convertedTo: receiveLegOf(input) }),
    }
  );
}

/** Of a withdrawal that was converted before it left, the receive leg is what was sent. */
export function buildExtendedFundingWithdrawalTransaction(input: BuilderInput): ExtendedPart {
  const { transaction } = input;
  // An action without a receive leg falls back to the spend leg, the one that plain withdrawals
  // use.
  const leg =
    (isExtendedWithdrawalActionTransaction(transaction) && receiveLegOf(input)) ||
    spendLegOf(input);
  return (
    leg && {
      ...toFundingAmounts(leg, withdrawalDetailsOf(transaction)),
      ...readWithdrawal(transaction),
      ...(isExtendedWithdrawalActionTransaction(transaction) &&
        transaction.receive && { convertedFrom: spendLegOf(input) }),
    }
  );
}
