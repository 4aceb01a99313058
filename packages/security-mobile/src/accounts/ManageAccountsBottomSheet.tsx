import { BottomSheet, Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { type ListedUser, UserListItem } from './UserListItem';

interface ManageAccountsBottomSheetProps {
  isRemoving: boolean;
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
      <Layout gap={3} horizontal spacingTop={2}>
        <Layout flex>
          <Button
            emphasis="medium"
            onPress={() => isRemoving || onCancelPress()}
            size="xl"
            text={cancelBtn}
            tone="neutral"
          />
        </Layout>
        <Layout flex>
          <Button
            loading={isRemoving}
            onPress={onRemovePress}
            size="xl"
            text={removeBtn}
            tone="negative"
          />
        </Layout>
      </Layout>
    </Layout>
  </BottomSheet>
);
