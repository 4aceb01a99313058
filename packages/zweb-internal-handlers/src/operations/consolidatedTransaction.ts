export interface ConsolidatedTransactionAmount {
  asset: string;
  /** "currency" for money and crypto assets, "equity" for shares. */
  class: string;
  /** Decimal text, negative where it left the account. */
  amount: string;
}

/** In the quote currency that the transaction was asked for in. */
interface QuotedAmount {
  amount: string;
  asset?: string;
}

export interface ConsolidatedTransactionLeg {
  amount: ConsolidatedTransactionAmount;
  fee?: ConsolidatedTransactionAmount;
  total?: ConsolidatedTransactionAmount;
  quoted_amount?: QuotedAmount;
  quoted_fee?: QuotedAmount;
  quoted_total?: QuotedAmount;
  /** Tells the plan of a membership payment. */
  subtype?: string;
}

export interface AuxiliaryLedgerEntry {
  /** "dust_sweep_spend" marks one asset swept by a dust sweep. */
  type: string;
  amount: ConsolidatedTransactionAmount;
  quoted_amount?: { amount: string; asset: string };
  fee?: { amount: string };
}

/** The named fields belong to trades; every other type has fields of its own. */
export interface ConsolidatedTransactionCore {
  trade_type?: 'buy' | 'sell' | 'convert' | 'recurring_buy' | 'unspecified';
  order_type?: string;
  /** "equity" for share trades. */
  market_type?: string;
  funding_type?: string;
  user_price?: { amount: string };
  quote_id?: string;
  quote_ref_id?: string;
  [field: string]: unknown;
}

export interface ConsolidatedTransactionDetails {
  core?: ConsolidatedTransactionCore;
  extended?: Record<string, unknown>;
}

export interface ConsolidatedTransaction {
  ref_id: string;
  ref_id_2?: string;
  type: string;
  status: 'no_status' | 'unspecified' | 'successful' | 'failed' | 'in_progress';
  /** ISO 8601. */
  time: string;
  /** What left the account. */
  spend?: ConsolidatedTransactionLeg;
  /** What came into the account. */
  receive?: ConsolidatedTransactionLeg;
  details?: ConsolidatedTransactionDetails;
  auxiliary_ledger?: AuxiliaryLedgerEntry[];
}
