/*
 * Wraps the children in a polite live region that stays marked busy until the text is complete.
 */
import { View } from 'react-native';
import type { ReadOutProps } from './ReadOut';

export const ReadOut = ({ isComplete, children }: ReadOutProps) => (
  <View aria-busy={!isComplete} aria-live="polite">
    {children}
  </View>
);
