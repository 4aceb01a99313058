/*
 * Binds the package's account management for a customer who is signed in. Each view hands over the
 * same sign-out, which marks a switch and then ends the session. The effect on the sign-out reads
 * that mark and opens the sign-in screen, so no view here navigates there.
 */
import { accountIibanSelector } from '@frontend/monorepo-user-account-legacy';
import {
  SwitchManageAccounts,
  SwitchManageAccountsRemoveAccount,
  SwitchManageAccountsRemoveAllAccounts,
} from '@frontend/security-mobile';
import { useDispatch, useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { setIsSwitchingAccount } from '../../../base/preferences';
import { useSignOut } from '../../signIn';

/** The flag comes first, so that all that answers the sign-out sees a switch. */
function useSwitchSignOut() {
  const dispatch = useDispatch();
  const { signOut } = useSignOut();
  return () => {
    dispatch(setIsSwitchingAccount(true));
    // Were this called before the dispatch, the effect could find the flag unset, and no sign-in
    // screen would open for the next account.
    signOut();
  };
}

export function SwitchManageAccountsView() {
  const navigation = useRootNavigation();
  return (
    <SwitchManageAccounts
      currentUserIban={useSelector(accountIibanSelector)}
      onPressBack={navigation.goBack}
      onPressRemoveAccount={() =>
        navigation.navigate('SwitchManageAccountsBottomSheetRemoveAccount')
      }
      onPressRemoveAllAccounts={() =>
        navigation.navigate('SwitchManageAccountsBottomSheetRemoveAllAccounts')
      }
      onSignOutSuccess={useSwitchSignOut()}
    />
  );
}

function useRemovalProps() {
  const close = useCloseThen();
  return {
    navigateToManageAccounts: () => close(),
    // Just closes the sheet: the way to the sign-in screen is opened by the effect once the
    // session ends.
    navigateToSignIn: () => close(),
    onSignOutSuccess: useSwitchSignOut(),
  };
}

/**
 * Gets the IBAN of the current account, so that the component can tell whether the account to
 * remove is the one in use.
 */
export const SwitchManageAccountsBottomSheetRemoveAccountView = () => (
  <SwitchManageAccountsRemoveAccount
    {...useRemovalProps()}
    currentUserIban={useSelector(accountIibanSelector)}
  />
);

/**
 * Needs no IBAN, since the current account is among those removed.
 */
export const SwitchManageAccountsBottomSheetRemoveAllAccountsView = () => (
  <SwitchManageAccountsRemoveAllAccounts {...useRemovalProps()} />
);
