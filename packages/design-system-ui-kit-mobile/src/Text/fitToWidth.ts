import type { TextProps } from 'react-native';

/** Phones shrink the letters by themselves. */
export const fitToWidth = (_props: TextProps): TextProps => ({});
