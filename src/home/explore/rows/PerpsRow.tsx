import type { SpacingStep } from '@frontend/design-system-core';
import { useFuturesInstrument } from '../../../futures/futuresState';
import { useGetMaxLeverage } from '../../../futures/useGetMaxLeverage';
import { AssetRow, type Perpetual } from '../../../markets';
import { useOptionalRoute } from '../../../navigation';
import { useTranslation } from '../texts';

export function PerpsRow({ contract, inset }: { contract: Perpetual; inset: SpacingStep }) {
  const { t } = useTranslation();
  const { asset, ticker } = contract;
  const openPosition = useOptionalRoute('FuturesPositionSheet');
  const leverage = Math.round(useGetMaxLeverage({ instrument: useFuturesInstrument(asset) }));
  return (
    <AssetRow
      asset={{ asset, asset_class: 'currency' }}
      onPress={openPosition && (() => openPosition({ ticker }))}
      spacingHorizontal={inset}
      subtitle={leverage > 0 ? t('HOME.PERPS_LEVERAGE', { leverage }) : ticker}
    />
  );
}
