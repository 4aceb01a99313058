import { Warning } from '@frontend/design-system-icons';
import { useIsOutdated } from '@frontend/hooks';
import { openInAppBrowser } from '@frontend/linking';
import { type NotificationSpec, useConnectivityStatus } from '@frontend/messaging';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { hasAppDataLoadedSelector } from '../../../base/appLoading';
import { useOptionalRoute } from '../../../base/navigation';
import { useIsDexPortfolioDegraded } from '../../../markets/balances';
import { useFuturesGap } from '../../../markets/futures';

import { useTranslation } from '../texts';

/** Without an `id`, a notice cannot be dismissed: it stays as long as its reason. */
export type Notice = Pick<NotificationSpec, 'icon' | 'tone' | 'title' | 'text' | 'onPress'>;

const openStatusPage = () => void openInAppBrowser('status');

const useIsOffline = () => useConnectivityStatus().isIndicatorVisible;

/** Offline, nothing else that is missing needs an explanation. */
export function useDexPortfolioDegradedNotification(): Notice | undefined {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isDegraded = useIsDexPortfolioDegraded();
  const hasAppDataLoaded = useSelector(hasAppDataLoadedSelector);
  if (isOffline || !isAuthenticated || !hasAppDataLoaded || !isDegraded) return undefined;
  return {
    icon: Warning,
    tone: 'warning',
    title: t('DEX_PORTFOLIO.DEGRADED_NOTIFICATION.TITLE'),
    text: t('DEX_PORTFOLIO.DEGRADED_NOTIFICATION.BODY'),
    onPress: openStatusPage,
  };
}

/** The total lacks what lies in a futures account that can't be reached. Its list can connect again. */
export function useFuturesMissingNotification(): Notice | undefined {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  const isMissing = useFuturesGap() === 'failed';
  const openFutures = useOptionalRoute('FuturesContractSelect');
  if (isOffline || !isMissing || !openFutures) return undefined;
  return {
    icon: Warning,
    tone: 'warning',
    title: t('PORTFOLIO.FUTURES_MISSING.TITLE'),
    text: t('PORTFOLIO.FUTURES_MISSING.BODY'),
    onPress: () => openFutures(undefined),
  };
}

/** Says of figures on the screen that they are old. */
export function useOutdatedNotification(
  holdings: Parameters<typeof useIsOutdated>[0],
): Notice | undefined {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  const isOutdated = useIsOutdated(holdings);
  if (isOffline || !isOutdated) return undefined;
  return {
    tone: 'neutral',
    title: t('PORTFOLIO.OUTDATED.TITLE'),
    text: t('PORTFOLIO.OUTDATED.BODY'),
  };
}
