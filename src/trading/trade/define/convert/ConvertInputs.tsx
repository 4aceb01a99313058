import { ConvertVertical, Plus } from '@frontend/design-system-icons';
import { Divider, IconButton, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import { TradeAssetIcon, useAssetName } from '../../../../markets/markets';
import type { TradeSide } from '../../router/params';
import { useAvailableText } from '../form/HoldingRow';
import { SelectorCard, SelectorRow } from '../form/SelectorRow';
import { useTranslation } from '../texts';

interface ConvertInputsProps {
  fromAsset: AssetReference | undefined;
  toAsset: AssetReference | undefined;
  onAssetSelect: (side: TradeSide) => void;
  onReverseAssets: () => void;
  disabled: boolean;
}

function AssetChoice(props: { side: TradeSide; asset?: AssetReference; onPress?: () => void }) {
  const { t } = useTranslation();
  const { side, asset, onPress } = props;
  const name = useAssetName(asset) ?? asset?.asset ?? t('PTL.INPUT.CONVERT.CHOOSE');
  const available = useAvailableText(side === 'spend' ? asset : undefined);
  return (
    <SelectorRow
      icon={
        asset ? (
          <TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="lg" />
        ) : (
          <ListItem.CircleIcon icon={Plus} />
        )
      }
      onPress={onPress}
      showNavigationHint={false}
      subtitle={available}
      testID={`ConvertAsset-${side}`}
      title={t(side === 'spend' ? 'PTL.INPUT.CONVERT.FROM' : 'PTL.INPUT.CONVERT.TO', { name })}
    />
  );
}

/** The two sides of a conversion. */
export function ConvertInputs({
  fromAsset,
  toAsset,
  onAssetSelect,
  onReverseAssets,
  disabled,
}: ConvertInputsProps) {
  const { t } = useTranslation();
  const select = (side: TradeSide) => (disabled ? undefined : () => onAssetSelect(side));
  return (
    <SelectorCard>
      <Layout align="center" horizontal>
        <Layout flex>
          <AssetChoice asset={fromAsset} onPress={select('spend')} side="spend" />
          <Divider spacingHorizontal={5} />
          <AssetChoice asset={toAsset} onPress={select('receive')} side="receive" />
        </Layout>
        <IconButton
          accessibilityLabel={t('PTL.INPUT.CONVERT.REVERSE')}
          disabled={disabled || !fromAsset || !toAsset}
          emphasis="medium"
          icon={ConvertVertical}
          onPress={onReverseAssets}
          spacingEnd={5}
        />
      </Layout>
    </SelectorCard>
  );
}
