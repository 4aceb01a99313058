/*
 * Fills the space it gets with a neutral screen and a centred spinner, with text below it when
 * some is passed; an empty string counts as none.
 */
import {
  Layout,
  LoadingSpinner,
  type LoadingSpinnerProps,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { StyleProp, ViewStyle } from 'react-native';

interface FullScreenLoaderProps {
  text?: string;
  /**
   * Goes to the outer layout, not to the screen inside.
   */
  style?: StyleProp<ViewStyle>;
  spinnerSize?: LoadingSpinnerProps['size'];
}

export const FullScreenLoader = ({ text, style, spinnerSize }: FullScreenLoaderProps) => (
  <Layout flex style={style}>
    <Screen tone="neutral">
      <Layout align="center" flex gap={5} justify="center">
        <LoadingSpinner size={spinnerSize} />
        {text ? <Text textAlign="center">{text}</Text> : null}
      </Layout>
    </Screen>
  </Layout>
);
