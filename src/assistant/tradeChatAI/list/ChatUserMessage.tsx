/*
 * Draws one question of the customer as a bubble at the end side of the list. A parent passes only
 * the id; the text is observed from the store, so a change of text redraws the row even though
 * memo skips renders with the same id. The row also reports its height through the measuring hook.
 */
import { Foundation, useCoreColors } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppThemeProvider } from '../../../base/theme';
import { messagesById$ } from '../store/chatStore';
import { useMeasureLayoutMessage } from './useMeasureLayoutMessage';

/**
 * Being a component of its own, it calls useCoreColors below the AppThemeProvider of the row; in
 * ChatUserMessage the call would run above it.
 */
function Bubble({ text }: { text: string }) {
  const { grey } = useCoreColors();
  return (
    <View style={[styles.bubble, { backgroundColor: grey[1100] }]}>
      <Text selectable spacingHorizontal={4} spacingVertical={3} tone="inverted" type="label1">
        {text}
      </Text>
    </View>
  );
}

/** What the customer has asked: light on dark in both themes. */
export const ChatUserMessage = memo(function ChatUserMessage({ messageId }: { messageId: string }) {
  const text = useObserved(() => messagesById$[messageId]?.text.get());
  const measuring = useMeasureLayoutMessage(messageId);
  // Covers an unknown id as well as an empty text. It has to stay below the hooks, which React
  // needs called in the same order at every render.
  if (!text) return null;
  return (
    <View {...measuring} role="article" style={styles.row}>
      <AppThemeProvider theme="light">
        <Bubble text={text} />
      </AppThemeProvider>
    </View>
  );
});

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', paddingHorizontal: spacing[5], paddingVertical: spacing[4] },
  bubble: {
    maxWidth: '88%',
    borderRadius: borderRadius[6],
    borderBottomRightRadius: borderRadius[3],
  },
});
