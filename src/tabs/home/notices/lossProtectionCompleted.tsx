/*
 * Shows a panel when the customer's enrolled loss protection plan has the status completed, until
 * they close it. Closing sets a stored flag, which the condition hook reads through
 * useStoredValue, so the panel needs no state of its own and doesn't come back for a customer who
 * has closed it.
 */
import { ShieldTick } from '@frontend/design-system-icons';
import { createCriticalBannerHook, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import {
  getLossProtectionStatus,
  useEnrolledLossProtectionIncentive,
} from '@frontend/rewards-mobile';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useTranslation } from './texts';

export const HAS_SEEN_LOSS_PROTECTION_COMPLETED_PANEL_KEY =
  'HAS_SEEN_LOSS_PROTECTION_COMPLETED_PANEL';

const hasSeen = defineStoredValue(HAS_SEEN_LOSS_PROTECTION_COMPLETED_PANEL_KEY, {
  default: false,
  owner: 'customer',
});

function useIsNewlyCompleted() {
  const [isSeen] = useStoredValue(hasSeen);
  const { data: plan } = useEnrolledLossProtectionIncentive();
  const now = useNow();
  // The plan is undefined while there is no data for it, so that check has to come before
  // getLossProtectionStatus, which is given the plan as it is.
  return !isSeen && plan !== undefined && getLossProtectionStatus(plan, now) === 'completed';
}

function CompletedPanel() {
  const { t } = useTranslation();
  return (
    <Notification
      icon={ShieldTick}
      onClose={() => hasSeen.set(true)}
      text={t('HOME.LOSS_PROTECTION_COMPLETED.TEXT')}
      title={t('HOME.LOSS_PROTECTION_COMPLETED.TITLE')}
      tone="positive"
    />
  );
}

export const useLossProtectionCompletedBanner = createCriticalBannerHook({
  useShouldRenderBanner: useIsNewlyCompleted,
  BannerComponent: CompletedPanel,
});
