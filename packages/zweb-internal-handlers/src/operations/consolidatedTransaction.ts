import type { TypeOf } from '../shape';
import * as shape from '../shape';
import { consolidatedTransactionDetails } from './consolidatedTransactionDetails';

export type * from './consolidatedTransactionDetails';

const consolidatedTransactionAmount = shape.record({
  asset: shape.text,
  /** "currency" for money and crypto assets, "equity" for shares. */
  class: shape.text,
  /** Negative where it left the account. */
  amount: shape.decimal,
});
export type ConsolidatedTransactionAmount = TypeOf<typeof consolidatedTransactionAmount>;

/** In the quote currency that the transaction was asked for in. */
const quotedAmount = shape.record({
  amount: shape.decimal,
  asset: shape.optional(shape.text),
});

const consolidatedTransactionLeg = shape.record({
  amount: consolidatedTransactionAmount,
  fee: shape.optional(consolidatedTransactionAmount, 'none'),
  total: shape.optional(consolidatedTransactionAmount, 'none'),
  quoted_amount: shape.optional(quotedAmount),
  quoted_fee: shape.optional(quotedAmount),
  quoted_total: shape.optional(quotedAmount),
  /** Tells the plan of a membership payment. */
  subtype: shape.optional(shape.text),
});
export type ConsolidatedTransactionLeg = TypeOf<typeof consolidatedTransactionLeg>;

const auxiliaryLedgerEntry = shape.record({
  /** "dust_sweep_spend" marks one asset swept by a dust sweep. */
  type: shape.text,
  amount: consolidatedTransactionAmount,
  quoted_amount: shape.optional(shape.record({ amount: shape.decimal, asset: shape.text })),
  fee: shape.optional(shape.record({ amount: shape.decimal }), 'none'),
});
export type AuxiliaryLedgerEntry = TypeOf<typeof auxiliaryLedgerEntry>;

export const consolidatedTransaction = shape.record({
  ref_id: shape.text,
  ref_id_2: shape.optional(shape.text, 'none'),
  type: shape.text,
  status: shape.oneOf<'no_status' | 'unspecified' | 'successful' | 'failed' | 'in_progress'>(),
  /** ISO 8601. */
  time: shape.text,
  /** What left the account. */
  spend: shape.optional(consolidatedTransactionLeg, 'none'),
  /** What came into the account. */
  receive: shape.optional(consolidatedTransactionLeg, 'none'),
  details: shape.optional(consolidatedTransactionDetails),
  auxiliary_ledger: shape.optional(shape.list(auxiliaryLedgerEntry), 'none'),
});
export type ConsolidatedTransaction = TypeOf<typeof consolidatedTransaction>;
