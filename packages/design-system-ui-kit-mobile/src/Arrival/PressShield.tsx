import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { arePressesHeld, subscribeToPressHold } from './pressHold';

const swallow = () => true;

/**
 * Covers its parent while presses are held. One lies over the whole app, and one in each frame
 * that a phone may present above the app's own view.
 */
export function PressShield() {
  const isHeld = useSyncExternalStore(subscribeToPressHold, arePressesHeld, arePressesHeld);
  if (!isHeld) return null;
  return <View onStartShouldSetResponder={swallow} style={styles.shield} testID="PressShield" />;
}

const styles = StyleSheet.create({
  // Or the second click of a double click would select the texts below.
  shield: { position: 'absolute', inset: 0, zIndex: 1000, userSelect: 'none' },
});
