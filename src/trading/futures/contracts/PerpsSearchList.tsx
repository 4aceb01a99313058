import { fromObservableStore$, useTap } from '@frontend/app-core';
import { instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import type { ReactElement } from 'react';
import { NoResultsInAnyTabHeader, SearchList } from '../../../markets/search';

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
  const term = searchTerm.toLowerCase();
  return (
    <SearchList
      data={instruments.filter(({ base }) => base.toLowerCase().includes(term))}
      emptyComponent={<NoResultsInAnyTabHeader searchTerm={searchTerm} />}
      getItemType={() => 'perps-item'}
      header={header}
      isLoading={instruments.length === 0}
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
