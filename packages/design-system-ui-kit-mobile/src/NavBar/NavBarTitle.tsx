/*
 * Renders the bar's title as a level-one heading and picks its type and line count from an
 * estimate of its width. Inside a scrollable screen the heading is wrapped in a motion view,
 * elsewhere in a plain one.
 */
import { useAppDimensions, useTypeStyle } from '@frontend/design-system-core';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SCROLL_POSITION_ANIMATION_THRESHOLD,
  useHeaderScrollBehavior,
} from '../Screen/headerScroll';
import { ScreenScrollableContext } from '../Screen/screenContexts';
import { VorlanScreenMotionView } from '../ScreenMotion';
import { Text } from '../Text';

export interface NavBarTitleProps {
  title: string;
  isConsumer: boolean;
  /** Shows the title only once the content has been scrolled below it. */
  animateTitleOnScroll?: boolean;
  scrollOffset?: number;
  titleNumberOfLines?: number;
  /** Left and right of the title. */
  sideRoom?: number;
}

export function NavBarTitle({
  title,
  isConsumer,
  animateTitleOnScroll = false,
  scrollOffset = 0,
  titleNumberOfLines = 1,
  sideRoom = 0,
}: NavBarTitleProps) {
  const isScrollable = use(ScreenScrollableContext) !== undefined;
  const appearing = useHeaderScrollBehavior();
  const style = isConsumer ? undefined : styles.compact;
  const usualType = isConsumer ? 'heading5' : 'label1';
  const { width, fontScale } = useAppDimensions();
  // An estimate, which spares a measuring pass. At a font size of 16 and a scale of 1, a letter
  // counts as 8.32 points; with a width of 390 and 48 at each side, 294 remain, so 35 letters fit
  // and 36 are long.
  const letterWidth = useTypeStyle(usualType).fontSize * fontScale * LETTER_WIDTH;
  const isLong = title.length * letterWidth > width - 2 * sideRoom;
  const text = (
    <Text
      accessibilityRole="header"
      aria-level={1}
      numberOfLines={isLong ? Math.max(titleNumberOfLines, 2) : titleNumberOfLines}
      textAlign="center"
      type={isLong ? 'label2' : usualType}
    >
      {title}
    </Text>
  );
  // Must stay below the hooks, which have to run on every render.
  if (!isScrollable) return <View style={style}>{text}</View>;

  const inputRange = [scrollOffset, scrollOffset + SCROLL_POSITION_ANIMATION_THRESHOLD] as const;
  // Opacity 1 at both ends keeps the title visible. Using the same motion view as the appearing
  // title means that a change of `animateTitleOnScroll` does not remount the text.
  const staying = { keyframes: { inputRange, opacity: [1, 1] as const } };
  return (
    <VorlanScreenMotionView {...(animateTitleOnScroll ? appearing : staying)} style={style}>
      {text}
    </VorlanScreenMotionView>
  );
}

/** Of an average letter, in parts of the font's size. */
const LETTER_WIDTH = 0.52;

const styles = StyleSheet.create({
  compact: { backgroundColor: 'transparent', marginVertical: -1 },
});
