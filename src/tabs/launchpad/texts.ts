/*
 * Defines the launchpad's English texts and the hook that reads them.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Each step has two labels here, one under EXPLORER while it is open and one ending in COMPLETED.
 * LOOKS in `useLaunchpadProgress.ts` refers to them by key, so rename both together.
 */
export const { useTranslation } = defineTexts({
  'LAUNCHPAD.CHECKLIST.ADD_WATCHLIST_ITEMS_COMPLETED': 'Watchlist built',
  'LAUNCHPAD.CHECKLIST.DEPOSIT_COMPLETED': 'First deposit made',
  'LAUNCHPAD.CHECKLIST.ENABLE_EARN_COMPLETED': 'Auto Earn is on',
  'LAUNCHPAD.CHECKLIST.ENABLE_NOTIFICATIONS_COMPLETED': 'Notifications are on',
  'LAUNCHPAD.CHECKLIST.PROGRESS': '{{done}} of {{total}} done',
  'LAUNCHPAD.CHECKLIST.TITLE': 'Get started',
  'LAUNCHPAD.EXPLORER.STEPS.DEPOSIT': 'Make a deposit',
  'LAUNCHPAD.EXPLORER.STEPS.EARN': 'Turn on Auto Earn',
  'LAUNCHPAD.EXPLORER.STEPS.NOTIFICATIONS': 'Turn on notifications',
  'LAUNCHPAD.EXPLORER.STEPS.WATCHLIST': 'Build a watchlist',
});
