/*
 * Shows dropdown buttons in their sizes and states, and menus opened from other controls. The
 * single-choice controls share one interval, so a choice made in one of them changes what the
 * others show; the asset picker keeps a separate list. The last two examples attach the same items
 * to a read-only text field and to an icon button.
 */
import { ChevronDownSmall, DotsHorizontal, Repeat } from '@frontend/design-system-icons';
import {
  ContextMenuButton,
  ContextMenuButtonNew,
  DropdownButton,
  DropdownButtonNew,
  IconButton,
  Layout,
  TextInput,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { Example } from '../Example';

/**
 * Label and id are the same text, so the chosen id can be displayed directly, as the read-only
 * field does. Labels within one list must therefore be unique.
 */
const toItems = (...labels: string[]) => labels.map((label) => ({ id: label, label }));
const intervals = toItems('Daily', 'Weekly', 'Every two weeks', 'Monthly');
const assets = toItems('Bitcoin', 'Ethereum', 'Solana');
const sizes = ['xxs', 'xs', 'sm', 'md', 'lg', 'xl', 'xxl'] as const;

export default function DropdownButtonSection() {
  // The starting value has to equal an id in the intervals, here “Weekly”.
  const [interval, chooseInterval] = useState('Weekly');
  // Multiselect works with an array of ids, and an empty one leaves room for the placeholder.
  const [chosenAssets, chooseAssets] = useState<string[]>([]);
  // Spread into the controls to keep their items, value and handler in step. The icon button's
  // menu takes items and handler without the value, and opens through the function passed to its
  // child.
  const choice = { items: intervals, value: interval, onChange: chooseInterval };
  return (
    <>
      <Example title="Sizes" horizontal align="center" wrap>
        {sizes.map((size) => (
          <DropdownButtonNew key={size} {...choice} size={size} />
        ))}
      </Example>
      <Example title="Without emphasis" horizontal align="center" gap={6}>
        <DropdownButtonNew {...choice} emphasis="none" size="sm" />
        <DropdownButtonNew {...choice} emphasis="none" icon={Repeat} size="lg" />
      </Example>
      <Example title="With a label; several choices">
        <DropdownButtonNew {...choice} icon={Repeat} label="Repeat" size="xxl" testID="interval" />
        <DropdownButtonNew
          items={assets}
          multiselect
          onChange={chooseAssets}
          placeholder="Choose assets"
          size="xxl"
          value={chosenAssets}
        />
      </Example>
      <Example title="Disabled, loading, the older button" horizontal wrap>
        <DropdownButtonNew {...choice} disabled size="md" />
        <DropdownButtonNew {...choice} size="md" skeleton />
        <DropdownButton {...choice} size="md" />
      </Example>
      <Example title="Menus at other controls">
        <ContextMenuButton {...choice}>
          <TextInput
            addon={<ChevronDownSmall tone="neutral" />}
            label="Repeat"
            readOnly
            value={interval}
          />
        </ContextMenuButton>
        <Layout align="end">
          <ContextMenuButtonNew items={intervals} onChange={chooseInterval}>
            {({ onPressDropdown }) => (
              <IconButton
                accessibilityLabel="More options"
                emphasis="medium"
                icon={DotsHorizontal}
                onPress={onPressDropdown}
              />
            )}
          </ContextMenuButtonNew>
        </Layout>
      </Example>
    </>
  );
}
