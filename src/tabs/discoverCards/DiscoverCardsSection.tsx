import { Foundation } from '@frontend/design-system-core';
import { ErrorBoundary, Layout, SnapRow } from '@frontend/design-system-ui-kit-mobile';
import type { DiscoverCardEntry } from '@frontend/explore-content';
import { useSelector } from '@legendapp/state/react';
import { type ReactNode, useEffect, useMemo } from 'react';
import { CardSlot } from './CardSlot';
import { DefaultDiscoverabilityCardWidth, useSnoozeDiscoverCards } from './card';
import { DiscoverabilityCardSkeleton } from './card/DiscoverabilityCardSkeleton';
import { readSimpleCard, SIMPLE_CARD_REVISION } from './cards/CmsSimpleCard';
import { isCustomCardType } from './cardTypes';
import { allCardsEmpty$, setCardEmpty, setCarouselDisabled, setCmsCardTypes } from './emptiness';
import { getEntryId, renderCardByType } from './renderCardByType';
import { getCardEntries, useGetDiscoverabilityCards } from './useGetDiscoverabilityCards';

const HIDDEN = { display: 'none' } as const;

const Row = ({ isHidden, children }: { isHidden?: boolean; children: ReactNode }) => (
  <Layout spacingTop={6} style={isHidden && HIDDEN} testID="DiscoverCards">
    <SnapRow
      gap={Foundation.spacing[3]}
      itemWidth={DefaultDiscoverabilityCardWidth}
      paddingHorizontal={Foundation.spacing[5]}
    >
      {children}
    </SnapRow>
  </Layout>
);

function useHasSimpleCard(entries: readonly DiscoverCardEntry[]): boolean {
  const cards = useMemo(
    () =>
      entries
        .filter((entry) => entry.type === 'simpleCard' && readSimpleCard(entry))
        .map((entry) => ({ cardKey: getEntryId(entry), revision: SIMPLE_CARD_REVISION })),
    [entries],
  );
  return useSnoozeDiscoverCards(cards).some(({ hidden }) => !hidden);
}

function DiscoverCardsCarousel({ entries }: { entries: readonly DiscoverCardEntry[] }) {
  useEffect(() => setCmsCardTypes(entries.map(({ type }) => type)), [entries]);
  const areCustomCardsEmpty = useSelector(allCardsEmpty$);
  const hasSimpleCard = useHasSimpleCard(entries);
  return (
    // Hidden and not removed: the rules go on running, and may yet find something to show.
    <Row isHidden={areCustomCardsEmpty && !hasSimpleCard}>
      {entries.map((item) => (
        <ErrorBoundary
          fallback={null}
          key={getEntryId(item)}
          name={`Discover card ${item.type}`}
          onError={() => isCustomCardType(item.type) && setCardEmpty(item.type, true)}
        >
          {renderCardByType({ item })}
        </ErrorBoundary>
      ))}
    </Row>
  );
}

/** The content service chooses the candidates and their order; each card decides whether it shows. */
export function DiscoverCardsSection({ isLoading: isHostLoading = false }) {
  const { data, isLoading } = useGetDiscoverabilityCards();
  const entries = useMemo(() => getCardEntries(data), [data]);
  const hasNothing = !isLoading && entries.length === 0;
  useEffect(() => setCarouselDisabled(hasNothing), [hasNothing]);

  if (isHostLoading || isLoading) {
    return (
      <Row>
        {['first', 'second'].map((key) => (
          <CardSlot key={key}>
            <DiscoverabilityCardSkeleton />
          </CardSlot>
        ))}
      </Row>
    );
  }
  return hasNothing ? null : <DiscoverCardsCarousel entries={entries} />;
}
