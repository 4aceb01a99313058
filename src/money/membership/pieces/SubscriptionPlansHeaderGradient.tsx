import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import { GradientView } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const HEIGHT = 291;

const VIOLET = [
  ['#0f0a3100', 0],
  ['#0f0a3173', 0.1],
  ['#21176573', 0.2],
  ['#6c48b973', 0.5],
  ['#21176573', 0.8],
  ['#0f0a3173', 0.9],
  ['#0f0a3100', 1],
] as const;

const GLOW = {
  colors: VIOLET.map(([color]) => color),
  locations: VIOLET.map(([, location]) => location),
};

/** A glow behind the top of the screen, which only the dark theme has. */
export function SubscriptionPlansHeaderGradient() {
  const { top } = useSafeAreaInsets();
  if (!useIsDarkTheme()) return null;
  return <GradientView {...GLOW} style={[styles.glow, { height: HEIGHT + top }]} />;
}

/** The same in a scrolling screen with margins, from below its header on. */
export const HeaderGlow = () => (
  <View style={styles.frame}>
    <SubscriptionPlansHeaderGradient />
  </View>
);

const styles = StyleSheet.create({
  frame: { height: 0, marginHorizontal: -Foundation.spacing[5] },
  glow: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
