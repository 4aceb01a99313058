/*
 * Builds the review rows for the amount, the total, the payment method and the rewards rate. They
 * take their figures from props or hooks and leave the layout to `SimpleTableRow`. `AmountRow` and
 * `TotalRow` share the formatting of `useAmountText`, so the same flags mean the same in both.
 */
import type { PaymentMethod } from '@frontend/cts-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import { useEarnApyPercent, useIsAprToApyEnabled } from '../../../../markets/earnRates';
import { HoldexBadge } from '../../../../markets/markets';

import { usePaymentMethodName } from '../../payment/usePaymentMethodName';
import type { TradeType } from '../../router/params';
import { useTranslation } from '../texts';
import { type Amount, SimpleTableRow, TextRow, useAmountText } from './SimpleTableRow';

interface AmountRowProps extends AssetReference {
  type: TradeType;
  amount: string | undefined;
  /** Shown in place of `amount`, and less exactly. */
  adjustedAmount?: string;
  /**
   * Puts "≈ " before the amount, whether that is the adjusted one or not.
   */
  isApproximate?: boolean;
  handleAutoConvert?: boolean;
  onAmountPress?: () => void;
  onLabelPress?: () => void;
  accessibilityHint?: string;
  accessibilityLabel?: string;
}

/**
 * An adjusted amount takes the place of `amount` and changes the precision with it: 'display'
 * decimals rather than 'asset'. Only undefined counts as not adjusted, so an adjusted "0" is shown
 * as such.
 */
export function AmountRow({ type, asset, asset_class, adjustedAmount, ...row }: AmountRowProps) {
  const { t } = useTranslation();
  // A tokenized asset is counted in shares and carries a badge. Its currency code is dropped in a
  // buy or a sale, but kept in a conversion.
  const isTokenized = asset_class === 'tokenized_asset';
  return (
    <SimpleTableRow
      accessibilityHint={row.accessibilityHint}
      accessibilityLabel={row.accessibilityLabel}
      left={
        <SimpleTableRow.PrimaryText onPress={row.onLabelPress} tone="neutral">
          {t(isTokenized ? 'PTL.CONFIRM.INFO.SHARES' : 'PTL.CONFIRM.INFO.AMOUNT')}
        </SimpleTableRow.PrimaryText>
      }
      right={
        <Layout align="center" gap={3} horizontal justify="end">
          {isTokenized && <HoldexBadge size="sm" variant="withText" />}
          <SimpleTableRow.FormattedAmount
            amount={adjustedAmount ?? row.amount}
            asset={{ asset, asset_class }}
            decimals={adjustedAmount === undefined ? 'asset' : 'display'}
            handleAutoConvert={row.handleAutoConvert}
            isApproximate={row.isApproximate}
            noCurrencyCode={isTokenized && type !== 'convert'}
            onPress={row.onAmountPress}
          />
        </Layout>
      }
    />
  );
}

export function TotalRow({ type, ...total }: Amount & { type: TradeType }) {
  const { t } = useTranslation();
  // The text is made here rather than by `FormattedAmount`, because the total has a text style and
  // a test ID of its own.
  const text = useAmountText(total);
  return (
    <SimpleTableRow
      left={<SimpleTableRow.Label text={t('PTL.CONFIRM.INFO.TOTAL', { context: type })} />}
      right={
        <Text testID="ReviewTotal" textAlign="right" type="label2">
          {text}
        </Text>
      }
    />
  );
}

/**
 * The name comes from a hook, so this has to be a component and can't be a plain function that is
 * called under a condition.
 */
export function PayWithRow({ method }: { method: PaymentMethod }) {
  const { t } = useTranslation();
  return <TextRow label={t('PTL.CONFIRM.INFO.PAY_WITH')} value={usePaymentMethodName(method)} />;
}

export function RewardsRateRow() {
  const { t } = useTranslation();
  // The switch picks only the wording in this row. The figure comes from `useEarnApyPercent`
  // either way.
  const kind = useIsAprToApyEnabled() ? 'APY' : 'APR';
  const apr = useEarnApyPercent('USDG');
  // While there is no rate the row is left out. A rate of 0 would still be shown.
  if (apr === undefined) return null;
  return (
    <SimpleTableRow
      left={<SimpleTableRow.Label text={t('PTL.CONFIRM.INFO.REWARDS_RATE')} />}
      right={
        <SimpleTableRow.PrimaryText tone="positive">
          {t(`PTL.CONFIRM.INFO.${kind}`, { apr })}
        </SimpleTableRow.PrimaryText>
      }
    />
  );
}
