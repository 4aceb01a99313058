/**
 * Lists the formats, fields and transaction types that an export can name. The constant arrays
 * keep their literal types, so unions can be derived from them.
 */
export const EXPORT_FORMATS = ['PDF', 'CSV', 'TSV'] as const;

export const EXPORT_FORMATS_SUPPORTED_SUBSET = ['PDF', 'CSV'] as const;

export const EXPORT_LEDGER_FIELDS = [
  'time',
  'type',
  'subtype',
  'aclass',
  'asset',
  'amount',
  'fee',
  'balance',
  'wallet',
] as const;

/**
 * Eight of the nine ledger fields, in the same order. A field added to the full list also enters
 * this one unless the filter names it.
 */
export const EXPORT_LEDGER_FIELDS_PDF_SUBSET = EXPORT_LEDGER_FIELDS.filter(
  (field) => field !== 'aclass',
);

export const EXPORT_TRADE_FIELDS = [
  'ordertxid',
  'time',
  'ordertype',
  'price',
  'cost',
  'fee',
  'vol',
  'margin',
  'misc',
  'ledgers',
] as const;

/**
 * Drops the order id, misc and ledgers, which leaves seven of the ten trade fields.
 */
export const EXPORT_TRADE_FIELDS_PDF_SUBSET = EXPORT_TRADE_FIELDS.filter(
  (field) => field !== 'ordertxid' && field !== 'misc' && field !== 'ledgers',
);

/** With hyphens, where the categories of the transaction list have underscores. */
export const EXPORT_TRANSACTION_TYPES = [
  'deposit',
  'withdrawal',
  'transfer',
  'trade',
  'margin-trade',
  'margin-rollover',
  'margin-settle',
  'staking',
  'staking-rewards',
  'earn',
  'instant',
  'nft',
  'block-trade',
  'credit',
  'equity-trade',
  'equity-dividend',
  'reward-bonus',
  'conversion',
  'margin-conversion',
  'airdrop',
  'custody',
  'margin-interest',
  'other',
] as const;
