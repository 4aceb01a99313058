/*
 * Small building blocks shared by the approval views: an amount as plain text, a row with an icon,
 * the list of details, and one side of a trade. The rows leave all number formatting to
 * `FormattedTradeAmount` and only choose how many decimals it shows.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { type AssetFormatterOptions, useAssetFormatter } from '@frontend/formatting-core';
import type { ReactNode } from 'react';
import type { TradeDetail } from '../../projection/types';
import type { ApprovalMoneyValue } from '../../runtime/types';
import { DetailRow } from '../DetailRow';
import { useTranslation } from './texts';

interface FormattedTradeAmountProps {
  amount: string | undefined;
  asset?: string;
  decimals?: AssetFormatterOptions['decimals'];
  /**
   * Shown when the amount is missing or empty; without a fallback nothing appears.
   */
  fallback?: string;
}

/** Plain text, to stand in a text of any style. */
export function FormattedTradeAmount({
  amount,
  asset,
  decimals = 'display',
  fallback,
}: FormattedTradeAmountProps) {
  // Must stay above the early return, since hooks have to run in the same order on every render.
  const format = useAssetFormatter(asset, { decimals });
  if (!amount) return fallback;
  // If the formatter returns an empty text, the raw values are shown: "5" and "XYZ" become "5
  // XYZ", and without an asset just "5".
  return format(amount) || [amount, asset].filter(Boolean).join(' ');
}

export const ApprovalSummaryRow = ({ icon, label }: { icon: ReactNode; label: string }) => (
  <Layout align="center" gap={4} horizontal style={{ height: 28 }}>
    <Layout align="center" flex gap={3} horizontal>
      {icon}
      <Text flexShrink={1} numberOfLines={1} type="label3">
        {label}
      </Text>
    </Layout>
  </Layout>
);

/** Price, fee and total, as far as the quote tells them. */
export function TradeDetailRows({ details = [] }: { details: readonly TradeDetail[] | undefined }) {
  // The label is the React key and also picks the translated text, so each label may occur only
  // once in the details. Prices get price decimals, the other rows those of their asset.
  const { t } = useTranslation();
  return details.map((detail) => (
    <DetailRow key={detail.label} label={t(`ORVAX_CHAT.TRADE_APPROVAL.${detail.label}`)}>
      <Text textAlign="right" type="body3">
        <FormattedTradeAmount
          {...detail.value}
          decimals={detail.label === 'PRICE' ? 'price' : 'asset'}
        />
      </Text>
    </DetailRow>
  ));
}

/** One side of a trade, to its last digit, with what it is worth. */
export const TradeSideRow = ({
  label,
  value,
  equivalent,
}: {
  label: string;
  value: ApprovalMoneyValue;
  /**
   * Only an approximate worth, so it keeps the shorter display decimals while the value above it
   * gets the asset's own.
   */
  equivalent: ApprovalMoneyValue | undefined;
}) => (
  <DetailRow label={label}>
    <Text textAlign="right" type="label2">
      <FormattedTradeAmount {...value} decimals="asset" />
    </Text>
    {equivalent && (
      <Text textAlign="right" tone="neutral" type="body4">
        {'≈ '}
        <FormattedTradeAmount {...equivalent} />
      </Text>
    )}
  </DetailRow>
);
