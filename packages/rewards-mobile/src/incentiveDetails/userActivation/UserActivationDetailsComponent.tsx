/*
 * Builds the details page of an offer from three sources: the plan as it comes in, the mapped plan
 * that useIncentiveTradeGetDetailsData makes of it, and the editors' content read from cmsData.
 * The mapped status picks the notice and the footer, while the presence of an instance decides the
 * layout: the steps stand below the description before joining and above it afterwards. Hero
 * reports its position back to the page, which hands it to HaloGradient as an offset.
 */
import { Clock, Gift } from '@frontend/design-system-icons';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleEffect } from '@frontend/hooks';
import {
  calculateCurrentMilestonesRewards,
  getPlanRewardAmount,
  type IncentivePlan,
  type IncentivePlanStatus,
  type MappedIncentivePlan,
  NO_REWARD,
  readIncentiveDetails,
} from '@frontend/rewards-core';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RewardsScreen } from '../../components';
import { useIncentiveTradeGetDetailsData } from '../../incentives/useIncentiveTradeGetDetailsData';
import { useRewardsNavigation } from '../../navigation';
import { CtaButton, willRenderCta } from '../CtaButton';
import { HaloGradient } from '../HaloGradient';
import {
  type ContentStep,
  IncentiveConditionsSection,
  InstructionsSection,
  InstructionsTradeSection,
  StaticInstructionsSection,
} from '../instructions/sections';
import { CompletedNotification, IncentiveNotification, StatusNotice } from '../notices';
import { PlanProgressBanner, shouldRenderPlanProgressBanner } from '../PlanProgressBanner';
import { TermsAndConditions } from '../TermsAndConditions';
import { TextSection } from '../text';
import { Trans, useTranslation } from '../texts';
import { Hero } from './Hero';

function Notice({ status }: { status: IncentivePlanStatus }) {
  const { t } = useTranslation();
  switch (status) {
    case 'completed':
      return <CompletedNotification />;
    case 'pendingPayout':
      return (
        <StatusNotice
          icon={Clock}
          text={t('rewardsHub.incentivesDetails.notification.pendingPayout.body')}
          tone="primary"
        />
      );
    case 'expired':
      return <IncentiveNotification variant="expired" />;
    case 'ineligible':
      return <IncentiveNotification variant="fraud" />;
    // Statuses such as notEnrolled and enrolled need no notice, as the steps and the button
    // already tell the customer what to do.
    default:
      return null;
  }
}

interface StepsProps {
  plan: IncentivePlan;
  /**
   * Written by the editors, and used only until the customer joins.
   */
  steps: readonly ContentStep[];
}

/** Before joining, the road as a whole; afterwards, how far the customer is on it. */
function Steps({ plan, steps }: StepsProps) {
  const { incentivePlan, locked, tradeAmountFormatted, tradeCondition } =
    useIncentiveTradeGetDetailsData(plan);
  const { conditions, hasMultipleRewards, maxReward, planStatus, rewardStatus } = incentivePlan;
  // Levels and draws have payouts of their own.
  const paysAtEnd = 'amount' in maxReward && !hasMultipleRewards;
  const rewardGranted = rewardStatus === 'granted';
  // Those who ran out of time or were ruled out won't reach the payout, so the payout steps are
  // left out for them below.
  const isLost = planStatus === 'expired' || planStatus === 'ineligible';
  // The editors' steps win here. Without them, the trade instructions fit one case only: a single
  // payout and exactly one condition, with a trade condition present. Two conditions, or a plan
  // with several rewards, get the general list of conditions instead.
  if (!plan.instance) {
    if (steps.length > 0) return <StaticInstructionsSection cmsSteps={steps} />;
    return paysAtEnd && tradeCondition && conditions.length === 1 ? (
      <InstructionsTradeSection
        locked={locked}
        rewardGranted={rewardGranted}
        tradeAmountFormatted={tradeAmountFormatted}
      />
    ) : (
      <IncentiveConditionsSection plan={plan} />
    );
  }
  // An enrolled customer has step 1 behind them; a granted reward moves the last completed step to
  // 2.
  return (
    <>
      <IncentiveConditionsSection plan={plan} />
      {paysAtEnd && !isLost && (
        <InstructionsSection
          lastCompletedStepNumber={rewardGranted ? 2 : 1}
          locked={locked}
          rewardGranted={rewardGranted}
        />
      )}
    </>
  );
}

