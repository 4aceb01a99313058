import { isAppReadySelector } from '@frontend/app-core';
import { getLogger } from '@frontend/logger';
import {
  authRehydratedSelector,
  isAuthenticatedSelector,
} from '@frontend/monorepo-auth-native-legacy';
import { useNotifications } from '@frontend/notifications';
import { memo, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isCustomerReadyForLinks } from '../../base/deeplinks';
import { usePrefetchEquities } from '../../markets/markets';
import { useHandleAttPrompt } from '../../tabs/home';
import { PrefetchPortfolio, useTradeRouterPrefetches } from '../../trading/trade';
import { useIsMaintenanceMode } from '../gates';

import { FeatureStartups } from './FeatureStartups';
import { QuickActions } from './QuickActions';

const logger = getLogger('router');

/** What is done once after the launch, or once for each customer. */
export const RouterStartupEffects = memo(function RouterStartupEffects() {
  const isAuthRehydrated = useSelector(authRehydratedSelector);
  const isAppReady = useSelector(isAppReadySelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isCustomerReady = useSelector(isCustomerReadyForLinks);
  const isStarted = isAppReady && isAuthRehydrated;

  useTradeRouterPrefetches({ enabled: isAppReady && isAuthenticated });
  usePrefetchEquities({ isAppLoaded: isAppReady });
  useNotifications();
  useHandleAttPrompt();

  const isMaintenanceMode = useIsMaintenanceMode();
  useEffect(() => {
    if (isMaintenanceMode) logger.error('Router rendered in maintenance mode');
  }, [isMaintenanceMode]);

  if (!isStarted) return null;
  return (
    <>
      {/* Anew for each customer: they have other tabs than a visitor. */}
      <QuickActions key={String(isCustomerReady)} />
      {isAuthenticated && <PrefetchPortfolio />}
      <FeatureStartups />
    </>
  );
});
