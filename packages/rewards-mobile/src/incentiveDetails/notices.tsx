/*
 * Shows inline notices on where a customer stands with an incentive. The named notices fill in
 * icon, text and tone for StatusNotice, which draws them and passes on an event for tracking if it
 * has one. IncentiveNotification picks a notice by variant and tracks a banner of its own.
 */
import { Clock, Rocket, WarningCircle } from '@frontend/design-system-icons';
import { Notification, type NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { getSupportButton } from './supportButton';
import { useTranslation } from './texts';
import { type DisplayedMessage, useTrackDisplayed } from './tracking';

interface StatusNoticeProps
  extends Pick<NotificationProps, 'buttonPropsList' | 'icon' | 'text' | 'tone' | 'size'> {
  event?: DisplayedMessage;
}

/** Where the customer stands, at the top of a details screen. */
export function StatusNotice({ event, ...props }: StatusNoticeProps) {
  // Called even without an event, since hooks have to run in the same order on each render.
  useTrackDisplayed(event);
  return <Notification direction="inline" {...props} />;
}

export function CompletedNotification() {
  const { t } = useTranslation();
  return (
    <StatusNotice
      icon={Rocket}
      text={t('rewardsHub.incentivesDetails.notification.completed.body')}
      tone="positive"
    />
  );
}

export function ExpiredNotification() {
  const { t } = useTranslation();
  return (
    <StatusNotice
      icon={Clock}
      text={t('rewardsHub.incentivesDetails.notification.expired.body2')}
      tone="neutral"
    />
  );
}

export function FraudNotification() {
  const { t } = useTranslation();
  return (
    <StatusNotice
      buttonPropsList={[getSupportButton()]}
      event={{
        type: 'Notification',
        title: 'Fraud Notification Displayed',
        displayedIn: 'Deposit Match Incentive Details Screen',
      }}
      icon={WarningCircle}
      text={t('rewardsHub.incentivesDetails.notification.fraud.body')}
      tone="negative"
    />
  );
}

export const IncentiveNotification = memo(function IncentiveNotification({
  variant,
}: {
  variant: 'expired' | 'fraud';
}) {
  // Stands before the choice of a notice, so both variants are tracked. With "fraud" the title
  // ends in "- fraud", and this comes on top of the event that FraudNotification passes on itself.
  useTrackDisplayed({
    type: 'Banner',
    title: `Incentive Details Screen Banner Displayed - ${variant}`,
  });
  if (variant === 'expired') return <ExpiredNotification />;
  return variant === 'fraud' ? <FraudNotification /> : null;
});
