/*
 * Turns an order's error into a notification with the buttons that mend it. The trigger type picks
 * the lookup that supplies the texts, and the error type picks the tone. The bank handlers are
 * built here because they need the Plaid hooks, while the others come from the parent.
 */
import type { SanitizedScheduledAction } from '@frontend/cts-core';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { type FormattableAsset, useAssetFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { differenceInCalendarDays, fromUnixTime } from 'date-fns';
import { usePlaidLink, usePlaidLinkToPay } from '../../payment/usePlaidLink';
import type { ScheduledOrderErrorType } from '../orderHealth';
import { usePaymentAccounts } from '../usePaymentAccounts';
import {
  getNotificationDataCustom,
  getNotificationDataRecurring,
  type NotificationInput,
} from './notificationData';
import { useTranslation } from './texts';

const TONES = { error: 'negative', warning: 'warning' } as const;

interface ActionErrorNotificationProps
  extends Pick<NotificationInput, 'assetName' | 'onContactSupport' | 'onDeposit' | 'onEdit'> {
  action: SanitizedScheduledAction;
  error?: string;
  errorType?: ScheduledOrderErrorType;
  errorData: { amountAsset: FormattableAsset };
}

/** Why an order failed or is paused, and what mends it. */
export function ActionErrorNotification({
  error,
  errorType,
  errorData,
  ...given
}: ActionErrorNotificationProps) {
  const { t } = useTranslation();
  const { action, onEdit } = given;
  const formatAmount = useAssetFormatter(errorData.amountAsset);
  const { data: banks = [] } = usePaymentAccounts('achPlaid', errorType !== undefined);
  const { openPlaidLink } = usePlaidLink();
  const linkToPay = usePlaidLinkToPay();
  const today = useNow('day');
  // This return has to stay below the hooks, which React needs in the same order on every render.
  if (!errorType || !error) return null;

  const getData =
    action.trigger.type === 'time' ? getNotificationDataRecurring : getNotificationDataCustom;
  // Days are counted by calendar, so at 23:00 a run at 01:00 the next day is 1 day away. A missing
  // occurrence becomes 1970 and gives a negative count.
  const content = getData({
    ...given,
    error,
    t,
    formatAmount,
    daysToNextRun: differenceInCalendarDays(fromUnixTime(action.nextOccurrence ?? 0), today),
    onRelink() {
      const itemId = action.paymentData.item_id;
      onEdit();
      if (itemId) openPlaidLink(itemId);
    },
    // `every` is true for an empty list, so linking opens when there are no banks as well as when
    // all need an update. With one other bank, editing alone is enough.
    onAddBank() {
      onEdit();
      if (banks.every(({ status }) => status === 'needs_update')) linkToPay.openPlaidLink();
    },
  });
  // An empty box would explain nothing; the order's history still tells what went wrong.
  if (!content) return null;
  return (
    <Notification
      buttonPropsList={content.buttonProps}
      closeOnPress
      direction="stacked"
      text={content.text}
      title={content.title}
      tone={TONES[errorType]}
    />
  );
}
