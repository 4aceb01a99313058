/*
 * Shows checkboxes that can be toggled: unlabelled ones in normal, wrong and disabled states, then
 * labelled ones in four sizes. The section itself holds no state; each option keeps its own, so
 * toggling one leaves the others alone.
 */
import { Checkbox, type CheckboxProps } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * The order of props matters. The accessibility label comes before the spread, so a caller can
 * replace it, while onChange and selected come after it, so local state wins.
 */
function Option({ selected, ...props }: CheckboxProps) {
  // The selected prop is just the starting value; later changes to it are ignored.
  const [isOn, setIsOn] = useState(selected);
  return (
    <Checkbox
      accessibilityLabel={props.label ?? 'I agree'}
      {...props}
      onChange={() => setIsOn(!isOn)}
      selected={isOn}
    />
  );
}

const sizes = ['sm', 'md', 'lg', 'xl'] as const;

export default function CheckboxSection() {
  return (
    <>
      <Example title="Plain, wrong, disabled" horizontal gap={7}>
        <Option selected size="lg" />
        <Option selected={false} size="lg" />
        <Option error selected size="lg" />
        <Option error selected={false} size="lg" />
        <Option disabled selected size="lg" />
        <Option disabled selected={false} size="lg" />
      </Example>
      {sizes.map((size) => (
        <Example key={size} title={size} gap={7}>
          <Option
            description="Prices can fall as well as rise, and I may get back less than I put in."
            label="I understand the risks"
            selected
            size={size}
          />
          <Option emphasis="low" label="Send me product news" selected={false} size={size} />
        </Example>
      ))}
    </>
  );
}
