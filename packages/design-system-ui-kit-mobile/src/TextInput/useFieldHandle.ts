import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { writeToField } from './fieldElement';

export interface TextInputHandle {
  focus: () => void;
  blur: () => void;
  clear: () => void;
  isFocused: () => boolean;
  /** Sets the text directly, for a field whose `value` nobody controls. */
  setNativeProps: (props: TextInputProps & { text?: string }) => void;
}

/** The platform's field, and the text in it whether or not the caller controls it. */
export function useFieldHandle({
  value,
  defaultValue = '',
  ref,
}: {
  value: string | undefined;
  defaultValue: string | undefined;
  ref: Ref<TextInputHandle> | undefined;
}) {
  const field = useRef<TextInput>(null);
  const [text, setText] = useState(value ?? defaultValue);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setText(value ?? '');
  }

  useImperativeHandle(
    ref,
    () => ({
      focus: () => field.current?.focus(),
      blur: () => field.current?.blur(),
      clear: () => {
        field.current?.clear();
        setText('');
      },
      isFocused: () => field.current?.isFocused() ?? false,
      setNativeProps: (props) => {
        if (field.current) writeToField(field.current, props);
        setText(props.text ?? '');
      },
    }),
    [],
  );
  return { field, text, setText };
}
