/*
 * Lays out the face of a dropdown button: icon, label, value or placeholder, and a chevron that
 * turns. Spacing props are split off first, then the caller's `look` sizes and colours the
 * content, while `renderGround` paints behind it with the same corners. What remains of the props
 * goes to `Touchable`, which handles presses. As a skeleton, the same content is laid out unseen
 * inside `Skeleton`, and nothing can be pressed.
 */
import {
  type ButtonSize,
  type Emphasis,
  getFoundationalComponent,
  type SpacingProps,
  type TextType,
  useSpacingStyle,
  useTypeStyle,
} from '@frontend/design-system-core';
import { ChevronDownSmall } from '@frontend/design-system-icons';
import { type ReactNode, use } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { type GroupPosition, IconSlot, type IconSource, touchTargetStyle } from '../primitives';
import { Skeleton } from '../Skeleton';
import { Text } from '../Text';
import { Touchable, type TouchableProps } from '../Touchable';
import { MenuOpenContext } from './Menu';
import { useBorderStyle } from './useDropdownButtonStyle';

/** What both dropdown buttons take. */
export interface DropdownFaceProps
  extends SpacingProps,
    Pick<TouchableProps, 'accessibilityHint' | 'accessibilityLabel' | 'onPress' | 'testID'> {
  /** The label of what is chosen, or several. */
  value?: string | string[];
  placeholder?: string;
  /** What is being chosen; stands before the value. */
  label?: string;
  icon?: IconSource;
  /** Turns the chevron. */
  menuActive?: SharedValue<boolean>;
  size?: ButtonSize;
  emphasis?: Emphasis;
  disabled?: boolean;
  skeleton?: boolean;
  numberOfLines?: number;
  /** The place in a column of joined fields; `Group` sets it. */
  groupPosition?: GroupPosition;
  /** The place in a row of joined fields; `Group.Horizontal` sets it. */
  horizontalGroupPosition?: GroupPosition;
}

/**
 * `emphasis` is left out because the caller has already turned it into `look`. `size` becomes
 * required, as the corners depend on it.
 */
interface OwnProps extends Omit<DropdownFaceProps, 'emphasis'> {
  size: ButtonSize;
  look: {
    gap: number;
    paddingHorizontal: number;
    paddingVertical: number;
    iconSize: number;
    /**
     * Goes around the leading icon; the chevron takes none.
     */
    iconMargin?: number;
    iconColor: string;
    textColor: string;
    textType: TextType;
  };
  /**
   * Receives the corners worked out in here, so that the ground is rounded just like the touchable
   * around it.
   */
  renderGround: (corners: ViewStyle) => ReactNode;
  onPressedChange: TouchableProps['onPressedChange'];
}

/**
 * Takes a plain `color`, which the value needs because its colour comes from `look` and not from a
 * `tone`.
 */
const FoundationText = getFoundationalComponent(Text);

/**
 * In milliseconds. The quadratic ease-out starts fast and slows down towards the end of the turn.
 */
const TURN = { duration: 250, easing: Easing.out(Easing.quad) };

/**
 * Undefined, an empty string and an empty array all count as no value, so the placeholder shows
 * for each of them.
 */
export const hasValue = (value: DropdownFaceProps['value']) => Boolean(value?.length);

/** Draws a dropdown button in the colours and measures that it is given. */
export function DropdownFace(props: OwnProps) {
  // Spacing belongs on the outermost element, be it the skeleton or the touchable, so it is kept
  // apart from the props that travel on.
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    value,
    placeholder,
    label,
    icon,
    menuActive,
    size,
    skeleton = false,
    numberOfLines = 1,
    groupPosition,
    horizontalGroupPosition,
    look,
    renderGround,
    ...touchableProps
  } = restProps;
  const { gap, paddingHorizontal, paddingVertical, iconColor, iconSize, textType } = look;
  const corners = useBorderStyle({ groupPosition, horizontalGroupPosition, size });
  // One line of text with the padding above and below it: a line height of 20 and a
  // `paddingVertical` of 14 would give 48. The touch target is worked out from this.
  const height = useTypeStyle(textType).lineHeight + 2 * paddingVertical;
  // Feeds the `expanded` state for screen readers. It doesn't turn the chevron, which follows
  // `menuActive`.
  const isOpen = use(MenuOpenContext);
  // Follows the shared value, so the chevron turns between 0 and 180 degrees without a React
  // render. Without `menuActive` it stays at 0 degrees.
  const turning = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(menuActive?.get() ? '180deg' : '0deg', TURN) }],
  }));

  // Shared by both returns below, so that a skeleton takes up the same room as the real button.
  // That is why the row is made transparent and not left out. Several labels are joined into one
  // text: `['A', 'B']` reads "A, B".
  const content = (
    <View
      style={[styles.row, { gap, paddingHorizontal, paddingVertical }, skeleton && styles.hidden]}
    >
      {icon && (
        <View style={{ margin: look.iconMargin }}>
          <IconSlot icon={icon} color={iconColor} size={iconSize} />
        </View>
      )}
      {label ? (
        <Text flexShrink={1} numberOfLines={1} tone="neutral" type={textType}>
          {label}
        </Text>
      ) : null}
      <View style={styles.value}>
        <FoundationText color={look.textColor} numberOfLines={numberOfLines} type={textType}>
          {hasValue(value) ? [value].flat().join(', ') : placeholder}
        </FoundationText>
      </View>
      <Animated.View style={turning}>
        <IconSlot icon={ChevronDownSmall} color={iconColor} size={iconSize} />
      </Animated.View>
    </View>
  );

  // Must stay below the hooks, which have to run in the same order whether or not `skeleton` is
  // set.
  if (skeleton) return <Skeleton style={[corners, spacingStyle]}>{content}</Skeleton>;
  return (
    <Touchable
      {...touchableProps}
      accessibilityState={{ expanded: isOpen }}
      activeOpacity={1}
      style={[
        touchTargetStyle(spacingStyle, { height }),
        corners,
        touchableProps.disabled && styles.disabled,
      ]}
    >
      <View>
        {renderGround(corners)}
        {content}
      </View>
    </Touchable>
  );
}

/**
 * `value` grows to push the chevron to the far end when its text is short, and shrinks to leave
 * the chevron its room when the text is long.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  value: { flexGrow: 1, flexShrink: 1, alignItems: 'flex-start' },
  disabled: { opacity: 0.48 },
  hidden: { opacity: 0 },
});
