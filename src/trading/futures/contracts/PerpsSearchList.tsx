/*
 * Lists the futures instruments that match a search term, and hands a pressed row to the
 * prediction flow with its instrument. Instruments come from the websocket store, and asset names
 * from `useAssets`. An empty result can mean three things, which are kept apart here: still
 * loading, failed to load, or nothing matches the term.
 */
import { fromObservableStore$, useTap } from '@frontend/app-core';
import { FailureMessage, matchesSearchTerm } from '@frontend/design-system-ui-kit-mobile';
import { useAssets } from '@frontend/formatting-core';
import { type FuturesInstrument, instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import type { ReactElement } from 'react';
import { useAreFuturesListsMissing } from '../../../markets/futures';
import { NoResultsInAnyTabHeader, SearchList } from '../../../markets/search';

import { loadFuturesLists } from '../instruments/loadFuturesInstruments';
import { usePredictNavigationHandler } from '../orders/prerequisites';
import { PerpsListItem } from '../PerpsListItem';

const instruments$ = fromObservableStore$(instrumentsStore$.instruments);

interface PerpsSearchListProps {
  searchTerm: string;
  header?: ReactElement;
}

export function PerpsSearchList({ searchTerm, header }: PerpsSearchListProps) {
  const predict = usePredictNavigationHandler();
  const instruments = useTap(instruments$);
  const areListsMissing = useAreFuturesListsMissing();
  // Taken from the unfiltered list. With 50 instruments and a term that fits none, this is false,
  // so the customer sees the notice for no results and not the failure with its retry. With no
  // instruments, the list counts as loading until `areListsMissing` turns true.
  const hasNone = instruments.length === 0;
  const { assets } = useAssets();
  // By what the rows show.
  const isFound = ({ base }: FuturesInstrument) =>
    [base, assets[base]?.name ?? ''].some((text) => matchesSearchTerm(text, searchTerm));
  return (
    <SearchList
      data={instruments.filter(isFound)}
      emptyComponent={
        hasNone ? (
          <FailureMessage onRetry={() => void loadFuturesLists()} size="screen" />
        ) : (
          <NoResultsInAnyTabHeader searchTerm={searchTerm} />
        )
      }
      getItemType={() => 'perps-item'}
      header={header}
      isLoading={hasNone && !areListsMissing}
      keyExtractor={({ symbol }) => symbol}
      renderItem={({ item: instrument }) => (
        <PerpsListItem
          asset={instrument.base}
          onPress={(assetName) =>
            predict({ assetName, instrument, instrumentSymbol: instrument.symbol })
          }
          variant="on-background"
        />
      )}
      searchKey={searchTerm}
    />
  );
}
