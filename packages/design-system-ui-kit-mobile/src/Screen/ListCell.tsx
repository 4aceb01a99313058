import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { ignoreGoneRow } from './ignoreGoneRow';

/** A row of a recycling list. */
export const ListCell = ({
  index: _index,
  onLayout,
  ...props
}: ViewProps & { index: number; ref?: Ref<View> }) => (
  <View {...props} onLayout={ignoreGoneRow(onLayout)} />
);
