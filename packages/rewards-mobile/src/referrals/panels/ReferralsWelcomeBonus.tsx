/*
 * Greets a newcomer with the reward behind a friend's invitation, the code and a button to create
 * an account. The title depends on the kind of reward: a percentage for a share of fees, an amount
 * where one is paid, or a plain greeting. PanelContent does the layout, with the code and the
 * optional details link as its children.
 */
import { Layout, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { getMaxFeePercentage, paysAmount, type ReferrerPlan } from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { useReferralRewardText } from '../data';
import { useTranslation } from '../texts';
import { PanelContent } from './PanelContent';

interface ReferralsWelcomeBonusProps {
  params: { referrerPlan: ReferrerPlan };
  illustration: ReactNode;
  onCreateAccountPress: () => void;
  /** Explains what an invitation is about. */
  onDetailsPress?: () => void;
}

/**
 * Tries the most specific title first. All hooks come before the first return, so their order
 * stays the same whichever title is chosen.
 */
function useTitle({
  rewardPerUser,
  hasMultipleRewards,
  hasRandomizedRewardAmount,
}: ReferrerPlan): string {
  const { t } = useTranslation();
  const amount = useReferralRewardText(rewardPerUser, hasMultipleRewards);
  const formatPercent = usePercentFormatter({ decimals: 'none' });
  if (rewardPerUser?.type === 'revShare') {
    // Nobody is signed in, so nothing is known of where they live.
    const place = { country: undefined, province: undefined };
    // Without a country or province, the share can only be a general figure and not one for the
    // customer's region.
    const share = getMaxFeePercentage({ fees: rewardPerUser.participantFees, ...place });
    // A share of zero is not worth announcing, so it falls through to the titles below.
    if (share > 0) {
      return t('referralsWelcomeBonus.title.revshare', { percentage: formatPercent(share) });
    }
  }
  if (!paysAmount(rewardPerUser)) return t('referralsWelcomeBonus.title.plain');
  // A randomized reward uses the key ending in '.dynamic'; both texts receive the amount.
  return t(`referralsWelcomeBonus.title${hasRandomizedRewardAmount ? '.dynamic' : ''}`, { amount });
}

/** Meets whoever opens a friend’s link and has no account yet. */
export function ReferralsWelcomeBonus({
  params: { referrerPlan },
  illustration,
  onCreateAccountPress,
  onDetailsPress,
}: ReferralsWelcomeBonusProps) {
  // useTitle is called inside the markup below and is still a hook, so nothing may return before
  // it.
  const { t } = useTranslation();
  return (
    <PanelContent
      body={t('referralsWelcomeBonus.body')}
      buttonText={t('referralsWelcomeBonus.button')}
      illustration={illustration}
      onPress={onCreateAccountPress}
      title={useTitle(referrerPlan)}
    >
      <Text textAlign="center" tone="neutral" type="body3">
        {t('referralsWelcomeBonus.code', { code: referrerPlan.code })}
      </Text>
      {onDetailsPress && (
        <Layout align="center">
          <TextLink onPress={onDetailsPress} text={t('referrals.howItWorks')} />
        </Layout>
      )}
    </PanelContent>
  );
}
