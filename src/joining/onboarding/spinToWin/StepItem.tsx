/*
 * Draws one numbered step as a card whose icon, text tone and disabled state follow from its
 * status. The groupPosition is handed to the card, so the caller has to say which step is first
 * and last.
 */
import { CheckSmall } from '@frontend/design-system-icons';
import {
  Card,
  CircleIcon,
  CircleIconText,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export type StepStatus = 'completed' | 'active' | 'incomplete';

export interface StepItemProps {
  stepNumber: number;
  text: string;
  status: StepStatus;
  groupPosition: 'first' | 'middle' | 'last';
  bottomContent?: ReactNode;
}

/**
 * A completed step loses its number to a check mark; the other two states keep it and differ in
 * tone alone.
 */
function StepIcon({ stepNumber, status }: Pick<StepItemProps, 'stepNumber' | 'status'>) {
  if (status === 'completed')
    return <CircleIcon emphasis="low" icon={CheckSmall} size="sm" tone="neutral" />;
  const tone = status === 'active' ? 'primary' : 'neutral';
  return <CircleIconText emphasis="low" size="sm" text={String(stepNumber)} tone={tone} />;
}

export const StepItem = memo(
  ({ stepNumber, text, status, groupPosition, bottomContent }: StepItemProps) => (
    <Card groupPosition={groupPosition} paddingSize="sm">
      <ListItem
        disabled={status === 'completed'}
        icon={<StepIcon status={status} stepNumber={stepNumber} />}
        verticalPaddingSize="none"
      >
        <ListItem.Left>
          <Text tone={status === 'completed' ? 'dimmed' : 'primary'} type="body1">
            {text}
          </Text>
        </ListItem.Left>
      </ListItem>
      {bottomContent && <View style={styles.bottom}>{bottomContent}</View>}
    </Card>
  ),
);

/**
 * The start margin follows the reading direction, so the indent changes sides in right-to-left
 * layouts. The component above may use this constant because it reads it only when it renders.
 */
const styles = StyleSheet.create({ bottom: { marginStart: 44 } });
