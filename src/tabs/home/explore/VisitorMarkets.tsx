/*
 * Renders the explore section for a visitor as plain children instead of a list, taking items,
 * keys and renderer from the shared section hook, and puts the discover cards below.
 */
import { ErrorBoundary, Layout } from '@frontend/design-system-ui-kit-mobile';
import { Fragment } from 'react';
import { DiscoverCardsSection } from '../../discoverCards';
import { useExploreSection } from './useExploreSection';

/** A dozen items at most, so they need no list that recycles. */
function Markets() {
  const section = useExploreSection();
  return (
    <Layout testID="VisitorMarkets">
      {section.items.map((item, index) => (
        <Fragment key={section.keyExtractor(item, index)}>
          {section.renderItem({ item, index })}
        </Fragment>
      ))}
    </Layout>
  );
}

/**
 * Each part has its own boundary, so an error while rendering the markets leaves the cards
 * standing, and the other way round.
 */
export const VisitorMarkets = () => (
  <>
    <ErrorBoundary fallback={null} name="Visitor's markets">
      <Markets />
    </ErrorBoundary>
    <ErrorBoundary fallback={null} name="Visitor's cards">
      <DiscoverCardsSection />
    </ErrorBoundary>
  </>
);
