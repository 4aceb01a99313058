import {
  getFoundationalComponent,
  type TextType,
  useTypeStyle,
} from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { IconSlot, type IconSource, MIN_TOUCH_TARGET } from '../primitives';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';

export interface ChoiceLook {
  contentColor: string;
  backgroundColor: string | undefined;
  iconSize: number;
  textType: TextType;
  /** Of the pill: its corners, paddings and gap. */
  pill: ViewStyle & { paddingVertical: number };
}

interface ChoiceButtonProps
  extends Pick<
    TouchableProps,
    | 'accessibilityLabel'
    | 'disabled'
    | 'onLayout'
    | 'onPress'
    | 'onPressIn'
    | 'onPressOut'
    | 'style'
    | 'tabIndex'
  > {
  role: 'radio' | 'tab';
  label: string;
  icon?: IconSource;
  isSelected: boolean;
  look: ChoiceLook;
  /** After the label. */
  children?: ReactNode;
}

const FoundationText = getFoundationalComponent(Text);

const transition = { transitionProperty: 'backgroundColor', transitionDuration: 150 } as const;

// Inside the frame, since a scrolling row would cut it off.
const focusRing: ViewStyle = { borderRadius: MIN_TOUCH_TARGET / 2, outlineOffset: -2 };

/** One of several exclusive choices in a row: a pill in a frame that is high enough to touch. */
export function ChoiceButton({
  role,
  label,
  icon,
  isSelected,
  look,
  children,
  style,
  ...touchableProps
}: ChoiceButtonProps) {
  const { backgroundColor = 'transparent', contentColor, textType, pill } = look;
  return (
    <Touchable
      {...touchableProps}
      accessibilityRole={role}
      accessibilityState={role === 'tab' ? { selected: isSelected } : { checked: isSelected }}
      activeOpacity={1}
      style={[styles.frame, focusRing, style]}
    >
      <Animated.View style={[styles.pill, pill, transition, { backgroundColor }]}>
        {icon && <IconSlot icon={icon} color={contentColor} size={look.iconSize} />}
        {label !== '' && (
          <FoundationText type={textType} color={contentColor} numberOfLines={1} flexShrink={1}>
            {label}
          </FoundationText>
        )}
        {children}
      </Animated.View>
    </Touchable>
  );
}

/** How far the frames of a row reach beyond its pills, above and below. */
export function useFrameOverhang({ pill, textType }: Pick<ChoiceLook, 'pill' | 'textType'>) {
  const { fontScale } = useWindowDimensions();
  const height = useTypeStyle(textType).lineHeight * fontScale + 2 * pill.paddingVertical;
  return Math.max(0, (MIN_TOUCH_TARGET - height) / 2);
}

/** The tab key reaches the chosen one of a group, or the first. */
export const rovingTabIndex = (index: number, selectedIndex: number) =>
  index === Math.max(0, selectedIndex) ? 0 : -1;

const styles = StyleSheet.create({
  frame: { minWidth: MIN_TOUCH_TARGET, minHeight: MIN_TOUCH_TARGET, justifyContent: 'center' },
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
