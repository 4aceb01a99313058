import type { ReactNode } from 'react';
import { DiscoverabilityCardSkeleton } from './DiscoverabilityCardSkeleton';

/** What a card's rule says: nothing to show, not known yet, or the card with what it needs. */
export type DiscoverCardResult<Card extends { key: string } = { key: string; data?: object }> =
  'EMPTY' | 'LOADING' | Card;

export function DiscoverabilityCardWrapper<Card extends { key: string }>({
  cardResult,
  children,
}: {
  cardResult: DiscoverCardResult<Card>;
  children: (card: Card) => ReactNode;
}) {
  if (cardResult === 'EMPTY') return null;
  return cardResult === 'LOADING' ? <DiscoverabilityCardSkeleton /> : children(cardResult);
}
