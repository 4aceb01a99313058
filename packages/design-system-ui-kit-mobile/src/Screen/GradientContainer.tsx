import { parseColor } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GradientView, type GradientViewProps } from '../primitives';

/** How far it reaches above its children, in layout points. */
export const FADE_HEIGHT = 16;

export interface GradientContainerProps extends Pick<GradientViewProps, 'end' | 'start'> {
  /** Lies over the lower end of its parent; otherwise the fade stands above the children. */
  absolute?: boolean;
  color: string;
  /** In layout points. */
  height?: number | null;
  children?: ReactNode;
}

/** Lets what lies below fade into a colour. */
export function GradientContainer({
  absolute = false,
  color,
  height = FADE_HEIGHT,
  start,
  end,
  children,
}: GradientContainerProps) {
  const [red, green, blue] = parseColor(color);
  const shades = [0, 1].map((opacity) => `rgba(${red}, ${green}, ${blue}, ${opacity})`);
  const gradient = { colors: shades, locations: [0, 0.8], start, end };
  const size = height ?? undefined;

  if (absolute) {
    return (
      <View pointerEvents="box-none" style={[styles.lowerEnd, { height: size }]}>
        <GradientView {...gradient} style={[StyleSheet.absoluteFill, styles.untouchable]} />
        {children}
      </View>
    );
  }
  return (
    <View>
      <GradientView
        {...gradient}
        style={[styles.above, styles.untouchable, { top: size && -size, height: size }]}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  above: { position: 'absolute', left: 0, right: 0 },
  lowerEnd: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  untouchable: { pointerEvents: 'none' },
});
