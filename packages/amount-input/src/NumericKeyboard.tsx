/*
 * Draws a keypad of digit rows above a last row with the decimal key, zero and delete, and sends
 * touches and a real keyboard's keys to the same handlers. It holds no amount of its own, so the
 * caller decides what a press changes. The keys' measures follow the screen on each render, while
 * the exported heights are fixed when the module loads.
 */
import {
  Foundation,
  getFoundationalComponent,
  isScreenShort,
  useIsDense,
  useIsScreenShort,
  useTextColor,
} from '@frontend/design-system-core';
import { Backspace, CircleSmall } from '@frontend/design-system-icons';
import {
  LeftToRightView,
  NumberKeyboardKeypadKey,
  Text,
  Touchable,
  useDigitRows,
  useTakesBottom,
  useTypedKeys,
} from '@frontend/design-system-ui-kit-mobile';
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toAmountKey } from './amountText';
import { QuickAmountChips, type QuickAmountOption } from './QuickAmountChips';
import { useTranslation } from './texts';
import { useDecimalSeparator } from './useDecimalSeparator';

const SHORT = { keyHeight: 40, gap: Foundation.spacing[2] };
const TALL = { keyHeight: 48, gap: Foundation.spacing[4] };
/** For a mouse only; with the gaps, even the low keys of a short screen are 44 points to the touch. */
const DENSE = { keyHeight: 32, gap: Foundation.spacing[1] };

/**
 * Dense measures win over those of the screen. The screen's hook is still called first each time,
 * since hooks must run in the same order on every render.
 */
function useMeasures() {
  const ofScreen = useIsScreenShort() ? SHORT : TALL;
  return useIsDense() ? DENSE : ofScreen;
}

/**
 * Read once at load, so the two exported heights follow neither a later change of the screen nor
 * the dense measures.
 */
const atStart = isScreenShort ? SHORT : TALL;
/**
 * 48 on a tall screen and 40 on a short one, so the four rows take 192 or 160 before the three
 * gaps between them are added.
 */
export const KEY_HEIGHT = atStart.keyHeight;
/** Of the keys, without the quick amounts. */
export const NUMERIC_KEYBOARD_HEIGHT = 4 * KEY_HEIGHT + 3 * atStart.gap;

const FoundationText = getFoundationalComponent(Text);

export const NumericKeyboardKey = memo(function DigitKey(props: {
  value: string;
  onPress: (value: string) => void;
}) {
  // With half a gap on each side, the touch areas of neighbouring keys meet in the middle and
  // leave no dead strip.
  const { keyHeight, gap } = useMeasures();
  return <NumberKeyboardKeypadKey {...props} height={keyHeight} hitSlop={gap / 2} />;
});

interface SpecialKeyProps {
  type: 'delete' | 'decimal';
  onPress: () => void;
  onLongPress?: () => void;
  decimalLabel?: string;
}

function DecimalMark({ label }: { label: string | undefined }) {
  const color = useTextColor({ tone: 'primary' });
  // Without a label, as for the "dot" type, an icon stands for the point in place of a character.
  if (!label) return <CircleSmall size="md" />;
  return (
    <FoundationText
      allowFontScaling={false}
      color={color}
      foundationType="vorlan/36/bold"
      selectable={false}
      transform={[{ translateY: -Foundation.spacing[3] }]}
    >
      {label}
    </FoundationText>
  );
}

export const NumericKeyboardSpecialKey = memo(function SpecialKey({
  type,
  onPress,
  onLongPress,
  decimalLabel,
}: SpecialKeyProps) {
  const { t } = useTranslation();
  const { keyHeight, gap } = useMeasures();
  // Only the delete key passes a long press on. Both kinds call `onPress` without arguments, so a
  // handler never receives the touch event.
  const isDelete = type === 'delete';
  return (
    <Touchable
      accessibilityLabel={t(isDelete ? 'amountInput.delete' : 'amountInput.decimalSeparator')}
      hitSlop={gap / 2}
      onLongPress={isDelete ? onLongPress : undefined}
      onPress={() => onPress()}
      style={[styles.key, { height: keyHeight }]}
    >
      {isDelete ? <Backspace size="md" /> : <DecimalMark label={decimalLabel} />}
    </Touchable>
  );
});

