/*
 * Leads the customer to USDG, by a conversion if the rule names an asset to convert, and otherwise
 * by a purchase. Both cards open the `Trade` route and share one receiving leg; the conversion
 * also presets what is spent.
 */
import { useRootNavigation } from '../../../base/navigation';
import { USDG } from '../../../markets/markets';
import { buildTradeRouteParams } from '../../../trading/trade';

import { createDiscoverCard } from '../createDiscoverCard';
import { useShouldRenderUSDGYieldCardV2 } from '../rules/earnRules';
import { PlainCard } from './PlainCard';
import { ProductCard } from './ProductCard';
import { useTranslation } from './texts';

/**
 * `as const` keeps 'currency' a literal type, where it would otherwise widen to string.
 */
const receive = { asset: USDG, asset_class: 'currency' } as const;

const USDGUpsellCard = () => (
  <PlainCard
    cardKey="usdg-upsell"
    icon="Earn"
    open={({ navigate }) => navigate('Trade', buildTradeRouteParams('buy', { receive }))}
    subject="USDG"
  />
);

/**
 * `isFree` picks the text by its suffix: true reads `DESCRIPTION_FREE`, false reads `DESCRIPTION`,
 * so both must exist.
 */
function USDGConvertCard({ asset, isFree }: { asset: string; isFree: boolean }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const spend = { asset, asset_class: 'currency' } as const;
  return (
    <ProductCard
      cardKey="usdg-convert"
      description={t(`HOME.DISCOVERABILITY.USDG_CONVERT.DESCRIPTION${isFree ? '_FREE' : ''}`)}
      icon="Earn"
      onPress={() => navigate('Trade', buildTradeRouteParams('convert', { spend, receive }))}
      title={t('HOME.DISCOVERABILITY.USDG_CONVERT.TITLE', { asset })}
    />
  );
}

export const USDGYield = createDiscoverCard('usdgYield', useShouldRenderUSDGYieldCardV2, (card) =>
  card.key === 'usdg-convert' ? (
    <USDGConvertCard asset={card.data.availableConvertableAsset} isFree={card.data.isFree} />
  ) : (
    <USDGUpsellCard />
  ),
);
