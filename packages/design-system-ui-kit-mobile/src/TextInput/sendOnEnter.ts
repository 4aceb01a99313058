import type { TextInputProps } from 'react-native';

type SendKeyProps = Pick<
  TextInputProps,
  'onKeyPress' | 'onSubmitEditing' | 'returnKeyType' | 'submitBehavior'
>;

/** The keyboard's own button sends, and the field stays open for the next message. */
export const sendOnEnter = (send: () => void): SendKeyProps => ({
  returnKeyType: 'send',
  submitBehavior: 'submit',
  onSubmitEditing: send,
});
