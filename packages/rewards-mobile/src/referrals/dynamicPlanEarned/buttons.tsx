/*
 * Picks the main button for the panel that reveals drawn payouts. While spins remain, pressing it
 * just calls onNext and the label counts what is left. At zero, a known referrer plan swaps in the
 * invite button, and without a plan the label says it is done. Either way onNext is what moves the
 * panel on.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import { type ReferrerPlan, useRewardAmountFormatted } from '@frontend/rewards-core';
import type { ReferralUserType } from '../data';
import { useInviteFriends } from '../sharing';
import { useTranslation } from './texts';

interface InviteButtonProps {
  referrerPlan: ReferrerPlan;
  type: ReferralUserType;
  onNext: () => void;
}

export function ReferralsDynamicPlanEarnedInviteButton({
  referrerPlan,
  type,
  onNext,
}: InviteButtonProps) {
  const { t } = useTranslation();
  const rewardPerUserAmount = useRewardAmountFormatted(referrerPlan.rewardPerUser);
  // For type 'referee' this gives 'refereePlanEarnedPanel'; any other type counts as the referrer.
  const trackingShareSource = `${type === 'referee' ? 'referee' : 'referrer'}PlanEarnedPanel`;
  const invite = useInviteFriends({ trackingShareSource, referrerPlan });
  // onNext waits until the promise from invite resolves, so the panel does not move on while the
  // invitation is still open.
  return (
    <Button
      onPress={() => void invite().then(onNext)}
      size="lg"
      text={
        type === 'referrer'
          ? t('referralsDynamicPlanEarnedPanel.buttons.referrer.invite', { rewardPerUserAmount })
          : t('referralsDynamicPlanEarnedPanel.buttons.referee.invite')
      }
      tone="primary"
    />
  );
}

interface PanelButtonProps extends Omit<InviteButtonProps, 'referrerPlan'> {
  referrerPlan?: ReferrerPlan;
  spinsRemaining: number;
}

/** Spins on, and then invites further friends. */
export function ReferralsDynamicPlanEarnedButton({
  referrerPlan,
  type,
  spinsRemaining,
  onNext,
}: PanelButtonProps) {
  const { t } = useTranslation();
  // The invite button is a component of its own because its hooks need a plan, and hooks cannot be
  // called behind this condition.
  if (spinsRemaining === 0 && referrerPlan) {
    return (
      <ReferralsDynamicPlanEarnedInviteButton
        onNext={onNext}
        referrerPlan={referrerPlan}
        type={type}
      />
    );
  }
  return (
    <Button
      onPress={onNext}
      size="lg"
      text={
        spinsRemaining > 0
          ? t('referralsDynamicPlanEarnedPanel.buttons.referrer.nextSpin', { spinsRemaining })
          : t('referralsDynamicPlanEarnedPanel.buttons.referrer.done')
      }
      tone="primary"
    />
  );
}
