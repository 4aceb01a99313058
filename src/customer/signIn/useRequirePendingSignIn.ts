import { useEffect, useState } from 'react';
import { useStackNavigation } from '../../base/navigation';

/**
 * The browser's history can lead to a later step of a sign-in whose password has been dropped.
 * Nothing there could succeed, so the step gives way to the form. Only its arrival counts: a step
 * that succeeds ends the pending sign-in itself.
 */
export function useRequirePendingSignIn(isPending: boolean): void {
  const navigation = useStackNavigation<'SignInRouter'>();
  const [wasPending] = useState(isPending);
  useEffect(() => {
    if (!wasPending) navigation.popTo('SignIn', undefined, { merge: true });
  }, [wasPending, navigation]);
}
