/*
 * Gives the rows around an amount a common look: a card as the frame, and in it an item with a
 * title, an optional subtitle and any further children after them.
 */
import { useIsScreenShort } from '@frontend/design-system-core';
import { Card, ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

export const SelectorCard = ({ children }: { children: ReactNode }) => (
  <Card paddingSize="none" spacingHorizontal={5}>
    {children}
  </Card>
);

/** A choice that belongs to the amount: what pays, what is sold, what is converted. */
export function SelectorRow({
  title,
  subtitle,
  children,
  ...row
}: ListItemProps & { title: string; subtitle?: string }) {
  // The caller's props are spread last, so they replace the defaults before them, such as the hint
  // that shows only with an onPress.
  return (
    <ListItem
      showNavigationHint={Boolean(row.onPress)}
      spacingHorizontal={5}
      verticalPaddingSize={useIsScreenShort() ? 'sm' : 'lg'}
      {...row}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{title}</ListItem.LeftPrimaryLabel>
        {subtitle && <ListItem.SecondaryLabel wrap>{subtitle}</ListItem.SecondaryLabel>}
      </ListItem.Left>
      {children}
    </ListItem>
  );
}
