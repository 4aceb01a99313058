import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import {
  cancelIpoOrder,
  createIpoOrder,
  type IpoOrder,
  listIpoOrders,
  listUpcomingIpos,
  selectResult,
  type UpcomingIpoRecord,
} from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { useIsEquitiesEnabled, useTokenizedAssetsConfig } from '../../../markets/markets';
import { holdexPreOrderUpcomingIpo, readHoldexPreOrder } from './holdexPreOrders';
import type {
  IpoPreOrder,
  IpoPreOrderReference,
  IpoPreOrderRequest,
  IpoPreOrderResult,
  UpcomingIpo,
} from './types';

export type * from './types';

/** Everything that differs between the two kinds of shares. */
export interface IposService {
  assetClass: string;
  listUpcomingIposQueryOptions: () => { queryFn: () => Promise<UpcomingIpo[]> };
  /** Nothing for a customer without one. */
  getUserIpoPreOrderQueryOptions: (ipoId: string) => {
    queryFn: () => Promise<IpoPreOrder | null>;
  };
  getUserIpoPreOrdersQueryOptions: () => {
    queryFn: () => Promise<IpoOrder[]>;
    select: (orders: readonly IpoOrder[]) => IpoPreOrder[];
  };
  preOrderIpo: (request: IpoPreOrderRequest) => Promise<IpoPreOrderResult>;
  cancelIpoPreOrder: (reference: IpoPreOrderReference) => Promise<IpoPreOrder>;
}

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
  allotment: order.allotment,
});

const listOrders = async (assetClass: string) =>
  selectResult(await listIpoOrders({ query: { asset_class: assetClass } }));

/** What the backend answers alike for both. */
const createSharedService = (assetClass: string) => ({
  assetClass,
  listUpcomingIposQueryOptions: () => ({
    queryFn: async () =>
      selectResult(await listUpcomingIpos({ query: { asset_class: assetClass } })).map(
        toUpcomingIpo,
      ),
  }),
  getUserIpoPreOrdersQueryOptions: () => ({
    queryFn: () => listOrders(assetClass),
    select: (orders: readonly IpoOrder[]) => orders.map(toPreOrder),
  }),
  cancelIpoPreOrder: async ({ ipoId, orderId }: IpoPreOrderReference) =>
    toPreOrder(selectResult(await cancelIpoOrder({ path: { ipoId, orderId } }))),
});

export const equitiesIposService: IposService = {
  ...createSharedService('equity'),
  getUserIpoPreOrderQueryOptions: (ipoId) => ({
    async queryFn() {
      const orders = (await listOrders('equity')).filter(({ ipo_id }) => ipo_id === ipoId);
      const [latest] = orders.sort((one, other) => other.created_at.localeCompare(one.created_at));
      return latest ? toPreOrder(latest) : null;
    },
  }),
  async preOrderIpo({ ipoId, quoteAmount, quoteCurrency }) {
    const payload = {
      nonce: randomUUID(),
      quote_amount: quoteAmount,
      quote_currency: quoteCurrency,
    };
    const order = selectResult(await createIpoOrder({ path: { ipoId }, payload }));
    return { preOrderId: order.id, externalId: '' };
  },
};

export const holdexIposService: IposService = {
  ...createSharedService('tokenized_asset'),
  getUserIpoPreOrderQueryOptions: (ipoId) => ({
    queryFn: () => readHoldexPreOrder(ipoId),
  }),
  preOrderIpo: holdexPreOrderUpcomingIpo,
};

export function useIsIposEnabled() {
  const isOffered = useBooleanFlag('ipos');
  const equities = useIsEquitiesEnabled();
  const tokenized = useTokenizedAssetsConfig();
  const enabled = isOffered && (equities.enabled || tokenized.enabled);
  return {
    enabled,
    /** It depends on the profile, which isn't there. */
    isAwaited: isOffered && !enabled && (equities.isLoading || tokenized.isLoading),
  };
}

export function useIposService() {
  const service = useTokenizedAssetsConfig().enabled ? holdexIposService : equitiesIposService;
  return { service, isIposEnabled: useIsIposEnabled().enabled };
}
