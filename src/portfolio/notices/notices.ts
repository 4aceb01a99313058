/*
 * Decides which notices about connection and service trouble apply. The exported hooks return a
 * notice, or undefined when there is nothing to say. They share one test for being offline, which
 * outranks the rest: the two service notices give way to it, while the notice on outdated figures
 * changes its wording.
 */
import { appConnectionStatusSelector } from '@frontend/app-core';
import { Warning } from '@frontend/design-system-icons';
import type { NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { openInAppBrowser } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { appDegradedSelector } from '../../store/reducers/preferences';
import { useIsDexPortfolioDegraded } from '../onChain/useDexPortfolio';

export interface Notice extends Pick<NotificationProps, 'icon' | 'tone' | 'onPress'> {
  /**
   * GlobalNotifications uses it as the React key, so notices shown together need different titles.
   */
  title: string;
  text: string;
}

const openStatusPage = () => void openInAppBrowser('status');

/**
 * Any other status counts as being online.
 */
const useIsOffline = () => useSelector(appConnectionStatusSelector) === 'DISCONNECTED';

/** Offline, nothing else that is missing needs an explanation. */
export function useServicesLimitedNotification(): Notice | undefined {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  const isDegraded = useSelector(appDegradedSelector);
  if (isOffline || !isDegraded) return undefined;
  return {
    icon: Warning,
    tone: 'warning',
    title: t('SYSTEM_STATUS.TITLE'),
    text: t('SYSTEM_STATUS.SUBTITLE'),
    onPress: openStatusPage,
  };
}

export function useDexPortfolioDegradedNotification(): Notice | undefined {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // Called before the checks below because hooks must run in the same order on every render. For a
  // signed-out customer the queries behind it are switched off.
  const isDegraded = useIsDexPortfolioDegraded();
  if (isOffline || !isAuthenticated || !isDegraded) return undefined;
  return {
    icon: Warning,
    tone: 'warning',
    title: t('DEX_PORTFOLIO.DEGRADED_NOTIFICATION.TITLE'),
    text: t('DEX_PORTFOLIO.DEGRADED_NOTIFICATION.BODY'),
    onPress: openStatusPage,
  };
}

/** Says of figures on the screen that they may be old: offline, or while they cannot be refreshed. */
export function useOutdatedNotification(isRefreshFailing: boolean): Notice | undefined {
  const { t } = useTranslation();
  const isOffline = useIsOffline();
  if (!isOffline && !isRefreshFailing) return undefined;
  // Being offline wins when both hold, as it also accounts for a refresh that fails.
  const texts = isOffline ? 'PORTFOLIO.OFFLINE' : 'PORTFOLIO.OUTDATED';
  return { tone: 'neutral', title: t(`${texts}.TITLE`), text: t(`${texts}.BODY`) };
}
