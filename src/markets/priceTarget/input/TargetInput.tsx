import { NumericKeyboard, parsePastedAmount, useDecimalSeparator } from '@frontend/amount-input';
import { useTypedKeys } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import type { PriceTargetEditor } from '../usePriceTargetEditor';
import { usePriceTargetInput } from './usePriceTargetInput';

/** The keypad, or the children while that is closed. In a browser a typed digit opens it. */
export function TargetInput({
  editor,
  children,
}: {
  editor: PriceTargetEditor;
  children: ReactNode;
}) {
  const { inputValue, isInputFocused, precision, type } = editor;
  const decimalSeparator = useDecimalSeparator();
  const { sanitizeValue, onAddDigit, onAddDecimal, onDelete } = usePriceTargetInput({
    value: inputValue,
    onValueChange: type,
    ...precision,
  });

  const frame = useRef<View>(null);
  function openWithDigit(key: string) {
    const opens = !isInputFocused && /^\d$/.test(key);
    if (opens) onAddDigit(key);
    return opens;
  }
  // Pasted text may group its thousands, which the keypad's rule would take for decimals.
  function paste(text: string) {
    const price = parsePastedAmount(text, { decimalSeparator, maxDecimals: precision.maxDecimals });
    if (price) type(sanitizeValue(price));
  }
  useTypedKeys(frame, openWithDigit, paste);

  return (
    <View ref={frame}>
      {isInputFocused ? (
        <NumericKeyboard
          onDecimalPress={onAddDecimal}
          onDelete={onDelete}
          onDeleteAll={() => type('0')}
          onKeyPress={onAddDigit}
        />
      ) : (
        children
      )}
    </View>
  );
}
