/*
 * Shows an asset chosen for repayment, with the amount to be used above the balance available. The
 * amount is first converted by getNativeAssetAmount, then written in the customer's number format
 * with at most the decimals that the asset allows. The row fades in and out, and slides when its
 * neighbours change.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings, useOwnText } from '@frontend/formatting-core';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { TradeAssetIcon } from '../../../markets/markets';
import { getNativeAssetAmount } from '../repay/repayAmounts';
import type { LoanRepayAssetAmount } from '../repay/repayTypes';
import { useTranslation } from '../repay/texts';
import { formatNativeAmount, getDisplayAmountParts } from './formats';

/** How much of an asset repays the loan, of how much there is. */
export function SelectedAssetRow({ asset: option, amount }: LoanRepayAssetAmount) {
  const { t } = useTranslation();
  const { asset, assetClass, availableBalance, maxAmountDecimals } = option;
  const { numberFormat } = useFormattingSettings();
  // Applied to the balance alone; the amount to repay is written without it.
  const showOwn = useOwnText();
  // The parts are joined again below, which gives back the full formatted text. With 8 decimals in
  // "en-US", 0.5 becomes "0" and ".5" and reads "0.5" before the asset's code.
  const { integer, decimal } = getDisplayAmountParts(
    getNativeAssetAmount(amount, option),
    maxAmountDecimals,
    numberFormat,
  );
  return (
    <Animated.View
      entering={FadeIn.duration(180)}
      exiting={FadeOut.duration(120)}
      layout={LinearTransition}
    >
      <Layout align="center" gap={4} horizontal spacingVertical={3}>
        <TradeAssetIcon asset={asset} assetClass={assetClass} size="md" />
        <Layout flex>
          <Text adjustsFontSizeToFit numberOfLines={1} type="editorial4">
            {`${integer}${decimal} ${asset}`}
          </Text>
          <Text tone="neutral" type="body3">
            {t('LOAN_CENTRE.REPAY.AVAILABLE_SHORT', {
              amount: showOwn(
                formatNativeAmount(availableBalance, asset, maxAmountDecimals, numberFormat),
              ),
            })}
          </Text>
        </Layout>
      </Layout>
    </Animated.View>
  );
}
