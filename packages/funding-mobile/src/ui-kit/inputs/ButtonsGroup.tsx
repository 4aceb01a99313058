/*
 * Draws a group of buttons and, when the dropdown has items, an overflow menu beside it; the group
 * then takes the width that the menu leaves.
 */
import { Button, ButtonGroup, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { ButtonsGroupProps } from '@frontend/funding-sdk';
import { OverflowMenu } from './OverflowMenu';

export function ButtonsGroup({
  buttonPropsList,
  dropdownProps,
  buttonAlignment = 'stacked',
}: ButtonsGroupProps) {
  const buttons = buttonPropsList.map((button, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may share a text
    <Button key={`${button.text}${index}`} size="xxl" {...button} />
  ));
  // The group gets the buttons last first. Reversing in place touches just the array that map
  // made, so the caller's list keeps its order.
  const group = (
    <ButtonGroup
      alignment={buttonAlignment}
      buttons={buttons.reverse()}
      spacingHorizontal={0}
      spacingVertical={0}
    />
  );
  if (!dropdownProps?.items.length) return group;
  return (
    <Layout align="center" horizontal>
      <Layout flex>{group}</Layout>
      <OverflowMenu
        {...dropdownProps}
        size={dropdownProps.size ?? 'xs'}
        spacingStart={3}
        testID="oneFundingMoreOptions"
      />
    </Layout>
  );
}
