import { isPro, readColor, useTheme } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type Elevation, getBoxShadowStyle, useContainerShadow } from '../Container';
import { Touchable } from '../Touchable';
import type { useNotificationColors } from './useNotificationColors';

type BoxProps = Pick<
  ViewProps,
  'accessibilityHint' | 'accessibilityLabel' | 'onLayout' | 'style' | 'testID'
>;

export interface NotificationSurfaceProps extends BoxProps {
  /** Makes the whole notification pressable. */
  onPress?: () => void;
  fullHeight?: boolean;
  elevation?: Elevation;
  /** In the Pro app, lets the content below shine through. */
  proHasBlurBackground?: boolean;
  /** In the Pro app, stands on the plain surface colour. */
  proHasSolidBackground?: boolean;
}

/** The coloured box, which can be pressed as a whole. */
export function NotificationSurface({
  colors,
  boxStyle,
  hasControls,
  onPress,
  fullHeight = false,
  elevation = 'none',
  proHasBlurBackground = false,
  proHasSolidBackground = false,
  style,
  children,
  ...viewProps
}: NotificationSurfaceProps & {
  colors: ReturnType<typeof useNotificationColors>;
  boxStyle: ViewStyle;
  /** Buttons inside, which a screen reader must still reach one by one. */
  hasControls: boolean;
  children: ReactNode;
}) {
  const glassColor = readColor('container', useTheme(), 'glass');
  const shadow = getBoxShadowStyle(useContainerShadow({ elevation }));
  const surfaces = [
    { isUsed: isPro && proHasBlurBackground, color: glassColor },
    { isUsed: isPro && proHasSolidBackground, color: colors.absoluteBackgroundColor },
  ];
  const backgroundColor = surfaces.find(({ isUsed }) => isUsed)?.color ?? colors.backgroundColor;
  const shared = {
    ...viewProps,
    style: [styles.box, boxStyle, { backgroundColor }, shadow, fullHeight && styles.full, style],
  };
  if (!onPress) return <View {...shared}>{children}</View>;
  return (
    <Touchable
      {...shared}
      accessible={!hasControls}
      accessibilityRole={hasControls ? 'none' : 'button'}
      activeBackgroundColor={colors.activeBackgroundColor}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', justifyContent: 'flex-start', borderCurve: 'continuous' },
  full: { flexGrow: 1 },
});
