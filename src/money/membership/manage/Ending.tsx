/*
 * Turns the end date and the status of a membership into a notice: one that still runs gets its
 * last day and a button to the store's management, one that is over gets only the day it ended.
 * `PlanDetails` shows it for a running membership and the manage view for one that isn't, so it
 * appears in one place at a time.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedDateTime } from '@frontend/formatting-core';
import { toDate, type UserSubscription } from '../../../customer/membershipStatus';
import { useOpenNativeManageSubscription } from '../store/useOpenNativeManageSubscription';
import { useTranslation } from '../texts';

/** When a cancelled membership ends, or has ended; nothing for one that renews. */
export function Ending({ subscription }: { subscription: UserSubscription }) {
  const { t } = useTranslation();
  const openManagement = useOpenNativeManageSubscription();
  const { end_date: end, status } = subscription;
  // Formatted before the check below, since a hook may not come after a conditional return.
  const date = useFormattedDateTime(toDate(end), 'medium', 'date');
  if (!end) return null;
  // The manage view has already put 'active' over the list's own word where the membership still
  // runs, so a cancelled one lands here too.
  return status === 'active' ? (
    <Notification
      buttonPropsList={[
        { text: t('SUBSCRIPTIONS.MANAGE.KEEP'), onPress: () => void openManagement() },
      ]}
      icon={InfoCircle}
      text={t('SUBSCRIPTIONS.MANAGE.ENDS', { date })}
      title={t('SUBSCRIPTIONS.MANAGE.ENDS_TITLE')}
    />
  ) : (
    <Notification icon={InfoCircle} text={t('SUBSCRIPTIONS.MANAGE.ENDED', { date })} />
  );
}
