/*
 * Draws the design system's keypad for amounts and sorts its reports into the four handlers. A key
 * equal to the customer's decimal mark goes to `onAddDecimalPress`, the keypad's other keys go on
 * unchanged, and characters from outside the keypad pass through `toAmountKey` first.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Layout, NumberKeyboard, useTakesBottom } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { toAmountKey } from './amountText';
import { useDecimalSeparator } from './useDecimalSeparator';

export interface FullScreenNumberInputKeyboardProps extends SpacingProps {
  /** A digit, or what `toAmountKey` makes of a real keyboard's other characters. */
  onKeyPress: (key: string) => void;
  /** Without it there is no decimal key. */
  onAddDecimalPress?: () => void;
  onDeleteCharacterPress: () => void;
  onDeleteAllCharactersPress: () => void;
  /** Above the keys. */
  keyboardOptions?: ReactNode;
}

/** The design system's keypad, for amounts. */
export function FullScreenNumberInputKeyboard({
  onKeyPress,
  onAddDecimalPress,
  onDeleteCharacterPress,
  onDeleteAllCharactersPress,
  keyboardOptions,
  ...spacing
}: FullScreenNumberInputKeyboardProps) {
  const separator = useDecimalSeparator();
  useTakesBottom(Number.POSITIVE_INFINITY);
  return (
    <Layout {...spacing}>
      {keyboardOptions}
      <NumberKeyboard
        decimalSeparator={onAddDecimalPress && separator}
        onClear={onDeleteAllCharactersPress}
        onDelete={onDeleteCharacterPress}
        onOtherCharacter={(character) => {
          // Spaces, quotes and currency signs give no key and are dropped. Where the mark is ",",
          // a typed "." reaches `onKeyPress` as ",", so it is read as the other mark and not as
          // the customer's own.
          const key = toAmountKey(character, separator);
          if (key) onKeyPress(key);
        }}
        onPress={(key) => (key === separator ? onAddDecimalPress?.() : onKeyPress(key))}
        spacingHorizontal={5}
      />
    </Layout>
  );
}
