/*
 * Shows the card for the stage that the customer has reached: a countdown before the start, the
 * traded amount against the goal after it, or the drop date once the deadline has passed for
 * somebody who qualified. `AirdropTimerCard` chooses by status and deadline, and the order of its
 * checks matters, since the later ones rely on the earlier cases being gone. The progress and drop
 * date parts read the task data themselves and need no more than the campaign.
 */
import { useCoreColors, useTextColor } from '@frontend/design-system-core';
import { Warning } from '@frontend/design-system-icons';
import {
  Container,
  Layout,
  Notification,
  ProgressBar,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type AirdropRecord, isSubscriptionTask } from '@frontend/explore-content';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { parseISO } from 'date-fns/parseISO';
import type { ReactNode } from 'react';
import { useUserHasSubscription } from '../../customer/membershipStatus';
import { useAirdropTradeStartDate, useDeadlineCheck } from '../content';
import { useAirdropStatusDetails, useAirdropTaskData } from '../discoverCards';

import { AirdropCountdownTimer } from './AirdropCountdownTimer';
import type { CampaignProps } from './AirdropDetailsViewContent';
import { useTranslation } from './texts';

interface TimerCardProps {
  title: string;
  /**
   * Turns only the title into a bar; the children have to show their own loading state.
   */
  isLoading?: boolean;
  children: ReactNode;
}

/**
 * The frame that the stages share, so that they differ in title and content alone.
 */
const TimerCard = ({ title, isLoading, children }: TimerCardProps) => (
  <Container>
    <Layout gap={4}>
      <Text skeleton={isLoading} skeletonWidth={140} type="label1">
        {title}
      </Text>
      {children}
    </Layout>
  </Container>
);

/** How much of the asset was traded in time, beside what the campaign asks for. */
export function AirdropTradeAmountProgress({ airdrop }: { airdrop: AirdropRecord }) {
  const { t } = useTranslation();
  // The bare numbers feed the bar and the formatted ones are for reading. `goal` and `tradeVolume`
  // have to be in the same unit: with a goal of 1,000 and a volume of 250, the bar is a quarter
  // full.
  const { goal, formattedGoal, tradeVolume, formattedTradeVolume, isFetchingTransactions } =
    useAirdropTaskData({ airdrop });
  const { grey } = useCoreColors();
  const fill = useTextColor({ tone: 'brand' });
  // A goal of zero or none leaves out the texts and the bar, which also keeps `max` above zero;
  // the card around them still shows its title.
  if (!goal) return null;
  return (
    <Layout gap={3}>
      <Layout horizontal justify="between">
        <Text tone="neutral" type="body2">
          {t('AIRDROP.TIMER_CARD.SUBTITLE.QUALIFIED', { formattedAmount: formattedGoal })}
        </Text>
        <Text skeleton={isFetchingTransactions} skeletonWidth={50} type="label2">
          {formattedTradeVolume}
        </Text>
      </Layout>
      <ProgressBar
        backgroundColor={grey['opacity-32']}
        color={fill}
        max={goal}
        size="sm"
        value={tradeVolume}
      />
    </Layout>
  );
}

/**
 * The last stage, with the date in the title and the traded amount below it. The date is put into
 * a translated sentence, which is why it is formatted first.
 */
export function AirdropDropDate({ airdrop, isLoading }: CampaignProps) {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { formattedTradeVolume } = useAirdropTaskData({ airdrop });
  // In English without its comma: "Mar 2 2026"
  const date = formatDate(parseISO(airdrop.drop_date)).replace(',', '');
  return (
    <TimerCard isLoading={isLoading} title={t('AIRDROP.TIMER_CARD.DROP_DATE.TITLE', { date })}>
      <Text skeleton={isLoading} skeletonWidth={180} tone="neutral" type="body2">
        {t('AIRDROP.TIMER_CARD.DROP_DATE.SUBTITLE', { formattedAmount: formattedTradeVolume })}
      </Text>
    </TimerCard>
  );
}

/** Says where the customer stands, from the wait for the start to the wait for the coins. */
export function AirdropTimerCard({ airdrop, isLoading }: CampaignProps) {
  const { t } = useTranslation();
  // Also the end of the countdown, which needs it in milliseconds.
  const tradeStart = useAirdropTradeStartDate(airdrop);
  const status = useAirdropStatusDetails({ airdrop });
  const isPastDeadline = useDeadlineCheck(airdrop.deadline);
  // It takes both facts to tell a former member from somebody who never joined: neither has a plan
  // now, but only the former member has had one.
  const { hasActiveSubscriptionPlan, hasEverHadSubscriptionPlan } = useUserHasSubscription();
  // Past this line `tradeStart` is a date, so `getTime()` can be called on it. A failed campaign
  // gets no card, as the page gives way to the sheet.
  if (!tradeStart || status === 'FAILED') return null;

  // Returns before membership and deadline are looked at, so a former member sees no warning
  // during the countdown.
  if (status === 'NOT_STARTED') {
    return (
      <TimerCard isLoading={isLoading} title={t('AIRDROP.TIMER_CARD.TITLE')}>
        <AirdropCountdownTimer endTimeMs={tradeStart.getTime()} isLoading={isLoading} />
        <Text skeleton={isLoading} skeletonWidth={140} tone="neutral" type="body2">
          {t('AIRDROP.TIMER_CARD.STARTS')}
        </Text>
      </TimerCard>
    );
  }
  // Qualifying alone doesn't bring up the drop date: until the deadline a qualified customer keeps
  // the progress card, and so does an unqualified one after it.
  const isQualified = status === 'QUALIFIED';
  // Some drops are for everybody.
  const hasLeft =
    airdrop.tasks.some(isSubscriptionTask) &&
    !hasActiveSubscriptionPlan &&
    hasEverHadSubscriptionPlan;
  // The warning is added above the card and doesn't replace it. It stays out while loading, and
  // for a customer who has qualified.
  return (
    <>
      {!isQualified && hasLeft && !isLoading && (
        <Notification
          icon={Warning}
          size="sm"
          text={t('AIRDROP.TIMER_CARD.WARNING.RESUBSCRIBE')}
          tone="warning"
        />
      )}
      {isQualified && isPastDeadline ? (
        <AirdropDropDate airdrop={airdrop} isLoading={isLoading} />
      ) : (
        <TimerCard
          isLoading={isLoading}
          title={t('AIRDROP.TIMER_CARD.TITLE.QUALIFIED', { asset: airdrop.task_asset })}
        >
          <AirdropTradeAmountProgress airdrop={airdrop} />
        </TimerCard>
      )}
    </>
  );
}
