/*
 * Offers the customer a session that the phone's apps share, and explains this sharing once per
 * device. The view hands the shared component its ways out: the normal form, going back, or the
 * steps that follow a successful sign-in. The hook works apart from the view and opens the
 * explaining sheet when sharing is enabled and the sheet hasn't been shown yet.
 */
import { useVisibleEffect } from '@frontend/hooks';
import {
  isSessionSharingEnabled,
  reachesOtherApps,
  SignInSharedSession,
} from '@frontend/security-mobile';
import { defineStoredValue } from '@frontend/storage';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../../base/appLoading';
import { useRouteParams, useStackNavigation } from '../../base/navigation';

import { useHandleSignInSuccess } from './useHandleSignInSuccess';

export function SignInSharedSessionView() {
  const navigation = useStackNavigation<'SignInRouter'>();
  const params = useRouteParams<'SignInSharedSession'>();
  const dispatch = useDispatch();
  const handleSignInSuccess = useHandleSignInSuccess();

  function onSignedIn() {
    // Holds back a waiting link, whose screen the way to the home tab would sweep away.
    dispatch(setIsSigningIn(true));
    return handleSignInSuccess();
  }

  // `replace` keeps the offer from staying below the form, and passing `params` on gives the form
  // the same route params that this screen received.
  return (
    <SignInSharedSession
      navigateToSignIn={() => navigation.replace('SignIn', params)}
      onPressClose={() => navigation.goBack()}
      onSignedIn={onSignedIn}
    />
  );
}

const wasExplained = defineStoredValue('sharedSessionExplained', {
  default: false,
  owner: 'device',
});

/** Tells once, before anybody signs in, that the other apps will share the sign-in. */
export function useExplainSessionSharing(): void {
  const navigation = useStackNavigation<'SignInRouter'>();
  useVisibleEffect(() => {
    if (!reachesOtherApps) return;
    const explain = (isEnabled: boolean) => {
      // Checked after the wait, since the customer may have moved to another screen meanwhile. In
      // that case the mark stays unset, so the explanation isn't used up without being seen.
      if (!isEnabled || wasExplained.get() || !navigation.isFocused()) return;
      wasExplained.set(true);
      navigation.navigate('SignInSharedSessionAvailable');
    };
    // A failed lookup is ignored: nothing opens and the mark stays unset, so a later run of the
    // effect can still explain.
    isSessionSharingEnabled().then(explain, () => {});
  }, []);
}
