/*
 * Lays out loading spinners by size and by tone, then shows them inside a circle icon and a
 * button.
 */
import type { Tone } from '@frontend/design-system-core';
import { Button, CircleIcon, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Listed from small to large, which is also the order on screen.
 */
const sizes = ['xs', 'sm', 'md', 'lg', 'xl', 'xxl'] as const;
/**
 * Typed as Tone, so a misspelt tone fails to compile.
 */
const tones: Tone[] = ['brand', 'primary', 'neutral', 'info'];

/**
 * CircleIcon receives the spinner as a component, not as an element, and so renders it itself; the
 * button needs just its loading flag.
 */
export default function LoadingSpinnerSection() {
  return (
    <>
      <Example title="Sizes" horizontal wrap align="center">
        {sizes.map((size) => (
          <LoadingSpinner key={size} size={size} />
        ))}
      </Example>
      <Example title="Tones" horizontal>
        {tones.map((tone) => (
          <LoadingSpinner key={tone} tone={tone} />
        ))}
      </Example>
      <Example title="In other components" horizontal align="center">
        <CircleIcon icon={LoadingSpinner} emphasis="low" tone="info" />
        <Button text="Buy" loading />
      </Example>
    </>
  );
}
