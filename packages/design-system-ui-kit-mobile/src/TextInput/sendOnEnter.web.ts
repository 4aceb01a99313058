import type { KeyboardEvent } from 'react';
import type { TextInputProps } from 'react-native';

type SendKeyProps = Pick<
  TextInputProps,
  'onKeyPress' | 'onSubmitEditing' | 'returnKeyType' | 'submitBehavior'
>;

/** Enter sends, Shift and Enter begins a line, and Enter within an input method chooses a word. */
export const sendOnEnter = (send: () => void): SendKeyProps => ({
  onKeyPress: (event) => {
    const { key, shiftKey, nativeEvent } = event as unknown as KeyboardEvent;
    if (key !== 'Enter' || shiftKey || nativeEvent.isComposing) return;
    event.preventDefault();
    send();
  },
});
