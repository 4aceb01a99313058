/*
 * Works out the receipt fields of dividends, stock splits and share transfers between brokers.
 * Each getter first tests the transaction's type and returns undefined for any other, which also
 * narrows it to the fields its parser wrote. Splits and transfers return several rows at once,
 * built from the caller's labels and text functions.
 */
import type { AcatsTransferTransactionDetails, DividendTransactionDetails } from '../parsers';
import {
  hasExtendedConsolidatedAcatsDetails,
  isExtendedConsolidatedAcatsTransferTransaction,
  isExtendedConsolidatedDividendTransaction,
  isExtendedConsolidatedStockSplitTransaction,
} from '../typeTests';
import type { FieldInput } from './row';

/**
 * The text function receives 'stock' or 'cash', the two values the dividend parser produces.
 */
export const getReceiptDividendType = ({
  transaction,
  typeLabel,
  getDividendTypeText,
}: FieldInput<{
  typeLabel: string;
  getDividendTypeText: (type: DividendTransactionDetails['dividend_type']) => string;
}>) =>
  isExtendedConsolidatedDividendTransaction(transaction)
    ? { label: typeLabel, value: getDividendTypeText(transaction.dividend_type) }
    : undefined;

export function getReceiptStockSplitDetails({
  transaction: split,
  ...texts
}: FieldInput<{
  splitDirectionLabel: string;
  getSplitDirectionText: (direction: string) => string;
  ratePerShareLabel: string;
  getRatePerShareText: (rate: number, asset: string) => string;
  sharesBeforeSplitLabel: string;
  sharesAfterSplitLabel: string;
}>) {
  if (!isExtendedConsolidatedStockSplitTransaction(split)) return undefined;
  // A leg without a total of its own fills only `total` and leaves `amount` undefined, hence the
  // fallback.
  const { asset } = split.amount ?? split.total;
  // The direction is returned raw beside its row, for logic that must not depend on wording. Share
  // counts are decimal texts and are joined as they are, such as '0.0000001 BRK.B', so no digits
  // are lost to number formatting.
  return {
    splitDirection: split.split_direction,
    splitDirectionRow: {
      label: texts.splitDirectionLabel,
      value: texts.getSplitDirectionText(split.split_direction),
    },
    ratePerShareRow: {
      label: texts.ratePerShareLabel,
      value: texts.getRatePerShareText(split.rate_per_share, asset),
    },
    sharesBeforeSplitRow: {
      label: texts.sharesBeforeSplitLabel,
      value: `${split.shares_before_split} ${asset}`,
    },
    sharesAfterSplitRow: {
      label: texts.sharesAfterSplitLabel,
      value: `${split.shares_after_split} ${asset}`,
    },
  };
}

/**
 * The text for a transfer needs both: the count has meaning only for a partial transfer and is
 * undefined for a full one.
 */
type AcatsScope = Pick<AcatsTransferTransactionDetails, 'transferType' | 'assetCount'>;

export function getAcatsTransferDetails({
  transaction: transfer,
  ...texts
}: FieldInput<{
  acatsTransferLabel: string;
  getAcatsTransferText: (scope: AcatsScope) => string;
  brokerNameLabel: string;
  accountNumberLabel: string;
  customerFullNameLabel: string;
  acatsFeeReimbursementLabel: string;
  getAcatsFeeReimbursementText: () => string;
  getAcatsTransferNoteText: () => string;
}>) {
  if (!isExtendedConsolidatedAcatsTransferTransaction(transfer)) return undefined;
  // The type alone is not enough: a transfer can lack its details, and the rows below would then
  // have nothing to show.
  if (!hasExtendedConsolidatedAcatsDetails(transfer)) return undefined;
  const { transferType, assetCount } = transfer;
  // The broker number is passed on bare, without a label, unlike the name and the account number.
  // The fee and note texts take no facts from the transaction.
  return {
    transfer: {
      label: texts.acatsTransferLabel,
      value: texts.getAcatsTransferText({ transferType, assetCount }),
    },
    brokerNumber: transfer.brokerNumber,
    brokerName: { label: texts.brokerNameLabel, value: transfer.brokerName },
    accountNumber: { label: texts.accountNumberLabel, value: transfer.accountNumber },
    customerFullName: { label: texts.customerFullNameLabel, value: transfer.customerFullName },
    feeReimbursement: {
      label: texts.acatsFeeReimbursementLabel,
      value: texts.getAcatsFeeReimbursementText(),
    },
    transferNote: texts.getAcatsTransferNoteText(),
  };
}
