/*
 * Shows a receipt for a trade in one asset: its icon, name and headline amount above the rows for
 * amount and price. The frame comes from the shared receipt layout, which also gets the whole
 * artifact.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { TradeAssetIcon } from '../../../../markets/markets';
import type { TradeReceiptArtifact } from '../../projection/types';
import { HeadlineAmount } from '../HeadlineAmount';
import { TradeReceiptCardLayout, toDetailRows } from './TradeReceiptCardLayout';
import { useTranslation } from './texts';

interface TradeReceiptProps {
  artifact: TradeReceiptArtifact;
}

/**
 * An empty display name falls back to the asset itself, as the check is for truth and not only for
 * undefined.
 */
export const SingleAssetHeader = ({ artifact }: TradeReceiptProps) => (
  <Layout align="center" gap={3}>
    <TradeAssetIcon asset={artifact.asset} assetClass={artifact.assetClass} size="3xl" />
    <Text textAlign="center" tone="neutral" type="body3">
      {artifact.assetDisplayName || artifact.asset}
    </Text>
    <HeadlineAmount>{artifact.headlineAmount}</HeadlineAmount>
  </Layout>
);

/**
 * With a single trade the fixed keys amount and price are enough to tell the rows apart.
 */
export function TradeReceiptCard({ artifact }: TradeReceiptProps) {
  const { t } = useTranslation();
  const { amountAsset, price } = artifact;
  return (
    <TradeReceiptCardLayout
      common={artifact}
      header={<SingleAssetHeader artifact={artifact} />}
      tradeDetailRows={[
        ...toDetailRows('amount', t('ORVAX_CHAT.TRADE_RECEIPT.AMOUNT'), amountAsset),
        ...toDetailRows('price', t('ORVAX_CHAT.TRADE_RECEIPT.PRICE'), price),
      ]}
    />
  );
}
