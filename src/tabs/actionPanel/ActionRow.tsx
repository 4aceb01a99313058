import type { IconComponent } from '@frontend/design-system-core';
import {
  BOTTOM_SHEET_SPACING,
  ListItem,
  type ListItemProps,
} from '@frontend/design-system-ui-kit-mobile';
import { isValidElement, type ReactElement, type ReactNode } from 'react';

interface ActionRowProps extends Omit<ListItemProps, 'icon'> {
  /** An icon gets a circle; an element stands as it is. */
  icon: IconComponent | ReactElement;
  title: ReactNode;
  wrapsTitle?: boolean;
  subtitle?: string;
}

/** The row of every sheet of actions. Its children stand at its end. */
export const ActionRow = ({
  icon,
  title,
  wrapsTitle,
  subtitle,
  children,
  ...props
}: ActionRowProps) => (
  <ListItem
    icon={isValidElement(icon) ? icon : <ListItem.CircleIcon icon={icon} tone="neutral" />}
    showNavigationHint
    spacingHorizontal={BOTTOM_SHEET_SPACING}
    verticalPaddingSize="md"
    {...props}
  >
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel wrap={wrapsTitle}>{title}</ListItem.LeftPrimaryLabel>
      {subtitle && <ListItem.SecondaryLabel wrap>{subtitle}</ListItem.SecondaryLabel>}
    </ListItem.Left>
    {children}
  </ListItem>
);
