/*
 * Binds the package's account management to the sign-in router. The list opens one of two sheets,
 * and both sheets get their props from one hook, which differs between them in the texts alone.
 * The removal itself is done by the package's components.
 */
import {
  ManageAccounts,
  ManageAccountsRemoveAccount,
  ManageAccountsRemoveAllAccounts,
} from '@frontend/security-mobile';
import { useCloseThen, useStackNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

/**
 * The sheets are opened without parameters, so the package's own components have to know which
 * account was picked.
 */
export function ManageAccountsView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const close = useCloseThen();
  return (
    <ManageAccounts
      onPressBack={() => close()}
      onPressRemoveAccount={() => navigation.navigate('ManageAccountsBottomSheetRemoveAccount')}
      onPressRemoveAllAccounts={() =>
        navigation.navigate('ManageAccountsBottomSheetRemoveAllAccounts')
      }
      translations={{
        title: t('SIGN_IN_MANAGE_ACCOUNTS.TITLE'),
        removeAllAccountsButton: t('SIGN_IN_MANAGE_ACCOUNTS.REMOVE_ALL_ACCOUNTS'),
        notice: t('SIGN_IN_MANAGE_ACCOUNTS.NOTICE'),
      }}
    />
  );
}

function useRemovalProps(topic: 'SINGLE_ACCOUNT' | 'ALL_ACCOUNTS') {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const close = useCloseThen();
  // 'SINGLE_ACCOUNT' gives the prefix SIGN_IN_MANAGE_ACCOUNTS_REMOVE_SINGLE_ACCOUNT_BOTTOM_SHEET,
  // to which '.TITLE' and the rest are added. The const assertion keeps it a literal type, so the
  // keys don't widen to plain strings.
  const prefix = `SIGN_IN_MANAGE_ACCOUNTS_REMOVE_${topic}_BOTTOM_SHEET` as const;
  return {
    // Closing the sheet is enough, as the list lies beneath it.
    navigateToManageAccounts: () => close(),
    // Goes back past the list to the sign-in screen. With merge, the parameters that this screen
    // already has are kept.
    navigateToSignIn: () => navigation.popTo('SignIn', undefined, { merge: true }),
    translations: {
      title: t(`${prefix}.TITLE`),
      body: t(`${prefix}.BODY`),
      cancelBtn: t(`${prefix}.CANCEL_BTN`),
      removeBtn: t(`${prefix}.REMOVE_BTN`),
      removalSuccessToast: t(`${prefix}.REMOVAL_SUCCESS_TOAST`),
      removalFailureToastTitle: t(`${prefix}.REMOVAL_FAILURE_TOAST_TITLE`),
      removalFailureToastBody: t(`${prefix}.REMOVAL_FAILURE_TOAST_BODY`),
    },
  };
}

export const ManageAccountsBottomSheetRemoveAccountView = () => (
  <ManageAccountsRemoveAccount {...useRemovalProps('SINGLE_ACCOUNT')} />
);

export const ManageAccountsBottomSheetRemoveAllAccountsView = () => (
  <ManageAccountsRemoveAllAccounts {...useRemovalProps('ALL_ACCOUNTS')} />
);
