/*
 * Connects the referral data hooks to the medium card frames of the rewards hub. The referee and
 * referrer cards each take their texts and press handlers from one hook and pass them to the frame
 * with an illustration chosen by `isPro`. The card for a missing plan has nothing to open or
 * share, so it uses the plain hub card with fixed texts and no actions.
 */
import { isPro } from '@frontend/design-system-core';
import {
  BixoCash,
  FundAccountSmiley,
  ProReferrals1,
  ProReferrals3,
  Referrals,
} from '@frontend/design-system-mobile-illustrations';
import { memo } from 'react';
import { pickByFlavour } from '../../utils/pickByFlavour';
import { RewardsHubCardMedium } from '../cards';
import { useRefereePlanData, useReferrerPlanFoundData } from './cardData';
import { ReferralCardMedium } from './frames';
import { useTranslation } from './texts';

/**
 * The card takes no props, so with `memo` a render of its parent alone does not render it again;
 * changes reach it through the hook.
 */
export const RefereeCardMedium = memo(function RefereeCardMedium() {
  const { title, body, handleNavigateToRefereeScreen } = useRefereePlanData();
  return (
    <ReferralCardMedium
      actions={[{ id: 'seeDetails', onPress: handleNavigateToRefereeScreen }]}
      body={body}
      bodyTone="positive"
      illustration={isPro ? ProReferrals1 : FundAccountSmiley}
      title={title}
      titleTone="positive"
    />
  );
});

export const ReferrerCardMedium = memo(function ReferrerCardMedium() {
  const { title, body, handleInvite, handleNavigateToReferrerScreen } =
    useReferrerPlanFoundData('md');
  return (
    <ReferralCardMedium
      actions={[
        { id: 'invite', onPress: handleInvite },
        { id: 'seeDetails', onPress: handleNavigateToReferrerScreen },
      ]}
      body={body}
      bodyTone="primary"
      illustration={isPro ? ProReferrals3 : Referrals}
      title={title}
      titleTone="primary"
    />
  );
});

/**
 * The picture goes by flavour here, one for consumer and one for pay, and not by `isPro` as above.
 */
export function ReferrerNoPlanMedium() {
  const { t } = useTranslation();
  return (
    <RewardsHubCardMedium
      body={t('rewardsHub.referrals.referrer.noPlans.body')}
      heading={t('rewardsHub.referrals.referrer.noPlans.title')}
      illustration={pickByFlavour({ consumer: FundAccountSmiley, pay: BixoCash })}
    />
  );
}
