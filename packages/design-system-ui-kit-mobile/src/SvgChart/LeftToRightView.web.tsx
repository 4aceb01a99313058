/*
 * Fixes the `dir` attribute to left-to-right, spread last so that callers cannot override it.
 */
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

const direction = { dir: 'ltr' };

export const LeftToRightView = (props: ViewProps & { ref?: Ref<View> }) => (
  <View {...props} {...direction} />
);
