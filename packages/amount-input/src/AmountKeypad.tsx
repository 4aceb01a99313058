import { useTypedKeys } from '@frontend/design-system-ui-kit-mobile';
import { getStringAsync } from 'expo-clipboard';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { deleteLastKey, parsePastedAmount, typeKey } from './amountText';
import { FullScreenNumberInputKeyboard } from './FullScreenNumberInputKeyboard';
import { NumericKeyboard } from './NumericKeyboard';
import type { AmountInput } from './useAmountInput';
import { useDecimalSeparator } from './useDecimalSeparator';

interface AmountEditing {
  input: AmountInput;
  maxDecimals: number;
  /** A key had no place in the amount, or pasted text was no amount. */
  onRefused: () => void;
}

export function useAmountEditing({ input, maxDecimals, onRefused }: AmountEditing) {
  const decimalSeparator = useDecimalSeparator();
  const write = (amount: string | undefined) =>
    amount === undefined ? onRefused() : input.set(amount);
  const paste = (text: string) => write(parsePastedAmount(text, { decimalSeparator, maxDecimals }));
  return {
    type: (key: string) => write(typeKey(input.get(), key, maxDecimals)),
    deleteLast: () => write(deleteLastKey(input.get())),
    clear: () => write(''),
    paste,
    pasteFromClipboard: () => void getStringAsync().then(paste, onRefused),
  };
}

export interface AmountKeypadProps extends AmountEditing {
  variant: 'numeric' | 'fullScreen';
  /** Above the full-screen keys. */
  keyboardOptions?: ReactNode;
}

/** Either keypad, writing into an amount. In a browser it also takes pasted text. */
export function AmountKeypad({ variant, keyboardOptions, ...editing }: AmountKeypadProps) {
  const { type, deleteLast, clear, paste } = useAmountEditing(editing);
  const frame = useRef<View>(null);
  const hasDecimals = editing.maxDecimals > 0;
  const typePoint = () => type('.');
  // Without its key a typed point would go unnoticed, and "1.5" be 15.
  const refusePoint = (key: string) => {
    const isRefused = !hasDecimals && (key === '.' || key === ',');
    if (isRefused) editing.onRefused();
    return isRefused;
  };
  useTypedKeys(frame, refusePoint, paste);

  return (
    <View ref={frame}>
      {variant === 'numeric' ? (
        <NumericKeyboard
          decimalType={hasDecimals ? 'locale_decimal' : 'none'}
          onDecimalPress={typePoint}
          onDelete={deleteLast}
          onDeleteAll={clear}
          onKeyPress={type}
        />
      ) : (
        <FullScreenNumberInputKeyboard
          keyboardOptions={keyboardOptions}
          onAddDecimalPress={hasDecimals ? typePoint : undefined}
          onDeleteAllCharactersPress={clear}
          onDeleteCharacterPress={deleteLast}
          onKeyPress={type}
        />
      )}
    </View>
  );
}
