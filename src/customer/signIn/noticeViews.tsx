/*
 * Connects three notices from the shared packages to this app's navigation, and gives two of them
 * their translated texts. The shared components draw the notice and report a press, while each
 * view decides where that press leads. The way out differs: a blocked session starts the stack
 * afresh, the sheet just goes back, and the existing-account notice can also return to the sign-in
 * form.
 */
import {
  SessionBlocked,
  SignInSharedSessionAvailableBottomSheet as SharedSessionSheet,
} from '@frontend/security-mobile';
import { AccountAlreadyExists } from '@frontend/social-sign-in-mobile';
import { useRouteParams, useStackNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

/**
 * Closing resets the stack to `HomeTabs` alone, so going back can't bring the customer to the
 * blocked notice or to a screen that was below it.
 */
export function SessionBlockedView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <SessionBlocked
      onClose={() => navigation.reset({ index: 0, routes: [{ name: 'HomeTabs' }] })}
      translations={{
        title: t('SESSION_BLOCKED.TITLE'),
        heading: t('SESSION_BLOCKED.HEADING'),
        text: t('SESSION_BLOCKED.TEXT'),
        contactSupportButtonText: t('SESSION_BLOCKED.CONTACT_SUPPORT_BUTTON_TEXT'),
      }}
    />
  );
}

/**
 * The shared component has the same name as this view, so it is imported as `SharedSessionSheet`;
 * without the alias the two would clash.
 */
export function SignInSharedSessionAvailableBottomSheet() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  return (
    <SharedSessionSheet
      onPressContinue={navigation.goBack}
      translations={{
        title: t('SIGN_IN_SHARED_SESSION_AVAILABLE.TITLE'),
        text: t('SIGN_IN_SHARED_SESSION_AVAILABLE.TEXT'),
        continueButtonText: t('SIGN_IN_SHARED_SESSION_AVAILABLE.CONTINUE_BUTTON_TEXT'),
      }}
    />
  );
}

export function SignInAccountAlreadyExistsView() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const { provider } = useRouteParams<'SignInAccountAlreadyExists'>();
  // `popTo` returns to a sign-in form that is already in the stack instead of adding a second one.
  // With `merge` and no new params, that form keeps the params it was opened with; without `merge`
  // they would be lost.
  return (
    <AccountAlreadyExists
      handleClose={navigation.goBack}
      handleSignIn={() => navigation.popTo('SignIn', undefined, { merge: true })}
      provider={provider}
    />
  );
}
