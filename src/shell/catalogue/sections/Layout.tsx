/*
 * Demonstrates the layout primitives: rows and their reversal, free space between two texts, press
 * feedback, and skeletons. It keeps no state, and both press handlers do nothing, so what shows on
 * a press comes from Touchable itself. The skeleton example has one plain block and one that wraps
 * two smaller bars.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  Container,
  Layout,
  Skeleton,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * A small numbered tile that makes the order of children visible in the row examples.
 */
function Box({ text }: { text: string }) {
  // Reads the theme through a hook, so this must stay at the top level of a component and cannot
  // move to a module constant.
  const backgroundColor = readColor('button', useTheme(), 'brand-low');
  return (
    <Layout backgroundColor={backgroundColor} style={{ borderRadius: 8, padding: 12 }}>
      <Text type="label2">{text}</Text>
    </Layout>
  );
}

/**
 * Both rows list their boxes as 1, 2, 3 in the markup, so any difference on screen comes from the
 * reverse prop alone.
 */
export default function LayoutSection() {
  return (
    <>
      <Example title="Row, and the same reversed">
        <Layout horizontal gap={4}>
          <Box text="1" />
          <Box text="2" />
          <Box text="3" />
        </Layout>
        <Layout horizontal reverse gap={4}>
          <Box text="1" />
          <Box text="2" />
          <Box text="3" />
        </Layout>
      </Example>
      <Example title="Free space between">
        <Layout horizontal justify="between" align="center">
          <Text tone="neutral">Price</Text>
          <Text type="value1">$95,634.18</Text>
        </Layout>
      </Example>
      <Example title="Touchable: press it">
        <Touchable activeScale={0.97} onPress={() => undefined}>
          <Container>
            <Text>Shrinks</Text>
          </Container>
        </Touchable>
        <Touchable onPress={() => undefined}>
          <Container>
            <Text>Fades</Text>
          </Container>
        </Touchable>
      </Example>
      <Example title="Skeleton">
        <Skeleton style={{ width: '100%', height: 64, borderRadius: 20 }} />
        <Skeleton style={{ borderRadius: 20 }}>
          <Layout spacing={5} gap={3}>
            <Skeleton style={{ width: 160, height: 16, borderRadius: 4 }} />
            <Skeleton style={{ width: 96, height: 12, borderRadius: 4 }} />
          </Layout>
        </Skeleton>
      </Example>
    </>
  );
}
