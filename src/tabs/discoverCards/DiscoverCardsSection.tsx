/*
 * Draws the row of discover cards on top of entries fetched from the content service. While the
 * host screen or the fetch is loading, two skeletons fill the row; after that the section renders
 * either nothing or the carousel. The carousel and the section report what they know to the
 * `emptiness` module, and the carousel reads `allCardsEmpty$` back to decide whether the row is
 * visible. One height object is made in the section and passed to whichever row is drawn, so the
 * skeletons and the cards are measured against the same maximum.
 */
import { Foundation } from '@frontend/design-system-core';
import { ErrorBoundary, Layout, SnapRow } from '@frontend/design-system-ui-kit-mobile';
import type { DiscoverCardEntry } from '@frontend/explore-content';
import { useObserved } from '@frontend/hooks';
import { defineStoredValue } from '@frontend/storage';
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { CardSlot } from './CardSlot';
import { DefaultDiscoverabilityCardWidth, useSnoozeDiscoverCards } from './card';
import { DiscoverabilityCardSkeleton } from './card/DiscoverabilityCardSkeleton';
import { readSimpleCard, SIMPLE_CARD_REVISION } from './cards/CmsSimpleCard';
import { type CustomCardType, isCustomCardType } from './cardTypes';
import { allCardsEmpty$, setCardEmpty, setCarouselDisabled, setCmsCardTypes } from './emptiness';
import { getEntryId, renderCardByType } from './renderCardByType';
import { getCardEntries, useGetDiscoverabilityCards } from './useGetDiscoverabilityCards';

const HIDDEN = { display: 'none' } as const;

const lastHeight$ = defineStoredValue('discover_cards_height', { default: 0, owner: 'customer' });

/** A card that comes late can take a line more, and would push down what stands below the row. */
function useSteadyHeight() {
  // Read once on mount, so a height stored during this visit doesn't move the row until the
  // section mounts again.
  const [minHeight] = useState(lastHeight$.get);
  const tallest = useRef(0);
  function keepHeight({ nativeEvent }: LayoutChangeEvent) {
    // Starting from 0 means that a row laid out with no height is never stored, while the first
    // real height replaces the one from the last visit, even when it is smaller.
    if (nativeEvent.layout.height <= tallest.current) return;
    tallest.current = nativeEvent.layout.height;
    lastHeight$.set(tallest.current);
  }
  return { minHeight, keepHeight };
}

interface RowProps {
  height: ReturnType<typeof useSteadyHeight>;
  isHidden?: boolean;
  children: ReactNode;
}

/**
 * The minimum height sits on the outer view and the measuring on the inner one. On a single view,
 * the remembered height would be measured again and could never shrink.
 */
const Row = ({ height: { minHeight, keepHeight }, isHidden, children }: RowProps) => (
  <View style={isHidden ? HIDDEN : { minHeight }} testID="DiscoverCards">
    <View onLayout={keepHeight}>
      <Layout spacingTop={6}>
        <SnapRow
          gap={Foundation.spacing[3]}
          itemWidth={DefaultDiscoverabilityCardWidth}
          paddingHorizontal={Foundation.spacing[5]}
        >
          {children}
        </SnapRow>
      </Layout>
    </View>
  </View>
);

/**
 * A simple card counts when its content can be read and it isn't snoozed. The memo keeps the
 * list's identity, on which the memo inside `useSnoozeDiscoverCards` depends.
 */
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

interface CarouselProps extends Pick<RowProps, 'height'> {
  entries: readonly DiscoverCardEntry[];
}

/**
 * A card that throws is replaced by nothing, and a custom one is also reported as empty.
 */
function DiscoverCardsCarousel({ entries, height }: CarouselProps) {
  useEffect(() => setCmsCardTypes(entries.map(({ type }) => type)), [entries]);
  const areCustomCardsEmpty = useObserved(allCardsEmpty$);
  const hasSimpleCard = useHasSimpleCard(entries);
  return (
    // Hidden and not removed: the rules go on running, and may yet find something to show.
    <Row height={height} isHidden={areCustomCardsEmpty && !hasSimpleCard}>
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

interface DiscoverCardsSectionProps {
  isLoading?: boolean;
  /** What the screen offers elsewhere already. */
  without?: readonly CustomCardType[];
}

/**
 * One shared array, because a fresh `[]` as the default would change `without` on each render,
 * recompute the entries and run the carousel's effect again.
 */
const NONE: readonly CustomCardType[] = [];

/** The content service chooses the candidates and their order; each card decides whether it shows. */
export function DiscoverCardsSection({
  isLoading: isHostLoading = false,
  without = NONE,
}: DiscoverCardsSectionProps) {
  const { data, isLoading } = useGetDiscoverabilityCards();
  const height = useSteadyHeight();
  const entries = useMemo(
    () => getCardEntries(data).filter(({ type }) => !without.some((each) => each === type)),
    [data, without],
  );
  // Stays false while the fetch runs, so that a list not yet loaded isn't reported as a disabled
  // carousel.
  const hasNothing = !isLoading && entries.length === 0;
  // Reported from here because the carousel isn't mounted when there are no entries.
  useEffect(() => setCarouselDisabled(hasNothing), [hasNothing]);

  if (isHostLoading || isLoading) {
    return (
      <Row height={height}>
        {['first', 'second'].map((key) => (
          <CardSlot key={key}>
            <DiscoverabilityCardSkeleton />
          </CardSlot>
        ))}
      </Row>
    );
  }
  return hasNothing ? null : <DiscoverCardsCarousel entries={entries} height={height} />;
}
