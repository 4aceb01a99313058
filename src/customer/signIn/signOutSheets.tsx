/*
 * Asks the customer to confirm a sign-out, in one of two wordings. SignOutView picks the sheet: a
 * shared session and reachesOtherApps together lead to the sharing one, any other case to the
 * plain one. Each sheet gets its signOut from a hook in useSignOut.
 */
import {
  reachesOtherApps,
  SignOutBottomSheet,
  useIsSessionShared,
} from '@frontend/security-mobile';
import { useTranslation } from './texts';
import { useSignOutAndLeave, useSignOutOfWalletsToo } from './useSignOut';

export function SignOutSheet() {
  const { t } = useTranslation();
  const { signOut } = useSignOutOfWalletsToo({ source: 'sign-out sheet' });
  return (
    <SignOutBottomSheet
      onSignOut={signOut}
      translations={{
        title: t('SIGN_OUT_SHEET.TITLE'),
        body: t('SIGN_OUT_SHEET.BODY'),
        signOutBtn: t('SIGN_OUT_SHEET.CONFIRM'),
      }}
    />
  );
}

/** For a session that the maker's other apps on this phone share. */
export function SignOutBottomSheetSessionSharing() {
  const { t } = useTranslation();
  const { signOut } = useSignOutAndLeave();
  return (
    <SignOutBottomSheet
      onSignOut={signOut}
      translations={{
        title: t('SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.TITLE'),
        body: t('SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.BODY'),
        signOutBtn: t('SIGN_OUT_BOTTOM_SHEET_SESSION_SHARING.SIGN_OUT_BTN'),
      }}
    />
  );
}

/**
 * The hook stands left of && because behind reachesOtherApps it could be skipped, which React's
 * rules for hooks forbid.
 */
export const SignOutView = () =>
  useIsSessionShared() && reachesOtherApps ? (
    <SignOutBottomSheetSessionSharing />
  ) : (
    <SignOutSheet />
  );
