/*
 * Builds the receipt rows for dividends, stock splits and ACATS transfers. The three SDK hooks run
 * for each transaction and get their labels and wording from here. AmountsCard lays out the split,
 * FactsCard the dividend and the transfer.
 */
import {
  type ExtendedConsolidatedTransaction,
  useAcatsTransferDetails,
  useReceiptDividendType,
  useReceiptStockSplitDetails,
} from '@frontend/portfolio-sdk';
import { useReceiptFormatter } from '../formatting';
import { useTranslation } from '../texts';

export function useShareFields(transaction: ExtendedConsolidatedTransaction) {
  const { t } = useTranslation();
  // Rates per share are written in the asset of the amount, or of the total when there is no
  // amount. The formatter is a hook result, so it is made here and only called inside the callback
  // below.
  const formatShares = useReceiptFormatter(transaction.amount ?? transaction.total);
  return {
    dividendType: useReceiptDividendType({
      transaction,
      typeLabel: t('TRANSACTION_DETAILS.DIVIDEND.TYPE'),
      // The type becomes the last part of the text key, so a new type needs a text of that name.
      getDividendTypeText: (type) => t(`TRANSACTION_DETAILS.DIVIDEND.${type}`),
    }),
    stockSplit: useReceiptStockSplitDetails({
      transaction,
      splitDirectionLabel: t('TRANSACTION_DETAILS.SPLIT.DIRECTION'),
      getSplitDirectionText: (context) => t('TRANSACTION_DETAILS.SPLIT.KIND', { context }),
      ratePerShareLabel: t('TRANSACTION_DETAILS.RATE'),
      getRatePerShareText: (rate) =>
        t('TRANSACTION_DETAILS.PER_SHARE', { amount: formatShares(rate) }),
      sharesBeforeSplitLabel: t('TRANSACTION_DETAILS.SPLIT.BEFORE'),
      sharesAfterSplitLabel: t('TRANSACTION_DETAILS.SPLIT.AFTER'),
    }),
    acats: useAcatsTransferDetails({
      transaction,
      acatsTransferLabel: t('TRANSACTION_DETAILS.ACATS.TRANSFER'),
      // A count wins over the transfer type: 3 gives the ASSETS text with a count of 3. With 0 or
      // no count, 'full' gives FULL and any other type gives PARTIAL.
      getAcatsTransferText: ({ transferType, assetCount: count }) =>
        count
          ? t('TRANSACTION_DETAILS.ACATS.ASSETS', { count })
          : t(`TRANSACTION_DETAILS.ACATS.${transferType === 'full' ? 'FULL' : 'PARTIAL'}`),
      brokerNameLabel: t('TRANSACTION_DETAILS.ACATS.BROKER'),
      accountNumberLabel: t('TRANSACTION_DETAILS.ACATS.ACCOUNT_NUMBER'),
      customerFullNameLabel: t('TRANSACTION_DETAILS.ACATS.HOLDER'),
      acatsFeeReimbursementLabel: t('TRANSACTION_DETAILS.ACATS.REIMBURSEMENT'),
      getAcatsFeeReimbursementText: () => t('TRANSACTION_DETAILS.ACATS.REIMBURSEMENT_TEXT'),
      getAcatsTransferNoteText: () => t('TRANSACTION_DETAILS.ACATS.NOTE'),
    }),
  };
}
