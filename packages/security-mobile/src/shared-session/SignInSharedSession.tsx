/*
 * Offers to continue with a session found on the device instead of signing in afresh. On mount it
 * looks for one and shows a waiting screen; if none is found it goes to the sign-in form. Pressing
 * continue runs `joinSharedSession`, and its outcome decides between finishing, a notice, a toast
 * followed by the form, and staying put.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Security } from '@frontend/design-system-mobile-illustrations';
import {
  ErrorNotice,
  MainAction,
  OtherAction,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { MessageScreen } from '../screens/MessageScreen';
import { WaitingScreen } from '../screens/WaitingScreen';
import { joinSharedSession } from './joinSharedSession';
import { findSharedSession, type SharedSession } from './sharedSession';
import { useTranslation } from './texts';

interface SignInSharedSessionProps {
  onPressClose: () => void;
  onSignedIn: () => Promise<void>;
  navigateToSignIn: () => void;
}

export function SignInSharedSession({
  onPressClose,
  onSignedIn,
  navigateToSignIn,
}: SignInSharedSessionProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // Keeps a second press from starting another join while one is running; `isExecuting` also
  // disables the other choice.
  const { withMutex, isExecuting } = useAsyncMutex();
  const [session, setSession] = useState<SharedSession>();
  const [hasFailed, setHasFailed] = useState(false);
  // Carries the mount's abort signal from the effect to `join`, so leaving the screen cancels the
  // status request.
  const screenLife = useRef<AbortSignal>(undefined);
  // The effect depends on this function, so its identity has to hold across renders; otherwise
  // each render with a new callback would abort the signal and search again.
  const openForm = useLatestCallback(navigateToSignIn);

  useEffect(() => {
    const controller = new AbortController();
    screenLife.current = controller.signal;
    // The form is opened only while the screen is still mounted, so a late answer doesn't navigate
    // after the user has left.
    void findSharedSession().then((found) => {
      if (found) setSession(found);
      else if (!controller.signal.aborted) openForm();
    });
    return () => controller.abort();
  }, [openForm]);

  if (!session) return <WaitingScreen onClose={onPressClose} />;

  const join = () =>
    withMutex(async () => {
      const outcome = await joinSharedSession(dispatch, session, screenLife.current);
      // Any other outcome clears the notice of an earlier failure. 'refused' needs nothing more:
      // the screen stays and the user may try again.
      setHasFailed(outcome === 'failed');
      // Awaited inside the mutex, so the button keeps loading until the caller is done.
      if (outcome === 'joined') await onSignedIn();
      if (outcome !== 'ended') return;
      ToastService.show({ icon: InfoCircle, title: t('SHARED_SESSION.ENDED') });
      openForm();
    });

  return (
    <MessageScreen
      actions={
        <>
          {hasFailed && <ErrorNotice text={t('SHARED_SESSION.FAILED')} />}
          <MainAction loading={isExecuting} onPress={join} text={t('SHARED_SESSION.CONTINUE')} />
          <OtherAction
            disabled={isExecuting}
            onPress={navigateToSignIn}
            text={t('SHARED_SESSION.OTHER_ACCOUNT')}
          />
        </>
      }
      illustration={Security}
      onClose={onPressClose}
      testID="sign-in-shared-session"
      text={t('SHARED_SESSION.TEXT', { name: session.name })}
      title={t('SHARED_SESSION.TITLE')}
    />
  );
}
