import { SensorType, useAnimatedReaction, useAnimatedSensor } from 'react-native-reanimated';

export interface GravityListenerProps {
  /** A worklet, called with each reading; never on a device without the sensor. */
  onReading: (x: number, y: number) => void;
}

/** A component, so that the sensor runs only while something moves by it. */
export function GravityListener({ onReading }: GravityListenerProps) {
  const { sensor } = useAnimatedSensor(SensorType.GRAVITY);
  useAnimatedReaction(
    () => sensor.get(),
    ({ x, y, z }) => {
      // All zero is the value before the first reading.
      if (x !== 0 || y !== 0 || z !== 0) onReading(x, y);
    },
  );
  return null;
}
