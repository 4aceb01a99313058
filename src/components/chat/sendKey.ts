import type { TextInputProps } from 'react-native';

/** The keyboard's own button sends, and the field stays open for the next message. */
export const sendOnEnter = (send: () => void): TextInputProps => ({
  returnKeyType: 'send',
  submitBehavior: 'submit',
  onSubmitEditing: send,
});
