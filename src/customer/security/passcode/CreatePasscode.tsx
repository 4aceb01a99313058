/*
 * Has the customer choose a passcode by entering it twice, then saves the session with it and
 * finishes signing in. The pad reports each full entry to one function, which tells the first
 * entry from the repeat by whether a choice is already held.
 */
import { useAndroidBackButton } from '@frontend/hooks';
import { sessionService } from '@frontend/monorepo-auth-native-legacy';
import { useState } from 'react';
import { useRouteParams } from '../../../base/navigation';
import { useFinishSignIn, useSignOut } from '../../signIn';

import { failedTries } from './failedTries';
import { PasscodePad } from './PasscodePad';
import { useTranslation } from './texts';

/** On a phone without a lock. The passcode is kept nowhere: it is the key to the stored session. */
export function CreatePasscode() {
  const { t } = useTranslation();
  const { viaSignUp, onPasscodeCreated } = useRouteParams<'CreatePasscode'>();
  const finishSignIn = useFinishSignIn();
  const { signOut } = useSignOut();
  const [chosen, setChosen] = useState<string>();
  const [didDiffer, setDidDiffer] = useState(false);
  // Going back during the repeat drops the first entry, so the customer chooses afresh.
  useAndroidBackButton(() => {
    setChosen(undefined);
    return true;
  });

  async function take(passcode: string) {
    // The first entry also lands here, since nothing is chosen yet. Entering 1234 and then 1243
    // shows the mismatch and forgets both; the next entry counts as a first one and clears the
    // error.
    if (passcode !== chosen) {
      setDidDiffer(chosen !== undefined);
      setChosen(chosen === undefined ? passcode : undefined);
      return;
    }
    await sessionService.saveSession(passcode);
    failedTries.reset();
    await finishSignIn({ viaSignUp, opensHome: true, onFinished: onPasscodeCreated });
  }

  return (
    <PasscodePad
      error={didDiffer ? t('PASSCODE.CREATE.MISMATCH') : undefined}
      onComplete={take}
      onSignOut={signOut}
      text={t('PASSCODE.CREATE.TEXT')}
      title={t(chosen ? 'PASSCODE.CREATE.REPEAT_TITLE' : 'PASSCODE.CREATE.TITLE')}
    />
  );
}
