/*
 * Puts one of two keyboards under the amount, the numeric or the full-screen one, as a hook
 * decides. Both feed the same three callbacks for typing and deleting, and both offer the same
 * quick amounts, which reach the caller as text.
 */
import {
  FullScreenNumberInputKeyboard,
  KeyboardOptions,
  NumericKeyboard,
} from '@frontend/amount-input';
import { toPlainText } from '@frontend/formatting-core';
import type { ReactElement } from 'react';
import { useIsTradeKitNumericKeyboardEnabled } from '../../../trade';
import type { KeyboardProps } from './useConnectedInputAndKeyboard';
import { useFuturesQuickAmounts } from './useFuturesQuickAmounts';

/**
 * Quick amounts are numbers, while the amount is handled as text. Where no plain text comes back
 * for a number, "0" stands in, so callers needn't handle a missing value.
 */
const toText = (value: number) => toPlainText(value) ?? '0';

interface OptionsProps {
  onPress: (value: string, label: string, index: number) => void;
}

/** Above the full-screen keys. */
export function FuturesKeyboardOptions({ onPress }: OptionsProps) {
  // Undefined for a currency without round sums, or where too few options are left; the row is
  // then left out.
  const options = useFuturesQuickAmounts();
  if (!options) return null;
  return (
    <KeyboardOptions
      isCompact
      isScrollable={false}
      onPress={onPress}
      options={options.map(({ label, value }) => ({ label, value: toText(value) }))}
    />
  );
}

interface AssetAmountKeyboardProps extends KeyboardProps {
  keyboardOptions?: ReactElement;
}

export const AssetAmountKeyboard = ({
  onKeyPress,
  onDeleteCharacter,
  onDeleteAllCharacters,
  keyboardOptions,
}: AssetAmountKeyboardProps) => (
  <FullScreenNumberInputKeyboard
    keyboardOptions={keyboardOptions}
    onAddDecimalPress={() => onKeyPress('.')}
    onDeleteAllCharactersPress={onDeleteAllCharacters}
    onDeleteCharacterPress={onDeleteCharacter}
    onKeyPress={onKeyPress}
  />
);

interface FooterProps {
  keyboardProps: KeyboardProps;
  onQuickAmountPress: (value: string) => void;
}

/** The keyboard under the amount. Its point is "." whatever mark the customer's locale shows. */
export function FuturesAmountInputFooter({ keyboardProps, onQuickAmountPress }: FooterProps) {
  // Both hooks run before the branch, since React needs the same hooks in the same order on each
  // render.
  const isNumeric = useIsTradeKitNumericKeyboardEnabled();
  const quickAmounts = useFuturesQuickAmounts();
  const { onKeyPress, onDeleteCharacter, onDeleteAllCharacters } = keyboardProps;
  if (!isNumeric) {
    return (
      <AssetAmountKeyboard
        {...keyboardProps}
        keyboardOptions={<FuturesKeyboardOptions onPress={onQuickAmountPress} />}
      />
    );
  }
  // This keyboard hands back a number, so the text is made on the press. FuturesKeyboardOptions
  // makes it beforehand, because its options carry text already.
  return (
    <NumericKeyboard
      decimalType="locale_decimal"
      onDecimalPress={() => onKeyPress('.')}
      onDelete={onDeleteCharacter}
      onDeleteAll={onDeleteAllCharacters}
      onKeyPress={onKeyPress}
      onQuickAmountPress={(value: number) => onQuickAmountPress(toText(value))}
      quickAmounts={quickAmounts}
    />
  );
}
