/*
 * Gathers what a chart needs besides its data: interval, currency, locale, sign-in state and
 * whether the change is hidden. A chosen interval travels through the store: the handler
 * dispatches it, the selector picks it up, and the next render returns it as `intervalKey`.
 */
import { localeSelector } from '@frontend/app-core';
import { type AssetChartIntervalKey, toAssetChartIntervalKey } from '@frontend/asset-stats';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { useTriggerHapticFeedback } from '../../../markets/markets';
import { selectedIntervalKeySelector, setAssetViewChartInterval } from '../assetViewSlice';
import { useHideAssetInfo } from '../useHideAssetInfo';
import { usePageQuote } from '../useLivePrice';

/**
 * Derived from the hook, so a property added to its result reaches the panel's props without a
 * second declaration.
 */
export type ChartController = ReturnType<typeof useAssetViewChartController>;

/** One interval serves every asset's page. */
export function useAssetViewChartController({
  assetName,
  assetClass,
}: {
  assetName: string;
  assetClass: string;
}) {
  const dispatch = useDispatch();
  const playHaptic = useTriggerHapticFeedback();
  // Several hooks are called inside this object, so none of its properties may become conditional.
  return {
    hideIndicator: useHideAssetInfo(assetName, assetClass).hideIndicator,
    intervalKey: toAssetChartIntervalKey(useSelector(selectedIntervalKeySelector)),
    isAuthenticated: useSelector(isAuthenticatedSelector),
    locale: useSelector(localeSelector),
    quoteAsset: usePageQuote(assetClass),
    onChangeInterval(key: AssetChartIntervalKey) {
      dispatch(setAssetViewChartInterval(key));
      playHaptic('selection');
    },
  };
}
