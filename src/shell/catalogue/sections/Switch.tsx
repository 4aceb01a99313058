/*
 * Shows the switch in both sizes, each on and off, enabled and disabled, and once as a skeleton.
 */
import { Switch, type SwitchProps } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * The label and spacing come before the spread props and can be overridden; the state and handler
 * come after and can't. The handler ignores what it is passed and flips the state of the current
 * render.
 */
function Setting({ selected, ...props }: Omit<SwitchProps, 'onChange'>) {
  const [isOn, setIsOn] = useState(selected);
  return (
    <Switch
      accessibilityLabel="Price alerts"
      spacingEnd={3}
      {...props}
      selected={isOn}
      onChange={() => setIsOn(!isOn)}
    />
  );
}

const sizes = ['lg', 'sm'] as const;

export default function SwitchSection() {
  return (
    <>
      {sizes.map((size) => (
        <Example key={size} title={size} horizontal align="center">
          <Setting size={size} selected />
          <Setting size={size} selected={false} />
          <Setting size={size} selected disabled />
          <Setting size={size} selected={false} disabled />
          <Setting size={size} selected skeleton />
        </Example>
      ))}
    </>
  );
}
