/*
 * Draws two kinds of tappable question bubbles: one to begin a chat, with a prompt line above the
 * question, and one that follows an answer. Both hand their question text to onPress, so a caller
 * can use one handler for many bubbles. They share the bubble shape and differ in width and
 * background.
 */
import {
  Foundation,
  readColor,
  useCoreColors,
  useIsDarkTheme,
  useTheme,
} from '@frontend/design-system-core';
import { Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

/**
 * RelatedQuestionItem is memoised on these two props, so a caller that makes a new onPress at each
 * render loses the benefit.
 */
interface RelatedQuestionItemProps {
  questionText: string;
  onPress: (question: string) => void;
}

/**
 * The prompt text is only shown; a press hands on the question alone.
 */
interface ChatDefaultPromptItemProps extends RelatedQuestionItemProps {
  promptText: string;
}

/** A question to begin with, under what it is about. */
export function ChatDefaultPromptItem({
  promptText,
  questionText,
  onPress,
}: ChatDefaultPromptItemProps) {
  const { grey } = useCoreColors();
  const backgroundColor = useIsDarkTheme() ? grey['opacity-16'] : '#FFFFFF';
  return (
    <Touchable
      activeOpacity={1}
      activeScale={0.95}
      spacing={1}
      style={[styles.bubble, styles.wide, { backgroundColor }]}
      onPress={() => onPress(questionText)}
    >
      <Text spacingHorizontal={5} spacingTop={5} tone="neutral" type="body2">
        {promptText}
      </Text>
      <Text spacingBottom={5} spacingHorizontal={5} spacingTop={2} type="body2">
        {questionText}
      </Text>
    </Touchable>
  );
}

/** A question that goes on from an answer. */
export const RelatedQuestionItem = memo(function RelatedQuestionItem({
  questionText,
  onPress,
}: RelatedQuestionItemProps) {
  const backgroundColor = readColor('card', useTheme(), 'on-background');
  return (
    <Touchable
      activeOpacity={1}
      activeScale={0.95}
      style={[styles.bubble, styles.filling, { backgroundColor }]}
      onPress={() => onPress(questionText)}
    >
      <Text spacing={5} type="body2">
        {questionText}
      </Text>
    </Touchable>
  );
});

/**
 * The bottom right corner overrides the common radius. 'filling' grows along the main axis of its
 * parent, so it takes up the width only inside a horizontal layout, as RelatedQuestions gives it.
 */
const styles = StyleSheet.create({
  bubble: { borderRadius: Foundation.borderRadius[6], borderBottomRightRadius: 0 },
  wide: { alignSelf: 'stretch' },
  filling: { flex: 1, borderCurve: 'continuous' },
});
