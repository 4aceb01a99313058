import { droplet$, flow$ } from '@frontend/app-core';
import {
  type ContentCard,
  contentCardsQueryFn,
  QUERY_CONTENT_CARDS,
} from '@frontend/notifications';
import { createAuthenticatedZwebQueryObservable } from '@frontend/trade-foundation';

const PLATFORMS = ['all', 'all_exchange', 'both', 'consumer'];
const DEVICES = ['both', 'mobile'];

export const contentCards$ = createAuthenticatedZwebQueryObservable<ContentCard[], ContentCard[]>(
  () => ({ queryKey: [QUERY_CONTENT_CARDS], queryFn: contentCardsQueryFn }),
);

// By card id, for this run of the app: the service's own marks come only with its next answer.
export const dismissedNotifications$ = droplet$<Record<string, boolean>>({});
export const viewedNotifications$ = droplet$<Record<string, boolean>>({});

const isForThisInbox = ({ extras: { platform = '', device = '', location } = {} }: ContentCard) =>
  PLATFORMS.includes(platform) && DEVICES.includes(device) && location === 'notification';

export const hasAnyUnreadContentCard$ = flow$(() => {
  const viewed = viewedNotifications$.get();
  const dismissed = dismissedNotifications$.get();
  return (contentCards$.get() ?? []).some(
    (card) =>
      !(card.viewed || viewed[card.id] || card.dismissed || dismissed[card.id]) &&
      isForThisInbox(card),
  );
});
