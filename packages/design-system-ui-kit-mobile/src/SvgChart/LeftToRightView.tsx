import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

/**
 * A view whose content stands from left to right in every language: a drawing that mirrors itself
 * and places its pieces from the left, or the digits of a number.
 */
export const LeftToRightView = ({ style, ...props }: ViewProps & { ref?: Ref<View> }) => (
  <View {...props} style={[{ direction: 'ltr' }, style]} />
);
