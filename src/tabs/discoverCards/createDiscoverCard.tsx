import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { memo, type ReactNode } from 'react';
import { queryClient } from '../../base/queryClient';
import { isAnswerMissing } from '../../base/recoverFailedQueries';
import { CardSlot } from './CardSlot';
import { DiscoverabilityCardWrapper, type DiscoverCardResult } from './card';
import type { CustomCardType } from './cardTypes';
import { useSetCardEmpty } from './emptiness';

/** A custom card: it runs its rule, reports the outcome, and draws the card that the rule chose. */
export const createDiscoverCard = <Card extends { key: string }, Props extends object>(
  type: CustomCardType,
  useRule: () => DiscoverCardResult<Card>,
  renderCard: (card: Card, props: Props) => ReactNode,
) => {
  const wasEmpty$ = defineLastAnswer(`discover_card_empty_${type}`, [true, false]);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each type, at the top of a file
  return memo(function DiscoverCard(props: Props) {
    'use no memo'; // The compiler takes a hook that arrives as an argument for a changing one.
    const result = useRule();
    useSetCardEmpty(type, result);
    // Its placeholder would push the other cards aside, and mostly for nothing.
    const isEmpty = result === 'EMPTY';
    // An outage empties cards too, which says nothing of the next start.
    const isKnown = result !== 'LOADING' && !(isEmpty && isAnswerMissing(queryClient));
    const wasEmpty = useLastAnswer(wasEmpty$, isKnown ? isEmpty : undefined);
    if (isEmpty || wasEmpty) return null;
    return (
      <CardSlot>
        <DiscoverabilityCardWrapper cardResult={result}>
          {(card) => renderCard(card, props)}
        </DiscoverabilityCardWrapper>
      </CardSlot>
    );
  });
};
