/*
 * Draws one option of a choice as a pressable card with a radio or checkbox mark at its end,
 * together with the label, badge and description of an option. The card takes the press and
 * carries the accessibility role, while the mark mirrors `isSelected` and `hasError`. Nothing here
 * holds state, so a press shows no change until the parent passes a new `isSelected`.
 */
import {
  Badge,
  Card,
  Checkbox,
  type GroupPosition,
  Layout,
  Radio,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import type { ChoiceOption } from '../../navigation';

interface ChoiceCardProps {
  role: 'checkbox' | 'radio';
  isSelected: boolean;
  hasError?: boolean;
  groupPosition?: GroupPosition;
  onPress: () => void;
  testID?: string;
  children: ReactNode;
}

/** Only shows the state: the whole card or row is the control. */
export function ChoiceMark({
  role,
  isSelected,
  hasError,
}: Pick<ChoiceCardProps, 'hasError' | 'isSelected' | 'role'>) {
  const Mark = role === 'radio' ? Radio : Checkbox;
  return (
    <Layout aria-hidden pointerEvents="none">
      <Mark error={hasError} selected={isSelected} size="lg" />
    </Layout>
  );
}

export function ChoiceCard({ role, isSelected, hasError, children, ...card }: ChoiceCardProps) {
  return (
    <Card {...card} accessibilityRole={role} selected={isSelected} variant="on-background">
      <Layout align="center" gap={4} horizontal>
        <Layout flex gap={1}>
          {children}
        </Layout>
        <ChoiceMark hasError={hasError} isSelected={isSelected} role={role} />
      </Layout>
    </Card>
  );
}

/**
 * The label may shrink, so a long one gives way to the badge beside it. Its text type depends on
 * whether a description follows.
 */
export const OptionTexts = ({
  option: { label, description, badge },
}: {
  option: ChoiceOption;
}) => (
  <>
    <Layout align="center" gap={2} horizontal>
      <Text flexShrink={1} type={description ? 'label1' : 'body1'}>
        {label}
      </Text>
      {badge && <Badge alignSelf="center" emphasis="low" size="sm" text={badge} tone="neutral" />}
    </Layout>
    {description && (
      <Text tone="neutral" type="body2">
        {description}
      </Text>
    )}
  </>
);
