/*
 * Shows cards by variant, as a choice of one, by padding, side by side and while loading. Only the
 * choice has state: a press stores the card's title, and the card whose title matches is the
 * selected one.
 */
import {
  Card,
  type CardProps,
  Container,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * A title is at once the text, the React key and the value that is compared, so the titles must
 * differ.
 */
const methods = ['US dollar balance', 'Bank account'];

/**
 * Shared by most examples, so the cards differ by their own props and not by what they hold.
 */
const Content = ({ title }: { title: string }) => (
  <Layout>
    <Text type="label1">{title}</Text>
    <Text type="body2" tone="neutral">
      $1,940.22 available
    </Text>
  </Layout>
);

/**
 * Typed through CardProps, so a padding the card doesn't know fails to compile.
 */
const paddings: CardProps['paddingSize'][] = ['none', 'sm', 'md', 'lg'];

/**
 * The on-container variant is placed in a Container, the surface it is meant for. The two
 * skeletons differ in having children: the second takes its size from them.
 */
export default function CardSection() {
  // Starts on the first method, so one card is selected from the outset.
  const [method, setMethod] = useState(methods[0]);
  return (
    <>
      <Example title="Variants">
        <Card>
          <Content title="Default" />
        </Card>
        <Card variant="on-background" onPress={() => undefined}>
          <Content title="On background, can be pressed" />
        </Card>
        <Container>
          <Card variant="on-container">
            <Content title="On container" />
          </Card>
        </Container>
      </Example>
      <Example title="One of several" role="radiogroup">
        {methods.map((title) => (
          <Card key={title} selected={title === method} onPress={() => setMethod(title)}>
            <Content title={title} />
          </Card>
        ))}
        <Card selected={false} disabled onPress={() => undefined}>
          <Content title="Disabled" />
        </Card>
      </Example>
      <Example title="Paddings">
        {paddings.map((paddingSize) => (
          <Card key={paddingSize} paddingSize={paddingSize}>
            <Text textAlign="center" type="body2">
              {paddingSize}
            </Text>
          </Card>
        ))}
      </Example>
      <Example title="Sharing a row" horizontal>
        <Card fullWidth>
          <Text type="body2">Short</Text>
        </Card>
        <Card fullWidth>
          <Text type="body2">A longer text that takes more than one line</Text>
        </Card>
      </Example>
      <Example title="Loading">
        <Card skeleton />
        <Card skeleton>
          <Content title="As large as its content" />
        </Card>
      </Example>
    </>
  );
}
