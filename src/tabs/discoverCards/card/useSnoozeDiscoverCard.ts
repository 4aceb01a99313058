/*
 * Tells whether cards are snoozed and lets the customer snooze one. The end of each snooze lives
 * in the Redux preferences under the card's key and revision, and a card is hidden while the
 * current time is before that end. One hook serves a single card and can write; the other only
 * reads, for a whole list at once.
 */
import { useNow } from '@frontend/hooks';
import { addMonths } from 'date-fns/addMonths';
import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  discoverCardKey,
  discoverCardsVisibilitySelector,
  getCardHiddenUntilSelector,
  hideDiscoverCard,
} from '../../../base/preferences';
import { getDiscoverabilityCardTitle, trackDiscoverabilityCardSnooze } from './tracking';

const isSnoozed = (hiddenUntil: number | undefined, now: number) =>
  hiddenUntil !== undefined && now < hiddenUntil;

/** A customer who closes a card for the second time is left alone for longer. */
export const getSnoozeEnd = (now: number, earlierEnd: number | undefined): number =>
  addMonths(now, earlierEnd === undefined ? 1 : 6).getTime();

/** A higher revision is a new card, which nobody has snoozed yet. */
export function useSnoozeDiscoverCard(cardKey: string, revision: number, trackingTitle?: string) {
  const dispatch = useDispatch();
  const hiddenUntil = useSelector(getCardHiddenUntilSelector({ cardKey, revision }));
  const isHidden = isSnoozed(hiddenUntil, useNow('day'));

  function snoozeCard() {
    trackDiscoverabilityCardSnooze(trackingTitle ?? getDiscoverabilityCardTitle(cardKey));
    // The stored end is passed on even when it has passed, because it shows that the card was
    // closed before. A first close on 15 January hides the card until 15 February; closing it
    // again on 1 March hides it until 1 September.
    dispatch(hideDiscoverCard(cardKey, revision, getSnoozeEnd(Date.now(), hiddenUntil)));
  }
  return { snoozeCard, isHidden };
}

/**
 * Returns one result per card in the order given. The caller should keep `cards` the same array
 * between renders, or the memo is recomputed each time.
 */
export function useSnoozeDiscoverCards(cards: readonly { cardKey: string; revision: number }[]) {
  const visibility = useSelector(discoverCardsVisibilitySelector);
  const today = useNow('day');
  return useMemo(
    () =>
      cards.map((card) => ({
        cardKey: card.cardKey,
        hidden: isSnoozed(visibility[discoverCardKey(card)]?.hiddenUntil, today),
      })),
    [cards, visibility, today],
  );
}
