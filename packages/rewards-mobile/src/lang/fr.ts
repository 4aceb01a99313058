/**
 * French text of the rewards hub pill, under its translation key.
 */
export default {
  'rewardsHub.pill.text': 'Récompenses',
};
