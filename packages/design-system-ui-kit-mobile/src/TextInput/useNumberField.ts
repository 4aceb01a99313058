import { getNumberSeparators, useFormattingSettings } from '@frontend/formatting-core';
import { useRef, useState } from 'react';
import type { TextInputProps as PlatformTextInputProps } from 'react-native';
import {
  editNumberField,
  findEdit,
  formatNumberField,
  isSameNumber,
  type NumberDraft,
  type NumberFieldFormat,
  type Selection,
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
  format: givenFormat,
}: {
  value: string;
  onChange: (plain: string) => void;
  format: Partial<NumberFieldFormat> | undefined;
}): {
  fieldProps: FieldProps;
  /** The text is no number that the field takes, and the caller was told of an empty one. */
  isRefused: boolean;
  /** Back to the caller's value, for when the field loses the focus. */
  leaveDraft: () => void;
} {
  const { decimalSeparator, groupSeparator } = getNumberSeparators(
    useFormattingSettings().numberFormat,
  );
  const format = { decimalSeparator, thousandSeparator: groupSeparator, ...givenFormat };
  const [draft, setDraft] = useState<NumberDraft>();
  const [selection, setSelection] = useState<Selection>();
  const lastSelection = useRef<Selection>(undefined);
  const typedCaret = useRef<number>(undefined);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    if (draft !== undefined && !isSameNumber(draft.plain, value)) setDraft(undefined);
  }
  // An emptied field stays empty even if the caller takes no notice of an empty text.
  const isDraftShown = draft && (draft.plain === '' || isSameNumber(draft.plain, value));
  const current = isDraftShown ? draft : undefined;
  const shown = current?.refused ?? formatNumberField(current?.plain ?? value, format);

  return {
    fieldProps: {
      value: shown,
      selection,
      onChangeText: (text) => {
        const before = lastSelection.current;
        const { caret, ...next } = editNumberField(shown, text, format, current, before);
        typedCaret.current = text.length - findEdit(shown, text, before).end;
        lastSelection.current = { start: caret, end: caret };
        setDraft(next);
        setSelection(lastSelection.current);
        onChange(next.plain);
      },
      onSelectionChange: ({ nativeEvent }) => {
        const { start, end } = nativeEvent.selection;
        // A phone also tells where the typing left the caret, before it has got the formatted text.
        const isOfTyping = start === end && start === typedCaret.current;
        typedCaret.current = undefined;
        if (isOfTyping) return;
        // From here on the customer moves the caret.
        lastSelection.current = { start, end };
        setSelection(undefined);
      },
    },
    isRefused: current?.refused !== undefined,
    // What was refused stays to be mended, unless the caller still holds a number from before it.
    leaveDraft: () =>
      setDraft((old) => (old?.refused && isSameNumber('', value) ? old : undefined)),
  };
}
