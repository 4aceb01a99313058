/*
 * Stacks the related questions above the chat error, in a footer that can grow into spare height.
 */
import { StyleSheet, View } from 'react-native';
import { RelatedQuestions } from '../prompts/RelatedQuestions';
import { ChatError } from './ChatError';

export const ChatListFooter = () => (
  <View style={styles.footer}>
    <RelatedQuestions />
    <ChatError />
  </View>
);

const styles = StyleSheet.create({ footer: { flexGrow: 1, minHeight: 10 } });
