/*
 * Shows pairs of an amount and its currency in several types and tones, then the variations in
 * order, colour, second type and loading.
 */
import { TextDuo } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

const types = ['heroNumber', 'heading2', 'heading4', 'label1', 'body2'] as const;
/**
 * The const assertion keeps the entries as literal types; a plain array would hand each pair a
 * string.
 */
const tones = ['primary', 'neutral', 'positive', 'negative'] as const;
/**
 * Spread into nearly all pairs, so that they differ just in the props under show. The inverted
 * pair brings its own texts, with the currency as the primary one.
 */
const amount = { primaryText: '0.2914', secondaryText: 'BTC' };

export default function TextDuoSection() {
  return (
    <>
      <Example title="Types" gap={1}>
        {types.map((type) => (
          <TextDuo key={type} {...amount} type={type} />
        ))}
      </Example>
      <Example title="Tones" horizontal wrap>
        {tones.map((tone) => (
          <TextDuo key={tone} {...amount} tone={tone} type="heading5" />
        ))}
      </Example>
      <Example title="Currency first, one colour, two types, loading" gap={1}>
        <TextDuo inverted primaryText="CHF" secondaryText="1’940.22" type="heading3" />
        <TextDuo {...amount} type="heading3" useSameColor />
        <TextDuo {...amount} secondaryType="body1" type="heading3" />
        <TextDuo {...amount} skeleton skeletonWidth={160} type="heading3" />
      </Example>
    </>
  );
}
