/*
 * Shows the tooltip's trigger text in each listed tone and type, and once as a skeleton.
 */
import { TextTooltip } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const tones = [
  'primary',
  'neutral',
  'positive',
  'negative',
  'warning',
  'info',
  'brand',
  'dimmed',
] as const;
/**
 * Each entry is also the React key, so it has to be unique; the visible text is the same for all
 * four.
 */
const types = ['label1', 'body2', 'body3', 'label3'] as const;
/**
 * Does nothing, so a press here opens no explanation.
 */
const explain = () => undefined;

export default function TextTooltipSection() {
  return (
    <>
      <Example title="Tones" horizontal wrap gap={7}>
        {tones.map((tone) => (
          <TextTooltip key={tone} onPress={explain} tone={tone}>
            {tone}
          </TextTooltip>
        ))}
      </Example>
      <Example title="Types, loading" gap={7}>
        {types.map((type) => (
          <TextTooltip key={type} onPress={explain} tone="neutral" type={type}>
            Funding rate
          </TextTooltip>
        ))}
        <TextTooltip skeleton skeletonWidth={88} />
      </Example>
    </>
  );
}
