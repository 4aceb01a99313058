/*
 * Shows the top of an offer's page: picture, reward, title and, while the offer is open, its
 * expiry. The title and the picture's URL come apart from the plan and may be missing; a
 * translated title and a built-in illustration then take their place. The parent learns where the
 * block sits through onPictureLayout.
 */
import { Foundation, isPro } from '@frontend/design-system-core';
import { Rewards2 } from '@frontend/design-system-mobile-illustrations';
import { GradientView, Illustration, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  getRewardAmount,
  type MappedIncentivePlan,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { ExpirationBadge, FadeInImage } from '../../components';
import { useTranslation } from '../texts';
import { userActivationLinearGradientProps } from './gradient';

/**
 * Side of the square picture box. The fallback illustration is narrower by one spacing step on
 * either side, and the box centres it.
 */
const PICTURE_SIZE = 140;

interface HeroProps {
  plan: MappedIncentivePlan;
  title: string | undefined;
  imageURL: string | undefined;
  onPictureLayout: (event: LayoutChangeEvent) => void;
}

function RewardFigure({ plan }: Pick<HeroProps, 'plan'>) {
  const { t } = useTranslation();
  const { maxReward, hasMultipleRewards } = plan;
  // Where asset and assetTo differ, a line under the figure names assetTo as what is paid out.
  const { asset, assetTo } = getRewardAmount(maxReward);
  const amount = useRewardAmountFormatted(maxReward);
  // Some rewards have no amount and so no figure. The check follows the hooks to keep their order
  // the same on each render.
  if (!('amount' in maxReward)) return null;
  // With several rewards or a dynamic payout the figure is a ceiling, not a promise, so it gets
  // the "up to" wording.
  const isMost = hasMultipleRewards || maxReward.type === 'dynamicPayout';
  return (
    <Layout align="center" gap={1}>
      <Text type="heading1">
        {isMost ? t('rewardsHub.incentivesDetails.reward.upTo', { amount }) : amount}
      </Text>
      {asset !== undefined && asset !== assetTo && (
        <Text tone="neutral" type="body2">
          {t('rewardsHub.incentivesDetails.reward.paidIn', { asset: assetTo })}
        </Text>
      )}
    </Layout>
  );
}

/** The offer in a picture, a figure and a line. */
export function Hero({ plan, title, imageURL, onPictureLayout }: HeroProps) {
  const { t } = useTranslation();
  // The expiry only matters while the customer can still join or finish.
  const isOpen = plan.planStatus === 'notEnrolled' || plan.planStatus === 'enrolled';
  return (
    <Layout align="center" gap={4} onLayout={onPictureLayout}>
      <GradientView {...userActivationLinearGradientProps} style={styles.picture}>
        {imageURL ? (
          <FadeInImage contentFit="cover" style={StyleSheet.absoluteFill} url={imageURL} />
        ) : (
          <Illustration source={Rewards2} width={PICTURE_SIZE - 2 * Foundation.spacing[5]} />
        )}
      </GradientView>
      <RewardFigure plan={plan} />
      <Text accessibilityRole="header" textAlign="center" type={isPro ? 'heading5' : 'heading3'}>
        {title ?? t('rewardsHub.incentivesDetails.title')}
      </Text>
      {isOpen && (
        <View>
          <ExpirationBadge daysThreshold={Infinity} expiresAt={plan.expiryDate} />
        </View>
      )}
    </Layout>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: Foundation.borderRadius[6],
    borderCurve: 'continuous',
  },
});
