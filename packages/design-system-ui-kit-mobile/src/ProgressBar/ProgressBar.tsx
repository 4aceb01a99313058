/*
 * Draws a rounded track with a filled part whose width follows the progress. The themed bar picks
 * colours by tone and passes them to the foundation bar, which takes its colours as given and gets
 * both the share and the accessibility values from `readProgress`. The exported component is built
 * from these two.
 */
import {
  createComponentWithFoundation,
  useCoreColors,
  useIsDarkTheme,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BAR_HEIGHTS, type ProgressProps, type ProgressSize, readProgress } from './progressProps';

type ProgressBarTone = 'primary' | 'neutral';

export interface FoundationProgressBarProps extends ProgressProps {
  size?: ProgressSize;
  color: string;
  backgroundColor: string;
}

export interface ProgressBarProps
  extends ProgressProps,
    Partial<Omit<FoundationProgressBarProps, 'value'>> {
  tone?: ProgressBarTone;
}

export function useProgressBarColors(tone: ProgressBarTone = 'primary') {
  const { grey, purple } = useCoreColors();
  // Worked out before the tone is looked at, so that `useIsDarkTheme` runs on every render, as a
  // hook must.
  const primary = purple[useIsDarkTheme() ? 400 : 500];
  return {
    backgroundColor: grey['opacity-16'],
    barColor: tone === 'neutral' ? grey[500] : primary,
  };
}

/**
 * A new value makes the bar slide to its width within 300 ms instead of jumping.
 */
const growing = { transitionProperty: 'width', transitionDuration: 300 } as const;

function FoundationBar(props: FoundationProgressBarProps) {
  const { size = 'md', color, backgroundColor } = props;
  const { spacingStyle } = useSpacingStyle(props);
  // `share` runs from 0 to 1: a value of 13 between 10 and 20 gives 0.3 and a width of 30%.
  const { share, viewProps } = readProgress(props);
  return (
    <View
      {...viewProps}
      style={[styles.bar, { height: BAR_HEIGHTS[size], backgroundColor }, spacingStyle]}
    >
      <Animated.View
        style={[styles.bar, growing, { width: `${100 * share}%`, backgroundColor: color }]}
      />
    </View>
  );
}

function ThemedBar({ tone, ...props }: ProgressBarProps) {
  const { backgroundColor, barColor } = useProgressBarColors(tone);
  // The props come last, so a colour from the caller wins over the tone's.
  return <FoundationBar backgroundColor={backgroundColor} color={barColor} {...props} />;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignSelf: 'stretch', overflow: 'hidden', borderRadius: 4 },
});

export const ProgressBar = createComponentWithFoundation(ThemedBar, FoundationBar);
