/*
 * Works out the receipt fields that are not specific to orders or shares: reference, status badge,
 * note and address verification. Each getter takes the transaction with the receipt's labels and
 * returns undefined when there is nothing to show, so the caller can leave the row out. They are
 * pure functions, which lets the hooks memoise them on their inputs.
 */
import type { ExtendedConsolidatedTransaction } from '../records';
import { type ConsolidatedTransactionStatus, getConsolidatedTransactionBadgeTone } from '../status';
import {
  isExtendedAddressVerificationRequired,
  isExtendedConsolidatedDustSweepTransaction,
  isExtendedConsolidatedSimpleOrderTransaction,
  isExtendedConsolidatedTransferPeerToPeerTransaction,
} from '../typeTests';
import { type FieldInput, rowIfAny } from './row';

type Transaction = ExtendedConsolidatedTransaction;

export const getPTLQuoteId = ({ ptlQuoteId }: Transaction) => ptlQuoteId;

export const getPTLQuoteRefId = ({ ptlQuoteRefId }: Transaction) => ptlQuoteRefId;

/**
 * The text 'unknown' stands for a missing reference; the second one takes its place and may itself
 * be undefined.
 */
export const getTransactionRefId = ({ refId, refId2 }: Pick<Transaction, 'refId' | 'refId2'>) =>
  refId === 'unknown' ? refId2 : refId;

export function getReceiptRefId({
  transaction,
  isTarselUser,
  refIdLabel,
}: FieldInput<{ isTarselUser: boolean; refIdLabel: string }>) {
  // Simple orders and dust sweeps are referred to by their quote. If the chosen quote id is
  // missing there is no fall back to the transaction's reference, and the row is left out.
  const isQuoted =
    isExtendedConsolidatedSimpleOrderTransaction(transaction) ||
    isExtendedConsolidatedDustSweepTransaction(transaction);
  const getQuoteId = isTarselUser ? getPTLQuoteRefId : getPTLQuoteId;
  return rowIfAny(refIdLabel, (isQuoted ? getQuoteId : getTransactionRefId)(transaction));
}

export function getReceiptStatus({
  transaction: { consolidatedStatus: status },
  statusLabel,
  getStatusText,
}: FieldInput<{
  statusLabel: string;
  getStatusText: (status: ConsolidatedTransactionStatus) => string;
}>) {
  // An unrecognised status has been mapped to undefined, and there is neither text nor tone for
  // it.
  if (!status) return undefined;
  const badge = { text: getStatusText(status), tone: getConsolidatedTransactionBadgeTone(status) };
  return { label: statusLabel, badge };
}

export const getReceiptNote = ({ transaction, noteLabel }: FieldInput<{ noteLabel: string }>) =>
  isExtendedConsolidatedTransferPeerToPeerTransaction(transaction)
    ? rowIfAny(noteLabel, transaction.note)
    : undefined;

export function getReceiptAddressVerification(transaction: Transaction) {
  if (!isExtendedAddressVerificationRequired(transaction)) return undefined;
  const { address_verification_eligibility_id, address_verification_status } = transaction;
  return { address_verification_eligibility_id, address_verification_status };
}
