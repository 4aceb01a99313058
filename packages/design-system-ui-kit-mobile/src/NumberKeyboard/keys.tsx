import {
  Foundation,
  getFoundationalComponent,
  isScreenShort,
  useTextColor,
} from '@frontend/design-system-core';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { MAX_FONT_SIZE_MULTIPLIER } from '../AnimatedText';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

const KEYPAD_BUTTON_SIZE_LARGE = 56;
const KEYPAD_BUTTON_SIZE_SMALL = 40;
export const KEYPAD_BUTTON_SIZE = isScreenShort
  ? KEYPAD_BUTTON_SIZE_SMALL
  : KEYPAD_BUTTON_SIZE_LARGE;
export const PHONE_KEY_BUTTON_SIZE = isScreenShort ? 72 : 88;

export interface NumberKeyProps {
  value: string;
  onPress: (value: string) => void;
  /** The keypad's: how far into the gaps between its keys a touch still counts. */
  hitSlop?: number;
}

const FoundationText = getFoundationalComponent(Text);

const KeyLabel = ({ value }: Pick<NumberKeyProps, 'value'>) => (
  <FoundationText
    color={useTextColor({ tone: 'primary' })}
    foundationType="vorlan/28/regular"
    maxFontSizeMultiplier={isScreenShort ? 1.1 : MAX_FONT_SIZE_MULTIPLIER}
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
  height = KEYPAD_BUTTON_SIZE,
}: NumberKeyProps & { height?: number }) {
  return (
    <Touchable
      hitSlop={hitSlop}
      onPress={() => onPress(value)}
      style={[keyStyles.keypad, { height }]}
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
      style={[keyStyles.phone, keyStyles.filled, style]}
      testID={`NumberKeyboardPhoneKey-${value}`}
    >
      <KeyLabel value={value} />
    </Touchable>
  );
});

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

export const keyStyles = StyleSheet.create({
  keypad: { ...centred, flex: 1, height: KEYPAD_BUTTON_SIZE },
  phone: {
    ...centred,
    width: PHONE_KEY_BUTTON_SIZE,
    height: PHONE_KEY_BUTTON_SIZE,
    margin: Foundation.spacing[1],
    borderRadius: PHONE_KEY_BUTTON_SIZE / 2,
  },
  filled: { backgroundColor: Foundation.color.grey['opacity-8'] },
});
