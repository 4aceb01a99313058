import { fromObservableStore$, useTap } from '@frontend/app-core';
import { instrumentsStore$ } from '@frontend/monorepo-websocket-legacy';
import { PerpsListItem } from '../../futures/PerpsListItem';
import { useOptionalRoute } from '../../navigation';
import { NoResultsInAnyTabHeader } from '../components/emptyHeaders';
import { SearchList } from '../components/SearchList';

const instruments$ = fromObservableStore$(instrumentsStore$.instruments);

export function PerpsSearchList({ searchTerm }: { searchTerm: string }) {
  const openPosition = useOptionalRoute('FuturesPositionSheet');
  const instruments = useTap(instruments$);
  const term = searchTerm.toLowerCase();
  return (
    <SearchList
      data={instruments.filter(({ base }) => base.toLowerCase().includes(term))}
      emptyComponent={<NoResultsInAnyTabHeader searchTerm={searchTerm} />}
      getItemType={() => 'perps-item'}
      isLoading={instruments.length === 0}
      keyExtractor={({ symbol }) => symbol}
      renderItem={({ item: { base, symbol } }) => (
        <PerpsListItem
          asset={base}
          onPress={() => openPosition?.({ ticker: symbol })}
          variant="on-background"
        />
      )}
      searchKey={searchTerm}
    />
  );
}
