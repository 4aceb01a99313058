import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import Animated from 'react-native-reanimated';
import { TITLE_ENTERING, TITLE_EXITING } from './titleMotion';

/** Give it a key that changes with its words, so that one title leaves as the next one comes. */
export const AnimatedSheetTitle = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <Animated.View entering={TITLE_ENTERING} exiting={TITLE_EXITING}>
    <Layout gap={1}>
      <Text accessibilityRole="header" tone="primary" type="heading5">
        {title}
      </Text>
      <Text maxWidth="80%" tone="neutral" type="body2">
        {subtitle}
      </Text>
    </Layout>
  </Animated.View>
);
