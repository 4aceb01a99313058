import { readColor, type Tone, useTextColor, useTheme } from '@frontend/design-system-core';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsInContainer } from '../Container';
import { ScreenToneContext } from '../Screen/screenContexts';
import { type DotBadgePosition, INNER_SIZE, OUTER_SIZE, POSITION_TO_STYLE_MAP } from './positions';

export interface DotBadgeProps {
  hide?: boolean;
  /** Left and right change places in a right-to-left layout. */
  position?: DotBadgePosition;
  tone?: Tone;
  children: ReactNode;
}

/** Marks its child as having news. The dot is silent: say what is new in the child's label. */
export function DotBadge({
  hide = false,
  position = 'top-right-within-border',
  tone = 'brand',
  children,
}: DotBadgeProps) {
  const backgroundColor = useTextColor({ tone });
  const isNeutralScreen = use(ScreenToneContext) === 'neutral';
  const isOnSurface = useIsInContainer() || isNeutralScreen;
  const borderColor = readColor('BG', useTheme(), isOnSurface ? 'container-bg' : 'main-bg');
  const { left: start, right: end, ...place } = POSITION_TO_STYLE_MAP[position];
  return (
    <View style={styles.unstretched}>
      <View>
        {children}
        {!hide && (
          <View
            style={[styles.dot, place, { start, end, backgroundColor, borderColor }]}
            testID="DotBadge"
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  unstretched: { flexDirection: 'row', alignItems: 'center' },
  dot: {
    position: 'absolute',
    width: OUTER_SIZE,
    height: OUTER_SIZE,
    borderRadius: OUTER_SIZE / 2,
    borderWidth: (OUTER_SIZE - INNER_SIZE) / 2,
    pointerEvents: 'none',
  },
});
