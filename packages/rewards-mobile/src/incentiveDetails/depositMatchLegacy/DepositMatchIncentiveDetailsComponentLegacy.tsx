/*
 * Shows the older screen of a deposit match: heading, notice, figures, four steps and a footer for
 * acting on the offer. Expiry date and status are derived from the plan and the current time, and
 * they decide which notice, badge, rates and locks appear. A reward that was taken back overrides
 * the notice for the status. The plan is fetched again when the screen becomes visible, and new
 * data comes in through the props. Amounts stay in the plan's own asset throughout.
 */
import { localeSelector } from '@frontend/app-core';
import { Clock, Gift, WarningCircle } from '@frontend/design-system-icons';
import {
  Card,
  Layout,
  Notification,
  type NotificationProps,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { useNow, useVisibleEffect } from '@frontend/hooks';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import {
  BASE_PLAN_ASSET,
  type DepositMatchIncentiveStatus,
  getDepositMatchDates,
  getDepositMatchExpirationDate,
  getDepositMatchIncentiveDepositCondition,
  getDepositMatchIncentiveStatus,
  getDepositMatchIncentiveVestDate,
  getIncentiveStepStatus,
  getMaxRewardPercentage,
  getPlanTitle,
  getRunningNetDeposits,
  type IncentivePlan,
  isDepositMatchClawedBack,
  useDepositMatchIncentiveFlag,
} from '@frontend/rewards-core';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ExpirationBadge, RewardsScreen, Section } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { GracePeriodBanner } from '../depositMatch/notices';
import type { GradientTextComponent } from '../depositMatch/pieces';
import { LONG_DATE, useIntlDateFormatter } from '../depositMatch/useIntlDateFormatter';
import { InstructionRow } from '../instructions/InstructionRow';
import { getSupportButton } from '../supportButton';
import { Footer } from './Footer';
import { type legacyTexts, useTranslation } from './texts';
import { useLastCompletedStep } from './useLastCompletedStep';
import { useUserCurrentRewardPercentage } from './useUserCurrentRewardPercentage';

/**
 * What the surrounding app has to supply. The plan itself and the means to reload it are added in
 * LegacyDetailsProps.
 */
export interface LegacyAppProps {
  isVorlanPlusSubscriptionActive: boolean;
  onDepositPress: () => void;
  GradientText: GradientTextComponent;
  RewardIllustration: ReactElement;
}

interface LegacyDetailsProps extends LegacyAppProps {
  /**
   * The screen doesn't wait for the promise, so a reload takes effect by way of a new
   * incentiveDetails.
   */
  refetch: () => Promise<void>;
  incentiveId: string;
  incentiveDetails: IncentivePlan;
}

/**
 * Left without a type annotation, so it keeps its literal type and the keys built from it can be
 * checked against TextKey. Declared as string, it would lose that.
 */
const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.legacy';

/**
 * Holds a text key and not the text, because t comes from a hook and isn't there yet when these
 * constants are made.
 */
type Notice = Pick<NotificationProps, 'icon' | 'tone'> & { text: TextKey<typeof legacyTexts> };

/**
 * A status without an entry, such as enrolled, shows no notice. The screen compares against the
 * ineligible entry by identity to add the support button, so pass these objects on as they are and
 * don't copy them.
 */
const NOTICES: Partial<Record<DepositMatchIncentiveStatus, Notice>> = {
  completed: { icon: Gift, text: `${PREFIX}.notice.completed`, tone: 'positive' },
  expired: { icon: Clock, text: `${PREFIX}.notice.expired`, tone: 'neutral' },
  ineligible: { icon: WarningCircle, text: `${PREFIX}.notice.ineligible`, tone: 'negative' },
  pendingPayout: { icon: Clock, text: `${PREFIX}.notice.pendingPayout`, tone: 'info' },
};

/**
 * Kept apart from NOTICES because it hangs on isDepositMatchClawedBack and not on a status.
 */
const TAKEN_BACK: Notice = {
  icon: WarningCircle,
  text: `${PREFIX}.notice.clawedBack`,
  tone: 'negative',
};

/**
 * React Native can't draw a bare string outside a Text, so strings are wrapped here. An element is
 * placed untouched, which lets the current rate bring its own highlight.
 */
