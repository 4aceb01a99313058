/*
 * Shows one transaction in a bottom sheet, taken whole from the route's params, so nothing is
 * fetched. It uses the same mapper as the list, which keeps title, time and amounts worded alike
 * in both.
 */
import { BOTTOM_SHEET_SPACING, BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings, useOwnText, usePriceFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../base/navigation';
import { FieldRow } from '../../transactions';

import { useTranslation } from '../texts';
import { mapDexTransactionToRow } from './useDexAssetTransactionsData';

export function DexTransactionSheet() {
  const { t } = useTranslation();
  const { transaction, symbol } = useRouteParams<'DexTransactionSheet'>();
  const settings = useFormattingSettings();
  const formatPrice = usePriceFormatter('USD');
  const row = mapDexTransactionToRow({
    ...settings,
    transaction,
    symbol,
    currentLocale: settings.dateFormat,
    t,
  });
  const showOwn = useOwnText();
  // The price per token is worked out from the raw numbers, not from the formatted labels: 50 paid
  // for 200 tokens gives 0.25. An amount of zero gives `undefined` instead of dividing by it.
  const { grossUsdcAmount, tokenAmount } = transaction;
  return (
    <BottomSheet isScreensPanel title={row.title}>
      <Layout spacingHorizontal={BOTTOM_SHEET_SPACING} testID="DexTransactionSheet">
        <FieldRow label={t('DEX.ORDER.DATE')} value={row.timestamp} />
        <FieldRow label={t('DEX.ASSET_DETAIL.HOLDING.AMOUNT')} value={showOwn(row.baseAmount)} />
        <FieldRow label={t('DEX.ORDER.TOTAL')} value={showOwn(row.quoteAmount)} />
        <FieldRow
          label={t('DEX.REVIEW.PRICE', { asset: symbol })}
          value={tokenAmount > 0 ? formatPrice(grossUsdcAmount / tokenAmount) : undefined}
        />
      </Layout>
    </BottomSheet>
  );
}
