/*
 * Provides the sheets that go with a deposit match: the tier table, the explanation of stock
 * transfers, the grace period and the eligible deposit methods. Two of them receive an incentiveId
 * and look the plan up through useIncentiveDetails; the other two work without a plan. Buttons act
 * through the rewards navigation or through callbacks from the caller. Where the plan is not there
 * yet, the tier table falls back to '0' and the grace period shows a query state instead of its
 * content.
 */
import { Clock } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  InfoSheet,
  Layout,
  QueryState,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  getDepositMatchChannelType,
  getDepositMatchDates,
  getDepositMatchExpirationDate,
  type IncentivePlan,
} from '@frontend/rewards-core';
import { useIncentiveDetails } from '../../incentives/useUserIncentiveList';
import { useRewardsNavigation } from '../../navigation';
import type { GradientTextComponent } from './pieces';
import { TierTable } from './TierTable';
import { useTranslation } from './texts';

interface DepositMatchDetailsPanelProps {
  incentiveId: string;
  GradientText: GradientTextComponent;
}

export function DepositMatchDetailsPanel({
  incentiveId,
  GradientText,
}: DepositMatchDetailsPanelProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // The plan can be undefined, and the table is drawn all the same. The community amount is then
  // '0', which also hides the sentence about the total in TierTable.
  const { incentiveDetails: plan } = useIncentiveDetails(incentiveId);
  return (
    <BottomSheet isScreensPanel title={t('rewardsHub.depositMatchDetailsPanel.title')}>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Text tone="neutral">{t('rewardsHub.depositMatchDetailsPanel.subtitle')}</Text>
        <TierTable
          GradientText={GradientText}
          communityNetDeposits={plan?.deposit_match?.community_running_net_deposits?.amount ?? '0'}
          incentiveExpiresAt={getDepositMatchExpirationDate(plan, useNow())}
        />
        <Button
          emphasis="medium"
          onPress={() => goBack()}
          size="md"
          text={t('rewardsHub.depositMatchDetailsPanel.tierTable.button.close')}
          tone="neutral"
        />
      </Layout>
    </BottomSheet>
  );
}

/**
 * These numbers end the translation keys, body.1 to body.3. A further paragraph needs both a
 * number here and a text under its key.
 */
const PARAGRAPHS = [1, 2, 3] as const;

/** What a transfer of stocks from another broker means for the offer. */
export function ACATsInfoPanel() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <BottomSheet
      isScreensPanel
      scrollable
      title={t('rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.title')}
    >
      <Layout gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        {PARAGRAPHS.map((paragraph) => (
          <Text key={paragraph} tone="neutral">
            {t(`rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.body.${paragraph}`)}
          </Text>
        ))}
        <Button
          emphasis="medium"
          onPress={() => goBack()}
          size="xxl"
          text={t('rewardsHub.depositMatchIncentiveDetails.acatsInfoPanel.cta')}
          tone="neutral"
        />
      </Layout>
    </BottomSheet>
  );
}

interface GracePeriodProps {
  incentiveDetails: IncentivePlan;
  onTransferPress: () => void;
}

const GRACE_PERIOD = 'rewardsHub.depositMatchIncentiveDetails.gracePeriodPanel';

/**
 * Kept apart from the panel so that it can count on a plan: the dates and the channel are read
 * without a check for undefined.
 */
function GracePeriod({ incentiveDetails, onTransferPress }: GracePeriodProps) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  const formatEnd = useDateTimeFormatter('medium', 'datetime');
  // Without an end date the body switches to bodyOver, whatever the channel; the actions stay the
  // same.
  const endsAt = getDepositMatchDates({ incentiveDetails }, useNow()).gracePeriodEndsAt;
  // Sets both actions and wording. 'acat' has one action, left to the caller, and the text
  // body.stocks; other channels have cash and crypto, which go through the navigation, and the
  // text body.
  const isTransfer = getDepositMatchChannelType(incentiveDetails) === 'acat';
  return (
    <InfoSheet
      actions={
        isTransfer
          ? [{ text: t(`${GRACE_PERIOD}.transfer`), onPress: onTransferPress }]
          : [
              { text: t(`${GRACE_PERIOD}.cash`), onPress: incentives.navigateToDepositCash },
              { text: t(`${GRACE_PERIOD}.crypto`), onPress: incentives.navigateToDepositCrypto },
            ]
      }
      body={
        endsAt
          ? t(`${GRACE_PERIOD}.body${isTransfer ? '.stocks' : ''}`, { date: formatEnd(endsAt) })
          : t(`${GRACE_PERIOD}.bodyOver`)
      }
      icon={Clock}
      title={t(`${GRACE_PERIOD}.title`)}
      tone="warning"
    />
  );
}

/**
 * The panel takes an id where the inner sheet takes the plan; onTransferPress is passed through as
 * it is.
 */
interface DepositMatchGracePeriodPanelProps extends Omit<GracePeriodProps, 'incentiveDetails'> {
  incentiveId: string;
}

/** How to make up for a withdrawal before the reward is lost. */
export function DepositMatchGracePeriodPanel({
  incentiveId,
  ...sheet
}: DepositMatchGracePeriodPanelProps) {
  const { t } = useTranslation();
  const { incentiveDetails, isLoading, isRefreshing, refetch } = useIncentiveDetails(incentiveId);
  // A plan at hand is shown even while a refresh runs, so the sheet does not fall back to a
  // waiting state. Below this line there is no plan.
  if (incentiveDetails) return <GracePeriod {...sheet} incentiveDetails={incentiveDetails} />;
  // With no plan, the absence of any running request counts as failure. While loading or
  // refreshing this is false, so a retry takes the error away again.
  const isError = !isLoading && !isRefreshing;
  // The query object is put together by hand. Its data is undefined throughout this branch, so the
  // child function has nothing to draw and returns null.
  return (
    <BottomSheet isScreensPanel title={t(`${GRACE_PERIOD}.title`)}>
      <Layout spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <QueryState name="Grace period" query={{ data: undefined, isError, refetch }}>
          {() => null}
        </QueryState>
      </Layout>
    </BottomSheet>
  );
}

interface IncentiveEligibleDepositMethodsPanelProps {
  /** The names of those that count; none where all do. */
  fundingMethods: readonly string[];
  isDepositLoading: boolean;
  /**
   * May be undefined, and is handed to the sheet's action in that case too.
   */
  onDepositPress: (() => void) | undefined;
}

export function IncentiveEligibleDepositMethodsPanel({
  fundingMethods,
  isDepositLoading,
  onDepositPress,
}: IncentiveEligibleDepositMethodsPanelProps) {
  const { t } = useTranslation();
  const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.eligibleMethods';
  // An empty list means no restriction: it selects the .all text and draws no names. With two
  // names the text is .some and two lines follow. A name is also the React key of its line, so
  // each should occur once.
  return (
    <InfoSheet
      actions={[{ text: t(`${PREFIX}.cta`), onPress: onDepositPress, loading: isDepositLoading }]}
      body={t(fundingMethods.length > 0 ? `${PREFIX}.some` : `${PREFIX}.all`)}
      title={t(`${PREFIX}.title`)}
    >
      {fundingMethods.length > 0 && (
        <Layout gap={3}>
          {fundingMethods.map((name) => (
            <Text key={name}>{name}</Text>
          ))}
        </Layout>
      )}
    </InfoSheet>
  );
}
