/*
 * Shows either the keypad or the children, and turns keys, pasted text and deletions into a new
 * price text for the editor. Typed input runs through useAmountEditing, whose setter cleans it,
 * while a single deletion uses the handler of usePriceTargetInput.
 */
import { NumericKeyboard, useAmountEditing } from '@frontend/amount-input';
import { useTypedKeys } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import type { PriceTargetEditor } from '../usePriceTargetEditor';
import { usePriceTargetInput } from './usePriceTargetInput';

/** The keypad, or the children while that is closed. In a browser a typed digit opens it. */
export function TargetInput({
  editor,
  onRefused,
  children,
}: {
  editor: PriceTargetEditor;
  onRefused: () => void;
  children: ReactNode;
}) {
  const { inputValue, isInputFocused, precision, type } = editor;
  const { sanitizeValue, onDelete } = usePriceTargetInput({
    value: inputValue,
    onValueChange: type,
    ...precision,
  });
  const editing = useAmountEditing({
    input: {
      // A lone zero is passed on as empty, so typing starts afresh instead of behind the zero.
      get: () => (inputValue === '0' ? '' : inputValue),
      set: (price) => type(sanitizeValue(price)),
    },
    maxDecimals: precision.maxDecimals,
    onRefused,
  });

  const frame = useRef<View>(null);
  // Returns true only for a digit that arrives while the keypad is closed. It doesn't open the
  // keypad itself: that depends on the editor's isInputFocused.
  function openWithDigit(key: string) {
    const opens = !isInputFocused && /^\d$/.test(key);
    if (opens) editing.type(key);
    return opens;
  }
  useTypedKeys(frame, openWithDigit, editing.paste);

  return (
    <View ref={frame}>
      {isInputFocused ? (
        <NumericKeyboard
          onDecimalPress={() => editing.type('.')}
          onDelete={onDelete}
          onDeleteAll={() => type('0')}
          onKeyPress={editing.type}
        />
      ) : (
        children
      )}
    </View>
  );
}
