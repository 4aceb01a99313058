/*
 * Turns a step into a percentage for the bar: step 2 of 5 gives 40. Zero steps give 0 instead of a
 * division by zero.
 */
import { ProgressBar } from '@frontend/design-system-ui-kit-mobile';

interface StepsProgressBarProps {
  currentStep: number;
  totalSteps?: number;
}

export const StepsProgressBar = ({ currentStep, totalSteps = 5 }: StepsProgressBarProps) => (
  <ProgressBar
    max={100}
    min={0}
    size="sm"
    value={totalSteps === 0 ? 0 : (currentStep / totalSteps) * 100}
  />
);
