/*
 * Shows one of two cards about loss protection: an upsell that leads to the choice of an asset, or
 * a progress card that leads to the rewards. The rule supplies the key together with an incentive
 * plan, which is spread into the chosen card. Both cards get their formatted amounts from that
 * plan through the same hook, so the figures follow the plan.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import { useIncentiveLossProtectionDetailsData } from '@frontend/rewards-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { createDiscoverCard } from '../createDiscoverCard';
import { useShouldRenderLossProtectionCard } from '../rules/rewardRules';
import { DiscoverIcon, ProductCard } from './ProductCard';
import { useTranslation } from './texts';

/**
 * Shared by both cards, so that they show the same icon. `ProductCard` takes a ready element as it
 * is.
 */
const LossProtectionIcon = () => <DiscoverIcon name="DiscoverProtection" />;

function LossProtectionUpsellCard({ incentiveDetails }: { incentiveDetails: IncentivePlan }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // The names given to `t` must match the placeholders in the texts, which are spelled differently
  // from the fields of `terms`.
  const terms = useIncentiveLossProtectionDetailsData(incentiveDetails);
  return (
    <ProductCard
      cardKey="loss-protection-upsell"
      description={t('HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.DESCRIPTION', {
        spendAmount: terms.spendAmountFormatted,
      })}
      icon={<LossProtectionIcon />}
      onPress={() => navigate('Trade', { screen: 'LossProtectionAssetSelection' })}
      title={t('HOME.DISCOVERABILITY.LOSS_PROTECTION.UPSELL.TITLE', {
        maxReimbursementAmount: terms.maxReimbursmentAmountFormatted,
      })}
    />
  );
}

function LossProtectionProgressCard({ incentiveDetails }: { incentiveDetails: IncentivePlan }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const terms = useIncentiveLossProtectionDetailsData(incentiveDetails);
  return (
    <ProductCard
      cardKey="loss-protection-progress"
      description={t('HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.DESCRIPTION', {
        amount: terms.maxReimbursmentAmountFormatted,
      })}
      icon={<LossProtectionIcon />}
      onPress={() => navigate('RewardsHub')}
      title={t('HOME.DISCOVERABILITY.LOSS_PROTECTION.PROGRESS.TITLE')}
    />
  );
}

/**
 * Both outcomes carry the same shape of data, so it can be spread without telling them apart
 * first. Any key but the upsell's draws the progress card, so a third outcome would need its own
 * branch.
 */
export const LossProtection = createDiscoverCard(
  'lossProtection',
  useShouldRenderLossProtectionCard,
  ({ key, data }) =>
    key === 'loss-protection-upsell' ? (
      <LossProtectionUpsellCard {...data} />
    ) : (
      <LossProtectionProgressCard {...data} />
    ),
);
