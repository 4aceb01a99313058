import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

const TYPE = 'Discoverability Card';

/** What analytics call a card: "recurring-buy" is "Recurring Buy". */
export const getDiscoverabilityCardTitle = (cardKey: string): string =>
  cardKey
    .split('-')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

export const trackDiscoverabilityCardSnooze = (title: string) =>
  trackingPlan.discoverabilityCardSnoozed({ title });

export const trackDiscoverabilityCardDisplay = (title: string, displayedIn: string) =>
  trackingPlan.messageComponentDisplayed({ type: TYPE, context: 'Discover', title, displayedIn });

/** Gives the function that reports a press on the card. */
export const useDiscoverabilityCardTracking = (title: string) => () =>
  trackingPlan.discoverabilityCardClicked({ title });
