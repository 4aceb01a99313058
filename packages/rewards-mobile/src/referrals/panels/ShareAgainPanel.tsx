import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { BottomSheet, Illustration, Layout } from '@frontend/design-system-ui-kit-mobile';
import { type ReferrerPlan, useRewardAmountFormatted } from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { useInviteFriends } from '../sharing';
import { useTranslation } from '../texts';
import { PanelContent } from './PanelContent';

interface ShareAgainPanelProps {
  referrerPlan: ReferrerPlan;
  trackingShareSource: string;
  shareCount: number;
}

/** After one invitation, the next is only a press away. */
export function ShareAgainPanel({
  referrerPlan,
  trackingShareSource,
  shareCount,
}: ShareAgainPanelProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  const amount = useRewardAmountFormatted(referrerPlan.rewardPerUser);
  const invite = useInviteFriends({ trackingShareSource, referrerPlan });
  const title = t('shareAgainPanel.title');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <PanelContent
        body={t('shareAgainPanel.body', { count: shareCount, amount })}
        buttonText={t('shareAgainPanel.button')}
        illustration={
          <Layout align="center">
            <Illustration source={Referrals} width={140} />
          </Layout>
        }
        onPress={() => void invite().then((wasShared) => wasShared && goBack())}
        title={title}
      />
    </BottomSheet>
  );
}
