import { Checkbox, ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';

/** A row of a list from which any number can be chosen. The whole row is the checkbox. */
export function CheckRow({
  selected = false,
  children,
  ...props
}: Pick<ListItemProps, 'children' | 'icon' | 'onPress' | 'selected' | 'verticalPaddingSize'>) {
  return (
    <ListItem
      {...props}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      spacingHorizontal={5}
    >
      <ListItem.Left>{children}</ListItem.Left>
      <Checkbox selected={selected} size="lg" />
    </ListItem>
  );
}
