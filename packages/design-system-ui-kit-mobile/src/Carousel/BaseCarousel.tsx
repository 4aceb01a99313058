import { isRightToLeft, type SpacingProps, WINDOW_WIDTH } from '@frontend/design-system-core';
import { Children, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Layout } from '../Layout';
import { clamp, keyboardProps, steppingKeys } from '../primitives';
import { Pagination } from './Pagination';
import { layOutPages, pagePosition } from './paging';
import { mirrorOffset, snapStyles, useMouseDrag } from './rowScrolling';

export interface CarouselHandle {
  scrollToPage: (page: number) => void;
}

export interface BaseCarouselProps extends SpacingProps {
  /** One child for each page. Empty entries count too. */
  children?: ReactNode;
  /** In layout points, like `paddingHorizontal` and `pageWidth`. */
  gap?: number;
  paddingHorizontal?: number;
  /** The row's width less its padding unless given. */
  pageWidth?: number;
  showPagination?: boolean;
  /** Not called for the first page at the start. */
  onPageChange?: (page: number) => void;
  /** Takes the free height of its parent. */
  grow?: boolean;
  /** Makes every page as high as the row, for children that grow. */
  fullHeight?: boolean;
  testID?: string;
  ref?: Ref<CarouselHandle>;
}

/** Above and below the pages, so that the row doesn't cut off their shadows. */
const SHADOW_ROOM = 16;
/** A mouse that drags this far turns the page, though it has not reached the middle. */
const ENOUGH_TRAVEL = 48;

/** A row that snaps from page to page. */
export function BaseCarousel({
  children,
  gap = 0,
  paddingHorizontal: padding = 0,
  pageWidth: givenPageWidth,
  showPagination = true,
  onPageChange,
  fullHeight = false,
  ref,
  ...layoutProps
}: BaseCarouselProps) {
  const row = useRef<ScrollView>(null);
  const [rowWidth, setRowWidth] = useState(WINDOW_WIDTH);
  const [page, setPage] = useState(0);
  const offset = useSharedValue(0);
  const reportedPage = useSharedValue(0);
  const isMirrored = isRightToLeft();
  const count = Children.count(children);
  const measures = { count, rowWidth, gap, padding, pageWidth: givenPageWidth };
  const { pageWidth, endRoom, maxOffset, snapOffsets } = layOutPages(measures);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    offset.set(isMirrored ? mirrorOffset(x, maxOffset) : x);
  });
  const report = (next: number) => {
    setPage(next);
    onPageChange?.(next);
  };
  useAnimatedReaction(
    () => Math.round(pagePosition(offset.get(), snapOffsets)),
    (next) => {
      if (next === reportedPage.get()) return;
      reportedPage.set(next);
      scheduleOnRN(report, next);
    },
  );

  const scrollToPage = (next: number) => {
    const x = snapOffsets[clamp(next, 0, count - 1)] ?? 0;
    row.current?.scrollTo({ x: isMirrored ? mirrorOffset(x, maxOffset) : x });
  };
  useImperativeHandle(ref, () => ({ scrollToPage }));
  useMouseDrag(row, (travel) => {
    const onward = travel > 0 ? Math.ceil : Math.floor;
    const settle = Math.abs(travel) < ENOUGH_TRAVEL ? Math.round : onward;
    scrollToPage(settle(pagePosition(offset.get(), snapOffsets)));
  });

  const snap = snapStyles(padding);
  return (
    <Layout {...layoutProps}>
      <Animated.ScrollView
        {...keyboardProps(steppingKeys((step) => scrollToPage(page + step)))}
        ref={row}
        disableIntervalMomentum
        horizontal
        // Its pages may hold nothing to focus.
        tabIndex={0}
        contentContainerStyle={[
          styles.pages,
          { gap, paddingHorizontal: padding },
          !fullHeight && styles.ownHeights,
        ]}
        decelerationRate="fast"
        onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width || rowWidth)}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        snapToOffsets={snapOffsets}
        style={[styles.row, snap.row]}
      >
        {Children.map(children, (child) => (
          <View style={[{ width: pageWidth }, snap.page]}>{child}</View>
        ))}
        {endRoom > 0 && <View style={{ width: endRoom - gap }} />}
      </Animated.ScrollView>
      {showPagination && <Pagination count={count} page={page} />}
    </Layout>
  );
}

const styles = StyleSheet.create({
  row: { marginVertical: -SHADOW_ROOM },
  pages: { paddingVertical: SHADOW_ROOM },
  ownHeights: { alignItems: 'flex-start' },
});
