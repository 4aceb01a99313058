/*
 * Joins the plot with the ways to move its line. Finger movements go to handlers made from the
 * line and the scale, while keys and screen reader actions go through the editor's step. The plot
 * reports its height to the editor and draws everything with the editor's scale. Until there is a
 * price and loading has ended, the gestures are off, and neither the chart nor the target mark is
 * rendered. The loading info lies over the plot in a separate layer that lets touches through.
 */
import { Foundation, useAppDimensions, useTextColor } from '@frontend/design-system-core';
import { keyboardProps } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { LoadingChartInfo } from '../../chart';
import { type GestureSettings, useGestureHandlers } from '../line/useGestureHandlers';
import { useTranslation } from '../texts';
import type { PriceTargetEditor } from '../usePriceTargetEditor';
import { CurrentPriceMark, ExtremeMarks, TargetMark } from './PlotMarks';
import { PriceHistory } from './PriceHistory';
import { PriceTargetChart } from './PriceTargetChart';
import { THUMB_SIZE } from './SliderThumb';

const SETTINGS: GestureSettings = {
  touchAreaSize: THUMB_SIZE,
  autoScrollVelocityTrigger: 200,
  autoScrollDuration: 4000,
  snapOnPanEnd: true,
};
/**
 * Space to the right of the history. PriceHistory is drawn narrower by this much, and
 * PriceTargetChart stretches it back over the full width while the input has the focus.
 */
const CONTENT_INSET = { right: THUMB_SIZE / 2 + Foundation.spacing[3] };
/** Room above and below the plot for a thumb that stands on its edge. */
const MARGIN = THUMB_SIZE / 2;
/**
 * Page keys ask for this many steps in one call, and arrow keys for a single one.
 */
const PAGE_STEPS = 10;
/**
 * The action handler compares with 'increment' and takes any other name as a step down, so a third
 * action would need a case of its own.
 */
const ADJUSTMENTS = [{ name: 'increment' }, { name: 'decrement' }];

/** The history and its line, which a finger, the arrow keys and a screen reader's swipes move. */
export function TargetPlot({ editor, isSimple }: { editor: PriceTargetEditor; isSimple: boolean }) {
  const { t } = useTranslation();
  const { line, scale, chart, step, isPriced } = editor;
  const { data, isLoading, isError, isUpdating, loadData } = chart.data;
  const { width } = useAppDimensions();
  const color = useTextColor({ tone: 'brand' });
  const handlers = useGestureHandlers(line, scale, SETTINGS);
  // An error plays no part here: if the history fails to load, the line can still be moved once a
  // price is known and loading has ended.
  const isReady = isPriced && !isLoading;

  // A pan starts only after 3 points of movement, which leaves a still touch to the tap. In the
  // race below, the first gesture to activate cancels the other, so one touch can't count as both.
  // The hit slop takes in the half of a thumb that sticks out above or below the plot.
  const pan = Gesture.Pan()
    .enabled(isReady)
    .minDistance(3)
    .hitSlop({ vertical: MARGIN })
    .onBegin(handlers.onPanBegin)
    .onUpdate(handlers.onPanUpdate)
    .onEnd(handlers.onPanEnd)
    .onFinalize(handlers.onPanFinalize);
  const tap = Gesture.Tap()
    .enabled(isReady)
    .onEnd(handlers.onTapEnd)
    .onFinalize(handlers.onTapFinalize);
  // The target mark is rendered outside PriceTargetChart, so the chart's shift for the keyboard
  // doesn't carry it along. The extremes and the current price are its children and move with it.
  const marks = { line, scale, chart };

  return (
    <View style={styles.frame}>
      <GestureDetector gesture={Gesture.Race(pan, tap)} touchAction="none">
        <View
          {...keyboardProps({
            ArrowUp: () => step('up'),
            ArrowDown: () => step('down'),
            PageUp: () => step('up', PAGE_STEPS),
            PageDown: () => step('down', PAGE_STEPS),
          })}
          accessibilityActions={ADJUSTMENTS}
          accessibilityRole="adjustable"
          accessible
          aria-disabled={!isReady}
          aria-label={t('PRICE_TARGET.LINE')}
          aria-valuetext={editor.spokenTarget}
          style={styles.plot}
          tabIndex={0}
          onAccessibilityAction={({ nativeEvent }) =>
            step(nativeEvent.actionName === 'increment' ? 'up' : 'down')
          }
          onLayout={({ nativeEvent: { layout } }) => editor.setPlotHeight(layout.height)}
        >
          <View style={styles.reach} />
          {isReady && (
            <PriceTargetChart
              contentInset={CONTENT_INSET}
              history={
                <PriceHistory
                  color={color}
                  points={data}
                  scale={scale}
                  width={width - CONTENT_INSET.right}
                />
              }
              isKeyboardVisible={editor.isInputFocused}
              scale={scale}
              width={width}
              y={line.y}
            >
              {!isSimple && !editor.isInputFocused && <ExtremeMarks {...marks} />}
              <CurrentPriceMark line={line} scale={scale} />
            </PriceTargetChart>
          )}
          {isReady && <TargetMark {...marks} />}
        </View>
      </GestureDetector>
      <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, isReady && styles.aboveLine]}>
        <LoadingChartInfo
          hasError={isError}
          isLoading={!isReady && !isError}
          isUpdating={isUpdating}
          notEnoughData={data.length < 2}
          onRefresh={() => void loadData()}
        />
      </View>
    </View>
  );
}

/**
 * The frame cuts off whatever sticks out, so the room for the thumb has to be padding inside it. A
 * thumb of 48 centred on an edge of the plot needs 24.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, paddingVertical: MARGIN, overflow: 'hidden' },
  // Without round corners, the keyboard's ring would pass for two more target lines.
  plot: { flex: 1, borderRadius: MARGIN },
  // Without a history, the line starts in the middle.
  aboveLine: { bottom: '50%' },
  // A browser knows no hit slop beyond an element, but passes on the touches of its children.
  reach: { position: 'absolute', top: -MARGIN, bottom: -MARGIN, left: 0, right: 0 },
});
