/*
 * Draws one coin of the offer as a card with its icon, name, last price and the amount covered.
 * The name and price are looked up here by the asset, while the covered amount comes in already
 * formatted. The card and its icon shrink together when the layout is dense.
 */
import { useIsDense } from '@frontend/design-system-core';
import { ShieldTick } from '@frontend/design-system-icons';
import { Badge, Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePriceFormatter } from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';
import { TradeAssetIcon, useAssetName, useAssetPriceInfo } from '../../../markets/markets';
import { useTranslation } from './texts';

export const CARD_HEIGHT = 300;
/** In a low window, it leaves room for the conditions below. */
const DENSE_CARD_HEIGHT = 204;

interface LossProtectionSquareAssetProps {
  asset: AssetReference;
  /**
   * Code of the currency that the price is looked up and formatted in.
   */
  quote: string;
  /** The most that is paid back, formatted. */
  cover: string;
}

export function LossProtectionSquareAsset({ asset, quote, cover }: LossProtectionSquareAssetProps) {
  const { t } = useTranslation();
  // The asset's code stands in when there is no name for it, so the heading isn't blank.
  const name = useAssetName(asset) ?? asset.asset;
  // While there is no price, this is `undefined`, which turns the price line into a skeleton of
  // fixed width.
  const last = useAssetPriceInfo(asset, quote)?.last;
  const price = usePriceFormatter(quote)(last);
  const isDense = useIsDense();
  return (
    <Layout style={{ height: isDense ? DENSE_CARD_HEIGHT : CARD_HEIGHT }}>
      <Card fullHeight paddingSize="md">
        <Layout align="center" flex gap={2} justify="center">
          <TradeAssetIcon
            asset={asset.asset}
            assetClass={asset.asset_class}
            size={isDense ? 'lg' : 'xxl'}
          />
          <Text spacingTop={5} type="heading3">
            {name}
          </Text>
          <Text skeleton={last === undefined} skeletonWidth={96} spacingBottom={5} tone="neutral">
            {price}
          </Text>
          <Badge
            alignSelf="center"
            emphasis="low"
            iconLeft={ShieldTick}
            size="lg"
            text={t('PTL.LOSS_PROTECTION.COVERED', { amount: cover })}
            tone="positive"
          />
        </Layout>
      </Card>
    </Layout>
  );
}
