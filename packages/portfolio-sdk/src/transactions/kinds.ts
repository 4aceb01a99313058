/*
 * Maps each transaction type to the functions that make its list row, its detailed amounts and its
 * type-specific details. Callers pick an entry with kindOf, run row or extended, and fall back to
 * a base builder when that gives undefined. The function readFacts runs the details of the same
 * entry and merges them with the fields that all types share. Many types share one entry, so a
 * change to a constant such as ORDER or MOVEMENT reaches all the types built on it.
 */
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import {
  buildExtendedBaseTransaction,
  buildExtendedDustSweepTransaction,
  buildExtendedNFTTradeTransaction,
  buildExtendedOrder,
  buildExtendedQuotedItem,
  type ExtendedPart,
  readNFTTrade,
} from './extendedBuilders';
import {
  buildExtendedFundingDepositTransaction,
  buildExtendedFundingWithdrawalTransaction,
  readDeposit,
  readWithdrawal,
} from './fundingBuilders';
import type { BuilderInput } from './legs';
import {
  parseAcatsTransferTransactionDetails,
  parseBixoCardTransactionDetails,
  parseDividendTransactionDetails,
  parseHybridEarnDepositTransactionDetails,
  parseHybridEarnWithdrawalTransactionDetails,
  parseMarginTransactionDetails,
  parseOrderTransactionDetails,
  parseStockSplitTransactionDetails,
  parseSubscriptionTransactionDetails,
  parseThirdPartyFundingDepositTransactionDetails,
  parseThirdPartyFundingWithdrawalTransactionDetails,
  parseTransferPeerToPeerTransactionDetails,
} from './parsers';
import type { Details } from './parsers/details';
import type { TransactionDetailFields, TransactionFacts } from './records';
import {
  buildBaseTransaction,
  buildBundleTradeItem,
  buildQuotedItem,
  buildQuotedReceiveItem,
  buildQuotedSpendItem,
  buildTradeItem,
  type RowPart,
} from './rowBuilders';
import { getConsolidatedTransactionStatus } from './status';
import { type KnownTransactionType, lookUp } from './types';
import {
  isExtendedDepositActionTransaction,
  isExtendedWithdrawalActionTransaction,
} from './typeTests';

/** How one kind of transaction becomes a row and a receipt. */
interface Kind {
  /**
   * Undefined when the record lacks what the builder needs, as with extended below.
   */
  row(input: BuilderInput): RowPart;
  extended(input: BuilderInput): ExtendedPart;
  /**
   * Left out by kinds with nothing to parse, for which readFacts uses the shared fields alone.
   */
  details?(input: BuilderInput): TransactionDetailFields | undefined;
}

/**
 * Adapts a parser of type and details to the input that Kind works with. Missing details are
 * passed on as undefined, so the parser has to cope with them.
 */
const parsedBy =
  (parse: (type: string, details: Details) => TransactionDetailFields) =>
  ({ transaction }: BuilderInput) =>
    parse(transaction.type, transaction.details);

const tradeTypeOf = ({ transaction }: BuilderInput) => transaction.details?.core?.trade_type;

/**
 * Serves types that the table lacks, and lends its two builders to corporate actions.
 */
const UNKNOWN: Kind = { row: buildBaseTransaction, extended: buildExtendedBaseTransaction };

/**
 * For transactions with one leg. The extended builder takes the receive leg if there is one and
 * the spend leg otherwise, so the direction need not be known here.
 */
const MOVEMENT: Kind = { row: buildQuotedItem, extended: buildExtendedQuotedItem };

const movement = (parse: Parameters<typeof parsedBy>[0]): Kind => ({
  ...MOVEMENT,
  details: parsedBy(parse),
});

const ORDER: Kind = {
  // The row builder gets the trade type as an argument, which lets nft_trade hand in a side worked
  // out in another way. The extended builder reads it from the details itself.
  row: (input) => buildTradeItem({ ...input, tradeType: tradeTypeOf(input) }),
  extended: buildExtendedOrder,
  details: parsedBy(parseOrderTransactionDetails),
};

/**
 * Shared by plain deposits and deposit actions, because readDeposit and the extended builder tell
 * the two apart themselves.
 */
const DEPOSIT: Kind = {
  row: buildQuotedReceiveItem,
  extended: buildExtendedFundingDepositTransaction,
  details: ({ transaction }) => readDeposit(transaction),
};

const WITHDRAWAL: Kind = {
  row: buildQuotedSpendItem,
  extended: buildExtendedFundingWithdrawalTransaction,
  details: ({ transaction }) => readWithdrawal(transaction),
};

const TRANSFER = movement(parseTransferPeerToPeerTransactionDetails);

/**
 * The Record type makes a new known type fail to compile until it has an entry here.
 */
