import { useWindowDimensions } from 'react-native';

/** In points. No phone is as low; a browser's window is, on a small laptop at 200%. */
const LOW_WINDOW = 480;

const ROWS = { full: ['123', '456', '789'], beforeZero: '' };
const FEW_ROWS = { full: ['123456'], beforeZero: '789' };

/** The digits of a keypad, which must leave room for what is typed. */
export const useDigitRows = () => (useWindowDimensions().height < LOW_WINDOW ? FEW_ROWS : ROWS);
