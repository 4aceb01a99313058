import type { MouseEvent } from 'react';
import type { TextInput, TextInputProps, ViewStyle } from 'react-native';
import type { TouchableProps } from '../Touchable';

/** Browsers have no native properties to set, only an element with a value. */
export function writeToField(field: TextInput, { text = '' }: TextInputProps & { text?: string }) {
  (field as unknown as HTMLInputElement).value = text;
}

/** A press beside the field, or on its addon, must not take the focus and give it back again. */
const keepFocus = (event: MouseEvent) => {
  const { target } = event;
  if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) return;
  event.preventDefault();
};

export const surfaceProps = {
  onMouseDown: keepFocus,
  style: { cursor: 'text' } as unknown as ViewStyle,
} as TouchableProps;
