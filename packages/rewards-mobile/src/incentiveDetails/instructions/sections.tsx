/*
 * Builds the instructions of an incentive screen in three ways: from steps that editors wrote,
 * from fixed steps with an optional trade step between them, or from the plan's own conditions.
 * The first two share a titled frame and the same rows; for the fixed steps, useSteps sets numbers
 * and statuses and StepList draws them. The conditions go through mapIncentive to
 * RefereeRequirements instead, without the frame.
 */
import { isPro } from '@frontend/design-system-core';
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { getIncentiveStepStatus, type IncentivePlan, mapIncentive } from '@frontend/rewards-core';
import { memo, type ReactNode } from 'react';
import { Section } from '../../components';
import { RefereeRequirements } from '../../referrals/requirements/RefereeRequirements';
import { useTranslation } from '../texts';
import { InstructionRow, type InstructionRowProps } from './InstructionRow';

/** From the end of the last step to the payout. */
const PAYOUT_DAYS = 11;

export interface ContentStep {
  id?: string;
  title?: string;
  subtitle?: string;
}

function InstructionsFrame({
  hasTitle = true,
  children,
}: {
  hasTitle?: boolean;
  children: ReactNode;
}) {
  const { t } = useTranslation();
  return (
    <Section
      title={hasTitle ? t('rewardsHub.incentivesDetails.instructions.title') : ''}
      titleSpacingStart={0}
      titleTone="primary"
      titleType={isPro ? 'label2' : 'heading5'}
    >
      {children}
    </Section>
  );
}

interface InstructionStep extends InstructionRowProps {
  id: string;
}

/**
 * Takes the id out before the spread, since it serves the lists as a key and is no prop of
 * InstructionRow.
 */
export const InstructionItem = ({ id: _id, ...step }: InstructionStep) => (
  <InstructionRow {...step} />
);

export const StaticInstructionItem = InstructionItem;

/** The steps as editors tell them. */
export const StaticInstructionsSection = memo(function StaticInstructionsSection({
  cmsSteps,
}: {
  cmsSteps: readonly ContentStep[];
}) {
  // With no steps the title goes too, so no heading stands over an empty list.
  return (
    <InstructionsFrame hasTitle={cmsSteps.length > 0}>
      <Layout gap={1}>
        {cmsSteps.map(({ id, title = '', subtitle = '' }, index) => {
          // A step without an id falls back to its title and position, so two steps with the same
          // title still get different keys: "Trade-1" and "Trade-2".
          const key = id ?? `${title}-${index + 1}`;
          // The status is fixed because these steps carry no progress: each shows a neutral
          // number, whatever the customer has done.
          return (
            <StaticInstructionItem
              id={key}
              key={key}
              stepNumber={index + 1}
              stepStatus="notStarted"
              subtitle={subtitle}
              title={title}
              totalNumberOfSteps={cmsSteps.length}
              wrapLabel
            />
          );
        })}
      </Layout>
    </InstructionsFrame>
  );
});

interface InstructionsProps {
  /** None while it is 0 or missing. */
  lastCompletedStepNumber?: number;
  locked: boolean;
  rewardGranted: boolean;
}

/** Of the steps from joining to the reward, those in between are the caller's. */
function useSteps(
  { lastCompletedStepNumber, locked, rewardGranted }: InstructionsProps,
  between: readonly Pick<InstructionStep, 'id' | 'title' | 'subtitle'>[] = [],
): InstructionStep[] {
  const { t } = useTranslation();
  const ITEM = 'rewardsHub.incentivesDetails.instructions.listItem';
  // The order here is the numbering. With a trade step in between, joining is 1, the trade 2 and
  // the reward 3; without it the reward is 2.
  const steps = [
    { id: 'opt-in', title: t(`${ITEM}.optIn.title`), subtitle: t(`${ITEM}.optIn.subtitle`) },
    ...between,
    {
      id: 'reward',
      title: t(`${ITEM}.reward.title`),
      subtitle: rewardGranted
        ? t(`${ITEM}.reward.subtitle.payoutCompleted`)
        : t(`${ITEM}.reward.subtitle.payoutScheduled`, { days: PAYOUT_DAYS }),
    },
  ];
  return steps.map((step, index) => {
    // Steps count from 1 while the index counts from 0. The caller's lastCompletedStepNumber has
    // to be on the same scale, so a step added in between shifts the number that stands for the
    // reward.
    const stepStatus = getIncentiveStepStatus(index + 1, lastCompletedStepNumber);
    // A lock covers the whole list except a joining step that is already completed.
    return {
      ...step,
      stepNumber: index + 1,
      stepStatus,
      locked: locked && !(step.id === 'opt-in' && stepStatus === 'completed'),
      totalNumberOfSteps: steps.length,
    };
  });
}

const StepList = ({ steps }: { steps: readonly InstructionStep[] }) => (
  <Layout gap={1}>
    {steps.map((step) => (
      <InstructionItem key={step.id} {...step} />
    ))}
  </Layout>
);

export const InstructionItemList = (props: InstructionsProps) => (
  <StepList steps={useSteps(props)} />
);

interface TradeInstructionsProps extends InstructionsProps {
  tradeAmountFormatted: string;
}

/**
 * The trade step is handed to useSteps rather than added to its result, so that it is counted in
 * the numbers and the total. The amount goes into the title as it comes, already formatted.
 */
export function InstructionTradeItemList({
  tradeAmountFormatted,
  ...props
}: TradeInstructionsProps) {
  const { t } = useTranslation();
  const steps = useSteps(props, [
    {
      id: 'trade',
      title: t('rewardsHub.incentivesDetails.instructions.listItem.trade.title', {
        amount: tradeAmountFormatted,
      }),
      subtitle: t('rewardsHub.incentivesDetails.instructions.listItem.trade.subtitle'),
    },
  ]);
  return <StepList steps={steps} />;
}

/**
 * The props are plain numbers and booleans, so memo's shallow comparison can skip a render when
 * none of them has changed.
 */
export const InstructionsSection = memo(function InstructionsSection(props: InstructionsProps) {
  return (
    <InstructionsFrame>
      <InstructionItemList {...props} />
    </InstructionsFrame>
  );
});

export const InstructionsTradeSection = memo(function InstructionsTradeSection(
  props: TradeInstructionsProps,
) {
  return (
    <InstructionsFrame>
      <InstructionTradeItemList {...props} />
    </InstructionsFrame>
  );
});

/** What the plan asks for, with how far the customer is. */
export const IncentiveConditionsSection = memo(function IncentiveConditionsSection({
  plan,
}: {
  plan: IncentivePlan;
}) {
  // The current time goes in along with the plan. Of the statuses that come back, "expired" and
  // "ineligible" are passed on as over, and others as not over.
  const { conditions, hasMultipleRewards, planStatus } = mapIncentive(plan, useNow());
  return (
    <RefereeRequirements
      conditions={conditions}
      plan={{
        type: 'incentive',
        hasMultipleConditionsWithReward: hasMultipleRewards,
        isOver: planStatus === 'expired' || planStatus === 'ineligible',
      }}
      type="individual"
    />
  );
});
