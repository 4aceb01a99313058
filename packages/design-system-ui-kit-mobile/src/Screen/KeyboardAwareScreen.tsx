import { useKeyboardController } from './keyboard';
import { Screen, type ScreenProps } from './Screen';

/** A screen that makes room for the keyboard. */
export const KeyboardAwareScreen = (props: ScreenProps) => (
  <Screen {...props} {...useKeyboardController()} keyboardAware />
);
