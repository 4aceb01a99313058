/*
 * Defines the English texts for incentives in two sets, the labels of shared statuses and the
 * wording of the cards. Each set has its own `useTranslation`, and a key is looked up through the
 * hook of the set that holds it.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Exported whole, because incentiveStatus.ts derives its label type from it and
 * IncentiveStatusText uses its hook.
 */
export const incentiveStatusTexts = defineTexts({
  'rewardsHub.incentiveStatus.completed': 'Completed',
  'rewardsHub.incentiveStatus.enrolled': 'In progress',
  'rewardsHub.incentiveStatus.expired': 'Ended',
  'rewardsHub.incentiveStatus.ineligible': 'Not eligible',
  'rewardsHub.incentiveStatus.pendingPayout': 'Reward on its way',
  'rewardsHub.incentiveStatus.qualifiedForBonus': 'Qualified',
});

/**
 * Names in double braces must match what callers pass to `t`: with `reached` "$20" and `total`
 * "$50", the progress text reads "$20 of $50". The deposit match keys for 'rewardActive' and
 * 'waitingForPromotionEnd' are put together from the status at run time, so a search for the full
 * key won't find their use.
 */
export const { useTranslation } = defineTexts({
  'rewardsHub.incentives.card.active.bodyGeneric': 'See the details.',
  'rewardsHub.incentives.card.active.headingGeneric': 'Reward offer',
  'rewardsHub.incentives.card.active.loss_protection.in_progress.body':
    'If your first buy loses value by then, we pay the loss back.',
  'rewardsHub.incentives.card.active.loss_protection.in_progress.heading':
    'Up to {{amount}} of your buy is protected',
  'rewardsHub.incentives.card.active.loss_protection.not_started.body':
    'If it loses value within 30 days, we pay back up to {{amount}} of the loss.',
  'rewardsHub.incentives.card.active.loss_protection.not_started.heading.nocolor':
    'Buy for {{spendAmount}}, protected',
  'rewardsHub.incentives.card.active.trade_get.body': 'Trade for {{volume}} and get {{reward}}.',
  'rewardsHub.incentives.card.completed.loss_protection.heading': '{{amount}} protected',
  'rewardsHub.incentives.card.deposit_match.clawedBack': 'Taken back',
  'rewardsHub.incentives.card.deposit_match.rewardActive': 'Paid, on hold',
  'rewardsHub.incentives.card.deposit_match.waitingForPromotionEnd': 'Fully matched',
  'rewardsHub.incentives.card.details': 'See details',
  'rewardsHub.incentives.card.progress': '{{reached}} of {{total}}',
});
