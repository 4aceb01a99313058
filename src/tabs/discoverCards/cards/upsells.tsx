/*
 * Gathers the cards that have a single form, so that their rules decide only whether to show them
 * and with what data. Bundles, spin, margin and perps ignore the rule's card and draw fixed texts.
 * The stock transfer takes an incentive from it, and referrals even takes its words. Whatever
 * calls hooks is a component of its own, because the render callback runs only when there is a
 * card to draw and is no place for them.
 */
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useHasPassed } from '@frontend/hooks';
import { useRewardsNavigation } from '@frontend/rewards-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { createDiscoverCard } from '../createDiscoverCard';
import type { ReferralsData } from '../rules/decisions';
import {
  useShouldRenderBonusOnStockTransfersCard,
  useShouldRenderBundlesCardV2,
  useShouldRenderMarginCardV2,
  useShouldRenderPerpsCard,
} from '../rules/productRules';
import {
  useShouldRenderReferralsCardV2,
  useShouldRenderSpinToWinCardV2,
} from '../rules/rewardRules';
import { PlainCard } from './PlainCard';
import { ProductCard } from './ProductCard';
import { useTranslation } from './texts';

const Bundles = () => (
  <PlainCard
    cardKey="bundles-upsell"
    icon="Bundles"
    open={({ navigate }) => navigate('BundlesEducationScreen')}
    subject="BUNDLES"
  />
);
export const BundlesUpsellCard = createDiscoverCard('bundles', useShouldRenderBundlesCardV2, () => (
  <Bundles />
));

const Spin = () => (
  <PlainCard
    cardKey="spin-to-win-upsell"
    icon="Gift"
    open={({ navigate }) => navigate('SpinGamePrimer', { source: 'discoverCard' })}
    subject="SPIN_TO_WIN"
  />
);
export const SpinToWinUpsell = createDiscoverCard(
  'spinToWin',
  useShouldRenderSpinToWinCardV2,
  () => <Spin />,
);

const Margin = () => (
  <PlainCard
    cardKey="margin-upsell"
    icon="ProApp"
    open={({ navigate }) => navigate('MarginInfoSheet')}
    subject="MARGIN"
  />
);
export const MarginUpsellCard = createDiscoverCard('margin', useShouldRenderMarginCardV2, () => (
  <Margin />
));

const Perps = () => (
  <PlainCard
    cardKey="perps-upsell"
    icon="PerpetualFutures"
    open={({ navigate }) => navigate('FuturesContractSelect')}
    subject="PERPS"
  />
);
export const PerpsUpsellCard = createDiscoverCard('perps', useShouldRenderPerpsCard, () => (
  <Perps />
));

/**
 * The rule's data is spread into the props, so its field must be called `incentiveId`.
 */
function StockTransfer({ incentiveId }: { incentiveId: string }) {
  const { navigateToIncentiveDetails } = useRewardsNavigation().incentives;
  // `open` ignores the navigation that `PlainCard` offers, since the rewards have their own way to
  // the details. The incentive type is fixed, so the rule must pick an incentive of that type.
  return (
    <PlainCard
      cardKey="bonus-on-stock-transfers"
      icon="Stocks"
      open={() => navigateToIncentiveDetails({ incentiveId, incentiveType: 'depositMatch' })}
      subject="STOCK_TRANSFER"
    />
  );
}
export const BonusOnStockTransfersCard = createDiscoverCard(
  'bonusOnStockTransfers',
  useShouldRenderBonusOnStockTransfersCard,
  ({ data }) => <StockTransfer {...data} />,
);

/**
 * The title and description arrive ready to show and don't go through `cardTexts`; only the frame
 * with the end date does.
 */
function Referrals({ title, description, expireDuration }: ReferralsData) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  // The end date is optional, but the hook must be called either way, so it gets undefined when
  // there is none.
  const isOver = useHasPassed(expireDuration ? Date.parse(expireDuration) : undefined);
  // Falsy both without an end date and once it has passed. The description then stands alone: 'Get
  // a bonus. Ends Friday.' goes back to 'Get a bonus.'
  const date = expireDuration && !isOver && formatDate(new Date(expireDuration));
  return (
    <ProductCard
      cardKey="referrals-upsell"
      description={
        date ? t('HOME.DISCOVERABILITY.REFERRALS.ENDS', { description, date }) : description
      }
      icon="Referrals"
      onPress={() => navigate('Referrals')}
      title={title}
    />
  );
}
export const ReferralsUpsell = createDiscoverCard(
  'referrals',
  useShouldRenderReferralsCardV2,
  ({ data }) => <Referrals {...data} />,
);
