import { Foundation } from '@frontend/design-system-core';
import { CheckCircle } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { SchemaText } from '../texts/SchemaText';
import { type LayoutAttributes, SchemaLayout } from './SchemaLayout';

interface Step {
  key: string;
  label: string;
  completed?: boolean;
  description?: string;
  completedDescription?: string;
}

interface StepperItemProps {
  step: Step;
  stepNumber: number;
  hasConnector: boolean;
}

export const StepperItem = ({ step, stepNumber, hasConnector }: StepperItemProps) => (
  <Layout align="start" gap={3} horizontal>
    <Layout align="center" gap={2} spacingBottom={2} style={styles.marks}>
      {step.completed ? (
        <CheckCircle size="lg" tone="positive" />
      ) : (
        <Text tone="neutral" type="editorial5">{`${String(stepNumber).padStart(2, '0')}.`}</Text>
      )}
      {hasConnector && <View style={step.completed ? styles.walked : styles.ahead} />}
    </Layout>
    <Layout flex gap={1}>
      <SchemaText i18nKey={step.label} tone="primary" type="label1" />
      {step.completed ? (
        <SchemaText i18nKey={step.completedDescription} tone="positive" type="body4" />
      ) : (
        <SchemaText i18nKey={step.description} tone="neutral" type="body2" />
      )}
    </Layout>
  </Layout>
);

export function ProgressStepper({
  steps = [],
  ...layout
}: LayoutAttributes & { steps?: readonly Step[] }) {
  if (steps.length === 0) return null;
  return (
    <SchemaLayout {...layout}>
      {steps.map((step, place) => (
        <StepperItem
          key={step.key}
          hasConnector={place < steps.length - 1}
          step={step}
          stepNumber={place + 1}
        />
      ))}
    </SchemaLayout>
  );
}

const styles = StyleSheet.create({
  marks: { width: 40 },
  walked: { width: 2, height: 32, backgroundColor: Foundation.color.green[400] },
  ahead: { width: 2, height: 41, backgroundColor: Foundation.color.grey[700] },
});
