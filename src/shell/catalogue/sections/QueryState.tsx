/*
 * Steps through the states of a query, from waiting to failed, using hand-made query objects
 * instead of real requests.
 */
import { FundAccount } from '@frontend/design-system-mobile-illustrations';
import {
  type QueryLike,
  QueryState,
  type QueryStateProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Base for the other examples, which copy it and override what makes them different. Undefined
 * data means not loaded yet, unlike an empty array, which means loaded with no results.
 */
const waiting: QueryLike<string[]> = { data: undefined, isError: false, refetch: () => undefined };
const empty = { title: 'No orders yet', body: 'Your orders will show here.' };

/**
 * Keys serve as titles and as the name passed to QueryState.
 */
const EXAMPLES: Record<string, Pick<QueryStateProps<string[]>, 'empty' | 'query' | 'size'>> = {
  Waiting: { query: waiting },
  Loaded: { query: { ...waiting, data: ['Bitcoin', 'Ether'] } },
  'Empty section': { query: { ...waiting, data: [] }, empty },
  'Failed section': { query: { ...waiting, isError: true } },
  Offline: { query: { ...waiting, isPaused: true } },
  'Empty screen': {
    query: { ...waiting, data: [] },
    size: 'screen',
    empty: { ...empty, illustration: FundAccount },
  },
  'Failed screen': { query: { ...waiting, isError: true }, size: 'screen' },
};

export default function QueryStateSection() {
  // The child function turns loaded data into text; the "Loaded" entry gives "Bitcoin, Ether".
  return Object.entries(EXAMPLES).map(([title, props]) => (
    <Example key={title} title={title}>
      <QueryState {...props} name={title}>
        {(names) => <Text>{names.join(', ')}</Text>}
      </QueryState>
    </Example>
  ));
}
