import type { getPortfolioDetail } from '@frontend/zweb-internal-handlers';
import { matchQuery, type Query, type QueryClient } from '@tanstack/react-query';

/**
 * What depends on what a customer has traded, by the beginning of its route: the history, the first steps
 * on Home, what a member may still trade without fees, rewards, points and rankings. Routes and not the
 * operations' own keys, which would be part of the start.
 */
const CHANGED_BY_TRADES = [
  'account/balance',
  'glint',
  'loyalty',
  'portfolio',
  'preferences',
  'referrals',
  'rewards',
  'scheduled-actions',
  'subscriptions',
  'trades/orders',
  'trades/ptl/fee-discounts',
  'userBundles',
].map((route) => ({ queryKey: ['GET', ...route.split('/')] }));

const BALANCES = { queryKey: ['GET', 'portfolio', 'detail'] };

type Detail = Awaited<ReturnType<typeof getPortfolioDetail>>;

/** Without prices, which always move. The backend may tell the assets in any order. */
const readBalances = ({ state }: Query): string | undefined =>
  (state.data as Detail | undefined)?.data?.result?.assets
    .map((held) => `${held.class}/${held.asset} ${Number(held.cash_balance)}`)
    .sort()
    .join();

/**
 * A trade may be placed by any screen, by an assistant, by the backend once a price is reached, or on
 * another phone. All of them change the balances, which are read again after each own order and all the
 * time while they are shown. So those tell, and whoever places an order names only what its own flow needs.
 */
export function rereadAfterTrades(client: QueryClient): void {
  const known = new WeakMap<Query, string>();
  const cache = client.getQueryCache();
  /** In their order, and only of what is read again at once. */
  const invalidations = new WeakMap<Query, number>();
  let count = 0;
  cache.subscribe((event) => {
    if (event.type !== 'updated') return;
    const { query, action } = event;
    if (action.type === 'invalidate' && query.isActive()) invalidations.set(query, ++count);
    if (action.type === 'error') invalidations.delete(query);
    if (action.type !== 'success' || !matchQuery(BALANCES, query)) return;
    const invalidated = invalidations.get(query) ?? Number.POSITIVE_INFINITY;
    invalidations.delete(query);
    const balances = readBalances(query);
    const former = known.get(query);
    if (balances === undefined || balances === former) return;
    known.set(query, balances);
    if (former === undefined) return;
    // Who knew of the change, such as the socket, has had these read anew together with the balances.
    const isNew = new Set(
      cache.getAll().filter((other) => (invalidations.get(other) ?? 0) > invalidated),
    );
    const predicate = (other: Query) => !matchQuery(BALANCES, other) && !isNew.has(other);
    for (const filters of CHANGED_BY_TRADES)
      void client.invalidateQueries({ ...filters, predicate });
  });
}
