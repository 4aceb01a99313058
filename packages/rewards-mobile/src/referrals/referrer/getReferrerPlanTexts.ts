/*
 * Chooses the translated headline and sentence for a plan with a chain of early returns, in which
 * the first branch that fits decides and the ordinary reward is the fallback.
 */
import { paysAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { pickByFlavour } from '../../utils/pickByFlavour';
import type { ReferrerTextVariables } from '../data';
import type { t as translate } from '../texts';

/** What a referrer’s plan promises, in a headline and a sentence. */
export function getReferrerPlanTexts({
  t,
  referrerPlan: { type, rewardPerUser, hasRandomizedRewardAmount, hasMultipleRewards },
  variables,
}: {
  t: typeof translate;
  referrerPlan: Pick<
    ReferrerPlan,
    'type' | 'rewardPerUser' | 'hasRandomizedRewardAmount' | 'hasMultipleRewards'
  >;
  variables: ReferrerTextVariables;
}): { title: string; body: string } {
  const { rewardPerUserAmount = '', percentage, duration } = variables;
  // Both values go into the texts, so a plan lacking either falls through to the branches below.
  if (type === 'revshare' && percentage && duration) {
    return {
      title: t('referrer.revShare.header.title', { percentage }),
      body: t('referrer.revShare.header.subtitle', { duration }),
    };
  }
  if (hasRandomizedRewardAmount) {
    return {
      title: t('referrer.dynamicRewards.header.title', { rewardPerUserAmount }),
      body: t('referrer.dynamicRewards.header.body'),
    };
  }
  // On Pro with several rewards the body key becomes referrer.revamp.header.bodyMilestones.pro,
  // while the title takes the kind but no suffix.
  const suffix = pickByFlavour({ consumer: '', pro: '.pro', pay: '.pay' } as const);
  const kind = hasMultipleRewards ? 'Milestones' : '';
  return {
    title: paysAmount(rewardPerUser)
      ? t(`referrer.revamp.header.title${kind}`, { rewardPerUserAmount })
      : t('referrer.revamp.header.title.plain'),
    body: t(`referrer.revamp.header.body${kind}${suffix}`),
  };
}
