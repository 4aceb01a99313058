/*
 * Shows a bottom sheet that offers to send another invitation and closes itself once that was
 * shared. The count of earlier shares fills the first part of the body, and the plan's reward per
 * user decides how the question after it is put. A press starts the invitation and goes back only
 * if it reports a share, so the sheet stays open after an invitation that was called off.
 */
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { BottomSheet, Illustration, Layout } from '@frontend/design-system-ui-kit-mobile';
import { paysAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { useRewardsNavigation } from '../../navigation';
import { useReferralRewardText } from '../data';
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
  const { rewardPerUser, hasMultipleRewards } = referrerPlan;
  // Called on each render, as a hook must be, though the text is used only where the reward per
  // user pays an amount.
  const amount = useReferralRewardText(rewardPerUser, hasMultipleRewards);
  const invite = useInviteFriends({ trackingShareSource, referrerPlan });
  const title = t('shareAgainPanel.title');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <PanelContent
        body={`${t('shareAgainPanel.body', { count: shareCount })} ${
          paysAmount(rewardPerUser)
            ? t('shareAgainPanel.question', { amount })
            : t('shareAgainPanel.question.plain')
        }`}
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
