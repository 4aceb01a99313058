/*
 * Renders the four numbered requirements of the offer and derives the state of each from a single
 * number, the active step. The rows hold no state, so moving the customer on means passing a
 * higher number.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StepItem, type StepItemProps, type StepStatus } from './StepItem';
import { useTranslation } from './texts';

interface Progress {
  activeStepNumber: number;
}

/**
 * With 3 as the active step, steps 1 and 2 are completed, 3 is active and 4 is incomplete.
 */
function getStatus(stepNumber: number, activeStepNumber: number): StepStatus {
  if (activeStepNumber === stepNumber) return 'active';
  return activeStepNumber > stepNumber ? 'completed' : 'incomplete';
}

export const RequirementsListItem = memo(
  ({ activeStepNumber, ...step }: Progress & Omit<StepItemProps, 'status' | 'bottomContent'>) => (
    <StepItem {...step} status={getStatus(step.stepNumber, activeStepNumber)} />
  ),
);

export const RequirementsList = memo(
  ({ activeStepNumber, amount }: Progress & { amount: string }) => {
    const { t } = useTranslation();
    // Identity is step 2, so its text changes once step 3 is reached.
    const identity = activeStepNumber > 2 ? 'COMPLETED' : 'INCOMPLETE';
    // The position sets the number shown, as index + 1, so reordering rows also affects the check
    // against 2 above.
    const steps = [
      ['first', t('ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SIGNED_UP')],
      ['middle', t(`ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.IDENTITY_VERIFICATION.${identity}`)],
      ['middle', t('ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.DEPOSIT_AND_TRADE')],
      ['last', t('ONBOARDING.SPIN_TO_WIN.REQUIREMENTS.SPINS', { amount })],
    ] as const;
    return (
      <Layout gap={1}>
        {steps.map(([groupPosition, text], index) => (
          <RequirementsListItem
            key={text}
            {...{ activeStepNumber, groupPosition, text }}
            stepNumber={index + 1}
          />
        ))}
      </Layout>
    );
  },
);
