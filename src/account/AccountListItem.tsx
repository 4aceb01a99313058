/*
 * Builds a menu row from the design system's ListItem, with a neutral circle icon, a wrapping
 * label and an optional element on the right.
 */
import type { IconComponent } from '@frontend/design-system-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface AccountListItemProps {
  label: string;
  icon: IconComponent;
  showNavigationHint?: boolean;
  /**
   * Passed on to ListItem with the other remaining props; a row without it serves as a plain
   * heading.
   */
  onPress?: () => void;
  rightElement?: ReactNode;
}

/** A row of the account's menus. */
export const AccountListItem = ({ label, icon, rightElement, ...row }: AccountListItemProps) => (
  <ListItem {...row} icon={<ListItem.CircleIcon icon={icon} tone="neutral" />}>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel wrap>{label}</ListItem.LeftPrimaryLabel>
    </ListItem.Left>
    {rightElement && <ListItem.Right>{rightElement}</ListItem.Right>}
  </ListItem>
);
