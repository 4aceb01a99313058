import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { updateAccountPreferences } from '@frontend/monorepo-user-account-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { type AccountSetting, accountSettings } from '../../../base/preferences';

/** A choice holds at once. The account keeps it too, for the customer's other devices. */
export function useAccountSetting(setting: AccountSetting) {
  const { selector, toAction } = accountSettings[setting];
  const dispatch = useDispatch();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  return {
    value: useSelector(selector),
    choose: (chosen: string): void =>
      void dispatch(
        isAuthenticated ? updateAccountPreferences({ [setting]: chosen }) : toAction(chosen),
      ),
  };
}
