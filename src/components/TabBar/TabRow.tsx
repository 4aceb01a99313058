import type { ReactElement } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

interface Props {
  tabs: ReactElement[];
  /** Stands in the middle, but outside the tabs' list, which may hold nothing else. */
  button: ReactElement | false;
}

/** All of one width. */
export function TabRow({ tabs, button }: Props) {
  const middle = Math.ceil(tabs.length / 2);
  const share = 100 / (tabs.length + 1);
  const start: DimensionValue = `${middle * share}%`;
  return (
    <View>
      <View role="tablist" style={styles.row}>
        {tabs.slice(0, middle)}
        {button && <View style={styles.place} />}
        {tabs.slice(middle)}
      </View>
      {button && <View style={[styles.button, { start, width: `${share}%` }]}>{button}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { flex: 1 },
  button: { position: 'absolute', top: 0, flexDirection: 'row' },
});
