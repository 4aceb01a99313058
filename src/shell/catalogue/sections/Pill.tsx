/*
 * Displays pills in each listed tone and size, then beside a heading and alone in a column.
 */
import type { Tone } from '@frontend/design-system-core';
import { Lightning } from '@frontend/design-system-icons';
import { Layout, Pill, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Each entry is used as the pill's text, its tone and its React key, so duplicates would clash.
 */
const tones: Tone[] = [
  'primary',
  'neutral',
  'dimmed',
  'brand',
  'positive',
  'negative',
  'warning',
  'info',
];
/**
 * These pills also carry an icon, which shows how it scales with the size.
 */
const sizes = ['sm', 'md', 'lg'] as const;

/**
 * The last pill stands directly in the example's column, where a stretched child would fill the
 * width.
 */
export default function PillSection() {
  return (
    <>
      <Example title="Tones" horizontal wrap>
        {tones.map((tone) => (
          <Pill key={tone} text={tone} tone={tone} />
        ))}
      </Example>
      <Example title="Sizes" horizontal wrap align="center">
        {sizes.map((size) => (
          <Pill key={size} text={size} size={size} icon={Lightning} tone="brand" />
        ))}
      </Example>
      <Example title="Beside a title and in a column">
        <Layout horizontal align="center" gap={3}>
          <Text type="heading5">Solana</Text>
          <Pill text="Staked" tone="positive" size="sm" />
        </Layout>
        <Pill text="As wide as its text" />
      </Example>
    </>
  );
}
