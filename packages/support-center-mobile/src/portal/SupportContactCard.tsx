import { Container, ListItem, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentProps } from 'react';
import { UnreadCountBadge } from './UnreadCountBadge';

interface SupportContactCardProps {
  icon: ComponentProps<typeof ListItem.CircleIcon>['icon'];
  title: string;
  description?: string;
  isLoading?: boolean;
  unreadCount?: number;
  onPress: () => void;
  testID?: string;
}

/** One way to reach support. */
export const SupportContactCard = ({
  icon,
  title,
  description,
  isLoading = false,
  unreadCount = 0,
  onPress,
  testID,
}: SupportContactCardProps) => (
  <Container horizontalPaddingSize="md" verticalPaddingSize="none">
    <ListItem
      disabled={isLoading}
      icon={<ListItem.CircleIcon icon={icon} tone="brand" />}
      onPress={onPress}
      showNavigationHint={!isLoading}
      testID={testID}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>{title}</ListItem.LeftPrimaryLabel>
        {description && <ListItem.SecondaryLabel wrap>{description}</ListItem.SecondaryLabel>}
      </ListItem.Left>
      {isLoading ? <LoadingSpinner size="sm" /> : <UnreadCountBadge count={unreadCount} />}
    </ListItem>
  </Container>
);
