import { useWindowDimensions } from 'react-native';
import { hasRealKeyboard } from './hasRealKeyboard';

/** In points. No phone is as low; a browser's window is, on a small laptop at 200%. */
const LOW_WINDOW = 480;
/** Here even two rows would lie over the amount. */
const LOWEST_WINDOW = 400;

const ROWS = { full: ['123', '456', '789'], beforeZero: '' };
const FEW_ROWS = { full: ['123456'], beforeZero: '789' };

/**
 * The digits of a keypad, which must leave room for what is typed. There are none where only a real
 * keyboard leaves enough, unless the keypad is all that its screen has.
 */
export function useDigitRows({ isAlone = false } = {}) {
  const { height } = useWindowDimensions();
  if (height >= LOW_WINDOW) return ROWS;
  return height < LOWEST_WINDOW && !isAlone && hasRealKeyboard() ? undefined : FEW_ROWS;
}
