import { Foundation, type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { Backspace } from '@frontend/design-system-icons';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LeftToRightView } from '../SvgChart/LeftToRightView';
import { Touchable } from '../Touchable';
import { useTranslation } from '../texts';
import { NumberKeyboardKeypadKey, NumberKeyboardPhoneKey, useKeyStyles } from './keys';
import { useDigitRows } from './useDigitRows';
import { useTypedKeys } from './useTypedKeys';

export interface NumberKeyboardProps extends SpacingProps {
  /** A digit, or the decimal separator as it was given. */
  onPress: (value: string) => void;
  onDelete: () => void;
  /** The delete key was held. */
  onClear?: () => void;
  /** A real keyboard typed something that has no key here. */
  onOtherCharacter?: (character: string) => void;
  /** Without one, its place stays empty, as for a PIN. */
  decimalSeparator?: string;
  variant?: 'keypad' | 'phone';
  testID?: string;
}

const GAP = Foundation.spacing[2];
/** With it, the low keys of a short screen are 44 points high to the touch. */
const HALF_GAP = GAP / 2;
const KEYS = { keypad: NumberKeyboardKeypadKey, phone: NumberKeyboardPhoneKey };

/** Digits on the screen; in a browser the real keyboard types too. The number is the owner's. */
export function NumberKeyboard(props: NumberKeyboardProps) {
  const { t } = useTranslation();
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { onPress, onDelete, onClear, onOtherCharacter, decimalSeparator, testID } = restProps;
  const { variant = 'keypad' } = restProps;
  const Key = KEYS[variant];
  const keypad = useRef<View>(null);

  // The owner's handler changes with every digit typed; the keys need not render for that.
  const latestOnPress = useRef(onPress);
  useLayoutEffect(() => {
    latestOnPress.current = onPress;
  });
  const press = useCallback((value: string) => latestOnPress.current(value), []);

  useTypedKeys(keypad, (key) => {
    if (key === 'Backspace') onDelete();
    else if (/^\d$/.test(key)) onPress(key);
    else if (key === decimalSeparator) onPress(key);
    else if (onOtherCharacter && key.length === 1 && key !== ' ') onOtherCharacter(key);
    else return false;
    return true;
  });

  const keyStyle = useKeyStyles()[variant];
  const digits = useDigitRows({ isAlone: variant === 'phone' });
  const toKeys = (row: string) =>
    [...row].map((digit) => <Key key={digit} hitSlop={HALF_GAP} onPress={press} value={digit} />);
  const rowStyle = [styles.row, variant === 'phone' && styles.apart];
  return (
    <LeftToRightView ref={keypad} style={[styles.rows, spacingStyle]} testID={testID}>
      {digits && (
        <>
          {digits.full.map((row) => (
            <View key={row} style={rowStyle}>
              {toKeys(row)}
            </View>
          ))}
          <View style={rowStyle}>
            {toKeys(digits.beforeZero)}
            {decimalSeparator ? (
              <Key hitSlop={HALF_GAP} onPress={press} value={decimalSeparator} />
            ) : (
              <View style={keyStyle} />
            )}
            <Key hitSlop={HALF_GAP} onPress={press} value="0" />
            <Touchable
              accessibilityLabel={t('designSystem.delete')}
              hitSlop={HALF_GAP}
              onLongPress={onClear}
              onPress={onDelete}
              style={keyStyle}
              testID="NumberKeyboard-delete"
            >
              <Backspace />
            </Touchable>
          </View>
        </>
      )}
    </LeftToRightView>
  );
}

const styles = StyleSheet.create({
  rows: { gap: GAP },
  row: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  apart: { gap: Foundation.spacing[4], marginVertical: Foundation.spacing[1] },
});
