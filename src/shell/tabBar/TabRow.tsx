import { RowShield } from '@frontend/design-system-ui-kit-mobile';
import type { ReactElement } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

interface Props {
  tabs: ReactElement[];
  /** Stands in the middle, but outside the tabs' list, which may hold nothing else. */
  button: ReactElement | false;
}

/** All of one width, unless the tabs on either side share their room by themselves. */
export function TabRow({ tabs, button }: Props) {
  const middle = Math.ceil(tabs.length / 2);
  const share = 100 / (tabs.length + 1);
  const start: DimensionValue = `${middle * share}%`;
  return (
    <View>
      <View role="tablist" style={styles.row}>
        <View style={[styles.row, { flex: middle }]}>{tabs.slice(0, middle)}</View>
        {button && <View style={styles.place} />}
        <View style={[styles.row, { flex: tabs.length - middle }]}>{tabs.slice(middle)}</View>
      </View>
      {button && <View style={[styles.button, { start, width: `${share}%` }]}>{button}</View>}
      {/* A customer's first session on a device doesn't know at once whether they may earn. */}
      <RowShield names={tabs.map(({ key }) => key)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  place: { flex: 1 },
  button: { position: 'absolute', top: 0, flexDirection: 'row' },
});
