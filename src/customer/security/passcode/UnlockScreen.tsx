/*
 * Shown while the stored session is locked behind the device's own prompt. Unlock calls read
 * again, and a successful read goes through finish, which hides the screen and passes the session
 * to answer. A rejected read is swallowed, so the screen stays and can be tried again.
 */
import {
  Actions,
  Layout,
  MainAction,
  OtherAction,
  PlainScreen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { hide as hideSplashScreen } from 'expo-splash-screen';
import { useEffect, useState } from 'react';
import type { UnlockRequest } from './passcodePrompt';
import { useTranslation } from './texts';

/** Stands in the place of the app while the device's own prompt has not been passed. */
export function UnlockScreen({ read, answer }: UnlockRequest) {
  const { t } = useTranslation();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [isAnswered, setIsAnswered] = useState(false);
  // The native splash screen would otherwise still cover the Unlock button.
  useEffect(() => hideSplashScreen(), []);

  // Sign out calls this with no argument, and undefined is what makes askOwner's waiting promise
  // end the shared session. A null from read is passed on as null, which is not taken as giving
  // up.
  function finish(session?: string | null) {
    setIsAnswered(true);
    answer(session);
  }

  // The prompt itself has told why it was not passed.
  const unlock = () => withMutex(() => read().then(finish, () => undefined));

  if (isAnswered) return null;
  return (
    <PlainScreen
      footer={
        <Actions>
          <MainAction
            loading={isExecuting}
            onPress={() => void unlock()}
            text={t('OWNER_LOCK.UNLOCK')}
          />
          <OtherAction onPress={() => finish()} text={t('PASSCODE.SIGN_OUT')} />
        </Actions>
      }
      hasSafeArea
      spacingHorizontal={7}
      testID="unlock"
    >
      <Layout align="center" flex gap={2} justify="center">
        <Text accessibilityRole="header" textAlign="center" type="editorial4">
          {t('OWNER_LOCK.TITLE')}
        </Text>
        <Text textAlign="center" tone="neutral">
          {t('OWNER_LOCK.TEXT')}
        </Text>
      </Layout>
    </PlainScreen>
  );
}
