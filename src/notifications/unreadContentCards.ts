import { droplet$, flow$ } from '@frontend/app-core';
import {
  type ContentCard,
  contentCardsQueryFn,
  isNotificationCard,
  QUERY_CONTENT_CARDS,
} from '@frontend/notifications';
import { createAuthenticatedZwebQueryObservable } from '@frontend/trade-foundation';

export const contentCards$ = createAuthenticatedZwebQueryObservable<ContentCard[], ContentCard[]>(
  () => ({ queryKey: [QUERY_CONTENT_CARDS], queryFn: contentCardsQueryFn }),
);

// By card id, for this run of the app: the service's own marks come only with its next answer.
export const dismissedNotifications$ = droplet$<Record<string, boolean>>({});
export const viewedNotifications$ = droplet$<Record<string, boolean>>({});

export const hasAnyUnreadContentCard$ = flow$(() => {
  const viewed = viewedNotifications$.get();
  const dismissed = dismissedNotifications$.get();
  return (contentCards$.get() ?? []).some(
    (card) =>
      !(card.viewed || viewed[card.id] || card.dismissed || dismissed[card.id]) &&
      isNotificationCard(card),
  );
});
