/*
 * Draws the Messari mark with the name beside it, once in a fixed colour and once in the theme's
 * primary text colour. Both share the mark and the row style. The outer view is a single
 * accessible image with a label, while the drawing itself is hidden from screen readers.
 */
import { useTextColor } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const PLAIN_COLOR = '#83889A';
/**
 * Equal to the height of the viewBox, as the width of 16 is to its width, so the mark is drawn at
 * a scale of 1.
 */
const HEIGHT = 12;

function Mark({ color }: { color: string }) {
  return (
    <Svg aria-hidden height={HEIGHT} viewBox="0 0 16 12" width={16}>
      <Path d="M0 12V0l8 7 8-7v12h-3V6.6L8 11 3 6.6V12Z" fill={color} />
    </Svg>
  );
}

/** The mark of the company whose research the answers use, in one colour for all themes. */
export const MessariLogo = () => (
  <View accessible accessibilityLabel="Messari" accessibilityRole="image" style={styles.logo}>
    <Mark color={PLAIN_COLOR} />
    <Text tone="neutral" type="label4">
      Messari
    </Text>
  </View>
);

export function ThemedMessariLogo() {
  const color = useTextColor({ tone: 'primary' });
  return (
    <View accessible accessibilityLabel="Messari" accessibilityRole="image" style={styles.logo}>
      <Mark color={color} />
      <Text type="label4">Messari</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
