import { Text, type TextProps, View, type ViewProps } from 'react-native';

// React Native makes no live region of the role "alert", nor of a text's `aria-live`.
const regionOf = (props: ViewProps | TextProps) =>
  props['aria-live'] === 'assertive' ? 'assertive' : 'polite';

export const HeardView = (props: ViewProps) => (
  <View {...props} accessibilityLiveRegion={regionOf(props)} />
);

export const HeardText = (props: TextProps) => (
  <Text {...props} accessibilityLiveRegion={regionOf(props)} />
);
