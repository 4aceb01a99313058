import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { arePressesHeld, PRESS_HOLD_MS, subscribeToPressHold } from './pressHold';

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

/** Covers its parent, a row, for a moment after something has joined or left it and moved the others. */
export function RowShield({ names }: { names: readonly (string | null)[] }) {
  const row = names.join();
  const [settled, setSettled] = useState(row);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(row), PRESS_HOLD_MS);
    return () => clearTimeout(timer);
  }, [row]);
  if (row === settled) return null;
  return <View onStartShouldSetResponder={swallow} style={styles.shield} testID="RowShield" />;
}

const styles = StyleSheet.create({
  // Or the second click of a double click would select the texts below.
  shield: { position: 'absolute', inset: 0, zIndex: 1000, userSelect: 'none' },
});
