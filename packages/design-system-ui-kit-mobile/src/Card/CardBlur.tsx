import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useContainerBackgroundColor } from '../Container';
import type { CornerStyle } from '../primitives';

/** What a card of the Pro app stands on when it floats over other content. */
export const CardBlur = memo(function CardBlur({ borderStyle }: { borderStyle: CornerStyle }) {
  const backgroundColor = useContainerBackgroundColor();
  return (
    <View
      pointerEvents="box-none"
      style={[StyleSheet.absoluteFill, { backgroundColor }, borderStyle]}
    />
  );
});
