/*
 * Stacks the redesigned bar at the lower edge of the screen: a blurred, fading background, and
 * over it the assistant's field and the row of tabs. The background fills whatever height the
 * content takes.
 */
import { Foundation } from '@frontend/design-system-core';
import { useTakesBottom } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomPadding } from '../../../components/TabBar';
import type { TabsProps } from '../useTabs';
import { NavTabBar } from './NavTabBar';
import { OrvaxInputBar } from './OrvaxInputBar';
import { ProgressiveGradientBlurBackground } from './ProgressiveGradientBlurBackground';

export const RevampedTabBar = memo(function RevampedTabBar({ state, navigation }: TabsProps) {
  return (
    <View onLayout={useTakesBottom()} style={styles.bar} testID="RevampedTabBar">
      <ProgressiveGradientBlurBackground />
      <View style={[styles.content, { paddingBottom: useBottomPadding() }]}>
        <OrvaxInputBar />
        <NavTabBar navigation={navigation} state={state} />
      </View>
    </View>
  );
});

/**
 * Other code relies on two of these values. The side padding equals the width by which the field's
 * background grows over an open keyboard, which brings it to the screen's edges, and the gap is
 * part of the distance that the field subtracts from the keyboard's height.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  content: {
    position: 'relative',
    zIndex: 10,
    paddingTop: Foundation.spacing[3],
    paddingHorizontal: Foundation.spacing[4],
    gap: Foundation.spacing[2],
  },
});
