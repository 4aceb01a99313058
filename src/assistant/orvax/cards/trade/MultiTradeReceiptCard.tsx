/*
 * Shows a receipt for a trade in several assets, with a header naming the first few and detail
 * rows for each leg. The shared receipt layout draws the card, and this code supplies its header
 * and rows.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { MultiTradeReceiptArtifact } from '../../projection/types';
import { AssetStack } from '../AssetStack';
import { TradeReceiptCardLayout, toDetailRows } from './TradeReceiptCardLayout';
import { useTranslation } from './texts';

interface MultiTradeReceiptProps {
  artifact: MultiTradeReceiptArtifact;
}

/**
 * Limits the icons and the names alike.
 */
const MOST_NAMED = 4;

export function MultiAssetHeader({ artifact }: MultiTradeReceiptProps) {
  const { t } = useTranslation();
  const named = artifact.assets.slice(0, MOST_NAMED);
  // With six assets four are named and the line ends in ", +2". With four or fewer, nothing is
  // added.
  const overflow = artifact.assets.length - named.length;
  return (
    <Layout align="center" gap={4} horizontal>
      <AssetStack assets={named} />
      <Layout shrink>
        <Text type="body1">{t('ORVAX_CHAT.MULTI_TRADE_RECEIPT.TITLE')}</Text>
        <Text numberOfLines={1} tone="neutral" type="body4">
          {named.join(', ') + (overflow > 0 ? `, +${overflow}` : '')}
        </Text>
      </Layout>
    </Layout>
  );
}

/**
 * Rows of all legs end up in one list, so their keys carry the asset, as in amount-BTC and
 * price-BTC. Without it the legs would share keys.
 */
export function MultiTradeReceiptCard({ artifact }: MultiTradeReceiptProps) {
  const { t } = useTranslation();
  return (
    <TradeReceiptCardLayout
      common={artifact}
      header={<MultiAssetHeader artifact={artifact} />}
      tradeDetailRows={artifact.legs.flatMap(({ asset, amountAsset, price }) => [
        ...toDetailRows(`amount-${asset}`, t('ORVAX_CHAT.TRADE_RECEIPT.AMOUNT'), amountAsset),
        ...toDetailRows(`price-${asset}`, t('ORVAX_CHAT.TRADE_RECEIPT.PRICE'), price),
      ])}
    />
  );
}
