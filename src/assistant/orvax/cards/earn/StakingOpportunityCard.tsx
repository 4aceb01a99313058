/*
 * Pages through the assets of a staking recommendation, with one answer for the card as a whole.
 * useAssetSwipe owns the position: the gesture and the arrows both move it, and the hero, the rows
 * and the page dots are drawn from it. The terms that the agent described appear only beside the
 * asset they belong to, while the yield and the idle balance come from each asset itself.
 */
import { ChevronLeft, ChevronRight } from '@frontend/design-system-icons';
import { IconButton, Layout, Pagination, Text } from '@frontend/design-system-ui-kit-mobile';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useAssetName } from '../../../../markets/markets';
import { EarnAnswer } from './EarnAnswer';
import type { EarnOpportunityCardProps } from './EarnOpportunityCard';
import { DetailRow, OrvaxEarnCard, RecommendationHero } from './pieces';
import { useTranslation } from './texts';
import { useAssetSwipe } from './useAssetSwipe';

/** One asset that could be staked at a time; a swipe or the arrows lead to the others. */
export function StakingOpportunityCard({ artifact, ...answering }: EarnOpportunityCardProps) {
  const { t } = useTranslation();
  // A missing list is treated as an empty one, which ends in no card.
  const { assets = [], title, recommendationReason } = artifact;
  // The hook needs the number of assets to know how far it can go.
  const { activeIndex, gesture, go, style } = useAssetSwipe(assets.length);
  // Undefined when the list is empty, despite the index being a number.
  const active = assets[activeIndex];
  // Called before the check below, because a hook may not be skipped on some renders. It therefore
  // has to take an undefined entry as well.
  const name = useAssetName(active);
  if (!active) return null;
  // The agent describes only one strategy, and if it names an asset, the terms hold for no other.
  const isDescribed = !artifact.asset || active.asset === artifact.asset;
  // With the assets ETH and SOL and an artifact that names ETH, the strategy, the allocation, the
  // lockup and the reason vanish on the page of SOL. The arrows and dots need at least two assets,
  // and each arrow is disabled at its end of the list: with three, at index 0 and index 2. The
  // answer stands outside the swiped area and gets the active asset, so the button after an
  // acceptance opens the one in view.
  return (
    <OrvaxEarnCard>
      {title && (
        <Text accessibilityRole="header" type="heading5">
          {title}
        </Text>
      )}
      <GestureDetector gesture={gesture} touchAction="pan-y">
        <Animated.View style={style}>
          <Layout gap={4}>
            <RecommendationHero
              asset={active.asset}
              metricLabel={active.yieldProjectionLabel && t('ORVAX_CHAT.EARN.PROJECTION')}
              metricValue={active.yieldProjectionLabel}
              subtitle={active.aprLabel}
              title={name ?? active.asset}
            />
            {isDescribed && recommendationReason && (
              <Text tone="neutral" type="body3">
                {recommendationReason}
              </Text>
            )}
            <DetailRow label={t('ORVAX_CHAT.EARN.IDLE_BALANCE')} value={active.idleBalanceLabel} />
            {isDescribed && (
              <>
                <DetailRow label={t('ORVAX_CHAT.EARN.STRATEGY')} value={artifact.strategyName} />
                <DetailRow
                  label={t('ORVAX_CHAT.EARN.ALLOCATED')}
                  value={artifact.allocatedBalanceLabel}
                />
                <DetailRow label={t('ORVAX_CHAT.EARN.LOCKUP')} value={artifact.lockupLabel} />
              </>
            )}
          </Layout>
        </Animated.View>
      </GestureDetector>
      {assets.length > 1 && (
        <Layout align="center" horizontal justify="between">
          <IconButton
            accessibilityLabel={t('ORVAX_CHAT.EARN.PREVIOUS')}
            disabled={activeIndex === 0}
            icon={ChevronLeft}
            onPress={() => go(-1)}
          />
          <Layout spacingBottom={4}>
            <Pagination count={assets.length} page={activeIndex} />
          </Layout>
          <IconButton
            accessibilityLabel={t('ORVAX_CHAT.EARN.NEXT')}
            disabled={activeIndex === assets.length - 1}
            icon={ChevronRight}
            onPress={() => go(1)}
          />
        </Layout>
      )}
      <EarnAnswer {...answering} asset={active.asset} />
    </OrvaxEarnCard>
  );
}
