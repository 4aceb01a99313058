import { useTypedKeys } from '@frontend/design-system-ui-kit-mobile';
import { getStringAsync } from 'expo-clipboard';
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { deleteLastKey, parsePastedAmount, readTypedAmount } from './amountText';
import { FullScreenNumberInputKeyboard } from './FullScreenNumberInputKeyboard';
import { NumericKeyboard } from './NumericKeyboard';
import type { AmountInput } from './useAmountInput';
import { useDecimalSeparator } from './useDecimalSeparator';

interface AmountEditing {
  input: Pick<AmountInput, 'get' | 'set'>;
  maxDecimals: number;
  /** A key had no place in the amount, or pasted text was no amount. */
  onRefused: () => void;
}

export function useAmountEditing({ input, maxDecimals, onRefused }: AmountEditing) {
  const decimalSeparator = useDecimalSeparator();
  /** All keys since the amount was last changed otherwise, and the amount that they gave. */
  const typed = useRef({ keys: '', amount: '' });
  const write = (amount: string | undefined) =>
    amount === undefined ? onRefused() : input.set(amount);

  function type(key: string) {
    const before = input.get();
    const keys = (typed.current.amount === before ? typed.current.keys : before) + key;
    const amount = readTypedAmount(keys, maxDecimals);
    // A refused key stays among them, or "1e5" would go on as 15. Before any digit, and as a point
    // that was pressed twice, it changes nothing.
    const isHarmless = amount === undefined && (before === '' || keys.endsWith('..'));
    typed.current = { keys: isHarmless ? before : keys, amount: amount ?? before };
    write(amount);
  }
  const paste = (text: string) => write(parsePastedAmount(text, { decimalSeparator, maxDecimals }));
  return {
    type,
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
  useTypedKeys(frame, () => false, paste);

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
