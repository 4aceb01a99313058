/*
 * Shows the notices of a deposit match: why there is nothing more to do, how long deposits must
 * stay, and that a grace period is running. TopNotification picks by status one of three wrappers
 * over TrackedNotice, which reports the display and draws the notification. InProgressNotification
 * decides for itself and reports under its own title. The two are independent and can appear
 * together, for instance when a reward has been clawed back and a hold date is known.
 */
import { localeSelector } from '@frontend/app-core';
import { Clock, Rocket, WarningCircle } from '@frontend/design-system-icons';
import { Notification, type NotificationProps, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import type { DepositMatchChannelType, DepositMatchStatus } from '@frontend/rewards-core';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useRewardsNavigation } from '../../navigation';
import { getSupportButton } from '../supportButton';
import { useTrackDisplayed } from '../tracking';
import { DEPOSIT_MATCH_V2_SCREEN, titleOf } from './constants';
import { Trans, useTranslation } from './texts';
import { LONG_DATE, useIntlDateFormatter } from './useIntlDateFormatter';

/**
 * Partial lets a caller replace text, icon or tone: the wrappers spread these props last, so the
 * caller's values win over the defaults.
 */
interface TopNoticeProps extends Partial<NotificationProps> {
  incentiveName: string;
}

function TrackedNotice({
  incentiveName,
  notice,
  ...props
}: TopNoticeProps & { notice: 'Suspended' | 'Clawed Back' | 'Expired' }) {
  // The title joins campaign, plan and kind: a plan named x that has expired gives "Deposit Match
  // V2 - x - Expired Notification". The kind is a fixed word and not a translation, so titles do
  // not vary with the customer's language.
  useTrackDisplayed({
    type: 'Notification',
    title: `${titleOf(incentiveName)} - ${notice} Notification`,
    displayedIn: DEPOSIT_MATCH_V2_SCREEN,
  });
  return <Notification size="md" {...props} />;
}

export function SuspendedNotification(props: TopNoticeProps) {
  const { t } = useTranslation();
  return (
    <TrackedNotice
      buttonPropsList={[getSupportButton()]}
      icon={WarningCircle}
      notice="Suspended"
      text={t('incentives.depositMatch.topSection.notification.fraud')}
      tone="negative"
      {...props}
    />
  );
}

/**
 * channelType picks the wording and is taken out here, so that it is not spread onto Notification.
 */
export function ClawedBackNotification({
  channelType,
  ...props
}: TopNoticeProps & { channelType: DepositMatchChannelType }) {
  const { t } = useTranslation();
  return (
    <TrackedNotice
      icon={WarningCircle}
      notice="Clawed Back"
      text={
        channelType === 'acat'
          ? t('incentives.depositMatch.topSection.notification.clawedBack.acat')
          : t('incentives.depositMatch.topSection.notification.clawedBack')
      }
      tone="negative"
      {...props}
    />
  );
}

export function ExpiredNotification(props: TopNoticeProps) {
  const { t } = useTranslation();
  return (
    <TrackedNotice
      direction="inline"
      icon={Clock}
      notice="Expired"
      text={t('incentives.depositMatch.topSection.notification.expired')}
      tone="neutral"
      {...props}
    />
  );
}

interface TopNotificationProps extends TopNoticeProps {
  channelType: DepositMatchChannelType;
  status: DepositMatchStatus;
  isExpired: boolean;
}

/** Why there is nothing more to do, where that is so. */
export function TopNotification({
  channelType,
  status,
  isExpired,
  ...props
}: TopNotificationProps) {
  // Status outranks expiry. 'ineligible' and 'clawedBack' show their own notice even after the
  // offer has expired, and the four statuses that return null stay silent then too. Expiry is
  // mentioned for the rest, such as notEnrolled, enrolled or waitingForPromotionEnd.
  switch (status) {
    case 'ineligible':
      return <SuspendedNotification {...props} />;
    case 'clawedBack':
      return <ClawedBackNotification channelType={channelType} {...props} />;
    case 'rewardActive':
    case 'rewardCompleted':
    case 'pendingPayout':
    case 'qualifiedForBonus':
      return null;
    default:
      return isExpired ? <ExpiredNotification {...props} /> : null;
  }
}

interface InProgressNotificationProps {
  channelType: DepositMatchChannelType;
  displayedIn: string;
  rewardHoldEndsAt: Date | undefined;
  status: DepositMatchStatus;
}

/**
 * The statuses for which the hold date is shown; rewardCompleted and qualifiedForBonus are not
 * among them.
 */
const HELD: readonly DepositMatchStatus[] = ['pendingPayout', 'rewardActive', 'clawedBack'];

/** How long the deposits have to stay, or that no further one counts. */
export function InProgressNotification({
  channelType,
  displayedIn,
  rewardHoldEndsAt,
  status,
}: InProgressNotificationProps) {
  // The hooks stand above both early returns, since React needs the same ones in the same order on
  // each render.
  const { t } = useTranslation();
  const dateFormatter = useIntlDateFormatter(useSelector(localeSelector), LONG_DATE);
  // Keeps the status of the first render for the tracking title. A change from pendingPayout to
  // rewardActive while mounted leaves it at "InProgressNotification/pendingPayout".
  const [firstStatus] = useState(status);
  useTrackDisplayed({
    type: 'Notification',
    title: `InProgressNotification/${firstStatus}`,
    displayedIn,
  });
  // Comes before the check of the date, because this message needs none.
  if (status === 'waitingForPromotionEnd') {
    return (
      <Notification
        icon={Rocket}
        size="sm"
        text={t('incentives.depositMatch.topSection.notification.maxedOut')}
        tone="primary"
      />
    );
  }
  // Without a date there is nothing to say.
  if (!HELD.includes(status) || !rewardHoldEndsAt) return null;
  // Trans puts the Bold element where the translation marks it, so the emphasised words can stand
  // in a different place in each language.
  return (
    <Notification
      size="sm"
      text={
        <Text type="body3">
          <Trans
            components={{ Bold: <Text type="label3" /> }}
            i18nKey={
              channelType === 'acat'
                ? 'incentives.depositMatch.topSection.notification.holdPeriod.acat'
                : 'incentives.depositMatch.topSection.notification.holdPeriod'
            }
            values={{ date: dateFormatter.format(rewardHoldEndsAt) }}
          />
        </Text>
      }
      tone="neutral"
    />
  );
}

interface GracePeriodBannerProps {
  incentiveId: string;
  gracePeriodEndsAt: Date;
}

/** The customer holds less than was matched, and can still make up for it. */
export function GracePeriodBanner({ incentiveId, gracePeriodEndsAt }: GracePeriodBannerProps) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  // Gives the time as well as the date, since the period ends at a moment and not with a day.
  const formatEnd = useDateTimeFormatter('medium', 'datetime');
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('rewardsHub.depositMatchIncentiveDetails.gracePeriod.cta'),
          onPress: () => incentives.navigateToDepositMatchGracePeriod({ incentiveId }),
        },
      ]}
      direction="stacked"
      icon={WarningCircle}
      text={t('rewardsHub.depositMatchIncentiveDetails.gracePeriod.body', {
        date: formatEnd(gracePeriodEndsAt),
      })}
      title={t('rewardsHub.depositMatchIncentiveDetails.gracePeriod.title')}
      tone="warning"
    />
  );
}