export interface NumericKeyboardProps<Value> {
  /** A digit, or what `toAmountKey` makes of a real keyboard's other characters. */
  onKeyPress: (key: string) => void;
  onDelete: () => void;
  /** The delete key was held. */
  onDeleteAll: () => void;
  /** "locale_decimal" shows the customer's own mark; "none" leaves the key's place empty. */
  decimalType?: 'locale_decimal' | 'dot' | 'none';
  /**
   * Also called when the customer's mark is typed on a real keyboard, even if `decimalType` is
   * "none" and no key is shown for it.
   */
  onDecimalPress: () => void;
  quickAmounts?: readonly QuickAmountOption<Value>[];
  /**
   * The chips appear only if both this and `quickAmounts` are given.
   */
  onQuickAmountPress?: (value: Value, label: string, index: number) => void;
}

/** In a browser the real keyboard types too. */
export function NumericKeyboard<Value>({
  onKeyPress,
  onDelete,
  onDeleteAll,
  decimalType = 'locale_decimal',
  onDecimalPress,
  quickAmounts,
  onQuickAmountPress,
}: NumericKeyboardProps<Value>) {
  const separator = useDecimalSeparator();
  const keys = useRef<View>(null);
  // While this gives nothing, the frame is drawn without any keys, zero and delete included.
  const digits = useDigitRows();
  const { keyHeight, gap } = useMeasures();
  const rowStyle = [styles.row, { gap }];
  useTakesBottom(Number.POSITIVE_INFINITY);
  const toKeys = (row: string) =>
    [...row].map((digit) => <NumericKeyboardKey key={digit} onPress={onKeyPress} value={digit} />);
  // The customer's mark must be tested before `toAmountKey`, which would turn it into "." and send
  // it to `onKeyPress`. With "," as the mark, "," calls `onDecimalPress`, "." calls `onKeyPress`
  // with "," and "5" passes as it is. The result is false only when no handler was called, as for
  // "Enter", whose name is longer than one character.
  useTypedKeys(keys, (key) => {
    if (key === 'Backspace') onDelete();
    else if (key === separator) onDecimalPress();
    else {
      const typed = toAmountKey(key, separator);
      if (typed) onKeyPress(typed);
      return typed !== undefined;
    }
    return true;
  });

  return (
    <View style={styles.keyboard}>
      {quickAmounts && onQuickAmountPress && (
        <QuickAmountChips onPress={onQuickAmountPress} options={quickAmounts} />
      )}
      <LeftToRightView ref={keys} style={[styles.keys, { gap }]} testID="NumericKeyboard">
        {digits && (
          <>
            {digits.full.map((row) => (
              <View key={row} style={rowStyle}>
                {toKeys(row)}
              </View>
            ))}
            <View style={rowStyle}>
              {toKeys(digits.beforeZero)}
              {decimalType === 'none' ? (
                <View style={[styles.key, { height: keyHeight }]} />
              ) : (
                <NumericKeyboardSpecialKey
                  decimalLabel={decimalType === 'locale_decimal' ? separator : undefined}
                  onPress={onDecimalPress}
                  type="decimal"
                />
              )}
              <NumericKeyboardKey onPress={onKeyPress} value="0" />
              <NumericKeyboardSpecialKey
                onLongPress={onDeleteAll}
                onPress={onDelete}
                type="delete"
              />
            </View>
          </>
        )}
      </LeftToRightView>
    </View>
  );
}

/**
 * Equal `flex` gives the special keys equal shares of a row. The blank place of a missing decimal
 * key uses the same style, which keeps zero where it was.
 */
const styles = StyleSheet.create({
  keyboard: { gap: Foundation.spacing[4] },
  keys: { paddingHorizontal: Foundation.spacing[5] },
  row: { flexDirection: 'row' },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
