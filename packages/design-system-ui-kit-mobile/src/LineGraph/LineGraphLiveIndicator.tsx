/*
 * Centres a fixed-size dot on a point of its parent: the view is pinned to the top left corner and
 * moved by a transform less half the dot's size, so an `x` of 100 shifts it by 91.
 */
import { StyleSheet, View } from 'react-native';
import { ChartDot } from './ChartDot';

const SIZE = 18;

/** The dot at the newest value. */
export function LineGraphLiveIndicator({
  x,
  y,
  color,
  hasShadow = true,
}: {
  x: number;
  y: number;
  color: string;
  /** The soft ring around it. */
  hasShadow?: boolean;
}) {
  return (
    <View
      style={[
        styles.place,
        { transform: [{ translateX: x - SIZE / 2 }, { translateY: y - SIZE / 2 }] },
      ]}
    >
      <ChartDot color={color} size={SIZE} hasRing={hasShadow} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', left: 0, top: 0 } });
