/**
 * English pill text; rewardsMobileLanguages has no loader entry for English.
 */
export default {
  'rewardsHub.pill.text': 'Rewards',
};
