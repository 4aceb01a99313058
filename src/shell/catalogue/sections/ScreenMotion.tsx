/*
 * Shows an amount in a screen's header that fades and slides in as the content below it scrolls.
 */
import {
  Layout,
  Screen,
  Text,
  VorlanScreenMotionView,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';
import { PhoneFrame } from '../PhoneFrame';

/**
 * The lists pair up by position: at 0 the header amount is transparent and 4 lower, at 60 it is
 * opaque and in place.
 */
const keyframes = { inputRange: [0, 60], opacity: [0, 1], translateY: [4, 0] } as const;

/**
 * Content at least 600 high in a frame of 280 leaves 320 or more to scroll, well past the 60 where
 * the keyframes end.
 */
export default function ScreenMotionSection() {
  return (
    <Example title="The balance moves into the header as the screen scrolls">
      <PhoneFrame height={280}>
        <Screen
          header={
            <Layout align="center" spacingVertical={5}>
              <VorlanScreenMotionView keyframes={keyframes} testID="movingBalance">
                <Text type="label1">$48,210.37</Text>
              </VorlanScreenMotionView>
            </Layout>
          }
          scrollable
          spacingHorizontal={6}
        >
          <Screen.ScrollView contentContainerStyle={{ minHeight: 600 }}>
            <Text type="body2" tone="neutral">
              Total value
            </Text>
            <Text type="editorial2">$48,210.37</Text>
          </Screen.ScrollView>
        </Screen>
      </PhoneFrame>
    </Example>
  );
}