/** What an enrolled customer does next, where content doesn't say. */
const chooseCta = ({ conditions }: MappedIncentivePlan) =>
  conditions.find(({ isCompleted }) => !isCompleted)?.type === 'deposit' ? 'deposit' : 'trade';

interface UserActivationDetailsProps {
  incentiveDetails: IncentivePlan;
  onTradePress: () => void;
  refetch: () => Promise<void>;
}

export function UserActivationDetailsComponent({
  incentiveDetails,
  onTradePress,
  refetch,
}: UserActivationDetailsProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // Undefined until the first layout has measured Hero, so HaloGradient has to do without an
  // offset until then.
  const [pictureTop, setPictureTop] = useState<number>();
  // Steps runs this hook again on the same plan instead of being handed the result.
  const { incentivePlan, numberOfTickets } = useIncentiveTradeGetDetailsData(incentiveDetails);
  const { planStatus, conditions } = incentivePlan;
  const content = readIncentiveDetails(incentiveDetails.cmsData);
  // The editors' choice comes first. Otherwise the first open condition decides: with the deposit
  // done and a trade open the button is for trading, with the deposit still open it is for
  // depositing. No open condition at all also gives "trade".
  const enrolledCtaButton = content.enrolledCtaButton ?? chooseCta(incentivePlan);
  // The check for the banner and the banner itself get this same value, so they can't disagree
  // about the amount.
  const currentReward = getPlanRewardAmount(
    calculateCurrentMilestonesRewards(conditions, NO_REWARD),
  );
  // The customer comes back from a trade or a deposit that may have counted.
  useVisibleEffect(() => void refetch(), []);
  // Steps makes the same test on the instance, so the place of the steps and their kind change
  // together.
  const isEnrolled = incentiveDetails.instance !== undefined;
  // One element with two possible places below, under opposite conditions, so it is drawn once.
  // Joining moves it from one place to the other, which makes React mount Steps anew and drop any
  // state inside it.
  const steps = <Steps plan={incentiveDetails} steps={content.steps} />;

  // The footer depends on willRenderCta, so no empty padded strip is left when there is no button;
  // the terms join it only before enrolling. A ticket count of 0 still gets its notice, because
  // only undefined means that there is none to tell.
  return (
    <RewardsScreen
      footer={
        willRenderCta({ incentiveStatus: planStatus, enrolledCtaButton }) && (
          <Layout gap={4} spacingVertical={4}>
            {planStatus === 'notEnrolled' && (
              <TermsAndConditions landingPageUrl={incentiveDetails.landing_page_url}>
                {(components) => (
                  <Trans components={components} i18nKey="rewardsHub.incentivesDetails.terms" />
                )}
              </TermsAndConditions>
            )}
            <CtaButton
              customCta={content.customCta}
              enrolledCtaButton={enrolledCtaButton}
              incentiveId={incentiveDetails.name}
              incentiveName={incentiveDetails.name}
              incentiveStatus={planStatus}
              onTradePress={onTradePress}
            />
          </Layout>
        )
      }
      header={<RewardsScreen.NavBar onBack={goBack} />}
      scrollable
    >
      <RewardsScreen.ScrollView contentContainerStyle={styles.content}>
        <HaloGradient illustrationOffsetY={pictureTop} />
        <Hero
          imageURL={content.imageURL}
          onPictureLayout={({ nativeEvent }) => setPictureTop(nativeEvent.layout.y)}
          plan={incentivePlan}
          title={content.title}
        />
        <Notice status={planStatus} />
        {shouldRenderPlanProgressBanner({ currentReward }) && (
          <PlanProgressBanner currentReward={currentReward} />
        )}
        {numberOfTickets !== undefined && (
          <StatusNotice
            icon={Gift}
            text={t('rewardsHub.incentivesDetails.progress.tickets', { count: numberOfTickets })}
            tone="neutral"
          />
        )}
        {isEnrolled && steps}
        <TextSection
          // Whoever joins has read it, and it makes room for their progress.
          key={String(isEnrolled)}
          cmsExpandedForNotEnrolled={content.description.expandedForNotEnrolled}
          cmsReadMore={content.description.readMore}
          cmsSubtitle={content.description.subtitle}
          cmsSubtitleRich={content.description.subtitleRich}
          cmsTruncation={content.description.truncation}
          hideTitle
          isEnrolled={isEnrolled}
        />
        {!isEnrolled && steps}
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingVertical: 16 },
});
