/*
 * Shows a number that animates between values, with two buttons that change it. All the examples
 * read the same state, so a press moves the large number and the three aligned ones together.
 */
import { AnimatedFormattedNumberVDS, Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * Fixes the locale, so the text doesn't vary with the device, and rounds to cents.
 */
const dollars = (value: number) =>
  value.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

export default function AnimatedFormattedNumberSection() {
  // From 96,020.14, Rise gives $96,143.59 and a Fall after that gives $96,046.28.
  const [value, setValue] = useState(96_020.14);
  return (
    <>
      <Example title="Rolls to its new value">
        <AnimatedFormattedNumberVDS value={value} formatter={dollars} type="editorial2" />
        <Layout horizontal gap={4}>
          <Button
            text="Rise"
            size="sm"
            emphasis="medium"
            onPress={() => setValue(value + 123.45)}
          />
          <Button text="Fall" size="sm" emphasis="medium" onPress={() => setValue(value - 97.31)} />
        </Layout>
      </Example>
      {(['left', 'center', 'right'] as const).map((align) => (
        <Example key={align} title={align}>
          <AnimatedFormattedNumberVDS
            value={value}
            formatter={dollars}
            type="heading4"
            tone="neutral"
            align={align}
            isApprox
            noFadeColor
          />
        </Example>
      ))}
    </>
  );
}
