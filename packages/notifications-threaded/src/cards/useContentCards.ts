/*
 * Combines the fetched content cards with the ids dismissed on this screen, so that a dismissed
 * card goes at once, without a refetch.
 */
import {
  contentCardsQueryFn,
  isNotificationCard,
  QUERY_CONTENT_CARDS,
} from '@frontend/notifications';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

export function useContentCards() {
  const query = useQuery({ queryKey: [QUERY_CONTENT_CARDS], queryFn: contentCardsQueryFn });
  const [dismissedIds, setDismissedIds] = useState<ReadonlySet<string>>(new Set());
  return {
    notDismissedContentCards: (query.data ?? []).filter(
      (card) => isNotificationCard(card) && !card.dismissed && !dismissedIds.has(card.id),
    ),
    refetch: () => void query.refetch(),
    isLoading: query.isLoading,
    isError: query.isError,
    // React needs a new set to see a change; the updater form keeps quick dismissals from
    // overwriting each other.
    dismissCard: (id: string) => setDismissedIds((ids) => new Set(ids).add(id)),
  };
}

export type ContentCardFeed = ReturnType<typeof useContentCards>;