const Figure = ({ label, children }: { label: string; children: ReactElement | string }) => (
  <Layout align="center" gap={3} horizontal justify="between">
    <Text flexShrink={1} tone="neutral" type="body2">
      {label}
    </Text>
    {typeof children === 'string' ? <Text type="label2">{children}</Text> : children}
  </Layout>
);

export function DepositMatchIncentiveDetailsComponentLegacy({
  refetch,
  incentiveId,
  incentiveDetails,
  onDepositPress,
  isVorlanPlusSubscriptionActive,
  GradientText,
  RewardIllustration,
}: LegacyDetailsProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  const formatUsd = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact' });
  const formatDeposits = useAssetFormatter(BASE_PLAN_ASSET, { decimals: 'exact', isOwn: true });
  // Unlike the two formatters above, this one doesn't ask for exact decimals.
  const formatPayout = useAssetFormatter(BASE_PLAN_ASSET, { isOwn: true });
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  // LONG_DATE is a constant, so the formatter is kept between renders. Options written inline
  // would make a new one each time.
  const dateFormatter = useIntlDateFormatter(useSelector(localeSelector), LONG_DATE);
  // The customer comes back from a deposit that may have counted.
  useVisibleEffect(() => void refetch(), []);

  // One reading of the clock serves expiry, status and grace period, so they can't disagree within
  // a render.
  const now = useNow();
  // The steps and the payout date build on this date, so it has to be worked out before them.
  const incentiveExpiresAt = getDepositMatchExpirationDate(incentiveDetails, now);
  const incentiveStatus = getDepositMatchIncentiveStatus(incentiveDetails, now);
  const lastCompletedStepNumber = useLastCompletedStep({ incentiveDetails, incentiveExpiresAt });
  // Without a match, the total of the community counts as 0 and the whole card of figures is left
  // out.
  const match = incentiveDetails.deposit_match;
  const { currentUserRewardPercentage, nextTierRewardPercentage } = useUserCurrentRewardPercentage({
    communityRunningNetDepositsAmount: Number(match?.community_running_net_deposits?.amount ?? 0),
    isVorlanPlusSubscriptionActive,
  });
  // A missing payout becomes NaN, and NaN > 0 is false, so the row for it stays hidden just as it
  // does for 0.
  const payout = Number(match?.reward_payout?.amount);
  const minimum = getDepositMatchIncentiveDepositCondition(incentiveDetails);
  const vestsAt = getDepositMatchIncentiveVestDate(incentiveExpiresAt);
  const isClawedBack = isDepositMatchClawedBack(incentiveDetails);
  const { gracePeriodEndsAt } = getDepositMatchDates({ incentiveDetails }, now);
  // An undefined date becomes NaN and fails the comparison, as does a date that has passed, so the
  // banner shows just while there is time left.
  const isAtRisk = Number(gracePeriodEndsAt) > now;
  // Taken back comes first: the status alone could pick another notice, or none.
  const notice = isClawedBack ? TAKEN_BACK : NOTICES[incentiveStatus];
  // While this holds, the time left and the rate of the next tier are shown. Later they would
  // promise something that can't be reached.
  const isOpen = ['notEnrolled', 'enrolled', 'qualifiedForBonus'].includes(incentiveStatus);
  // The special look needs both the feature and an active subscription. The rate in the heading
  // goes by the feature alone.
  const Highlight = isVorlanPlusEnabled && isVorlanPlusSubscriptionActive ? GradientText : Text;
  // Gives undefined for a missing or unreadable date. Passed straight to the formatter, undefined
  // would print today and an invalid date would throw a RangeError.
  const formatDate = (date: Date | string | undefined) => {
    const time = date === undefined ? Number.NaN : new Date(date).getTime();
    return Number.isNaN(time) ? undefined : dateFormatter.format(time);
  };
  // An undefined result leaves the subtitle of its step empty below.
  const [endsOn, vestsOn] = [incentiveExpiresAt, vestsAt].map(formatDate);

  // The order is the numbering: index + 1 is compared with the last step done. Titles serve as
  // React keys, so they have to differ from each other.
  const steps = [
    {
      title: t(`${PREFIX}.step.deposit.title`),
      subtitle: minimum
        ? t(`${PREFIX}.step.deposit.subtitle`, { amount: formatUsd(minimum.amount) })
        : '',
    },
    { title: t(`${PREFIX}.step.granted.title`), subtitle: t(`${PREFIX}.step.granted.subtitle`) },
    {
      title: t(`${PREFIX}.step.end.title`),
      subtitle: endsOn ? t(`${PREFIX}.step.end.subtitle`, { date: endsOn }) : '',
    },
    {
      title: t(`${PREFIX}.step.paid.title`),
      subtitle: vestsOn ? t(`${PREFIX}.step.paid.subtitle`, { date: vestsOn }) : '',
    },
  ];
  // The first step lasts as long as somebody deposits, and is done once they have.
  const hasDeposited = getRunningNetDeposits(incentiveDetails) > 0;
  // With step 1 reported and net deposits of 0, this gives 0, so the deposit step isn't ticked
  // off. With 50 deposited it stays 1, and a reported 2 stays 2 either way. The correction is for
  // the list of steps; the footer gets the reported number.
  const lastDone = lastCompletedStepNumber === 1 && !hasDeposited ? 0 : lastCompletedStepNumber;

  // A title from the plan's CMS data wins over the built one, which names the highest rate. Steps
  // are locked once the reward was taken back, or when the status is expired or ineligible,
  // whatever progress they had made.
  return (
    <RewardsScreen
      footer={
        <Footer
          incentiveDetails={incentiveDetails}
          incentiveId={incentiveId}
          incentiveName={incentiveDetails.name}
          incentiveStatus={incentiveStatus}
          lastCompletedStepNumber={lastCompletedStepNumber}
          onDepositPress={onDepositPress}
        />
      }
      header={<RewardsScreen.NavBar onBack={goBack} />}
      scrollable
    >
      <RewardsScreen.ScrollView contentContainerStyle={styles.content}>
        <Layout align="center" gap={4}>
          {RewardIllustration}
          <Text accessibilityRole="header" textAlign="center" type="heading3">
            {getPlanTitle(incentiveDetails.cmsData) ??
              t(`${PREFIX}.title`, {
                percent: formatPercent(getMaxRewardPercentage(isVorlanPlusEnabled)),
              })}
          </Text>
          {isOpen && (
            <View>
              <ExpirationBadge daysThreshold={Infinity} expiresAt={incentiveExpiresAt} />
            </View>
          )}
        </Layout>
        {notice && (
          <Notification
            buttonPropsList={notice === NOTICES.ineligible ? [getSupportButton()] : undefined}
            icon={notice.icon}
            text={t(notice.text)}
            tone={notice.tone}
          />
        )}
        {isAtRisk && gracePeriodEndsAt && (
          <GracePeriodBanner gracePeriodEndsAt={gracePeriodEndsAt} incentiveId={incentiveId} />
        )}
        {match && (
          <Card>
            <Layout gap={4}>
              <Figure label={t(`${PREFIX}.deposited`)}>
                {formatDeposits(getRunningNetDeposits(incentiveDetails))}
              </Figure>
              {currentUserRewardPercentage !== undefined && (
                <Figure label={t(`${PREFIX}.currentRate`)}>
                  <Highlight type="label2">{formatPercent(currentUserRewardPercentage)}</Highlight>
                </Figure>
              )}
              {isOpen && nextTierRewardPercentage !== undefined && (
                <Figure label={t(`${PREFIX}.nextRate`)}>
                  {formatPercent(nextTierRewardPercentage)}
                </Figure>
              )}
              {payout > 0 && (
                <Figure label={t(`${PREFIX}.${isClawedBack ? 'takenBack' : 'paid'}`)}>
                  {formatPayout(payout)}
                </Figure>
              )}
            </Layout>
          </Card>
        )}
        <Section title={t(`${PREFIX}.howItWorks`)} titleSpacingStart={0}>
          <Layout gap={1}>
            {steps.map((step, index) => (
              <InstructionRow
                {...step}
                key={step.title}
                locked={isClawedBack || ['expired', 'ineligible'].includes(incentiveStatus)}
                stepNumber={index + 1}
                stepStatus={getIncentiveStepStatus(index + 1, lastDone)}
                totalNumberOfSteps={steps.length}
                wrapLabel
              />
            ))}
          </Layout>
        </Section>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/**
 * The gap spaces the blocks of the scroll view evenly, so a notice or banner that isn't shown
 * leaves no hole behind.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 16 },
});
