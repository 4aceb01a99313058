export { getPTLQuoteId, getPTLQuoteRefId, getTransactionRefId } from './generalFields';
export * from './hooks';
export { getReceiptOrderTypeLabel, type ReceiptOrderType } from './orderFields';
export type { ReceiptRow } from './row';
