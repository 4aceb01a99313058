/*
 * Combines a feature flag, USDG's status and its earning state into two tests, which a caller runs
 * on a trade's codes to choose the rows to show.
 */
import { useTap } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { assetAutoEarn$, assetEarnStrategyRange$ } from '../../earnRates';
import { useGetAssetStatus } from '../ptlStatus';
import { USDG } from './usdg';
import { useAutoConvertFormatter } from './useFormattedPrice';

interface TradedCodes {
  tradeType: string;
  spendAssetCode: string | undefined;
  receiveAssetCode: string | undefined;
}

/** Sales can pay out into USDG, which earns rewards; this tells which rows say so. */
export function useUSDGAutoConvert(disabled = false) {
  const isFlagOn = useBooleanFlag('autoConvertInSell');
  const isTradable = useGetAssetStatus(USDG) === 'tradable';
  const isAutoConvertInTradeEnabled = isFlagOn && isTradable && !disabled;
  const lowestRate = useTap(assetEarnStrategyRange$(`${USDG}_currency`))?.low ?? 0;
  const isEarning = useTap(assetAutoEarn$(USDG)) === 'earning';

  return {
    isAutoConvertInTradeEnabled,
    // A sale of BTC into USD or USDG passes while the lowest rate is above zero; a sale of USDG
    // itself doesn't. An unknown rate counts as 0, so the row stays hidden.
    getShouldShowReceiveRow: ({ tradeType, spendAssetCode, receiveAssetCode }: TradedCodes) =>
      isAutoConvertInTradeEnabled &&
      tradeType === 'sell' &&
      spendAssetCode !== USDG &&
      (receiveAssetCode === 'USD' || receiveAssetCode === USDG) &&
      lowestRate > 0,
    // Depends on neither the flag nor `disabled`, only on the trade's codes and on USDG earning.
    getShowAutoConvertRateRow: ({ tradeType, spendAssetCode, receiveAssetCode }: TradedCodes) =>
      tradeType === 'convert' && spendAssetCode === 'USD' && receiveAssetCode === USDG && isEarning,
    useAutoConvertFormatter,
  };
}
