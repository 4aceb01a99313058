/*
 * Draws an asset row for a perpetual contract, with its highest leverage as the subtitle. The
 * instrument is looked up from the asset's code and is also handed to `onPress`.
 */
import type { FuturesInstrument } from '@frontend/futures-handlers';
import { defineTexts } from '@frontend/monorepo-intl-legacy';
import { useFuturesInstrument } from '../../markets/futures';
import { AssetRow, type AssetRowProps } from '../../markets/markets';

import { useGetMaxLeverage } from './useGetMaxLeverage';

const { useTranslation } = defineTexts({
  'PERPS.LIST_ITEM.LEVERAGE': 'Up to {{leverage}}× leverage',
});

interface PerpsListItemProps extends Pick<AssetRowProps, 'spacingHorizontal' | 'variant'> {
  /** The code of the contract's base. */
  asset: string;
  /**
   * The instrument is undefined when none was found for the asset, so a handler must cope with
   * that.
   */
  onPress?: (asset: string, instrument: FuturesInstrument | undefined) => void;
}

export function PerpsListItem({ asset, onPress, ...row }: PerpsListItemProps) {
  const { t } = useTranslation();
  const instrument = useFuturesInstrument(asset);
  // Rounded before the check below: 9.6 reads as "Up to 10×", while 0.4 becomes 0 and the row
  // shows the asset's code instead.
  const leverage = Math.round(useGetMaxLeverage({ instrument }));
  return (
    <AssetRow
      {...row}
      asset={{ asset, asset_class: 'currency' }}
      onPress={onPress && (() => onPress(asset, instrument))}
      subtitle={leverage > 0 ? t('PERPS.LIST_ITEM.LEVERAGE', { leverage }) : asset}
    />
  );
}
