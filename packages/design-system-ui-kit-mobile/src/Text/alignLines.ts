import type { TextStyle } from 'react-native';

/** Phones swap left and right by themselves in right-to-left layouts. */
export const alignLines = (textAlign: TextStyle['textAlign']) => textAlign;
