/*
 * Renders the card that leads the reader to the total. A stock split gets a short card of its own
 * and returns early. For other transactions, the rows run from price and charges through subtotal
 * and fees to the total, and then to what the total was converted into. If nothing leads to the
 * total and nothing follows from it, there is no card at all.
 */
import { getCommonAssetName, useNumberFormatter, useOwnText } from '@frontend/formatting-core';
import {
  absDecimalText,
  type ConsolidatedTransactionAmountDetail,
  legTotal,
  type ReceiptRow,
} from '@frontend/portfolio-sdk';
import { useAssetNames } from '../../../../markets/markets';
import type { ReceiptProps } from '../fields/useReceiptFields';
import { feesOf, toReference } from '../receiptRules';
import {
  AmountRow,
  buildReceiptDustSweepLedgers,
  FieldRow,
  ReceiptCard,
  TransactionDetailsTotal,
  TransactionReceiptAmountPerShare,
} from '../rows/fieldRows';
import { useTranslation } from '../texts';

function SweptAssets({ ledgers }: { ledgers: ConsolidatedTransactionAmountDetail[] }) {
  const showOwn = useOwnText();
  const formatNumber = useNumberFormatter();
  // The objects passed in come back as the first item of each pair, so the amount travels along
  // with the reference and can be read again in the loop below.
  const names = useAssetNames(
    ledgers.map((ledger) => ({ ...toReference(ledger), amount: ledger.amount })),
  );
  // The asset code stands in as the label when no name is known. The amount goes through showOwn
  // because it is the customer's own figure.
  return buildReceiptDustSweepLedgers(
    [...names].map(([{ asset, amount }, name]) => ({
      label: name ?? asset,
      value: showOwn(`${formatNumber(absDecimalText(amount))} ${getCommonAssetName(asset)}`),
    })),
  );
}

/** How the total came about. */
export function AmountsCard({ transaction, receipt }: ReceiptProps) {
  const { t } = useTranslation();
  const showOwn = useOwnText();
  const { stockSplit, price, amounts } = receipt;
  // A missing row is handed back as undefined, for which React draws nothing.
  const ownRow = (row: ReceiptRow | undefined) =>
    row && <FieldRow {...row} value={showOwn(row.value)} />;
  // This early return has to stay below the hooks above, so that they run in the same order on
  // each render.
  if (stockSplit) {
    // The record may tell only what came in.
    const { shares_before_split: before, shares_after_split: after, rate_per_share } = transaction;
    return (
      <ReceiptCard>
        <FieldRow {...stockSplit.splitDirectionRow} />
        {rate_per_share ? <FieldRow {...stockSplit.ratePerShareRow} /> : null}
        {ownRow(before ? stockSplit.sharesBeforeSplitRow : undefined)}
        {ownRow(after ? stockSplit.sharesAfterSplitRow : undefined)}
      </ReceiptCard>
    );
  }

  const { status, amount, fee, dustSweepLedgers, per_share_amount: perShare } = transaction;
  const { acquirer_spend: charged, convertedFrom } = transaction;
  // Of a deposit that has failed, nothing was converted or added.
  const convertedTo = status === 'failed' ? undefined : transaction.convertedTo;
  // Without a fee, the amount is the total over again.
  const subtotal =
    Number(fee?.amount) || amount?.asset !== amounts.total.asset ? amount : undefined;
  // True when at least one row leads up to the total. Take an amount in the asset of the total: a
  // fee of '1' makes the subtotal that amount, while a fee of '0' leaves it undefined. An amount
  // in another asset is a subtotal even without a fee. What the total was converted into is left
  // out here, as it comes after the total, and is tested on its own below.
  const isSum = [price, perShare, dustSweepLedgers, charged, subtotal, fee, convertedFrom].some(
    Boolean,
  );
  const fees = feesOf(transaction);
  // The figure at the top has said it all.
  if (!isSum && !convertedTo) return null;
  // The order of the rows is the order of the sum: what leads to the total stands above it, what
  // was made of it stands below. The conversion fee can therefore appear on either side, from
  // convertedFrom above or from convertedTo below.
  return (
    <ReceiptCard>
      <FieldRow {...price} />
      {perShare && (
        <TransactionReceiptAmountPerShare
          asset={perShare}
          label={t('TRANSACTION_DETAILS.RATE')}
          value={perShare.amount}
        />
      )}
      {dustSweepLedgers && <SweptAssets ledgers={dustSweepLedgers} />}
      <AmountRow amount={charged} label={t('TRANSACTION_DETAILS.CARD.CHARGED')} />
      <AmountRow amount={legTotal(convertedFrom)} label={t('TRANSACTION_DETAILS.CONVERTED_FROM')} />
      <AmountRow amount={convertedFrom?.fee} label={t('TRANSACTION_DETAILS.CONVERSION_FEE')} />
      <AmountRow amount={subtotal} label={t('TRANSACTION_DETAILS.AMOUNT')} />
      <AmountRow amount={fees.own} label={t('TRANSACTION_DETAILS.FEE')} />
      <AmountRow amount={fees.processing} label={t('TRANSACTION_DETAILS.PROCESSING_FEE')} />
      <TransactionDetailsTotal isSum={isSum} total={amounts.total} transaction={transaction} />
      <AmountRow amount={convertedTo?.fee} label={t('TRANSACTION_DETAILS.CONVERSION_FEE')} />
      <AmountRow amount={legTotal(convertedTo)} label={t('TRANSACTION_DETAILS.CONVERTED_TO')} />
    </ReceiptCard>
  );
}
