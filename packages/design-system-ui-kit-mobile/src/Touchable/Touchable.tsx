import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { type ReactNode, type Ref, useState } from 'react';
import type { AccessibilityState, PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import type { PressedChangeEvent } from '../primitives';
import { PressSurface } from './PressSurface';

export interface TouchableProps extends SpacingProps, Omit<PressableProps, 'children' | 'style'> {
  /** While pressed; 0.7 unless another feedback is given. 1 switches the fade off. */
  activeOpacity?: number;
  activeScale?: number;
  activeBackgroundColor?: string;
  /** A plain function, or a worklet that writes animated values (`usePressProgress`). */
  onPressedChange?: (event: PressedChangeEvent) => void;
  /** In layout points, on all sides. */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

/** Browsers know only the `aria-` names of these states; phones know both. */
const ariaStates = ({ busy, checked, expanded, selected }: AccessibilityState) => ({
  'aria-busy': busy || undefined,
  'aria-checked': checked,
  'aria-expanded': expanded,
  'aria-selected': selected,
});

const NO_PRESSES = { onLongPress: undefined, onPress: undefined };

/** A surface that can be pressed, and shows it. It has the role "button" unless given another. */
export function Touchable(props: TouchableProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    activeBackgroundColor,
    activeScale,
    activeOpacity = activeScale || activeBackgroundColor ? 1 : 0.7,
    onPressedChange,
    onPressIn,
    onPressOut,
    accessibilityState = {},
    disabled = accessibilityState.disabled,
    style,
    ...pressableProps
  } = restProps;
  const [isHeld, setIsHeld] = useState(false);
  const isPressed = isHeld && !disabled;

  const changePressed = (value: boolean) => {
    setIsHeld(value);
    onPressedChange?.({ nativeEvent: { value } });
  };

  return (
    <PressSurface
      accessibilityRole="button"
      {...ariaStates(accessibilityState)}
      {...pressableProps}
      // A phone would still tell of the press that is under way.
      {...(disabled && NO_PRESSES)}
      disabled={disabled}
      onPressIn={(event) => {
        changePressed(true);
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        changePressed(false);
        onPressOut?.(event);
      }}
      style={[
        style,
        spacingStyle,
        isPressed && {
          opacity: activeOpacity,
          ...(activeScale && { transform: [{ scale: activeScale }] }),
          ...(activeBackgroundColor && { backgroundColor: activeBackgroundColor }),
        },
      ]}
    />
  );
}
