/*
 * Decides by the feature flag first, then by location for visitors and by account domain for
 * signed-in customers. The location is requested only while it can matter.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useGeoData } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { requestOptions } from '../requestOptions';
import { userAccountModuleConfig } from '../userAccountModule';
import { accountSettingsSelector } from './selectors';

/**
 * 24 hours: 24 * 60 * 60 * 1000.
 */
const STALE_TIME_MS = 86_400_000;

/** Whether the customer belongs to the legal entity that serves Germany. */
export function useIsTarsel(): boolean {
  const isRemediated = useBooleanFlag('isTarselPostRemediation');
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const domainId = useSelector(accountSettingsSelector)?.domain_id;
  const { data: country } = useGeoData({
    params: { query: {}, options: requestOptions },
    options: {
      enabled: isRemediated && !isAuthenticated,
      staleTime: STALE_TIME_MS,
      select: ({ data }) => data?.result?.cc,
    },
  });
  // Hooks must run on each render, so the early returns come after all of them.
  if (!isRemediated) return false;
  if (!isAuthenticated) return country === 'DE';
  // Settings that are not loaded yet have no domain, which gives false.
  return domainId !== undefined && userAccountModuleConfig('tarselDomainIds').includes(domainId);
}
