import { StyleSheet } from 'react-native';
import { GradientView } from '../primitives';
import type { ButtonBackgroundProps } from './ButtonBackground';

/** A background for `renderBackground` that runs from one colour to another. */
export const ButtonGradient = ({
  borderRadius,
  colors,
}: Pick<ButtonBackgroundProps, 'borderRadius'> & { colors: readonly [string, string] }) => (
  <GradientView
    colors={colors}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={[StyleSheet.absoluteFill, { borderRadius, overflow: 'hidden' }]}
  />
);