const KINDS: Record<KnownTransactionType, Kind> = {
  trade: ORDER,
  simple_order: ORDER,
  simple_order_with_deposit: ORDER,
  conversion: ORDER,
  recurring_simple_order: ORDER,
  recurring_simple_order_with_deposit: ORDER,
  recurring_simple_order_failed: ORDER,
  custom_simple_order: ORDER,
  custom_simple_order_with_deposit: ORDER,
  custom_simple_order_failed: ORDER,
  bundle_trade: { ...ORDER, row: buildBundleTradeItem },
  dust_sweep: { ...MOVEMENT, extended: buildExtendedDustSweepTransaction },
  margin: { ...ORDER, details: parsedBy(parseMarginTransactionDetails) },
  nft_trade: {
    // The side comes from readNFTTrade, which falls back on the receive leg, so the row and the
    // detailed record agree even when the details name no side.
    row: (input) =>
      buildTradeItem({ ...input, tradeType: readNFTTrade(input.transaction).tradeSide }),
    // The raw trade type goes in here, because the builder only tests it for 'unspecified' and
    // works out the side itself.
    extended: (input) =>
      buildExtendedNFTTradeTransaction({ ...input, tradeType: tradeTypeOf(input) }),
    details: ({ transaction }) => readNFTTrade(transaction),
  },

  deposit: DEPOSIT,
  deposit_action: DEPOSIT,
  withdrawal: WITHDRAWAL,
  withdrawal_action: WITHDRAWAL,
  third_party_deposit: movement(parseThirdPartyFundingDepositTransactionDetails),
  third_party_withdrawal: movement(parseThirdPartyFundingWithdrawalTransactionDetails),

  transfer_peer_to_peer: TRANSFER,
  paylink_transfer: TRANSFER,
  paytag_transfer: TRANSFER,
  paytag_request_transfer: TRANSFER,
  paylink_request_transfer: TRANSFER,
  bixo_card: movement(parseBixoCardTransactionDetails),
  futures_transfer: MOVEMENT,
  prop_challenge: MOVEMENT,
  subscription: movement(parseSubscriptionTransactionDetails),

  corporate_action: {
    ...UNKNOWN,
    details: ({ transaction }) => parseStockSplitTransactionDetails(transaction),
  },
  equity_dividend: {
    ...MOVEMENT,
    // Written out because this parser also needs the asset list, which parsedBy does not pass on.
    details: ({ transaction: { type, details }, assetInfoList }) =>
      parseDividendTransactionDetails(type, details, assetInfoList),
  },
  equity_acats: {
    ...MOVEMENT,
    // The status comes from the details' core and not from the transaction. As this sets
    // consolidatedStatus, readFacts keeps it and turns to the transaction's status only when the
    // result is null or undefined. Without details the whole result is undefined.
    details: ({ transaction: { type, details } }) =>
      details && {
        ...parseAcatsTransferTransactionDetails(type, details),
        consolidatedStatus: getConsolidatedTransactionStatus(type, details.core?.status),
      },
  },

  earn_allocation: MOVEMENT,
  earn_deallocation: MOVEMENT,
  earn_reward: MOVEMENT,
  fpsl_reward: MOVEMENT,
  borvik_loan: MOVEMENT,
  borvik_repayment: MOVEMENT,
  reward: MOVEMENT,
  hybrid_earn_deposit: movement(parseHybridEarnDepositTransactionDetails),
  hybrid_earn_withdrawal: movement(parseHybridEarnWithdrawalTransactionDetails),
  hybrid_earn_ejection: movement(parseHybridEarnWithdrawalTransactionDetails),
};

export function kindOf(transaction: ConsolidatedTransaction): Kind {
  const kind = lookUp(KINDS, transaction.type);
  if (kind) return kind;
  // A type that the table lacks can still pass one of the two action tests, and then gets the full
  // funding treatment instead of the plain one. If both tests passed, the deposit would win.
  if (isExtendedDepositActionTransaction(transaction)) return DEPOSIT;
  return isExtendedWithdrawalActionTransaction(transaction) ? WITHDRAWAL : UNKNOWN;
}

/**
 * Details are spread after the shared fields, so a parsed field replaces the raw one of the same
 * name: a deposit_action comes out with the type 'deposit'. The fallback status at the end still
 * uses the raw type.
 */
export function readFacts(input: BuilderInput): TransactionFacts {
  const { type, status, time, ref_id, ref_id_2, spend } = input.transaction;
  const details = kindOf(input.transaction).details?.(input);
  return {
    type,
    status,
    time,
    refId: ref_id,
    refId2: ref_id_2,
    spendSubtype: spend?.subtype,
    ...details,
    // Details that tell no state must not let a failure pass without its badge.
    consolidatedStatus:
      details?.consolidatedStatus ?? getConsolidatedTransactionStatus(type, status),
  };
}
