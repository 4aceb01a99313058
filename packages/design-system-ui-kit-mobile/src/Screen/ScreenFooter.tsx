/*
 * Sets a screen's main actions on the screen's own background colour, with a fade above them and
 * the lower safe area as padding below. The colour follows the tone that the surrounding screen
 * provides.
 */
import { createContext, type ReactNode, use } from 'react';
import { View } from 'react-native';
import { GradientContainer } from './GradientContainer';
import { ClearOfEdges, useInsets } from './safeArea';
import { ScreenToneContext } from './screenContexts';
import { useTakesBottom } from './takenBottom';
import { useScreenBackgroundColor } from './useScreenBackgroundColor';

/**
 * `Screen` wraps its `footer` in a `ScreenFooter` already, so a `Screen.Footer` passed there would
 * be the second one.
 */
const InsideFooter = createContext(false);

/** The main actions, below the scrolling content, which fades out towards them. */
export function ScreenFooter({ children }: { children: ReactNode }) {
  const isNested = use(InsideFooter);
  const { bottom } = useInsets();
  const onLayout = useTakesBottom();
  const backgroundColor = useScreenBackgroundColor({ tone: use(ScreenToneContext) });
  // An inner footer adds no second fade or padding. This return has to follow the hooks, which
  // must run in the same order on every render.
  if (isNested) return children;
  return (
    <GradientContainer color={backgroundColor}>
      <View onLayout={onLayout} style={{ backgroundColor, paddingBottom: bottom }}>
        <InsideFooter value={true}>
          <ClearOfEdges bottom>{children}</ClearOfEdges>
        </InsideFooter>
      </View>
    </GradientContainer>
  );
}
