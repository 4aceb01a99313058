/*
 * Draws one account as a row with an avatar, its name and, if asked for, a badge or a spinner.
 */
import {
  Avatar,
  Badge,
  ListItem,
  LoadingSpinner,
  Text,
} from '@frontend/design-system-ui-kit-mobile';

/** An account that the device remembers. */
export interface ListedUser {
  displayName: string;
  /**
   * The avatar shows only the first character, or that of displayName if this is absent or empty:
   * 'JD' gives J. Spreading the string keeps a surrogate pair whole, where an index would cut it.
   */
  initials?: string;
  /** It is signed out, and needs a new sign-in. */
  requires_auth?: boolean;
}

interface UserListItemProps {
  user: ListedUser;
  showNavigationHint?: boolean;
  onPress?: () => void;
  /**
   * The badge also needs requires_auth, so the current account goes without.
   */
  showLoggedOutText?: boolean;
  loggedOutText?: string;
  isLoading?: boolean;
  disabled?: boolean;
}

export const UserListItem = ({
  user: { displayName, initials, requires_auth },
  showNavigationHint,
  showLoggedOutText,
  loggedOutText,
  isLoading,
  ...row
}: UserListItemProps) => (
  <ListItem
    {...row}
    align="center"
    icon={<Avatar size="sm" text={[...(initials || displayName)][0]} />}
    showNavigationHint={showNavigationHint && !isLoading}
    verticalPaddingSize="none"
  >
    <ListItem.Left>
      <Text ellipsizeMode="middle" numberOfLines={1} type="label2">
        {displayName}
      </Text>
      {showLoggedOutText && requires_auth && (
        <Badge size="sm" text={loggedOutText} tone="neutral" />
      )}
    </ListItem.Left>
    {isLoading && (
      <ListItem.Right>
        <LoadingSpinner size="sm" tone="primary" />
      </ListItem.Right>
    )}
  </ListItem>
);
