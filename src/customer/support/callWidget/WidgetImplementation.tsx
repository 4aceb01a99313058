import {
  Foundation,
  isRightToLeft,
  useAppDimensions,
  useIsDarkTheme,
} from '@frontend/design-system-core';
import { Overlay } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '../../../base/navigation';
import { AppThemeProvider } from '../../../base/theme';

import { clampTo, useSnapDrag } from '../../../components/useSnapDrag';
import { CallPill } from './CallPill';
import { callWidgetState$, persistPosition } from './callWidgetState';

const WIDTH = 256;
const HEIGHT = 60;
const MARGIN = Foundation.spacing[4];
/** Leaves a screen's bar free above, and below its two buttons or the tabs. */
const BAR_HEIGHT = 56;
const FOOTER_HEIGHT = 160;

const onPressMaximize = () => openRoute('InAppSupportVoipCallScreen');

function DraggablePill({ maxX, maxY, top }: { maxX: number; maxY: number; top: number }) {
  const { position, hasInitialized } = callWidgetState$.peek();
  const { gesture, translateX, translateY, unlessDragged } = useSnapDrag({
    bounds: { minX: 0, maxX, minY: 0, maxY },
    middle: { x: maxX / 2, y: maxY / 2 },
    start: hasInitialized
      ? { x: clampTo(position.x, 0, maxX), y: clampTo(position.y, 0, maxY) }
      : { x: maxX, y: maxY },
    onRest: persistPosition,
  });
  // A view that stands at the start of the line begins at the right edge there.
  const origin = isRightToLeft() ? maxX : 0;
  const moving = useAnimatedStyle(() => ({
    transform: [{ translateX: translateX.get() - origin }, { translateY: translateY.get() }],
  }));
  return (
    <GestureDetector gesture={gesture}>
      <Animated.View style={[styles.widget, { top }, moving]} testID="CallWidget">
        {/* In the other theme it stands out from every screen's cards. */}
        <AppThemeProvider theme={useIsDarkTheme() ? 'light' : 'dark'}>
          <CallPill onPressMaximize={onPressMaximize} unlessDragged={unlessDragged} />
        </AppThemeProvider>
      </Animated.View>
    </GestureDetector>
  );
}

export function WidgetImplementation() {
  const { width, height } = useAppDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const maxX = Math.max(width - WIDTH - 2 * MARGIN, 0);
  const maxY = Math.max(height - top - bottom - BAR_HEIGHT - HEIGHT - FOOTER_HEIGHT, 0);
  return (
    <Overlay layer="float">
      {/* Another size of the window is another area, in which it takes its corner anew. */}
      <DraggablePill key={`${maxX} ${maxY}`} maxX={maxX} maxY={maxY} top={top + BAR_HEIGHT} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  widget: { position: 'absolute', start: MARGIN, width: WIDTH, height: HEIGHT },
});
