/*
 * Ties one typed amount to the large figure that shows it and to the keys that edit it. Keys
 * change a shared input, and the caller hears of a change once the input holds it.
 */
import { useAmount, useAmountEditing, useAmountInput, useShake } from '@frontend/amount-input';

export interface KeyboardProps {
  onKeyPress: (key: string) => void;
  onDeleteCharacter: () => void;
  onDeleteAllCharacters: () => void;
}

interface Options {
  maxDecimals: number;
  /** Begins with it. */
  initialAmount?: string;
  onValueChange: (amount: string) => void;
}

/** One amount for the large figure and the keyboard. Nothing typed is "0". */
export function useConnectedInputAndKeyboard({
  maxDecimals,
  initialAmount = '',
  onValueChange,
}: Options) {
  const input = useAmountInput(initialAmount);
  const shake = useShake();
  const typed = useAmount(input);
  const editing = useAmountEditing({ input, maxDecimals, onRefused: shake.runFailAnimation });

  // Compares the text before and after, so a refused key, or deleting from an empty amount,
  // reports nothing. Deleting the last digit of "5" reports "0", not an empty text.
  function reporting(edit: () => void): void {
    const before = input.get();
    edit();
    if (input.get() !== before) onValueChange(input.get() || '0');
  }
  return {
    amount: typed || '0',
    keyboardProps: {
      onKeyPress: (key: string) => reporting(() => editing.type(key)),
      onDeleteCharacter: () => reporting(editing.deleteLast),
      onDeleteAllCharacters: () => reporting(editing.clear),
    },
    inputProps: { amount: typed, style: shake.style },
    // Goes past reporting, so onValueChange is not called for an amount set from outside.
    setAmount: (next: string) => input.set(next === '0' ? '' : next),
  };
}

export type HeroInputProps = ReturnType<typeof useConnectedInputAndKeyboard>['inputProps'];
