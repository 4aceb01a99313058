/*
 * Puts the text in a polite live region that takes up one transparent point.
 */
import { StyleSheet, Text } from 'react-native';

export const Announcement = ({ text }: { text: string }) => (
  <Text aria-live="polite" role="status" style={styles.unseen}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
});
