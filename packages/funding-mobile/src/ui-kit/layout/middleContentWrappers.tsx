/*
 * Picks the component that goes around a screen's middle content. The scrolling variant gets a
 * scroll view, the one with a keyboard a centred box that ends where the keyboard begins, and
 * anything else a Fragment that adds nothing.
 */
import type { SpacingStep } from '@frontend/design-system-core';
import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import type { OneFundingScreenVariant } from '@frontend/funding-sdk';
import { type ComponentType, Fragment, type ReactNode, useEffect, useState } from 'react';
import { Dimensions, Keyboard, StyleSheet } from 'react-native';

export const SIDE_MARGIN: SpacingStep = 6;

/** The screen around it keeps its end clear of the device's lower edge. */
const ScrollableContent = ({ children }: { children: ReactNode }) => (
  <Screen.ScrollView
    contentContainerStyle={styles.growing}
    keyboardDismissMode="none"
    keyboardShouldPersistTaps="always"
  >
    <Layout grow spacingHorizontal={SIDE_MARGIN}>
      {children}
    </Layout>
  </Screen.ScrollView>
);

/** Doesn't grow back when the keyboard hides, so that its content stays where it is. */
export function KeyboardAwareCenteredView({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(() => Dimensions.get('screen').height);
  useEffect(() => {
    // Android sends just the second event, iOS both. Keeping the smallest height makes repeats
    // harmless: from 800, a keyboard whose top is at 500 gives 500, and a later one at 560 leaves
    // 500.
    const listeners = (['keyboardWillShow', 'keyboardDidShow'] as const).map((event) =>
      Keyboard.addListener(event, ({ endCoordinates }) =>
        setHeight((smallest) => Math.min(smallest, endCoordinates.screenY)),
      ),
    );
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return (
    <Layout align="center" justify="center" shrink style={{ height }}>
      {children}
    </Layout>
  );
}

/**
 * The components returned are fixed at module level, so a call during render gives React the same
 * type each time and mounts nothing anew.
 */
export function getMiddleContentWrapper(
  variant: OneFundingScreenVariant | undefined,
): ComponentType<{ children: ReactNode }> {
  if (variant === 'scrollable-content') return ScrollableContent;
  return variant === 'centered-info-with-keyboard' ? KeyboardAwareCenteredView : Fragment;
}

/**
 * Lets content shorter than the view fill it, which the growing layouts inside rely on.
 */
const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
