/*
 * Frames the referrals dashboard: a bar with title, back button and an optional help button, above
 * whatever navigator the app passes in. The default plan from useReferrerData ties the help to the
 * plan, both when asking whether there are FAQ entries and when opening their panel.
 */
import { QuestionMarkCircle } from '@frontend/design-system-icons';
import { IconButton, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsFaqCms } from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useReferrerData } from '../data';
import { useTranslation } from '../texts';

/** The slot holds the app’s tab navigator, with the three tabs below their bar. */
export function ReferralsDashboardScreen({ tabsNavigatorSlot }: { tabsNavigatorSlot: ReactNode }) {
  const { t } = useTranslation();
  const { goBack, referrals } = useRewardsNavigation();
  const plan = useReferrerData().data?.defaultPlan;
  // The plan is undefined until the referrer data is in, so this may first ask without a plan name
  // and again once the name is known.
  const { hasFaqEntries } = useRewardsFaqCms({ type: 'referral', planName: plan?.name });

  // The optional call makes a press do nothing in an app whose navigation offers no FAQ panel.
  const handleFaqPress = () =>
    referrals.navigateToRewardsFaqPanel?.({
      type: 'referral',
      planName: plan?.name ?? '',
      termsPageUrl: plan?.termsPageUrl,
    });

  return (
    <RewardsScreen
      header={
        <RewardsScreen.NavBar
          headerCenter={
            <Layout align="center" horizontal justify="center">
              <Text accessibilityRole="header" aria-level={1} type="label1">
                {t('referrals.dashboard.title')}
              </Text>
            </Layout>
          }
          headerRight={
            hasFaqEntries && (
              <IconButton
                accessibilityLabel={t('referrals.dashboard.faq')}
                emphasis="none"
                icon={QuestionMarkCircle}
                onPress={handleFaqPress}
                size="md"
                tone="neutral"
              />
            )
          }
          onBack={goBack}
        />
      }
      testID="ReferralsDashboard"
    >
      {tabsNavigatorSlot}
    </RewardsScreen>
  );
}
