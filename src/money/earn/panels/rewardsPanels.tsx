/*
 * Draws two bottom sheets with earned rewards, one for the lifetime and one for the last 30 days.
 * Each view reads the balances summary, lets useWriteSum choose between the live sum and the text
 * that came with the route, and hands finished strings to a shared content component. The split by
 * category has no text to fall back on, so while its numbers are unknown a failure message with a
 * retry takes its place, under a heading that still shows the amount from the route.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  FailureMessage,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type RewardsByCategory, useEarnBalancesSummary } from '@frontend/earn-sdk';
import { useQuoteAssetFormatter } from '@frontend/formatting-core';
import { useRouteParams } from '../../../base/navigation';

import { useRefreshEarn } from '../useRefreshEarn';
import { REWARD_CATEGORIES, sumCategories } from './rewardCategories';
import {
  AUTO_EARN_COLOR,
  BONDED_EARN_COLOR,
  DEFI_EARN_COLOR,
  EarnRewardsBarChart,
  EarnRewardsCategories,
} from './rewardsByCategory';
import { useTranslation } from './texts';

/**
 * Indexed by the entries of REWARD_CATEGORIES, so a category added there needs a colour here and a
 * text under EARN.REWARDS.CATEGORY.
 */
const COLORS = { hybrid: DEFI_EARN_COLOR, bonded: BONDED_EARN_COLOR, flex: AUTO_EARN_COLOR };

interface EarnRewardsPanelContentProps {
  title: string;
  formattedTotal: string;
  /** Not there while it can't be read. */
  rewardsByCategory: RewardsByCategory | undefined;
  /**
   * Left out by the 30-day panel, whose heading is already that sum; without it the line below the
   * heading isn't drawn.
   */
  last30dRewardsFormatted?: string;
  disclaimer: string;
}

function Categories({ rewardsByCategory }: { rewardsByCategory: RewardsByCategory }) {
  const { t } = useTranslation();
  const quoteFormatter = useQuoteAssetFormatter({ smallNumber: 'lt', isOwn: true });
  // Divides each share below. With a total of 200, a category of 50 gets 25 percent; with a total
  // of 0 each gets 0, as 0 / 0 would be NaN.
  const total = sumCategories(rewardsByCategory);
  // The chart and the list get this same array, which keeps their order, colours and shares in
  // step.
  const items = REWARD_CATEGORIES.map((category) => ({
    label: t(`EARN.REWARDS.CATEGORY.${category}`),
    color: COLORS[category],
    rewards: rewardsByCategory[category],
    percentage: total > 0 ? (rewardsByCategory[category] / total) * 100 : 0,
    earnBadge: category === 'hybrid',
  }));
  return (
    <>
      <EarnRewardsBarChart items={items} />
      <EarnRewardsCategories items={items} quoteFormatter={quoteFormatter} />
    </>
  );
}

function EarnRewardsPanelContent({
  title,
  formattedTotal,
  rewardsByCategory,
  last30dRewardsFormatted,
  disclaimer,
}: EarnRewardsPanelContentProps) {
  const { t } = useTranslation();
  const refresh = useRefreshEarn();
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel scrollable>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5}>
        <Layout gap={1}>
          <Text tone="neutral" type="body2">
            {title}
          </Text>
          <Text type="heading2">{formattedTotal}</Text>
          {last30dRewardsFormatted && (
            <Text tone="neutral" type="body2">
              {t('EARN.REWARDS.LAST_30_DAYS', { amount: last30dRewardsFormatted })}
            </Text>
          )}
        </Layout>
        {rewardsByCategory ? (
          <Categories rewardsByCategory={rewardsByCategory} />
        ) : (
          <FailureMessage onRetry={refresh} />
        )}
        <Text tone="neutral" type="body3">
          {disclaimer}
        </Text>
      </Layout>
    </BottomSheet>
  );
}

/** What the screen below told may have been too early to know. */
function useWriteSum() {
  // The returned function formats a sum once it is known, and until then gives back the told text
  // unchanged.
  const format = useQuoteAssetFormatter({ smallNumber: 'lt', isOwn: true });
  return (rewards: RewardsByCategory, isKnown: boolean, told: string) =>
    isKnown ? format(sumCategories(rewards)) : told;
}

export function EarnLifetimeRewardsPanelView() {
  const { t } = useTranslation();
  const params = useRouteParams<'EarnLifetimeRewardsPanel'>();
  // The two flags are independent: the 30-day line can already be live while the lifetime heading
  // still shows the text from the route.
  const { rewards, lastThirtyDays, isKnown } = useEarnBalancesSummary();
  const write = useWriteSum();
  return (
    <EarnRewardsPanelContent
      disclaimer={t('EARN.HOME.LIFETIME_REWARDS.DISCLAIMER')}
      formattedTotal={write(rewards, isKnown.rewards, params.totalRewardedFormatted)}
      last30dRewardsFormatted={write(
        lastThirtyDays,
        isKnown.lastThirtyDays,
        params.last30dRewardsFormatted,
      )}
      rewardsByCategory={isKnown.rewards ? rewards : undefined}
      title={t('AUTOEARN.REWARDS.LIFTIME_EARNINGS_LABEL')}
    />
  );
}

export function EarnLast30DaysRewardsPanelView() {
  const { t } = useTranslation();
  const params = useRouteParams<'EarnLast30DaysRewardsPanel'>();
  const { lastThirtyDays, isKnown } = useEarnBalancesSummary();
  // The same flag decides the heading and the split here, so both become live together.
  const write = useWriteSum();
  return (
    <EarnRewardsPanelContent
      disclaimer={t('EARN.HOME.LAST_30_DAYS_REWARDS.DISCLAIMER')}
      formattedTotal={write(
        lastThirtyDays,
        isKnown.lastThirtyDays,
        params.formattedLast30DaysRewards,
      )}
      rewardsByCategory={isKnown.lastThirtyDays ? lastThirtyDays : undefined}
      title={t('EARN.HOME.LAST_30_DAYS_REWARDS.TITLE')}
    />
  );
}
