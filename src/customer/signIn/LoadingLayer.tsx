import { LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

/** Covers the form while a provider is asked, so that no second sign-in starts below it. */
export const LoadingLayer = () => (
  <View style={[StyleSheet.absoluteFill, styles.layer]} testID="social-sign-in-loading">
    <LoadingSpinner />
  </View>
);

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
