export {
  KEYPAD_BUTTON_SIZE,
  NumberKeyboardKeypadKey,
  NumberKeyboardPhoneKey,
  PHONE_KEY_BUTTON_SIZE,
} from './keys';
export * from './NumberKeyboard';
export { useTypedKeys } from './useTypedKeys';
