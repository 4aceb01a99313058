import {
  type DiscoverCardEntry,
  type DiscoverCardsDocument,
  useGetDiscoverCards,
} from '@frontend/explore-content';
import { useVisibleEffect } from '@frontend/hooks';
import { useConsumerContent } from '../content';

export function useGetDiscoverabilityCards({ enabled = true } = {}) {
  const query = useGetDiscoverCards({ ...useConsumerContent(), enabled });
  const { isStale, refetch } = query;
  useVisibleEffect(() => {
    // A fetch that is under way, such as the first, is joined and not repeated.
    if (isStale) void refetch({ cancelRefetch: false });
  }, [isStale, refetch]);
  return query;
}

/** Editors write these, so an entry without a type is passed over. */
export function getCardEntries(
  documents: readonly DiscoverCardsDocument[] | undefined,
): DiscoverCardEntry[] {
  const cards = documents?.find((document) => document?._type === 'discoverCards')?.cards;
  return Array.isArray(cards) ? cards.filter((entry) => typeof entry?.type === 'string') : [];
}
