/*
 * Predicates that tell kinds of transaction apart by the `type` text of a record, and in some
 * cases by a second field beside it. Two factories build the tests that check against a list:
 * `ofType` gives type guards that narrow the record to its details, `isOfType` gives plain
 * booleans. Several of the extended tests are the row tests under another name. The last two read
 * a raw ConsolidatedTransaction instead of a parsed record. Kinds overlap, so code that branches
 * on several tests has to mind their order.
 */
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import type {
  AcatsTransferTransactionDetails,
  DividendTransactionDetails,
  OrderTransactionDetails,
  StockSplitTransactionDetails,
} from './parsers';
import type { TransactionDetailFields } from './records';
import {
  CUSTOM_ORDER_TRANSACTION_TYPES,
  FUNDING_TRANSACTION_TYPES,
  isOneOf,
  type KnownTransactionType,
  PEER_TO_PEER_TRANSACTION_TYPES,
  QUOTED_ORDER_TYPES,
  RECURRING_ORDER_TRANSACTION_TYPES,
} from './types';

/**
 * `type` is any text here, since the backend may send types outside KnownTransactionType; those
 * fail the list tests instead of causing an error.
 */
type Tested = TransactionDetailFields & { type: string };

/** Also tells the type-checker which details the record then has. */
const ofType =
  <Fields>(...types: readonly KnownTransactionType[]) =>
  <Given extends Tested>(record: Given): record is Given & Fields =>
    isOneOf(types, record.type);

/**
 * The same membership test without narrowing: a true answer tells the type-checker nothing about
 * the details.
 */
const isOfType =
  (...types: readonly KnownTransactionType[]) =>
  ({ type }: Tested) =>
    isOneOf(types, type);

export const isConsolidatedTradeTransaction = ofType<OrderTransactionDetails>('trade');

/**
 * Custom, recurring and failed orders count too, so 'custom_simple_order' passes this test and the
 * custom order test as well.
 */
export const isConsolidatedSimpleOrderTransaction = ofType<OrderTransactionDetails>(
  ...QUOTED_ORDER_TYPES,
);

export const isConsolidatedDustSweepTransaction = isOfType('dust_sweep');

export const isConsolidatedCustomOrderTransaction = isOfType(...CUSTOM_ORDER_TRANSACTION_TYPES);

export const isConsolidatedRecurringOrderTransaction = isOfType(
  ...RECURRING_ORDER_TRANSACTION_TYPES,
);

/**
 * Both fields must match: a 'bundle_trade' whose tradeType is 'buy' fails here, but passes the
 * wider bundle test below.
 */
export const isConsolidatedRecurringBuyBundleTradeTransaction = ({ type, tradeType }: Tested) =>
  type === 'bundle_trade' && tradeType === 'recurring_buy';

/** The deposit is held until the customer has said whose address it came from. */
export const isDepositAddressVerificationRequired = (record: Tested) =>
  record.type === 'deposit' &&
  Boolean(record.address_verification_eligibility_id) &&
  record.address_verification_status === 'required';

// A receipt's record holds the same facts as a row, so the tests serve both.
export const isExtendedConsolidatedTradeTransaction = isConsolidatedTradeTransaction;
export const isExtendedConsolidatedSimpleOrderTransaction = isConsolidatedSimpleOrderTransaction;
export const isExtendedConsolidatedDustSweepTransaction = isConsolidatedDustSweepTransaction;
export const isExtendedAddressVerificationRequired = isDepositAddressVerificationRequired;

export const isExtendedConsolidatedBundleTradeBuyTransaction = ({ type, tradeType }: Tested) =>
  type === 'bundle_trade' && (tradeType === 'buy' || tradeType === 'recurring_buy');

export const isExtendedConsolidatedDividendTransaction =
  ofType<DividendTransactionDetails>('equity_dividend');

/**
 * `ofType` looks at `type` alone, which can't tell a split from a 'corporate_action' with another
 * action_type, hence a guard of its own.
 */
export const isExtendedConsolidatedStockSplitTransaction = <Given extends Tested>(
  record: Given,
): record is Given & StockSplitTransactionDetails =>
  record.type === 'corporate_action' && record.action_type === 'split';

export const isExtendedConsolidatedTransferPeerToPeerTransaction = isOfType(
  ...PEER_TO_PEER_TRANSACTION_TYPES,
);

export const isExtendedConsolidatedFundingTransaction = isOfType(...FUNDING_TRANSACTION_TYPES);

export const isExtendedConsolidatedAcatsTransferTransaction = isOfType('equity_acats');

/**
 * Goes by the presence of transferType and not by `type`: an 'equity_acats' record without it
 * passes the test above and fails here.
 */
export const hasExtendedConsolidatedAcatsDetails = <Given extends Tested>(
  record: Given,
): record is Given & AcatsTransferTransactionDetails => record.transferType !== undefined;

/**
 * Looks at the nested funding transaction, not at the type of the transaction itself. A gap in the
 * optional chain yields undefined, which equals no text, so the answer is false.
 */
const carries = (type: string) => (transaction: ConsolidatedTransaction) =>
  transaction.details?.extended?.funding_transaction?.type === type;

export const isExtendedDepositActionTransaction = carries('deposit');

export const isExtendedWithdrawalActionTransaction = carries('withdrawal');
