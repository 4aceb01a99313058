/*
 * Shows the accordion in two ways: a pair of items of which one may be open, and one header in
 * each size. The accordions keep their own open state, so the section holds none.
 */
import { Lock, Shield } from '@frontend/design-system-icons';
import { Accordion, Container, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * One element serves as the body of every item, as nothing in it depends on the item.
 */
const answer = (
  <Text tone="neutral" type="body2">
    The app can see your balances and your history. It cannot trade or move money.
  </Text>
);

/**
 * The header size is set on the accordion, not on its item, so each size needs an accordion of its
 * own.
 */
const sizes = ['sm', 'md', 'lg', 'xl'] as const;

export default function AccordionSection() {
  return (
    <>
      <Example title="One open at a time">
        <Container horizontalPaddingSize="md">
          <Accordion expandedDefault={['account']} singleOpen>
            <Accordion.Item icon={Shield} id="account" title="View your account">
              {answer}
            </Accordion.Item>
            <Accordion.Item
              icon={Lock}
              id="identity"
              title={<Text type="label2">Confirm who you are</Text>}
            >
              {answer}
            </Accordion.Item>
          </Accordion>
        </Container>
      </Example>
      <Example title="Sizes" gap={0}>
        {sizes.map((size) => (
          <Accordion key={size} headerSize={size} noDivider>
            <Accordion.Item id={size} title={`Header ${size}`}>
              {answer}
            </Accordion.Item>
          </Accordion>
        ))}
      </Example>
    </>
  );
}
