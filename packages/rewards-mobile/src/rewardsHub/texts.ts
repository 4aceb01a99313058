/*
 * Defines the hub's English texts by key and makes from them the `useTranslation` hook that the
 * hub's components read them with.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A key that ends in `.pro` is a second wording of the key without it. `{{rate}}` is a
 * placeholder, so a caller of `rewardsHub.bixobacks.title` has to pass a `rate`.
 */
export const { useTranslation } = defineTexts({
  'rewardsHub.bixobacks.body': 'Pay friends and shops with our pay app. It comes back as crypto.',
  'rewardsHub.bixobacks.button': 'Open the pay app',
  'rewardsHub.bixobacks.title': 'Get {{rate}} back when you pay',
  'rewardsHub.genericError.body': 'Your rewards are safe. Please try again in a moment.',
  'rewardsHub.genericError.button': 'Close',
  'rewardsHub.genericError.retry': 'Try again',
  'rewardsHub.genericError.title': 'We couldn’t load your rewards',
  'rewardsHub.offersEmpty.body': 'The next ones will show up here.',
  'rewardsHub.offersEmpty.title': 'No new rewards right now',
  'rewardsHub.sections.competitions': 'Competitions',
  'rewardsHub.sections.completed': 'Completed',
  'rewardsHub.sections.offers': 'Rewards for you',
  'rewardsHub.sections.offers.pro': 'Offers',
  'rewardsHub.sections.referrals': 'Invite friends',
  'rewardsHub.sections.specialEvents': 'Special events',
  'rewardsHub.title': 'Rewards',
  'rewardsHub.title.pro': 'Rewards',
});
