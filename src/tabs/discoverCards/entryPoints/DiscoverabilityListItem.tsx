/*
 * Lays out a pressable row: the icon, the title above the description, and at the right an
 * optional element, whose side is left out when there is none. The parts arrive as elements, so
 * the caller decides on text styles and colours.
 */
import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { ReactElement } from 'react';

interface DiscoverabilityListItemProps {
  icon: ReactElement;
  title: ReactElement;
  description: ReactElement;
  rightElement?: ReactElement;
  onPress: () => void;
}

export const DiscoverabilityListItem = ({
  icon,
  title,
  description,
  rightElement,
  onPress,
}: DiscoverabilityListItemProps) => (
  <ListItem onPress={onPress} spacingHorizontal={5} verticalPaddingSize="lg">
    <ListItem.Left>
      <Layout align="center" gap={4} horizontal>
        <Layout align="center" justify="center">
          {icon}
        </Layout>
        <Layout flex gap={1}>
          {title}
          {description}
        </Layout>
      </Layout>
    </ListItem.Left>
    {rightElement && <ListItem.Right>{rightElement}</ListItem.Right>}
  </ListItem>
);
