/*
 * Draws the Apple logo in a box that takes its size, radius and background from the round icon
 * styles, or a skeleton of the same box.
 */
import { getFoundationalComponent, isPay, useTheme } from '@frontend/design-system-core';
import { LogoApple } from '@frontend/design-system-icons';
import {
  type CircleIconProps,
  Skeleton,
  useCircleIconStyles,
} from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

const Logo = getFoundationalComponent(LogoApple);

/**
 * A theme missing from this list gets the white logo, so a new light theme has to be added here.
 */
const LIGHT_THEMES: readonly string[] = ['bixo-light', 'light', 'trade-light', 'trade-fe-light'];

/** Like a round icon, but Apple allows its logo only in black or white. */
export function AppleIcon({
  skeleton,
  size = 'md',
  tone = 'neutral',
  emphasis = 'low',
}: Partial<Pick<CircleIconProps, 'skeleton' | 'size' | 'tone' | 'emphasis'>>) {
  const look = useCircleIconStyles({ size, tone, emphasis, variant: 'filled' });
  const { backgroundColor, borderRadius, height, iconSize } = look;
  // `useTheme` is a hook, so it has to run before the early return for the skeleton.
  const color = LIGHT_THEMES.includes(useTheme()) ? '#15120F' : '#FFFFFF';
  const box = [styles.box, isPay && styles.pay, { width: height, height, borderRadius }];
  if (skeleton) return <Skeleton style={box} />;
  return (
    <View style={[box, { backgroundColor }]}>
      <Logo color={color} size={iconSize} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  pay: { marginLeft: -3, marginRight: -5 },
});
