import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { snapStyles, useMouseDrag } from './rowScrolling';

export interface SnapRowProps {
  /** In layout points, like the others. */
  itemWidth: number;
  gap: number;
  paddingHorizontal: number;
  children?: ReactNode;
}

function Row({ itemWidth, gap, paddingHorizontal, children }: SnapRowProps) {
  const row = useRef<ScrollView>(null);
  const offset = useRef(0);
  const step = itemWidth + gap;
  useMouseDrag(row, (travel) => {
    const isOnward = travel > 0 === offset.current >= 0;
    row.current?.scrollTo({ x: (isOnward ? Math.ceil : Math.floor)(offset.current / step) * step });
  });
  return (
    <ScrollView
      contentContainerStyle={[styles.growing, { gap, paddingHorizontal }]}
      decelerationRate="fast"
      horizontal
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.x;
      }}
      ref={row}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      snapToInterval={step}
      style={snapStyles(paddingHorizontal).row}
    >
      {children}
    </ScrollView>
  );
}

/** Alone in its row, it takes the whole width. */
const Item = ({ width, children }: { width: number; children?: ReactNode }) => (
  <View style={[styles.growing, { width }, snapStyles(0).page]}>{children}</View>
);

/** A row of equally high items. Unlike `Carousel` it doesn't count them, so any may draw nothing. */
export const SnapRow = Object.assign(Row, { Item });

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
