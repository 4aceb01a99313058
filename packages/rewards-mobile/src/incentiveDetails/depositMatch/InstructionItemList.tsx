/*
 * Lists the steps of a deposit match: joining, depositing, the reward and, where a date for it is
 * known, the end of the holding period. The view state supplies dates, amounts and flags, while
 * lastCompletedStep, counted by the caller, sets how far each row has come. Numbering, lock and
 * progress come from one helper shared by the rows. For the funding channel a button below leads
 * to the deposit methods that qualify, as long as the offer has not expired.
 */
import { localeSelector } from '@frontend/app-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import {
  getIncentiveStepStatus,
  getQualifyingFundingMethods,
  type IncentivePlan,
} from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { Section } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { InstructionRow, type InstructionRowProps } from '../instructions/InstructionRow';
import { useTranslation } from './texts';
import type { DepositMatchViewState } from './useDepositMatchState';
import { LONG_DATE, useIntlDateFormatter } from './useIntlDateFormatter';

const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.instructions';

type StepProps = Omit<InstructionRowProps, 'title' | 'subtitle'> & { state: DepositMatchViewState };

/** The step that brings the reward, with what has been done of it. */
export function BoostDepositInstructionItem({ state, ...step }: StepProps) {
  const { t } = useTranslation();
  const { channelType, userRunningDepositAmountNumber, userRunningDepositAmount: amount } = state;
  // The numeric field is there for the comparison, the other one goes into the sentence. At 0 the
  // row explains the step in the channel's own words; above 0 it reports what has been deposited.
  const subtitle =
    userRunningDepositAmountNumber > 0
      ? t(`${PREFIX}.boost.done`, { amount })
      : t(`${PREFIX}.boost.${channelType}.subtitle`);
  return (
    <InstructionRow
      {...step}
      subtitle={subtitle}
      title={t(`${PREFIX}.boost.${channelType}.title`)}
      wrapLabel
    />
  );
}

interface InstructionItemListProps {
  incentiveDetails: IncentivePlan;
  state: DepositMatchViewState;
  lastCompletedStep: number;
}

/** From joining to the day from which the deposits may leave. */
export function InstructionItemList({
  incentiveDetails,
  state,
  lastCompletedStep,
}: InstructionItemListProps) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  const dateFormatter = useIntlDateFormatter(useSelector(localeSelector), LONG_DATE);
  const { isUserRewarded, promotionExpiresAt, rewardHoldEndsAt, states } = state;
  // Suspension locks the rows at any stage. Expiry does so just while the deposit step is open:
  // with lastCompletedStep at 1 an expired offer is locked, at 2 it is not.
  const locked = states.isSuspended || (states.isExpired && lastCompletedStep < 2);
  // The fourth step depends on the hold date, and the same condition guards its row below. The two
  // must change together, or the total would no longer match the rows shown.
  const totalNumberOfSteps = rewardHoldEndsAt ? 4 : 3;
  const stepOf = (stepNumber: number) => ({
    locked,
    stepNumber,
    stepStatus: getIncentiveStepStatus(stepNumber, lastCompletedStep),
    totalNumberOfSteps,
    wrapLabel: true,
  });
  // Without an expiry date there is no payout sentence, and the third row gets an empty subtitle
  // unless the customer has been rewarded.
  const end = promotionExpiresAt && dateFormatter.format(promotionExpiresAt);
  const payout = end ? t(`${PREFIX}.reward.subtitle`, { date: end }) : '';
  return (
    <Section title={t(`${PREFIX}.title`)} titleSpacingStart={0}>
      <Layout gap={1}>
        <InstructionRow
          {...stepOf(1)}
          subtitle={t(`${PREFIX}.join.subtitle`)}
          title={t(`${PREFIX}.join.title`)}
        />
        <BoostDepositInstructionItem {...stepOf(2)} state={state} />
        <InstructionRow
          {...stepOf(3)}
          subtitle={isUserRewarded ? t(`${PREFIX}.reward.done`) : payout}
          title={t(`${PREFIX}.reward.title`)}
        />
        {rewardHoldEndsAt && (
          <InstructionRow
            {...stepOf(4)}
            subtitle={t(`${PREFIX}.hold.subtitle`, {
              date: dateFormatter.format(rewardHoldEndsAt),
            })}
            title={t(`${PREFIX}.hold.title`)}
          />
        )}
      </Layout>
      {state.channelType === 'funding' && !states.isExpired && (
        <Button
          alignSelf="center"
          emphasis="none"
          iconEnd={ChevronForwardSmall}
          onPress={() =>
            incentives.navigateToEligibleDeposits({
              fundingMethods: getQualifyingFundingMethods(incentiveDetails),
            })
          }
          size="md"
          text={t(`${PREFIX}.eligible`)}
        />
      )}
    </Section>
  );
}
