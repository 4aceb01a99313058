/*
 * Shows a button group stacked with its default spacing, inline, and inline with buttons that keep
 * their own widths.
 */
import { Button, ButtonGroup } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * The group takes its buttons as an array, so each carries a key. Two examples share these
 * elements.
 */
const actions = [
  <Button key="buy" size="xl" text="Buy" />,
  <Button key="sell" emphasis="low" size="xl" text="Sell" />,
];
const amounts = ['Max', '$1,000', '$100', '$50'].map((text) => (
  <Button key={text} emphasis="medium" size="sm" text={text} />
));
/**
 * Spread into the inline groups to take away their outer spacing.
 */
const flush = { spacingHorizontal: 0, spacingVertical: 0 } as const;

export default function ButtonGroupSection() {
  return (
    <>
      <Example title="Stacked, with its own spacing">
        <ButtonGroup buttons={actions} />
      </Example>
      <Example title="Inline: the main action at the end">
        <ButtonGroup {...flush} alignment="inline" buttons={actions} />
      </Example>
      <Example title="Inline, from their own widths">
        <ButtonGroup {...flush} alignment="inline" buttons={amounts} itemFlex={false} />
      </Example>
    </>
  );
}
