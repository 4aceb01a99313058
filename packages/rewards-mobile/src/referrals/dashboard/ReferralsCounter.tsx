/*
 * Shows a short line with a tick that tells the progress of a referrer's plan, or nothing where
 * the plan has no progress or no limit.
 */
import { BadgeTickFilled } from '@frontend/design-system-icons';
import { Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { useTranslation } from '../texts';

/** How many friends have counted so far. */
export function ReferralsCounter({
  referrerPlan,
  ...layoutProps
}: { referrerPlan: Pick<ReferrerPlan, 'progress'> } & LayoutProps) {
  // Has to stay above the early return, since hooks must run in the same order on every render.
  const { t } = useTranslation();
  const { progress } = referrerPlan;
  // A plan without a limit tells it as 0.
  if (!progress?.maximum) return null;
  return (
    <Layout align="center" alignSelf="center" horizontal {...layoutProps}>
      <BadgeTickFilled size="sm" tone="brand" />
      <Text spacingStart={1} tone="brand" type="body2">
        {t('rewardsHub.referrals.counter', progress)}
      </Text>
    </Layout>
  );
}
