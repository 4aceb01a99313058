/*
 * Offers to buy or sell the asset of the feed. What the customer may do comes from `useAssetUses`,
 * and a press is tracked before the matching trade callback runs.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useRoute } from '@react-navigation/native';
import { useAssetUses } from '../../markets/markets';
import { FooterButtons } from '../assetView';
import { useTradeCallbacks } from '../trade';

import { useTranslation } from './texts';

export function Footer({ asset }: { asset: AssetReference }) {
  const { t } = useTranslation();
  const { name: displayedIn } = useRoute();
  const callbacks = useTradeCallbacks(asset);
  const { canBuy, canSell } = useAssetUses(asset);

  // `side` serves as part of the tracked id and as the key of the callback, so renaming it changes
  // the tracking too.
  function start(side: 'buy' | 'sell') {
    trackingPlan.elementClicked({
      displayedIn,
      elementId: `trade-feed-${side}-button`,
      type: 'Button',
    });
    callbacks[side]();
  }

  // An asset that can't be sold gets no footer at all, even if `canBuy` is set. The check stands
  // after the hooks, which have to run on every render.
  if (!canSell) return null;
  return (
    <FooterButtons
      buttons={[
        canBuy && (
          <Button
            key="buy"
            emphasis="high"
            size="xxl"
            text={t('TRADES_FEED.FEED.FOOTER.BUY')}
            onPress={() => start('buy')}
          />
        ),
        <Button
          key="sell"
          emphasis="medium"
          size="xxl"
          text={t('TRADES_FEED.FEED.FOOTER.SELL')}
          tone="brand"
          onPress={() => start('sell')}
        />,
      ]}
    />
  );
}
