/*
 * Shows three screens in phone frames: a scrolling one between a header and a footer, a long list
 * in the neutral tone, and a fixed one without a header. The first two draw their rows from the
 * same generated texts. The scrolling parts come from Screen's own members, which are placed
 * inside a Screen marked as scrollable.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import {
  Button,
  Container,
  IconButton,
  KeyboardAwareScreen,
  Layout,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';
import { PhoneFrame } from '../PhoneFrame';

/**
 * Lets headers and buttons appear complete without leaving the catalogue.
 */
const nothing = () => undefined;
/**
 * Builds "Row 1" to "Row 60"; the index starts at 0, hence the added 1. The list's title and
 * subtitle state the number 60 too, so they have to change with it.
 */
const rows = Array.from({ length: 60 }, (_, index) => `Row ${index + 1}`);

/**
 * A boxed row for the scroll view. The list example renders plain text instead.
 */
const Row = ({ text }: { text: string }) => (
  <Container>
    <Text type="label2">{text}</Text>
  </Container>
);

/**
 * The first screen takes 12 of the rows and renders them directly, keyed by their unique text,
 * while the second hands the full array to the list and leaves rendering to renderItem. The third
 * sets a height of 320 and centres its content in a layout that fills the screen.
 */
export default function ScreenSection() {
  return (
    <>
      <Example title="Scrolling between header and footer">
        <PhoneFrame>
          <Screen
            footer={<Button text="Review order" size="xxl" spacing={5} onPress={nothing} />}
            header={
              <Screen.NavBar
                title="Buy Bitcoin"
                headerRight={
                  <IconButton accessibilityLabel="Help" icon={InfoCircle} onPress={nothing} />
                }
                onClose={nothing}
              />
            }
            scrollable
            spacingHorizontal={5}
            testID="scrollingScreen"
          >
            <Screen.ScrollView contentContainerStyle={{ gap: 12 }}>
              {rows.slice(0, 12).map((text) => (
                <Row key={text} text={text} />
              ))}
            </Screen.ScrollView>
          </Screen>
        </PhoneFrame>
      </Example>
      <Example title="List of 60, tone neutral">
        <PhoneFrame>
          <Screen
            header={<Screen.NavBar title="All assets" subtitle="60 of them" onBack={nothing} />}
            scrollable
            tone="neutral"
          >
            <Screen.FlashList
              data={rows}
              renderItem={({ item }) => (
                <Text spacingHorizontal={5} spacingVertical={4}>
                  {item}
                </Text>
              )}
            />
          </Screen>
        </PhoneFrame>
      </Example>
      <Example title="Fixed, without a header">
        <PhoneFrame height={320}>
          <KeyboardAwareScreen hasSafeArea spacingHorizontal={6}>
            <Layout align="center" flex justify="center" gap={3}>
              <Text type="heading3">Done</Text>
              <Text tone="neutral" textAlign="center">
                0.00260362 BTC is in your portfolio.
              </Text>
            </Layout>
          </KeyboardAwareScreen>
        </PhoneFrame>
      </Example>
    </>
  );
}
