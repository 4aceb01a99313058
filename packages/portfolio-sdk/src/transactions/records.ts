import type {
  AuxiliaryLedgerEntry,
  ConsolidatedTransaction,
} from '@frontend/zweb-internal-handlers';
import type { ConsolidatedTransactionAmountDetail, TransactionTotalDetail } from './amounts';
import type {
  AcatsTransferTransactionDetails,
  BixoCardTransactionDetails,
  DividendTransactionDetails,
  FundingTransactionDetails,
  HybridEarnTransactionDetails,
  MarginTransactionDetails,
  NFTTradeTransactionDetails,
  OrderTransactionDetails,
  StockSplitTransactionDetails,
  SubscriptionTransactionDetails,
  ThirdPartyFundingTransactionDetails,
  TransferPeerToPeerTransactionDetails,
} from './parsers';

/** A record has only those of its own type; the type tests tell which. */
export type TransactionDetailFields = Partial<
  AcatsTransferTransactionDetails &
    BixoCardTransactionDetails &
    DividendTransactionDetails &
    FundingTransactionDetails &
    HybridEarnTransactionDetails &
    MarginTransactionDetails &
    NFTTradeTransactionDetails &
    OrderTransactionDetails &
    StockSplitTransactionDetails &
    SubscriptionTransactionDetails &
    ThirdPartyFundingTransactionDetails &
    TransferPeerToPeerTransactionDetails
>;

/** What a row and a receipt both know of a transaction. */
export interface TransactionFacts extends TransactionDetailFields {
  type: string;
  status: ConsolidatedTransaction['status'];
  /** ISO 8601. */
  time: string;
  /** Can be the text "unknown"; `refId2` then names the transaction. */
  refId: string;
  refId2?: string;
  /** Tells the plan of a membership payment. */
  spendSubtype?: string;
}

export interface TransactionRowAmounts {
  /** What moved. */
  primary: ConsolidatedTransactionAmountDetail;
  /** What it was exchanged for, or worth. */
  secondary?: ConsolidatedTransactionAmountDetail;
}

export interface TransactionListItem extends TransactionFacts, TransactionRowAmounts {
  /** Lets the receipt show before it has loaded. */
  raw: ConsolidatedTransaction;
}

export interface TransactionNetworkInfo {
  explorer?: string;
  network?: string;
  contractAddress?: string;
}

export interface ExtendedAmounts extends TransactionTotalDetail {
  spendTotal?: ConsolidatedTransactionAmountDetail;
  receiveTotal?: ConsolidatedTransactionAmountDetail;
  networkInfo?: TransactionNetworkInfo;
  /** Of a wallet on a network, or else of an account. */
  address?: string;
  addressTag?: string;
  /** What paid for a withdrawal that was converted before it left. */
  convertedFrom?: TransactionTotalDetail;
  /** What became of a deposit that was converted as it arrived. */
  convertedTo?: TransactionTotalDetail;
  dustSweepLedgers?: ConsolidatedTransactionAmountDetail[];
}

/** What a receipt shows. An order's `amount`, `fee` and `total` are those of its money side. */
export interface ExtendedConsolidatedTransaction extends TransactionFacts, ExtendedAmounts {
  total: ConsolidatedTransactionAmountDetail;
  auxiliaryLedger?: AuxiliaryLedgerEntry[];
}
