/*
 * Lists the remembered accounts on one screen, used both before sign-in and within a session. A
 * pressed account is put into the shared store of rememberedAccounts first, and only then does the
 * screen navigate or end the session, so that whatever opens next can read the choice there.
 * Removal works likewise: the bin stores the account and opens a sheet that looks it up. The two
 * exported components differ in what a press leads to, and in whether one account counts as
 * current.
 */
import { Plus, Trash } from '@frontend/design-system-icons';
import {
  Actions,
  Container,
  IconButton,
  Layout,
  MainAction,
  OtherAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import {
  chooseAccountToRemove,
  chooseAccountToSignIn,
  type RememberedAccount,
  useRememberedAccounts,
} from './rememberedAccounts';
import { useTranslation } from './texts';
import { UserListItem } from './UserListItem';

interface ManagerProps {
  onPressBack: () => void;
  onPressRemoveAccount: () => void;
  onPressRemoveAllAccounts: () => void;
}

interface ManageAccountsProps extends ManagerProps {
  translations: { title: string; removeAllAccountsButton: string; notice: string };
}

interface AccountListProps extends ManageAccountsProps {
  onPressAccount: (account: RememberedAccount) => void;
  /**
   * Left out before sign-in: then no row is current, each can be pressed, and the signed-out
   * badges stay hidden because they would apply to all.
   */
  currentUserIban?: string;
  isBusy?: boolean;
  mainAction?: ReactNode;
}

function AccountList({ translations, currentUserIban, isBusy, ...props }: AccountListProps) {
  const { t } = useTranslation();
  // Until the keychain has been read the list counts as empty, so the container is left out while
  // the notice and the footer already show. toSignIn only decides which row spins while the screen
  // is busy.
  const { accounts = [], toSignIn } = useRememberedAccounts();

  const renderRow = (account: RememberedAccount) => {
    // The current account gets no press handler, as there is nothing to switch to, but it can
    // still be removed.
    const isCurrent = account.iiban === currentUserIban;
    return (
      <Layout key={account.iiban} align="center" gap={3} horizontal>
        <Layout flex>
          <UserListItem
            disabled={isBusy}
            isLoading={isBusy && account.iiban === toSignIn?.iiban}
            loggedOutText={t('SWITCH_ACCOUNTS.LOGGED_OUT')}
            onPress={isCurrent ? undefined : () => props.onPressAccount(account)}
            showLoggedOutText={currentUserIban !== undefined}
            user={{ displayName: account.displayName, requires_auth: !isCurrent }}
          />
        </Layout>
        <IconButton
          accessibilityLabel={t('SWITCH_ACCOUNTS.REMOVE_LABEL', { name: account.displayName })}
          disabled={isBusy}
          emphasis="low"
          icon={Trash}
          onPress={() => {
            // The choice must be stored before the sheet opens, since the sheet draws nothing
            // without it.
            chooseAccountToRemove(account);
            props.onPressRemoveAccount();
          }}
          tone="neutral"
        />
      </Layout>
    );
  };

  return (
    <Screen
      footer={
        <Actions>
          {props.mainAction}
          <OtherAction
            disabled={isBusy}
            onPress={props.onPressRemoveAllAccounts}
            text={translations.removeAllAccountsButton}
          />
        </Actions>
      }
      header={<Screen.NavBar onBack={props.onPressBack} title={translations.title} />}
      scrollable
      spacingHorizontal={5}
      testID="manage-accounts"
    >
      <Screen.ScrollView>
        <Layout gap={4} spacingVertical={4}>
          {accounts.length > 0 && (
            <Container horizontalPaddingSize="md" verticalPaddingSize="md">
              <Layout gap={5}>{accounts.map(renderRow)}</Layout>
            </Container>
          )}
          <Text spacingHorizontal={2} tone="neutral" type="body3">
            {translations.notice}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

/** Opened from the sign-in screen, which gets the account that is pressed. */
export const ManageAccounts = (props: ManageAccountsProps) => (
  <AccountList
    {...props}
    onPressAccount={(account) => {
      // Stored before going back, so that the sign-in screen finds the account when it shows
      // again.
      chooseAccountToSignIn(account);
      props.onPressBack();
    }}
  />
);

interface SwitchManageAccountsProps extends ManagerProps {
  currentUserIban: string | undefined;
  /** The current account is given up: the app ends its session. */
  onSignOutSuccess: () => void;
}

export function SwitchManageAccounts({ onSignOutSuccess, ...props }: SwitchManageAccountsProps) {
  const { t } = useTranslation();
  // Once set, this is not reset here: the rows and buttons stay disabled while the session ends,
  // so a second press cannot replace the choice.
  const [isLeaving, setIsLeaving] = useState(false);
  function switchTo(account?: RememberedAccount) {
    setIsLeaving(true);
    // The button for adding an account passes none, which overwrites an earlier choice with
    // undefined instead of offering that account again.
    chooseAccountToSignIn(account);
    onSignOutSuccess();
  }
  return (
    <AccountList
      {...props}
      isBusy={isLeaving}
      mainAction={
        <MainAction
          disabled={isLeaving}
          iconStart={Plus}
          onPress={() => switchTo()}
          text={t('SWITCH_ACCOUNTS.ADD')}
        />
      }
      onPressAccount={switchTo}
      translations={{
        title: t('SWITCH_ACCOUNTS.TITLE'),
        removeAllAccountsButton: t('SWITCH_ACCOUNTS.REMOVE_ALL_BUTTON'),
        notice: t('SWITCH_ACCOUNTS.NOTICE'),
      }}
    />
  );
}
