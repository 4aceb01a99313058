/*
 * Draws one option of a question as a bordered button that can be marked as selected. It keeps no
 * state: the parent decides what is selected and gets the question id and the option's value on a
 * press.
 */
import { CheckCircle } from '@frontend/design-system-icons';
import { Badge, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import type { QuestionOption } from '../../projection/types';

export interface QuestionOptionButtonProps {
  questionLabel: string;
  questionId: string;
  option: QuestionOption;
  selected: boolean;
  isInteractive: boolean;
  onSelect: (questionId: string, value: string) => void;
  borderColor: string;
}

/**
 * An option without a value answers with its id, so { id: 'a' } reports 'a'. The spoken label
 * starts with the question, as several questions may stand on one card with similar options.
 */
export const QuestionOptionButtonComponent = ({
  questionLabel,
  questionId,
  option: { id, label, value = id, tag },
  selected,
  isInteractive,
  onSelect,
  borderColor,
}: QuestionOptionButtonProps) => {
  // Label and tag share this tone, so they change together.
  const tone = selected ? 'primary' : 'neutral';
  return (
    <Touchable
      accessibilityLabel={`${questionLabel} ${label}`}
      accessibilityState={{ selected }}
      disabled={!isInteractive}
      style={[styles.option, { borderColor }]}
      onPress={() => onSelect(questionId, value)}
    >
      <Layout align="start" flex gap={2}>
        <Text tone={tone} type="body4">
          {label}
        </Text>
        {tag && <Badge emphasis="low" size="sm" text={tag} tone={tone} />}
      </Layout>
      {selected && <CheckCircle size="md" tone="positive" />}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
});
