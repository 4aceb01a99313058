/*
 * Shows $0.00 for any order type but 'sell', and for a sale the sum of its fees, which opens their
 * breakdown when pressed.
 */
import { Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useRootNavigation } from '../../../../base/navigation';
import { useEquityFees } from '../../../trade/review/rows/fees';
import { useTranslation } from '../texts';

/** The fee line of a queued order. Only sales of shares cost anything. */
export function EquityOrderFee({
  orderType,
  volume,
}: {
  orderType: string;
  volume: string | number;
}) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useAssetFormatter('USD');
  // The breakdown panel is opened with this same object, so it starts from the same figures as
  // this line.
  const trade = { tradeType: orderType, spendAmount: `${volume}`, receiveAmount: `${volume}` };
  // Hooks must run on every render, so a buy calls this too, with `enabled` false.
  const { data: fees, isLoading } = useEquityFees({ ...trade, enabled: orderType === 'sell' });
  if (orderType !== 'sell') {
    return (
      <Text tone="neutral" type="body2">
        {t('ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_BUY', { amount: format(0) })}
      </Text>
    );
  }
  // Unknown fees stay undefined and are not summed to zero. The leading 0 is for an empty list, as
  // Decimal.sum throws without arguments.
  const amount = format(fees && Decimal.sum(0, ...fees.map(([, { fee }]) => fee)).toFixed());
  return (
    <TextTooltip
      onPress={() => navigation.navigate('EquityFeeBreakdownPanel', trade)}
      skeleton={isLoading}
      skeletonWidth={180}
      tone="neutral"
      type="body2"
    >
      {t('ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_SELL', { amount })}
    </TextTooltip>
  );
}
