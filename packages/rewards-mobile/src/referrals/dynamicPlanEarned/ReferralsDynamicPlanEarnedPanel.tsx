/*
 * Shows the payouts a customer has won, one at a time, each rolling from the highest possible
 * amount to the one won. The index held here moves on with the button, whose last press closes the
 * panel.
 */
import { Success } from '@frontend/design-system-mobile-illustrations';
import {
  BOTTOM_SHEET_SPACING,
  Layout,
  Text,
  TransparentVideo,
} from '@frontend/design-system-ui-kit-mobile';
import { useRewardAmountFormatted } from '@frontend/rewards-core';
import { useState } from 'react';
import { ReferralsDynamicPlanEarnedButton } from './buttons';
import { RewardAnimatedText } from './RewardAnimatedText';
import { useTranslation } from './texts';
import type { DynamicPlanEarnedParams, PayoutToSpin } from './useReferralsPayoutsToSpin';

function Payout({ payout: { current, max } }: { payout: PayoutToSpin }) {
  const { t } = useTranslation();
  const won = useRewardAmountFormatted(current.asset, current.assetTo, current.amount, {
    isOwn: true,
  });
  const most = useRewardAmountFormatted(max.asset, max.assetTo, max.amount);
  // A reward counted in USD and paid in BTC gets the extra line; one without an asset, or with the
  // same asset on both sides, does not.
  const isInOtherAsset = current.asset !== undefined && current.asset !== current.assetTo;
  return (
    <Layout align="center" gap={2}>
      <RewardAnimatedText startValue={most} type="editorial1" value={won} />
      {isInOtherAsset && (
        <Text tone="neutral" type="body2">
          {t('referralsDynamicPlanEarnedPanel.paidIn', { asset: current.assetTo })}
        </Text>
      )}
    </Layout>
  );
}

interface ReferralsDynamicPlanEarnedPanelProps {
  params: DynamicPlanEarnedParams;
  payoutsToSpin: readonly PayoutToSpin[];
  onClose: () => void;
}

/** Spins one payout after the other, and ends with an invitation to go on. */
export function ReferralsDynamicPlanEarnedPanel({
  params: { type, referrerPlan },
  payoutsToSpin,
  onClose,
}: ReferralsDynamicPlanEarnedPanelProps) {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const payout = payoutsToSpin[index];
  // With three payouts this gives 2, 1 and 0 as the index goes from 0 to 2, and at 0 the button
  // closes instead of moving on. For an empty list the maximum turns -1 into 0, and no payout is
  // drawn.
  const spinsRemaining = Math.max(0, payoutsToSpin.length - index - 1);
  // The index as key mounts a fresh Payout for each spin. Without it, two equal payouts in a row
  // would leave the text's effect unchanged, and the second would not roll.
  return (
    <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingVertical={5}>
      <Layout align="center">
        <TransparentVideo height={160} loop={false} source={Success} width={160} />
      </Layout>
      <Layout gap={3}>
        <Text accessibilityRole="header" textAlign="center" type="heading3">
          {t('referralsDynamicPlanEarnedPanel.title')}
        </Text>
        {payout && <Payout key={index} payout={payout} />}
        <Text textAlign="center" tone="neutral">
          {t(`referralsDynamicPlanEarnedPanel.body.${type}`)}
        </Text>
      </Layout>
      <ReferralsDynamicPlanEarnedButton
        onNext={() => (spinsRemaining > 0 ? setIndex(index + 1) : onClose())}
        referrerPlan={referrerPlan}
        spinsRemaining={spinsRemaining}
        type={type}
      />
    </Layout>
  );
}
