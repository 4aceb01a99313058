/*
 * Draws a pressable card that opens the benefits preview for the level it is given. Whether VIP is
 * active picks the title and subtitle and is also passed on to the preview, so both are told the
 * same.
 */
import { ChevronForwardSmall, Vip } from '@frontend/design-system-icons';
import { Card, CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { LoyaltyLevel } from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { LoyaltyTitleText } from '../components/LoyaltyGradientText';
import { useTranslation } from '../texts';

interface UnlockVipBannerProps {
  /**
   * Its name goes into the title only while `isVipActive` is false.
   */
  level: LoyaltyLevel;
  isVipActive: boolean;
}

/** Leads to the benefits of the VIP level. */
export function UnlockVipBanner({ level, isVipActive }: UnlockVipBannerProps) {
  const { t } = useTranslation();
  const { navigateToLoyaltyBenefitsPreview } = useRewardsNavigation().loyalty;
  // The hooks stay above this return, because React needs the same hooks on each render. A level
  // without benefits draws nothing.
  if (level.benefits.length === 0) return null;
  return (
    <Card
      accessibilityRole="button"
      fullWidth
      onPress={() => navigateToLoyaltyBenefitsPreview({ level, isActive: isVipActive })}
      spacingTop={5}
      variant="on-container"
    >
      <Layout align="center" gap={4} horizontal>
        <CircleIcon emphasis="low" icon={Vip} size="lg" tone="primary" />
        <Layout flex>
          <LoyaltyTitleText type="label1">
            {isVipActive
              ? t('loyalty.newLevels.unlockBenefits.title.active')
              : t('loyalty.newLevels.unlockBenefits.title', { level: level.name })}
          </LoyaltyTitleText>
          <Text tone="neutral" type="body3">
            {t(`loyalty.newLevels.unlockBenefits.subtitle${isVipActive ? '.active' : ''}`)}
          </Text>
        </Layout>
        <ChevronForwardSmall size="sm" tone="neutral" />
      </Layout>
    </Card>
  );
}
