/*
 * Draws an amount through the host's `CurrencyValue`, with its text made by the SDK's formatter.
 * The config picks the preset for ordinary amounts, while an exact amount of a currency that is
 * not fiat gets a preset with more places.
 */
import type { TextType } from '@frontend/design-system-core';
import { AmountFormatPreset } from '../../core/constants';
import { normalizeAssetInfoForDisplay } from '../../core/utils/assetNames';
import {
  useFundingSDKAssetsMap,
  useFundingSDKFormatAmountFn,
  useOneFundingInternal,
} from '../context';

interface CurrencyValueFormattedProps {
  amount: number | string;
  asset: string;
  type?: TextType;
  /** With every place that it has, as what is about to be sent must be. */
  isExact?: boolean;
}

export function CurrencyValueFormatted({
  amount,
  asset,
  type = 'heading3',
  isExact,
}: CurrencyValueFormattedProps) {
  const { components, config } = useOneFundingInternal();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  // Undefined while the asset is not in the map. Such an asset does not count as fiat, so
  // `isExact` then applies to it.
  const assetInfo = useFundingSDKAssetsMap()?.get(asset)?.assetInfo.models.assetInfo;

  const preset = config.formatFiatWithCurrencyCode
    ? AmountFormatPreset['1,500.00 USD | 0.20020 ETH']
    : AmountFormatPreset['$1,500.00 | 0.20020 ETH'];
  const { formattedAmount, formattedAmountWithAsset } = formatAmountFn(
    amount,
    asset,
    isExact && !assetInfo?.isFiat ? AmountFormatPreset['$1,500 | 0.2002002 ETH'] : preset,
    'full',
  );
  // With the asset's info the text leaves the asset out, as the component is given it separately;
  // without the info the text itself must name the asset.
  return (
    <components.CurrencyValue
      type={type}
      value={amount}
      assetInfo={assetInfo && normalizeAssetInfoForDisplay(assetInfo)}
      formattedValue={assetInfo ? formattedAmount : formattedAmountWithAsset}
    />
  );
}
