/*
 * Draws one step of a plan as a card with an icon, a title and an optional subtitle. The step's
 * number and the total decide both how the card joins its neighbours and how a finished step
 * looks, so callers have to pass the two consistently. InstructionRow keeps the texts for itself
 * and passes the remaining props on to InstructionIcon.
 */
import { isPro } from '@frontend/design-system-core';
import { CheckSmall, CloseSmall, Lock } from '@frontend/design-system-icons';
import {
  Card,
  type CardProps,
  CircleIcon,
  CircleIconText,
  ListItem,
} from '@frontend/design-system-ui-kit-mobile';
import type { IncentiveStepStatus } from '@frontend/rewards-core';

/** Steps count from 1. */
export function getInstructionListItemPosition(
  stepNumber: number,
  totalNumberOfSteps: number,
): NonNullable<CardProps['groupPosition']> {
  // A lone step is also step 1, so this has to be tested before "first". Of three steps, 1 is
  // first, 2 is middle and 3 is last.
  if (totalNumberOfSteps === 1) return 'single';
  if (stepNumber === 1) return 'first';
  return stepNumber === totalNumberOfSteps ? 'last' : 'middle';
}

interface InstructionIconProps {
  stepStatus: IncentiveStepStatus | 'failed';
  stepNumber: number;
  totalNumberOfSteps: number;
  locked?: boolean;
}

/** A step that has ended shows how, even on a plan that is locked by now. */
export function InstructionIcon({
  stepStatus,
  stepNumber,
  totalNumberOfSteps,
  locked = false,
}: InstructionIconProps) {
  if (stepStatus === 'failed') {
    return <CircleIcon emphasis="low" icon={CloseSmall} size="md" tone="negative" />;
  }
  if (stepStatus === 'completed') {
    // Only the final step gets the strong, positive check mark: of three completed steps, 1 and 2
    // stay neutral and 3 stands out.
    const isLast = stepNumber === totalNumberOfSteps;
    return (
      <CircleIcon
        emphasis={isLast ? 'high' : 'low'}
        icon={CheckSmall}
        size="md"
        tone={isLast ? 'positive' : 'neutral'}
      />
    );
  }
  // Comes before the number is drawn, so an active step on a locked plan shows the lock and not
  // its highlighted number.
  if (locked) return <CircleIcon emphasis="low" icon={Lock} size="md" tone="neutral" />;
  const isActive = stepStatus === 'active';
  return (
    <CircleIconText
      emphasis={isActive ? 'high' : 'low'}
      size={isPro ? 'sm' : 'md'}
      text={`${stepNumber}`}
      tone={isActive ? 'primary' : 'neutral'}
    />
  );
}

export interface InstructionRowProps extends InstructionIconProps {
  title: string;
  subtitle: string;
  /** Long titles take several lines. */
  wrapLabel?: boolean;
}

export const InstructionRow = ({
  title,
  subtitle,
  wrapLabel = false,
  ...step
}: InstructionRowProps) => (
  <Card groupPosition={getInstructionListItemPosition(step.stepNumber, step.totalNumberOfSteps)}>
    <ListItem icon={<InstructionIcon {...step} />} verticalPaddingSize="none">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap={wrapLabel}>{title}</ListItem.LeftPrimaryLabel>
        {subtitle !== '' && <ListItem.SecondaryLabel wrap>{subtitle}</ListItem.SecondaryLabel>}
      </ListItem.Left>
    </ListItem>
  </Card>
);
