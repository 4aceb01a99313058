/*
 * Reads upcoming IPOs and the customer's pre-orders from the backend and cancels pre-orders. Two
 * services with the same methods differ only in the asset class they send, and `useIposService`
 * picks one by the customer's configuration. The backend's snake_case records are turned into the
 * app's own types here, so screens don't depend on the wire format. Query options come without
 * keys; callers add them from `ipoKeys` with the service's asset class.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  cancelIpoOrder,
  type IpoOrder,
  listIpoOrders,
  listUpcomingIpos,
  selectResult,
  type UpcomingIpoRecord,
} from '@frontend/zweb-internal-handlers';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../../markets';

export interface UpcomingIpo {
  id: string;
  /** Of the shares. */
  symbol: string;
  assetClass: string;
  /** Of the company. */
  name: string;
  /** In US dollars per share. */
  priceRange: { min: string; max: string };
  /**
   * Can be missing, unlike the price range.
   */
  finalPrice?: string;
  /** The expected day of the listing, in ISO 8601. */
  anticipatedDate: string;
  prospectusUrl: string;
  aboutDescription: string;
  /**
   * The backend's own word, passed on unchecked.
   */
  status: string;
}

export interface IpoPreOrder {
  id: string;
  ipoId: string;
  /** The symbol of the shares. */
  asset: string;
  assetClass: string;
  name: string;
  status: string;
  quoteAmount: string;
  quoteCurrency: string;
  /** ISO 8601. */
  createdAt: string;
}

/**
 * Both ids are needed, because the cancel request has them both in its path.
 */
export interface IpoPreOrderReference {
  ipoId: string;
  orderId: string;
}

/**
 * The asset class is part of each key, so the two services never share a cache entry. Invalidating
 * `['ipos', assetClass]` reaches all three kinds, but invalidating `preOrders` leaves a single
 * `preOrder` alone, as the third parts differ.
 */
export const ipoKeys = {
  list: (assetClass: string) => ['ipos', assetClass, 'list'],
  preOrders: (assetClass: string) => ['ipos', assetClass, 'user-preorders'],
  preOrder: (assetClass: string, ipoId: string) => ['ipos', assetClass, 'user-preorder', ipoId],
};

const toUpcomingIpo = (ipo: UpcomingIpoRecord): UpcomingIpo => ({
  id: ipo.id,
  symbol: ipo.symbol,
  assetClass: ipo.asset_class,
  name: ipo.name,
  priceRange: ipo.price_range,
  finalPrice: ipo.final_price,
  anticipatedDate: ipo.anticipated_date,
  prospectusUrl: ipo.prospectus_url,
  aboutDescription: ipo.about_description,
  status: ipo.status,
});

const toPreOrder = (order: IpoOrder): IpoPreOrder => ({
  id: order.id,
  ipoId: order.ipo_id,
  asset: order.symbol,
  assetClass: order.asset_class,
  name: order.name,
  status: order.status,
  quoteAmount: order.quote_amount,
  quoteCurrency: order.quote_currency,
  createdAt: order.created_at,
});

const createIposService = (assetClass: 'equity' | 'tokenized_asset') => ({
  assetClass,
  listUpcomingIposQueryOptions: () => ({
    // Converts before caching, so the cache holds `UpcomingIpo` objects.
    queryFn: async () =>
      selectResult(await listUpcomingIpos({ query: { asset_class: assetClass } })).map(
        toUpcomingIpo,
      ),
  }),
  // Here the cache holds the backend's records and `select` converts them on reading. A caller
  // that sets its own `select` must call this one inside it.
  getUserIpoPreOrdersQueryOptions: () => ({
    queryFn: async () => selectResult(await listIpoOrders({ query: { asset_class: assetClass } })),
    select: (orders: readonly IpoOrder[]) => orders.map(toPreOrder),
  }),
  // Answers with the order as the backend returns it after the request, in the same shape as the
  // list. It doesn't touch the query cache.
  cancelIpoPreOrder: async ({ ipoId, orderId }: IpoPreOrderReference) =>
    toPreOrder(selectResult(await cancelIpoOrder({ path: { ipoId, orderId } }))),
});

export const equitiesIposService = createIposService('equity');
export const holdexIposService = createIposService('tokenized_asset');

export function useIsIposEnabled() {
  // All three hooks run before their results are combined, since `||` and `&&` would otherwise
  // skip some of them.
  const isOffered = useBooleanFlag('ipos');
  const hasEquities = useIsEquitiesEnabled().enabled;
  const hasTokenizedAssets = useTokenizedAssetsConfig().enabled;
  // The flag alone isn't enough: with neither equities nor tokenized assets enabled, this is
  // false.
  return { enabled: isOffered && (hasEquities || hasTokenizedAssets) };
}

export function useIposService() {
  // Tokenized assets win when both classes are enabled; equities are the fallback, even when they
  // are disabled too, so callers must heed `isIposEnabled`.
  const service = useTokenizedAssetsConfig().enabled ? holdexIposService : equitiesIposService;
  return { service, isIposEnabled: useIsIposEnabled().enabled };
}
