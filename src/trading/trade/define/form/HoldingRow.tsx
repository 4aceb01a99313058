/*
 * Shows the asset being sold and how much of it is available, in a row that opens a panel about
 * that amount. The text comes from a hook of its own, which is exported for use elsewhere.
 */
import type { AssetReference } from '@frontend/trading-utils';
import { accessibilityLabels } from '../../../../components/accessibilityLabels';
import { TradeAssetIcon, useAssetName, useAutoConvertFormatter } from '../../../../markets/markets';
import { useInfoPanels } from '../../panels/useInfoPanels';
import { useTranslation } from '../texts';
import { SelectorCard, SelectorRow } from './SelectorRow';
import { useHeldAmount } from './useHeldAmount';

export function useAvailableText(asset: AssetReference | undefined) {
  const { t } = useTranslation();
  const held = useHeldAmount(asset);
  // Rounding down keeps the text from promising more than is held: at two decimals, 1.239 would
  // read 1.23.
  const format = useAutoConvertFormatter(asset, {
    decimals: 'asset',
    rounding: 'down',
    isOwn: true,
  });
  // A holding of zero still gives a text. Only an unknown one gives undefined, and SelectorRow
  // then leaves the subtitle out.
  return held === undefined ? undefined : t('PTL.INPUT.AVAILABLE', { amount: format(held) });
}

/** What there is to sell. */
export function HoldingRow({ asset }: { asset: AssetReference }) {
  const { openAvailableInfoPanel } = useInfoPanels({ tradeType: 'sell', asset });
  return (
    <SelectorCard>
      <SelectorRow
        icon={<TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="lg" />}
        onPress={openAvailableInfoPanel}
        subtitle={useAvailableText(asset)}
        testID={accessibilityLabels.TradeInput.assetBalanceAvailable}
        title={useAssetName(asset) ?? asset.asset}
      />
    </SelectorCard>
  );
}
