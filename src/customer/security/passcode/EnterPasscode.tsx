/*
 * Asks for the passcode of a stored session and checks it within a limited number of tries. The
 * request brings both the check and the callback: a passcode that fits is handed back, while
 * signing out or using up the tries answers with nothing.
 */
import { hide as hideSplashScreen } from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import { failedTries, MAX_PASSCODE_TRIES } from './failedTries';
import { PasscodePad } from './PasscodePad';
import type { PasscodeRequest } from './passcodePrompt';
import { useTranslation } from './texts';

export function EnterPasscode({ fits, answer }: PasscodeRequest) {
  const { t } = useTranslation();
  const [triesLeft, setTriesLeft] = useState<number>();
  useEffect(() => hideSplashScreen(), []);

  async function check(passcode: string) {
    // Counted first: closing the app during the check must not make a try free.
    failedTries.set((tries) => tries + 1);
    // With a limit of 5, the fifth try leaves 0 and is still checked, but a wrong one ends the
    // request. A sixth would leave -1 and is turned down without a check.
    const left = MAX_PASSCODE_TRIES - failedTries.get();
    if (left >= 0 && (await fits(passcode))) {
      failedTries.reset();
      answer(passcode);
    } else if (left > 0) setTriesLeft(left);
    else answer();
  }

  return (
    <PasscodePad
      error={triesLeft ? t('PASSCODE.ENTER.WRONG', { count: triesLeft }) : undefined}
      onComplete={check}
      onSignOut={() => answer()}
      text={t('PASSCODE.ENTER.TEXT')}
      title={t('PASSCODE.ENTER.TITLE')}
    />
  );
}
