import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const incentiveStatusTexts = defineTexts({
  'rewardsHub.incentiveStatus.completed': 'Completed',
  'rewardsHub.incentiveStatus.enrolled': 'In progress',
  'rewardsHub.incentiveStatus.expired': 'Ended',
  'rewardsHub.incentiveStatus.ineligible': 'Not eligible',
  'rewardsHub.incentiveStatus.pendingPayout': 'Reward on its way',
  'rewardsHub.incentiveStatus.qualifiedForBonus': 'Qualified',
});
