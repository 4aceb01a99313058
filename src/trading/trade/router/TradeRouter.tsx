/*
 * Hosts the trade flow: it works out the first screen from the params the flow was opened with,
 * then renders the stack inside the providers its screens share. Those first params are kept in
 * state, and later ones either go to the stack or restart the flow.
 */
import { useEffect, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { getRoutes } from '../../../base/registry';
import { FeatureStack } from '../../../base/router';

import {
  AnalyticsFlowIdProvider,
  CustomTradeSuccessNavigateProvider,
  useTrackUserJourney,
} from '../context';
import { useDefineViewPrefetches } from '../define/prefetches';
import { QuickTradeProvider } from '../quickTrade/QuickTradeContext';
import { getFirstScreen } from './firstScreen';
import { getTradedAsset, type TradeRouteParams } from './params';
import { SkeletonUntilLoaded } from './TradeRouterSkeleton';
import { useLateCustomerCheck, useLateStockAccountCheck } from './useLateCustomerCheck';
import { useRecallFirstTrade } from './useRecallFirstTrade';

/**
 * Params that open a nested screen carry `screen`, so { tradeType: 'buy' } starts a flow, while {
 * screen: 'Search' } doesn't.
 */
const startsFlow = (params: object): params is TradeRouteParams =>
  'tradeType' in params && !('screen' in params);

export function TradeRouter() {
  const navigation = useRootNavigation();
  const params = useRouteParams<'Trade'>();
  // Opening one of the flow's screens through "Trade" replaces these, and the flow must outlast that.
  const [entry] = useState(params);
  useTrackUserJourney('Trading');
  useDefineViewPrefetches();
  useLateCustomerCheck('Trade');
  useLateStockAccountCheck(startsFlow(entry) ? getTradedAsset(entry) : undefined);
  useRecallFirstTrade();

  // On the first render both are the same object, so nothing is replaced. Later params count only
  // if they start a trade of their own.
  useEffect(() => {
    if (params !== entry && startsFlow(params)) navigation.replace('Trade', params);
  }, [params, entry, navigation]);

  // When the flow was opened at a nested screen there is no first screen to compute, and the stack
  // falls back to 'Define' without initial params.
  const first = startsFlow(entry) ? getFirstScreen(entry) : undefined;
  const search =
    first?.name === 'Search' && getRoutes('Trade').find(({ name }) => name === 'Search');
  const stack = (
    <FeatureStack
      initialParams={first?.params}
      initialRouteName={first?.name ?? 'Define'}
      name="Trade"
    />
  );
  return (
    <AnalyticsFlowIdProvider>
      <QuickTradeProvider quickTradeOrigin={entry.quickTradeOrigin}>
        <CustomTradeSuccessNavigateProvider
          UNSAFE_handleSuccessNavigate={entry.UNSAFE_handleSuccessNavigate}
        >
          {search ? <SkeletonUntilLoaded route={search}>{stack}</SkeletonUntilLoaded> : stack}
        </CustomTradeSuccessNavigateProvider>
      </QuickTradeProvider>
    </AnalyticsFlowIdProvider>
  );
}
