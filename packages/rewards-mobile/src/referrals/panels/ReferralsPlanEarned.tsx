/*
 * Tells a referee or a referrer what they earned and suggests inviting friends next. The user type
 * picks the plan behind the amount and the body text, while the referrer plan alone decides
 * whether inviting is offered. Without that plan, the main button simply goes back.
 */
import { Button } from '@frontend/design-system-ui-kit-mobile';
import {
  type PlanReward,
  type RefereePlan,
  type ReferrerPlan,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { useRewardsNavigation } from '../../navigation';
import type { ReferralUserType } from '../data';
import { useInviteFriends } from '../sharing';
import { useTranslation } from '../texts';
import { PanelContent } from './PanelContent';

interface ReferralsPlanEarnedProps {
  referrerPlan: ReferrerPlan | undefined;
  refereePlan: RefereePlan | undefined;
  type: ReferralUserType;
  /** Since the last such news; all that the plan has paid where it is missing. */
  earned?: PlanReward;
  illustrationComp: ReactNode;
}

/** Announces what either side has earned. */
export function ReferralsPlanEarned({
  referrerPlan,
  refereePlan,
  type,
  earned,
  illustrationComp,
}: ReferralsPlanEarnedProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  const plan = type === 'referee' ? refereePlan : referrerPlan;
  // A given earned reward takes precedence; the plan's current reward is used only when it is
  // missing.
  const amount = useRewardAmountFormatted(earned ?? plan?.currentReward, { isOwn: true });
  // Called even without a referrer plan, because hooks must run on every render; the result is
  // then left unused.
  const invite = useInviteFriends({ trackingShareSource: `${type}PlanEarnedPanel`, referrerPlan });
  const done = t('referralsPlanEarned.done');
  // A referee can invite as well once a referrer plan is passed in. Done then moves to a second,
  // quieter button below.
  const canInvite = referrerPlan !== undefined;
  return (
    <PanelContent
      body={t(`referralsPlanEarned.body.${type}`)}
      buttonText={canInvite ? t('referralsPlanEarned.invite') : done}
      illustration={illustrationComp}
      onPress={canInvite ? () => void invite() : goBack}
      title={t('referralsPlanEarned.title', { amount })}
    >
      {canInvite && <Button emphasis="none" onPress={goBack} size="xl" text={done} />}
    </PanelContent>
  );
}
