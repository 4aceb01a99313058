/*
 * Lists the options of the current question as rows and sends the pressed one to onAnswer. The
 * index of the pressed row is kept here while the answer is on its way, and it both colours that
 * row and disables the whole list. If the answer is refused, the index is cleared and the rows can
 * be pressed again. The rows are memoized with a comparison of their own, so it has to keep up
 * with their props.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { holdPresses, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback } from '@frontend/hooks';
import { memo, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import type { ActiveQuestion } from '../../projection/types';

export interface OptionRowProps {
  label: string;
  optionValue: string;
  index: number;
  /** The row that was pressed, while its answer is on its way. */
  localSelectedIndex: number | undefined;
  reduceMotion: boolean;
  selectedBg: string;
  defaultBg: string;
  onPressOption: (index: number, value: string) => void;
}

/**
 * Names each prop by hand. A prop added to the row but not to this list would change without the
 * row being drawn again.
 */
export const areOptionRowPropsEqual = (previous: OptionRowProps, next: OptionRowProps): boolean =>
  previous.label === next.label &&
  previous.optionValue === next.optionValue &&
  previous.index === next.index &&
  previous.localSelectedIndex === next.localSelectedIndex &&
  previous.reduceMotion === next.reduceMotion &&
  previous.selectedBg === next.selectedBg &&
  previous.defaultBg === next.defaultBg &&
  previous.onPressOption === next.onPressOption;

/**
 * The memo only helps while onPressOption keeps its identity from one render to the next, as the
 * comparison checks it too.
 */
const OptionRow = memo(function OptionRow({
  label,
  optionValue,
  index,
  localSelectedIndex,
  reduceMotion,
  selectedBg,
  defaultBg,
  onPressOption,
}: OptionRowProps) {
  // Before a press the selected index is undefined, which equals no index, so the first row isn't
  // coloured by mistake.
  const backgroundColor = index === localSelectedIndex ? selectedBg : defaultBg;
  return (
    <Touchable
      disabled={localSelectedIndex !== undefined}
      onPress={() => onPressOption(index, optionValue)}
    >
      <Animated.View
        style={[
          styles.option,
          { backgroundColor },
          !reduceMotion && { transitionProperty: 'backgroundColor', transitionDuration: 150 },
        ]}
      >
        <Text type="label3">{label}</Text>
      </Animated.View>
    </Touchable>
  );
}, areOptionRowPropsEqual);

interface AnswerOptionsProps {
  question: ActiveQuestion;
  /** Whether the answer was taken. */
  onAnswer: (value: string, label: string) => Promise<boolean>;
}

/** The answers to the question that the assistant asks now, above the field to write in. */
export function AnswerOptions({ question, onAnswer }: AnswerOptionsProps) {
  const theme = useTheme();
  // Undefined means that no answer is on its way. Index 0 is a real choice, so this must be
  // compared with undefined and not tested for truth.
  const [selectedIndex, setSelectedIndex] = useState<number>();
  const reduceMotion = useReducedMotion();

  // The second tap of a double tap would answer the next question, which stands in the same place.
  useLayoutEffect(holdPresses, []);

  // Kept as one callback for the whole list; the row passes its own index and value.
  const select = useLatestCallback(async (index: number, value: string) => {
    // One answer at a time: a press is dropped while an earlier one still holds the list.
    if (selectedIndex !== undefined) return;
    // Set before waiting, so that the row shows the press at once and the others are locked.
    setSelectedIndex(index);
    // Where no option stands at that index, the raw value serves as the label.
    const isTaken = await onAnswer(value, question.options[index]?.label ?? value);
    // A taken answer leaves the choice in place, so the list stays locked.
    if (!isTaken) setSelectedIndex(undefined);
  });

  return (
    <ScrollView
      accessibilityLabel={question.questionText}
      contentContainerStyle={styles.options}
      keyboardShouldPersistTaps="handled"
      role="group"
      style={styles.list}
    >
      {question.options.map(({ id, label, value }, index) => (
        <OptionRow
          defaultBg={readColor('card', theme, 'on-background')}
          index={index}
          key={id}
          label={label}
          localSelectedIndex={selectedIndex}
          optionValue={value}
          reduceMotion={reduceMotion}
          selectedBg={readColor('card', theme, 'selected')}
          onPressOption={select}
        />
      ))}
    </ScrollView>
  );
}

/**
 * The components above read the styles only when they render, so these constants may stand below
 * them. The spacing must still come before the style sheet, which uses it at once.
 */
const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  // Some of the fifth option shows that there are more.
  list: { flexGrow: 0, maxHeight: 220 },
  options: { gap: spacing[3], paddingHorizontal: spacing[5] },
  option: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: spacing[5],
    paddingVertical: spacing[3],
    borderRadius: borderRadius[6],
  },
});
