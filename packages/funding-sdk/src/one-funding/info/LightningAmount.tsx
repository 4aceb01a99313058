/*
 * Shows an amount with all its places and, under it, the rough equivalent in a display currency.
 * The equivalent comes already converted from the caller; here it is only formatted.
 */
import { isPro } from '@frontend/design-system-core';
import { AmountFormatPreset } from '../../core/constants';
import { useFundingSDKFormatAmountFn, useOneFundingDepComponents } from '../context';
import { CurrencyValueFormatted } from './CurrencyValueFormatted';

interface LightningAmountProps {
  asset: string;
  amount: number | string;
  convertedAmount?: number | string;
  displayCurrency?: string;
}

export function LightningAmount({
  asset,
  amount,
  convertedAmount,
  displayCurrency,
}: LightningAmountProps) {
  const { Layout, Text } = useOneFundingDepComponents();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  // The second line needs both a converted amount and a currency. The amount is compared with
  // undefined, so that a converted zero still shows.
  return (
    <Layout align="center" spacingBottom={2}>
      <CurrencyValueFormatted
        amount={amount}
        asset={asset}
        isExact
        type={isPro ? 'editorial3' : 'heading3'}
      />
      {convertedAmount !== undefined && displayCurrency ? (
        <Text type="body2" tone="neutral">
          {`≈ ${formatAmountFn(convertedAmount, displayCurrency, AmountFormatPreset['$1,500 | 0.2002 ETH'], 'formattedAmountWithAsset')}`}
        </Text>
      ) : null}
    </Layout>
  );
}
