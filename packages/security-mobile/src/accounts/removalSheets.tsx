/*
 * Runs the removal of one account or of all, for the sign-in side and for the switcher within a
 * session. RemovalSheet does the work: it has the store forget, then navigates, shows a toast and
 * lastly calls onRemoved. The switcher's variants add their own texts and use onRemoved to end the
 * session when the signed-in account is among those removed.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { showFailureToast, showSuccessToast } from '../settings/toasts';
import { ManageAccountsBottomSheet } from './ManageAccountsBottomSheet';
import {
  forgetAccount,
  forgetAllAccounts,
  type RememberedAccount,
  useRememberedAccounts,
} from './rememberedAccounts';
import { useTranslation } from './texts';

export type RemovalTranslations = Record<
  | 'title'
  | 'body'
  | 'cancelBtn'
  | 'removeBtn'
  | 'removalSuccessToast'
  | 'removalFailureToastTitle'
  | 'removalFailureToastBody',
  string
>;

interface Ways {
  navigateToManageAccounts: () => void;
  /** No account is left to manage. */
  navigateToSignIn: () => void;
}

type RemovalProps = Ways & { translations: RemovalTranslations };
type SwitchRemovalProps = Ways & { onSignOutSuccess: () => void };

interface RemovalSheetProps extends RemovalProps {
  /** Left out when all go. */
  account?: RememberedAccount;
  /**
   * Called last, and not at all if the removal failed.
   */
  onRemoved?: () => void;
}

function RemovalSheet({ account, translations, onRemoved, ...ways }: RemovalSheetProps) {
  const { accounts = [] } = useRememberedAccounts();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function remove() {
    try {
      // This rejects when the keychain cannot be read or written. The list in the store is
      // replaced only after a successful save, so the failure toast leaves it as it was.
      await (account ? forgetAccount(account.iiban) : forgetAllAccounts());
    } catch {
      showFailureToast(translations.removalFailureToastTitle, translations.removalFailureToastBody);
      return;
    }
    // accounts is still the list from the render in which the button was pressed, so it includes
    // the removed one. With 2 accounts, 2 > 1 leads back to the list; with 1, nothing is left and
    // sign-in follows.
    if (account && accounts.length > 1) ways.navigateToManageAccounts();
    else ways.navigateToSignIn();
    showSuccessToast(translations.removalSuccessToast);
    onRemoved?.();
  }

  return (
    <ManageAccountsBottomSheet
      isRemoving={isExecuting}
      onCancelPress={ways.navigateToManageAccounts}
      onRemovePress={() => withMutex(remove)}
      translations={translations}
      user={account}
    />
  );
}

/**
 * Draws nothing until an account has been chosen. Forgetting changes the list but not toRemove, so
 * the sheet keeps its account while it closes.
 */
export function ManageAccountsRemoveAccount(props: Omit<RemovalSheetProps, 'account'>) {
  const { toRemove } = useRememberedAccounts();
  return toRemove ? <RemovalSheet {...props} account={toRemove} /> : null;
}

export const ManageAccountsRemoveAllAccounts = (props: RemovalProps) => <RemovalSheet {...props} />;

/**
 * signsOutOne swaps only the body, to warn of the sign-out; the title and the toasts stay those of
 * the topic.
 */
function useSwitcherTexts(
  topic: 'REMOVE_ONE' | 'REMOVE_ALL',
  signsOutOne = false,
): RemovalTranslations {
  const { t } = useTranslation();
  return {
    title: t(`SWITCH_ACCOUNTS.${topic}.TITLE`),
    body: t(`SWITCH_ACCOUNTS.${signsOutOne ? 'REMOVE_CURRENT' : topic}.BODY`),
    cancelBtn: t('SWITCH_ACCOUNTS.CANCEL_BTN'),
    removeBtn: t('SWITCH_ACCOUNTS.REMOVE_BTN'),
    removalSuccessToast: t(`SWITCH_ACCOUNTS.${topic}.SUCCESS`),
    removalFailureToastTitle: t('SWITCH_ACCOUNTS.FAILURE_TITLE'),
    removalFailureToastBody: t('SWITCH_ACCOUNTS.FAILURE_BODY'),
  };
}

export function SwitchManageAccountsRemoveAccount({
  currentUserIban,
  onSignOutSuccess,
  ...ways
}: SwitchRemovalProps & { currentUserIban: string | undefined }) {
  // If both sides are undefined this is true, but then no sheet is drawn and onRemoved is not
  // reached.
  const isCurrent = useRememberedAccounts().toRemove?.iiban === currentUserIban;
  return (
    <ManageAccountsRemoveAccount
      {...ways}
      onRemoved={isCurrent ? onSignOutSuccess : undefined}
      translations={useSwitcherTexts('REMOVE_ONE', isCurrent)}
    />
  );
}

export const SwitchManageAccountsRemoveAllAccounts = ({
  onSignOutSuccess,
  ...ways
}: SwitchRemovalProps) => (
  <RemovalSheet
    {...ways}
    onRemoved={onSignOutSuccess}
    translations={useSwitcherTexts('REMOVE_ALL')}
  />
);
