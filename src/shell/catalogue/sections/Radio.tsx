/*
 * Shows radio buttons alone in their plain, error and disabled states, then as working groups in
 * four sizes.
 */
import { Radio, type RadioProps, rovingKeys } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * Kept at module level because the selection is compared by object identity; rebuilding the
 * options on each render would lose the match.
 */
const options: Pick<RadioProps, 'description' | 'emphasis' | 'label'>[] = [
  { label: 'Instant', description: 'Arrives within minutes, for a fee of 1.5 %.' },
  { label: 'Standard', emphasis: 'low' },
];

/**
 * One group with its own selection, so choosing in one size leaves the others alone. The
 * radiogroup role and the roving key handling go on the element that wraps the options.
 */
function Choice({ size }: Pick<RadioProps, 'size'>) {
  const [chosen, setChosen] = useState(options[0]);
  return (
    <Example {...rovingKeys('radio')} title={size ?? ''} role="radiogroup" gap={7}>
      {options.map((option) => (
        <Radio
          key={option.label}
          {...option}
          onPress={() => setChosen(option)}
          selected={option === chosen}
          size={size}
        />
      ))}
    </Example>
  );
}

export default function RadioSection() {
  return (
    <>
      <Example title="Plain, wrong, disabled" horizontal gap={7}>
        <Radio selected size="xl" />
        <Radio selected={false} size="xl" />
        <Radio error selected size="xl" />
        <Radio error selected={false} size="xl" />
        <Radio disabled selected size="xl" />
        <Radio disabled selected={false} size="xl" />
      </Example>
      <Choice size="sm" />
      <Choice size="md" />
      <Choice size="lg" />
      <Choice size="xl" />
    </>
  );
}
