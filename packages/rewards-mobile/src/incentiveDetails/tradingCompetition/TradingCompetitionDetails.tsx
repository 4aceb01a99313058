/*
 * Puts together the whole screen of a trading competition, from its loading shape to its notice,
 * activity, leaderboard, rewards and footer. TradingCompetitionDetails keeps the plan fresh and
 * leaves it to the gate to load and accept it. The accepted plan goes to
 * TradingCompetitionDetailsComponent, which works out the status once and shares it with the parts
 * below, so that notice, footer and rewards agree with each other.
 */
import { Layout, Skeleton, Text } from '@frontend/design-system-ui-kit-mobile';
import { useNow, useRereadWhileShown } from '@frontend/hooks';
import {
  getTradingCompetitionIncentiveStatus,
  type IncentivePlan,
  readIncentiveDetails,
} from '@frontend/rewards-core';
import { StyleSheet } from 'react-native';
import { RewardsScreen, Section } from '../../components';
import { useIncentiveDetails } from '../../incentives/useUserIncentiveList';
import { useRewardsNavigation } from '../../navigation';
import { IncentiveDetailsGate } from '../IncentiveDetailsGate';
import { TextSection } from '../text';
import { CompetitionFooter } from './CompetitionFooter';
import { CompetitionLeaderboard } from './leaderboard';
import { NotificationHub } from './NotificationHub';
import { getTradingCompetitionPrimaryAsset, isTradingCompetitionIncentive } from './plan';
import { CompetitionRewardsDetails } from './rewardsDetails';
import { CompetitionHowItWorks, CompetitionInfos, CompetitionMyActivity } from './sections';
import { useTranslation } from './texts';
import { useTradingCompetitionActivity } from './useTradingCompetitionActivity';

function DetailsNavBar() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <RewardsScreen.NavBar
      onBack={goBack}
      title={t('rewardsHub.tradingCompetitionDetails.screenTitle')}
    />
  );
}

/**
 * Uses the same navigation bar as the loaded screen, so the title and the way back are there from
 * the start.
 */
export const TradingCompetitionDetailsLoading = () => (
  <RewardsScreen header={<DetailsNavBar />}>
    <Layout gap={6} spacing={5}>
      <Skeleton style={styles.largeCard} />
      <Layout gap={3}>
        <Text skeleton skeletonWidth={220} type="heading5" />
        <Text skeleton skeletonWidth={300} type="body1" />
      </Layout>
      <Layout gap={3}>
        <Text skeleton skeletonWidth={140} type="heading5" />
        <Skeleton style={styles.smallCard} />
      </Layout>
    </Layout>
  </RewardsScreen>
);

export function TradingCompetitionDetailsComponent({
  incentiveDetails: plan,
}: {
  incentiveDetails: IncentivePlan;
}) {
  const { t } = useTranslation();
  // The status depends on the time as well as on the plan, so the same plan can give another
  // status later.
  const status = getTradingCompetitionIncentiveStatus(plan, useNow());
  // The prize text reaches the notice only with hasPrizeShare. Otherwise the notice gets an empty
  // text, which for a pending payout selects the wording without an amount.
  const { prizeText = '', hasPrizeShare } = useTradingCompetitionActivity(plan, status);
  const { description } = readIncentiveDetails(plan.cmsData);
  // Read from the plan's instance, not from the status, so someone who took part still counts as
  // enrolled after the end. It decides whether their activity is shown, and it is the key of the
  // text section: on joining, the key goes from "false" to "true", which mounts that section anew
  // and drops the state it had.
  const isEnrolled = plan.instance !== undefined;
  return (
    <RewardsScreen
      footer={<CompetitionFooter incentiveDetails={plan} incentiveStatus={status} />}
      header={<DetailsNavBar />}
      scrollable
    >
      <RewardsScreen.ScrollView contentContainerStyle={styles.content}>
        <CompetitionInfos plan={plan} />
        <NotificationHub incentiveStatus={status} rewardText={hasPrizeShare ? prizeText : ''} />
        {isEnrolled && <CompetitionMyActivity plan={plan} status={status} />}
        <TextSection
          // Whoever joins has read it, and it makes room for their activity.
          key={String(isEnrolled)}
          cmsExpandedForNotEnrolled={description.expandedForNotEnrolled}
          cmsReadMore={description.readMore}
          cmsSubtitle={description.subtitle}
          cmsSubtitleRich={description.subtitleRich}
          cmsTruncation={description.truncation}
          hideTitle
          isEnrolled={isEnrolled}
        />
        <Section title={t('rewardsHub.tradingCompetitionDetails.leaderboard.title')}>
          <CompetitionLeaderboard plan={plan} />
        </Section>
        <Layout gap={1}>
          <CompetitionRewardsDetails incentiveDetails={plan} incentiveStatus={status} />
          <CompetitionHowItWorks plan={plan} />
        </Layout>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/**
 * A competition must also track at least one asset, because the leaderboard counts its volumes in
 * the first one and the prize tiers are empty without it.
 */
const isShowable = (plan: IncentivePlan): boolean =>
  isTradingCompetitionIncentive(plan) && getTradingCompetitionPrimaryAsset(plan) !== undefined;

/** Before, during and after a competition. */
export function TradingCompetitionDetails({ incentiveId }: { incentiveId: string }) {
  // Only refetch is needed here; the plan itself comes through the gate, which is given the same
  // id.
  const { refetch } = useIncentiveDetails(incentiveId);
  // The others trade on, and so the customer’s prize changes with their rank.
  useRereadWhileShown(refetch);
  return (
    <IncentiveDetailsGate
      accepts={isShowable}
      incentiveId={incentiveId}
      loading={<TradingCompetitionDetailsLoading />}
    >
      {(plan) => <TradingCompetitionDetailsComponent incentiveDetails={plan} />}
    </IncentiveDetailsGate>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 16 },
  largeCard: { height: 240, borderRadius: 24 },
  smallCard: { height: 120, borderRadius: 20 },
});
