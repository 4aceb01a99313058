/*
 * Provides the two kinds of number key, the styles that give them their size, and that size as
 * constants. Both keys show the same label and hand their own `value` to `onPress`, so one handler
 * can serve a whole keyboard. Whether the screen is short decides between two sets of measures:
 * the constants settle it once at load, while `useKeyStyles` asks again at each render.
 */
import {
  Foundation,
  getFoundationalComponent,
  isScreenShort,
  useIsScreenShort,
  useTextColor,
} from '@frontend/design-system-core';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MAX_FONT_SIZE_MULTIPLIER } from '../AnimatedText';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

/**
 * For `keypad` the number is only a height, as the width comes from the row; for `phone` it is
 * both sides.
 */
const SIZES = { short: { keypad: 40, phone: 72 }, tall: { keypad: 56, phone: 88 } };
/** As the app starts. */
export const { keypad: KEYPAD_BUTTON_SIZE, phone: PHONE_KEY_BUTTON_SIZE } =
  SIZES[isScreenShort ? 'short' : 'tall'];

export interface NumberKeyProps {
  value: string;
  onPress: (value: string) => void;
  /** The keypad's: how far into the gaps between its keys a touch still counts. */
  hitSlop?: number;
}

const FoundationText = getFoundationalComponent(Text);

/**
 * A short screen lets the label grow by a tenth at most, since the key around it has a fixed
 * height.
 */
const KeyLabel = ({ value }: Pick<NumberKeyProps, 'value'>) => (
  <FoundationText
    color={useTextColor({ tone: 'primary' })}
    foundationType="vorlan/28/regular"
    maxFontSizeMultiplier={useIsScreenShort() ? 1.1 : MAX_FONT_SIZE_MULTIPLIER}
    selectable={false}
  >
    {value}
  </FoundationText>
);

/** A flat key that takes an equal share of its row. */
export const NumberKeyboardKeypadKey = memo(function KeypadKey({
  value,
  onPress,
  hitSlop,
  height,
}: NumberKeyProps & { height?: number }) {
  // `memo` skips a render only while `onPress` stays the same function, so pass a stable one. The
  // arrow made here goes no further than the `Touchable`.
  return (
    <Touchable
      hitSlop={hitSlop}
      onPress={() => onPress(value)}
      style={[useKeyStyles().keypad, height !== undefined && { height }]}
      testID={`NumberKeyboardKeypadKey-${value}`}
    >
      <KeyLabel value={value} />
    </Touchable>
  );
});

/** A round key, as on a phone's dial pad. */
export const NumberKeyboardPhoneKey = memo(function PhoneKey({
  value,
  onPress,
  hitSlop,
  style,
}: NumberKeyProps & { style?: StyleProp<ViewStyle> }) {
  return (
    <Touchable
      hitSlop={hitSlop}
      onPress={() => onPress(value)}
      style={[useKeyStyles().phone, styles.filled, style]}
      testID={`NumberKeyboardPhoneKey-${value}`}
    >
      <KeyLabel value={value} />
    </Touchable>
  );
});

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * Half the side as radius makes a circle: 88 gives 44, and 72 gives 36. The margin lies outside
 * these measures.
 */
const toStyles = ({ keypad, phone }: typeof SIZES.tall) =>
  StyleSheet.create({
    keypad: { ...centred, flex: 1, height: keypad },
    phone: {
      ...centred,
      width: phone,
      height: phone,
      margin: Foundation.spacing[1],
      borderRadius: phone / 2,
    },
  });
/**
 * Both sets are made up front, so choosing one during a render creates no new style objects.
 */
const KEY_STYLES = { short: toStyles(SIZES.short), tall: toStyles(SIZES.tall) };

export const useKeyStyles = () => KEY_STYLES[useIsScreenShort() ? 'short' : 'tall'];

const styles = StyleSheet.create({
  filled: { backgroundColor: Foundation.color.grey['opacity-8'] },
});
