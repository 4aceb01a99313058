/*
 * Lists instructions as steps, each with an icon in a circle beside an optional title and a body.
 * The body comes from the first source that is filled: text, then portable text, then ready-made
 * content. Gaps and alignment depend on whether the design system runs in its consumer look.
 */
import { PortableText } from '@frontend/content-sdk';
import { isConsumer } from '@frontend/design-system-core';
import { CircleIcon, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { InstructionItem } from '@frontend/funding-sdk';
import { getIconComponentFromSDKIcon } from '../icons/SDKIcon';
import { BODY_TYPE, FundingPortableTextComponents, LABEL_TYPE } from './portableText';

function Body({ title, text, portableText, content }: InstructionItem) {
  if (text) {
    // Under a title the text steps back to the neutral tone; alone it has to carry the step and is
    // primary.
    return (
      <Text tone={title ? 'neutral' : 'primary'} type={BODY_TYPE}>
        {text}
      </Text>
    );
  }
  // Ready-made content is returned without a text around it, so it must bring its own styling.
  if (!portableText) return content;
  return <PortableText components={FundingPortableTextComponents} value={portableText} />;
}

/**
 * In the consumer look the icon starts at the top, lowered a little by its spacing; otherwise it
 * is centred against the text and needs none.
 */
const Bullet = ({ item }: { item: InstructionItem }) => (
  <Layout align={isConsumer ? 'start' : 'center'} horizontal>
    <CircleIcon
      emphasis="low"
      icon={getIconComponentFromSDKIcon(item.icon)}
      size="md"
      spacingTop={isConsumer ? 2 : 0}
    />
    <Layout alignSelf="stretch" flex justify="center" spacingStart={5}>
      {item.title ? <Text type={LABEL_TYPE}>{item.title}</Text> : null}
      <Body {...item} />
    </Layout>
  </Layout>
);

export const InstructionItems = ({ items }: { items: readonly InstructionItem[] }) => (
  <Layout alignSelf="stretch" gap={isConsumer ? 5 : 7}>
    {items.map((item, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a step is known by its place
      <Bullet key={index} item={item} />
    ))}
  </Layout>
);
