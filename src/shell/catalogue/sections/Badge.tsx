/*
 * Shows badges in a grid of tone by emphasis, then by size with icons on both sides, and last with
 * a text element and as a skeleton. The lists below drive the loops, and their values serve as the
 * badge texts.
 */
import type { Emphasis, Tone } from '@frontend/design-system-core';
import { Check, Clock } from '@frontend/design-system-icons';
import { Badge, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * One example per emphasis, each with the six tones: 18 badges.
 */
const emphases: Emphasis[] = ['high', 'medium', 'low'];
/**
 * The tone new isn't in this list; it has a single badge after the sizes, without an emphasis.
 */
const tones: Tone[] = ['neutral', 'primary', 'positive', 'negative', 'warning', 'info'];
const sizes = ['sm', 'md', 'lg'] as const;

export default function BadgeSection() {
  return (
    <>
      {emphases.map((emphasis) => (
        <Example key={emphasis} title={emphasis} horizontal wrap>
          {tones.map((tone) => (
            <Badge key={tone} text={tone} tone={tone} emphasis={emphasis} />
          ))}
        </Example>
      ))}
      <Example title="Sizes and icons" horizontal wrap align="center">
        {sizes.map((size) => (
          <Badge key={size} text={size} size={size} iconLeft={Clock} iconRight={Check} />
        ))}
        <Badge text="New" tone="new" />
      </Example>
      <Example title="With a live text, loading">
        <Badge text={<Text>00:12:09</Text>} tone="warning" iconLeft={Clock} />
        <Layout horizontal align="center" gap={3}>
          <Text type="label1">Bitcoin</Text>
          <Badge text="5×" skeleton skeletonWidth={32} />
        </Layout>
      </Example>
    </>
  );
}
