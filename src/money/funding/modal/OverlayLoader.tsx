import { Layout, LoadingSpinner, Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { AppThemeProvider } from '../../../base/theme';

const LIGHT_BLUR_TYPES = [
  'light',
  'extraLight',
  'systemChromeMaterialLight',
  'systemMaterialLight',
  'systemThickMaterialLight',
  'systemThinMaterialLight',
  'systemUltraThinMaterialLight',
  'regular',
  'prominent',
];

interface OverlayLoaderProps {
  blurType?: string;
  heading?: string;
  body?: string;
}

/** Covers the whole screen, light or dark whatever the app's theme. */
export function OverlayLoader({ blurType = 'dark', heading, body }: OverlayLoaderProps) {
  const theme = LIGHT_BLUR_TYPES.includes(blurType) ? 'light' : 'dark';
  return (
    <AppThemeProvider theme={theme}>
      <View style={StyleSheet.absoluteFill}>
        <View style={[StyleSheet.absoluteFill, backdrops[theme]]} />
        <Layout align="center" flex gap={3} justify="center" spacing={5}>
          <LoadingSpinner size="lg" tone="brand" />
          {heading ? (
            <Text textAlign="center" type="heading4">
              {heading}
            </Text>
          ) : null}
          {body ? (
            <Text textAlign="center" type="body2">
              {body}
            </Text>
          ) : null}
        </Layout>
      </View>
    </AppThemeProvider>
  );
}

const backdrops = StyleSheet.create({
  light: { backgroundColor: 'white', opacity: 0.9 },
  dark: { backgroundColor: 'black', opacity: 0.9 },
});
