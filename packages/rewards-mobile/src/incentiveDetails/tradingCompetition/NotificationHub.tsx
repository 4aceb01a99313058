/*
 * Shows a notice for the statuses that have a look in LOOKS, and nothing for the others. The
 * status picks the look as well as the text, and being ineligible adds a support button.
 */
import { Trophy, WarningCircle } from '@frontend/design-system-icons';
import type { NotificationProps } from '@frontend/design-system-ui-kit-mobile';
import type { TradingCompetitionStatus } from '@frontend/rewards-core';
import { StatusNotice } from '../notices';
import { getSupportButton } from '../supportButton';
import { useTranslation } from './texts';

type Look = Pick<NotificationProps, 'icon' | 'tone' | 'size'>;

const NEWS: Look = { icon: Trophy, tone: 'neutral', size: 'sm' };

/**
 * With satisfies, the type keeps just these four keys, which hasNotice relies on to narrow a
 * status. A status added here also needs a notification text under its own name.
 */
const LOOKS = {
  ineligible: { icon: WarningCircle, tone: 'negative', size: 'md' },
  completed: NEWS,
  pendingPayout: NEWS,
  expired: NEWS,
} satisfies Partial<Record<TradingCompetitionStatus, Look>>;

const hasNotice = (status: TradingCompetitionStatus): status is keyof typeof LOOKS =>
  status in LOOKS;

interface NotificationHubProps {
  incentiveStatus: TradingCompetitionStatus;
  /** What has been won; empty while that isn’t known. */
  rewardText: string;
}

/** How the competition went; nothing while it runs. */
export function NotificationHub({ incentiveStatus, rewardText }: NotificationHubProps) {
  const { t } = useTranslation();
  if (!hasNotice(incentiveStatus)) return null;
  // A pending payout has a second wording for when the reward isn't known, so the sentence has no
  // hole where the amount would be.
  const text =
    incentiveStatus === 'pendingPayout' && !rewardText
      ? t('rewardsHub.tradingCompetitionDetails.notification.pendingPayout.unknown')
      : t(`rewardsHub.tradingCompetitionDetails.notification.${incentiveStatus}`, {
          reward: rewardText,
        });
  const buttonPropsList = incentiveStatus === 'ineligible' ? [getSupportButton()] : undefined;
  return <StatusNotice {...LOOKS[incentiveStatus]} buttonPropsList={buttonPropsList} text={text} />;
}
