export {
  KEYPAD_BUTTON_SIZE,
  NumberKeyboardKeypadKey,
  NumberKeyboardPhoneKey,
  PHONE_KEY_BUTTON_SIZE,
} from './keys';
export * from './NumberKeyboard';
export { PressedByEnter } from './PressedByEnter';
export { useDigitRows } from './useDigitRows';
export { useTypedKeys } from './useTypedKeys';
