/*
 * Flattens the core details of orders, margin trades, dust sweeps and NFT trades into records
 * tagged with the caller's type. Absent facts stay undefined, except an order's trade type, and
 * the record types are inferred from what the parsers return.
 */
import { getConsolidatedTransactionStatus } from '../status';
import { coreOf, type Details } from './details';

/** Of trades, quoted orders and bundle trades. */
export function parseOrderTransactionDetails(type: string, details: Details) {
  const core = coreOf(details);
  // A null or missing trade type becomes 'unspecified', so later code can tell it from a record
  // that has no trade type at all. The status key is present even when undefined, so spreading
  // this record over another would overwrite a status already there.
  return {
    type,
    tradeType: core.trade_type ?? 'unspecified',
    orderType: core.order_type,
    marketType: core.market_type,
    fundingType: core.funding_type,
    userPrice: core.user_price,
    paymentFee: core.payment_fee,
    holdexInventoryCounterparty: core.holdex_inventory_counterparty,
    ptlQuoteId: core.quote_id,
    ptlQuoteRefId: core.quote_ref_id,
    bundle: core.bundle,
    scheduledAction: core.scheduled_action,
    failureReason: core.failure_reason,
    // It counts as failed, but the customer wanted that.
    consolidatedStatus:
      core.status === 'cancelled' ? getConsolidatedTransactionStatus(type, core.status) : undefined,
  };
}

export type OrderTransactionDetails = ReturnType<typeof parseOrderTransactionDetails>;

export const parseMarginTransactionDetails = (type: string, details: Details) => ({
  type,
  direction: coreOf(details).direction,
});

export type MarginTransactionDetails = ReturnType<typeof parseMarginTransactionDetails>;

export const parseDustSweepTransactionDetails = (type: string, details: Details) => ({
  type,
  ptlQuoteId: coreOf(details).quote_id,
});

export function parseNFTTradeTransactionDetails(type: string, details: Details) {
  const core = coreOf(details);
  return { type, tradeSide: core.trade_side, nftName: core.nft_name };
}

export type NFTTradeTransactionDetails = ReturnType<typeof parseNFTTradeTransactionDetails>;
