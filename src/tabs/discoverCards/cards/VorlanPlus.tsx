/*
 * Draws the membership cards in two slots, each with its own type and rule, so that one can be
 * empty while the other shows. The first slot holds either an upsell or the volume that is left,
 * the second the fees already paid. The rules hand over plain numbers, and the cards here choose
 * the currency and format them.
 */
import { useAssetFormatter } from '@frontend/formatting-core';
import { useConvertToUserQuoteCurrency } from '@frontend/rewards-core';
import { useRootNavigation } from '../../../base/navigation';
import { GoldPlusText, useUserSubscription } from '../../../customer/membershipStatus';
import { StackedAssetsGroup } from '../../../markets/markets';
import { useTradeCallbacks } from '../../../trading/trade';

import { createDiscoverCard } from '../createDiscoverCard';
import type { FeeSavings } from '../rules/decisions';
import {
  FEES_CURRENCY,
  useShouldRenderVorlanPlusCardV2,
  useShouldRenderVorlanPlusFeeSavingsCard,
} from '../rules/membershipRules';
import { PlainCard } from './PlainCard';
import { ProductCard } from './ProductCard';
import { useTranslation } from './texts';

const VorlanPlusCardUpsell = () => (
  <PlainCard
    cardKey="vorlan-plus-upsell"
    icon="VorlanPlus"
    open={({ navigate }) => navigate('SubscriptionPlans')}
    subject="VORLAN_PLUS"
  />
);

function VorlanPlusVolumeRemainingCard({ remaining }: { remaining: number }) {
  const { t } = useTranslation();
  const { buy } = useTradeCallbacks();
  // The allowance is in the currency that the membership is paid in.
  const currency = useUserSubscription().data?.price.currency_code;
  // Rounded down, so that the title never promises more than is left: 1249.9 is shown as 1249.
  const amount = useAssetFormatter(currency, { decimals: 'none' })(Math.floor(remaining));
  return (
    <ProductCard
      cardKey="vorlan-plus-volume-remaining"
      description={t('HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.DESCRIPTION')}
      icon={<GoldPlusText aria-hidden textType="heading3" />}
      onPress={() => buy()}
      title={t('HOME.DISCOVERABILITY.VORLAN_PLUS_VOLUME.TITLE', { amount })}
    />
  );
}

/**
 * The comparison narrows the card's type, so `data` can be spread into the volume card without a
 * cast.
 */
export const VorlanPlus = createDiscoverCard(
  'vorlanPlus',
  useShouldRenderVorlanPlusCardV2,
  (card) =>
    card.key === 'vorlan-plus-upsell' ? (
      <VorlanPlusCardUpsell />
    ) : (
      <VorlanPlusVolumeRemainingCard {...card.data} />
    ),
);

function FeeSavingsCard({ fees, assets }: FeeSavings) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // `fees` is counted in `FEES_CURRENCY`. The conversion returns an amount along with its asset,
  // and the two must be formatted as a pair: taking the currency from elsewhere could put the
  // wrong sign on the number.
  const shown = useConvertToUserQuoteCurrency({ baseAsset: FEES_CURRENCY }).convert(fees);
  const amount = useAssetFormatter(shown.asset, { isOwn: true })(shown.amount);
  // Renames the fields to those that the icon group takes.
  const assetNames = assets.map((one) => ({ assetName: one.asset, assetClass: one.asset_class }));
  return (
    <ProductCard
      cardKey="vorlan-plus-fee-savings"
      description={t('HOME.DISCOVERABILITY.FEE_SAVINGS.DESCRIPTION')}
      icon={<StackedAssetsGroup assetNames={assetNames} maxSlots={2} size="xs" />}
      onPress={() => navigate('SubscriptionPlans')}
      title={t('HOME.DISCOVERABILITY.FEE_SAVINGS.TITLE', { amount })}
    />
  );
}

export const VorlanPlusFeeSavingsCard = createDiscoverCard(
  'vorlanPlusFeeSavings',
  useShouldRenderVorlanPlusFeeSavingsCard,
  ({ data }) => <FeeSavingsCard {...data} />,
);
