import { Layout } from '@frontend/design-system-ui-kit-mobile';
import type { IncentiveCondition } from '@frontend/rewards-core';
import { Section } from '../../components';
import {
  LINES,
  RefereeRequirementsLineUnknown,
  type RequirementKey,
  type RequirementPlan,
} from './lines';
import { useTranslation } from './texts';

interface RefereeRequirementsProps {
  type: 'individual';
  plan: RequirementPlan;
  conditions: readonly IncentiveCondition[];
  /** Without it, no line can be pressed. */
  onPress?: (key: RequirementKey) => void;
}

/** Levels are lines of their own. The first that is open is the one to do next. */
export function RefereeRequirements({ plan, conditions, onPress }: RefereeRequirementsProps) {
  const { t } = useTranslation();
  const steps = conditions.flatMap((condition) => condition.milestones ?? condition);
  if (steps.length === 0) return null;
  const next = steps.findIndex(({ isCompleted }) => !isCompleted);
  const positionOf = (index: number) => {
    if (index === 0) return 'first';
    return index === steps.length - 1 ? 'last' : 'middle';
  };
  return (
    <Section title={t('refereeScreen.requirements.title')} titleSpacingStart={0}>
      <Layout gap={1}>
        {steps.map((condition, index) => {
          const Line = LINES[condition.type] ?? RefereeRequirementsLineUnknown;
          return (
            <Line
              active={index === next && !plan.isOver}
              bulletNumber={index + 1}
              condition={condition}
              grouped={steps.length > 1}
              // biome-ignore lint/suspicious/noArrayIndexKey: the steps of a plan keep their places
              key={index}
              onPress={onPress}
              plan={plan}
              position={positionOf(index)}
            />
          );
        })}
      </Layout>
    </Section>
  );
}
