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
  const askedAt = new WeakMap<Query, number>();
  client.getQueryCache().subscribe((event) => {
    if (event.type !== 'updated' || !matchQuery(BALANCES, event.query)) return;
    const { query, action } = event;
    if (action.type === 'fetch') askedAt.set(query, Date.now());
    const balances = action.type === 'success' ? readBalances(query) : undefined;
    const former = known.get(query);
    if (balances === undefined || balances === former) return;
    known.set(query, balances);
    if (former === undefined) return;
    // Who knew of the change, such as the socket, has had others read anew together with the balances.
    const since = askedAt.get(query) ?? 0;
    const predicate = (other: Query) =>
      !matchQuery(BALANCES, other) && other.state.dataUpdatedAt <= since;
    for (const filters of CHANGED_BY_TRADES)
      void client.invalidateQueries({ ...filters, predicate }, { cancelRefetch: false });
  });
}
