/*
 * Lays a screen's header over the body and reports its laid-out height through `onHeaderLayout`,
 * so that the owner can keep content clear of it. The divider takes its colour from the shared
 * divider style and its motion from the header's scroll behaviour.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useDividerStyle } from '../Divider';
import { VorlanScreenMotionView } from '../ScreenMotion';
import { useHeaderScrollBehavior } from './headerScroll';

export interface HeaderProps {
  showHeaderDivider?: boolean;
  onHeaderLayout?: (event: LayoutChangeEvent) => void;
  children?: ReactNode;
}

/** Holds a screen's header over the upper end of its content. */
export function Header({ showHeaderDivider = true, onHeaderLayout, children }: HeaderProps) {
  return (
    <View style={styles.header} onLayout={onHeaderLayout}>
      {children}
      {showHeaderDivider && <HeaderDivider />}
    </View>
  );
}

/**
 * A component of its own, so its hooks run only while a divider is shown.
 */
function HeaderDivider() {
  const { backgroundColor } = useDividerStyle();
  return (
    <VorlanScreenMotionView
      {...useHeaderScrollBehavior()}
      style={styles.divider}
      testID="HeaderDivider"
    >
      <View style={{ height: 1, backgroundColor }} />
    </VorlanScreenMotionView>
  );
}

/**
 * The divider's margin of -1 cancels its height of 1: it covers the header's last point, and a
 * header of 90 points still measures 90.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  divider: { marginTop: -1, pointerEvents: 'none' },
});
