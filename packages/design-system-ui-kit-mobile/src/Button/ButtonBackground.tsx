import { StyleSheet, View } from 'react-native';

export interface ButtonBackgroundProps {
  backgroundColor: string;
  borderRadius: number;
}

/** What a button's content stands on, unless `renderBackground` draws something else. */
export const ButtonBackground = (style: ButtonBackgroundProps) => (
  <View style={[StyleSheet.absoluteFill, style]} />
);
