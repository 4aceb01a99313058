/*
 * Lays out round icons by size, by tone and emphasis, with a border, with text in place of the
 * icon, and while loading. The examples are generated from the three lists below, so a value added
 * to a list appears wherever that list is mapped. The tone grid draws one row per emphasis and one
 * column per tone, which makes 3 rows of 6.
 */
import type { Emphasis, Tone } from '@frontend/design-system-core';
import { Bell, Bolt } from '@frontend/design-system-icons';
import { CircleIcon, CircleIconText, Layout } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The order counts: step numbers come from the position, so xxs shows 1 and xxl shows 7.
 */
const sizes = ['xxs', 'xs', 'sm', 'md', 'lg', 'xl', 'xxl'] as const;
const emphases: Emphasis[] = ['high', 'medium', 'low'];
const tones: Tone[] = ['primary', 'neutral', 'positive', 'negative', 'warning', 'info'];

export default function CircleIconSection() {
  return (
    <>
      <Example title="Sizes" horizontal wrap align="center">
        {sizes.map((size) => (
          <CircleIcon key={size} icon={Bell} emphasis="low" size={size} />
        ))}
      </Example>
      <Example title="Tones by emphasis">
        {emphases.map((emphasis) => (
          <Layout key={emphasis} horizontal gap={4}>
            {tones.map((tone) => (
              <CircleIcon key={tone} icon={Bolt} emphasis={emphasis} tone={tone} />
            ))}
          </Layout>
        ))}
      </Example>
      <Example title="Outlined" horizontal wrap align="center">
        {sizes.map((size) => (
          <CircleIcon key={size} icon={Bell} emphasis="high" size={size} variant="border" />
        ))}
      </Example>
      <Example title="Step numbers" horizontal wrap align="center">
        {sizes.map((size, index) => (
          <CircleIconText key={size} text={`${index + 1}`} emphasis="low" size={size} />
        ))}
      </Example>
      <Example title="Loading" horizontal>
        <CircleIcon icon={Bell} emphasis="low" skeleton />
        <CircleIconText text="1" emphasis="low" skeleton />
      </Example>
    </>
  );
}
