/*
 * Joins the sign-in views and the switcher's views into one map by route name, and passes on the
 * effect that opens the next sign-in. The keys have to match the names in the routes.
 */
import * as manager from './managerViews';
import * as switcher from './switcherViews';

export const screens = {
  ManageAccounts: manager.ManageAccountsView,
  ManageAccountsBottomSheetRemoveAccount: manager.ManageAccountsBottomSheetRemoveAccountView,
  ManageAccountsBottomSheetRemoveAllAccounts:
    manager.ManageAccountsBottomSheetRemoveAllAccountsView,
  SwitchManageAccounts: switcher.SwitchManageAccountsView,
  SwitchManageAccountsBottomSheetRemoveAccount:
    switcher.SwitchManageAccountsBottomSheetRemoveAccountView,
  SwitchManageAccountsBottomSheetRemoveAllAccounts:
    switcher.SwitchManageAccountsBottomSheetRemoveAllAccountsView,
};

export { effects } from './switchEffects';
