/*
 * Defines the shared components' default texts and exports the `useTranslation` hook that looks
 * them up by key.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const { useTranslation } = defineTexts({
  'genericErrorScreen.body': 'Something went wrong on our side. Please try again in a moment.',
  'genericErrorScreen.button': 'Close',
  'genericErrorScreen.title': 'We couldn’t load this',
  'rewardsHub.sections.seeAll': 'See all',
});
