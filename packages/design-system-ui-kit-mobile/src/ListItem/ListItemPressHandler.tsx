/*
 * Wraps a row's content in a `Touchable` that answers a press with a grey background instead of
 * fading. Normally that background is inset from the row's edges, and the caller must take the
 * same inset off its own padding to keep the content in place. On a background it reaches past the
 * sides instead.
 */
import { Foundation, useCoreColors, useIsDarkTheme } from '@frontend/design-system-core';
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '../Touchable';
import { ON_BACKGROUND_HORIZONTAL_BLEED, PRESS_ANIMATION_INSET } from './constants';

export type ListItemPadding = 'none' | 'sm' | 'md' | 'lg' | 'xl';

export interface ListItemPressHandlerProps extends TouchableProps {
  variant?: 'on-background';
  /**
   * Only 'none' makes a difference, by dropping the vertical inset; the other names and no value
   * act alike.
   */
  verticalPaddingSize?: ListItemPadding;
}

/** Tints a row while it is pressed. */
export function ListItemPressHandler({
  children,
  onPress,
  onLongPress,
  disabled,
  testID,
  variant,
  verticalPaddingSize,
  ...props
}: ListItemPressHandlerProps) {
  const { grey } = useCoreColors();
  const isDark = useIsDarkTheme();
  const isOnBackground = variant === 'on-background';
  // `props` is spread last, so a caller's `activeOpacity`, for one, wins over the value here.
  return (
    <Touchable
      style={[styles.base, isOnBackground && styles.bleeding]}
      activeOpacity={1}
      activeBackgroundColor={isDark ? grey['opacity-12'] : grey['opacity-8']}
      onPress={onPress}
      onLongPress={onLongPress}
      disabled={disabled}
      spacingHorizontal={isOnBackground ? undefined : PRESS_ANIMATION_INSET}
      spacingVertical={verticalPaddingSize === 'none' ? undefined : PRESS_ANIMATION_INSET}
      testID={testID}
      {...props}
    >
      {children}
    </Touchable>
  );
}

/**
 * The negative margin and the equal padding cancel out: a row 300 wide gets a background of 316
 * while its content keeps 300.
 */
const styles = StyleSheet.create({
  base: { backgroundColor: 'transparent', borderRadius: Foundation.borderRadius[6] },
  bleeding: {
    marginHorizontal: -ON_BACKGROUND_HORIZONTAL_BLEED,
    paddingHorizontal: ON_BACKGROUND_HORIZONTAL_BLEED,
  },
});
