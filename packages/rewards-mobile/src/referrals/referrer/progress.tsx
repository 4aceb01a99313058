/*
 * Works out the current and the end amount of a referral progress bar, and draws such a bar in
 * colours chosen by app flavour.
 */
import {
  getFoundationalComponent,
  readColor,
  useCoreColors,
  useTheme,
} from '@frontend/design-system-core';
import { ProgressBar } from '@frontend/design-system-ui-kit-mobile';
import { getRewardAmount, type PlanRewardAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { Decimal } from 'decimal.js';
import type { ComponentProps } from 'react';
import { pickByFlavour } from '../../utils/pickByFlavour';

/** Nobody knows what will be drawn, so there the end is what was won and what is left. */
export function getReferralsProgressBarValues({
  referrerPlan: { summarizedPlansReward, hasRandomizedRewardAmount, remainingReward },
}: {
  referrerPlan: Pick<
    ReferrerPlan,
    'summarizedPlansReward' | 'hasRandomizedRewardAmount' | 'remainingReward'
  >;
}): { current: PlanRewardAmount; max: PlanRewardAmount } {
  const { current, max } = summarizedPlansReward;
  if (!hasRandomizedRewardAmount) return { current, max };
  // With 10 won and 15 remaining the end becomes 25. Decimal adds in base ten, so 0.1 and 0.2 give
  // 0.3 and not a long binary fraction.
  const amount = Decimal.add(current.amount, getRewardAmount(remainingReward).amount).toNumber();
  // The other fields come from current, so the two results differ in amount alone.
  return { current, max: { ...current, amount } };
}

const Bar = getFoundationalComponent(ProgressBar);
type BarProps = ComponentProps<typeof Bar>;

export function ReferralsProgressBar(
  props: Omit<BarProps, 'color' | 'backgroundColor'> & Partial<BarProps>,
) {
  const theme = useTheme();
  const grey = useCoreColors().grey[400];
  const brand = readColor('TYPE&ICONS', theme, 'brand');
  const colors = pickByFlavour({
    consumer: { backgroundColor: grey, color: brand },
    pro: { backgroundColor: brand, color: brand },
    pay: { backgroundColor: grey, color: readColor('TYPE&ICONS', theme, 'primary') },
  });
  // The caller's props are spread last, so a colour passed in replaces the one of the flavour.
  return <Bar {...colors} {...props} />;
}
