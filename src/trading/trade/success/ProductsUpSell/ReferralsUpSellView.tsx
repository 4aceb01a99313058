/*
 * Shows the invitation offer and moves the customer on whether they share or decline. The referrer
 * plan, once loaded, supplies the reward text and the invite button; until then the screen has its
 * general text and only the way to skip. Both ways out meet in one function, which marks the
 * invite card as seen and then lets the navigation hook pick the next screen.
 */
import { Referrals } from '@frontend/design-system-mobile-illustrations';
import { InfoContent, MainAction } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { paysAmount } from '@frontend/rewards-core';
import {
  type Invitation,
  useInviteFriends,
  useReferralRewardText,
  useReferrerData,
} from '@frontend/rewards-mobile';
import { useState } from 'react';
import { InfoContentVideo } from '../../../../components/InfoContentVideo';
import { useTranslation } from '../texts';
import { setInviteCardSeen } from '../tradeBookkeeping';
import { UpSellScreen } from './UpSellScreen';
import { useProductsUpSellNavigation } from './useProductsUpSellNavigation';

const TEXTS = 'ENGAGE.PRODUCTS_UP_SELL.REFERRALS_UP_SELL';

function ReferralsUpSellInviteFriend({
  onSuccess,
  ...invitation
}: Invitation & { onSuccess: () => void }) {
  const { t } = useTranslation();
  const inviteFriends = useInviteFriends(invitation);
  const [isSharing, setIsSharing] = useState(false);

  async function invite() {
    trackingPlan.onboardingFeatureUpsellClicked({
      onboardingFeatureUpsell: 'Referrals',
      buttonClicked: 'Invite Friends',
    });
    // The button shows as loading from here until the sharing promise settles.
    setIsSharing(true);
    await inviteFriends();
    setIsSharing(false);
    // What inviteFriends resolves to isn't looked at, so any resolved outcome leads on to the next
    // screen.
    onSuccess();
  }

  return (
    <MainAction
      loading={isSharing}
      onPress={() => void invite()}
      text={t(`${TEXTS}.BUTTON.INVITE`)}
    />
  );
}

export function ReferralsUpSellView() {
  const { t } = useTranslation();
  const plan = useReferrerData().data?.defaultPlan;
  // Without a plan both arguments are undefined, and the body below then falls back to the text
  // that names no amount.
  const amount = useReferralRewardText(plan?.rewardPerUser, plan?.hasMultipleRewards);
  const { navigateToNextScreen } = useProductsUpSellNavigation({ source: 'referrals' });

  // Skipping comes here as well as sharing, so a declined invitation also counts as seen.
  function goOn() {
    setInviteCardSeen();
    navigateToNextScreen();
  }

  return (
    <UpSellScreen
      mainAction={
        plan && (
          <ReferralsUpSellInviteFriend
            onSuccess={goOn}
            referrerPlan={plan}
            trackingShareSource="productsUpSell"
          />
        )
      }
      onSkip={goOn}
    >
      <InfoContent
        align="center"
        body={
          paysAmount(plan?.rewardPerUser)
            ? t(`${TEXTS}.BODY_REWARD`, { amount })
            : t(`${TEXTS}.BODY`)
        }
        decoration={<InfoContentVideo size={200} source={Referrals} />}
        title={t(`${TEXTS}.TITLE`)}
      />
    </UpSellScreen>
  );
}
