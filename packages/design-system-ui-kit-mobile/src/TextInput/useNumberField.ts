import { useState } from 'react';
import type { TextInputProps as PlatformTextInputProps } from 'react-native';
import {
  editNumberField,
  formatNumberField,
  isSameNumber,
  type NumberFieldFormat,
} from './numberField';

type FieldProps = Pick<
  PlatformTextInputProps,
  'onChangeText' | 'onSelectionChange' | 'selection' | 'value'
>;

/**
 * Shows a plain number formatted, and reports edits as plain numbers. Callers often keep the
 * number and not its text, so what was typed ("1." or nothing) stays while it means the same.
 */
export function useNumberField({
  value,
  onChange,
  format,
}: {
  value: string;
  onChange: (plain: string) => void;
  format: NumberFieldFormat;
}): FieldProps & {
  /** Back to the caller's value, for when the field loses the focus. */
  leaveDraft: () => void;
} {
  const [draft, setDraft] = useState<string>();
  const [selection, setSelection] = useState<FieldProps['selection']>();
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if (draft !== undefined && !isSameNumber(draft, value)) setDraft(undefined);
  }
  // An emptied field stays empty even if the caller takes no notice of an empty text.
  const isDraftShown = draft !== undefined && (draft === '' || isSameNumber(draft, value));
  const shown = formatNumberField(isDraftShown ? draft : value, format);

  return {
    value: shown,
    selection,
    leaveDraft: () => setDraft(undefined),
    onChangeText: (text) => {
      const { plain, caret } = editNumberField(shown, text, format);
      setDraft(plain);
      setSelection({ start: caret, end: caret });
      onChange(plain);
    },
    // From here on the customer moves the caret.
    onSelectionChange: () => setSelection(undefined),
  };
}
