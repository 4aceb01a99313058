/*
 * Invites the customer to buy on a schedule, either in general words or with the asset of the last
 * trade. The rule's key only chooses between the two, so the second card reads the last trade
 * itself and opens the buy with a weekly interval chosen.
 */
import { useLastTrade, useRecurringBuy, useTradeCallbacks } from '../../../trading/trade';

import { createDiscoverCard } from '../createDiscoverCard';
import { useShouldRenderRecurringBuyCardV2 } from '../rules/productRules';
import { ProductCard } from './ProductCard';
import { useTranslation } from './texts';

function TradelessRecurringBuyCard() {
  const { t } = useTranslation();
  const { navigateToRecurring } = useRecurringBuy();
  return (
    <ProductCard
      cardKey="recurring-buy-without-trade"
      description={t('HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_DESCRIPTION_V2')}
      icon="RecurringBuy"
      onPress={() => navigateToRecurring({ displayedIn: 'Home' })}
      title={t('HOME.DISCOVERABILITY.RECURRING_BUY.NEW_USER_TITLE_V2')}
    />
  );
}

function RecurringBuyCardWithoutRecurring() {
  const { t } = useTranslation();
  // The rule has asked already.
  const bought = useLastTrade({ enabled: false }).lastTrade?.receive;
  // The hook has to run even without a trade, so it gets undefined then, and the early return
  // follows it. The trade's `class` goes in as `asset_class`.
  const { buy } = useTradeCallbacks(bought && { asset: bought.asset, asset_class: bought.class });
  // Without a received asset there is nothing to name in the title or to buy again.
  if (!bought) return null;
  return (
    <ProductCard
      cardKey="recurring-buy-without-recurring"
      description={t('HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_DESCRIPTION')}
      icon="RecurringBuy"
      onPress={() => buy({ preselectRecurringOrderInterval: 'week' })}
      title={t('HOME.DISCOVERABILITY.RECURRING_BUY.REPEAT_TITLE', { asset: bought.asset })}
    />
  );
}

export const RecurringBuy = createDiscoverCard(
  'recurringBuy',
  useShouldRenderRecurringBuyCardV2,
  ({ key }) =>
    key === 'recurring-buy-without-trade' ? (
      <TradelessRecurringBuyCard />
    ) : (
      <RecurringBuyCardWithoutRecurring />
    ),
);
