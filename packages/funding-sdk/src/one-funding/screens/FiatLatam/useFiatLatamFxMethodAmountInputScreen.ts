/*
 * Fits the shared amount screen to methods that convert between currencies. The base currency of
 * the method's asset decides whether a subtitle about a stablecoin is asked for, and the selected
 * method's card is handed over with it.
 */
import { useLatestDefinedValue } from '@frontend/hooks';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { isStablecoinFxCurrency } from '../../../core/utils';
import { useFundingSelectedSDKMethod, useIsFocused } from '../../context';
import { useAssetInfoMap } from '../../data';
import { useFxBaseCurrency } from '../../data/fxRate/useFxBaseCurrency';
import { useAmountInputScreen } from '../AmountInput';
import { useStablecoinInfoSubtitle } from './stablecoinSubtitle';
import { useSelectedItemDescriptors } from './useSelectedItemDescriptors';

export function useFiatLatamFxMethodAmountInputScreen(): OneFundingScreenProps {
  const { mode, asset = '' } =
    useLatestDefinedValue(useFundingSelectedSDKMethod(useIsFocused())) ?? {};
  const base = useFxBaseCurrency(asset) ?? '';
  const nameOf = useAssetNames();
  const subtitle = useStablecoinInfoSubtitle({
    shouldShow: isStablecoinFxCurrency(base),
    isDeposit: mode === FundingMode.Deposit,
    fiatAssetCode: asset,
    fiatAssetName: nameOf(asset),
    stablecoinAssetCode: base,
    stablecoinAssetName: nameOf(base),
  });
  // Where there is no subtitle, no override object is passed at all, instead of one whose subtitle
  // is undefined.
  return useAmountInputScreen(subtitle && { subtitle }, useSelectedItemDescriptors());
}

function useAssetNames() {
  const { data: assets } = useAssetInfoMap();
  // Until the assets are loaded, or for one that is not among them, the code itself serves as the
  // name.
  return (asset: string) => assets?.get(asset)?.name ?? asset;
}
