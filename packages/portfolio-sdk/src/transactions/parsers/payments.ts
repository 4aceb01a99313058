/*
 * Flattens the core details and metadata of peer-to-peer transfers, card payments and
 * subscriptions into records tagged with the caller's type. Only the transfer parser also derives
 * a badge status.
 */
import { getConsolidatedTransactionStatus } from '../status';
import { coreOf, type Details } from './details';

export function parseTransferPeerToPeerTransactionDetails(type: string, details: Details) {
  const core = coreOf(details);
  // Metadata can be missing, and destructuring undefined would throw; the empty object leaves all
  // three undefined.
  const { note, recipient, sender } = core.metadata ?? {};
  // `state` keeps the status as it came, while `consolidatedStatus` maps it: 'pending' becomes
  // 'in_progress' for a type outside the earn lists, and an unrecognised status becomes undefined.
  return {
    type,
    is_cancellable: core.is_cancellable,
    side: core.side,
    state: core.status,
    note,
    recipient,
    sender,
    paylinkId: core.paylink_id,
    consolidatedStatus: getConsolidatedTransactionStatus(type, core.status),
  };
}

export type TransferPeerToPeerTransactionDetails = ReturnType<
  typeof parseTransferPeerToPeerTransactionDetails
>;

export function parseBixoCardTransactionDetails(type: string, details: Details) {
  const core = coreOf(details);
  const metadata = core.metadata ?? {};
  // `state` is read from the metadata here, unlike in the transfer record, so the payment's own
  // status goes under `cardTransactionStatus`.
  return {
    type,
    last_4_digits: metadata.last_4_digits,
    category: metadata.category,
    city: metadata.city,
    country_code: metadata.country_code,
    liquidated_assets: metadata.liquidated_assets,
    logo_url: metadata.logo_url,
    mcc: metadata.mcc,
    merchant: metadata.merchant,
    state: metadata.state,
    transaction_id: metadata.transaction_id,
    transaction_source: metadata.transaction_source,
    cardTransactionStatus: core.status,
    authorization_kind: metadata.authorization_kind,
    balances_used: metadata.balances_used,
    acquirer_spend: metadata.acquirer_spend,
  };
}

export type BixoCardTransactionDetails = ReturnType<typeof parseBixoCardTransactionDetails>;

export const parseSubscriptionTransactionDetails = (type: string, details: Details) => ({
  type,
  billedAmount: coreOf(details).billed_amount,
});

export type SubscriptionTransactionDetails = ReturnType<typeof parseSubscriptionTransactionDetails>;
