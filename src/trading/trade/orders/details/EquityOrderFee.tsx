import { Text, TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useRootNavigation } from '../../../../base/navigation';
import { sumEquityFees, useEquityFees } from '../../review/rows/fees';
import { useTranslation } from './texts';

interface EquityOrderFeeProps {
  orderType: string;
  /** Of a sale: the number of shares. */
  volume: string | number;
  /** Of a sale: what it would bring, with its fee taken off. Without it, nobody can tell the fee. */
  proceeds?: string;
}

/** The fees of a sale are a part of what it brings before them, and depend on that themselves. */
function useFeesOfSale({ orderType, volume, proceeds }: EquityOrderFeeProps) {
  const enabled = orderType === 'sell' && proceeds !== undefined;
  const trade = { tradeType: orderType, spendAmount: `${volume}` };
  const about = useEquityFees({ ...trade, receiveAmount: proceeds ?? '0', enabled });
  const receiveAmount = Decimal.add(proceeds ?? 0, sumEquityFees(about.data ?? [])).toFixed();
  const { data: fees, isLoading } = useEquityFees({ ...trade, receiveAmount, enabled });
  return { trade: { ...trade, receiveAmount }, fees, isLoading };
}

/** The fee line of a queued order. Only sales of shares cost anything. */
export function EquityOrderFee(props: EquityOrderFeeProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useAssetFormatter('USD');
  const { trade, fees, isLoading } = useFeesOfSale(props);
  if (props.orderType !== 'sell') {
    return (
      <Text tone="neutral" type="body2">
        {t('ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_BUY', { amount: format(0) })}
      </Text>
    );
  }
  const amount = format(fees && sumEquityFees(fees).toFixed());
  return (
    <TextTooltip
      onPress={fees && (() => navigation.navigate('EquityFeeBreakdownPanel', trade))}
      skeleton={isLoading}
      skeletonWidth={180}
      tone="neutral"
      type="body2"
    >
      {t('ACTIVITY.QUEUED_EQUITY_DETAILS.FEE_SELL', { amount })}
    </TextTooltip>
  );
}
