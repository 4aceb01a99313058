import { useRouteParams } from '../../../base/navigation';

/** The finished trade, on any route that is about one. */
export const useTradeSuccessParams = () =>
  useRouteParams<'RecurringUpSell' | 'TradeSuccessScreen' | 'TradeSuccessSheet'>();
