/*
 * Declares the same account screens twice: at the root for the switcher, and within the sign-in
 * router.
 */
import { defineFeature, screen, sheets } from '../../../base/registry';

export const routes = {
  root: {
    SwitchManageAccounts: screen(),
    ...sheets(
      'SwitchManageAccountsBottomSheetRemoveAccount',
      'SwitchManageAccountsBottomSheetRemoveAllAccounts',
    ),
  },
  SignInRouter: {
    ManageAccounts: screen(),
    ...sheets(
      'ManageAccountsBottomSheetRemoveAccount',
      'ManageAccountsBottomSheetRemoveAllAccounts',
    ),
  },
};

/**
 * Each route name above needs a view under the same key in the imported screens.
 */
export const feature = defineFeature({ routes, screens: () => import('./screens') });
