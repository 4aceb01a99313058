/*
 * Builds two critical banner hooks for restricted accounts, each from a condition hook and a
 * component. The first tells customers that their location isn't served. The second shows the
 * locked banner and, through its mount callback, also opens a full-screen notice. A stored time
 * keeps that notice from opening again within the interval.
 */
import { createCriticalBannerHook, Notification } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { accountRestrictedSelector } from '@frontend/monorepo-user-account-legacy';
import {
  activeRemediationFlowSelector,
  isVintorOffboardWithdrawal,
} from '@frontend/onboarding-mobile';
import { defineStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import {
  RestrictedAccountLockedBanner,
  useRestrictedAccountActive,
} from '../../../customer/support';

import { useTranslation } from './texts';

/**
 * One day: 24 × 60 × 60 × 1000 milliseconds.
 */
const NOTICE_INTERVAL_MS = 86_400_000;

/**
 * The default of 0 lies decades back, so a customer without a stored time gets the notice the
 * first time the banner mounts.
 */
const noticeLastSeen = defineStoredValue('last_seen_restricted_account_locked_notice_timestamp', {
  default: 0,
  owner: 'customer',
});

export function LocationNotServedBanner() {
  const { t } = useTranslation();
  return (
    <Notification
      buttonPropsList={[
        {
          emphasis: 'medium',
          text: t('NEXT_BEST_ACTIONS.LOCATION_NOT_SERVED.BUTTON'),
          onPress: () =>
            void openSupportService.openArticle('360001368823-Geographic-restrictions'),
        },
      ]}
      direction="stacked"
      size="lg"
      text={t('NEXT_BEST_ACTIONS.LOCATION_NOT_SERVED.BODY')}
      title={t('NEXT_BEST_ACTIONS.LOCATION_NOT_SERVED.TITLE')}
      tone="warning"
    />
  );
}

/** Those who are being moved off Vintor have a banner of their own. */
function useIsLocationNotServed() {
  const { flow } = useSelector(activeRemediationFlowSelector);
  // Only the plain function on the right can be skipped by &&; both selectors run on each render.
  return useSelector(accountRestrictedSelector) && !isVintorOffboardWithdrawal(flow);
}

export const useLocationNotServedBanner = createCriticalBannerHook({
  useShouldRenderBanner: useIsLocationNotServed,
  BannerComponent: LocationNotServedBanner,
});

/** The notice covers the screen once a day, however often its banner appears. */
export function useNavigateFullscreenRestrictedAccountBanner() {
  const navigation = useRootNavigation();
  // Hands back a callback instead of navigating during render. The clock and the stored time are
  // read when it runs, not when the banner renders.
  return () => {
    // A notice seen at 10:00 holds back one at 09:59 the next day, but no longer one at 10:00,
    // when the difference equals the interval.
    if (Date.now() - noticeLastSeen.get() < NOTICE_INTERVAL_MS) return;
    // Stored before navigating, so a banner that mounts again meanwhile finds the new time and
    // stops above.
    noticeLastSeen.set(Date.now());
    navigation.navigate('RestrictedAccountLocked');
  };
}

export const useRestrictedAccountBanner = createCriticalBannerHook({
  useShouldRenderBanner: useRestrictedAccountActive,
  BannerComponent: RestrictedAccountLockedBanner,
  useOnMountCallback: useNavigateFullscreenRestrictedAccountBanner,
});
