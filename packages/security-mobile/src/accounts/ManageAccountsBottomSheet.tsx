/*
 * Asks for confirmation before one account or all of them are removed, and leaves the removal
 * itself to its caller. While isRemoving is true the sheet can be neither dismissed nor cancelled,
 * so it stays until the outcome is known.
 */
import { BottomSheet, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { CancelOrConfirm } from '../screens/CancelOrConfirm';
import { type ListedUser, UserListItem } from './UserListItem';

interface ManageAccountsBottomSheetProps {
  isRemoving: boolean;
  /**
   * Withheld from the sheet during a removal. Cancel has its own callback, which is likewise
   * ignored during that time.
   */
  onDismiss?: () => void;
  onCancelPress: () => void;
  onRemovePress: () => void;
  translations: { title: string; body: string; cancelBtn: string; removeBtn: string };
  /** Left out when all accounts go. */
  user?: ListedUser;
}

export const ManageAccountsBottomSheet = ({
  isRemoving,
  onDismiss,
  onCancelPress,
  onRemovePress,
  translations: { title, body, cancelBtn, removeBtn },
  user,
}: ManageAccountsBottomSheetProps) => (
  <BottomSheet
    dismissible={!isRemoving}
    isScreensPanel
    onDismiss={isRemoving ? undefined : onDismiss}
    title={title}
  >
    <Layout gap={5} spacingHorizontal={5}>
      <Text tone="neutral">{body}</Text>
      {user && <UserListItem user={user} />}
      <CancelOrConfirm
        cancel={{ text: cancelBtn, tone: 'neutral', onPress: () => isRemoving || onCancelPress() }}
        confirm={{ text: removeBtn, loading: isRemoving, onPress: onRemovePress }}
      />
    </Layout>
  </BottomSheet>
);
