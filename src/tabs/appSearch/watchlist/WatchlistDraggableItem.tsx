/*
 * Renders one row of the reorder list, which can be dragged, stepped by key or screen reader, and
 * removed. The row keeps only animation progress; position, dragging and the list itself belong to
 * the parent, which hears of changes through the callbacks. useRowAnimation turns isDragging and a
 * removal into shared values, and getDraggableRowStyle makes one style of them.
 */
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import { Hamburger2, MinusCircle } from '@frontend/design-system-icons';
import {
  IconButton,
  keyboardProps,
  Layout,
  Touchable,
  useHeldTouchStopsScrolling,
  useScreenBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import type { AssetEntry } from '@frontend/trade-foundation';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AssetRow, ListItemAssetTicker, useAssetName } from '../../../markets/markets';
import { ANIMATION_DURATION, getDraggableRowStyle } from './animations';
import { useTranslation } from './texts';

const TIMING = { duration: ANIMATION_DURATION };
/**
 * The names are matched in onAccessibilityAction of the handle, so both places must change
 * together.
 */
const STEP_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

interface WatchlistDraggableItemProps {
  asset: AssetEntry;
  /** Counted from 1. */
  position: number;
  total: number;
  isDragging: boolean;
  onLongPress: () => void;
  /** By a key, or by a gesture of the screen reader. */
  onStep: (step: -1 | 1) => void;
  onRemove: () => void;
}

/**
 * Two animations share one style. A removal overrides the lift: as soon as removeProgress is above
 * 0, the row lies flat and goes behind its neighbours.
 */
function useRowAnimation({ isDragging, onRemove }: WatchlistDraggableItemProps) {
  const isDark = useIsDarkTheme();
  const removeProgress = useSharedValue(0);
  const heightProgress = useSharedValue(0);
  const onActiveAnim = useSharedValue(0);
  const isHeld = useSharedValue(false);
  const area = useHeldTouchStopsScrolling(isHeld);
  // The held flag changes at once, while the lift takes 200 ms in either direction.
  useEffect(() => {
    isHeld.set(isDragging);
    onActiveAnim.set(withTiming(isDragging ? 1 : 0, TIMING));
  }, [isDragging, isHeld, onActiveAnim]);

  const style = useAnimatedStyle(() =>
    getDraggableRowStyle(
      {
        removeProgress: removeProgress.get(),
        heightProgress: heightProgress.get(),
        onActiveAnim: onActiveAnim.get(),
      },
      isDark,
    ),
  );

  // The row fades for 200 ms, then its height closes from 72 to 0 in another 200, and only then is
  // the parent told. Calling onRemove at once would unmount the row before any of this showed.
  function remove() {
    removeProgress.set(withTiming(1, TIMING));
    // Also when cut short: a screen that closes meanwhile must not keep the asset.
    const closing = withTiming(1, TIMING, () => scheduleOnRN(onRemove));
    // The delay equals the length of the fade, so the gap starts to close when the row has become
    // invisible.
    heightProgress.set(withDelay(ANIMATION_DURATION, closing));
  }
  return { area, style, remove };
}

export function WatchlistDraggableItem(props: WatchlistDraggableItemProps) {
  const { asset, position, total, onLongPress, onStep } = props;
  const { t } = useTranslation();
  const name = useAssetName(asset) ?? asset.asset;
  const backgroundColor = useScreenBackgroundColor();
  const { area, style, remove } = useRowAnimation(props);

  // Down and "increment" both mean one place later in the list: at position 2 of 5, either calls
  // onStep(1). The long press of 1 ms starts a drag almost on touch, whereas the body of the row
  // waits for the usual, longer press.
  const handle = (
    <View {...keyboardProps({ ArrowUp: () => onStep(-1), ArrowDown: () => onStep(1) })}>
      <Touchable
        accessibilityActions={STEP_ACTIONS}
        accessibilityHint={t('WATCHLIST.MOVE_HINT')}
        accessibilityLabel={t('WATCHLIST.MOVE', { name })}
        accessibilityRole="adjustable"
        aria-valuemax={total}
        aria-valuemin={1}
        aria-valuenow={position}
        aria-valuetext={t('WATCHLIST.POSITION', { position, total })}
        delayLongPress={1}
        onAccessibilityAction={({ nativeEvent }) =>
          onStep(nativeEvent.actionName === 'increment' ? 1 : -1)
        }
        onLongPress={onLongPress}
        style={styles.handle}
      >
        <Hamburger2 size="md" tone="neutral" />
      </Touchable>
    </View>
  );
  // The background keeps the rows beneath from showing through a lifted one. The body is out of
  // the tab order because its long press only repeats what the handle offers.
  return (
    <Animated.View
      ref={area}
      style={[styles.row, { backgroundColor }, style]}
      testID={props.isDragging ? 'LiftedRow' : undefined}
    >
      <Pressable accessible={false} onLongPress={onLongPress} style={styles.asset} tabIndex={-1}>
        <AssetRow
          asset={asset}
          name={name}
          right={null}
          subtitle={<ListItemAssetTicker asset={asset} disableEarnInfo />}
        />
      </Pressable>
      <Layout align="center" gap={4} horizontal>
        <IconButton
          accessibilityLabel={t('WATCHLIST.REMOVE', { name })}
          icon={MinusCircle}
          onPress={remove}
          tone="neutral"
        />
        {handle}
      </Layout>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingStart: Foundation.spacing[3] },
  asset: { flex: 1 },
  handle: { padding: Foundation.spacing[4] },
});
