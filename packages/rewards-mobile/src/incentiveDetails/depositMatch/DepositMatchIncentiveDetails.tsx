/*
 * Builds the details screen of a deposit match plan. `IncentiveDetailsGate` loads the plan and
 * accepts only this kind; `Details` then derives the state from it and hands parts of that state
 * to the sections. Two footers get the same props, one fixed at the lower edge and one in the
 * scrolled content, and each draws its own share. The app passes in the pieces that it draws
 * itself, such as the upsell and the section after a payout. Each return to the screen reloads the
 * plan.
 */
import { useVisibleEffect } from '@frontend/hooks';
import {
  type DepositMatchStatus,
  type IncentivePlan,
  isDepositMatchIncentive,
  useDepositMatchIncentiveFlag,
} from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { IncentiveDetailsGate } from '../IncentiveDetailsGate';
import { UserActivationDetailsLoading } from '../userActivation/UserActivationDetailsLoading';
import { Footer } from './Footer';
import { IncentiveDescription } from './IncentiveDescription';
import { InstructionItemList } from './InstructionItemList';
import type { GradientTextComponent } from './pieces';
import { getLastCompletedStep, toPlanStatus } from './planStatus';
import { TopSection } from './TopSection';
import { useDepositMatchAutoEarn } from './useDepositMatchAutoEarn';
import { useDepositMatchEnrollment } from './useDepositMatchEnrollment';
import { useDepositMatchState } from './useDepositMatchState';

interface VorlanPlusUpsell {
  depositMatchStatus: DepositMatchStatus;
  flatRatePercentage: number;
  isSubscriptionActive: boolean;
  vorlanPlusBoostPercentage: number;
}

/**
 * What the surrounding app supplies. `Details` collects these in `app` and passes them on without
 * changing them.
 */
interface DepositMatchDetailsProps {
  GradientText: GradientTextComponent;
  onACATsTransferPress: () => void;
  renderVorlanPlusUpsell: (offer: VorlanPlusUpsell) => ReactNode;
  renderRewardIllustration: (size: { width: number; height: number }) => ReactNode;
  renderPostPayoutSection: (incentiveName: string) => ReactNode;
}

interface PlanProps extends DepositMatchDetailsProps {
  incentiveDetails: IncentivePlan;
  refetch: () => Promise<void>;
}

/**
 * Mounted only once the gate has a plan, so the hooks below can rely on `incentiveDetails` being
 * there.
 */
function Details({ incentiveDetails, refetch, ...app }: PlanProps) {
  const { name } = incentiveDetails;
  const { goBack } = useRewardsNavigation();
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  const state = useDepositMatchState(incentiveDetails);
  const { status, states, channelType, isUserRewarded } = state;
  // The plan's name serves both as its id and as its name.
  const { handleFundingEnroll, isEnrollmentLoading } = useDepositMatchEnrollment({
    incentiveId: name,
    incentiveName: name,
  });
  // Applies only before enrollment. Joining runs through `handleAutoEarnEnrollment`, which is
  // given the plain enrollment as `onEnroll`; the footer's button must call the former, or the
  // auto-earn part is passed over.
  const { isAutoEarnConditionMet, isSimplifiedAutoEarn, handleAutoEarnEnrollment } =
    useDepositMatchAutoEarn({
      enabled: status === 'notEnrolled',
      onEnroll: handleFundingEnroll,
    });
  // The customer comes back from a deposit that may have counted.
  useVisibleEffect(() => void refetch(), []);

  // The deposit match has statuses of its own; the footer and the shared buttons understand only
  // the general plan status.
  const incentiveStatus = toPlanStatus(status, states.isExpired);
  const lastCompletedStep = getLastCompletedStep(status);
  // Shared by both footers so that they can't disagree; only `isStickyFooter` differs. The active
  // step is the one after the last completed: with one step completed and nothing deposited it is
  // 2, and with a running deposit of 50 it is 3, whatever the completed step says.
  const footer = {
    ...{ channelType, incentiveDetails, incentiveStatus, isEnrollmentLoading },
    ...{ isAutoEarnConditionMet, isSimplifiedAutoEarn },
    activeStep: state.userRunningDepositAmountNumber > 0 ? 3 : lastCompletedStep + 1,
    handleEnroll: () => void handleAutoEarnEnrollment(),
    incentiveName: name,
    isExpired: states.isExpired,
    onACATsTransferPress: app.onACATsTransferPress,
  };
  // Used only for the upsell, which is withheld once the plan has expired or is suspended.
  const isOpen = !states.isExpired && !states.isSuspended;
  // Nothing further is matched once the most that counts has been deposited.
  const hasNextStep =
    incentiveStatus === 'notEnrolled' ||
    (incentiveStatus === 'enrolled' && !states.isBoostCompleted);
  // An enrolled customer whose boost is completed gets no sticky footer, while the one in the
  // content stays for the terms. The post-payout section needs a reward that was paid and not
  // clawed back.
  return (
    <RewardsScreen
      footer={hasNextStep && <Footer {...footer} isStickyFooter />}
      header={<RewardsScreen.NavBar onBack={goBack} />}
      scrollable
    >
      <RewardsScreen.ScrollView contentContainerStyle={styles.content}>
        <TopSection
          GradientText={app.GradientText}
          incentiveDetails={incentiveDetails}
          renderRewardIllustration={app.renderRewardIllustration}
          state={state}
          vorlanPlusUpsellNode={
            isVorlanPlusEnabled &&
            isOpen &&
            app.renderVorlanPlusUpsell({
              depositMatchStatus: status,
              flatRatePercentage: state.flatRatePercentage,
              isSubscriptionActive: state.isSubscriptionActive,
              vorlanPlusBoostPercentage: state.vorlanPlusBoostPercentage,
            })
          }
        />
        <IncentiveDescription
          channelType={channelType}
          cms={incentiveDetails.cmsData}
          depositLimitMaximumBase={state.depositLimitMaximumBase}
          percentage={state.percentage}
          status={status}
        />
        {status !== 'ineligible' && status !== 'clawedBack' && (
          <InstructionItemList
            incentiveDetails={incentiveDetails}
            lastCompletedStep={lastCompletedStep}
            state={state}
          />
        )}
        <Footer {...footer} isStickyFooter={false} />
        {isUserRewarded && status !== 'clawedBack' && app.renderPostPayoutSection(name)}
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

/** Pays a part of what a customer deposits until the offer ends. */
export const DepositMatchIncentiveDetails = ({
  incentiveId,
  ...app
}: DepositMatchDetailsProps & { incentiveId: string }) => (
  <IncentiveDetailsGate
    accepts={isDepositMatchIncentive}
    incentiveId={incentiveId}
    loading={<UserActivationDetailsLoading />}
  >
    {(incentiveDetails, refetch) => (
      <Details {...app} incentiveDetails={incentiveDetails} refetch={refetch} />
    )}
  </IncentiveDetailsGate>
);

const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
});
