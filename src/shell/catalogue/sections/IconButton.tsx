/*
 * Crosses emphases with sizes, then tones with emphases, and ends with the loading and disabled
 * states. The first pass gives four examples of seven buttons, the second five examples of four.
 * Each button has an accessibility label, as an icon alone gives a screen reader no text.
 */
import type { Emphasis, Tone } from '@frontend/design-system-core';
import { Plus } from '@frontend/design-system-icons';
import { IconButton, type IconButtonSize } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const sizes: IconButtonSize[] = ['xxl', 'xl', 'lg', 'md', 'sm', 'xs', 'xxs'];
/**
 * Used twice: as the outer loop it makes one example per emphasis, as the inner loop one button
 * per emphasis within a tone.
 */
const emphases: Emphasis[] = ['high', 'medium', 'low', 'none'];
/**
 * The tone examples pass no size, so they show the component's default.
 */
const tones: Tone[] = ['primary', 'neutral', 'brand', 'positive', 'negative'];

export default function IconButtonSection() {
  return (
    <>
      {emphases.map((emphasis) => (
        <Example key={emphasis} title={`Sizes, ${emphasis}`} horizontal wrap align="center" gap={6}>
          {sizes.map((size) => (
            <IconButton
              key={size}
              accessibilityLabel="Add"
              emphasis={emphasis}
              icon={Plus}
              size={size}
            />
          ))}
        </Example>
      ))}
      {tones.map((tone) => (
        <Example key={tone} title={tone} horizontal align="center" gap={6}>
          {emphases.map((emphasis) => (
            <IconButton
              key={emphasis}
              accessibilityLabel="Add"
              emphasis={emphasis}
              icon={Plus}
              tone={tone}
            />
          ))}
        </Example>
      ))}
      <Example title="Loading and disabled" horizontal align="center" gap={6}>
        <IconButton accessibilityLabel="Add" emphasis="medium" icon={Plus} loading />
        <IconButton accessibilityLabel="Add" emphasis="medium" icon={Plus} disabled />
      </Example>
    </>
  );
}
