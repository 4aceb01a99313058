/*
 * Draws the details of a trading competition in separate pieces: the prize and end date, the
 * customer's own figures, and an explanation of how it works. The exported components take the
 * plan, one of them its status too, and look up the rest themselves, so they don't depend on each
 * other. Formatting hooks run before an early return or a choice of what to show, with a zero
 * where the real value is absent, and the markup then keeps that zero off the screen. Some text
 * keys are put together at run time from a status or a step name.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import {
  Accordion,
  Card,
  Layout,
  Notification,
  TableRow,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattedDateTime, useFormattedInteger } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  findOwnEntry,
  getIncentiveExpiryDate,
  hasPassed,
  type IncentivePlan,
  readIncentiveDetails,
  type TradingCompetitionStatus,
  useLeaderboardContext,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import {
  CompetitionAssetsRow,
  getCompetitionTitle,
  getTrackedAssets,
} from '../../competitions/card/CompetitionCard';
import { Section } from '../../components';
import { HeroBackdrop, RewardsHubCardBig } from '../../rewardsHub/cardBig';
import { InstructionIcon } from '../instructions/InstructionRow';
import { getTradingCompetitionPrizeTiers, getTradingCompetitionTotalPrizePool } from './plan';
import { useTranslation } from './texts';
import {
  type FormattedAmount,
  useTradingCompetitionActivity,
} from './useTradingCompetitionActivity';

interface PlanProps {
  plan: IncentivePlan;
}

interface PlanStatusProps extends PlanProps {
  status: TradingCompetitionStatus;
}

/** All prizes together; nothing where they have no common asset. */
export function CompetitionPrizePool({ plan }: PlanProps) {
  const { t } = useTranslation();
  // The empty object and the zero let the formatting hook below run even when there is no total.
  const { asset, amount = 0 } = getTradingCompetitionTotalPrizePool(plan) ?? {};
  const total = useRewardAmountFormatted(asset, amount);
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, and a changed plan may gain or lose its common asset.
  if (!asset) return null;
  return (
    <Layout>
      <Text adjustsFontSizeToFit numberOfLines={1} type="heading1">
        {total}
      </Text>
      <Text tone="neutral" type="body2">
        {t('rewardsHub.tradingCompetitionDetails.prizePool.title')}
      </Text>
    </Layout>
  );
}

/** What is played for, with what and until when. */
export function CompetitionInfos({ plan }: PlanProps) {
  const { t } = useTranslation();
  const now = useNow();
  // The same moment goes into this lookup and into hasPassed below, so the date and the choice
  // between "ended" and "ends" can't drift apart.
  const end = getIncentiveExpiryDate(plan, now);
  // A missing or unreadable end gives NaN here, which later hides the whole date line.
  const endTime = Date.parse(end ?? '');
  // The hook can't be skipped, so NaN is swapped for 0, the start of 1970. That date stays hidden,
  // because the markup checks endTime itself.
  const date = useFormattedDateTime(new Date(endTime || 0), 'medium', 'datetime');
  return (
    <RewardsHubCardBig>
      <RewardsHubCardBig.Background>
        <HeroBackdrop accent="gold" hasStars={false} />
      </RewardsHubCardBig.Background>
      <RewardsHubCardBig.Container gap={7}>
        <CompetitionAssetsRow assets={getTrackedAssets(plan)} expiresAt={end} />
        <CompetitionPrizePool plan={plan} />
        <Layout gap={1}>
          <Text accessibilityRole="header" type="heading5">
            {getCompetitionTitle(plan)}
          </Text>
          {!Number.isNaN(endTime) && (
            <Text tone="neutral" type="body2">
              {t(
                `rewardsHub.tradingCompetitionDetails.infos.${hasPassed(end, now) ? 'ended' : 'ends'}`,
                {
                  date,
                },
              )}
            </Text>
          )}
        </Layout>
      </RewardsHubCardBig.Container>
    </RewardsHubCardBig>
  );
}

/**
 * Joins amount and asset with a space: 12.5 and BTC become "12.5 BTC". A null figure turns into
 * undefined, so its row gets no value.
 */
const formatFigure = (figure: FormattedAmount | null): string | undefined =>
  figure ? `${figure.amount} ${figure.asset}` : undefined;

/** Nobody expects a prize from these. */
const WITHOUT_PRIZE: readonly TradingCompetitionStatus[] = ['ineligible', 'expired'];

/** How the customer is doing. */
export function CompetitionMyActivity({ plan, status }: PlanStatusProps) {
  const { t } = useTranslation();
  const activity = useTradingCompetitionActivity(plan, status);
  const { formattedVolume, formattedMinimumVolumeThreshold } = activity;
  // The rank comes from the leaderboard, not from the plan, and is undefined as long as no entry
  // of the customer's own is found.
  const rank = findOwnEntry(
    useLeaderboardContext({ planName: plan.name, enabled: true }).data,
  )?.rank;
  // The 0 only keeps the hook running; without a rank the row shows a dash instead of this text.
  const rankText = useFormattedInteger(rank ?? 0);
  const isOver = status === 'completed' || status === 'pendingPayout';
  // While enrolled, the estimate is shown even at zero. Once completed or pendingPayout, the share
  // must be above zero: "0" leaves the row without a value, "59.05" fills it. Ineligible and
  // expired leave it without one whatever the share.
  const isPrizeShown = !WITHOUT_PRIZE.includes(status) && (!isOver || activity.hasPrizeShare);
  // Used as the last part of a text key, so both names need an entry in the texts.
  const prizeLabel = isOver ? 'prizeGranted' : 'prize';
  return (
    <Section title={t('rewardsHub.tradingCompetitionDetails.activity.title')}>
      <Card paddingSize="none">
        <Layout spacingHorizontal={5} spacingVertical={2}>
          <TableRow.Fact
            label={t('rewardsHub.tradingCompetitionDetails.activity.rank')}
            value={rank === undefined ? '-' : rankText}
          />
          <TableRow.Fact
            label={t('rewardsHub.tradingCompetitionDetails.activity.volume')}
            value={formatFigure(formattedVolume)}
          />
          <TableRow.Fact
            label={t('rewardsHub.tradingCompetitionDetails.activity.minimumVolume')}
            value={formatFigure(formattedMinimumVolumeThreshold)}
          />
          <TableRow.Fact
            label={t(`rewardsHub.tradingCompetitionDetails.activity.${prizeLabel}`)}
            value={isPrizeShown ? activity.prizeText : undefined}
          />
        </Layout>
      </Card>
      {activity.showVolumeWarning && (
        <Notification
          icon={WarningCircle}
          size="sm"
          text={t('rewardsHub.tradingCompetitionDetails.activity.volumeWarning', {
            amount: formattedMinimumVolumeThreshold?.amount,
            asset: formattedMinimumVolumeThreshold?.asset,
          })}
          tone="warning"
        />
      )}
    </Section>
  );
}

/**
 * The order here is the order on screen, and the step numbers are counted from it. Each name is
 * also part of two text keys, a title and a body, so a new step needs both.
 */
const STEPS = ['join', 'trade', 'climb', 'prize'] as const;

/** The editors' steps, or else those of every competition. */
function useSteps(plan: IncentivePlan) {
  const { t } = useTranslation();
  const { steps } = readIncentiveDetails(plan.cmsData);
  // The editors' steps replace the standard ones as a whole; the two are not mixed.
  if (steps.length > 0) return steps;
  // Assets named BTC and ETH give "BTC, ETH", which fills the title of the trade step. The other
  // titles get the same value but have no place for it.
  const assets = getTrackedAssets(plan)
    .map(({ name }) => name)
    .join(', ');
  return STEPS.map((step) => ({
    id: step,
    title: t(`rewardsHub.tradingCompetitionDetails.howItWorks.${step}.title`, { assets }),
    subtitle: t(`rewardsHub.tradingCompetitionDetails.howItWorks.${step}.body`),
  }));
}

/** The last of the joined cards. */
export function CompetitionHowItWorks({ plan }: PlanProps) {
  const { t } = useTranslation();
  const steps = useSteps(plan);
  // With no prize tiers this card counts as the only one of its group; with one or more it closes
  // the group.
  const isAlone = getTradingCompetitionPrizeTiers(plan).length === 0;
  return (
    <Card groupPosition={isAlone ? 'single' : 'last'}>
      <Accordion noDivider>
        <Accordion.Item
          id="how-it-works"
          title={t('rewardsHub.tradingCompetitionDetails.howItWorks.title')}
        >
          <Layout gap={5}>
            {steps.map(({ id, title, subtitle }, index) => (
              <Layout gap={4} horizontal key={id ?? title}>
                <InstructionIcon
                  stepNumber={index + 1}
                  stepStatus="notStarted"
                  totalNumberOfSteps={steps.length}
                />
                <Layout flex gap={1}>
                  <Text type="label2">{title}</Text>
                  {subtitle && (
                    <Text tone="neutral" type="body2">
                      {subtitle}
                    </Text>
                  )}
                </Layout>
              </Layout>
            ))}
          </Layout>
        </Accordion.Item>
      </Accordion>
    </Card>
  );
}
